using Server.Tests.Football;
using Server.Tests.Lottery;

namespace Server.Tests;

public class LuckTests
{
    /// <summary>The results below are those that the version before gave with the same secret.</summary>
    [Fact]
    public async Task A_saved_game_of_an_older_version_keeps_what_its_players_have_seen()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-luck-").FullName;
        using (var database = new Database(Path.Combine(folder, "server.db")))
        {
            database.Migrate("Luck", [Secret.Tables[0]]);
            database.Run($"insert into secret values ('1')");
        }

        await using (var server = await TestServer.Start(folder: folder))
        {
            using var fan = await Fan.Of(server);
            var matches = (await fan.List()).ToDictionary(static match => match.matchId);
            int[] played = [2461727, 2461728, 2461724, 2461723, 2461722, 2461735];
            Assert.Equal(["1:0", "0:1", "1:2", "2:1", "3:0", ""], played.Select(id => matches[id].score));
            Assert.Equal(1.45, matches[2461727].plays[0].selections![0].backOdds);
            Assert.Equal(3.41, matches[2461735].plays[0].selections![0].backOdds);
            Assert.Equal("11,17,19,20,27,33|11", (await Kiosk.Issue(fan.App, Kiosk.Lotto)).prevOpenCode);
            var draws = await fan.App.Get<ResponseModelOfListOfTreasureHistoryResponse>(
                RequestPaths.GetTreasureHistoryUrl, ("id", 1), ("limit", 2), ("page", 0));
            Assert.Equal(["100000020", "100000013"], draws.data!.Select(static draw => draw.openNo));
            Assert.Equal(["Tiger", "Onyx"], draws.data!.Select(static draw => draw.winnerName));
        }
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Numbers_are_even_repeat_with_their_key_and_keep_to_their_bounds()
    {
        var one = new KeyedRandom(new byte[32]);
        var again = new KeyedRandom(new byte[32]);
        var other = new KeyedRandom([.. Enumerable.Repeat((byte)1, 32)]);
        var throws = Enumerable.Range(0, 60_000).Select(_ => one.Next(1, 7)).ToList();

        Assert.All(throws.CountBy(static die => die), static side => Assert.InRange(side.Value, 9_600, 10_400));
        Assert.Equal(Enumerable.Range(1, 6), throws.Distinct().Order());
        Assert.Equal(throws.Take(100), Enumerable.Range(0, 100).Select(_ => again.Next(1, 7)));
        Assert.NotEqual(throws.Take(100), Enumerable.Range(0, 100).Select(_ => other.Next(1, 7)));
        Assert.InRange(Enumerable.Range(0, 10_000).Average(_ => one.NextDouble()), 0.48, 0.52);
        Assert.Equal((0, 5), (one.Next(0), one.Next(5, 5)));
        Assert.Throws<ArgumentOutOfRangeException>(() => one.Next(-1));
    }
}
