namespace Qel.Brenlo;

/// <summary>The tutorial of the cup. Only new players get it, and it counts towards the reward for all tutorials.</summary>
public class UIVirtualCupModule_Guide() : UIRoomGuide<UIVirtualCupModule_Guide>(UIVirtualCupModuleGuideKey)
{
    private const string UIVirtualCupModuleGuideKey = "UIVirtualCupModeule_Guide";

    public override bool IgnoresScreenshots => true;

    /// <summary>Whether it is still to be played.</summary>
    public static bool CheckIfNeedShowGuide() => OauthDataMgr.CheckIfNewUser() && PlayerPrefsManager.Getbool(UIVirtualCupModuleGuideKey, true);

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
        0 => Make<UIVirtualCupMainPage_Guide_BeginGuide>(NameDefine.UIVirtualCupMainPage_Guide_BeginGuideName, PathDefine.UIVirtualCupMainPage_Guide_BeginGuidePath, rootUIpage),
        1 => Make<UIVirtualCupMainPage_Guide_WaitForDraw>(NameDefine.UIVirtualCupMainPage_Guide_WaitForDrawName, PathDefine.UIVirtualCupMainPage_Guide_WaitForDrawPath, rootUIpage),
        2 => Make<UIVirtualCupMainPage_Guide_WinCoin>(NameDefine.UIVirtualCupMainPage_Guide_WinCoinName, PathDefine.UIVirtualCupMainPage_Guide_WinCoinPath, rootUIpage),
        3 => Make<UIVirtualCupMainPage_Guide_InCreaseAmount>(NameDefine.UIVirtualCupMainPage_Guide_InCreaseAmountName, PathDefine.UIVirtualCupMainPage_Guide_InCreaseAmountPath, rootUIpage),
        4 => Make<UIVirtualCupMainPage_Guide_BetAgain>(NameDefine.UIVirtualCupMainPage_Guide_BetAgainName, PathDefine.UIVirtualCupMainPage_Guide_BetAgainPath, rootUIpage),
        5 => Make<UIVirtualCupMainPage_Guide_WaitForDrawFinal>(NameDefine.UIVirtualCupMainPage_Guide_WaitForDrawFinalName, PathDefine.UIVirtualCupMainPage_Guide_WaitForDrawFinalPath, rootUIpage),
        6 => Make<UIVirtualCupMainPage_Guide_Complete>(NameDefine.UIVirtualCupMainPage_Guide_CompleteName, PathDefine.UIVirtualCupMainPage_Guide_CompletePath, rootUIpage),
        _ => null,
    };
}
