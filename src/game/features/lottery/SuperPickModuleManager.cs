/*
 * Sends the HTTP requests of Super Pick and passes the answers on as UI messages. The issue is
 * stored in SuperPickDataMgr, and an order answer also changes the free lines, the drafted tables
 * and the coins there and in OauthDataMgr. Most messages are raised on failure too, so listeners
 * must look at the error first. The order of error and reply differs between the messages, and a
 * listener has to match the one it handles.
 */
namespace Qel.Brenlo;

/// <summary>Requests of Super Pick.</summary>
public sealed class SuperPickModuleManager : Single<SuperPickModuleManager>
{
    /// <summary>Issue 0 is the one on sale.</summary>
    public void RequestGetSuperPickIssue(int issue, bool isShowMask) => ServerRequests.Get<ResponseModelOfLotyIssueResponse>(
        RequestPaths.GetSuperPickIssue,
        (reply, error) => SuperPickDataMgr.S_Instance.SaveSuperPickIssue(issue, error, reply?.data),
        isShowMask, 0, ("issue", $"{issue}"));

    /// <summary>The total is the cost before the free lines are taken off.</summary>
    public void RequestGetSuperPickPlaceOrder(long issue, string betCodes, int multiple, int total, int lines, int choiceForm,
        int freeLines) =>
        ServerRequests.Post<ResponseModelOfLotyOrderResponse>(
            RequestPaths.GetPickPlaceOrderUrl,
            (reply, error) => ResponsePlaceOrder(freeLines, reply, error),
            ("issue", $"{issue}"), ("betCodes", betCodes), ("choiceForm", $"{choiceForm}"), ("lines", $"{lines}"),
            ("multiple", $"{multiple}"), ("total", $"{total}"), ("freeLines", $"{freeLines}"));

    /// <summary>
    /// The message is raised on failure as well, with the error ahead of the reply.
    /// </summary>
    public void RequestGetSuperPickRule() => ServerRequests.Get<ResponseModelOfListOfLotteryConfigModel>(
        RequestPaths.GetPickRuleUrl,
        static (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetPickRule, error, reply));

    /// <summary>The callback runs before the message is raised.</summary>
    public void RequestGetSuperPickHistory(int pageIndex, int limit,
        Action<ResponseModelGetLottoHistory?, HttpErrorResponse?, int>? callback = null) =>
        ServerRequests.Get<ResponseModelGetLottoHistory>(RequestPaths.GetPickHistoryUrl, (reply, error) =>
        {
            callback?.Invoke(reply, error, pageIndex);
            // The page index goes along so that a listener can tell which page was answered. Error
            // and reply stand the other way round than in the callback.
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetPickHistory, error, reply, pageIndex);
        }, ("limit", $"{limit}"), ("page", $"{pageIndex}"));

    public void RequestSuperPickCheckNums(int issue, string openCodes) =>
        ServerRequests.Post<ResponseModelOfLotyCheckResponse>(RequestPaths.GetSuperPickCheckNumsUrl, static (reply, error) =>
        {
            // The error is told here already; the message below follows in either case.
            Tell(error?.message);
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponsePickCheckNumber, error, reply);
        }, ("issue", $"{issue}"), ("openCodes", openCodes));

    /// <summary>A page of the player's orders.</summary>
    public void RequestGetSuperPickProjects(int limit, int page, TradeTransactionTypeEnum status, bool isShowMask) =>
        ServerRequests.Get<ResponseModelGetLottoProjects>(
            RequestPaths.GetPickProjectsUrl,
            (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponsePickProjects, status, reply, error),
            isShowMask, 0, ("limit", $"{limit}"), ("page", $"{page}"), ("status", $"{(int)status}"));

    /// <summary>The video of an order was watched.</summary>
    public void RequestGetPickAdvert(string projectId) => LotteryRequests.ReportVideo(RequestPaths.GetPickAdvertUrl, projectId);

    internal static void ResponsePlaceOrder(int freeLines, ResponseModelOfLotyOrderResponse? reply, HttpErrorResponse? error)
    {
        // Silence, or a refusal inside an ordinary reply, is no accepted order.
        if (reply is null or { data: null, code: not ServerRequests.Success })
            error ??= new() { message = reply is null ? Say("@SystemBusy") : reply.message };
        if (error is null)
        {
            // With 5 free lines left and 2 used, 3 remain. Nothing happens when no issue is held,
            // for instance after the page was left.
            SuperPickDataMgr.S_Instance.mCurLotyIssueResponse?.freeCount -= freeLines;
            // Only the current play type loses its lines; the other two keep theirs.
            SuperPickDataMgr.ResetSuperPickSelectNumberRecord(SuperPickDataMgr.mCurSuperPickMenu);
            if (reply?.data is { } order)
                OauthDataMgr.UpdateCoinAmount(order.coin, false, true);
        }
        // Raised last and for refusals too, so listeners see the updated free lines and tables,
        // and tell the outcome by whether the error is null.
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponsePickPlaceOrder, error, reply);
    }
}
