namespace Qel.Brenlo;

/// <summary>The tutorial of football.</summary>
public static class UIMatchModule_Guide
{
    /// <summary>Whether the player has it behind him.</summary>
    public static bool IsCompleteGuide() => !OauthDataMgr.CheckIfNewUser();
}
