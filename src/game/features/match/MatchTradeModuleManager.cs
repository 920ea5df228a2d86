using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>Requests of bets, cash-outs and orders, and of what there is to know about one match.</summary>
public static class MatchTradeModuleManager
{
    /// <summary>Seconds that a request which moves coins may take.</summary>
    private const int S_TradeTimeOut = 30;

    /// <summary>The orders that are being sold.</summary>
    private static readonly HashSet<long> mOrdersOnSale = [];

    static MatchTradeModuleManager() => PlayerEnd.Resets(typeof(MatchTradeModuleManager));

    /// <summary>Whether a bet waits for its answer. That may take longer than the loading mask stands.</summary>
    public static bool IsBetting { get; private set; }

    public static string MatchTradeServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    public static string MatchServerAddress => HttpProtocolUrls.PreServeInforHostUrl;

    /// <summary>Whether this order is being sold.</summary>
    public static bool IsOnSale(long orderID) => mOrdersOnSale.Contains(orderID);

    /// <summary>Bets on the pick, unless an earlier bet is still on its way.</summary>
    public static void RequestMatchTradeBetting(int amount, int matchID)
    {
        if (IsBetting)
            return;

        IsBetting = true;
        var page = UIPageManager.Changes;
        ServerRequests.Post<ResponseModelOfMatchBetResponse>(RequestPaths.GetMatchBettingUrl,
            (response, error) => ResponseMatchTradeBetting(matchID, page, response, error), isShowMask: true, S_TradeTimeOut,
            ("amount", $"{amount}"), ("matchId", $"{matchID}"), ("content", GetBettingContent(amount)));
    }

    /// <summary>Sells an open order back at the price that the player has seen; once, however often it is asked for.</summary>
    public static void RequestMatchTradeCashOut(
        long orderID, double v1, double v2, double v3, string? palcedResult, double requestPrice, string? orderNo)
    {
        if (!mOrdersOnSale.Add(orderID))
            return;

        ServerRequests.Post<ResponseModelOfMatchBetResponse>(RequestPaths.MatchTradeCashOutUrl,
            (response, error) => ResponseMatchTradeCashOut(orderID, orderNo, response, error), isShowMask: true, S_TradeTimeOut,
            ("orderId", $"{orderID}"), ("v1", Plain(v1)), ("v2", Plain(v2)), ("v3", Plain(v3)),
            ("placedResult", palcedResult ?? ""), ("requestPrice", Plain(requestPrice)));
    }

    public static void RequestGetMatchTradeOrderCount(int matchId) =>
        ServerRequests.Get<ResponseModelOfMatchAllOrderNumResponse>(RequestPaths.GetMatchTradOrderCountUrl,
            (response, error) => MatchTradeDataMgr.SaveMatchTradeOrderCount(matchId, response, error), ("matchId", $"{matchId}"));

