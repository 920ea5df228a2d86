/*
 * Tests what betting rooms have in common, with the coin toss as the game, entered through
 * RoomId.SicBo. A test enters, asks for the round with 100, bets on it with 101 and then passes
 * time: after ten seconds the bets close and the result is shown, two seconds later the issue is
 * over. Heads wins, so 100 coins on it turn 10,000 into 10,095, the figure most of these tests
 * look for. Pushes collect on a socket until they are received, so a test empties them before the
 * step it wants to watch.
 */
using Qel.Protocol.Sockets;
using static Server.Tests.Rooms.Table;
using static Server.Tests.TestSocket;

namespace Server.Tests.Rooms;

public class BettingRoomTests
{
    [Fact]
    public async Task A_round_goes_from_bet_to_paid_win()
    {
        await using var server = await TestServer.Start(features: services => new Table(services));
        var (winner, loser) = (await server.SignIn(), await server.SignIn());
        using var mine = await server.Enter(RoomId.SicBo, winner);
        using var his = await server.Enter(RoomId.SicBo, loser);

        var round = Entry(await mine.Ask(100));
        Assert.Equal((SicboStateEnum.WaitStart, 1, 10000d), (round.status, round.round, round.coin));
        // Asking for the round is also what announces him to the others, as push 106.
        await his.Ask(100);
        Assert.Equal(loser.User.uid, (long)(await mine.Received()).Single(push => push.Cmd == 106).RetData!["uid"]!);

        var bet = Read<ResponseSicboBetModel>(await mine.Ask(101, Bet(round, CoinToss.Heads)));
        Assert.Equal((100, 9900), (bet.betSum, bet.coin));
        Assert.Equal(winner.User.uid, (long)(await his.Received()).Single(push => push.Cmd == 105).RetData!["uid"]!);
        Assert.Equal(200, (await his.Ask(101, Bet(round, CoinToss.Tails))).RetCode);
        // Asking again in the same round shows the bet as his own share of the side.
        Assert.Equal(100, Entry(await mine.Ask(100)).optionList[0].myAmount);
        // Clears the pushes about the other player, so that the list below starts with the end of
        // the round.
        await mine.Received();

        server.Pass(TimeSpan.FromSeconds(10));
        var shown = await mine.Received();

        // The win comes after the round it belongs to and before the balance that holds it.
        Assert.Equal([102, 104, 103, 107], shown.Select(push => push.Cmd));
        Assert.Equal(SicboStateEnum.Running, Entry(shown[0]).status);
        // 100 * 1.95 = 195. Single also proves that the loser is not in the list.
        Assert.Equal((winner.User.uid, 195), Read<ResponseSicboWinModel>(shown[2]).msgs.Select(win => (win.uid, win.bonus)).Single());
        // 10,000 - 100 + 195.
        Assert.Equal(10095, Read<AccountMemberInfo>(shown[3]).coin);
        Assert.Equal(9900, Read<AccountMemberInfo>(await his.Ask(107)).coin);
        Assert.Equal(400, (await mine.Ask(101, Bet(round, CoinToss.Heads))).RetCode);
    }

    [Fact]
    public async Task A_jump_of_the_clock_is_not_made_up_for_and_an_empty_room_sleeps()
    {
        await using var server = await TestServer.Start(features: services => new Table(services, bots: 50));
        var app = await server.SignIn();
        // Nobody is in the room yet. Were it awake, the round would have gone on for five seconds
        // and the 50 bots would have bet.
        server.Pass(TimeSpan.FromSeconds(5));
        using var socket = await server.Enter(RoomId.SicBo, app);
        var round = Entry(await socket.Ask(100));
        Assert.Equal((0, 0), (round.goingTime, round.optionList.Sum(static option => option.amount)));
        await socket.Ask(101, Bet(round, CoinToss.Heads));

        // At twelve seconds an issue, twenty days would be 144,000 of them to catch up with. The
        // room has to be done within ten real seconds, with his one bet paid once.
        server.Time.Advance(TimeSpan.FromDays(20));

        Assert.True(server.Game.WaitUntilDone(TimeSpan.FromSeconds(10)));
        Assert.Equal(10095, server.Game.Controls.CoinsOf(app.User.uid));
    }

