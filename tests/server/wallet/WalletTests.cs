/*
 * Follows money and goods through a player's wallet: withdrawals and their fees, vouchers, payout
 * accounts, the history of balances, and prizes sent to an address. Each test starts a server of
 * its own, gives the player money through the game controls in cents, and then sends the app's
 * requests. A withdrawal needs a payout account first, which most tests bind through Order. Time
 * matters too, since withdrawals and deliveries move on as the server's clock does. Second players
 * check that nobody can use what belongs to another.
 */
using System.Net;

namespace Server.Tests.Wallet;

public class WalletTests
{
    [Fact]
    public async Task A_withdrawal_takes_the_money_at_once_and_gives_it_back_when_cancelled_in_time()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        server.Game.Controls.Run("cash", "5000");
        async Task<WithdrawListResponse> Offer() =>
            (await app.Get<ResponseModelOfWithdrawListResponse>(RequestPaths.GetNewWithdrawAccountUrl)).data!;
        async Task<List<WithdrawRecordModel>> History() =>
            (await app.Get<ResponseModelOfIEnumerableOfWithdrawModel>(RequestPaths.WithdrawRequestUrl, ("page", 0), ("limit", 20))).data;
        HttpRequestMessage Withdraw(int account, object amount) =>
            app.MakePost(RequestPaths.WithdrawUrl, ("accountId", account), ("amount", amount), ("isVipDay", 0));

        var first = await Offer();
        // The 51 dollars are the one that a member starts with and the 5,000 cents from the
        // controls.
        Assert.Equal((1d, 3, 51d), (first.firstWithdrawMoney, first.todayHaveCount, first.money));
        // No account has been bound yet, so there is nowhere to send the money.
        await TestApp.Refused(Withdraw(1, 10));
        for (var attempt = 0; attempt < 2; attempt++) // the reward is paid once
        {
            var bound = await app.Post<ResponseModelOfBindPaypalResponse>(
                RequestPaths.SetWithdrawAccountUrl, ("account", "mira@example.org"), ("type", 1));
            // 10,000 coins from the start and 1,000 for binding. The second binding of the same
            // account is accepted but pays nothing more.
            Assert.Equal(11000, bound.data!.memberInfo!.coin);
        }
        var account = (await Offer()).withdrawAccount!.id;
        // The balance would cover 11, so it is refused as an amount that isn't offered, not for
        // lack of money. The others are a negative amount, a fraction of a cent and a text.
        foreach (var wrong in new object[] { 11, -10, 10.001, "ten" })
            await TestApp.Refused(Withdraw(account, wrong));
        // The next id isn't an account of this player.
        await TestApp.Refused(Withdraw(account + 1, 10));

        var sent = await app.Post<ResponseModelOfWithdrawResponseModel>(
            RequestPaths.WithdrawUrl, ("accountId", account), ("amount", 10), ("isVipDay", 0));
        Assert.Equal((41d, 0L), (sent.data!.memberInfo!.money, sent.data.prevCount));
        var id = (await History())[0].id;
        var thief = await server.SignInMember("google-2");
        await TestApp.Refused(thief.MakePost(RequestPaths.CancelWithdrawUrl, ("id", id)));
        Assert.Equal(51, (await app.Post<ResponseModelOfAccountMemberInfo>(RequestPaths.CancelWithdrawUrl, ("id", id))).data!.money);
        // A second cancellation must fail, or the 10 dollars would come back twice.
        await TestApp.Refused(app.MakePost(RequestPaths.CancelWithdrawUrl, ("id", id)));

