/*
 * Checks that limits, waits, refunds and day boundaries hold when the clock jumps, above all when
 * it goes back. Most tests start a server, use something up, move its clock and ask again, so each
 * result depends on the exact order of requests and jumps. Advance and SetUtcNow only go forward,
 * while AdjustTime can also set the clock back. Two tests keep a data folder of their own: one
 * restarts a server on it with other settings, the other drives the clock class directly on a
 * fresh database.
 */
using Microsoft.Extensions.Time.Testing;
using Server.Tests.Draws;
using Server.Tests.Football;
using Server.Tests.Store;

namespace Server.Tests;

/// <summary>A computer's clock that ran days ahead, and is set right while the game goes on.</summary>
public class ClockTests
{
    /// <summary>
    /// The pack that the day's purchase limit is tested with: two orders are confirmed and the
    /// third is answered with 417.
    /// </summary>
    private const int VoucherPack = 21;

    [Fact]
    public async Task What_a_day_or_a_wait_allows_is_there_again_when_the_clock_is_set_back()
    {
        // With one wrong code allowed per hour, a single attempt is enough to reach the limit.
        await using var server = await TestServer.Start(new() { ["exchange:wrongCodesPerHour"] = "1" });
        var start = server.Time.GetUtcNow();
        var videos = 0;
        // The account is made while the clock is three days ahead, so everything it uses up first
        // is dated later than the time the clock returns to.
        server.Time.Advance(TimeSpan.FromDays(3));
        var app = await server.SignInMember();
        server.Run("cash", "100000");
        await app.Post<ResponseEmpty>(RequestPaths.SetWithdrawAccountUrl, ("account", "mira@example.org"), ("type", 1));

        await UseUp();
        // The first round ended four hours past the three days, so this goes back by more than
        // three days. The second round must then be granted in full, not held up by entries that
        // now lie in the future.
        server.Time.AdjustTime(start);
        await UseUp();

        // Each is taken as often as it is offered, and refused once more.
        async Task UseUp()
        {
            await Take(app.MakePost, RequestPaths.GetAfterWatchUrl, 1, ("type", WatchRewardType.HomeReward));
            server.Time.Advance(TimeSpan.FromHours(4));
            await Take(app.MakeGet, RequestPaths.GetTreasureBoxLuckDrawUrl, 1,
                ("boxType", BoxType.General), ("boxOpenType", BoxOpenType.BoxTime));
            // The first wrong code still gets a successful status; only the attempt beyond the
            // limit is refused, so attempts are what is counted.
            await Take(app.MakePost, RequestPaths.GetExchangeCodeUrl, 1, ("code", "nonsense"));
            await Take(app.MakePost, RequestPaths.WithdrawUrl, 3, ("accountId", 1), ("amount", 10));
            await Take(app.MakePost, RequestPaths.WithdrawVoucherUrl, 3, ("amount", 10), ("ratio", 120));
        }

        async Task Take(
            Func<RequestPath, (string, object)[], HttpRequestMessage> make, RequestPath path, int times, params (string, object)[] fields)
        {
            // Runs once more than allowed: with times = 3, requests 0, 1 and 2 must succeed and
            // request 3 must fail.
            for (var time = 0; time <= times; time++)
            {
                // Each request gets a fresh order number, because a video reported again under its
                // old number would count as a repeat and not as a new try.
                var reply = await TestApp.Send(make(path, [.. fields, ("order", ++videos)]));
                // Path and turn are on both sides only so that a failure message shows which
                // request went wrong.
                Assert.Equal((path.Path, time, time < times), (path.Path, time, reply.IsSuccessStatusCode));
            }
        }
    }

    [Fact]
    public async Task A_clock_that_is_set_back_by_minutes_gives_nothing_of_the_day_again()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        server.Run("cash", "100000");
        server.Time.Advance(TimeSpan.FromDays(6)); // to the member day
        await app.Post<ResponseEmpty>(RequestPaths.SetWithdrawAccountUrl, ("account", "mira@example.org"), ("type", 1));
        (RequestPath Path, int Times, (string, object)[] Fields)[] limited =
        [
            (RequestPaths.WithdrawUrl, 3, [("accountId", 1), ("amount", 10)]),
            (RequestPaths.WithdrawUrl, 1, [("accountId", 1), ("amount", 100), ("isVipDay", 1)]),
            (RequestPaths.WithdrawVoucherUrl, 3, [("amount", 10), ("ratio", 120)]),
        ];
        // Uses each limit up exactly. Times matters only here; after the jump one more request of
        // each kind must be refused.
        foreach (var (path, times, fields) in limited)
            for (var time = 0; time < times; time++)
                Assert.True((await TestApp.Send(app.MakePost(path, fields))).IsSuccessStatusCode);
        (string, object)[] freeChest = [("boxType", BoxType.General), ("boxOpenType", BoxOpenType.BoxTime)];
        Assert.True((await TestApp.Send(app.MakeGet(RequestPaths.GetTreasureBoxLuckDrawUrl, freeChest))).IsSuccessStatusCode);
        for (var pack = 0; pack < 2; pack++)
        {
            // An order and its confirmation belong together: the receipt is made from the
            // identifier and number that the order returned.
            var order = (await Till.Order(app, VoucherPack)).data!;
            await Till.Confirm(app, order.rechargeNo!, Till.Receipt(order.identifier!, order.rechargeNo!));
        }

