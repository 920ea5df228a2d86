/*
 * Shows one of two rankings for this week or the last, with the player's own row. Which ranking
 * and week are in view is kept in RankDataMgr, and ShowBoard is the one place here that changes
 * them: it empties both lists, resets the page and sends the request. RankModuleManager drops an
 * answer that no longer matches that choice; otherwise RankDataMgr saves it and raises an event,
 * and ShowAnswer draws from what was saved. The rules take a similar path and open their panel
 * when their answer comes.
 */
using System.Numerics;
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>The best players of this week and the last, by winnings and by win rate.</summary>
public class UIRankingPage : UIBaseChangePage
{
    /// <summary>
    /// The size the rules panel grows to when it opens; closing shrinks it to zero in the same
    /// time.
    /// </summary>
    private const float S_RulesScale = 1.171875f;
    private const float S_RulesSeconds = 0.3f;

    [Element] private RecyclingList m_BonusLoopVerticalScrollRect = null!;
    [Element] private RecyclingList m_ProfitLoopVerticalScrollRect = null!;
    [Element] private Button m_onTotalWinnings = null!;
    [Element] private Button m_onWinRate = null!;
    [Element] private SceneObject m_onTotalWinningsimg = null!;
    [Element] private SceneObject m_onWinRateimg = null!;
    [Element] private Button m_onPrevious = null!;
    [Element] private Text m_previousText = null!;
    [Element] private SceneObject m_Help = null!;
    [Element] private Button m_onHelp = null!;
    [Element] private SceneObject m_RulesContainer = null!;
    [Element] private Text m_RulesText = null!;
    [Element] private Button m_onCloseRules = null!;
    [Element] private SceneObject m_TimeContent = null!;
    [Element] private Text m_countDown = null!;
    [Element] private SceneObject m_EmptyHintObj = null!;
    [Element] private UIRankingOwnItem m_OwnRow = null!;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    protected override Button? mOpenPanelCross => m_RulesContainer.Active ? m_onCloseRules : null;

    /// <summary>
    /// Read from the shared state on each use, so within ShowBoard it is right only after the new
    /// type has been set.
    /// </summary>
    private static bool IsByWinnings => RankDataMgr.HomeRankingType == HomeRankingType.WinningBoard;

    private RecyclingList List => IsByWinnings ? m_BonusLoopVerticalScrollRect : m_ProfitLoopVerticalScrollRect;

    private LayoutRect RulesPanel => m_RulesContainer.Children[0].Rect;

    protected override void GetUIComponentReference()
    {
        // The lists get a function and not the list itself, because each saved answer puts a new
        // list into RankDataMgr; a reference taken here would go stale.
        m_BonusLoopVerticalScrollRect.Show<UIRankingContentItem, RankInfo>(static () => RankDataMgr.RankBonusInfo,
            static (row, place) => row.InitRankListItem(place, HomeRankingType.WinningBoard));
        m_ProfitLoopVerticalScrollRect.Show<UIRankingContentItem, RankInfo>(static () => RankDataMgr.RankProfitInfo,
            static (row, place) => row.InitRankListItem(place, HomeRankingType.WinRateBoard));
    }

    protected override void RegisterButtonEvent()
    {
        m_onTotalWinnings.ClickedAfterDraw(AdvertHomeLocation.RankProfits, OnTotalWinningButtonClick);
        m_onWinRate.ClickedAfterDraw(AdvertHomeLocation.RankWinRate, OnWinRateButtonClick);
        m_onPrevious.Clicked += OnPreviousButtonClick;
        // The tap just sends the request; OnResponseGetRankRule opens the panel.
        m_onHelp.ClickedAfterDraw(AdvertHomeLocation.RankRule, RankModuleManager.RequestGetRankRule);
        m_onCloseRules.Clicked += OnCloseRulesButtonClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<RankResponseModel>(UIEventUsage.ResponseGetRankBonusData, OnResponseGetRankBonusData);
        Listen<RankResponseModel>(UIEventUsage.ResponseGetRankProfitData, OnResponseGetRankProfitData);
        Listen<RuleDescription>(UIEventUsage.ResponseGetRankRule, OnResponseGetRankRule);
        Listen(UIEventUsage.ResponseVipReflush, _ => m_OwnRow.ShowCrown());
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_Help.Active = !UIEntryConfig.DisableRankRuleSwitch();
        m_onPrevious.Object.Active = !UIEntryConfig.DisableRankLastWeekSwitch();
        m_onTotalWinnings.Object.Active = !UIEntryConfig.DisableRankProfitsSwitch();
        m_onWinRate.Object.Active = !UIEntryConfig.DisableRankWinRateSwitch();
        // Closes rules left open when the page was last hidden.
        m_RulesContainer.Active = false;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Win rate comes first only when winnings are switched off and win rate is not. With both
        // off the page opens on winnings, and ShowBoard then sends no request.
        var isOnlyByRate = UIEntryConfig.DisableRankProfitsSwitch() && !UIEntryConfig.DisableRankWinRateSwitch();
        ShowBoard(isOnlyByRate ? HomeRankingType.WinRateBoard : HomeRankingType.WinningBoard, RankPrev.ThisWeek);
        m_OwnRow.ShowPlayer();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIRankingPage, false);
        WalletParts.ShowTopBar()?.ShowShareButton();
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    private void OnTotalWinningButtonClick() => ShowBoard(HomeRankingType.WinningBoard, RankDataMgr.RankPrevType);

