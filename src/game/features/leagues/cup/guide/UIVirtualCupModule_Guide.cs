namespace Qel.Brenlo;

/// <summary>The tutorial of the cup. Only new players get it, and it counts towards the reward for all tutorials.</summary>
public class UIVirtualCupModule_Guide() : UIRoomGuide<UIVirtualCupModule_Guide>(UIVirtualCupModuleGuideKey)
{
    private const string UIVirtualCupModuleGuideKey = "UIVirtualCupModeule_Guide";

    public override bool IgnoresScreenshots => true;

    /// <summary>Whether it is still to be played.</summary>
    public static bool CheckIfNeedShowGuide() =>
        OauthDataMgr.CheckIfNewUser() && PlayerPrefsManager.Getbool(UIVirtualCupModuleGuideKey, true);

    /// <summary>Whether the player has it behind him, or never gets it.</summary>
    public static bool IsCompleteGuide() => !CheckIfNeedShowGuide();

    /// <summary>The one object, made below the parent if there is none.</summary>
    public static UIVirtualCupModule_Guide CreateVirtualCupModuleGuide(LayoutRect? parent) => Create("Virtual Cup Guide", parent);

    public override void CompleteShowAllGuide()
    {
        base.CompleteShowAllGuide();
        MissionMuduleManager.BeginnerGuide();
    }

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UIVirtualCupMainPage_Guide_BeginGuide>(rootUIpage),
        1 => Make<UIVirtualCupMainPage_Guide_WaitForDraw>(rootUIpage),
        2 => Make<UIVirtualCupMainPage_Guide_WinCoin>(rootUIpage),
        3 => Make<UIVirtualCupMainPage_Guide_InCreaseAmount>(rootUIpage),
        4 => Make<UIVirtualCupMainPage_Guide_BetAgain>(rootUIpage),
        5 => Make<UIVirtualCupMainPage_Guide_WaitForDrawFinal>(rootUIpage),
        6 => Make<UIVirtualCupMainPage_Guide_Complete>(rootUIpage),
        _ => null,
    };
}
