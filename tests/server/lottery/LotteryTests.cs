/*
 * Checks the lotteries from order to payment: draws, prizes, refusals, orders for several draws,
 * extra prizes for videos, and a clock or settings that change. The tests order through Kiosk,
 * then bring about a draw by moving the clock or by a control command that fixes the numbers, and
 * compare wins, records and balance. Asking for wins also marks them as shown, so a second request
 * has a different answer and the order of these calls matters. Tests that restart the server keep
 * its data in a temporary folder.
 */
using System.Text.Json;
using static Server.Tests.Lottery.Kiosk;

namespace Server.Tests.Lottery;

public class LotteryTests
{
    /// <summary>
    /// The coins of a new guest, from which the expected balances are worked out.
    /// </summary>
    private const long StartCoins = 10_000;

    [Fact]
    public async Task A_win_that_was_drawn_while_the_server_was_off_is_paid_once_and_shown_once()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-lottery-").FullName;
        string[] lines = ["01,02,03,04,20,21|07", "08,09,10,11,12,13|01", "30,31,32,33,29,28|07"];
        long uid;
        int issue;
        await using (var before = await TestServer.Start(folder: folder))
        {
            var buyer = await before.SignIn("phone");
            uid = buyer.User.uid;
            issue = (await Issue(buyer, Lotto)).issue;
            // Three lines at 100 coins, played with multiple 2, cost 600.
            Assert.Equal(StartCoins - 600, (await Order(buyer, Lotto, 600, lines, ("multiple", 2))).coin);
            before.Game.Controls.Run("lotto", "next", "1,2,3,4,5,6|7");
        }

        await using (var server = await TestServer.Start(folder: folder))
        {
            // The clock passes the draw before the buyer signs in, and nobody was connected when
            // it took place.
            server.Time.Advance(TimeSpan.FromDays(7));
            var app = server.App("phone");
            await app.SignIn(uid);
            var wins = await Wins(app);
            // The check knows the numbers but not the order, so its prizes come without the
            // multiple.
            var check = (await app.Post<ResponseModelOfLotyCheckResponse>(
                Lotto.Check, ("issue", issue), ("openCodes", JsonSerializer.Serialize(lines)))).data!;

            Assert.Equal(("01,02,03,04,05,06|07", 41_600), (wins.lottoOpenCode, wins.lottoBonus));
            // The first line has four numbers and the last one right and wins 20,000, doubled to
            // 40,000. The third has just the last number right and wins 800, doubled to 1,600. The
            // second wins nothing and is left out, and the sum is 41,600.
            Assert.Equal([(lines[0], 40_000d), (lines[2], 1600d)], wins.lottoAwards.Select(static award => (award.openCode!, award.bonus)));
            Assert.Equal([(5, 20_000d), (0, 0d), (1, 800d)], check.results.Select(static result => (result.matches, result.prize)));
            Assert.Equal([40_000f, 0, 1600], Assert.Single(await Projects(app, Lotto, status: 2)).orders.Select(static line => line.bonus));
            Assert.Empty(await Projects(app, Lotto, status: 1));
            // The request for wins above has marked them as shown, so they do not come again.
            Assert.Empty((await Wins(app)).lottoAwards);
            Assert.Equal(StartCoins - 600 + 41_600, await Coins(app));
        }
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task A_result_is_secret_until_its_draw_and_the_same_ever_after()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        var onSale = await Issue(app, Ball5);
        HttpRequestMessage Check() => app.MakePost(Ball5.Check, ("issue", onSale.issue), ("openCodes", """["1,2|2"]"""));
        async Task<LotySimpleIssueModel> Newest(int page = 0) =>
            (await app.Get<ResponseModelOfListOfLotySimpleIssueModel>(
                RequestPaths.GetBallHistoryUrl, ("limit", 1), ("page", page))).data[0];

        // Between the end of sales and the draw the next issue is on sale already.
        server.Time.SetUtcNow(DateTimeOffset.FromUnixTimeSeconds(onSale.openTime - 1));
        // One second before the draw, the issue whose sales have ended already counts as the
        // previous one, while the history still ends with the issue before it.
        var waiting = await Issue(app, Ball5);
        Assert.Equal((onSale.issue, ""), (waiting.prevIssue, waiting.prevOpenCode));
        Assert.Equal(onSale.issue - 1, (await Newest()).issue);
        Assert.Contains("hasn't taken place", (await TestApp.Refused(Check())).Error.message);

