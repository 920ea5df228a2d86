using System.Collections.Concurrent;

namespace Tools;

/// <summary>What the game has asked the server for, without its reports of what the player looks at.</summary>
internal sealed class Asked
{
    private const int Remembered = 12;

    private static readonly HashSet<string> Reports = ["/Advert/Track", "/Advert/TrackNew", "/Common/AccessLog"];

    /// <summary>Sent like orders, but they change nothing.</summary>
    private static readonly HashSet<string> Questions =
    [
        "/Ball5Issue/DayLastIssue", "/Ball5Issue/CheckNums", "/LottoIssue/CheckNums", "/PickIssue/CheckNums",
        "/Ball5/MultiRecord", "/Ball5/MultiDetail", "/Ball5/Orders", "/Account/CheckCode", "/Account/Withdraw/WithdrawProgress",
    ];

    private readonly ConcurrentQueue<string> latest = [];
    private int orders;

    /// <summary>How many requests were to change something.</summary>
    public int Orders => Volatile.Read(ref orders);

    /// <summary>The paths of the latest requests.</summary>
    public List<string> Paths => [.. latest.Distinct().Order()];

    /// <summary>A request has come in, on any thread.</summary>
    public void Note(HttpMethod method, string path)
    {
        if (Reports.Contains(path))
            return;
        if (method == HttpMethod.Post && !Questions.Contains(path))
            Interlocked.Increment(ref orders);
        latest.Enqueue(path);
        if (latest.Count > Remembered)
            latest.TryDequeue(out _);
    }
}
