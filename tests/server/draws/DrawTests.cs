/*
 * Checks the draws from a player's side: sales, refusals, refunds, freezes, free orders, pushes
 * and prizes. A test starts a server, mostly through Open, lets a Bidder buy over the socket, and
 * reads records, prizes and results over HTTP. Control commands force what would otherwise take
 * time or luck, and the clock moves only when a test moves it, so exact sums and seconds can be
 * asserted. Many figures rest on an envelope issue of 22 units at $0.10 and a member who starts
 * with $1.00.
 */
using System.Globalization;
using Server.Tests.Lottery;
using static Server.Tests.Draws.Bidder;
using static Server.Tests.TestSocket;

namespace Server.Tests.Draws;

public class DrawTests
{
    [Fact]
    public async Task At_any_time_issues_are_coming_on_sale_and_being_drawn()
    {
        await using var server = await TestServer.Start();
        using var bidder = await Enter(server);
        // 80 steps of 6.1 s sample about eight minutes of the schedule, and at every sample all
        // three states must be present somewhere in the two lists.
        for (var step = 0; step < 80; step++)
        {
            server.Time.Advance(TimeSpan.FromSeconds(6.1));
            await bidder.Socket.Received();
            var list = Read<TreasureProductListResponse>(await bidder.Socket.Ask(110));
            var states = list.List!.Concat(list.Top!).Select(static row => row.status).Distinct().Order();
            Assert.Equal([LotyIssueStatus.Normal, LotyIssueStatus.Close, LotyIssueStatus.WaitUse], states);
        }
    }

