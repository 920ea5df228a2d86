namespace Qel.Brenlo;

/// <summary>The tutorial of the cup.</summary>
public static class UIVirtualCupModule_Guide
{
    /// <summary>Whether the player has it behind him.</summary>
    public static bool IsCompleteGuide() => !OauthDataMgr.CheckIfNewUser();
}
