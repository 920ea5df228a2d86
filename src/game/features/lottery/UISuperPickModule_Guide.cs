namespace Qel.Brenlo;

/// <summary>The tutorial of Super Pick.</summary>
public static class UISuperPickModule_Guide
{
    /// <summary>Whether the player has it behind him.</summary>
    public static bool IsCompleteGuide() => !OauthDataMgr.CheckIfNewUser();
}