        // Ten minutes, against days in the test above: so small a step back must not count as a
        // fresh start.
        server.Time.AdjustTime(server.Time.GetUtcNow().AddMinutes(-10));

        foreach (var (path, _, fields) in limited)
            await TestApp.Refused(app.MakePost(path, fields));
        await TestApp.Refused(app.MakeGet(RequestPaths.GetTreasureBoxLuckDrawUrl, freeChest));
        Assert.Equal(417, (await Till.Order(app, VoucherPack)).code);
    }

    [Fact]
    public async Task A_cancelled_draw_is_paid_back_once_however_the_clock_is_set()
    {
        await using var server = await TestServer.Start();
        server.Run("draw", "envelope", "open");
        var start = server.Time.GetUtcNow();
        using (var bidder = await Bidder.Enter(server))
            Assert.Equal(200, (await bidder.Buy(2)).RetCode);
        server.Time.Advance(TimeSpan.FromMinutes(1));
        server.Run("draw", "envelope", "cancel");

        // Two rounds, since a refund that is repeated on each pass over the cancellation would
        // show only in the second, as more than 1 in cash.
        for (var turn = 0; turn < 2; turn++)
        {
            using (var late = await Bidder.Enter(server))
                Assert.Equal(1, (await late.Holdings()).Cash);
            server.Time.AdjustTime(start);
            // The clock is back before the cancellation, yet the draw must stay closed, or a
            // ticket could be bought in a draw already paid back.
            using (var early = await Bidder.Enter(server))
                Assert.Equal(400, (await early.Buy()).RetCode);
            server.Time.Advance(TimeSpan.FromHours(1));
        }
    }

    [Theory]
    [InlineData("America/New_York")]
    [InlineData("Pacific/Auckland")]
    public async Task A_day_begins_at_the_players_own_midnight_and_only_once(string zone)
    {
        await using var server = await TestServer.Start();
        server.Time.SetLocalTimeZone(TimeZoneInfo.FindSystemTimeZoneById(zone));
        // Ten to midnight for the player is 04:50 UTC on 6 March in New York and 10:50 UTC on 5
        // March in Auckland, so a server that counted UTC days would fail here.
        var evening = TimeZoneInfo.ConvertTimeToUtc(new(2026, 3, 5, 23, 50, 0), server.Time.LocalTimeZone);
        server.Time.SetUtcNow(evening);
        var app = await server.SignInMember();

        Assert.Equal((true, true, 0), await TakeGifts());
        // One minute past the player's midnight: both spins are free again, and the gift reserved
        // eleven minutes earlier has come due.
        server.Time.SetUtcNow(evening.AddMinutes(11));
        Assert.Equal((true, true, 1), await TakeGifts());
        for (var turn = 0; turn < 2; turn++)
        {
            // Back to 23:50 and then on to 00:10, twice and a minute later each time. Both days
            // have been used, so crossing midnight again must give nothing.
            server.Time.AdjustTime(evening.AddMinutes(turn));
            Assert.Equal((false, false, 0), await TakeGifts());
            server.Time.AdjustTime(evening.AddMinutes(20 + turn));
            Assert.Equal((false, false, 0), await TakeGifts());
        }
        server.Time.SetUtcNow(evening.AddMinutes(11).AddDays(1));
        Assert.Equal((true, true, 1), await TakeGifts());

        // The spins of check-in and home, and the gift that was reserved on the day before; then the next one is reserved.
        async Task<(bool CheckIn, bool Home, int Reserved)> TakeGifts()
        {
            var checkIn = await TestApp.Send(app.MakeGet(RequestPaths.UserSignTurnDrawUrl));
            var home = await TestApp.Send(app.MakeGet(RequestPaths.MissionTurnReceive, ("type", (int)OpenTurnableType.Free)));
            var gift = await app.Get<ResponseModelOfReceivePrizeResponse>(RequestPaths.GetReceivePrizeUrl, ("subscribeId", 0));
            await app.Get<ResponseModelOfUserSubscribeResponse>(RequestPaths.GetUserSubscribeUrl);
            return (checkIn.IsSuccessStatusCode, home.IsSuccessStatusCode, app.Show(gift.data!).result);
        }
    }

    [Theory]
    [InlineData("13", "90", 1, 2)] // Both are put off for years.
    [InlineData("11", "60", 0.8, 1)] // The match was over before the bet.
    public async Task What_other_settings_move_by_years_is_given_back(string minutesApart, string pause, double cash, int messages)
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-clock-").FullName;
        // The block disposes the first server before the second one opens the same folder.
        await using (var server = await TestServer.Start(folder: folder))
        {
            using var bidder = await Bidder.Enter(server);
            Assert.Equal(200, (await bidder.Buy(2)).RetCode);
            // The fan plays with the bidder's app, so tickets and bet belong to one account, and
            // the sign-in after the restart shows both balances.
            using var fan = new Fan(server, bidder.App, await server.Enter(RoomId.Match, bidder.App));
            await fan.Bet(GameRuleType.RuleType_MatchOdds, 1, 1000);
            Assert.Equal((0.8, 9000), ((await bidder.Holdings()).Cash, await fan.Coins()));
        }

        var changes = new Dictionary<string, string> { ["football:minutesApart"] = minutesApart, ["draws:pauseSeconds"] = pause };
        await using (var server = await TestServer.Start(changes, folder))
        {
            var app = await server.SignInMember();
            // The coins are 10,000 in both cases, as the bet of 1000 is returned each time. The
            // 0.2 paid for two tickets comes back only in the first case, which is why it has one
            // message more.
            Assert.Equal((cash, 10_000), (app.User.money, app.User.coin));
            Assert.Equal(messages, (await app.Get<ResponseModelOfBadgeModel>(RequestPaths.GetNoticeBadgeUrl)).data!.messageNum);
        }
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task A_chest_is_never_shut_for_longer_than_its_wait_and_opens_no_sooner_when_the_clock_is_set_back_and_forth()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        var opened = (await app.Get<ResponseModelOfLuckDrawResponse>(RequestPaths.GetTreasureBoxLuckDrawUrl,
            ("boxType", (int)BoxType.General), ("boxOpenType", (int)BoxOpenType.BoxTime))).data!;
        // The wait is taken from the server's own reply, so the test holds for other settings of
        // it.
        var wait = opened.nextLuckDrawTime - server.Time.GetUtcNow().ToUnixTimeSeconds();
        var start = server.Time.GetUtcNow();

        server.Time.AdjustTime(start.AddHours(-9));
        // Without a cap, nine hours would be added to what is left.
        Assert.Equal(wait, await Left());
        server.Time.AdjustTime(start);
        // Back at the start, half the wait is left: the detour has neither opened the chest nor
        // begun a full wait again.
        Assert.Equal(wait / 2, await Left());
        server.Time.AdjustTime(start.AddHours(-9));
        Assert.Equal(wait, await Left());
        server.Time.Advance(TimeSpan.FromSeconds(wait));
        Assert.Equal(0, await Left());

        async Task<long> Left()
        {
            var boxes = (await app.Get<ResponseModelOfTreasureBoxResponse>(RequestPaths.GetTreasureBoxLuckDrawInfoUrl)).data!;
            return boxes.ordinaryBox!.nextLuckDrawTime - server.Time.GetUtcNow().ToUnixTimeSeconds();
        }
    }

    /// <summary>So nobody gets a day's gifts twice, or loses his streak, when he first starts this version.</summary>
    [Theory]
    [InlineData("America/New_York", 1)] // It is still the evening before there,
    [InlineData("Pacific/Auckland", 20)] // and the next day has begun here.
    [InlineData("Asia/Kolkata", 12)]
    [InlineData("America/Havana", 12)] // Some change their clocks around midnight.
    [InlineData("Africa/Cairo", 12)]
    public void A_saved_game_that_counted_UTC_days_goes_on_with_its_day_until_the_players_midnight(string zone, int hour)
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-clock-").FullName;
        var time = new FakeTimeProvider(new(2026, 3, 6, hour, 0, 0, TimeSpan.Zero));
        time.SetLocalTimeZone(TimeZoneInfo.FindSystemTimeZoneById(zone));
        using (var database = new Database(Path.Combine(folder, "server.db")))
        {
            var clock = new Clock(time, database);
            database.Migrate("Clock", Clock.Tables);
            clock.Load();
            // Starts from the UTC day number, as the older count did, and goes through every local
            // day until 2027, so it meets the zone's clock changes with their shorter and longer
            // days.
            for (var day = clock.Now / Clock.Day; time.GetUtcNow().Year == 2026; day++)
            {
                clock.NoteNow();
                Assert.Equal(day, clock.Today);
                // EndOfDay is the last second that still belongs to the day: the number must not
                // have changed there, and one second later is Midnight.
                time.SetUtcNow(DateTimeOffset.FromUnixTimeSeconds(clock.EndOfDay));
                Assert.Equal((day, 23, 59), (clock.Today, time.GetLocalNow().Hour, time.GetLocalNow().Minute));
                time.Advance(TimeSpan.FromSeconds(1));
                Assert.Equal(clock.Now, clock.Midnight);
            }
        }
        Directory.Delete(folder, true);
    }
}
