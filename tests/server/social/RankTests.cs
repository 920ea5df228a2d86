/*
 * Tests the weekly rankings by winnings and by win rate for a single signed-in player. His results
 * come from spins with fixed rows or from the "rank" command, and Board fetches one ranking for
 * the running week or, with prev 1, for the week before. His own place, my, is null as long as he
 * has none in that week.
 */
namespace Server.Tests.Social;

public class RankTests
{
    private const int Winnings = 1;
    private const int WinRate = 2;

    [Fact]
    public async Task Places_come_from_what_was_played()
    {
        await using var server = await TestServer.Start(new() { ["rankings:leastRounds"] = "3" });
        var app = await server.SignIn();
        Assert.Null((await Board(app, Winnings)).my);

        // A profit, a loss, and the stake back, which is no win.
        foreach (var row in new[] { "444", "456", "111" })
        {
            // Checked after 0, 1 and 2 rounds: below the 3 that leastRounds asks for, he has no
            // place by win rate.
            Assert.Null((await Board(app, WinRate)).my);
            server.Game.Controls.Run("spin", "523", row, "786");
            await app.Post<ResponseModelOfSlotsRequestResponse>(RequestPaths.GetSlotMachineAwardUrl, ("coin", 200));
        }
        var board = await Board(app, Winnings);
        // Winnings add up what was paid out, stakes included: 500 + 0 + 200. The win rate counts
        // hundredths of a percent, so one win in three gives 3333.
        Assert.Equal((700, 3333), (board.my!.sum, (await Board(app, WinRate)).my!.sum));
        Assert.Equal(Enumerable.Range(1, 50), board.list.Select(place => place.rank));
        Assert.Equal(board.list.OrderByDescending(place => place.sum), board.list);
        Assert.Equal(new DateTimeOffset(2026, 3, 9, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds(), board.settledAt);
    }

    [Theory]
    [InlineData(7)]
    [InlineData(25)]
    public async Task A_week_that_ends_while_nobody_plays_sends_its_prizes_once(int days)
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        server.Game.Controls.Run("rank", "20000", "30");
        server.Time.Advance(TimeSpan.FromDays(days));

        // After 7 days the week he played is the one before. After 25 days other weeks lie in
        // between, and he has no place in either.
        Assert.Equal((null, days == 7 ? 1 : null), ((await Board(app, Winnings)).my?.rank, (await Board(app, Winnings, prev: 1)).my?.rank));
        var messages = (await app.Get<ResponseModelOfListOfMessageDetailModel>(RequestPaths.GetMessageListUrl)).data;
        // Both cases expect the same two messages, so further weeks without play send none, nor
        // does reading the boards repeat them.
        Assert.Equal(["Weekly ranking: place 1", "Weekly ranking: place 1"], messages.Select(static message => message.title));
        Assert.Equal([200, 200], messages.Select(static message => message.prizeItemNum));
    }

    private static async Task<RankResponseModel> Board(TestApp app, int type, int prev = 0) =>
        (await app.Get<ResponseModelOfRankResponseModel>(RequestPaths.GetRankUrl, ("type", type), ("prev", prev))).data!;
}
