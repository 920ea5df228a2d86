/*
 * Tests the connection beneath the games: what happens to a reader who falls behind, to one who is
 * silent, and to commands cut up on their way. The first test needs far more traffic than a game
 * makes, so it opens Shouter, a room where command 1 sends a large text to everybody and answers
 * with the number of seats. The other two use the server as it is.
 */
namespace Server.Tests.Rooms;

public class ConnectionTests
{
    [Fact]
    public async Task A_slow_reader_is_dropped_and_nobody_waits_for_him()
    {
        await using var server = await TestServer.Start(
            new() { ["rooms:waitingFrames"] = "5" }, features: services => new Shouter.Hall(services));
        var (app, other) = (await server.SignIn(), await server.SignIn());
        using var slow = await server.Enter(RoomId.Match, app);
        using var fast = await server.Enter(RoomId.Match, other);
        // Both have to ask for 100 first, as this marks their seats as in. From then on the slow
        // one reads nothing.
        await slow.Ask(100);
        await fast.Ask(100);

        // Some megabytes fit into the buffers between the two; then he falls behind.
        for (var shouts = 0; await Listeners() == 2; shouts++)
            Assert.True(shouts < 1000, "The slow reader is still there.");

        // One is left, not none: the fast reader kept his place.
        Assert.Equal(1, await Listeners());

        async Task<int> Listeners() => (int)(await fast.Ask(1)).RetData!["count"]!;
    }

    [Fact]
    public async Task A_silent_connection_is_closed_and_a_heartbeat_keeps_one()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        using var silent = await server.Enter(RoomId.Match, app);
        // The same account on both, so the closing must go by connection and not by player.
        using var alive = await server.Enter(RoomId.Match, app);

        for (var seconds = 0; seconds < 70; seconds += 10)
        {
            server.Pass(TimeSpan.FromSeconds(10));
            await alive.Received();
        }

        Assert.Null(await silent.Next());
        Assert.Equal(200, (await alive.Ask(107)).RetCode);
    }

    [Fact]
    public async Task Commands_are_answered_in_order_however_the_stream_splits_them()
    {
        await using var server = await TestServer.Start();
        using var socket = await server.Enter(RoomId.Match, await server.SignIn());
        // Nothing answers to 5. Its 404 must keep its place and not stop the command behind it.
        byte[] commands = [.. socket.Frame(107), .. socket.Frame(5), .. socket.Frame(107)];

        // From single bytes, where a frame arrives in many pieces, to one piece that holds all
        // three frames.
        foreach (var size in new[] { 1, 7, 300, commands.Length })
        {
            foreach (var piece in commands.Chunk(size))
                await socket.Send(piece);
            Assert.Equal([(107, 200), (5, 404), (107, 200)], (await socket.Received()).Select(reply => (reply.Cmd, reply.RetCode)));
        }
    }

    /// <summary>A room that answers each word with a shout for everybody.</summary>
    private sealed class Shouter : Room
    {
        /// <summary>
        /// 100,000 bytes become about 133,000 characters, so a few dozen shouts make megabytes.
        /// </summary>
        private static readonly string Noise = Convert.ToBase64String(Random.Shared.GetItems("0123456789abcdef"u8.ToArray(), 100_000));

        private Shouter(Services services) : base(services)
        {
            On(100, command =>
            {
                command.Seat.IsIn = true;
                return null;
            });
            On(1, _ =>
            {
                // The push goes out before the count is taken and returned.
                Push(2, new Shout(Noise));
                return new Count(Seats.Count());
            });
        }

        internal sealed class Hall(Services services) : Feature
        {
            public override void Open(Api api) => api.Room(RoomId.Match, new Shouter(services));
        }

        private sealed record Shout(string text);

        /// <summary>
        /// The name of the property is the key that the test reads from the answer.
        /// </summary>
        private sealed record Count(int count);
    }
}
