using static Qel.Brenlo.Answers;

namespace Qel.Brenlo;

/// <summary>Levels, and the dividends of lucky players.</summary>
public static partial class AccountModuleManager
{
    public static void RequestLevelList() =>
        Get(HttpProtocolUrls.GetLevelListUrl, [], Taking<ResponseModelOfListOfUserLevelConfigModel>(static reply =>
        {
            if (reply.code == S_Success)
                AccountDataMgr.SaveLevelList(reply.data);
        }));

    public static void RequestMyLevel() => Get(HttpProtocolUrls.GetMyLevelUrl, [], Taking<ResponseModelOfUserLevelModel>(static reply =>
    {
        if (reply is { code: S_Success, data: { } level })
            AccountDataMgr.SaveMyLevel(level);
    }));

    /// <summary>Asks for the newest lucky players.</summary>
    public static void RequestLevelRecord(int count) =>
        Get(HttpProtocolUrls.GetLevelRecordUrl, [("count", $"{count}")], Taking<ResponseModelOfListOfBecomeLuckyRecordModel>(static reply =>
        {
            if (reply.code == S_Success)
                Raise(UIEventUsage.ResponseLevelRecord, reply.data);
        }));

    /// <summary>Asks for the ways to gain experience.</summary>
    public static void ReuqestLevelUpRecommend() =>
        Get(HttpProtocolUrls.GetLevelUpRecommendUrl, [], Taking<ResponseModelOfLevelUpResponse>(static reply =>
        {
            if (reply is { code: S_Success, data: { } ways })
                Raise(UIEventUsage.ResponseLevelUpRecommend, ways);
        }));

    /// <summary>Asks for the news of a reached level. Failures are not worth a word.</summary>
    public static void ReuqestLevelUpNotice() =>
        Get<ResponseModelOfLevelUpNoticeResponse>(HttpProtocolUrls.GetLevelUpNoticeUrl, [KeptNews.Shown], static (reply, _) =>
        {
            if (reply is { code: S_Success, data: { } news })
                AccountDataMgr.SaveLevelUpNotice(news);
        }, isShowMask: false);

    /// <summary>Asks for the news of yesterday's dividend. Failures are not worth a word.</summary>
    public static void RequestYesterdayADDividend() =>
        Get<ResponseModelOfDividendRecordModel>(HttpProtocolUrls.GetYesterdayADDividend, [KeptNews.Shown], static (reply, _) =>
        {
            if (reply is { code: S_Success, data: { } news })
                AccountDataMgr.SaveYesterdayADDividend(news);
        }, isShowMask: false);

    public static void RequestMyDividend() =>
        Get(HttpProtocolUrls.GetMyDividend, [], Taking<ResponseModelOfYesterdayDividendModel>(static reply =>
        {
            if (reply is { code: S_Success, data: { } dividend })
                AccountDataMgr.SaveMyDividend(dividend);
        }), isShowMask: false);
}
