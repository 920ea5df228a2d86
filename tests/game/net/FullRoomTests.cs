/*
 * Plays 22 seconds in a room with fifty bots and then checks everything the client has heard
 * against a running sum for each side. Enter signs in, registers the callbacks and joins; after
 * that each second sends one bet and passes thirty frames, one of these seconds with the server's
 * database blocked. Hear adds each successful message to mHeard in order of arrival, and both the
 * next bet and the final check read from that list.
 */
using System.Text.Json.Nodes;
using Server;
using Server.Tests.Rooms;
using static Qel.Protocol.SocketCommandID;

namespace Game.Tests.Net;

/// <summary>The player and fifty others bet every second. What that costs the frames is measured by the bench.</summary>
public sealed class FullRoomTests : NetWorld
{
    private readonly List<(int Command, JsonNode? Data)> mHeard = [];
    /// <summary>
    /// Set when the server builds the table, which happens on the first use of Server in Enter;
    /// before that it is null.
    /// </summary>
    private Services mServices = null!;
    private RoomClient mClient = null!;

    /// <summary>
    /// The features must be set before anything touches Server, since they are handed over when it
    /// starts.
    /// </summary>
    public FullRoomTests() => Features = [services => new Table(mServices = services, bots: 50)];

    [Fact]
    public void All_bets_arrive_in_order_and_no_frame_waits_for_a_server_that_hangs()
    {
        Enter();
        for (var second = 0; second < 22; second++)
        {
            Bet();
            if (second == 15)
                HangServerForASecond();
            else
                PassASecond();
        }
        // What the room has sent by now comes before its next answer.
        Ask(SOCKET_COMMAND_ReflushAccount, []);
        Pass(0.1);

        // Each bet names all coins on its side and each state the sums, so one that is lost, doubled or misplaced shows.
        var sums = State(mHeard[0].Data).optionList.ToDictionary(static side => side.option, static side => side.amount);
        // The first entry is skipped because it is the state on entering, from which the sums
        // start. If a side holds 100 and a bet of 20 comes, the bet must name 120; had it been
        // lost, the next bet of 20 would name 140 against a sum of 120.
        foreach (var (command, data) in mHeard[1..])
        {
            if (command is SOCKET_COMMAND_TEAM_BET or SOCKET_COMMAND_GAME_BET)
            {
                var bet = SerializeManager.DeserializeObject<ResponseSicboBetModel>(data)!;
                sums[bet.option] += bet.betAmount;
                Assert.Equal(sums[bet.option], bet.optionAmount);
            }
            else if (command is SOCKET_COMMAND_GAME_DATA)
            {
                var state = State(data);
                foreach (var side in state.optionList)
                {
                    // Outside a running round the sides must be empty, so the sums start again
                    // from zero for the next round.
                    if (state.status != SicboStateEnum.Running)
                        sums[side.option] = 0;
                    Assert.Equal(sums[side.option], side.amount);
                }
            }
        }
        // Fifty bots in 22 seconds make at most about 1100 bets; the lower bound leaves room for
        // the time between rounds. Of the player's own 22 bets only those the server accepts are
        // counted, as Hear drops the rest.
        Assert.InRange(Count(SOCKET_COMMAND_TEAM_BET), 900, 1100);
        Assert.InRange(Count(SOCKET_COMMAND_GAME_BET), 18, 21);
        Assert.InRange(Count(SOCKET_COMMAND_GAME_DATA), 2, 3);

        int Count(int command) => mHeard.Count(heard => heard.Command == command);
    }

    private static ResponseEntrySicboModel State(JsonNode? data) => SerializeManager.DeserializeObject<ResponseEntrySicboModel>(data)!;

    /// <summary>
    /// The callbacks are registered before the socket starts, so that no message of the room is
    /// missed. The reply to GAME_IN has to be the first thing heard, because the test takes its
    /// opening sums from it.
    /// </summary>
    private void Enter()
    {
        Assert.True(Server.WaitUntilDone(TimeSpan.FromSeconds(10)));
        SignIn();
        mClient = new RoomClient(ConfigDataMgr.sicBoHost, []);
        foreach (var command in new[] { SOCKET_COMMAND_TEAM_BET, SOCKET_COMMAND_GAME_DATA })
            mClient.AddNotifyCallback(command, Hear(command), 20);
        mClient.StartSocketPlay();
        Ask(SOCKET_COMMAND_GAME_IN, []);
        Pass(0.2);
    }

    /// <summary>
    /// Waiting for the server before each frame lets the room finish its own steps, so the clock
    /// doesn't run ahead of the bots.
    /// </summary>
    private void PassASecond()
    {
        for (var frame = 0; frame < 30; frame++)
        {
            Assert.True(Server.WaitUntilDone(TimeSpan.FromSeconds(10)));
            Pass(1 / 30.0);
        }
    }

    /// <summary>
    /// Bets on the latest state heard, so it needs a state in mHeard and may only be called after
    /// Enter.
    /// </summary>
    private void Bet() => Ask(SOCKET_COMMAND_GAME_BET,
        Table.Bet(State(mHeard.FindLast(static heard => heard.Command is SOCKET_COMMAND_GAME_IN or SOCKET_COMMAND_GAME_DATA).Data),
            CoinToss.Heads));

    private void Ask(int command, JsonObject data) => mClient.SendRequest(new() { Cmd = command, Data = data }, Hear(command), 10);

    private SocketClient.SocketHandle Hear(int command) => (data, _, code) =>
    {
        if (code == SOCKET_CODE_SUCCESS)
            mHeard.Add((command, data));
    };

    /// <summary>The server is stuck in its database until thirty frames have passed, with a bet and a request waiting for it.</summary>
    private void HangServerForASecond()
    {
        using var isStuck = new ManualResetEventSlim();
        using var hasGoneOn = new ManualResetEventSlim();
        var hang = Task.Run(() => mServices.Database.Do(() =>
        {
            isStuck.Set();
            return hasGoneOn.Wait(TimeSpan.FromSeconds(30));
        }));
        // The request below must not go out before the database is really blocked, or it could be
        // answered at once.
        isStuck.Wait();
        ConfigMuduleManager.RequestGetServerConfigure();
        for (var frame = 0; frame < 30; frame++)
        {
            // These are the steps of Pass without Settle, which would wait for the blocked server
            // and fail.
            Time.Advance(TimeSpan.FromSeconds(1 / 30.0));
            AwaitSocketThread();
            Loop.Step();
        }
        hasGoneOn.Set();
        // The block gives up after thirty real seconds and then returns false. Had a frame waited
        // for the server, hasGoneOn would have been set too late, and this would fail instead of
        // hanging forever.
        Assert.True(hang.GetAwaiter().GetResult(), "A frame has waited for the server.");
        Settle();
    }
}
