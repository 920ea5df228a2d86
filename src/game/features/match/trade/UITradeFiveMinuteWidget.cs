namespace Qel.Brenlo;

/// <summary>The bet on a goal in the next five minutes of play. Once it is placed a ball goes round the clock.</summary>
public class UITradeFiveMinuteWidget : UIBaseWidget
{
    private const int S_Seconds = 300;
    private const string S_FullTime = "05:00";

    [Element] private Button m_ChoseFiveMinute = null!;
    [Element] private Text m_ChoseFiveMinuteText = null!;
    [Element] private SceneObject m_SlectedChose = null!;
    [Element] private SceneObject m_BallPosition = null!;
    [Element] private SceneObject m_ReBetttingContent = null!;
    [Element] private Button m_ReBeginBetting = null!;
    [Element] private Text m_BettingOdds = null!;
    [Element] private SceneObject m_SuspendBettingContent = null!;
    [Element] private Text m_SuspendDescription = null!;
    [Element] private SceneObject m_SuspendFiveMinuteContent = null!;
    [Element] private SceneObject m_BeginBettingTip = null!;
    [Element] private SceneObject m_OrderSettlementContent = null!;
    [Element] private SceneObject m_WinIState = null!;
    [Element] private SceneObject m_LoseState = null!;
    [Element] private Text m_SettlementText = null!;
    [Element] private Button m_SettlemenOk = null!;

    /// <summary>When the order was placed whose minutes are counted; 0 without one.</summary>
    private long mLastFiveMinuteOrderTime;
    private bool mIsCountDownClock;
    private bool mIsChoseSelection;

    /// <summary>Whether the player has had this bet on the open match, and is asked to bet again.</summary>
    private bool mIsShowReBetting;
    private string? mShownScore;

    /// <summary>What the dial shows; 0 has it drawn anew.</summary>
    private int mShownSeconds;

    /// <summary>The wins that the settlement tells.</summary>
    private List<MatchOrderResponse> mShownWins = [];

    private static MatchMarketModel? mCurFiveMinuteGameMarket =>
        MatchTradeDataMgr.GetGameMarketByRuleType(GameRuleType.RuleType_NextPeriodToGoal);

    private static MarketSelection? mCurFiveMinuteGameSelection => mCurFiveMinuteGameMarket?.selections.GetFirstItem();

    private static string CurOddsString => mCurFiveMinuteGameSelection is { } selection ? Plain(selection.backOdds) : "";

    private static string OddsOrFullTime => CurOddsString.Length > 0 ? CurOddsString : S_FullTime;

    private static bool IsCurFiveMinuteMarketSuspend => MatchTradeDataMgr.CheckIfMarketSuspend(GameRuleType.RuleType_NextPeriodToGoal);

    /// <summary>The seconds left of five minutes of running clock since the start; 300 too when nothing is being counted.</summary>
    public static int GetFiveMinuteCountDownTime(long start)
    {
        var now = DateTime_Ex.UtcNowToTimestamp_Second();
        if (MatchTradeDataMgr.mCurMatchModel is not { state: MatchState.Running, timeline: [.., var last] timeline })
            return S_Seconds;
        if (now < start || last.time > now)
            return S_Seconds;

        var counted = RunningSeconds(timeline, start, now);
        return counted >= S_Seconds ? S_Seconds : S_Seconds - (int)counted;
    }

    protected override void RegisterButtonEvent()
    {
        m_ChoseFiveMinute.Clicked += () => Choose(!mIsChoseSelection, isMarked: !mIsChoseSelection);
        m_ReBeginBetting.Clicked += () => Choose(true, mIsChoseSelection);
        m_SettlemenOk.Clicked += OnSettlementOkClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        mIsCountDownClock = false;
        mIsShowReBetting = false;
        mLastFiveMinuteOrderTime = 0;
        mShownScore = MatchTradeDataMgr.mCurMatchModel?.score;
        m_OrderSettlementContent.Active = false;
        MarkChosen(false);
        ShowView(isSuspend: true);
        RequestOrders(isQuiet: false);
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
    }

