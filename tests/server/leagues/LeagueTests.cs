/*
 * Checks the simulated leagues in two ways: by drawing many matches directly from the league
 * classes, and by playing through a server with a socket. In the server tests a player enters a
 * room, bets on the open round, and the clock or Hurry moves the league on. Request 100 reads the
 * round, 101 places a bet and 107 reads the balance. Expected balances are worked out from the
 * odds the server reported, so they hold whichever teams are drawn.
 */
using System.Text.Json.Nodes;
using Server.Leagues;
using static Server.Tests.TestSocket;

namespace Server.Tests.Leagues;

public class LeagueTests
{
    [Theory]
    [InlineData(RoomId.Nfl, 18, 30)]
    [InlineData(RoomId.Nba, 95, 115)]
    [InlineData(RoomId.Mlb, 3.5, 6)]
    [InlineData(RoomId.VirtualCup, 1.2, 2)]
    public void Winners_come_as_their_odds_say_and_scores_suit_the_sport(RoomId room, double least, double most)
    {
        var league = League.All(TestServer.Defaults<LeaguesSettings>()).Single(league => league.Room == room);
        // The fixed seed repeats the same draws on each run, so the statistical limits below do
        // not fail by chance.
        var random = new Random(7);
        var bets = new List<(decimal Odds, bool Won)>();
        var totals = new List<int>();

        // Each issue shuffles the field and plays it down to one team, with the winners of one
        // pass forming the teams of the next. Eight teams become four, two and one, which makes
        // seven matches.
        for (var issue = 0; issue < 20_000; issue++)
            for (var teams = league.Settings.Field().OrderBy(_ => random.Next()).ToList(); teams.Count > 1;)
                teams = Pairing.Of(teams, league.Settings.PayBack, random).ConvertAll(pairing =>
                {
                    var winner = pairing.DrawWinner(random);
                    // A bet on each side is recorded, so favourites and outsiders are both
                    // measured, whether they win or lose.
                    bets.AddRange(new[] { pairing.Home, pairing.Guest }.Select(team => (pairing.OddsOf(team), team == winner)));
                    return winner;
                });
        for (var match = 0; match < 2000; match++)
        {
            var (winner, loser) = league.Sport.Play(random);
            // Equal points would fail, so no match may end in a draw. Points are counted by sport:
            // the sum of the time line for Mlb, its number of entries for VirtualCup, and
            // otherwise as many scores as the time line has entries.
            Assert.True(PointsOf(winner.TimeLine, winner.Points, room) > PointsOf(loser.TimeLine, loser.Points, room));
            // Reading the last entry of the time line cannot fail for VirtualCup, because the
            // check above has shown that the winner has at least one goal. The other rooms never
            // get that far in the condition.
            Assert.Equal(winner.IsExtraTime, room == RoomId.VirtualCup && winner.TimeLine[^1] > 90);
            totals.AddRange([winner.Total, loser.Total]);
        }

        // Favourites, even chances and outsiders all pay back the same.
        var payBack = league.Settings.PayBack;
        // Odds below 1.6, from 1.6 to below 2.3, and from 2.3 up are averaged apart, so an error
        // in one group cannot hide behind another. A bet returns its odds or nothing: odds of 1.9
        // that win half the time return 0.95 per coin.
        foreach (var kind in bets.GroupBy(static bet => bet.Odds < 1.6m ? 0 : bet.Odds < 2.3m ? 1 : 2))
            Assert.InRange(kind.Average(static bet => bet.Won ? bet.Odds : 0), payBack - 0.02m, payBack + 0.015m);
        Assert.InRange(totals.Average(), least, most);
    }

    [Theory]
    [InlineData(RoomId.Nfl)]
    [InlineData(RoomId.Nba)]
    [InlineData(RoomId.Mlb)]
    [InlineData(RoomId.VirtualCup)]
    public async Task An_issue_hides_its_results_until_the_bets_close_and_pays_the_teams_that_move_on(RoomId room)
    {
        await using var server = await TestServer.Start();
        using var socket = await server.Enter(room, await server.SignIn());
        var coins = 10_000L;
        List<int>? winners = null;

        // The three rounds have 8, 4 and 2 teams, as 16 is shifted right by the round number.
        for (var round = 1; round <= 3; round++)
        {
            var open = Read<ResponseEntryNFLModel>(await socket.Ask(100));
            Assert.Equal((round, 16 >> round), (open.round, open.teamList.Count));
            // From the second round on, the teams must be the winners of the round before, in the
            // same order. The first round has none to compare with and is checked against itself.
            Assert.Equal(winners ?? open.teamList.ConvertAll(static team => team.id), open.teamList.Select(static team => team.id));
            foreach (var team in open.teamList)
                Assert.Equal(coins -= 100, Read<ResponseNFLOtherPlayerBetModel>(await socket.Ask(101, Bet(open, team))).coin);

            // The clock has run out, and the last moment of grace has not.
            server.Pass(TimeSpan.FromSeconds(open.fullTime + 1));
            Assert.All(Read<ResponseEntryNFLModel>(await socket.Ask(100)).teamList, static team =>
                Assert.Equal((0, 0, 0), (team.scoreTimeLine.Count, team.scores.Count, team.scoreType)));
            // This second ends the grace period. The results are now visible, and a bet that still
            // names this round is refused.
            server.Pass(TimeSpan.FromSeconds(1));
            var played = Read<ResponseEntryNFLModel>(await socket.Ask(100));
            Assert.Equal(400, (await socket.Ask(101, Bet(open, open.teamList[0]))).RetCode);

            // Neighbours in the list play each other, so chunks of two are the matches.
            var won = played.teamList.Chunk(2)
                .Select(pair => pair.MaxBy(team => PointsOf(team.scoreTimeLine, team.scores, room))!)
                .ToList();
            // The conversion to decimal matters because the fraction is cut off: as doubles, 100
            // times 1.15 is slightly below 115 and would become 114.
            coins += won.Sum(static team => (long)(100 * (decimal)team.odds));
            Assert.Equal(coins, Read<AccountMemberInfo>(await socket.Ask(107)).coin);
            winners = won.ConvertAll(static team => team.id);
            Hurry(server, room);
        }
        Assert.Empty(server.Log);
    }

