using System.Globalization;

namespace Qel.Brenlo;

/// <summary>What the requests of the three lotteries have in common.</summary>
internal static class LotteryRequests
{
    /// <summary>Tells the server that the numbers of an order were picked on the page.</summary>
    public const int PickedOnPage = 1;

    public static void Get<T>(string path, Action<T?, HttpErrorResponse?> answer, bool isShowMask,
        params (string Name, object Value)[] fields) where T : class =>
        ServerRequests.Get(HttpProtocolUrls.PreServeTraderHostUrl, path, answer, isShowMask, 0, Written(fields));

    /// <summary>
    /// Orders lines for an issue. If the answer gets lost and the next issue is on sale when the player tries again, he hears of the order
    /// that he has, in place of paying for a second one.
    /// </summary>
    public static void PlaceOrder(string path, long issue, LotyIssueResponse? onSale,
        Action<ResponseModelOfLotyOrderResponse?, HttpErrorResponse?> answer, params (string Name, object Value)[] fields)
    {
        var order = Written(fields);
        var openSeconds = Math.Max(0, (onSale?.stopTime ?? 0) - LotteryTimes.Now);
        ServerRequests.Bet<ResponseModelOfLotyOrderResponse>(
            string.Concat(order), openSeconds, HttpProtocolUrls.PreServeTraderHostUrl, path, Answer, isShowMask: true, timeOut: 0,
            [("issue", $"{issue}"), .. order]);

        void Answer(ResponseModelOfLotyOrderResponse? reply, HttpErrorResponse? error)
        {
            answer(reply, error);
            // It may have been booked all the same, which the balance shows.
            if (error is not null && NetworkProbe.IsMissing(error))
                AccountModuleManager.RequestUserCenter(isShowMask: false);
        }
    }

    public static void Post<T>(string path, Action<T?, HttpErrorResponse?> answer, bool isShowMask,
        params (string Name, object Value)[] fields) where T : class =>
        ServerRequests.Post(HttpProtocolUrls.PreServeTraderHostUrl, path, answer, isShowMask, 0, Written(fields));

    /// <summary>Reports that the video of an order was watched.</summary>
    public static void ReportVideo(string path, string projectId) =>
        ServerRequests.Order<ResponseModelOfObject>(HttpProtocolUrls.PreServeTraderHostUrl, path, Answers.TellCollected, isShowMask: true,
            timeOut: 0, ("projectId", projectId));

    /// <summary>The codes of lines as a request carries them.</summary>
    public static string CodeList(IEnumerable<string> codes) => $"[{string.Join(',', codes.Select(static code => $"\"{code}\""))}]";

    private static (string, string)[] Written((string Name, object Value)[] fields) =>
        [.. fields.Select(static field => (field.Name, Convert.ToString(field.Value, CultureInfo.InvariantCulture)!))];
}
