/*
 * Follows server addresses and stored answers through their whole life: built in, replaced by the
 * configuration, written to the preferences and read back at a later start. Calling
 * InitailedHttpServerUrl again plays the part of a new start for the addresses, while Restart and
 * Forget do so for the answers. The state under test is static, so the order of the steps within a
 * test matters.
 */
namespace Game.Tests.Net;

/// <summary>Which servers the app talks to, and which answers it keeps for the next start.</summary>
public sealed class AddressTests : NetWorld
{
    /// <summary>
    /// The two versions differ in host, ports and in the key that the match host is stored under.
    /// The space at the end of the local key belongs to it; without it the lookup finds nothing.
    /// </summary>
    [Theory]
    [InlineData(true, "rooms.brenlo.example", new[] { 5111, 5121, 5131, 5152, 5161, 6131, 6141, 6151 }, "socket_match",
        "https://trading.brenlo.example/v1")]
    [InlineData(false, "127.0.0.1", new[] { 5011, 5021, 5031, 5052, 5061, 6031, 6041, 6051 }, "socket_match_Local ",
        "http://127.0.0.1:5081/v1")]
    public void The_first_start_keeps_the_addresses_of_its_own_version(bool isForStores, string host, int[] ports, string matchKey,
        string trading)
    {
        Answers["GetIsProVersion"] = isForStores;
        HttpProtocolUrls.InitailedHttpServerUrl();

        Assert.Equal(ports, Rooms.Select(static room => room.port));
        Assert.All(Rooms, room => Assert.Equal(host, room.host));
        Assert.Equal($$"""{"host":"{{host}}","port":{{ports[0]}}}""", PlayerPrefsManager.GetString(matchKey, ""));
        Assert.Equal(trading, HttpProtocolUrls.PreServeTraderHostUrl);

        // The first version has stored its addresses by now, and the other one must not pick them
        // up.
        Answers["GetIsProVersion"] = !isForStores;
        HttpProtocolUrls.InitailedHttpServerUrl();
        Assert.NotEqual(trading, HttpProtocolUrls.PreServeTraderHostUrl);
    }

    [Fact]
    public void What_the_configuration_names_replaces_the_known_for_good_and_what_it_lacks_stays()
    {
        HttpProtocolUrls.InitailedHttpServerUrl();
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.MatchSocketKey_Local, "damaged");
        // A failed request comes first and must leave all the addresses as they are.
        ConfigMuduleManager.ResponseGetServerConfigure(null, new HttpErrorResponse());
        // An empty trading address counts as missing. The treasure host has a port but no host, so
        // it is passed over as a whole: 5061 stays and is not mixed with port 2.
        const string Hosts =
            """{"data":{"infoHost":"http://new/v1","tradeHost":"","sicBoHost":{"host":"new","port":1},"treasureHost":{"port":2}}}""";
        ConfigMuduleManager.ResponseGetServerConfigure(SerializeManager.DeserializeObject<ResponseModelOfConfigHosts>(Hosts), null);