        server.Time.Advance(TimeSpan.FromSeconds(6));
        var drawn = (await Issue(app, Ball5)).prevOpenCode!;
        server.Time.Advance(TimeSpan.FromDays(1));
        // A page holds one issue and pages count from 0. A day has 288 draws five minutes apart,
        // so page 288 leads back to the issue drawn a day ago, whose numbers must not have
        // changed.
        var later = await Newest(page: 288);
        Assert.Equal(5, drawn.Split(',').Length);
        Assert.Equal((onSale.issue, drawn), (later.issue, later.openCode));
    }

    [Fact]
    public async Task An_issue_whose_result_was_shown_is_not_sold_again_when_the_clock_goes_back()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        var start = server.Time.GetUtcNow();
        var issue = (await Issue(app, Pick)).issue;
        server.Time.Advance(TimeSpan.FromHours(1));
        var known = (await Issue(app, Pick)).prevOpenCode;

        // The clock returns to a time at which the issue was still on sale, but its result is
        // known by now. The order below uses that result and names the old issue, and it must be
        // refused.
        server.Time.AdjustTime(start + TimeSpan.FromMinutes(1));

        Assert.Contains("have closed", await Refusal(app, Pick, 100, [$"{known}|1"], ("issue", issue)));
    }

    [Fact]
    public async Task After_a_clock_that_ran_days_ahead_the_draws_go_on_and_none_changes_its_result()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        var start = server.Time.GetUtcNow();
        server.Time.Advance(TimeSpan.FromDays(3));
        var ahead = await Issue(app, Pick);

        server.Time.AdjustTime(start + TimeSpan.FromMinutes(1));
        var next = await Issue(app, Pick);
        // The draws made while the clock was ahead keep their issue and their numbers, and
        // numbering goes on from there.
        Assert.Equal((ahead.prevIssue, ahead.prevOpenCode), (next.prevIssue, next.prevOpenCode));
        // The times are fitted to the corrected clock: the next draw is at most an hour away, and
        // the previous one lies within the past hour instead of days in the future.
        Assert.InRange(next.openTime - server.Time.GetUtcNow().ToUnixTimeSeconds(), 1, 3600);
        Assert.InRange(server.Time.GetUtcNow().ToUnixTimeSeconds() - next.prevOpenTime, 0, 3600);
        await Order(app, Pick, 100, ["1,2,3|3"]);

        server.Time.Advance(TimeSpan.FromHours(1));
        var later = await Issue(app, Pick);
        // The issue that was on sale after the correction is drawn within the hour, and none is
        // skipped.
        Assert.Equal(next.issue, later.prevIssue);
        Assert.NotEqual("", later.prevOpenCode);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public async Task A_draw_that_other_settings_have_moved_comes_soon_also_after_the_clock_was_set_back(int hours)
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-lottery-").FullName;
        await using (var before = await TestServer.Start(folder: folder))
        {
            // The order is waiting for its draw when the clock is set back by 0 or 2 hours. The
            // request for wins that follows reaches the server under the new time before it stops.
            var app = await before.SignInMember();
            await Order(app, Ball5, 10, ["7,3|2"]);
            before.Time.AdjustTime(before.Time.GetUtcNow().AddHours(-hours));
            await Wins(app);
        }
        // The second server draws every 600 seconds, so the pending draw must come within two
        // periods. Reading Value also demands that a draw is still awaited, since it throws on
        // null.
        await using (var server = await TestServer.Start(new() { ["lotteries:ball5:period"] = "600" }, folder))
            Assert.InRange((await Wins(await server.SignInMember())).nextIn!.Value, 1, 1200);
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task A_wrong_order_is_refused_with_its_reason_and_takes_nothing()
    {
        await using var server = await TestServer.Start(new() { ["lotteries:ball5:soldOut"] = """["4,9"]""" });
        var app = await server.SignIn();
        const string six = "01,02,03,04,05,06|07";

        // Each row holds the game, the total, the lines, one changed form field and a part of the
        // expected message. A default field changes nothing. Where a count is out of range the
        // total still fits it, as with 11 lines for 1,100 coins, so the price is not what gets the
        // order refused.
        foreach (var (game, total, lines, field, reason) in new (Paths, int, string[], (string, object), string)[]
        {
            (Lotto, 100, ["01,02,03,04,05,05|07"], default, "number twice"),
            (Lotto, 100, ["01,02,03,04,05,34|07"], default, "number twice"),
            (Lotto, 100, ["01,02,03,04,05,06|17"], default, "number twice"),
            (Lotto, 100, ["01,02,03,04,05|06|07"], default, "number twice"),
            (Pick, 200, ["7,7|2"], default, "number twice"),
            (Pick, 100, ["1,2,10|1"], default, "number twice"),
            (Ball5, 10, ["1,2,3|2"], default, "number twice"),
            (Ball5, 10, ["0,2|2"], default, "number twice"),
            (Ball5, 10, ["9,4|2"], default, "sold out"),
            (Lotto, 99, [six], default, "price"),
            (Pick, 100, ["1,7|2"], default, "price"),
            (Pick, 100, ["1,2,3|1"], ("freeLines", 1), "price"),
            (Lotto, 100, [six], ("lines", 2), "price"),
            (Lotto, 1100, [.. Enumerable.Repeat(six, 11)], default, "1 to 10 lines"),
            (Lotto, 0, [], default, "1 to 10 lines"),
            (Lotto, 10_100, [six], ("multiple", 101), "1 to 100"),
            (Ball5, 510, ["1,2|2"], ("issueCount", 51), "1 to 50 draws"),
            (Lotto, 20_000, [six, six], ("multiple", 100), "Not enough coins"),
        })
            Assert.Contains(reason, await Refusal(app, game, total, lines, field));

        // The last second of sales still counts.
        server.Time.SetUtcNow(DateTimeOffset.FromUnixTimeSeconds((await Issue(app, Lotto)).stopTime));
        // This is the one order that is accepted, so the balance at the end must be exactly 100
        // lower than at the start.
        Assert.Equal(StartCoins - 100, (await Order(app, Lotto, 100, [six])).coin);
        server.Time.Advance(TimeSpan.FromSeconds(1));
        Assert.Contains("have closed", await Refusal(app, Lotto, 100, [six], default));
        Assert.Equal(StartCoins - 100, await Coins(app));
    }

    /// <summary>
    /// Four draws at 10 coins cost 40. The bet needs 7 and 3 as the first two numbers in this
    /// order, so the second and fourth draws win 950 each. Type 1 plays them all and gains 1,900
    /// less 40. Type 2 stops after the second draw and gets 20 back for the two draws it spared,
    /// which gain status 4.
    /// </summary>
    [Theory]
    [InlineData(1, 2, new[] { 2, 2, 2, 2 }, 2 * 950 - 40)]
    [InlineData(2, 3, new[] { 2, 2, 4, 4 }, 950 - 20)]
    public async Task An_order_for_several_draws_plays_them_all_or_stops_at_its_win(int type, int status, int[] draws, int gain)
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        var order = await Order(app, Ball5, 40, ["7,3|2"], ("issueCount", 4), ("type", type));
        foreach (var code in new[] { "3,7,1,2,4", "7,3,1,2,4", "7,1,3,2,4", "7,3,9,8,6" })
            server.Game.Controls.Run("ball5", "draw", code);

        // The balls still roll on the screen, and no balance tells how that ends.
        Assert.Equal(StartCoins - 40, await Coins(app));
        // Once the 40 seconds are over, the balance includes the wins and the stakes given back.
        server.Time.Advance(TimeSpan.FromSeconds(40));
        Assert.Equal(StartCoins + gain, await Coins(app));
        var wins = await Wins(app);
        var record = Assert.Single((await app.Post<ResponseModelOfListOfLotyMultiDrawResponse>(RequestPaths.GetMultiRecordUrl)).data);
        var detail = await app.Post<ResponseModelOfListOfIssueOrderViewModel>(
            RequestPaths.GetMultiDetailUrl, ("issueOrderId", order.projectId));

        Assert.Equal((status, wins.ball5Bonus), (record.status, record.bonus));
        Assert.Equal(draws, detail.data.Select(static draw => draw.status));
        // Asking for the wins shows them but pays nothing more, so the balance is unchanged.
        Assert.Equal(StartCoins + gain, await Coins(app));
        // For type 1 this is 1,900 + 0 - 40 = 1,860, and for type 2 it is 950 + 20 - 40 = 930.
        Assert.Equal(gain, wins.ball5Bonus + wins.ball5SparedStake - 40);
    }

    [Fact]
    public async Task A_video_raises_its_own_order_once_even_when_the_draw_came_first()
    {
        await using var server = await TestServer.Start();
        var (app, stranger) = (await server.SignIn(), await server.SignIn());
        var order = await Order(app, Pick, 100, ["1,2,3|3"]);
        server.Game.Controls.Run("pick", "draw", "3,1,2");

        // The order belongs to another player, so the report is refused and must not use up the
        // raise.
        await TestApp.Refused(stranger.MakePost(RequestPaths.GetPickAdvertUrl, ("projectId", order.projectId)));
        // Both reports come after the draw and a minute apart. The first adds 1,300 to the prize
        // of 13,000, and the second must add nothing.
        for (var report = 0; report < 2; report++)
        {
            server.Time.Advance(TimeSpan.FromMinutes(1));
            await app.Post<ResponseModelOfObject>(RequestPaths.GetPickAdvertUrl, ("projectId", order.projectId));
        }

        Assert.Equal((1300, 1300), (order.advertBounsMax, (await Wins(app)).pickAdvertBonus));
        Assert.Equal(StartCoins - 100 + 13_000 + 1300, await Coins(app));
    }

    [Fact]
    public async Task A_video_adds_to_each_win_what_it_has_offered()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();

        foreach (var (game, video, draws, lines, code, bonus) in new (Paths, RequestPath, int, string[], string, int)[]
        {
            (Ball5, RequestPaths.GetBallAdvertUrl, 3, ["7,3|2"], "7,3,1,2,4", 95),
            (Pick, RequestPaths.GetPickAdvertUrl, 1, ["1,2,3|3", "4,5,6|3"], "2,3,1", 1300), // one of them can win
            (Pick, RequestPaths.GetPickAdvertUrl, 1, ["1,2,3|3", "3,1,2|3"], "2,3,1", 2600), // both can
            (Lotto, RequestPaths.GetLottoAdvertUrl, 1, ["01,02,03,04,05,06|07"], "1,2,3,4,5,6|7", 5000),
        })
        {
            // A line costs 10 coins per draw in Ball5 and 100 in the other two lotteries.
            var price = lines.Length * draws * (game == Ball5 ? 10 : 100);
            var order = await Order(app, game, price, lines, ("issueCount", draws));
            server.Time.Advance(TimeSpan.FromMinutes(1));
            await app.Post<ResponseModelOfObject>(video, ("projectId", order.projectId));
            for (var draw = 0; draw < draws; draw++)
                server.Game.Controls.Run(game == Ball5 ? "ball5" : game == Pick ? "pick" : "lotto", "draw", code);

            var wins = await Wins(app);
            Assert.Equal(bonus, order.advertBounsMax);
            // The wins of earlier rows have been shown already, so the sum holds just this row's
            // bonus. For Ball5 that is three draws at 95, or 285.
            Assert.Equal(bonus * draws, wins.ball5AdvertBonus + wins.pickAdvertBonus + wins.lottoAdvertBonus);
        }
    }

    [Fact]
    public async Task Wins_come_with_their_own_draw_and_a_page_gets_only_those_of_its_lottery()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        foreach (var code in new[] { "1,2,3", "4,5,6" })
        {
            await Order(app, Pick, 100, [$"{code}|1"]);
            server.Game.Controls.Run("pick", "draw", code);
        }
        await Issue(app, Ball5);

        // The request for Ball5 wins must leave the Pick wins out without marking them as shown,
        // because the loop below still expects both.
        Assert.Empty((await app.Get<ResponseModelOfBall5AwardResponse>(RequestPaths.GetBall5AwardUrl)).data!.pickAwards);
        // Each request returns the wins of one draw, the older first, so the numbers drawn always
        // belong to the winning line beside them.
        foreach (var code in new[] { "1,2,3", "4,5,6" })
        {
            var wins = await Wins(app);
            Assert.Equal((code, $"{code}|1"), (wins.pickOpenCode, Assert.Single(wins.pickAwards).openCode));
        }
    }

    private static async Task<List<LotyProjectResponse>> Projects(TestApp app, Paths game, int status) =>
        (await app.Get<ResponseModelGetLottoProjects>(game.Projects, ("status", status))).data;

    private static async Task<double> Coins(TestApp app) =>
        (await app.Get<ResponseModelOfAccountCenterResponseModel>(RequestPaths.GetUserCenterUrl)).data!.coin;

    /// <summary>
    /// A default change has a null name and is left out of the form. The balance is not looked at
    /// here, so a caller has to check for itself that nothing was taken.
    /// </summary>
    private static async Task<string?> Refusal(TestApp app, Paths game, int total, string[] lines, (string Name, object) change)
    {
        var form = await Form(app, game, total, lines, change.Name is null ? [] : [change]);
        return (await TestApp.Refused(app.MakePost(game.Order, form))).Error.message;
    }
}