    private void OnWinRateButtonClick() => ShowBoard(HomeRankingType.WinRateBoard, RankDataMgr.RankPrevType);

    private void OnCloseRulesButtonClick() =>
        RulesPanel.ScaleTo(Vector2.Zero, S_RulesSeconds).OnDone(() => m_RulesContainer.Active = false);

    private void OnPreviousButtonClick()
    {
        // The button swaps the two weeks, and each direction has its own advert place. The week is
        // settled at the tap, while the type is read when AfterDraw runs the action.
        var (place, week) = RankDataMgr.RankPrevType == RankPrev.ThisWeek
            ? (AdvertHomeLocation.RankPrevious, RankPrev.LastWeek)
            : (AdvertHomeLocation.RankRanking, RankPrev.ThisWeek);
        AfterDraw(place, () => ShowBoard(RankDataMgr.HomeRankingType, week));
    }

    /// <summary>Shows a ranking empty, and asks for it unless it is switched off.</summary>
    private void ShowBoard(HomeRankingType type, RankPrev week)
    {
        // Type and week must be set before anything below: IsByWinnings and List read them, and so
        // does the check on answers in RequestRank.
        RankDataMgr.SetHomeRankingType(type);
        RankDataMgr.SetRankPrevType(week);
        // Both rankings are emptied, not just the one in view, so that switching never shows rows
        // of another week. The lists are cleared in place and need the reloads below to drop their
        // rows.
        RankDataMgr.RankBonusInfo.Clear();
        RankDataMgr.RankProfitInfo.Clear();
        m_BonusLoopVerticalScrollRect.Reload();
        m_ProfitLoopVerticalScrollRect.Reload();
        m_EmptyHintObj.Active = false;
        m_BonusLoopVerticalScrollRect.Object.Active = m_onTotalWinningsimg.Active = IsByWinnings;
        m_ProfitLoopVerticalScrollRect.Object.Active = m_onWinRateimg.Active = !IsByWinnings;
        m_TimeContent.Active = false;
        m_OwnRow.ShowNoRankYet();
        // The button names the week it leads to, not the one in view.
        m_previousText.Value = Say(week == RankPrev.ThisWeek ? "@lastWeekBtn" : "@thisWeekBtn");
        if (!(IsByWinnings ? UIEntryConfig.DisableRankProfitsSwitch() : UIEntryConfig.DisableRankWinRateSwitch()))
            List.Object.FillFrom(() => RankModuleManager.RequestRank((int)type, (int)week));
    }

    private void OnResponseGetRankBonusData(int messageId, RankResponseModel board) =>
        ShowAnswer(m_BonusLoopVerticalScrollRect, board, RankDataMgr.MyRanBonuskInfo);

    private void OnResponseGetRankProfitData(int messageId, RankResponseModel board) =>
        ShowAnswer(m_ProfitLoopVerticalScrollRect, board, RankDataMgr.MyRanProfitkInfo);

    /// <summary>
    /// RankDataMgr has saved the rows before raising the event, so the reload already finds them.
    /// ShowBoard hid the empty hint, which can thus appear only once an answer has come.
    /// </summary>
    private void ShowAnswer(RecyclingList list, RankResponseModel board, RankInfo? own)
    {
        list.Reload(keepPosition: true);
        m_EmptyHintObj.Active = board.list.Count == 0;
        // A settling time of 0 means there is none to count down to, and the time is hidden.
        m_TimeContent.Active = board.settledAt != 0;
        // Seconds left, held at 0 once the time has passed. 93780 seconds give 1 day, 2 hours and
        // 3 minutes.
        var left = TimeSpan.FromSeconds(Math.Max(0, board.settledAt - DateTime_Ex.UtcNowToTimestamp_Second()));
        m_countDown.Value = Say("@Rank_EndsIn", left.Days, left.Hours, left.Minutes);
        // Without a place of his own the player gets null here, and the row shows dashes.
        m_OwnRow.ShowRank(own, RankDataMgr.HomeRankingType);
    }

    private void OnResponseGetRankRule(int messageId, RuleDescription _)
    {
        var rules = RankDataMgr.RankRuleDescriptionInfo;
        // Follows the ranking in view when the answer comes; missing rules leave the text empty.
        m_RulesText.Value = (IsByWinnings ? rules?.rankPrizeDescription : rules?.rankPrizeProfitDescription) ?? "";
        m_RulesContainer.Active = true;
        // Stops a shrinking still under way, which would otherwise work against the growing
        // started below.
        Tween.KillAll(RulesPanel.Object);
        RulesPanel.ScaleTo(new Vector2(S_RulesScale), S_RulesSeconds);
    }
}
