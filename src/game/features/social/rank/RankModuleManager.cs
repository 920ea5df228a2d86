namespace Qel.Brenlo;

/// <summary>Requests of the weekly rankings.</summary>
public static class RankModuleManager
{
    /// <summary>Asks for a ranking of a week. An answer that comes when the page shows another one is dropped.</summary>
    public static void RequestRank(int type, int prev) =>
        ServerRequests.Get<ResponseModelOfRankResponseModel>(RequestPaths.GetRankUrl, (response, error) =>
        {
            if (type != (int)RankDataMgr.HomeRankingType || prev != (int)RankDataMgr.RankPrevType)
                return;
            if (type == (int)HomeRankingType.WinningBoard)
                ResponseRankBonus(response, error);
            else
                ResponseRankProfit(response, error);
        }, ("type", $"{type}"), ("prev", $"{prev}"));

    public static void RequestGetRankRule() =>
        ServerRequests.Get<RuleDescription>(RequestPaths.GetRankRuleUrl, RankDataMgr.SaveRankRuleInfo);

    private static void ResponseRankBonus(ResponseModelOfRankResponseModel? response, HttpErrorResponse? error) =>
        Answers.Take(response?.data, error, RankDataMgr.SaveRankBonusInfo);

    private static void ResponseRankProfit(ResponseModelOfRankResponseModel? response, HttpErrorResponse? error) =>
        Answers.Take(response?.data, error, RankDataMgr.SaveRankProfitInfo);
}
