namespace Qel.Brenlo;

/// <summary>The tutorial of Super 5 Ball.</summary>
public static class UISuper5BallModule_Guide
{
    /// <summary>Whether the player has it behind him.</summary>
    public static bool IsCompleteGuide() => !OauthDataMgr.CheckIfNewUser();
}
