/*
 * Sends a hundred web requests, or a hundred commands to a room, through a RoughRoad that delays
 * and cuts connections, and checks that each ends exactly once and goes out no more than once.
 * Every request carries its own mark, by which it is found again in the answers, in the bytes or
 * log lines of what was sent, and in what the room heard. The seed fixes the random choices of the
 * test and of the road, while the test's clock sets the pace.
 */
using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Game.Tests.Net;

/// <summary>What becomes of requests when connections stall and break at any byte.</summary>
public sealed partial class RoughRoadTests : NetWorld
{
    private const int Requests = 100;
    private const double Step = 0.25;

    private RoughRoad? mRoad;

    public RoughRoadTests() => Features = [static _ => new EchoFeature()];

    protected override bool IsHeldUp => mRoad is { IsHeldUp: true };

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_web_request_is_sent_once_and_ends_once(int seed)
    {
        var random = new Random(seed);
        mRoad = new RoughRoad(new Uri(Server.Addresses.Bases[HostRole.Trading]).Port, seed, Time);
        var host = $"http://127.0.0.1:{mRoad.Port}/v1";
        var ends = new List<string>();

        for (var number = 0; number < Requests; number++)
        {
            // The dot closes the number, so that mark1. is not found within mark10. as well.
            var mark = $"mark{number}.";
            var url = HttpProtocolUrls.MakeGetUrl(host, HttpProtocolUrls.SendLoginCodeUrl, new() { ["account"] = mark });
            UnityNetworkManager.RequestGet<ResponseModelOfOauthSendResponseModel>(url,
                (reply, error) => ends.Add(reply?.data?.code ?? $"{mark} {error!.code}"), false);
            Pass(random.NextDouble() * 2, Step);
        }
        // Requests that are held up or not yet timed out need the clock to go on; 10,000 steps of
        // 0.25 seconds are the limit.
        for (var patience = 0; ends.Count < Requests && patience < 10_000; patience++)
            Pass(Step, Step);

        // Sorted, the numbers must be 0 to 99 exactly: a lost request leaves a gap and one that
        // ends twice a duplicate.
        Assert.Equal(Enumerable.Range(0, Requests), ends.Select(static end => int.Parse(Mark().Match(end).Groups[1].Value)).Order());
        // An echoed mark ends in its dot, an error in its code. Both must occur, or the run has
        // not tried both outcomes.
        Assert.Contains(ends, static end => end.EndsWith('.'));
        Assert.Contains(ends, static end => end.EndsWith(" 0") || end.EndsWith(" 408"));
        var sent = Mark().Matches(mRoad.Up).Select(static match => match.Value).ToList();
        Assert.Equal(sent.Distinct(), sent);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_command_to_a_room_is_sent_once_at_most_and_never_after_it_has_failed(int seed)
    {
        var random = new Random(seed);
        var folder = Directory.CreateTempSubdirectory("brenlo-room-");
        using var room = new ScriptedRoom(folder.FullName);
        mRoad = new RoughRoad(room.Address.port, seed, Time);
        var events = new ConcurrentQueue<string>();
        ApplicationManager.mIsDebugLog = true;
        // The line to the room is encrypted, so the road's record cannot show the marks; what was
        // sent is read from the log instead.
        Log.Sink = (_, line) =>
        {
            if (line.StartsWith("[Socket  Send]") && Mark().Match(line) is { Success: true } match)
                events.Enqueue($"{match.Value} sent");
        };
        var calls = new List<string>();
        var client = new RoomClient(new SocketHost("127.0.0.1", mRoad.Port), calls) { Pushes = [100] };
        client.StartSocketPlay();

        for (var number = 0; number < Requests; number++)
        {
            var mark = $"mark{number}.";
            client.SendRequest(new() { Cmd = random.Next(100, 104), Data = new() { ["name"] = mark } },
                (_, _, code) => events.Enqueue($"{mark} {code}"), 10);
            Pass(random.NextDouble() * 2, Step);
        }
        // A minute on a mended road outlasts the 10 seconds that each command has and leaves time
        // for a new line, so "last" must succeed.
        mRoad.IsMended = true;
        Pass(60, Step);
        client.Ask(100, "last");
        Pass(1);

        Assert.Equal("last 200", calls.FindLast(static call => call.StartsWith("last")));
        Assert.True(room.Connections > 1);
        // Heartbeats carry no name and drop out here.
        var heard = room.Heard.Select(static request => $"{request.data["name"]}").Where(static name => name.Length > 0).ToList();
        Assert.Equal(heard.Distinct(), heard);
        // Groups keep the order of events, so a command reads "sent 200" or just "-1004"; "-1000
        // sent" would mean that it went out after it had failed.
        var byMark = events.GroupBy(static entry => entry.Split(' ')[0], static entry => entry.Split(' ')[1]).ToList();
        Assert.Equal(Requests, byMark.Count);
        // Sent and then ended, or ended without having been sent.
        Assert.All(byMark, static entry => Assert.Matches("^(sent )?(200|-1000|-1004|-1100)$", string.Join(' ', entry)));
        Assert.All(["200", "-1"], ending => Assert.Contains(byMark, entry => entry.Last().StartsWith(ending)));
        client.StopSocketPlay(true);
        folder.Delete(true);
    }

    public override void Dispose()
    {
        mRoad?.Dispose();
        base.Dispose();
    }

    [GeneratedRegex(@"mark(\d+)\.")]
    private static partial Regex Mark();
}
