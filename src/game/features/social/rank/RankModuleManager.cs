using Corvane;
using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of the weekly rankings.</summary>
public static class RankModuleManager
{
    /// <summary>Asks for a ranking of a week. An answer that comes when the page shows another one is dropped.</summary>
    public static void RequestRank(int type, int prev) => ServerRequests.Get<ResponseModelOfRankResponseModel>(HttpProtocolUrls.PreServeInforHostUrl, HttpProtocolUrls.GetRankUrl, (response, error) =>
    {
        UIPageHelpUtility.PushErrorMessage(error?.message);
        if (response?.data is not { } board || type != (int)RankDataMgr.HomeRankingType || prev != (int)RankDataMgr.RankPrevType)
            return;
        if (type == (int)HomeRankingType.WinningBoard)
            RankDataMgr.SaveRankBonusInfo(board);
        else
            RankDataMgr.SaveRankProfitInfo(board);
    }, isShowMask: true, 0, ("type", $"{type}"), ("prev", $"{prev}"));

    public static void RequestGetRankRule() => ServerRequests.Get<ResponseModelOfRuleDescription>(HttpProtocolUrls.PreServeInforHostUrl, HttpProtocolUrls.GetRankRuleUrl, static (response, error) =>
    {
        UIPageHelpUtility.PushErrorMessage(error?.message);
        if (response?.data is { } rules)
            RankDataMgr.SaveRankRuleInfo(rules);
    }, isShowMask: true);
}
