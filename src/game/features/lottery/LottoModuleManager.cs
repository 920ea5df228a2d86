/*
 * Sends the HTTP requests of Super Lotto and routes each answer back as a UI message. Most replies
 * go through Answers.Take with a Save method of LottoDataMgr, which raises the event that a page
 * listens to. History and the order list skip that step, and hand reply and error to the listeners
 * as they came. Nothing is returned to the caller, so a page must be listening before it asks.
 */
namespace Qel.Brenlo;

/// <summary>Requests of Super Lotto.</summary>
public static class LottoModuleManager
{
    /// <summary>Issue "0" is the one on sale.</summary>
    public static void RequestGetIssue(string issue, bool isShowMask) => ServerRequests.Get<ResponseModelGetLottoIssue>(
        RequestPaths.GetLottoIssueUrl,
        static (reply, error) => Answers.Take(reply?.data, error, LottoDataMgr.SaveLottoIssueInfo),
        isShowMask, 0, ("issue", issue));

    /// <summary>
    /// Listeners get the raw reply next to the error, so they must cope with either one being null.
    /// </summary>
    public static void RequestGetLottoHistory(int limit, int page) => ServerRequests.Get<ResponseModelGetLottoHistory>(
        RequestPaths.GetLottoHistoryUrl,
        LottoDataMgr.SaveBallHistoryInfo,
        ("limit", $"{limit}"), ("page", $"{page}"));

    /// <summary>
    /// The result is not stored; it only travels in the ResponseGetLottoCheckNumber message.
    /// </summary>
    public static void RequestLottoCheckNums(string issue, string openCodes) => ServerRequests.Post<ResponseModelGetLottoCheckNums>(
        RequestPaths.GetLottoCheckNumsUrl,
        static (reply, error) => Answers.Take(reply?.data, error, LottoDataMgr.SaveLottoCheckNumsInfo),
        ("issue", issue), ("openCodes", openCodes));

    /// <summary>
    /// The rules are not kept either: a page that needs them later must hold the list itself or ask
    /// again.
    /// </summary>
    public static void RequestGetLottoRule() => ServerRequests.Get<ResponseModelGetLottoRule>(
        RequestPaths.GetLottoRuleUrl,
        static (reply, error) => Answers.Take(reply?.data, error, LottoDataMgr.SaveLottoRuleInfo));

    /// <summary>An accepted order empties the tables; a refused one leaves them.</summary>
    public static void RequestGetLottoPlaceOrder(long issue, string betCodes, int multiple, int total, int lines, int choiceForm) =>
        ServerRequests.Post<ResponseModelOfLotyOrderResponse>(
            RequestPaths.GetLottoPlaceOrderUrl,
            static (reply, error) => Answers.Take(reply?.data, error, static order =>
            {
                // Clearing comes before the message, so a listener that redraws from the tables no
                // longer finds the lines just ordered.
                LottoDataMgr.ResetSuperLottoSelectNumberRecord();
                LottoDataMgr.SaveLottoPlaceOrderInfo(order);
            }),
            ("issue", $"{issue}"), ("betCodes", betCodes), ("choiceForm", $"{choiceForm}"), ("lines", $"{lines}"),
            ("multiple", $"{multiple}"), ("total", $"{total}"));

    /// <summary>A page of the player's orders.</summary>
    public static void RequestGetLottoProjects(int limit, int page, TradeTransactionTypeEnum status, bool isShowMask) =>
        ServerRequests.Get<ResponseModelGetLottoProjects>(
            RequestPaths.GetLottoProjectsUrl,
            (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetLottoProject, status, reply, error),
            isShowMask, 0, ("limit", $"{limit}"), ("page", $"{page}"), ("status", $"{(int)status}"));

    /// <summary>The video of an order was watched.</summary>
    public static void RequestGetLottoAdvert(string projectId) =>
        LotteryRequests.ReportVideo(RequestPaths.GetLottoAdvertUrl, projectId);
}
