namespace Qel.Brenlo;

/// <summary>Requests of Super 5 Ball.</summary>
public static class Super5BallModuleManager
{
    /// <summary>The last draw of each day since a time in Unix seconds.</summary>
    public static void RequestDayLastIssue(string start) => ServerRequests.Post<ResponseModelOfListOfLotySimpleIssueModel>(
        RequestPaths.GetDayLastIssueUrl,
        static (reply, error) => Answers.Take(reply?.data, error, Super5BallDataMgr.SaveDayLastIssueInfo),
        ("start", start));

    /// <summary>Only the first call reaches the server.</summary>
    public static void RequestGetBallTips()
    {
        if (Super5BallDataMgr.BallTipsInfo is { } kept)
            Super5BallDataMgr.SaveBallTipsInfo(kept);
        else
            ServerRequests.Get<ResponseModelOfBall5TipsResponse>(
                RequestPaths.GetTipsUrl,
                static (reply, error) => Answers.Take(reply?.data, error, Super5BallDataMgr.SaveBallTipsInfo));
    }

    /// <summary>Issue 0 is the one on sale. Only the first request of a visit keeps touches away. The action follows the issue.</summary>
    public static void RequestGetIssue(int issue, bool isStart, Action? action = null) =>
        ServerRequests.Get<ResponseModelOfLotyIssueResponse>(
            RequestPaths.GetIssueUrl,
            (reply, error) => Answers.Take(reply?.data, error, data =>
            {
                Super5BallDataMgr.SaveBallIssueInfo(data, isStart);
                action?.Invoke();
            }),
            isStart, 0, ("issue", $"{issue}"));

    public static void RequestGetBallHistory(int limit, int page) => ServerRequests.Get<ResponseModelOfListOfLotySimpleIssueModel>(
        RequestPaths.GetBallHistoryUrl,
        Super5BallDataMgr.SaveBallHistoryInfo,
        ("limit", $"{limit}"), ("page", $"{page}"));

    public static void RequestBallCheckNums(string issue, string openCodes) => ServerRequests.Post<ResponseModelOfLotyCheckResponse>(
        RequestPaths.GetCheckNumsUrl,
        static (reply, error) => Answers.Take(reply?.data, error, Super5BallDataMgr.SaveBallCheckNumsInfo),
        ("issue", issue), ("openCodes", openCodes));

    /// <summary>A page of the player's orders for several draws. The status only comes back with the answer.</summary>
    public static void RequestGetMultiRecord(int limit, int page, TradeTransactionTypeEnum status, bool isShowMask) =>
        ServerRequests.Post<ResponseModelOfListOfLotyMultiDrawResponse>(
            RequestPaths.GetMultiRecordUrl,
            (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMultiRecord, status, reply, error),
            isShowMask, 0, ("limit", $"{limit}"), ("page", $"{page}"));

    /// <summary>A page of the draws of one such order.</summary>
    public static void RequestGetMultiDetail(int sssueOrderId, int limit, int page) =>
        ServerRequests.Post<ResponseModelOfListOfIssueOrderViewModel>(
            RequestPaths.GetMultiDetailUrl,
            static (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMultiDateil, reply, error),
            ("issueOrderId", $"{sssueOrderId}"), ("limit", $"{limit}"), ("page", $"{page}"));

    public static void RequestGetBallRule() => ServerRequests.Get<ResponseModelOfListOfLotteryConfigModel>(
        RequestPaths.GetBallRuleUrl,
        static (reply, error) => Answers.Take(reply?.data, error, Super5BallDataMgr.SaveBallRuleInfo));

    /// <summary>Type 2 stops after the first win, type 1 plays every draw. The action follows an accepted order.</summary>
    public static void RequestPlaceOrder(long issue, string betCodes, int multiple, int total, int lines, int issueCount, int type,
        int choiceForm, Action? action) =>
        ServerRequests.Post<ResponseModelOfLotyOrderResponse>(
            RequestPaths.GetPlaceOrderUrl,
            (reply, error) => Answers.Take(reply?.data, error, order =>
            {
                Super5BallDataMgr.SaveBallPlaceOrderInfo(order);
                action?.Invoke();
            }),
            ("issue", $"{issue}"), ("betCodes", betCodes), ("choiceForm", $"{choiceForm}"), ("issueCount", $"{issueCount}"),
            ("lines", $"{lines}"), ("multiple", $"{multiple}"), ("total", $"{total}"), ("type", $"{type}"));

    /// <summary>A page of the draws that the player has played in.</summary>
    public static void RequestProjects(int limit, int page, TradeTransactionTypeEnum status, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfListOfLotyProjectResponse>(
            RequestPaths.GetProjectsUrl,
            (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetBallProject, status, reply, error),
            isShowMask, 0, ("limit", $"{limit}"), ("page", $"{page}"), ("status", $"{(int)status}"));

    /// <summary>The video of an order was watched.</summary>
    public static void RequestGetBallAdvert(string projectId) => LotteryRequests.ReportVideo(RequestPaths.GetBallAdvertUrl, projectId);
}
