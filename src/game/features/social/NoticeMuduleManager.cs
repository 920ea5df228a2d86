using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of the notices.</summary>
public static class NoticeMuduleManager
{
    /// <summary>Asks for the numbers behind the red dots.</summary>
    public static void RequestGetCommonVersion() =>
        ServerRequests.Get<ResponseModelOfBadgeModel>(HttpProtocolUrls.PreServeInforHostUrl, HttpProtocolUrls.GetNoticeBadgeUrl, static (reply, _) =>
        {
            if (reply?.data is { } badge)
                NoticeDataMgr.S_Instance.SaveBadgeModel(badge);
            else
                ApplicationManager.LogDebug("获取小红点接口失败");
        }, isShowMask: false);

    /// <summary>Asks for wins that the player has not been shown yet.</summary>
    public static void RequestGetNoticeAward() { }
}