    [Fact]
    public async Task The_winning_number_follows_by_hand_from_the_results_page()
    {
        await using var server = await Open();
        using var bidder = await Enter(server);
        server.Pass(TimeSpan.FromSeconds(20.3));
        var mine = Read<TreasureBuyResponse>(await bidder.Buy(3)).buyNoes!.buyNoes!;
        // The same page that is read below must refuse while the issue is undrawn.
        var early = await TestApp.Refused(bidder.App.MakeGet(RequestPaths.GetTreasureOpenDetailUrl, ("id", bidder.Issue.issueId)));
        Assert.Equal("The results show here after the draw.", early.Error.message);

        server.Time.Advance(TimeSpan.FromMinutes(30));
        var history = (await bidder.App.Get<ResponseModelOfListOfTreasureHistoryResponse>(
            RequestPaths.GetTreasureHistoryUrl, ("id", 1), ("limit", 20), ("page", 0))).data!;
        Assert.Contains(history, past => past.issue == bidder.Issue.issue);
        // Issues not yet drawn have no winning number to recompute, so they are left out.
        foreach (var past in history.Where(static past => past.status == LotyIssueStatus.Reward))
        {
            // An issue id is the issue number times 100 plus 1 here: issue 7 is asked for as 701.
            var page = (await bidder.App.Get<ResponseModelOfTreasureOpenDetailResponse>(
                RequestPaths.GetTreasureOpenDetailUrl, ("id", past.issue * 100 + 1))).data!;
            // Joins the digits of a text into one number, so "12:34:56" becomes 123456. For an
            // order only the part after the space, the time of day, counts.
            static long Digits(string text) => long.Parse(string.Concat(text.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture);
            var sum = page.orders.Sum(static order => Digits(order.utcDate!.Split(' ')[1])) + Digits(page.openSeedValue!);

            Assert.Equal(22, page.orders.Sum(static order => order.buyNum));
            // The remainder runs from 0 to 21, so the number lies between 100000001 and 100000022.
            // A sum of 45 leaves 1 and gives 100000002.
            Assert.Equal($"{100000001 + sum % 22}", past.openNo);
            // Holds whether the bidder wins or not. The issue must be compared too, because every
            // issue uses the same range of numbers and one of his could win elsewhere.
            Assert.Equal(past.issue == bidder.Issue.issue && mine.Contains(past.openNo!), past.winnerName == bidder.App.User.username);
        }
    }

    [Fact]
    public async Task Of_two_players_who_take_the_last_unit_at_once_one_gets_it()
    {
        await using var server = await Open();
        using var one = await Enter(server);
        using var other = await Enter(server, "google-2");
        var first = Read<TreasureBuyResponse>(await one.Buy(5)).buyNoes!.buyNoes!;
        // Leaves one unit unsold, so the two purchases below compete for it.
        server.Game.Controls.Run("draw", "envelope", "sell", "1");

        // Both purchases are started before either answer is awaited; which of them wins is left
        // open, and the checks below hold for both outcomes.
        var replies = await Task.WhenAll(one.Buy(), other.Buy());

        Assert.Equal(0, Read<TreasureBuyResponse>(Assert.Single(replies, static reply => reply.RetCode == 200)).leftUnit);
        Assert.Contains("just closed", replies.Single(static reply => reply.RetCode != 200).RetMsg);
        // Two members with $1.00 each, less $0.50 for the first five units and $0.10 for the last,
        // leave $1.40 between them.
        Assert.Equal(1.4, (await one.Holdings()).Cash + (await other.Holdings()).Cash, 2);
        var issues = new[] { await one.Look(), await other.Look() };
        var purchases = issues.SelectMany(static issue => issue.myBuy!);
        var numbers = purchases.SelectMany(static purchase => purchase.buyNoes!).ToList();
        // The purchases of the first player come first in the joined list, so his five earlier
        // numbers lead it even if he also got the last unit.
        Assert.Equal(first, numbers[..5]);
        // Five units and one make six numbers, and a number sold twice would show here as fewer.
        Assert.Equal(6, numbers.Distinct().Count());
        Assert.Equal(22, one.Issue.buyers!.Sum(static buyer => buyer.buyNum));
    }

    [Fact]
    public async Task A_cancelled_issue_gives_back_exactly_what_was_paid_and_only_once()
    {
        await using var server = await Open();
        using var bidder = await Enter(server);
        server.Game.Controls.Run("draw-vouchers", "5");
        await bidder.GetFreeOrder(GetFreeType.CoinBuyFree);
        Read<TreasureBuyResponse>(await bidder.Buy(4, free: 1, vouchers: 2));
        Read<TreasureBuyResponse>(await bidder.Buy(2, vouchers: 1));
        // Each purchase took $0.10 in cash: 4 units less 1 free and 2 vouchers, then 2 units less
        // 1 voucher. That leaves $0.80, 5 - 3 = 2 vouchers and no free order.
        Assert.Equal((0.8, 2, 0), await bidder.Holdings());

        server.Game.Controls.Run("draw", "envelope", "cancel");
        server.Pass(TimeSpan.FromSeconds(2));

        var ended = Read<TreasureDetailResponse>(Assert.Single(await bidder.Socket.Received(), static push => push.Cmd == 102));
        Assert.Equal((LotyIssueStatus.Cancel, ended.issue + 1), (ended.status, ended.currentIssue));
        await bidder.Look();
        Assert.Equal((1, 5, 1), await bidder.Holdings());
        // Another issue is opened and sold out after the refund; the single record and single
        // message below show that this did not refund or report anything again.
        server.Game.Controls.Run("draw", "envelope", "open");
        server.Game.Controls.Run("draw", "envelope", "sell");
        Assert.Equal(ended.issue + 2, (await bidder.Look()).currentIssue); // The next one has sold out.
        // Both purchases in the issue are gathered in one record.
        Assert.Equal(ProjectStatus.Cancel, Assert.Single(await Records(bidder.App, 2)).status);
        var messages = (await bidder.App.Get<ResponseModelOfListOfMessageDetailModel>(RequestPaths.GetMessageListUrl)).data;
        var refund = await bidder.App.Get<ResponseModelOfMessageDetailModel>(
            RequestPaths.GetMessageDeailUrl, ("id", Assert.Single(messages).id));
        Assert.EndsWith("paid:\nCash $0.20\nVouchers 3\nFree draw tickets 1", refund.data!.content);
    }

    [Fact]
    public async Task A_win_while_the_game_is_closed_is_given_once()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-draws-").FullName;
        // With both limits raised to 22 one member can buy the whole issue, so he wins whichever
        // number is drawn.
        var alone = new Dictionary<string, string> { ["draws:singleLimit"] = "22", ["draws:userLimit"] = "22" };
        await using (var server = await TestServer.Start(alone, folder))
        {
            server.Game.Controls.Run("draw", "envelope", "open");
            using var bidder = await Enter(server);
            server.Game.Controls.Run("cash", "120");
            Read<TreasureBuyResponse>(await bidder.Buy(22));
            Assert.Equal(ProjectStatus.Wait, Assert.Single(await Records(bidder.App, 1)).status);
        }
        // The first server was disposed before the draw. This one starts on the same folder and
        // has to finish the issue from what was saved there.
        await using (var server = await TestServer.Start(alone, folder))
        {
            server.Time.Advance(TimeSpan.FromDays(3));
            var app = await server.SignInMember();
            Assert.Empty(await Records(app, 1));
            var row = Assert.Single(await Records(app, 0));
            Assert.Equal((ProjectStatus.Win, 22), (row.status, row.buyNum));
            Assert.Equal(2, Assert.Single(await Prizes(app)).itemNum);
        }
        // TestServer deletes only folders it made itself, so the one passed in is removed here.
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task A_good_that_was_won_stands_once_among_the_prizes()
    {
        const int mug = 2;
        await using var server = await TestServer.Start();
        server.Game.Controls.Run("draw", "mug", "open");
        using var bidder = await Enter(server, pubId: mug);
        Read<TreasureBuyResponse>(await bidder.Buy());

        // Makes the buyer's single unit the winning one, which chance would not do reliably.
        server.Game.Controls.Run("draw", "mug", "win");

        var prize = Assert.Single(await Prizes(bidder.App));
        Assert.Equal((RequireInfoType.Address, 1.0), (prize.requireInfo, prize.itemNum));
    }

    /// <summary>
    /// The rows run against a member who holds 6 units of an issue with 3 left. A purchase may have
    /// 5 units and a member 10 in all, so 6 breaks the first limit, 5 the second (10 - 6 = 4), and
    /// 4 only what is left. The other rows fail on payment: in the last one, a voucher of $0.10
    /// leaves two of three units unpaid.
    /// </summary>
    [Theory]
    [InlineData(6, 0.6, 0, 0, 0, "up to 5")]
    [InlineData(5, 0.5, 0, 0, 0, "only 4 more")]
    [InlineData(4, 0.4, 0, 0, 0, "Left in this draw: 3")]
    [InlineData(0, 0, 0, 0, 0, "went wrong")]
    [InlineData(1, 0.09, 0, 0, 0, "went wrong")] // a cent too little
    [InlineData(1, 0, 1, 0, 0, "cover")] // he has no free order
    [InlineData(2, 0, 0, 2, 0.2, "cover")] // and one voucher
    [InlineData(3, 0, 0, 1, 0.3, "went wrong")] // which is worth ten cents
    [InlineData(3, 0, 0, 1, 0.1, "went wrong")]
    public async Task A_refused_purchase_says_why_and_costs_nothing(
        int units, double cash, int free, int vouchers, double worth, string line)
    {
        await using var server = await Open();
        using var bidder = await Enter(server);
        await bidder.Buy(5);
        await bidder.Buy(1);
        server.Game.Controls.Run("draw-vouchers", "1");
        // This must follow the two purchases, since with 3 units left the purchase of 5 would
        // fail.
        server.Game.Controls.Run("draw", "envelope", "sell", "3");

        Assert.Contains(line, (await bidder.Buy(units, cash, free, vouchers, worth)).RetMsg);
        // $1.00 less the $0.60 for the first six units; the refused purchase took neither cash nor
        // the voucher.
        Assert.Equal((0.4, 1, 0), await bidder.Holdings());
        Assert.Equal(3, (await bidder.Look()).leftUnit);
    }

    [Fact]
    public async Task A_guest_can_watch_but_not_buy()
    {
        await using var server = await Open();
        var app = await server.SignIn();
        // Enter would sign in a member, so the guest's bidder is put together by hand, and Look
        // must give it an issue before Buy can name one.
        using var guest = new Bidder(app, await server.Enter(RoomId.Treasure, app));
        await guest.Look(new() { ["pubId"] = 1 });

        Assert.Equal((400, 400), ((await guest.Buy()).RetCode, (await guest.GetFreeOrder(GetFreeType.CoinBuyFree)).RetCode));
    }

    [Fact]
    public async Task The_third_purchase_freezes_a_buyer_until_time_or_a_video_ends_it()
    {
        await using var server = await Open();
        using var bidder = await Enter(server);
        await bidder.Buy();
        Assert.Equal(0, Read<TreasureBuyResponse>(await bidder.Buy()).frozenTime);
        // frozenTime is the Unix second at which the freeze ends, or 0 when there is none. The
        // clock stands still between the calls, so the exact second can be expected.
        Assert.Equal(server.Time.GetUtcNow().ToUnixTimeSeconds() + 30, Read<TreasureBuyResponse>(await bidder.Buy()).frozenTime);
        Assert.Contains("again in 30 s", (await bidder.Buy()).RetMsg);

        server.Pass(TimeSpan.FromSeconds(30));
        Assert.Equal(200, (await bidder.Buy()).RetCode);
        // The clock does not move here, so it is this command that lets the next purchase through.
        await bidder.Socket.Ask(117, new() { ["issueId"] = bidder.Issue.issueId });
        Assert.Equal(200, (await bidder.Buy()).RetCode);

        // With the tenth unit he has all that he may have.
        server.Pass(TimeSpan.FromSeconds(30));
        // Five single units were bought before, as the refused purchase does not count; 5 + 5 = 10
        // reaches the limit, and no freeze follows.
        Assert.Equal(0, Read<TreasureBuyResponse>(await bidder.Buy(5)).frozenTime);
    }

    [Fact]
    public async Task Free_orders_are_few_a_day_and_pay_only_for_cheap_units()
    {
        await using var server = await Open();
        server.Game.Controls.Run("draw", "watch", "open");
        using var bidder = await Enter(server);
        // Two free orders are granted and the third of the day is refused.
        foreach (var code in new[] { 200, 200, 400 })
            Assert.Equal(code, (await bidder.GetFreeOrder(GetFreeType.CoinBuyFree)).RetCode);
        var issue = await bidder.Look();
        Assert.Equal((2, 2), (issue.FreeCount, issue.CoinGetCount));

        await bidder.Look(new() { ["pubId"] = 7 });
        // For this product a free order can neither be fetched nor spent, although two are in
        // hand.
        Assert.Equal(400, (await bidder.GetFreeOrder(GetFreeType.CoinBuyFree)).RetCode);
        Assert.Equal(400, (await bidder.Buy(free: 1)).RetCode);

        server.Time.Advance(TimeSpan.FromDays(1));
        using var tomorrow = await Enter(server);
        // The unused free orders stay with the member overnight, while the count of those fetched
        // starts again at 0.
        Assert.Equal((2, 0), (tomorrow.Issue.FreeCount, tomorrow.Issue.CoinGetCount));
    }

    [Fact]
    public async Task A_viewer_hears_of_every_purchase_once_then_of_the_close_and_the_draw()
    {
        await using var server = await Open();
        using var bidder = await Enter(server);
        var pushes = new List<Qel.Protocol.Sockets.SocketReply>();
        for (var step = 0; step < 30; step++)
        {
            server.Time.Advance(TimeSpan.FromSeconds(10));
            // Advance alone does not wait for the server; Pass does, so what fell due in the ten
            // seconds is done before the pushes are collected.
            server.Pass(TimeSpan.FromSeconds(0.1));
            pushes.AddRange(await bidder.Socket.Received());
        }

        var buyers = pushes.Where(static push => push.Cmd == 105).SelectMany(static push => Read<TreasureUserBuyResponse>(push).buyers!);
        // A missed push would make the sum less than 22, a repeated one more.
        Assert.Equal(22, buyers.Sum(static buyer => buyer.buyNum));
        // Each of the three comes exactly once and in this order; other commands are filtered out
        // first.
        Assert.Equal([103, 102, 115], pushes.Select(static push => push.Cmd).Where(static cmd => cmd is 102 or 103 or 115));
    }

    [Fact]
    public async Task Who_is_to_be_reminded_asks_again_when_a_sale_begins_also_after_one_that_he_has_slept_through()
    {
        await using var server = await TestServer.Start();
        using var bidder = await Enter(server);
        await bidder.Socket.Ask(108, new() { ["pubId"] = 1, ["cancel"] = 0 });

        Assert.Equal(240, (await Kiosk.Wins(bidder.App)).nextIn);
        // The sale due at 240 s goes by unasked. The next is due at 480 s, so at 450 s there are
        // 30 s to go.
        server.Time.Advance(TimeSpan.FromSeconds(450));
        Assert.Equal(30, (await Kiosk.Wins(bidder.App)).nextIn);
    }

    /// <summary>
    /// Starts a server with an envelope issue already on sale; the caller disposes of it.
    /// </summary>
    private static async Task<TestServer> Open()
    {
        var server = await TestServer.Start();
        server.Game.Controls.Run("draw", "envelope", "open");
        return server;
    }

    /// <summary>
    /// The type selects the list: the tests find won purchases under 0, waiting ones under 1 and
    /// cancelled ones under 2.
    /// </summary>
    private static async Task<List<TreasureProjectResponse>> Records(TestApp app, int type) =>
        (await app.Get<ResponseModelOfListOfTreasureProjectResponse>(
            RequestPaths.GetTreasureProjectsUrl, ("limit", 20), ("page", 0), ("type", type))).data!;

    private static async Task<List<MyPrizeResponse>> Prizes(TestApp app) =>
        (await app.Get<ResponseModelOfListOfMyPrizeResponse>(
            RequestPaths.GetAccountPrizesUrl, ("limit", 20), ("page", 0))).data!;
}
