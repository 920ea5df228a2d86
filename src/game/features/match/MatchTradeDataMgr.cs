namespace Qel.Brenlo;

/// <summary>The match that the player trades on: its markets, the option picked for a bet, his orders and the rankings.</summary>
public static class MatchTradeDataMgr
{
    private static readonly Dictionary<GameRuleType, MatchMarketModel> mAllTypeOfMarcket = [];

    static MatchTradeDataMgr() => PlayerEnd.Resets(typeof(MatchTradeDataMgr));

    /// <summary>The match that was chosen last; its model may still be on the way.</summary>
    public static int CurMatchID { get; private set; }

    public static string CurMatchHomeTeamName { get; private set; } = "";

    public static string CurMatchGuestTeamName { get; private set; } = "";

    public static MatchModelResponce? mCurMatchModel { get; set; }

    /// <summary>The one pick of the whole app; a bet sends this, whatever a panel shows.</summary>
    public static MarketSelection? mCurMarketSelection { get; private set; }

    /// <summary>The market of the pick.</summary>
    public static MatchMarketModel? mCurMatchMarketModel { get; private set; }

    public static Dictionary<MatchRankEnum, MatchRankInfoList> mAllMatchRankingInfor { get; } = new(2);

    /// <summary>The least stake, then the three quick amounts.</summary>
    public static List<int> mCurMatchBetLevels { get; } = new(4);

    /// <summary>The player's orders on the open match, page after page.</summary>
    public static List<MatchOrderResponse> mAllMatchTradeRecords { get; } = [];

    public static int mCurMatchTradeCount { get; private set; }

    public static int mCurMatchID => mCurMatchModel?.matchId ?? CurMatchID;

    public static MatchStage mCurMatchStage => mCurMatchModel?.stage ?? MatchStage.None;

    public static MatchState mCurMatchState => mCurMatchModel?.state ?? MatchState.Finished;

    public static string mCurMatchHomeTeamName => mCurMatchModel is { } match ? match.homeTeamName ?? "" : CurMatchHomeTeamName;

    public static string mCurMatchGuestTeamName => mCurMatchModel is { } match ? match.guestTeamName ?? "" : CurMatchGuestTeamName;

    /// <summary>Whether an option of an open market is picked.</summary>
    public static bool IsSelectBettingItem =>
        mCurMarketSelection is not null && mCurMatchMarketModel is { state: MarketStateEnum.MarketState_Open };

    public static void SetCurMatchID(int matchId) => CurMatchID = matchId;

    public static void SetCurMatchHomeGuestTeamName(string? home, string? guest)
    {
        CurMatchHomeTeamName = home ?? "";
        CurMatchGuestTeamName = guest ?? "";
    }

    /// <summary>The answer to the request for a match; without a model the server does not know it.</summary>
    public static void SaveMatchMarcketInfor(MatchModelResponce? match, int matchId, List<int>? betLevels)
    {
        // Orders and statistics of the last match would show as this one's until its own have come.
        if (match?.matchId != mCurMatchModel?.matchId)
        {
            mAllMatchTradeRecords.Clear();
            mCurMatchTradeCount = 0;
            MatchDataMgr.ClearMatchData();
        }

        mCurMatchModel = match;
        UpdateBetLevels(betLevels);
        if (match is not null)
        {
            foreach (var market in match.plays.Where(static market => market.selections is not { Count: > 0 } && !IsClosed(market)))
                market.state = MarketStateEnum.MarketState_Suspended;
            MapMarkets(match);
        }

        EventTrigger.TriggerMessage((int)UIEventUsage.OnResponseGetMatchMarcket, matchId);
    }

    /// <summary>Pushed markets. Those that name another match than the open one are dropped.</summary>
    public static void UpdateMatchMarket(MatchModelResponce? pushed)
    {
        if (mCurMatchModel is not { } match || pushed is { matchId: not 0 } && pushed.matchId != match.matchId)
            return;

        match.plays = pushed?.plays ?? [];
        if (pushed is not null)
            MapMarkets(pushed);
        EventTrigger.TriggerMessage((int)UIEventUsage.OnResponseGetMatchMarcket, mCurMatchID);
    }

