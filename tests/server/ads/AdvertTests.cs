/*
 * Checks what a server pays and shows for advert videos by sending it requests as an app would,
 * while the test moves the server's clock. Each test starts a server of its own and compares
 * replies at chosen seconds, so the order of requests and clock moves is part of what is checked.
 * Local functions send a request and reduce its reply to a balance or a count, and the two static
 * helpers at the end do the same for draws and advert lists.
 */
using System.Net.Http.Json;
using Qel.Protocol.Json;

namespace Server.Tests.Ads;

public class AdvertTests
{
    private const int Slots = 11, Back = 225;

    /// <summary>
    /// The number of the last video reported. A new video raises it and a repeat sends it
    /// unchanged; xunit makes a new instance for each test, so it begins at 0.
    /// </summary>
    private long order;

    [Fact]
    public async Task Videos_pay_within_their_counts_and_waits_and_a_request_sent_again_pays_once()
    {
        await using var server = await TestServer.Start(new() { ["videos:store:perDay"] = "2" });
        var app = await server.SignIn();
        async Task<CommonIndexModel> Home() => (await app.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl)).data!;
        async Task<double?> Watch(WatchRewardType type, int afterSeconds, bool isAgain = false)
        {
            // The clock moves before the request, so afterSeconds is the gap since the previous
            // call, even if that one was refused.
            server.Time.Advance(TimeSpan.FromSeconds(afterSeconds));
            var number = isAgain ? order : ++order;
            var video = app.MakePost(RequestPaths.GetAfterWatchUrl, ("type", (int)type), ("itemId", 0), ("order", number));
            var reply = await TestApp.Send(video);
            // The body is read whatever the status, and a reply without data gives null, which is
            // how a refusal shows below.
            return (await reply.Content.ReadFromJsonAsync<ResponseModelOfAfterWatchResponse>(ProtocolJson.Options))!.data?.memberInfo!.coin;
        }

        Assert.Equal(10800, await Watch(WatchRewardType.HomeReward, 0));
        Assert.Equal(10800, await Watch(WatchRewardType.HomeReward, 11, isAgain: true));
        Assert.Null(await Watch(WatchRewardType.HomeReward, 9));
        var home = await Home();
        // The clock stands 11 + 9 = 20 seconds after the paid video, so 160 seconds left make a
        // wait of 180: neither the repeat nor the refused video began it anew.
        Assert.Equal((9, 160, 2), ((int)home.HomeWatchAdvertCount, home.HomeWatchNextSeconds, home.watchCount));

