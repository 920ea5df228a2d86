namespace Qel.Brenlo;

/// <summary>The tutorial of Super Lotto.</summary>
public static class UISuperLottoModule_Guide
{
    /// <summary>Whether the player has it behind him.</summary>
    public static bool IsCompleteGuide() => !OauthDataMgr.CheckIfNewUser();
}