    protected override void RegistEventMessage()
    {
        Listen<ResponseModelOfMatchAllOrderListResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseMatchTradeOrderRecord, OnResponseGetMatchTradeRecord);
        Listen<int>(UIEventUsage.OnResponseGetMatchMarcket, (_, _) => ShowView(IsCurFiveMinuteMarketSuspend));
        Listen<int>(UIEventUsage.NotifyMatchStateChange, OnNotifyMatchStateChange);
        Listen<MatchBetResponse?>(UIEventUsage.ResponseMatchTradeBettingSuccessOrFail, OnResponseTradeBetting);
        Listen(UIEventUsage.ResponseCloseTradeOperateWidget, _ => MarkChosen(false));
        // The video may have raised a win that shows already.
        Listen(UIEventUsage.ResponseWatchAdverOver, _ => RequestOrders(isQuiet: true));
    }

    protected override void UpdateCall()
    {
        if (mLastFiveMinuteOrderTime <= 0)
            return;

        var seconds = GetFiveMinuteCountDownTime(mLastFiveMinuteOrderTime);
        if (seconds == S_Seconds && mIsCountDownClock)
        {
            m_ChoseFiveMinuteText.Value = IsCurFiveMinuteMarketSuspend ? "" : OddsOrFullTime;
            RequestOrders(isQuiet: true);
        }

        mIsCountDownClock = seconds < S_Seconds;
        if (seconds == mShownSeconds || IsCurFiveMinuteMarketSuspend)
            return;

        mShownSeconds = seconds;
        m_BallPosition.Active = true;
        m_BallPosition.Rect.Angle = seconds * 360f / S_Seconds % 360;
        if (mIsCountDownClock)
            m_ChoseFiveMinuteText.Value = Minutes(seconds);
    }

    /// <summary>How long the match's clock has run between two moments. Its timeline tells when it was started and stopped.</summary>
    private static long RunningSeconds(List<MatchTimeline> timeline, long start, long end)
    {
        long counted = 0;
        long? runsSince = null;
        foreach (var entry in timeline)
        {
            var isStart = entry.stop < 1;
            if (isStart)
            {
                runsSince ??= Math.Max(entry.time, start);
            }
            else if (runsSince is { } since)
            {
                counted += Math.Max(0, entry.time - since);
                runsSince = null;
            }
        }

        return runsSince is { } running ? counted + end - running : counted;
    }

    /// <summary>They tell how a bet has ended, so on a bad line they are asked for until they come.</summary>
    private void RequestOrders(bool isQuiet) => transform!.GetOrAdd<RequestedContent>().Ask(
        static () => MatchTradeModuleManager.RequestGetMatchTradeRecordOfMatchID(MatchTradeDataMgr.mCurMatchID, 0, 0, isShowMask: true),
        static () => true, isQuiet);

    private void Choose(bool isPicked, bool isMarked)
    {
        if (IsCurFiveMinuteMarketSuspend)
            return;

        MarkChosen(isMarked);
        var market = mCurFiveMinuteGameMarket;
        var selection = mCurFiveMinuteGameSelection;
        if (isPicked)
            MatchTradeDataMgr.RecordSelectBettingInfor(market, selection);
        else
            MatchTradeDataMgr.RecordSelectBettingInfor(null, null);
        EventTrigger.TriggerMessage(
            (int)UIEventUsage.NotifySelectFiveMinutBetting, market, selection, Say("@tradingpage3"), CurOddsString);
    }

    private void MarkChosen(bool isChosen) => m_SlectedChose.Active = mIsChoseSelection = isChosen;

    private void ShowView(bool isSuspend)
    {
        m_SuspendBettingContent.Active = m_SuspendFiveMinuteContent.Active = isSuspend;
        var isClosed = MatchTradeDataMgr.IsClosed(mCurFiveMinuteGameMarket);
        m_SuspendDescription.Value = Say(isClosed ? "@Football_FiveClosed" : "@Football_FivePaused");
        m_BeginBettingTip.Active = !isSuspend;
        mShownSeconds = 0;
        m_ReBetttingContent.Active = m_BallPosition.Active = !isSuspend && mIsShowReBetting;
        m_BettingOdds.Value = CurOddsString;
        if (isSuspend)
            m_ChoseFiveMinuteText.Value = "";
        else if (!mIsCountDownClock)
            m_ChoseFiveMinuteText.Value = mIsShowReBetting ? S_FullTime : OddsOrFullTime;
    }

    /// <summary>An order that was counted here and is open no more shows how it went.</summary>
    private void OnResponseGetMatchTradeRecord(int messageId, ResponseModelOfMatchAllOrderListResponse? response, HttpErrorResponse? error)
    {
        if (error is not null)
            return;

        var order = MatchTradeDataMgr.GetFiveMinuteOrder(MatchTradeDataMgr.mCurMatchID);
        var isShown = m_OrderSettlementContent.Active;
        if (order is { status: ProjectStatus.Done } && (isShown || order.submittedTime == mLastFiveMinuteOrderTime))
            ShowSettlement(order);
        mLastFiveMinuteOrderTime = order is { status: ProjectStatus.Wait } ? order.submittedTime : 0;
        mIsCountDownClock = false;
        mIsShowReBetting = order is not null;
        m_BallPosition.Rect.Angle = 0;
        ShowView(IsCurFiveMinuteMarketSuspend);
    }

    /// <summary>A goal wins all the orders that are open.</summary>
    private void ShowSettlement(MatchOrderResponse order)
    {
        mShownWins = MatchTradeDataMgr.mAllMatchTradeRecords.FindAll(other =>
            other.playType == order.playType && other.rewardTime == order.rewardTime && other.bonus > other.fillAmount);
        var hasWon = mShownWins.Count > 0;
        m_OrderSettlementContent.Active = true;
        m_WinIState.Active = hasWon;
        m_LoseState.Active = !hasWon;
        m_SettlementText.Value = hasWon
            ? Say("@Football_FiveWon", Coins(mShownWins.Sum(static win => win.bonus)))
            : Say("@Football_FiveLost");
    }

    private void OnSettlementOkClick()
    {
        m_OrderSettlementContent.Active = false;
        ToldWins.Add(NewsKind.Football, mShownWins.Select(static win => win.id));
    }

    private void OnNotifyMatchStateChange(int messageId, int matchId)
    {
        var score = MatchTradeDataMgr.mCurMatchModel?.score;
        if (score != mShownScore && mLastFiveMinuteOrderTime > 0)
            RequestOrders(isQuiet: true);
        mShownScore = score;
        ShowView(IsCurFiveMinuteMarketSuspend);
    }

    /// <summary>It may be an earlier bet on something else, so the orders tell whether the clock runs.</summary>
    private void OnResponseTradeBetting(int messageId, MatchBetResponse? response)
    {
        MarkChosen(false);
        if (response is not null)
            RequestOrders(isQuiet: true);
    }
}