        // The store's videos and those for a player who is short of coins share one count, and no video is over in a second.
        Assert.Equal(11800, await Watch(WatchRewardType.ShopAddCoin, 0));
        Assert.Null(await Watch(WatchRewardType.Reward, 1));
        Assert.Equal(12300, await Watch(WatchRewardType.Reward, 5));
        // One store video (1000) and one for a short player (500) have used up the two a day set
        // above, so five minutes more do not help either kind.
        Assert.Null(await Watch(WatchRewardType.ShopAddCoin, 300));
        Assert.Null(await Watch(WatchRewardType.Reward, 300));
        Assert.Equal(13300, await Watch(WatchRewardType.ShopAddCoin, 86400));
    }

    [Fact]
    public async Task Videos_are_drawn_seldom_at_calm_places_and_never_for_a_newcomer()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        async Task<int> Drawn(int place, int presses, int secondsApart)
        {
            var drawn = 0;
            // The clock also moves after the last press, so 40 presses at 30 seconds take 20
            // minutes.
            for (var press = 0; press < presses; press++, server.Time.Advance(TimeSpan.FromSeconds(secondsApart)))
                drawn += await Draw(app, place) > 0 ? 1 : 0;
            return drawn;
        }

        Assert.Equal(0, await Draw(server.App(), Slots));
        await Adverts(app, AdvertLocation.HomeTrigger);
        Assert.Equal(0, await Drawn(Slots, 40, 30));
        server.Time.Advance(TimeSpan.FromDays(1));
        Assert.Equal(0, await Drawn(Back, 40, 30));
        // The same 40 presses that drew nothing on the first day now draw two. Squeezed into 40
        // seconds they draw none, and 100 presses over 50 minutes draw only one more.
        Assert.Equal(2, await Drawn(Slots, 40, 30));
        Assert.Equal(0, await Drawn(Slots, 40, 1));
        Assert.Equal(1, await Drawn(Slots, 100, 30));
    }

    [Fact]
    public async Task A_drawn_video_pays_its_own_player_once_when_it_can_be_over()
    {
        await using var server = await TestServer.Start();
        var (app, stranger) = (await server.SignIn(), await server.SignIn());
        // Forty presses at this place drew nothing in the test above, so the control has to run
        // before the draw that supplies the record.
        server.Game.Controls.Run("advert", "draw");
        var record = await Draw(app, Back);
        async Task<int> Prizes(TestApp of)
        {
            var reply = await of.Post<ResponseModelOfAdvertReceiveResponse>(RequestPaths.GetAdvertReceiveUrl, ("recordId", record));
            return reply.data!.memberInfo!.items!.Count;
        }

        Assert.Equal(0, await Prizes(app));
        server.Time.Advance(TimeSpan.FromSeconds(5));
        // The tuple is evaluated from left to right: the stranger asks first with the same record,
        // gets nothing, and does not use up the owner's prize.
        Assert.Equal((0, 1), (await Prizes(stranger), await Prizes(app)));
        server.Time.Advance(TimeSpan.FromSeconds(5));
        Assert.Equal(0, await Prizes(app));
    }

    [Fact]
    public async Task Adverts_that_interrupt_spare_newcomers_and_every_picture_and_video_is_there()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        AdvertLocation[] interrupting =
            [AdvertLocation.StartUp, AdvertLocation.HomeAlert, AdvertLocation.GuestAdvert, AdvertLocation.UIRankingPage];
        foreach (var location in interrupting)
            Assert.Empty((await Adverts(app, location)).Concat(await Adverts(server.App(), location)));
        Assert.Equal((4, 0), await VideosOnTheWay());

        server.Time.Advance(TimeSpan.FromDays(1));
        Assert.Equal((0, 1), await VideosOnTheWay());
        foreach (var location in Enum.GetValues<AdvertLocation>().Where(static location => location > 0))
        {
            var adverts = await Adverts(app, location);
            // Only the interrupting places must have an advert after the first day; the others may
            // be empty.
            Assert.True(adverts.Count > 0 || !interrupting.Contains(location));
            foreach (var advert in adverts.Where(static advert => advert.adUrl != ""))
                Assert.True((await TestApp.Send(new(HttpMethod.Head, advert.adUrl))).Content.Headers.ContentLength > 1024, advert.adUrl);
        }

        server.Time.Advance(TimeSpan.FromHours(23));
        // The loop above fetched this place's advert, which starts its pause: nothing after 23
        // hours, one again after 24.
        Assert.Empty(await Adverts(app, AdvertLocation.HomeAlert));
        server.Time.Advance(TimeSpan.FromHours(1));
        Assert.Single(await Adverts(app, AdvertLocation.HomeAlert));

        // Whether the app leaves them out before a prize, and plays them before a withdrawal.
        async Task<(long, int)> VideosOnTheWay() => (
            (await app.Get<ResponseModelOfCommonVersionInfo>(RequestPaths.GetCommonVersionUrl)).data!.goBitEx,
            (await app.Get<ResponseModelOfWithdrawListResponse>(RequestPaths.GetNewWithdrawAccountUrl)).data!.withdrawAdSwitch);
    }

    private static async Task<long> Draw(TestApp app, int place) =>
        (await app.Get<ResponseModelOfAdvertDrawResponse>(RequestPaths.GetAdvertDrawUrl, ("location", place))).data!.recordId;

    private static async Task<List<AdvertResponseModel>> Adverts(TestApp app, AdvertLocation location) =>
        (await app.Get<ResponseModelOfListOfAdvertResponseModel>(RequestPaths.GetAdvertUrl, ("location", (int)location))).data!;
}