        await app.Post<ResponseModelOfWithdrawResponseModel>(
            RequestPaths.WithdrawUrl, ("accountId", account), ("amount", 1), ("isVipDay", 0));
        var next = await Offer();
        // The cancelled withdrawal has given its place back: of three for the day only one is
        // used. The one-dollar offer is gone now that it has been taken.
        Assert.Equal((0d, 2), (next.firstWithdrawMoney, next.todayHaveCount));
        // The status moves on one step every two minutes, so a withdrawal is done after six. The
        // clock moves after each check, because the first status is seen at once.
        foreach (var status in new[] { WithdrawStatus.Init, WithdrawStatus.Reviewed, WithdrawStatus.Processing, WithdrawStatus.Done })
        {
            Assert.Equal(status, (await History())[0].status);
            server.Time.Advance(TimeSpan.FromMinutes(2));
        }
        // Once the money is paid out, it can't be called back.
        await TestApp.Refused(app.MakePost(RequestPaths.CancelWithdrawUrl, ("id", (await History())[0].id)));
        var stranger = await server.SignIn();
        await TestApp.Refused(stranger.MakePost(RequestPaths.WithdrawUrl, ("accountId", account), ("amount", 1), ("isVipDay", 0)));
    }

    /// <summary>
    /// The fee depends on the experience: 2 percent of 10 dollars is 0.20, 1 percent is 0.10, and
    /// the highest case has no fee and therefore no second row. The fee is taken out of the 10
    /// dollars, not added to them.
    /// </summary>
    [Theory]
    [InlineData(0, new[] { -9.8, -0.2 })]
    [InlineData(1000, new[] { -9.9, -0.1 })]
    [InlineData(4000, new[] { -10.0 })]
    public async Task The_fee_of_the_level_has_its_own_row_and_the_rows_add_up(int exper, double[] booked)
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        server.Game.Controls.Run("exper", $"{exper}");
        server.Game.Controls.Run("cash", "1000");

        var reply = await app.Post<ResponseModelOfWithdrawResponseModel>(RequestPaths.WithdrawUrl, await Order(app, 10));
        var left = reply.data!.memberInfo!.money;

        var history = (await app.Get<ResponseModelOfRecordCoinResponseModel>(RequestPaths.GetRecordUrl, ("type", 4))).data;
        // The amounts in the history have no sign of their own; a negative tradeType marks money
        // that went out.
        var rows = history.ConvertAll(static row => row.tradeType < 0 ? -row.deal : row.deal);
        Assert.Equal(booked, rows.Where(static change => change < 0));
        // Starting from nothing, the rows must add up to the balance: 1 + 10 - 10 = 1 dollar. Two
        // decimals are compared, since sums of doubles such as 9.8 and 0.2 aren't exact.
        Assert.Equal(left, rows.Sum(), 2);
        // Until it is paid out, the whole amount is shown as held, with the fee in it.
        Assert.Equal(10, (await app.Get<ResponseModelOfAccountCenterResponseModel>(RequestPaths.GetUserCenterUrl)).data!.coldMoney);
    }

    [Fact]
    public async Task The_large_amounts_need_their_day_or_a_friend()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        server.Game.Controls.Run("cash", "30000");
        // The fields are prepared once and sent several times, so that the same order is first
        // refused and later accepted. Both calls bind the same account.
        var (member, large) = (await Order(app, 100, isMemberDay: true), await Order(app, 50));

        await TestApp.Refused(app.MakePost(RequestPaths.WithdrawUrl, member));
        await TestApp.Refused(app.MakePost(RequestPaths.WithdrawUrl, large));
        // Both conditions are met before either order is sent again: a friend has joined, and the
        // clock has moved to another day.
        server.Game.Controls.Run("friends", "1");
        server.Time.Advance(TimeSpan.FromDays(6));
        await app.Post<ResponseModelOfWithdrawResponseModel>(RequestPaths.WithdrawUrl, large);
        await app.Post<ResponseModelOfWithdrawResponseModel>(RequestPaths.WithdrawUrl, member);
        // After 50 and 100 dollars, 151 of the 301 are left, so this refusal isn't for lack of
        // money: the member's amount can't be taken twice that day.
        await TestApp.Refused(app.MakePost(RequestPaths.WithdrawUrl, member));
    }

    [Fact]
    public async Task Deleting_an_account_ends_the_withdrawals_that_are_under_way()
    {
        await using var server = await TestServer.Start();
        var (other, app) = (await server.SignInMember("google-2"), await server.SignInMember());
        await app.Post<ResponseModelOfWithdrawResponseModel>(RequestPaths.WithdrawUrl, await Order(app, 1));

        await app.Post<ResponseEmpty>(RequestPaths.GetAccountDeleteUrl);

        var first = await other.Post<ResponseModelOfWithdrawResponseModel>(RequestPaths.WithdrawUrl, await Order(other, 1));
        // The count of withdrawals ahead must be 0: the deleted player's dollar came first and
        // would otherwise still be waiting.
        Assert.Equal(0, first.data!.prevCount);
    }

    [Fact]
    public async Task A_voucher_is_worth_more_than_it_costs_and_brings_that_to_its_buyer_once()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        server.Game.Controls.Run("cash", "1900");

        // The ratio comes from the app, so the server has to refuse one that it doesn't offer, or
        // a player could name his own gain.
        await TestApp.Refused(app.MakePost(RequestPaths.WithdrawVoucherUrl, ("amount", 10), ("ratio", 500)));
        var voucher = (await app.Post<ResponseModelOfWithdrawVoucherResponse>(
            RequestPaths.WithdrawVoucherUrl, ("amount", 10), ("ratio", 120))).data!;
        var row = (await app.Get<ResponseModelOfIEnumerableOfWithdrawModel>(RequestPaths.WithdrawRequestUrl)).data[0];
        var detail = (await app.Get<ResponseModelOfWithdrawVoucherDetailResponse>(
            RequestPaths.WithdrawVoucherDetailUrl, ("id", row.transactionNo!))).data!;

        // The voucher takes its 10 dollars from 20 and is done at once, without the steps of a
        // payout.
        Assert.Equal((10d, WithdrawStatus.Done), (voucher.memberInfo!.money, row.status));
        // 10 dollars at 120 percent are worth 1,200 cents.
        Assert.Equal((voucher.voucherNo, 1200), (detail.voucherNo, detail.amount));

        Task<ResponseModelOfExchangeCodeResponseModel> Redeem(TestApp by) =>
            by.Post<ResponseModelOfExchangeCodeResponseModel>(RequestPaths.GetExchangeCodeUrl, ("code", voucher.voucherNo!));
        // Status 1 means that the code wasn't accepted. Trying it from another account must not
        // use it up, as the buyer redeems it later.
        Assert.Equal(1, (await Redeem(await server.SignInMember("google-2"))).data!.status);

        // It has no end.
        Assert.Equal((0, 0), (detail.startTime, detail.endTime));
        server.Time.Advance(TimeSpan.FromDays(400));
        app = await server.SignInMember();

        // He has tried other codes before, more than anybody may guess.
        for (var guess = 0; guess < 10; guess++)
            await app.Post<ResponseModelOfExchangeCodeResponseModel>(RequestPaths.GetExchangeCodeUrl, ("code", $"guess {guess}"));
        // The 1,200 cents become 120,000 coins, 100 for each cent, beside the 10,000 from the
        // start.
        Assert.Equal(130_000, (await Redeem(app)).data!.memberInfo!.coin);
        server.Time.Advance(TimeSpan.FromHours(1));
        Assert.Equal(1, (await Redeem(app)).data!.status);
    }

    [Fact]
    public async Task Every_change_of_a_balance_has_a_row_in_its_history()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        // Three equal changes can be told apart only by the balance after them, which is why the
        // test compares rest as well as deal.
        for (var i = 0; i < 3; i++)
            server.Game.Controls.Run("coins", "5");

        var rows = await Page(0);
        var older = await Page(1);

        var told = rows.Concat(older).Select(static row => ((int)row.deal, (int)row.rest));
        // The newest row comes first, across both pages of two. The starting coins have a row as
        // well, so the history explains the balance from zero.
        Assert.Equal([(5, 10015), (5, 10010), (5, 10005), (10000, 10000)], told);
        Assert.Equal("Welcome gift", older[1].dealComment);
        Assert.Equal(1, (await app.Get<ResponseModelOfRecordCoinResponseModel>(RequestPaths.GetRecordUrl, ("type", 4))).data[0].deal);
        await TestApp.Refused(app.MakeGet(RequestPaths.GetRecordUrl, ("type", 6)));

        // Type 2 asks for the coins; type 4, used above, for the dollars. Pages count from 0.
        async Task<List<RecordCoin>> Page(int page) => (await app.Get<ResponseModelOfRecordCoinResponseModel>(
            RequestPaths.GetRecordUrl, ("page", page), ("limit", 2), ("type", 2))).data;
    }

    [Fact]
    public async Task Goods_go_to_an_address_of_their_winner()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        var other = await server.SignInMember("google-2");
        Task Add(TestApp from, string name, int isDefault) => from.Post<ResponseEmpty>(RequestPaths.GetSetAddressUrl,
            ("name", name), ("mobile", "1-5550100"), ("country", "Canada"), ("city", "Toronto"), ("area", "1 Main Street"),
            ("default", isDefault));
        async Task<AddressInfo?> Default() =>
            (await app.Get<ResponseModelOfDefaultAddressResponseModel>(RequestPaths.GetSetDefaultAddressUrl)).data;
        async Task<MyPrizeResponse> Prize() =>
            (await other.Get<ResponseModelOfListOfMyPrizeResponse>(RequestPaths.GetAccountPrizesUrl, ("limit", 20), ("page", 0))).data![0];

        // Having no default address isn't an error: the answer simply has no data.
        Assert.Null(await Default());
        await Add(app, "Mira", 1);
        await Add(app, "Otto", 1);
        // There is one default at a time, so the later address takes it from the earlier.
        Assert.Equal("Otto", (await Default())!.name);
        var mira = (await app.Get<ResponseModelOfAddressResponseModel>(RequestPaths.GetSetAddressUrl)).data[1];
        await app.Post<ResponseEmpty>(RequestPaths.GetSetDefaultAddressUrl, ("id", mira.id));
        Assert.Equal("Mira", (await Default())!.name);
        await TestApp.Refused(other.MakePost(RequestPaths.DeleteAddressUrl, ("id", mira.id)));

        server.Game.Controls.Run("prize");
        await Add(other, "Kim", 0);
        var kim = (await other.Get<ResponseModelOfAddressResponseModel>(RequestPaths.GetSetAddressUrl)).data[0];
        // The id is read before To is called, since To takes it from here for each request.
        var id = (await Prize()).id;
        (string, object)[] To(AddressInfo address) => [("id", id), ("addressId", address.id), ("account", "")];
        // Mira's address exists but belongs to the other player, so goods can't be sent there.
        await TestApp.Refused(other.MakePost(RequestPaths.SetAccountPrizesUrl, To(mira)));
        var sent = await other.Post<ResponseModelOfPrizeSetResponse>(RequestPaths.SetAccountPrizesUrl, To(kim));
        Assert.Equal(PrizeStatus.WaitDeliver, sent.data!.status);
        // The address is deleted while the goods are on their way. The prize must still show its
        // name afterwards, so it can't depend on the address in the list.
        await other.Post<ResponseEmpty>(RequestPaths.DeleteAddressUrl, ("id", kim.id));
        server.Time.Advance(TimeSpan.FromMinutes(10));
        var prize = await Prize();
        Assert.Equal((PrizeStatus.Delivered, "Kim"), (prize.status, prize.name));
        var again = await TestApp.Refused(other.MakePost(RequestPaths.SetAccountPrizesUrl, To(kim)));
        Assert.Equal(HttpStatusCode.BadRequest, again.Status);
    }

    [Fact]
    public async Task A_payout_account_must_look_like_one_and_belongs_to_one_player()
    {
        await using var server = await TestServer.Start();
        var (app, other) = (await server.SignInMember(), await server.SignInMember("google-2"));
        HttpRequestMessage Bind(TestApp who, string account, int type = 1) =>
            who.MakePost(RequestPaths.SetWithdrawAccountUrl, ("account", account), ("type", type));

        // Type 1 takes an email address and type 2 a card, and each is refused with a line for its
        // type. The second card number has its last two digits swapped: its Luhn sum is 81, not a
        // multiple of ten, while the right number gives 80.
        foreach (var (account, type, line) in new[]
        {
            ("", 1, "Please enter"), ("abc", 1, "email"), ("mira@example", 1, "email"), ("4539 1488 0343 6467", 1, "email"),
            ("mira@example.org", 2, "card"), ("4539 1488 0343 6476", 2, "card"), ("123", 2, "card"),
        })
            Assert.Contains(line, (await TestApp.Refused(Bind(app, account, type))).Error.message);

        // The same number that was refused as an email address is accepted as a card, spaces
        // included.
        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(Bind(other, "4539 1488 0343 6467", 2))).StatusCode);
        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(Bind(app, "mira@example.org"))).StatusCode);
        // Capital letters don't make it another account, or two players could share one by
        // spelling it differently.
        Assert.Contains("another player", (await TestApp.Refused(Bind(other, "Mira@Example.org"))).Error.message);
    }

    [Fact]
    public async Task An_account_gets_its_first_dollar_once_however_many_players_it_had()
    {
        await using var server = await TestServer.Start();
        for (var number = 0; number < 3; number++)
        {
            var app = await server.SignInMember($"google-{number}");
            var withdrawal = app.MakePost(RequestPaths.WithdrawUrl, await Order(app, 1, account: "mira@example.org"));
            var bound = (await app.Get<ResponseModelOfGetWithdrawResponseModel>(RequestPaths.GetWithdrawAccountUrl)).data[0];
            // This has to be read before the withdrawal is sent, because taking the dollar ends
            // the offer for the first player as well.
            Assert.Equal(number == 0 ? 1 : 0, bound.firstWithdrawMoney);
            Assert.Equal(number == 0, (await TestApp.Send(withdrawal)).IsSuccessStatusCode);
            // An hour is far more than the six minutes a withdrawal needs, so deleting the player
            // doesn't cancel it. The deletion then frees the account for the next player to bind.
            server.Time.Advance(TimeSpan.FromHours(1));
            await app.Post<ResponseEmpty>(RequestPaths.GetAccountDeleteUrl);
        }
    }

    /// <summary>Binds an account, and returns the fields of a withdrawal to it.</summary>
    private static async Task<(string, object)[]> Order(TestApp app, int dollars, bool isMemberDay = false, string? account = null)
    {
        // An account can belong to one player only, so the default is made from the player's own
        // uid and two players in a test don't collide.
        account ??= $"{app.User.uid}@example.org";
        await app.Post<ResponseModelOfBindPaypalResponse>(RequestPaths.SetWithdrawAccountUrl, ("account", account), ("type", 1));
        // The binding doesn't hand its id to the caller here, so it is looked up as the first
        // account in the list.
        var bound = (await app.Get<ResponseModelOfGetWithdrawResponseModel>(RequestPaths.GetWithdrawAccountUrl)).data[0];
        return [("accountId", bound.id), ("amount", dollars), ("isVipDay", isMemberDay ? 1 : 0)];
    }
}
