/*
 * Tests that news stays on the server until the app reports it as shown, whatever brought it
 * about. Happen causes an event of one kind, Ask fetches the news from the address that tells this
 * kind, and Content makes two answers comparable. The theory takes a kind through a lost answer
 * and a new sign-in, and Balance shows that telling it again pays nothing more. A second test
 * checks that rows of the unseenWins table are carried over into news.
 */
using Corvane;
using Server.Tests.Draws;
using Server.Tests.Football;
using Server.Tests.Lottery;

namespace Server.Tests.Social;

/// <summary>What the server keeps for a player: it is told until his app has shown it, and paid once.</summary>
public sealed class NewsTests
{
    /// <summary>
    /// A new kind needs a row here, a case in Happen and, unless GetNoticeAwardUrl tells it, one in
    /// Ask. Neither switch complains of a missing case: Happen does nothing and Ask falls back to
    /// that address.
    /// </summary>
    [Theory]
    [InlineData(NewsKind.Football)]
    [InlineData(NewsKind.Pick)]
    [InlineData(NewsKind.Ball5)]
    [InlineData(NewsKind.Draws)]
    [InlineData(NewsKind.Level)]
    [InlineData(NewsKind.Dividend)]
    [InlineData(NewsKind.Reserved)]
    [InlineData(NewsKind.Welcome)]
    public async Task Only_being_shown_ends_news(NewsKind kind)
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember("google-1", "phone");
        await Happen(kind, server, app);

        // The first answer gets lost, and the player signs out and in again.
        var lost = await Ask(kind, app);
        // Read after the first answer, so that whatever was paid up to then is included and a
        // second payment would show at the end.
        var balance = await Balance(app);
        await app.Get<ResponseEmpty>(RequestPaths.LogoutOauthUrl);
        server.Time.Advance(TimeSpan.FromSeconds(1));
        app = await server.SignInMember("google-1", "phone");
        var told = await Ask(kind, app);
        Assert.True(told.news.ContainsKey(kind));
        // Content blanks fields in the reply itself, so told reaches Show without its dividendAt
        // or token.
        Assert.Equal(Content(lost), Content(told));

        app.Show(told);
        // In the Dividend case the level news was fetched but not shown. The answer must be empty
        // even so, which means that it may not carry news of another kind.
        Assert.Empty((await Ask(kind, app)).news);
        Assert.Equal(balance, await Balance(app));
    }

    [Fact]
    public void Wins_that_a_saved_game_has_kept_are_still_news()
    {
        var file = Path.GetTempFileName();
        using (var database = new Database(file))
        {
            // Running the first step alone leaves a database that still keeps its wins in
            // unseenWins. The second Migrate has the same name and the whole list, so it must go
            // on after that step and keep the row.
            database.Migrate("UnseenWins", [News.Tables[0]]);
            database.Run($"insert into unseenWins values (100001, {GameId.Pick}, 17)");
            database.Migrate("UnseenWins", News.Tables);
            var kept = database.All<(NewsKind, long)>($"select kind, id from news where uid = 100001");
            // The game's id has become the kind of news, and 17 is still the id.
            Assert.Equal((NewsKind.Pick, 17), Assert.Single(kept));
        }
        // Comes after the using block, since Windows may refuse to delete a file that is still
        // open.
        File.Delete(file);
    }

    /// <summary>
    /// Welcome has no case, because signing in is already its event.
    /// </summary>
    private static async Task Happen(NewsKind kind, TestServer server, TestApp app)
    {
        switch (kind)
        {
            case NewsKind.Football:
                server.Run("football", "stage", "80");
                // Stakes on 1, 0 and -1 make sure that one of them wins, whatever the score. The
                // fan is disposed before the match ends, so the win has to wait as news.
                using (var fan = new Fan(server, app, await server.Enter(RoomId.Match, app)))
                    foreach (var option in new[] { 1, 0, -1 })
                        await fan.Bet(GameRuleType.RuleType_MatchOdds, option, 1000);
                server.Run("football", "skip", "end");
                break;
            case NewsKind.Pick:
                // The ticket has to be bought before the draw, which is then set to its numbers.
                await Kiosk.Order(app, Kiosk.Pick, 100, ["1,2,3|1"]);
                server.Run("pick", "draw", "1,2,3");
                break;
            case NewsKind.Ball5:
                await Kiosk.Order(app, Kiosk.Ball5, 10, ["1,2,3|3"]);
                server.Run("ball5", "draw", "1,2,3,4,5");
                break;
            case NewsKind.Draws:
                server.Run("draw", "envelope", "open");
                using (var socket = await server.Enter(RoomId.Treasure, app))
                {
                    var bidder = new Bidder(app, socket);
                    await bidder.Look(new() { ["pubId"] = 1 });
                    await bidder.Buy();
                    server.Run("draw", "envelope", "win");
                }
                break;
            case NewsKind.Level:
                server.Run("exper", "1000");
                break;
            case NewsKind.Dividend:
                // The level brings luck, and luck pays a dividend overnight, hence the day's wait.
                server.Run("exper", "1000");
                await Ask(NewsKind.Level, app);
                server.Time.Advance(TimeSpan.FromDays(1));
                break;
            case NewsKind.Reserved:
                // The reservation comes first; its prize can be fetched a day later.
                await app.Get<ResponseModelOfUserSubscribeResponse>(RequestPaths.GetUserSubscribeUrl);
                server.Time.Advance(TimeSpan.FromDays(1));
                break;
        }
    }

    private static async Task<NewsReply> Ask(NewsKind kind, TestApp app) => kind switch
    {
        NewsKind.Level => (await app.Get<ResponseModelOfLevelUpNoticeResponse>(RequestPaths.GetLevelUpNoticeUrl)).data!,
        NewsKind.Dividend => (await app.Get<ResponseModelOfDividendRecordModel>(RequestPaths.GetYesterdayADDividend)).data!,
        NewsKind.Reserved =>
            (await app.Get<ResponseModelOfReceivePrizeResponse>(RequestPaths.GetReceivePrizeUrl, ("subscribeId", 0))).data!,
        NewsKind.Welcome => (await app.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!,
        _ => (await app.Get<ResponseModelOfBall5AwardResponse>(RequestPaths.GetNoticeAwardUrl)).data!,
    };

    /// <summary>What is told, without the moment and the token.</summary>
    private static string Content(NewsReply reply)
    {
        if (reply is DividendRecordModel dividend)
            dividend.dividendAt = 0;
        if (reply is OauthResponseModel user)
            user.token = null;
        // The serialized text compares the remaining fields at once, so a field that changes with
        // the clock or the sign-in has to be blanked above.
        return SerializeManager.SerializeObject(reply)!;
    }

    private static async Task<(double, double)> Balance(TestApp app)
    {
        var center = (await app.Get<ResponseModelOfAccountCenterResponseModel>(RequestPaths.GetUserCenterUrl)).data!;
        return (center.coin, center.money);
    }
}