    /// <summary>
    /// Each row spoils a single field of a bet that is otherwise good: a round that is not on, a
    /// side that is neither heads nor tails, an amount that is not among the stakes, a level that
    /// does not go with the amount.
    /// </summary>
    [Theory]
    [InlineData("issue", 1)]
    [InlineData("round", 2)]
    [InlineData("option", 3)]
    [InlineData("betAmount", 50)]
    [InlineData("betLevel", 0)]
    [InlineData("betLevel", 2)]
    public async Task An_altered_bet_is_refused_and_costs_nothing(string field, int value)
    {
        await using var server = await TestServer.Start(features: services => new Table(services));
        var app = await server.SignIn();
        using var socket = await server.Enter(RoomId.SicBo, app);
        var bet = Bet(Entry(await socket.Ask(100)), CoinToss.Heads);
        bet[field] = value;

        var answer = await socket.Ask(101, bet);

        Assert.Equal(400, answer.RetCode);
        Assert.NotEqual("", answer.RetMsg);
        Assert.Equal(10000, Read<AccountMemberInfo>(await socket.Ask(107)).coin);
    }

    [Fact]
    public async Task A_leave_may_come_first_and_bets_stand_without_their_player()
    {
        await using var server = await TestServer.Start(features: services => new Table(services));
        var (app, other) = (await server.SignIn(), await server.SignIn());
        using var watcher = await server.Enter(RoomId.SicBo, other);
        await watcher.Ask(100);
        using (var socket = await server.Enter(RoomId.SicBo, app))
        {
            // Sent before this connection has asked for the round; the entry and the bet that
            // follow must work all the same.
            await socket.Send(999);
            await socket.Ask(101, Bet(Entry(await socket.Ask(100)), CoinToss.Heads));
        }

        // The bet is settled while its player has no connection, and he finds the coins when he
        // comes back.
        server.Pass(TimeSpan.FromSeconds(11));
        using var again = await server.Enter(RoomId.SicBo, app);
        Assert.Equal(10095, Read<AccountMemberInfo>(await again.Ask(107)).coin);
        Assert.Contains(await watcher.Received(), push => push.Cmd == 999 && (long)push.RetData!["uid"]! == app.User.uid);
    }

    [Fact]
    public async Task A_test_in_a_hurry_has_its_result_at_once()
    {
        await using var server = await TestServer.Start(features: services => new Table(services));
        using var socket = await server.Enter(RoomId.SicBo, await server.SignIn());
        await socket.Ask(101, Bet(Entry(await socket.Ask(100)), CoinToss.Heads));

        // The test passes no time itself: the command alone has to bring the round to its result.
        server.Game.Controls.Run("hurry", "sicbo");

        Assert.True(server.Game.WaitUntilDone(TimeSpan.FromSeconds(10)));
        Assert.Equal(10095, Read<AccountMemberInfo>(await socket.Ask(107)).coin);
    }

    /// <summary>A page that has shown the win says so. One that was left, or whose game is minimised, does not.</summary>
    [Theory]
    [InlineData("show seen", "")]
    [InlineData("show", "You won!")]
    [InlineData("leave show", "You won!")]
    [InlineData("show leave", "You won!")]
    [InlineData("show leave enter seen", "")] // His line broke while he watched.
    [InlineData("show bets seen", "")] // His line is slow.
    [InlineData("show bets show seen", "")] // His game was minimised meanwhile.
    public async Task Only_a_win_that_no_page_has_shown_stays_in_the_inbox(string story, string inbox)
    {
        await using var server = await TestServer.Start(features: services => new Table(services));
        var app = await server.SignIn();
        // Not a using declaration, because the step "enter" puts another socket in its place.
        var socket = await server.Enter(RoomId.SicBo, app);
        var round = Entry(await socket.Ask(100));
        await socket.Ask(101, Bet(round, CoinToss.Heads));

        foreach (var step in story.Split(' '))
            switch (step)
            {
                case "show" or "bets":
                    // Ten seconds lead from the start of the bets to the result, two more to the
                    // bets of the next issue.
                    server.Pass(TimeSpan.FromSeconds(step == "show" ? 10 : 2));
                    break;
                case "leave":
                    socket.Dispose();
                    break;
                case "enter":
                    socket = await server.Enter(RoomId.SicBo, app);
                    break;
                case "seen":
                    // Names the round of the bet, not the one now on the table. In "show bets show
                    // seen" a second result is already up, and the word still has to count for the
                    // first.
                    await socket.Ask(108, new() { ["issue"] = round.issue, ["round"] = round.round });
                    break;
            }

        Assert.Equal(inbox, await Inbox(app));
        // In stories that end without him this is the second disposal of the same socket.
        socket.Dispose();
    }