    [Fact]
    public async Task A_stake_is_paid_once_without_its_player_and_given_back_once_when_the_server_ends()
    {
        // The servers share this folder, so the later ones find the accounts and open bets that
        // the first one left behind.
        var folder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
        long uid, coins;
        await using (var server = await TestServer.Start(folder: folder))
        {
            var app = await server.SignIn("phone");
            uid = app.User.uid;
            // A stake of 100 leaves 9,900, and the home team's odds are paid on top. The command
            // below makes the home team win, which is the first in the list and the one that was
            // bet on.
            coins = 9900 + (long)(100 * (decimal)await BetAndLeave(server, app));
            server.Game.Controls.Run("league", "nba", "home");
            // The first call ends the betting and the second ends the play, so the next round is
            // open for the second bet.
            Hurry(server, RoomId.Nba);
            Hurry(server, RoomId.Nba);
            await BetAndLeave(server, app);
            Assert.Equal(coins - 100, server.Game.Controls.CoinsOf(uid));
        }
        // The first start returns the open stake of 100. The second must leave the balance alone,
        // or it would be 100 too high.
        for (var start = 0; start < 2; start++)
        {
            await using var server = await TestServer.Start(folder: folder);
            Assert.True(server.Game.WaitUntilDone(TimeSpan.FromSeconds(10)));
            Assert.Equal(coins, server.Game.Controls.CoinsOf(uid));
        }
        Directory.Delete(folder, true);

        static async Task<double> BetAndLeave(TestServer server, TestApp app)
        {
            // The socket closes when the method returns, so the bet is settled without its player
            // in the room.
            using var socket = await server.Enter(RoomId.Nba, app);
            var round = Read<ResponseEntryNFLModel>(await socket.Ask(100));
            await socket.Ask(101, Bet(round, round.teamList[0]));
            return round.teamList[0].odds;
        }
    }

    [Fact]
    public async Task The_history_names_a_champion_as_soon_as_the_final_has_played_and_no_sooner()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        using var socket = await server.Enter(RoomId.Nba, app);
        await socket.Ask(100);
        // Betting and play alternate, so five steps lead from the betting of round one to the play
        // of round three, the final. The scores are then already in the answer, and fullTime tells
        // how long the play lasts.
        for (var phase = 0; phase < 5; phase++)
            Hurry(server, RoomId.Nba);
        var final = Read<ResponseEntryNFLModel>(await socket.Ask(100));

        server.Pass(TimeSpan.FromSeconds(final.fullTime - 1));
        Assert.NotEqual(final.issueText, (await Newest()).issue);
        server.Pass(TimeSpan.FromSeconds(1));
        var newest = await Newest();
        Assert.Equal((final.issueText, final.teamList.MaxBy(static team => team.scores.Sum())!.id), (newest.issue, newest.teamId));

        async Task<SimulateCupIssueHistory> Newest() =>
            (await app.Get<ResponseModelOfListOfSimulateCupIssueHistory>(
                RequestPaths.GetBasketballCupHistoryUrl, ("limit", 1), ("page", 0))).data![0];
    }

    /// <summary>A team's total as the app counts it.</summary>
    private static int PointsOf(List<int> timeLine, List<int> points, RoomId room) => room switch
    {
        RoomId.Mlb => timeLine.Sum(),
        RoomId.VirtualCup => timeLine.Count,
        _ => points.Take(timeLine.Count).Sum(),
    };

    /// <summary>
    /// Ends the current phase of a room and waits until the server has finished its work, so that a
    /// caller reads settled balances and the next phase.
    /// </summary>
    private static void Hurry(TestServer server, RoomId room)
    {
        server.Game.Controls.Run("hurry", $"{room}");
        Assert.True(server.Game.WaitUntilDone(TimeSpan.FromSeconds(10)));
    }

    /// <summary>
    /// Issue and round are copied from the given answer, so an old answer makes a late bet. The
    /// stake of 100 is built into the balances that the tests expect.
    /// </summary>
    internal static JsonObject Bet(ResponseEntryNFLModel round, ResponseNFLTeamModel team) =>
        new() { ["betAmount"] = 100, ["issue"] = round.issue, ["round"] = round.round, ["teamId"] = team.id, ["betLevel"] = 1 };
}