        // The first round checks what the answer changed in memory, the second what a new start
        // reads from the preferences.
        for (var start = 0; start < 2; start++)
        {
            Assert.Equal(("http://new/v1", "http://127.0.0.1:5081/v1"),
                (HttpProtocolUrls.PreServeInforHostUrl, HttpProtocolUrls.PreServeTraderHostUrl));
            Assert.Equal(("127.0.0.1", 5011), (ConfigDataMgr.matchHost.host, ConfigDataMgr.matchHost.port));
            Assert.Equal(("new", 1), (ConfigDataMgr.sicBoHost.host, ConfigDataMgr.sicBoHost.port));
            Assert.Equal(("127.0.0.1", 5061), (ConfigDataMgr.treasureHost.host, ConfigDataMgr.treasureHost.port));
            HttpProtocolUrls.InitailedHttpServerUrl();
        }
    }

    [Fact]
    public void The_real_server_names_itself()
    {
        Assert.NotNull(Server);
        var ports = Rooms.Select(static room => room.port).ToList();
        var trading = HttpProtocolUrls.PreServeTraderHostUrl;
        var old = new SocketHost("old", 1);
        // Puts wrong addresses in place first, so that the right ones can only have come from the
        // server's answer. The three hosts not named here keep theirs throughout.
        ConfigMuduleManager.ResponseGetServerConfigure(new()
        {
            data = new()
            {
                tradeHost = "http://old/v1",
                matchHost = old,
                infoServerHost = old,
                simulateCupHost = old,
                sicBoHost = old,
                treasureHost = old,
            },
        }, null);

        ConfigMuduleManager.RequestGetServerConfigure();
        Pass(0.1);

        Assert.Equal(ports, Rooms.Select(static room => room.port));
        Assert.Equal(trading, HttpProtocolUrls.PreServeTraderHostUrl);
    }

    [Fact]
    public void Answers_are_there_again_at_the_next_start()
    {
        AppNetResponseCacheManager.Forget();
        Assert.Null(AppNetResponseCacheManager.GetCache_LoginTipsResponse(out var isThere));
        Assert.False(isThere);
        // The parts of a tuple are worked out from left to right, so isThere already holds what
        // this call has set. It tells a stored 0 from nothing stored.
        Assert.Equal((0, false), (AppNetResponseCacheManager.GetCache_Gobit(out isThere), isThere));
        Assert.Equal(-1, AppNetResponseCacheManager.GetNextShowStartUpIndex());

        // 150 has to come back as 1.5 after storing and reading too; dividing by 100 once more on
        // the way would give 0.015.
        var tips = SerializeManager.DeserializeObject<LoginTipsResponse>("""{"bindPaypalItem":{"ItemId":3,"ItemNum":150}}""")!;
        AppNetResponseCacheManager.Update_LoginTipsResponse(tips);
        AppNetResponseCacheManager.Update_OauthResponseModel(new OauthResponseModel { uid = 7 });
        AppNetResponseCacheManager.Update_GoBit(8);
        AppNetResponseCacheManager.Update_StartupAdert([new() { id = 1 }, new() { id = 2 }, new() { id = 3 }]);
        Assert.Equal(0, AppNetResponseCacheManager.GetNextShowStartUpIndex());
        AppNetResponseCacheManager.LastPlayIndex = 2;
        // The removal must not reach the stored list: after the restart all three adverts are
        // expected again.
        AppNetResponseCacheManager.RemoveLocationAdvert_StartUp(AppNetResponseCacheManager._StartUpVideoAdmodes[0]);
        Restart();
        // Drops what is held in memory but not what is stored, so the reads below have to go to
        // the preferences.
        AppNetResponseCacheManager.Forget();

        Assert.Equal(1.5, AppNetResponseCacheManager.GetCache_LoginTipsResponse(out isThere)!.bindPaypalItem!.ItemNum);
        Assert.Equal(7, AppNetResponseCacheManager.GetCache_OauthResponseModel(out isThere)!.uid);
        Assert.Equal((8, true), (AppNetResponseCacheManager.GetCache_Gobit(out isThere), isThere));
        Assert.Equal([1, 2, 3], AppNetResponseCacheManager.GetCache_StartupAdvert(out isThere).Select(static advert => advert.id));
        // Expected is 0 and not 3, though LastPlayIndex was set to 2, the last of the three.
        Assert.Equal(0, AppNetResponseCacheManager.GetNextShowStartUpIndex());
        // Leaves no answers in the static cache for the tests that follow.
        AppNetResponseCacheManager.Forget();
    }

    /// <summary>
    /// Reads the current hosts anew at each use. The order is that of the ports in the first test,
    /// with the match host first.
    /// </summary>
    private static SocketHost[] Rooms =>
    [
        ConfigDataMgr.matchHost, ConfigDataMgr.infoServerHost, ConfigDataMgr.simulateCupHost, ConfigDataMgr.sicBoHost,
        ConfigDataMgr.treasureHost, ConfigDataMgr.simulateNFLlHost, ConfigDataMgr.simulateMLBlHost, ConfigDataMgr.simulateNBAHost,
    ];
}
