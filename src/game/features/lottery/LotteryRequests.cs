namespace Qel.Brenlo;

/// <summary>What the requests of the three lotteries have in common.</summary>
internal static class LotteryRequests
{
    /// <summary>Tells the server that the numbers of an order were picked on the page.</summary>
    public const int PickedOnPage = 1;

    /// <summary>Reports that the video of an order was watched.</summary>
    public static void ReportVideo(RequestPath path, string projectId) =>
        ServerRequests.Post<ResponseModelOfObject>(path, Answers.TellCollected, ("projectId", projectId));

    /// <summary>The codes of lines as a request carries them.</summary>
    public static string CodeList(IEnumerable<string> codes) => $"[{string.Join(',', codes.Select(static code => $"\"{code}\""))}]";
}
