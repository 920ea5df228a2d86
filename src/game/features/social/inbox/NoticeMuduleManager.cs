namespace Qel.Brenlo;

/// <summary>Requests of the notices, the red dots and the unseen wins.</summary>
public static class NoticeMuduleManager
{
    /// <summary>Seconds after which home asks again for wins, if no answer has come.</summary>
    private const int S_Patience = 30;

    private static bool s_IsAwardOutdated;

    static NoticeMuduleManager() => PlayerEnd.Resets(typeof(NoticeMuduleManager));

    /// <summary>Whether an answer about unseen wins is on its way.</summary>
    public static bool IsAwardAwaited { get; private set; }

    /// <summary>Asks for the numbers behind the red dots.</summary>
    public static void RequestGetCommonVersion() =>
        ServerRequests.Get<ResponseModelOfBadgeModel>(RequestPaths.GetNoticeBadgeUrl, ResponseGetCommonVersion, isShowMask: false);

    /// <summary>Asks for a page of notices; the first is page 0.</summary>
    public static void RequestGetNoticeList(int limit, int page) =>
        ServerRequests.Get<ResponseModelOfListOfNoticeInfoModel>(RequestPaths.GetNoticeListUrl,
            (response, error) => NoticeDataMgr.S_Instance.SaveNotices(response, page, error), ("limit", $"{limit}"), ("page", $"{page}"));

    /// <summary>Asks for the text of a notice, which then counts as read.</summary>
    public static void RequestGetNoticeDetail(int noticeID) =>
        ServerRequests.Get<ResponseModelOfNoticeInfoModel>(
            RequestPaths.GetNoticeDetailUrl, NoticeDataMgr.S_Instance.UpdateNoticeDetail, ("id", $"{noticeID}"));

    /// <summary>
    /// Asks for wins that the player has not been shown yet. An answer that is awaited already may miss what is new, and is asked for anew.
    /// </summary>
    public static void RequestGetNoticeAward()
    {
        NoticeDataMgr.NextDraw = ForwardClock.Second + S_Patience;
        s_IsAwardOutdated = IsAwardAwaited;
        if (IsAwardAwaited)
            return;
        IsAwardAwaited = true;
        ServerRequests.Get<ResponseModelOfBall5AwardResponse>(RequestPaths.GetNoticeAwardUrl, (response, error) =>
        {
            IsAwardAwaited = false;
            if (s_IsAwardOutdated)
                RequestGetNoticeAward();
            else
                NoticeDataMgr.S_Instance.SaveMatchWinReward(response, error);
        }, isShowMask: false, 0, KeptNews.Shown);
    }

    /// <summary>Asks for the unseen wins of the lotteries only.</summary>
    public static void RequestGetBall5Award() =>
        ServerRequests.Get<ResponseModelOfBall5AwardResponse>(RequestPaths.GetBall5AwardUrl,
            NoticeDataMgr.S_Instance.SaveBall5WinReward, isShowMask: false, 0, KeptNews.Shown);

    private static void ResponseGetCommonVersion(ResponseModelOfBadgeModel? response, HttpErrorResponse? error)
    {
        if (response?.data is { } badge)
            NoticeDataMgr.S_Instance.SaveBadgeModel(badge);
        else
            ApplicationManager.LogDebug("获取小红点接口失败");
    }
}
