using System.Globalization;

namespace Qel.Brenlo;

/// <summary>What the requests of the three lotteries have in common.</summary>
internal static class LotteryRequests
{
    /// <summary>Tells the server that the numbers of an order were picked on the page.</summary>
    public const int PickedOnPage = 1;

    public static void Get<T>(RequestPath path, Action<T?, HttpErrorResponse?> answer, bool isShowMask,
        params (string Name, object Value)[] fields) where T : class =>
        ServerRequests.Get(path, answer, isShowMask, 0, Written(fields));

    public static void Post<T>(RequestPath path, Action<T?, HttpErrorResponse?> answer, bool isShowMask,
        params (string Name, object Value)[] fields) where T : class =>
        ServerRequests.Post(path, answer, isShowMask, 0, Written(fields));

    /// <summary>Reports that the video of an order was watched.</summary>
    public static void ReportVideo(RequestPath path, string projectId) =>
        Post<ResponseModelOfObject>(path, Answers.TellCollected, isShowMask: true, ("projectId", projectId));

    /// <summary>The codes of lines as a request carries them.</summary>
    public static string CodeList(IEnumerable<string> codes) => $"[{string.Join(',', codes.Select(static code => $"\"{code}\""))}]";

    private static (string, string)[] Written((string Name, object Value)[] fields) =>
        [.. fields.Select(static field => (field.Name, Convert.ToString(field.Value, CultureInfo.InvariantCulture)!))];
}
