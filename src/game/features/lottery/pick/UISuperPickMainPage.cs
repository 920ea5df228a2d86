/*
 * Runs the page from its first showing to the player's leaving. Showing it creates the countdown
 * and table widgets, selects the straight tab, and then either starts the tutorial or requests the
 * current issue. Each tab change goes through OnSuperPickMenuClick, which updates SuperPickDataMgr
 * first and then prices, tables, tip and tab marks. The issue's reply fills in the prices and
 * decides whether the play button works. Tables and issue live in the shared SuperPickDataMgr,
 * which the widgets and pop windows read as well, so Forget clears it when the page is hidden and
 * when the tutorial ends.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>Super Pick: three digits, straight or in a box.</summary>
public class UISuperPickMainPage() : UITableLotteryPage(AdvertLocation.UISuperPickMainPage)
{
    /// <summary>
    /// The first entry is the one selected when the page opens. Both box tabs share one advert
    /// place, but each tab has its own tip key, so closing one tip leaves the others alone.
    /// </summary>
    private static readonly Tab[] S_Tabs =
    [
        new(SuperPickMenu.Straight, "StraightMenu", "SlectStraight",
            "@pick_main_straight_tips", PlayerPrefsKeyDefine.SuperPickStarightChooseTip,
            AdvertHomeLocation.PickStraight, AppsFlyerEventDefine.Choose_the_method_of_play_direct_selectionEvent),
        new(SuperPickMenu.WayBox3, "WayBox3Menu", "SlectWayBox3Menu",
            "@pick_main_box_3_way_tips", PlayerPrefsKeyDefine.SuperPickWayBox3ChooseTip,
            AdvertHomeLocation.PickBox, AppsFlyerEventDefine.Select_Group_Selection_3Event),
        new(SuperPickMenu.WayBox6, "WayBox6Menu", "SlectWayBox6Menu",
            "@pick_main_box_6_way_tips", PlayerPrefsKeyDefine.SuperPickWayBox6ChooseTip,
            AdvertHomeLocation.PickBox, AppsFlyerEventDefine.Select_Group_Pick_6Event),
    ];

    [Element] private Button m_RecordMenu = null!;
    [Element] private Button m_CloseGuideButton = null!;
    [Element] private SceneObject m_FirstGuideContent = null!;
    [Element] private Text m_ChooseTipText = null!;
    [Element] private LayoutRect m_GuideSwitchMenuArea = null!;

    private LotyIssueResponse? mLotyIssueResponseData;
    private Tab mTab = S_Tabs[0];

    protected override bool IsGuiding => UISuperPickModule_Guide.IsGuiding;

    /// <summary>
    /// With the tip open this is 568 + 90 = 658, so the least height of the tables' area shrinks by
    /// 90.
    /// </summary>
    protected override float HeightAboveTables => 568 + (m_FirstGuideContent.Active ? 90 : 0);

    protected override void OnInitialed()
    {
        base.OnInitialed();
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Go_to_super_pick_home_pageEvent);
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        // The loop variable is new in each round, so each handler keeps its own tab.
        foreach (var tab in S_Tabs)
            GetComponentByName<Button>(tab.Button).ClickedAfterAdvert(tab.Place, () => OnSuperPickMenuClick(tab), tab.Trace);
        m_RuleButton.ClickedAfterAdvert(AdvertHomeLocation.PickRule,
            static () => UIPageManager.ShowPopWindow<UISuperPickHelpPopWindow>(),
            AppsFlyerEventDefine.Click_to_view_super_pick_helpEvent);
        m_RecordMenu.ClickedAfterAdvert(AdvertHomeLocation.PickHowWin, SuperPickModuleManager.S_Instance.RequestGetSuperPickRule,
            AppsFlyerEventDefine.View_winning_instructionsEvent);
        m_CloseGuideButton.Clicked += () =>
        {
            m_FirstGuideContent.Active = false;
            // Saved under the key of the tab now selected; OnSuperPickMenuClick reads it back,
            // with true as the default, so a tip shows until it is closed once.
            PlayerPrefsManager.SetBool(mTab.TipKey, false);
        };
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // Starts from no play type, so that selecting the straight tab in OnAfterVisible counts as
        // a change even if an earlier visit ended on it. Without a change OnSuperPickMenuClick
        // returns before it draws anything.
        SuperPickDataMgr.UpdateSuperPickMenu(SuperPickMenu.None);
        m_RuleButton.Object.Active = !UIEntryConfig.DisableSuperPickHelpSwitch();
        m_RecordMenu.Object.Active = !UIEntryConfig.DisableSuperPickRuleSwitch();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        ListenToWidgets(UIEventUsage.UISuperPickSwitchSelectNumberTable, UIEventUsage.UISuperPickOnDeadline);
        Listen<LotyIssueResponse?, int>(UIEventUsage.ResponseGetPickIssue, OnResponseGetPickIssue);
        Listen<HttpErrorResponse?, ResponseModelOfListOfLotteryConfigModel?>(UIEventUsage.ResponseGetPickRule,
            static (_, error, reply) => Answers.Take(reply?.data, error, UISuperPickHowToWinPopWindow.Open));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        var head = ShowHead<UISuperPickMainTickWidget>();
        // Must come before the tab is selected, because this sets mSelectWidget, which
        // OnSuperPickMenuClick uses.
        ShowTables<UISuperPickSelectNumberWidget>();
        OnSuperPickMenuClick(S_Tabs[0]);
        // During the tutorial no issue is requested here; OnCompleteGuideResetData does that at
        // its end.
        if (UISuperPickModule_Guide.CheckIfNeedShowGuide())
            BeginGuide(UISuperPickModule_Guide.CreateSuperPickModuleGuide(rectTransform), Guide(head));
        else
            RequestIssue();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        Forget();
    }

    protected override void OpenMultiplier()
    {
        UISuperPickDuplicateBetPopWindow.ShowPopWindow();
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Click_on_BetEvent);
    }

    private static void RequestIssue() => SuperPickModuleManager.S_Instance.RequestGetSuperPickIssue(0, true);

    private static void Forget()
    {
        SuperPickDataMgr.S_Instance.ClearData();
        SuperPickDataMgr.ResetSuperPickSelectNumberAllRecords();
    }

    private void OnSuperPickMenuClick(Tab tab)
    {
        if (!SuperPickDataMgr.UpdateSuperPickMenu(tab.Menu))
            return;
        // Must be set before the calls below, since ShowPrices and UpdateMenuStateView read mTab.
        mTab = tab;
        ShowPrices();
        mSelectWidget.ShowSuperPickNumberView();
        m_FirstGuideContent.Active = PlayerPrefsManager.Getbool(tab.TipKey, true);
        m_ChooseTipText.Value = Say(tab.Tip);
        UpdateMenuStateView();
    }

    private void UpdateMenuStateView()
    {
        // Tab is a record, so this compares values; the menus differ, so exactly one mark is
        // active.
        foreach (var tab in S_Tabs)
            GetGameObjectByName(tab.Mark).Active = tab == mTab;
    }

    private void ShowPrices()
    {
        // Without an issue the product is null, and ShowOtherView then leaves the price blank.
        var linePrice = mLotyIssueResponseData?.linePrice * SuperPickDataMgr.StakesPerLine(mTab.Menu);
        // The jackpots must stand in the numeric order of SuperPickMenu, starting at 1: menu value
        // 2 reads index 1. A list that is too short gives the element type's default and does not
        // throw.
        var jackpot = mLotyIssueResponseData?.pickJackpots?.ElementAtOrDefault((int)mTab.Menu - 1);
        ShowOtherView(linePrice, jackpot);
    }

    /// <summary>
    /// A null issue blanks the prices but leaves the play button as it was.
    /// </summary>
    private void OnResponseGetPickIssue(int messageId, LotyIssueResponse? issue, int asked)
    {
        mLotyIssueResponseData = issue;
        ShowPrices();
        if (issue is not null)
            FollowSales(issue);
    }

    private IEnumerator Guide(UISuperPickMainTickWidget head)
    {
        // The sample issue goes into SuperPickDataMgr before the first step, because the countdown
        // widget and the multiplier window take their issue from there.
        SuperPickDataMgr.S_Instance.SaveSuperPickIssue(0, null, UISuperPickModule_Guide.SampleIssue);
        yield return GuideStep(head.GuideArea, m_GuideSwitchMenuArea, mSelectWidget.GetGuideStepFuctionTarget());

        // Covers the two middle steps: it fills lines by a lucky dip, then opens the multiplier
        // window and hides it again.
        yield return GuideThroughOrder(UISuperPickDuplicateBetPopWindow.ShowPopWindow);

        var order = UISuperPickMainPage_GuideComplete.GetSuperPickGuideCompleteData();
        GuideSampleOrder(LotteryTimes.OrderLine(order.openTime), OnCompleteGuideResetData);
    }

    private void OnCompleteGuideResetData()
    {
        // The order matters: the sample issue and the dipped lines are dropped first, then the
        // tables are redrawn without them, and only then is the real issue requested.
        Forget();
        mSelectWidget.ShowTables();
        RequestIssue();
    }

    /// <summary>A play type: its nodes, its tip with the preference that keeps it open, and what a tap on it reports.</summary>
    private sealed record Tab(
        SuperPickMenu Menu, string Button, string Mark, string Tip, string TipKey, AdvertHomeLocation Place, string Trace);
}