    /// <summary>Asks for a page of the player's orders on a match; with a limit of 0 for all.</summary>
    public static void RequestGetMatchTradeRecordOfMatchID(int matchId, int limit, int page, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfMatchAllOrderListResponse>(RequestPaths.GetMatchTradOrderRecordUrl,
            (response, error) => MatchTradeDataMgr.SaveMatchTradeRecords(matchId, response, page, error), isShowMask, 0,
            ("matchId", $"{matchId}"), ("page", $"{page}"), ("limit", $"{limit}"));

    /// <summary>Asks for a page of the open or the settled orders of all matches.</summary>
    public static void RequestGetMatchTradeRecordOfType(TradeTransactionTypeEnum type, int limit, int page, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfListOfMatchProjectListResponse>(RequestPaths.GetMatchTradeBetRecord,
            (response, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetTransactionRecord, type, response, error),
            isShowMask, 0, ("type", $"{(int)type}"), ("page", $"{page}"), ("limit", $"{limit}"));

    /// <summary>Draws once from the jackpot of a finished match.</summary>
    public static void RequestGetMatchJackReward(int matchId) =>
        ServerRequests.Get<ResponseModelOfJackpotGetResponse>(
            RequestPaths.GetMatchJackpotRewardUrl, ResponseGetMatchJackpotAward, ("Id", $"{matchId}"));

    /// <summary>A video was watched to raise what this order wins.</summary>
    public static void RequestGetMatchTradeAdvert(string projectId) =>
        ServerRequests.Post<ResponseModelOfObject>(
            RequestPaths.GetMatchTradeAdvertUrl, ResponseGetMatchTradeAdvert, ("projectId", projectId));

    public static void RequestGetMatchRank(int matchid, MatchRankEnum type, int limit, int page, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfMatchRankInfoList>(RequestPaths.GetMatchRankListUrl,
            (response, error) => MatchTradeDataMgr.SaveMatchRankInfor(type, page, response, error), isShowMask, 0,
            ("matchId", $"{matchid}"), ("type", $"{(int)type}"), ("limit", $"{limit}"), ("pager", $"{page}"));

    public static void RequestGetMatchLinUp(int matchid) =>
        LookUp<ResponseModelOfMatchLineupInfo>(RequestPaths.GetMatchLineUpUrl, matchid, ResponseGetMatchLineUp);

    /// <summary>Asks for the main events of a match.</summary>
    public static void RequestGetCasePrimary(int matchid, bool isShowMask = true) =>
        LookUp<ResponseModelOfMatchPrimaryCaseInfo>(RequestPaths.GetMatchCasePrimaryUrl, matchid, ResponseGetCasePrimary, isShowMask);

    /// <summary>Asks for the statistics of a match.</summary>
    public static void RequestGetStatPimary(int matchid) =>
        LookUp<ResponseModelOfMatchPrimaryStatInfo>(RequestPaths.GetMatchStatPrimaryUrl, matchid, ResponseGetStatPrimary);

    /// <summary>The pick as the server reads it; empty without one.</summary>
    internal static string GetBettingContent(int amount)
    {
        if (MatchTradeDataMgr.mCurMatchMarketModel is not { } market || MatchTradeDataMgr.mCurMarketSelection is not { } selection)
            return "";

        return new JsonArray(new JsonObject
        {
            ["marketId"] = market.marketId,
            ["playType"] = (int)market.playType,
            ["option"] = selection.selectionId,
            ["amount"] = amount,
            ["odds"] = WithPoint(selection.backOdds),
            ["verifyResult"] = market.verifyResult,
            ["v1"] = WithPoint(selection.v1),
            ["v2"] = WithPoint(selection.v2),
            ["v3"] = WithPoint(selection.v3),
        }).ToJsonString();

        // A decimal keeps its places in a sum, so 2 is written 2.0.
        static decimal WithPoint(double number) => (decimal)number + 0.0m;
    }

    /// <summary>Whoever asks shows himself what has failed.</summary>
    private static void LookUp<T>(RequestPath path, int matchid, Action<T?> answer, bool isShowMask = true) where T : class
    {
        ServerRequests.Get<T>(path, OnAnswer, isShowMask, 0, ("matchId", $"{matchid}"));

        void OnAnswer(T? response, HttpErrorResponse? error)
        {
            if (error is null)
                answer(response);
        }
    }

    private static void ResponseMatchTradeBetting(
        int matchID, int page, ResponseModelOfMatchBetResponse? response, HttpErrorResponse? error)
    {
        IsBetting = false;
        var placed = error is null ? response?.data : null;
        AppsFlyerManager.AppsFlyCommonTrace(placed is null
            ? AppsFlyerEventDefine.Math_TradeOperateShow_QuickBetFail
            : AppsFlyerEventDefine.Math_TradeOperateShow_QuickBetSuccess);
        Tell(error?.message);
        // Another page would take it for a bet of its own. One that wasn't sent stays on its panel.
        if (page == UIPageManager.Changes && error?.code != Orders.NotSent)
            MatchTradeDataMgr.SaveMathTradeResponse(placed);

        // The match is one of the player's own from now on: its row gets a mark, and its page counts his orders.
        if (placed is not null && !MatchInforDataMgr.CheckIfMyTradeMatch(matchID))
            MatchInforModuleManager.RequestGetMyTradeMatchInforList();
    }

    private static void ResponseMatchTradeCashOut(
        long orderID, string? orderNo, ResponseModelOfMatchBetResponse? response, HttpErrorResponse? error)
    {
        mOrdersOnSale.Remove(orderID);
        var sold = error is null && response?.code == ServerRequests.Success ? response.data : null;
        if (sold is null)
            Tell(error?.message ?? response?.message);
        else
            TellAnywhere(Say("@expRule2", Coins(sold.orders.Sum(static order => order.coin))));
        MatchTradeDataMgr.MatchTradeOrderCashout(sold, orderNo);
    }

    private static void ResponseGetMatchJackpotAward(ResponseModelOfJackpotGetResponse? response, HttpErrorResponse? error)
    {
        var draw = error is null ? response?.data : null;
        if (draw is not null)
            OauthDataMgr.UpdateAccount(draw.memberInfo, isForeceReflush: false, isHttpRequest: true);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMatchJackpotReward, draw, error);
    }

    private static void ResponseGetMatchTradeAdvert(ResponseModelOfObject? response, HttpErrorResponse? error) =>
        Answers.TellCollected(response, error);

    private static void ResponseGetMatchLineUp(ResponseModelOfMatchLineupInfo? response) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMatchGetMathLineUp, response?.data);

    private static void ResponseGetCasePrimary(ResponseModelOfMatchPrimaryCaseInfo? response) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMatchCasePrimary, response?.data);

    private static void ResponseGetStatPrimary(ResponseModelOfMatchPrimaryStatInfo? response) =>
        MatchDataMgr.SaveMatchPrimaryStatInfo(response?.data);
}
