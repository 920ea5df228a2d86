/*
 * Runs the Super Lotto page: the head with the last draw and countdown, the tables of lines, and
 * the way to the multiplier window. Opening the page builds the widgets and then takes one of two
 * paths: the tutorial, if it is still to come, or a request for the current issue. The issue's
 * answer refreshes the price and jackpot here, while the head widget listens to the same message
 * for itself. Lines and issue live in LottoDataMgr, which the page clears when it is hidden.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>Super Lotto: six red balls and a blue one.</summary>
public class UISuperLottoMainPage() : UITableLotteryPage(AdvertLocation.UISuperLottoMainPage)
{
    [Element] private Button m_HowBtn = null!;

    protected override bool IsGuiding => UISuperLottoModule_Guide.IsGuiding;

    protected override float HeightAboveTables => 480;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_RuleButton.ClickedAfterAdvert(AdvertHomeLocation.LottoRule, APPFunctionJumpManager.S_Instance.EntrySuperLottoHelpPage,
            AppsFlyerEventDefine.Click_on_the_Help_button_for_instructions_on_how_to_playEvent);
        m_HowBtn.ClickedAfterAdvert(AdvertHomeLocation.LottoHowWin, APPFunctionJumpManager.S_Instance.EntrySuperLottoHowToWinPage,
            AppsFlyerEventDefine.Click_on_the_How_to_win_buttonEvent);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // The page hears of table switches and of the deadline through these two messages, which
        // the widgets are given as their own.
        ListenToWidgets(UIEventUsage.UISuperLottoSwitchSelectNumberTable, UIEventUsage.UISuperLottoOnDeadline);
        Listen<LotyIssueResponse>(UIEventUsage.ResponseGetLottoIssue, (_, issue) =>
        {
            ShowOtherView(issue.linePrice, issue.jackpot);
            FollowSales(issue);
        });
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Shows what is already known of the issue, or nulls, until an answer brings the price and
        // jackpot.
        ShowOtherView(LottoDataMgr.m_IssueInfo?.linePrice, LottoDataMgr.m_IssueInfo?.jackpot);
        var head = ShowHead<UISuperLottoMainTickWidget>();
        ShowTables<UISuperLottoSelectNumberWidget>();
        mSelectWidget.ShowSuperPickNumberView();
        m_HowBtn.Object.Active = !UIEntryConfig.DisableSuperLottoHelpSwitch();
        m_RuleButton.Object.Active = !UIEntryConfig.DisableSuperLottoRuleSwitch();
        // The two paths exclude each other: a real issue arriving during the tutorial would
        // overwrite the sample draw. The tutorial asks for it at its end, in ClearGuideNumber.
        if (UISuperLottoModule_Guide.CheckIfNeedShowGuide())
            BeginGuide(UISuperLottoModule_Guide.CreateSuperLottoModuleGuide(rectTransform), Guide(head));
        else
            RequestIssue();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // This state is static and outlives the page, so it must be cleared here for the next
        // visit to start afresh.
        LottoDataMgr.ClearData();
        LottoDataMgr.ResetSuperLottoSelectNumberRecord();
    }

    protected override void OpenMultiplier() => UISuperLottoDuplicateBetPopWindow.ShowPopWindow();

    private static void RequestIssue() => LottoModuleManager.RequestGetIssue("0", true);

    /// <summary>
    /// A coroutine: each yield holds the tutorial until its step is over, so the sample draw must
    /// be on show before the first one points at it.
    /// </summary>
    private IEnumerator Guide(UISuperLottoMainTickWidget head)
    {
        head.GuideShowDefaultView();
        yield return GuideStep(head.GuideArea, mSelectWidget.GetGuideStepFuctionTarget());

        yield return GuideThroughOrder(UISuperLottoDuplicateBetPopWindow.ShowPopWindow);
        // Only a sample is shown and no order is sent. ClearGuideNumber goes along as the callback
        // that brings the page back to real play.
        GuideSampleOrder(LotteryTimes.IssueLine("0325288"), ClearGuideNumber);
    }

    private void ClearGuideNumber()
    {
        // The picks are reset before the tables are redrawn, or the tutorial's lines would stay on
        // show.
        LottoDataMgr.ResetSuperLottoSelectNumberRecord();
        mSelectWidget.ShowTables();
        RequestIssue();
    }
}
