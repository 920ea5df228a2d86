/*
 * Shows the row of buttons at the foot of the home page and passes each tap on to its page.
 * UIHomePage gets the widget through GetUIHomeNormalWidget when it is not in review mode. An index
 * answer runs InitView, which hides what UIEntryConfig disables, and the badge answer runs
 * ShowTaskState for the red point. Both read shared data afresh, so the answers may come in either
 * order. Taps go through AfterDraw, except the invitation, which jumps at once.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>The bar at the foot of the home page. Before most of its pages the server may want a video to play.</summary>
public class UIHomeNormalWidget : UIBaseWidget
{
    [Element] private Button m_OnRanking = null!;
    [Element] private Button m_OnMission = null!;
    [Element] private SceneObject m_TaskRedPoint = null!;
    [Element] private Button m_OnEvent = null!;
    [Element] private Button m_OnInvite = null!;
    [Element] private Button m_OnEarn = null!;

    /// <summary>The page's own, made and shown when it has none.</summary>
    public static UIHomeNormalWidget? GetUIHomeNormalWidget(UIBasePage basePage, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIHomeNormalWidget>(
            NameDefine.UIHomeNormalWidgetName, PathDefine.UIHomeNormalWidgetPath, basePage, parent);

    /// <summary>Leaves out what is switched off.</summary>
    public void InitView()
    {
        // The switches say what is disabled, hence the negation: a true DisableRankingSwitch()
        // hides the ranking button. They are read again on each index answer, so a hidden button
        // can come back.
        m_OnRanking.Object.Active = !UIEntryConfig.DisableRankingSwitch();
        m_OnMission.Object.Active = !UIEntryConfig.DisableTaskSwitch();
        m_OnEarn.Object.Active = !UIEntryConfig.DisableSuperTreasureSwitch();
        m_OnEvent.Object.Active = !UIEntryConfig.DisableActivitySwitch();
        m_OnInvite.Object.Active = !UIEntryConfig.DisablenviteSwitch();
        ShowTaskState(); // its answer may have come first
    }

    public void ShowTaskState() => m_TaskRedPoint.Active = NoticeDataMgr.IsShowTaskRed;

    /// <summary>What the second step of the tutorial points at.</summary>
    public void GetGuideTaskEntry(out LayoutRect taskEntry) => taskEntry = m_OnMission.Rect;

    protected override void RegisterButtonEvent()
    {
        m_OnRanking.Clicked += OnRankingButtonClick;
        // Some handlers are named differently from their fields: m_OnMission opens the tasks, and
        // m_OnEvent opens the promotions window.
        m_OnMission.Clicked += OnTaskNodeButtonClick;
        m_OnEvent.Clicked += OnPartyButtonClick;
        m_OnEarn.Clicked += OnEarnButtonClick;
        m_OnInvite.Clicked += OnInviteButtonClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<BadgeModel>(UIEventUsage.ResponseGetCommonData, OnResponseGetCommonData);
        Listen<CommonIndexModel>(UIEventUsage.ResponseGetCommonIndex, OnResponseGetCommonIndex);
        Listen(UIEventUsage.ResponseGetCommonIndexError, OnResponseGetCommonIndexError);
    }

    private void OnResponseGetCommonData(int messageId, BadgeModel? badge)
    {
        // The badge is tested but not read, as ShowTaskState takes its value from NoticeDataMgr.
        // After a null answer the point stays as it was.
        if (badge is not null)
            ShowTaskState();
    }

    private void OnResponseGetCommonIndex(int messageId, CommonIndexModel index) => InitView();

    private void OnResponseGetCommonIndexError(int messageId)
    {
        // An error brings no index with it, so the view is set up again only if an earlier one is
        // held.
        if (CommonDataMgr.mCommonIndexModel is not null)
            InitView();
    }

    private static void OnRankingButtonClick() =>
        AfterDraw(AdvertHomeLocation.HomeRanking, APPFunctionJumpManager.S_Instance.EntryRankingPage);

    private static void OnTaskNodeButtonClick() =>
        AfterDraw(AdvertHomeLocation.HomeMissions, static () => UITaskMainPage.ShowTaskView(TaskMenuEnum.None));

    /// <summary>
    /// Shares its window with the Event button of the home page, which opens it without AfterDraw.
    /// </summary>
    private static void OnPartyButtonClick() => AfterDraw(AdvertHomeLocation.HomeEvent, UIHomePage.OnPartyButtonClick);

    private static void OnEarnButtonClick() =>
        AfterDraw(AdvertHomeLocation.HomeTreasure, static () => APPFunctionJumpManager.JumpTo(ClickType.TreasureList));

    private static void OnInviteButtonClick() => APPFunctionJumpManager.JumpTo(ClickType.Invite);
}
