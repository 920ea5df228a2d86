namespace Qel.Brenlo;

/// <summary>The first tutorial: the coins and the way to the tasks on the home page, then a task and its reward on the task page.</summary>
public sealed class UIHomeModule_Guide : UIHomeGuide<UIHomeModule_Guide>
{
    /// <summary>The preference that says whether it is still to come.</summary>
    public const string UIHomeModuleGuideKey = "UIHomeModeule_Guide";

    private static bool IsPending => PlayerPrefsManager.Getbool(UIHomeModuleGuideKey, true);

    /// <summary>Whether the player still has it before him.</summary>
    public static bool CheckIfNeedShowGuide() => !CommonDataMgr.IsVerify() && IsPending;

    public static bool IsGuiding() => CheckIfNeedShowGuide() || Instance?.IsRunningGuide() == true;

    /// <summary>Only new players have to go through it for their reward.</summary>
    public static bool IsCompleteGuide() => !OauthDataMgr.CheckIfNewUser() || !IsPending;

    /// <summary>Shows a step, counted from 0, over a page. The task page may have been reached without the steps before its own.</summary>
    public static UIGuideStep? ShowStep(int step, UIBasePage page, LayoutRect? focusTarget)
    {
        var guide = CreateMathModuleGuide(page.rectTransform);
        if (step == 0)
            return guide.BeginAnew(page, focusTarget);
        guide.mIsShowGuide = true;
        guide.GuideStep = step - 1;
        guide.MoveNext();
        guide.BegingGuide(page.rectTransform!, focusTarget, page);
        return guide.mCurStep;
    }

    public override void CompleteShowAllGuide()
    {
        PlayerPrefsManager.SetBool(UIHomeModuleGuideKey, false);
        base.CompleteShowAllGuide();
        MissionMuduleManager.BeginnerGuide();
    }

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UIHmePage_Guide1>(NameDefine.UIHmePage_Guide1Name, PathDefine.UIHmePage_Guide1Path, rootUIpage),
        1 => Make<UIHmePage_Guide2>(NameDefine.UIHmePage_Guide2Name, PathDefine.UIHmePage_Guide2Path, rootUIpage),
        2 => Make<UIHmePage_Guide3>(NameDefine.UIHmePage_Guide3Name, PathDefine.UIHmePage_Guide3Path, rootUIpage),
        3 => Make<UIHmePage_Guide4>(NameDefine.UIHmePage_Guide4Name, PathDefine.UIHmePage_Guide4Path, rootUIpage),
        _ => null,
    };

    private static UIHomeModule_Guide CreateMathModuleGuide(LayoutRect? parent) => Create("Home Guide", parent);
}
