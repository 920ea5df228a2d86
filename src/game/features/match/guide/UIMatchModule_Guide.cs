using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// Walks a new player once through a bet, on sample matches: the list page runs its first step, the match page the others.
/// </summary>
public sealed class UIMatchModule_Guide : UIModuleGuide<UIMatchModule_Guide>
{
    public const string UIMatchModuleGuideKey = "UIMatchModeule_Guide";

    /// <summary>Whether it is due or a step still shows.</summary>
    public static bool IsGuiding => CheckIfNeedShowGuide() || Instance?.IsRunningGuide() is true;

    public static bool CheckIfNeedShowGuide() => OauthDataMgr.CheckIfNewUser() && PlayerPrefsManager.Getbool(UIMatchModuleGuideKey, true);

    public static bool IsCompleteGuide() => !CheckIfNeedShowGuide();

    public static UIMatchModule_Guide CreateMathModuleGuide(LayoutRect? parent) => Create("Match Guide", parent);

    /// <summary>Keeps touches away until what a step points at has found its place.</summary>
    public static IEnumerator WaitForLayout(int frames)
    {
        UILoadingMaskPage.ShowMask(2);
        for (var frame = 0; frame < frames; frame++)
            yield return null;
        UILoadingMaskPage.HideMask(false);
    }

    /// <summary>What a tap anywhere does in the current step, once the tap that led here is over.</summary>
    public void OnTap(Action action) => mCurStep?.SetClickCallbackDelay(0.2f, action);

    public override void CompleteShowAllGuide()
    {
        PlayerPrefsManager.SetBool(UIMatchModuleGuideKey, false);
        base.CompleteShowAllGuide();
        MatchTradeDataMgr.ClearMatchTradeData();
        MissionMuduleManager.BeginnerGuide();
    }

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UIMatchListPage_Guide>(rootUIpage),
        1 => Make<UIMatchMainPage_Guide_Function>(rootUIpage),
        2 => Make<UIMatchMainPage_Guide1>(rootUIpage),
        3 => Make<UIMatchMainPage_Guide2>(rootUIpage),
        4 => Make<UIMatchMainPage_Guide_Complete>(rootUIpage),
        _ => null,
    };
}