    /// <summary>A pushed model replaces the open one as a whole.</summary>
    public static void OnNotifyMatchStateChange(MatchModelResponce? pushed)
    {
        if (pushed is null || mCurMatchModel is { } open && open.matchId != pushed.matchId)
            return;

        mCurMatchModel = pushed;
        MapMarkets(pushed);
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyMatchStateChange, pushed.matchId);
    }

    public static void UpdateBetLevels(List<int>? betLevels)
    {
        mCurMatchBetLevels.Clear();
        mCurMatchBetLevels.AddRange(betLevels ?? []);
    }

    public static MatchMarketModel? GetGameMarketByRuleType(GameRuleType ruleType) => mAllTypeOfMarcket.GetValueOrDefault(ruleType);

    /// <summary>An option as it is priced now. A match has one market of each type, so the market's id is not asked.</summary>
    public static MarketSelection? GetGameSelection(GameRuleType ruleType, long marketId, int selectionId, out MatchMarketModel? market)
    {
        market = GetGameMarketByRuleType(ruleType);
        return market?.selections?.Find(selection => selection.selectionId == selectionId);
    }

    public static bool CheckIfMarketSuspend(GameRuleType ruleType) =>
        GetGameMarketByRuleType(ruleType) is not { state: MarketStateEnum.MarketState_Open };

    /// <summary>Whether a market will take no more bets. One that is only on hold opens again.</summary>
    public static bool IsClosed(MatchMarketModel? market) =>
        market is { state: MarketStateEnum.MarketState_Closed or MarketStateEnum.MarketState_Settled };

    /// <summary>What stands in place of the options of a market that takes no bets.</summary>
    public static string SuspendText(MatchMarketModel? market) => Say(IsClosed(market) ? "@Football_Closed" : "@suspendedTxt");

    /// <summary>Picks an option; with none it drops the pick.</summary>
    public static void RecordSelectBettingInfor(MatchMarketModel? market, MarketSelection? selection)
    {
        mCurMatchMarketModel = market;
        mCurMarketSelection = selection;
    }

    public static bool CheckIfSelectTargetItem(GameRuleType ruleType, MarketSelection? selection) =>
        selection is not null && mCurMatchMarketModel?.playType == ruleType && mCurMarketSelection?.selectionId == selection.selectionId;

    /// <summary>The answer to a bet; none when it failed.</summary>
    public static void SaveMathTradeResponse(MatchBetResponse? response)
    {
        if (response is not null)
            OauthDataMgr.UpdateCoinAmount(response.coin, isForeceReflush: true, isHttpRequest: true);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMatchTradeBettingSuccessOrFail, response);
    }

    /// <summary>The answer to a cash-out; none when it failed.</summary>
    public static void MatchTradeOrderCashout(MatchBetResponse? response, string? orderNo)
    {
        if (response is not null)
        {
            OauthDataMgr.UpdateCoinAmount(response.coin, isForeceReflush: false, isHttpRequest: true);
            if (mAllMatchTradeRecords.Find(record => record.orderNo == orderNo) is { } order)
            {
                order.status = ProjectStatus.CashOut;
                order.cashOutBonus = response.orders.GetFirstItem()?.coin ?? order.cashOutBonus;
            }
        }

        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseTradeOrderCashOut, response is not null, orderNo);
    }

    /// <summary>
    /// A late answer for an earlier match is dropped. The pick stays, since the number may come at any time; the answer to a bet ends it.
    /// </summary>
    public static void SaveMatchTradeOrderCount(int matchId, ResponseModelOfMatchAllOrderNumResponse? response, HttpErrorResponse? error)
    {
        if (matchId != CurMatchID)
            return;

        if (error is null)
            mCurMatchTradeCount = response?.data?.num ?? 0;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMatchTradeOrderCount, mCurMatchTradeCount);
    }

    /// <summary>Page 0 begins the records anew. A late answer for an earlier match is dropped.</summary>
    public static void SaveMatchTradeRecords(
        int matchId, ResponseModelOfMatchAllOrderListResponse? response, int page, HttpErrorResponse? error)
    {
        if (matchId != CurMatchID)
            return;

        if (error is null)
        {
            if (page == 0)
                mAllMatchTradeRecords.Clear();
            mAllMatchTradeRecords.AddRange(response?.data?.orders ?? []);
        }

        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMatchTradeOrderRecord, response, error);
    }

    /// <summary>The first of the records, which is the newest.</summary>
    public static MatchOrderResponse? GetFiveMinuteOrder(int matchId) =>
        mAllMatchTradeRecords.Find(order => order.matchId == matchId && order.playType == GameRuleType.RuleType_NextPeriodToGoal);

    public static void SaveMatchRankInfor(
        MatchRankEnum rank, int page, ResponseModelOfMatchRankInfoList? response, HttpErrorResponse? error)
    {
        if (error is null && response?.data is { } arrived)
        {
            if (!mAllMatchRankingInfor.TryGetValue(rank, out var stored))
                mAllMatchRankingInfor[rank] = stored = new();
            if (page == 0)
            {
                stored.list = [];
                stored.my = arrived.my;
            }
            stored.list.AddRange(arrived.list);
        }

        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMatchRankList, rank, response, error);
    }

    public static MatchRankInfoList? GetMatchRankinfor(MatchRankEnum rank) => mAllMatchRankingInfor.GetValueOrDefault(rank);

    /// <summary>Forgets the match and all that the player did there.</summary>
    public static void ClearMatchTradeData()
    {
        RecordSelectBettingInfor(null, null);
        SetCurMatchHomeGuestTeamName("", "");
        mCurMatchTradeCount = 0;
        CurMatchID = 0;
        mCurMatchModel = null;
        mAllMatchTradeRecords.Clear();
        mCurMatchBetLevels.Clear();
        mAllMatchRankingInfor.Clear();
    }

    private static void MapMarkets(MatchModelResponce match)
    {
        mAllTypeOfMarcket.Clear();
        foreach (var market in match.plays)
            mAllTypeOfMarcket[market.playType] = market;
    }
}