    /// <summary>
    /// At second 9 the bets are still open, so the unfinished round returns the stake: 10,000. At
    /// second 10 the result is out and the win stands: 10,095.
    /// </summary>
    [Theory]
    [InlineData(9, 10000, "Your stake is back")]
    [InlineData(10, 10095, "You won!")]
    public async Task A_server_that_ends_during_a_round_owes_neither_coins_nor_word(int second, int coins, string inbox)
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
        long uid;
        // The block ends the first server before the second starts on the same folder, which is
        // all that carries the round over.
        await using (var server = await TestServer.Start(folder: folder, features: services => new Table(services)))
        {
            var app = await server.SignIn("phone");
            uid = app.User.uid;
            using var socket = await server.Enter(RoomId.SicBo, app);
            await socket.Ask(101, Bet(Entry(await socket.Ask(100)), CoinToss.Heads));
            server.Pass(TimeSpan.FromSeconds(second));
        }
        await using (var server = await TestServer.Start(folder: folder, features: services => new Table(services)))
        {
            // The account is read only after the server has finished its work, or the old round
            // might not be settled yet.
            Assert.True(server.Game.WaitUntilDone(TimeSpan.FromSeconds(10)));
            var app = server.App("phone");
            Assert.Equal(coins, (await app.SignIn(uid)).coin);
            Assert.Equal(inbox, await Inbox(app));
        }
        Directory.Delete(folder, true);
    }

    /// <summary>Each bet carries the coins on its side, so a lost, doubled or late push shows in the sum.</summary>
    [Fact]
    public async Task In_a_full_room_every_push_arrives_in_time_and_in_order()
    {
        await using var server = await TestServer.Start(features: services => new Table(services, bots: 50));
        var app = await server.SignIn();
        using var socket = await server.Enter(RoomId.SicBo, app);
        var round = Entry(await socket.Ask(100));
        Assert.Equal(50, (await socket.Received()).Single().RetData!["players"]!.AsArray().Count);
        // Starts from the amounts in the entry, since bots may have bet before he asked. From here
        // on each bet is added by hand and compared with the total the server sends.
        var sums = round.optionList.ToDictionary(option => option.option, option => option.amount);
        var count = 0;
        var mine = 0;

        for (var second = 1; second < 10; second++)
        {
            server.Pass(TimeSpan.FromSeconds(1));
            // Pushes that come ahead of the answer go through Check first, so the sums are up to
            // date when his own bet is added. His bets must reach him only as answers: a push as
            // well would add them twice.
            var answer = Read<ResponseSicboBetModel>(await socket.Ask(101, Bet(round, CoinToss.Heads), before: Check));
            Assert.Equal(sums[CoinToss.Heads] += 100, answer.optionAmount);
            mine++;
            // Fifty bots bet about once a second each, give or take 30 percent: 315 to 585 pushes
            // after nine seconds.
            Assert.InRange(count, second * 50 * 0.7, second * 50 * 1.3);
        }
        server.Pass(TimeSpan.FromSeconds(1));
        var end = await socket.Received();
        // Bets of the last second come before the result. One that came later would be missing
        // from the sums compared below.
        foreach (var push in end.TakeWhile(push => push.Cmd == 105))
            Check(push);

        var shown = Entry(end.First(push => push.Cmd == 102));
        Assert.Equal(sums.Values, shown.optionList.Select(option => option.amount));
        // Heads is the first choice, and nine bets make 900.
        Assert.Equal(mine * 100, shown.optionList[0].myAmount);
        Assert.Empty(server.Log);

        void Check(SocketReply push)
        {
            var bet = Read<ResponseSicboBetModel>(push);
            // Adds first and compares then, so a lost push makes the next one on the same side
            // fail.
            Assert.Equal(sums[bet.option] += bet.betAmount, bet.optionAmount);
            count++;
        }
    }

    /// <summary>The titles of his messages.</summary>
    private static async Task<string> Inbox(TestApp app)
    {
        var list = await app.Get<ResponseModelOfListOfMessageDetailModel>(RequestPaths.GetMessageListUrl);
        return string.Join(", ", list.data.Select(static message => message.title));
    }

    private static ResponseEntrySicboModel Entry(SocketReply reply) => Read<ResponseEntrySicboModel>(reply);
}
