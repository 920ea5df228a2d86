/*
 * Follows the app from its first requests to the home page, and checks sign-in, time online, the
 * version check and the files the server offers. Each test starts a server of its own, sends
 * requests through one or more test apps and steers the server by its clock or its control
 * commands. The page test works as a small crawler that starts from known pages and fetches what
 * they refer to. Its links are found by the regular expression at the end of the class.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Text.RegularExpressions;

namespace Server.Tests.Home;

public partial class StartTests
{
    /// <summary>
    /// The requests run in the order of an app's start. Host addresses, login tips, version and
    /// adverts are asked for before the sign-in, so they must be answered without an account.
    /// </summary>
    [Fact]
    public async Task A_new_guest_reaches_the_home_page()
    {
        await using var server = await TestServer.Start();
        var app = server.App();

        var hosts = (await app.Get<ResponseModelOfConfigHosts>(RequestPaths.ServerAddressConfigureUrl)).data!;
        var tips = (await app.Get<ResponseModelOfLoginTipsResponse>(RequestPaths.GetLoginTipsUrl)).data!;
        var version = (await app.Get<ResponseModelOfCommonVersionInfo>(
            RequestPaths.GetCommonVersionUrl, ("packetVersion", ""), ("packetMd5", ""))).data!;
        await app.Get<ResponseModelOfListOfAdvertResponseModel>(RequestPaths.GetAdvertUrl, ("location", 1));
        var user = await app.SignIn();
        var index = (await app.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl, ("iap", 1), ("forUnity", 1))).data!;
        await app.Get<ResponseModelOfBadgeModel>(RequestPaths.GetNoticeBadgeUrl);
        var wins = (await app.Get<ResponseModelOfBall5AwardResponse>(RequestPaths.GetNoticeAwardUrl)).data!;
        var wallet = (await app.Get<ResponseModelOfWalletResponse>(RequestPaths.GetMyWalletUrl)).data!;
        var codes = (await app.Get<ResponseModelOfListOfShareQRCodeResponse>(RequestPaths.GetShareQRCodeUrl, ("forUnity", 1))).data;
        var countries = (await app.Get<ResponseModelOfListOfCountryCodeModelcs>(RequestPaths.GetCommonCountryCodeUrl)).data!;

        Assert.Equal(server.Game.Addresses.Bases[HostRole.Payment], hosts.partyHost);
        Assert.True(hosts.sicBoHost.IsEqual(server.Game.Addresses.Rooms[RoomId.SicBo]));
        Assert.Contains(LoginType.LOGIN_TYPE_Google, tips.loginTypes!);
        // Bit 2 of goBit marks review mode, as the review test below shows by switching it on. A
        // value of 1 or 4 passes here, while 2, 3 and 0 fail.
        Assert.True((version.goBit & 2) == 0 && version.goBit != 0, "The app would start in review mode.");
        Assert.Equal("1.0.0", version.forceVersion);
        // The balance equals the registration gift, so the 10,000 coins are granted once and not
        // added to another sum. Other tests calculate from this starting balance.
        Assert.Equal((1, 10000d, 10000d), (user.newUser, user.coin, user.newRegisterItems![0].ItemNum));
        Assert.Equal("Football", index.gameTypes[0].topGames![0].name);
        Assert.Empty(wins.matchAwards);
        Assert.Equal(1, wallet.money);
        Assert.Equal(2, codes.Count);
        Assert.Equal(("United States", "1"), (countries[0].country, countries[0].code));
    }

    [Fact]
    public async Task The_same_guest_comes_back_only_on_his_own_device()
    {
        await using var server = await TestServer.Start();
        var first = await server.SignIn("phone");
        var again = server.App("phone");
        var stranger = server.App("other phone");

        // Both apps name the same uid and differ in their device. The one on the same phone gets
        // the account back, and the other gets an account with a different uid.
        var mine = await again.SignIn(first.User.uid);
        var his = await stranger.SignIn(first.User.uid);

        Assert.Equal(first.User.uid, mine.uid);
        Assert.NotEqual(first.User.uid, his.uid);
        // The later sign-ins have not replaced the first app's token.
        var still = (await first.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!;
        Assert.Equal(first.User.token!.tokenValue, still.token!.tokenValue);
        // Logging out ends the one token that is passed along. The first app is then refused with
        // 401, while the second app on the same phone and account keeps its session.
        await first.Get<ResponseEmpty>(RequestPaths.LogoutOauthUrl, ("tokenType", 2), ("token", first.User.token.tokenValue!));
        Assert.Equal(401, (await TestApp.Refused(first.MakeGet(RequestPaths.GetTokenUrl))).Error.code);
        Assert.Equal(mine.uid, (await again.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!.uid);
    }

    [Fact]
    public async Task Time_online_earns_rewards_but_never_runs_ahead_of_the_clock()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        async Task<CommonIndexModel> Index() => (await app.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl)).data!;

        // A new player is 60 seconds away from the first reward for time online.
        Assert.Equal(60, (await Index()).OnlineReceiveTime);
        server.Time.Advance(TimeSpan.FromSeconds(60));
        await app.Post<ResponseEmpty>(RequestPaths.PostCommonAccessLogUrl, ("time", 60));
        var earned = await Index();
        // The five reports claim 15,010 seconds together while the clock stands still. The total
        // may rise to 70 at most, so what counts is bounded by the time that has really passed.
        for (var seconds = 3000; seconds < 3005; seconds++)
            await app.Post<ResponseEmpty>(RequestPaths.PostCommonAccessLogUrl, ("time", seconds));
        var greedy = await Index();

        Assert.Equal((60, 2, 0), (earned.onlineTime, earned.onlineReward, earned.OnlineReceiveTime)); // one beside the day's free spin
        Assert.InRange(greedy.onlineTime, 60, 70);
        // Time online is counted per day and starts again at zero.
        server.Time.Advance(TimeSpan.FromDays(1));
        Assert.Equal(0, (await Index()).onlineTime);
    }

    [Fact]
    public async Task Review_and_upgrade_reach_the_app_by_its_version_check()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        async Task<CommonVersionInfo> Version() =>
            (await app.Get<ResponseModelOfCommonVersionInfo>(RequestPaths.GetCommonVersionUrl)).data!;

        server.Game.Controls.Run("review", "on");
        Assert.NotEqual(0, (await Version()).goBit & 2);
        // The games of all tabs are joined into one list, from both thirdGames and moreGames, so
        // that the slot game cannot remain in either of them during review.
        var tabs = (await app.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl)).data!.gameTypes;
        var games = tabs.SelectMany(static tab => tab.thirdGames!.Concat(tab.moreGames!));
        Assert.DoesNotContain(GameId.Slot, games.Select(static game => game.gameId));
        // During an upgrade the index is refused with status 505, but the version check must still
        // answer, since it carries the version that the app is forced to move to.
        server.Game.Controls.Run("upgrade", "on");
        Assert.Equal((HttpStatusCode)505, (await TestApp.Refused(app.MakeGet(RequestPaths.GetCommonIndexUrl))).Status);
        server.Time.Advance(TimeSpan.FromSeconds(1));
        Assert.NotEqual("1.0.0", (await Version()).forceVersion);
    }

    [Fact]
    public async Task Pages_for_the_browser_are_there_in_every_language_with_all_that_they_show_and_lead_to()
    {
        await using var server = await TestServer.Start();
        var start = new Uri(server.Game.Addresses.Files);
        var open = new Queue<Uri>();
        // Three languages and five pages give fifteen starting addresses. A page missing in one
        // language fails the test when its turn comes.
        foreach (var language in new[] { "en_us", "zh_cn", "zh_hk" })
            foreach (var page in new[] { "protocol/terms", "protocol/privacy", "invite", "app", "apps" })
                open.Enqueue(new Uri(start, $"html/{page}_{language}.htm"));

        // The set begins with the starting pages, so a link back to one of them does not queue it
        // again. Each address is fetched once, which is what ends the loop when pages link to each
        // other in circles.
        var seen = new HashSet<Uri>(open);
        while (open.TryDequeue(out var address))
        {
            // A link to another host fails the test before anything is requested from it.
            Assert.Equal(start.Authority, address.Authority);
            var reply = await TestApp.Send(new(HttpMethod.Get, address));
            Assert.True(reply.IsSuccessStatusCode, $"{address}: {reply.StatusCode}");
            // Files outside /html/ are fetched but not searched for further links. A match ends
            // before a "#": href="terms.htm#top" yields terms.htm, and href="#top" yields nothing.
            // A relative address is resolved against the file in which it stands.
            if (address.AbsolutePath.StartsWith("/html/", StringComparison.Ordinal))
                foreach (Match part in Parts().Matches(await reply.Content.ReadAsStringAsync()))
                    if (new Uri(address, part.Value) is var next && seen.Add(next))
                        open.Enqueue(next);
        }
        // Neither file is a starting address, so finding them here proves that the search followed
        // links beyond the first pages.
        Assert.Contains(new Uri(start, "fonts/OpenSans_SemiCondensed-ExtraBold.ttf"), seen);
        Assert.Contains(new Uri(start, "sprites/icons/trophy.svg"), seen);

        var app = await server.SignIn();
        app.Language = "zh-CN";
        var version = (await app.Get<ResponseModelOfCommonVersionInfo>(RequestPaths.GetCommonVersionUrl)).data!;
        Assert.EndsWith("/html/app_zh_cn.htm", version.url);
    }

    [Theory]
    [InlineData("items/Coin.png", "image/png")]
    [InlineData("html/protocol/terms_en_us.htm", "text/html")]
    public async Task Files_answer_with_exact_lengths_and_in_parts(string path, string type)
    {
        await using var server = await TestServer.Start();
        var address = $"{server.Game.Addresses.Files}/{path}";

        var head = await TestApp.Send(new(HttpMethod.Head, address));
        var whole = await (await TestApp.Send(new(HttpMethod.Get, address))).Content.ReadAsByteArrayAsync();
        // The range header includes both ends, so 10 to 19 asks for ten bytes. The C# range below
        // excludes its end and therefore reads 10..20 for the same bytes.
        var part = await TestApp.Send(new(HttpMethod.Get, address) { Headers = { Range = new RangeHeaderValue(10, 19) } });

        Assert.Equal(type, head.Content.Headers.ContentType!.MediaType);
        Assert.Equal(whole.Length, head.Content.Headers.ContentLength);
        Assert.Equal(HttpStatusCode.PartialContent, part.StatusCode);
        Assert.Equal(whole[10..20], await part.Content.ReadAsByteArrayAsync());
        // The code %2e stands for a dot, so this path points above the folder of served files and
        // must be answered as not found.
        var outside = $"{server.Game.Addresses.Files}/%2e%2e/Localization/CountryCode.json";
        Assert.Equal(HttpStatusCode.NotFound, (await TestApp.Send(new(HttpMethod.Get, outside))).StatusCode);
    }

    /// <summary>Addresses in pages, style sheets and drawings; those within the same page begin with "#".</summary>
    [GeneratedRegex("""(?<=( href=| src=| data=)")[^"#]+|(?<=url\()[^)#]+""")]
    private static partial Regex Parts();
}
