using Server.Tests.Draws;
using Server.Tests.Store;

namespace Server.Tests;

/// <summary>A computer's clock that ran days ahead, and is set right while the game goes on.</summary>
public class ClockTests
{
    private const int VoucherPack = 21;

    [Fact]
    public async Task What_a_day_or_a_wait_allows_is_there_again_when_the_clock_is_set_back()
    {
        await using var server = await TestServer.Start(new() { ["exchange:wrongCodesPerHour"] = "1" });
        var start = server.Time.GetUtcNow();
        var videos = 0;
        server.Time.Advance(TimeSpan.FromDays(3));
        var app = await server.SignInMember();
        server.Run("cash", "100000");
        await app.Post<ResponseEmpty>(RequestPaths.SetWithdrawAccountUrl, ("account", "mira@example.org"), ("type", 1));

        await UseUp();
        server.Time.AdjustTime(start);
        await UseUp();

        // Each is taken as often as it is offered, and refused once more.
        async Task UseUp()
        {
            await Take(app.MakePost, RequestPaths.GetAfterWatchUrl, 1, ("type", WatchRewardType.HomeReward));
            server.Time.Advance(TimeSpan.FromMinutes(1));
            await Take(app.MakeGet, RequestPaths.GetTreasureBoxLuckDrawUrl, 1,
                ("boxType", BoxType.General), ("boxOpenType", BoxOpenType.BoxTime));
            await Take(app.MakePost, RequestPaths.GetExchangeCodeUrl, 1, ("code", "nonsense"));
            await Take(app.MakePost, RequestPaths.WithdrawUrl, 3, ("accountId", 1), ("amount", 10));
            await Take(app.MakePost, RequestPaths.WithdrawVoucherUrl, 3, ("amount", 10), ("ratio", 120));
        }

        async Task Take(
            Func<RequestPath, (string, object)[], HttpRequestMessage> make, RequestPath path, int times, params (string, object)[] fields)
        {
            for (var time = 0; time <= times; time++)
            {
                var reply = await TestApp.Send(make(path, [.. fields, ("order", ++videos)]));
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
        foreach (var (path, times, fields) in limited)
            for (var time = 0; time < times; time++)
                Assert.True((await TestApp.Send(app.MakePost(path, fields))).IsSuccessStatusCode);
        (string, object)[] freeChest = [("boxType", BoxType.General), ("boxOpenType", BoxOpenType.BoxTime)];
        Assert.True((await TestApp.Send(app.MakeGet(RequestPaths.GetTreasureBoxLuckDrawUrl, freeChest))).IsSuccessStatusCode);
        for (var pack = 0; pack < 2; pack++)
        {
            var order = (await Till.Order(app, VoucherPack)).data!;
            await Till.Confirm(app, order.rechargeNo!, Till.Receipt(order.identifier!, order.rechargeNo!));
        }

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

        for (var turn = 0; turn < 2; turn++)
        {
            using (var late = await Bidder.Enter(server))
                Assert.Equal(1, (await late.Holdings()).Cash);
            server.Time.AdjustTime(start);
            using (var early = await Bidder.Enter(server))
                Assert.Equal(400, (await early.Buy()).RetCode);
            server.Time.Advance(TimeSpan.FromHours(1));
        }
    }
}
