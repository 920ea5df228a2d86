/*
 * Leads new players and guests through tutorials with coroutines that wait for what they point at.
 * In the first tutorial DelayShowHomeGuide3 fills the lists with samples and marks a row; a click
 * there starts DelayShowHomeGuide4, which opens a prize window, and the click in ShowGuideStep4
 * clears the samples and goes home. The guest's guide starts in DoTryShowNoviceTaskGuide after an
 * answer with missions, once the first tutorial is no longer due.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The last two steps of the first tutorial, and the one that shows a guest the cash he could earn.</summary>
public partial class UITaskMainPage
{
    private const float S_MaskViewDelay = 2;
    private const float S_ClickDelay = 0.2f;

    private static bool CheckHomeGuideTask() => UIHomeModule_Guide.CheckIfNeedShowGuide();

    /// <summary>Keeps touches away while a step waits for what it points at.</summary>
    private static void Shield(float seconds)
    {
        // The mask gets its own 2 seconds, while the hiding below follows the caller's time: 0.1
        // seconds for the third step and 0.3 for the fourth.
        UILoadingMaskPage.ShowMask(S_MaskViewDelay);
        // Not a routine of the page, which would leave the mask behind if the page hid meanwhile.
        AsyncManager.Invoke(seconds, static () => UILoadingMaskPage.HideMask(false));
    }

    private IEnumerator DelayShowHomeGuide3()
    {
        Shield(0.1f);
        yield return AsyncManager.WaitFor_Null;
        var samples = UIHmePage_Guide3.GetHomeGuideTask();
        MissionDataMgr.SavaMission(samples);
        // The samples are stored before this is sent. The true makes OnResponseGetMissionData show
        // the chosen list anew, and that creates mUITaskNoviceWidget if the novice tab is the
        // chosen one.
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMission, samples, true);
        // The rows need a frame to appear before the first of them can be asked for.
        yield return AsyncManager.WaitFor_Null;
        LayoutRect? firstRow = null;
        mUITaskNoviceWidget?.GetNewGuideTask(out firstRow);
        if (UIHomeModule_Guide.ShowStep(2, this, firstRow) is not { } step)
            yield break;
        step.AddRectHighLightArea(firstRow, Vector2.Zero);
        step.SetClickCallbackDelay(S_ClickDelay, () =>
        {
            // The next routine is started on the page, as the step is being hidden here.
            step.HidePage();
            StartCoroutine(DelayShowHomeGuide4());
        });
    }

    private IEnumerator DelayShowHomeGuide4()
    {
        const float Opening = 0.3f;
        var hub = APPFunctionJumpManager.S_Instance;
        // OfType also drops the nulls, so a prize for which the hub has no model is left out.
        var prizes = UIHmePage_Guide3.GetGuideTaskReceive().Select(hub.GetUIShowPrizeInfor_MissionViewItemModel).OfType<UIShowPrizeInfor>();
        if (hub.EntryMultiplePrize([.. prizes], false, null, AdvertHomeLocation.None, false) is not { } window)
            yield break;
        window.GetHomeGuideTarget(out var viewTarget, out var cancelTarget);
        // One length serves the mask and the wait, so touches return at about the time when the
        // fourth step appears.
        Shield(Opening);
        yield return Wait.Seconds(Opening);
        ShowGuideStep4(viewTarget, cancelTarget);
    }

    private void ShowGuideStep4(LayoutRect viewTarget, LayoutRect cancelTarget)
    {
        // Steps count from zero: 2 was the third step, and 3 is this one.
        if (UIHomeModule_Guide.ShowStep(3, this, null) is not { } step)
            return;
        step.SetFocusTarget(viewTarget, 0);
        step.SetFocusTarget(cancelTarget, 1);
        step.AddRectHighLightArea(viewTarget, Vector2.One);
        step.SetClickCallbackDelay(S_ClickDelay, static () =>
        {
            MissionDataMgr.ClearData();
            // What he has just been shown is what came with his account.
            KeptNews.Told(OauthDataMgr.UserOauthInfor!, NewsKind.Name, NewsKind.Welcome);
            UIHomeModule_Guide.Instance?.CompleteShowAllGuide();
            APPFunctionJumpManager.JumpToHomePage();
            // The samples have pushed the real lists out, and with them the news of the top bar.
            MissionMuduleManager.RequestGetMissioinList(false);
        });
    }

    private void DoTryShowNoviceTaskGuide()
    {
        // The samples of the first tutorial also arrive through OnResponseGetMissionData, which
        // calls this. Without the second test they would start the guest's guide in the middle of
        // it.
        if (!CommonDataMgr.IsVerify() && !CheckHomeGuideTask())
            CheckVisitorTaskGuide();
    }

    private void CheckVisitorTaskGuide()
    {
        // CreateGuideTask has to stay last, because it changes the list: it may run only for a
        // guest who has the guide still before him.
        if (!OauthDataMgr.CheckIsVisitor() || !UITaskCustomerGuideWidget.IsShowGuide || !UITaskCustomerGuideWidget.CreateGuideTask())
            return;
        // Makes the list draw a row for the sample, which the routine below looks for two frames
        // later.
        EventTrigger.TriggerMessage((int)UIEventUsage.UIGuide_ReflushTaskView);
        if (UITaskCustomerGuideWidget.TryShowNoviceGuide(this, transform) is { } guideWidget)
            guideWidget.StartCoroutine(DelayShowNoviceTaskGuideView(guideWidget));
    }

    private IEnumerator DelayShowNoviceTaskGuideView(UITaskCustomerGuideWidget guideWidget)
    {
        yield return AsyncManager.WaitFor_Null;
        yield return AsyncManager.WaitFor_Null;
        // The guide's first focus is the money in the top bar, so it cannot begin until the bar
        // exists.
        while (UIHeadInforPopup.TryGetUIHeadInforPopup() is null)
            yield return AsyncManager.WaitFor_Null;
        UIHeadInforPopup.TryGetUIHeadInforPopup()!.Guide_GetHeadContentItem(HeadContentMenuEnum.Money, out var cash);
        // Stays null if no list shows or no row in view pays cash.
        LayoutRect? cashTask = null;
        GetListWidget(CurMenu)?.GetTaskGuideMoneyTask(out cashTask);
        guideWidget.BegingStepGuide(0, cash);
        guideWidget.AddRectHighLightArea(cash, new Vector2(20, 20));
        guideWidget.SetFocusTarget(cashTask, 1);
        guideWidget.AddRectHighLightArea(cashTask, Vector2.Zero);
        guideWidget.SetClickCallbackDelay(S_ClickDelay, () => guideWidget.CompleteGuide(true));
    }
}
