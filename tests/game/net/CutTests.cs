/*
 * Shows that a cut connection neither loses the end of a request or command nor makes the app send
 * it twice. The app talks to the server through a RoughRoad; CutEverywhere sets the cut one step
 * further each time, sends a mark of its own and notes its code and how often it went out. Counter
 * notes on the server which marks arrived, mCalls holds the ends the app reported, and the two are
 * compared once the last cut lies beyond the exchange.
 */
using System.Collections.Concurrent;
using Server;

namespace Game.Tests.Net;

/// <summary>The connection to the real server is cut after each byte in turn: of what the app sends, and of what comes back.</summary>
public sealed class CutTests : NetWorld
{
    private const int Order = 101;

    /// <summary>
    /// Shared with the Counter in the server, so each use locks the list itself.
    /// </summary>
    private readonly List<string> mArrived = [];
    private readonly List<string> mCalls = [];

    public CutTests() => Features = [services => new Counter(services, mArrived)];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_request_on_a_kept_connection_ends_once_and_is_not_sent_again(bool isUp)
    {
        using var road = new RoughRoad(new Uri(Server.Addresses.Bases[HostRole.Trading]).Port, 1, Time) { IsMended = true };

        // These requests are plain HTTP, so the mark can be counted in the bytes that went up the
        // road.
        CutEverywhere(road, isUp, 1, before: () => Until(() => Get("warm") == "200"), Get, timesSent: mark => road.Up.AsSpan().Count(mark));

        string Get(string mark)
        {
            var url = HttpProtocolUrls.MakeGetUrl($"http://127.0.0.1:{road.Port}/v1", HttpProtocolUrls.SendLoginCodeUrl,
                new() { ["account"] = mark });
            UnityNetworkManager.RequestGet<ResponseModelOfOauthSendResponseModel>(url,
                (reply, error) => mCalls.Add($"{mark} {error?.code ?? reply!.code}"), false);
            return EndOf(mark);
        }
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void A_command_ends_once_and_is_not_sent_again_on_the_line_that_follows(bool isUp, bool isInGreeting)
    {
        SignIn();
        using var road = new RoughRoad(ConfigDataMgr.sicBoHost.port, 1, Time) { IsMended = true };
        var client = NewClient();
        var log = new ConcurrentQueue<string>();
        // The number of sends is read from the debug log here, as the mark can't be found in bytes
        // under TLS. Without this switch the lines would be missing.
        ApplicationManager.mIsDebugLog = true;
        Log.Sink = (_, line) => log.Enqueue(line);

        // The greeting is long and all TLS's own: there every nineteenth byte will do.
        CutEverywhere(road, isUp, isInGreeting ? 19 : 1, before: () => Until(() => Ask("warm") == "200"), isInGreeting ? AskOnNewLine : Ask,
            timesSent: mark => log.Count(line => line.StartsWith("[Socket  Send]", StringComparison.Ordinal) && line.Contains(mark)));

        string AskOnNewLine(string mark)
        {
            // The cut is already set when the old line is dropped, so it falls into the greeting
            // of the new one. The next "warm" uses the new client as well.
            client.StopSocketPlay(true);
            client = NewClient();
            return Ask(mark);
        }

        RoomClient NewClient()
        {
            var started = new RoomClient(new SocketHost("127.0.0.1", road.Port), mCalls);
            started.StartSocketPlay();
            return started;
        }

        string Ask(string mark)
        {
            client.Ask(Order, mark);
            return EndOf(mark);
        }
    }

    /// <param name="before">Shows that the app reaches the server again.</param>
    /// <param name="send">Sends a mark and gives the code that it ends with.</param>
    private void CutEverywhere(RoughRoad road, bool isUp, int stride, Action before, Func<string, string> send, Func<string, int> timesSent)
    {
        var ends = new Dictionary<string, (string Code, int TimesSent)>();
        // Has no bound of its own: it ends with the first run that the road reports as spared by
        // the cut.
        for (var bytes = 0; ; bytes += stride)
        {
            before();
            road.CutAfter(bytes, isUp);
            // Four digits and the dot keep one mark from being the start of another, as mark1000
            // would be of mark10000. The searches by text rely on that.
            var mark = $"mark{bytes:0000}.";
            // The mark is sent first and counted after its end is known, because a tuple is worked
            // out from left to right.
            ends[mark] = (send(mark), timesSent(mark));
            if (road.Spare())
                break;
        }
        // One more good exchange gives a late repeat the chance to go out before the counts are
        // compared.
        before();

        Assert.InRange(ends.Count, 20, 1000);
        Assert.Equal("200", ends.Values.Last().Code);
        // At least one cut must have hurt, or the test would have shown nothing.
        Assert.Contains(ends.Values, static end => end.Code != "200");
        foreach (var (mark, end) in ends)
        {
            Assert.InRange(end.TimesSent, 0, 1);
            Assert.Equal(end.TimesSent, timesSent(mark));
            // With 200 the mark arrived exactly once. With any other code it may have arrived or
            // not, since the answer alone can be lost, but never more often than it was sent.
            Assert.InRange(Arrivals(mark), end.Code == "200" ? 1 : 0, end.TimesSent);
        }
        // EndOf took one end for each mark, so any that is left is a second one. The "warm" calls
        // don't count.
        Assert.DoesNotContain(mCalls, static call => call.StartsWith("mark"));
    }

    private int Arrivals(string mark)
    {
        lock (mArrived)
            return mArrived.Count(arrived => arrived == mark);
    }

    /// <summary>Takes the code of a mark out of the calls; a second one would stay behind.</summary>
    private string EndOf(string mark)
    {
        Until(() => mCalls.Exists(call => call.StartsWith(mark)));
        var end = mCalls.Find(call => call.StartsWith(mark))!;
        mCalls.Remove(end);
        return end.Split(' ')[1];
    }

    /// <summary>
    /// Tries at once and then after each second of the app's time, up to 100. A condition that
    /// sends, as "warm" does, sends anew at each try.
    /// </summary>
    private void Until(Func<bool> isSo)
    {
        for (var seconds = 0; !isSo(); seconds++)
        {
            Assert.True(seconds < 100, "It never happens.");
            Settle();
            Pass(1, 1);
        }
    }

    /// <summary>Notes the marks that reach the server, in requests and in the room of sic bo.</summary>
    private sealed class Counter(Services services, List<string> arrived) : Feature
    {
        public override void Open(Api api)
        {
            api.Get(RequestPaths.SendLoginCodeUrl, request => Note(request.Text("account")));
            api.Room(RoomId.SicBo, new Desk(services, this));
        }

        private OauthSendResponseModel Note(string mark)
        {
            lock (arrived)
                arrived.Add(mark);
            return new();
        }

        private sealed class Desk : Room
        {
            /// <summary>
            /// Listens for the same number that Ask sends and notes the mark from the field "name".
            /// </summary>
            public Desk(Services services, Counter counter) : base(services) => On(Order, command => counter.Note(command.Text("name")));
        }
    }
}
