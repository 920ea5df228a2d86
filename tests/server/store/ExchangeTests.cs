/*
 * Tests the store's exchanges: dollars into coins, codes into coins, and coins into frames and
 * goods. A test first sends requests that must fail, or mixes them with good ones, and then reads
 * the balance, which would betray anything wrongly paid or charged. Amounts and codes are sent as
 * text, so that values such as "NaN" or an empty amount can be tried.
 */
namespace Server.Tests.Store;

public class ExchangeTests
{
    [Fact]
    public async Task Only_a_sound_amount_at_the_present_rate_is_exchanged()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        Task<ResponseModelOfExchangeCashResponseModel> Exchange(string amount, string ratio = "10000") =>
            app.Post<ResponseModelOfExchangeCashResponseModel>(RequestPaths.ExchangeCashToCoinUrl, ("amount", amount), ("ratio", ratio));

        // A declined exchange still answers with data, whose tips hold the reason, so these don't
        // go through TestApp.Refused. The player has 1 dollar, which 1.01 just exceeds. 7e28 fits
        // a decimal but would overflow it when multiplied by 10,000.
        foreach (var (amount, ratio, line) in new[]
        {
            ("-1", "10000", "at least"), ("0.09", "10000", "at least"), ("NaN", "10000", "at least"), ("", "10000", "at least"),
            ("1.01", "10000", "doesn't cover"), ("7e28", "10000", "doesn't cover"), ("0.5", "20000", "rate has changed"),
        })
        {
            var reply = await Exchange(amount, ratio);
            Assert.NotEqual(200, reply.code);
            Assert.Contains(line, reply.data!.tips);
        }
        // 0.5 dollars are worth 5,000 coins; the request names 50,000, and the server must not go
        // by that.
        await TestApp.Refused(app.MakePost(RequestPaths.ExchangeBankruptcyUrl, ("amount", "0.5"), ("coin", 50000)));

        // This is what 0.1 + 0.2 gives as a double. It has to count as 0.3, which leaves 0.7
        // dollars and adds 3,000 coins.
        var exchanged = (await Exchange("0.30000000000000004")).data!.memberInfo!;
        var rescued = (await app.Post<ResponseModelOfExchangeOrderResponse>(
            RequestPaths.ExchangeBankruptcyUrl, ("amount", "0.5"), ("coin", 5000))).data!.memberInfo!;
        Assert.Equal((0.7, 13000, 0.2, 18000), (exchanged.money, exchanged.coin, rescued.money, rescued.coin));
        // With 0.2 dollars left, the request that has just succeeded can't be paid for again.
        await TestApp.Refused(app.MakePost(RequestPaths.ExchangeBankruptcyUrl, ("amount", "0.5"), ("coin", 5000)));
    }

    [Fact]
    public async Task A_code_works_once_for_each_player_until_its_last_day()
    {
        await using var server = await TestServer.Start();
        var (app, other) = (await server.SignIn(), await server.SignIn());

        (TestApp, string, int)[] tries =
            [(app, "welcome", 0), (app, " WELCOME ", 1), (other, "Welcome", 0), (app, "OPENING", 2), (app, "nonsense", 1)];
        // Status 0 is a success and adds 2,000 coins. 1 answers a code that is unknown or already
        // used by this player, 2 one whose last day is past. memberInfo comes with a success
        // alone.
        foreach (var (player, code, status) in tries)
        {
            var result = (await Redeem(player, code)).data!;
            Assert.Equal((status, status == 0 ? 12000 : null), (result.status, result.memberInfo?.coin));
        }

        // With his four tries above, these make thirteen.
        for (var guess = 1; guess < 10; guess++)
            await app.Post<ResponseModelOfExchangeCodeResponseModel>(RequestPaths.GetExchangeCodeUrl, ("code", $"guess {guess}"));
        // KICKOFF is a good code, as the other player shows next, so the 429 comes from the number
        // of tries, which is counted for each player.
        Assert.Equal(429, (await TestApp.Refused(app.MakePost(RequestPaths.GetExchangeCodeUrl, ("code", "KICKOFF")))).Error.code);
        Assert.Equal(0, (await Redeem(other, "KICKOFF")).data!.status);

        static Task<ResponseModelOfExchangeCodeResponseModel> Redeem(TestApp player, string code) =>
            player.Post<ResponseModelOfExchangeCodeResponseModel>(RequestPaths.GetExchangeCodeUrl, ("code", code));
    }

    [Fact]
    public async Task Nothing_is_paid_for_a_frame_or_a_good_that_can_not_be_given()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        server.Game.Controls.Run("coins", "100000");
        Task<ResponseModelOfExchangeResponseModel> Buy(int id, string account = "") =>
            app.Post<ResponseModelOfExchangeResponseModel>(RequestPaths.ExchangeUrl, ("id", id), ("account", account));

        // For VIPs only; to what is no account; without an address of his own; too dear; unknown.
        foreach (var id in new[] { 104, 202, 203, 206, 999 })
            await TestApp.Refused(app.MakePost(RequestPaths.ExchangeUrl, ("id", id), ("addressId", 1), ("account", "mira")));

        await Buy(101);
        await Buy(101);
        // The good that was refused for "mira" is given for an e-mail address. The balance also
        // shows that the refused requests cost nothing.
        Assert.Equal(49000, (await Buy(202, "mira@example.org")).data!.memberInfo!.coin);
        var frames = (await app.Get<ResponseModelOfGetFramesResponseModel>(RequestPaths.GetFramesUrl)).data;
        var frame = frames.Single(static frame => frame.itemId == 7);
        // Single also checks that the two frames leave no record here, unlike the good that waits
        // for delivery.
        var record = (await app.Get<ResponseModelOfExchangeRecordResponseModel>(RequestPaths.GetExchangeRecordUrl)).data.Single();
        // Two purchases of the frame add up to 14 days; the second prolongs the first instead of
        // replacing it.
        Assert.Equal(14, (frame.expireTime - server.Time.GetUtcNow().ToUnixTimeSeconds()) / 86400);
        Assert.Equal(("mira@example.org", (int)PrizeStatus.WaitDeliver), (record.thirdAccount, record.status));
    }
}
