namespace Qel.Brenlo;

/// <summary>Requests of Super 5 Ball.</summary>
public static class Super5BallModuleManager
{
    /// <summary>The last draw of each day since a time in Unix seconds.</summary>
    public static void RequestDayLastIssue(string start) => LotteryRequests.Post<ResponseModelOfListOfLotySimpleIssueModel>(
        RequestPaths.GetDayLastIssueUrl,
        static (reply, error) => Answers.Take(reply?.data, error, Super5BallDataMgr.SaveDayLastIssueInfo),
        isShowMask: true,
        ("start", start));

    /// <summary>Only the first call reaches the server.</summary>
    public static void RequestGetBallTips()
    {
        if (Super5BallDataMgr.BallTipsInfo is { } kept)
            Super5BallDataMgr.SaveBallTipsInfo(kept);
        else
            LotteryRequests.Get<ResponseModelOfBall5TipsResponse>(
                RequestPaths.GetTipsUrl,
                static (reply, error) => Answers.Take(reply?.data, error, Super5BallDataMgr.SaveBallTipsInfo),
                isShowMask: true);
    }

    /// <summary>Issue 0 is the one on sale. Only the first request of a visit keeps touches away. The action follows the issue.</summary>
    public static void RequestGetIssue(int issue, bool isStart, Action? action = null) =>
        LotteryRequests.Get<ResponseModelOfLotyIssueResponse>(
            RequestPaths.GetIssueUrl,
            (reply, error) => Answers.Take(reply?.data, error, data =>
            {
                Super5BallDataMgr.SaveBallIssueInfo(data, isStart);
                action?.Invoke();
            }),
            isShowMask: isStart,
            ("issue", issue));

    public static void RequestGetBallHistory(int limit, int page) => LotteryRequests.Get<ResponseModelOfListOfLotySimpleIssueModel>(
        RequestPaths.GetBallHistoryUrl,
        Super5BallDataMgr.SaveBallHistoryInfo,
        isShowMask: true,
        ("limit", limit), ("page", page));

    public static void RequestBallCheckNums(string issue, string openCodes) => LotteryRequests.Post<ResponseModelOfLotyCheckResponse>(
        RequestPaths.GetCheckNumsUrl,
        static (reply, error) => Answers.Take(reply?.data, error, Super5BallDataMgr.SaveBallCheckNumsInfo),
        isShowMask: true,
        ("issue", issue), ("openCodes", openCodes));

    /// <summary>A page of the player's orders for several draws. The status only comes back with the answer.</summary>
    public static void RequestGetMultiRecord(int limit, int page, TradeTransactionTypeEnum status, bool isShowMask) =>
        LotteryRequests.Post<ResponseModelOfListOfLotyMultiDrawResponse>(
            RequestPaths.GetMultiRecordUrl,
            (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMultiRecord, status, reply, error),
            isShowMask,
            ("limit", limit), ("page", page));

    /// <summary>A page of the draws of one such order.</summary>
    public static void RequestGetMultiDetail(int sssueOrderId, int limit, int page) =>
        LotteryRequests.Post<ResponseModelOfListOfIssueOrderViewModel>(
            RequestPaths.GetMultiDetailUrl,
            static (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMultiDateil, reply, error),
            isShowMask: true,
            ("issueOrderId", sssueOrderId), ("limit", limit), ("page", page));

    public static void RequestGetBallRule() => LotteryRequests.Get<ResponseModelOfListOfLotteryConfigModel>(
        RequestPaths.GetBallRuleUrl,
        static (reply, error) => Answers.Take(reply?.data, error, Super5BallDataMgr.SaveBallRuleInfo),
        isShowMask: true);

    /// <summary>Type 2 stops after the first win, type 1 plays every draw. The action follows an accepted order.</summary>
    public static void RequestPlaceOrder(long issue, string betCodes, int multiple, int total, int lines, int issueCount, int type,
        int choiceForm, Action? action) =>
        LotteryRequests.Post<ResponseModelOfLotyOrderResponse>(
            RequestPaths.GetPlaceOrderUrl,
            (reply, error) => Answers.Take(reply?.data, error, order =>
            {
                Super5BallDataMgr.SaveBallPlaceOrderInfo(order);
                action?.Invoke();
            }),
            isShowMask: true,
            ("issue", issue), ("betCodes", betCodes), ("choiceForm", choiceForm), ("issueCount", issueCount), ("lines", lines),
            ("multiple", multiple), ("total", total), ("type", type));

    /// <summary>A page of the draws that the player has played in.</summary>
    public static void RequestProjects(int limit, int page, TradeTransactionTypeEnum status, bool isShowMask) =>
        LotteryRequests.Get<ResponseModelOfListOfLotyProjectResponse>(
            RequestPaths.GetProjectsUrl,
            (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetBallProject, status, reply, error),
            isShowMask,
            ("limit", limit), ("page", page), ("status", (int)status));

    /// <summary>The video of an order was watched.</summary>
    public static void RequestGetBallAdvert(string projectId) => LotteryRequests.ReportVideo(RequestPaths.GetBallAdvertUrl, projectId);
}
