using System.Diagnostics;
using Qel.Brenlo;
using Qel.Protocol;
using Server;
using Server.Tests.Rooms;

namespace Game.Tests.Net;

public sealed class FullRoomTests : NetWorld
{
    private const int Players = 50;

    public FullRoomTests() => Features = [static services => new CoinToss.Table(services, Players)];

    [Fact]
    public void The_bets_of_a_full_room_arrive_in_order_without_a_gap_and_cost_the_frames_next_to_nothing()
    {
        SignIn();
        var bets = new List<ResponseSicboBetModel>();
        var client = new RoomClient(ConfigDataMgr.sicBoHost, []);
        client.AddNotifyCallback(SocketCommandID.SOCKET_COMMAND_TEAM_BET, (data, _, _) => bets.Add(Corvane.SerializeManager.DeserializeObject<ResponseSicboBetModel>(data)!), 20);
        client.StartSocketPlay();
        Pass(0.2);
        client.Ask(SocketCommandID.SOCKET_COMMAND_GAME_IN, "enter");

        // The crowd has ten seconds to bet in each round.
        var frames = new Stopwatch();
        const int count = 360;
        for (var frame = 0; frame < count; frame++)
        {
            Time.Advance(TimeSpan.FromSeconds(1 / 30.0));
            Assert.True(Server.WaitUntilDone(TimeSpan.FromSeconds(10)));
            Settle();
            frames.Start();
            Loop.Step();
            frames.Stop();
        }

        // What the room had sent by now comes before its next answer.
        client.Ask(SocketCommandID.SOCKET_COMMAND_ReflushAccount, "balances");
        Pass(0.1);
        Assert.True(bets.Count > 400, $"{bets.Count} bets");
        // Each bet names all coins on its side, so a lost or misplaced one shows.
        foreach (var side in bets.GroupBy(static bet => bet.option))
            foreach (var (before, after) in side.Zip(side.Skip(1)))
                Assert.True(after.optionAmount == before.optionAmount + after.betAmount || after.optionAmount == after.betAmount, "A bet is missing.");
        Assert.True(frames.Elapsed.TotalMilliseconds / count < 1, $"{frames.Elapsed.TotalMilliseconds / count} ms a frame");
    }
}
