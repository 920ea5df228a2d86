/*
 * Runs the check-in calendar against a test server whose clock the tests move: the run of days,
 * the repair of a gap, the gifts, the reserved gift and the reminder. Sign serves both for
 * checking in and for claiming a gift. Results depend on the order of requests and clock moves, as
 * hours and balances add up within a test.
 */
using Server.Tests.Lottery;

namespace Server.Tests.Tasks;

public sealed class DailyTests
{
    /// <summary>
    /// A day of 0 sends combo 0 and checks in; a positive day sends combo 1 and asks for that day's
    /// gift.
    /// </summary>
    private static async Task<SignResponseInfo> Sign(TestApp app, int day = 0) =>
        (await app.Get<ResponseModelOfSignResponseModel>(
            RequestPaths.UserSignUrl, ("url", ""), ("combo", Math.Sign(day)), ("day", day))).data!;

    [Theory]
    [InlineData("xxx", 3, 0, 0)]
    [InlineData("xxx.", 3, 0, 0)] // today is still open
    [InlineData("xxx..", 0, 1, 4)]
    [InlineData("xxx..x", 1, 2, 6)]
    [InlineData("xxx...x", 1, 0, 0)] // too long ago
    [InlineData("xxx.xx", 2, 0, 0)] // the chance has passed
    public async Task The_days_signed_in_make_the_run_and_the_offer_to_repair_it(string days, int run, int missed, int repaired)
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        foreach (var day in days)
        {
            // The clock moves before the check-in, so the last letter is today: "xxx..x" has two
            // missed days, and repairing them gives 3 + 2 + 1 = 6.
            server.Time.Advance(TimeSpan.FromDays(1));
            if (day == 'x')
                await Sign(app);
        }

        var info = (await app.Get<ResponseModelOfNewMissionListResponse>(RequestPaths.GetMissionUrl)).data!.signInfo!;
        var after = (await app.Get<ResponseModelOfSignResponseModel>(RequestPaths.UserReSignUrl, ("isWatch", 0))).data!;

        Assert.Equal((run, missed, repaired), (info.curComboDays, info.repairDays, info.repairComboDays));
        // Without an offer the repair is still answered: the run stays as it was and nothing is
        // charged. Two missed days cost 600 of the 10,000 coins.
        Assert.Equal((Math.Max(run, repaired), 0), (after.signInfo!.curComboDays, after.signInfo.repairDays));
        Assert.Equal(10_000 - 300 * missed, after.memberInfo!.coin);
    }

    [Fact]
    public async Task A_gift_is_paid_once_when_its_day_is_reached_and_waits_into_the_next_week()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        await Sign(app);
        Assert.Equal(400, (await TestApp.Refused(app.MakeGet(RequestPaths.UserSignUrl, ("combo", 1), ("day", 2)))).Error.code);
        for (var day = 1; day <= 7; day++)
        {
            // Round 7 asks for day 6 again, so that day 7 is still unclaimed when the run reaches
            // day 8.
            await Sign(app, Math.Min(day, 6));
            server.Time.Advance(TimeSpan.FromDays(1));
            await Sign(app);
        }

        Assert.Equal([7, 8, 9, 10, 11, 12, 13, 14], (await Sign(app)).signInfo!.missionList.Select(static gift => gift.signDay));
        var last = await Sign(app, 7);
        // The dollars are 1.00 from the start, 0.05 from day 3 and 0.25 from day 7.
        Assert.Equal((0.25, 1.30, 13_400), (last.gifts.Single().giftItemNum, last.memberInfo!.money, last.memberInfo.coin));
        var again = await Sign(app, 7);
        Assert.Equal((0, 13_400), (again.gifts.Count, again.memberInfo!.coin));
    }

    [Fact]
    public async Task A_day_pays_one_gift_also_when_a_gap_before_it_is_made_up_for()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        await Sign(app);
        server.Time.Advance(TimeSpan.FromDays(2));
        await Sign(app);
        Assert.Equal(10_200, (await Sign(app, 1)).memberInfo!.coin);

        // Watching costs no coins: the balance falls later only by the 200 that day 3 replaces.
        await app.Get<ResponseModelOfSignResponseModel>(RequestPaths.UserReSignUrl, ("isWatch", 1));

        // The day's five cents take the place of its 200 coins, once; the days before it pay theirs.
        var third = await Sign(app, 3);
        Assert.Equal((10_000, 1.05), (third.memberInfo!.coin, third.memberInfo.money));
        Assert.Equal("in place of 200 coins", third.gifts.Single().giftTitle);
        await Sign(app, 3);
        await Sign(app, 2);
        Assert.Equal((10_500, 1.05), await Sign(app, 1) is { memberInfo: var all } ? (all!.coin, all.money) : default);
    }

    [Fact]
    public async Task The_reserved_gift_is_paid_once_from_the_next_day_on()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        // The hours add up to 13, 15 and 39 after the reservation; the day turns between the first
        // two.
        async Task<int> TakeAfter(int hours)
        {
            server.Time.Advance(TimeSpan.FromHours(hours));
            var gift = await app.Get<ResponseModelOfReceivePrizeResponse>(RequestPaths.GetReceivePrizeUrl, ("subscribeId", 0));
            return app.Show(gift.data!).result;
        }

        await app.Get<ResponseModelOfUserSubscribeResponse>(RequestPaths.GetUserSubscribeUrl);

        Assert.Equal((0, 1, 0), (await TakeAfter(13), await TakeAfter(2), await TakeAfter(24)));
    }

    [Fact]
    public async Task The_reminder_comes_once_a_day_after_its_hour_to_whoever_has_not_checked_in()
    {
        await using var server = await TestServer.Start();
        server.Time.SetLocalTimeZone(TimeZoneInfo.FindSystemTimeZoneById("America/Havana")); // It is five in the morning.
        var app = await server.SignInMember();
        // The reminder's hour is four in the morning, local time, an hour before the start, so
        // today's has passed.
        await app.Get<ResponseEmpty>(RequestPaths.MissionSignNotice, ("time", server.Time.GetUtcNow().AddHours(-1).ToUnixTimeSeconds()));

        // After 22.9 hours it is 3:54, six minutes or 360 seconds before the hour; 0.2 hours more
        // make it 4:06.
        Assert.Equal((0, 0), (await MessagesAfter(0), await MessagesAfter(22.9)));
        Assert.Equal(360, (await Kiosk.Wins(app)).nextIn);
        Assert.Equal((1, 1), (await MessagesAfter(0.2), await MessagesAfter(5)));
        server.Time.Advance(TimeSpan.FromHours(16)); // to the next day
        await Sign(app); // That takes back what he hasn't read.
        Assert.Equal((0, 1, 1), (await MessagesAfter(12), await MessagesAfter(24), await MessagesAfter(24)));
        // From 13:06, 37.8 hours lead to 2:54 by elapsed time; the skipped hour makes that 3:54,
        // so 360 seconds are left again.
        await MessagesAfter(37.8); // Summer time has begun at midnight.
        Assert.Equal(360, (await Kiosk.Wins(app)).nextIn);

        async Task<int> MessagesAfter(double hours)
        {
            server.Time.Advance(TimeSpan.FromHours(hours));
            return (await app.Get<ResponseModelOfBadgeModel>(RequestPaths.GetNoticeBadgeUrl)).data!.messageNum;
        }
    }
}
