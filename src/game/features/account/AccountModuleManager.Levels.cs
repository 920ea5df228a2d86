/*
 * Sends the GET requests about levels, lucky players and dividends. No method returns anything: an
 * answer is either kept through AccountDataMgr or, where a page needs it at once, sent out with
 * Raise. Handlers wrapped in Taking see only a reply, while the two requests for news take the
 * error as well and drop it, which keeps them silent.
 */
using static Qel.Brenlo.Answers;

namespace Qel.Brenlo;

/// <summary>Levels, and the dividends of lucky players.</summary>
public static partial class AccountModuleManager
{
    public static void RequestLevelList() =>
        ServerRequests.Get(RequestPaths.GetLevelListUrl, Taking<ResponseModelOfListOfUserLevelConfigModel>(static reply =>
        {
            // Only the code is tested here, so an empty list is handed on as well.
            if (reply.code == S_Success)
                AccountDataMgr.SaveLevelList(reply.data);
        }));

    public static void RequestMyLevel() =>
        ServerRequests.Get(RequestPaths.GetMyLevelUrl, Taking<ResponseModelOfUserLevelModel>(static reply =>
        {
            // The pattern also demands data: a success without a level saves nothing.
            if (reply is { code: S_Success, data: { } level })
                AccountDataMgr.SaveMyLevel(level);
        }));

    /// <summary>Asks for the newest lucky players.</summary>
    public static void RequestLevelRecord(int count) =>
        ServerRequests.Get(RequestPaths.GetLevelRecordUrl, Taking<ResponseModelOfListOfBecomeLuckyRecordModel>(static reply =>
        {
            if (reply.code == S_Success)
                Raise(UIEventUsage.ResponseLevelRecord, reply.data);
        }), ("count", $"{count}"));

    /// <summary>Asks for the ways to gain experience.</summary>
    public static void ReuqestLevelUpRecommend() =>
        ServerRequests.Get(RequestPaths.GetLevelUpRecommendUrl, Taking<ResponseModelOfLevelUpResponse>(static reply =>
        {
            if (reply is { code: S_Success, data: { } ways })
                Raise(UIEventUsage.ResponseLevelUpRecommend, ways);
        }));

    /// <summary>Asks for the news of a reached level. Failures are not worth a word.</summary>
    public static void ReuqestLevelUpNotice() =>
        ServerRequests.Get<ResponseModelOfLevelUpNoticeResponse>(RequestPaths.GetLevelUpNoticeUrl, static (reply, _) =>
        {
            // A null reply fails this pattern too, so one test covers lost answers, other codes
            // and missing data.
            if (reply is { code: S_Success, data: { } news })
                AccountDataMgr.SaveLevelUpNotice(news);
        }, isShowMask: false, 0, KeptNews.Shown);

    /// <summary>Asks for the news of yesterday's dividend. Failures are not worth a word.</summary>
    public static void RequestYesterdayADDividend() =>
        ServerRequests.Get<ResponseModelOfDividendRecordModel>(RequestPaths.GetYesterdayADDividend, static (reply, _) =>
        {
            if (reply is { code: S_Success, data: { } news })
                AccountDataMgr.SaveYesterdayADDividend(news);
        }, isShowMask: false, 0, KeptNews.Shown);

    /// <summary>
    /// Runs without the mask, but unlike the two requests above it still goes through Taking.
    /// </summary>
    public static void RequestMyDividend() =>
        ServerRequests.Get(RequestPaths.GetMyDividend, Taking<ResponseModelOfYesterdayDividendModel>(static reply =>
        {
            if (reply is { code: S_Success, data: { } dividend })
                AccountDataMgr.SaveMyDividend(dividend);
        }), isShowMask: false);
}
