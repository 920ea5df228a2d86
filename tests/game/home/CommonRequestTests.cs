using Engine.Tests;
using Game.Tests.Net;

namespace Game.Tests.Home;

public sealed class CommonRequestTests : NetWorld
{
    [Fact]
    public void The_servers_tell_what_all_features_share()
    {
        SignIn();
        CommonMuduleManager.RequestGetCommonVersion(2);
        Pass(0.2);
        var index = 0;
        EventTrigger.RegisterMessageHandler<CommonIndexModel>((int)UIEventUsage.ResponseGetCommonIndex,
            (_, sent) => index = sent.gameTypes.Count);
        CommonMuduleManager.RequestGetCommonIndex("1", false);
        CommonMuduleManager.RequestGetLoginTips(false);
        CommonMuduleManager.RequestGetCommonTime();
        CommonMuduleManager.RequestGetCountryCodes();
        CommonMuduleManager.RequestGetShareQRCode();
        Pass(0.2);

        Assert.Equal(3, index);
        Assert.NotNull(CommonDataMgr.loginTipsResponseInfo);
        Assert.Equal(0, CommonDataMgr.mServerTimeDifference);
        Assert.Equal("1", CommonDataMgr.GetCountryCode(CommonDataMgr.mAllCountryCodes.Find(static country =>
            country.code == "1")!.country!));
        Assert.NotNull(CommonDataMgr.SetShareImageQRCode(0));
        Assert.False(CommonDataMgr.IsVerify());
        Assert.All(Enum.GetValues<GameId>()
            .Where(static game => game is not (GameId.None or GameId.H5Game or GameId.Horse or GameId.VirtualInplay or GameId.Dice)),
            static game => Assert.True(CommonDataMgr.CheckCommonIndexModelEntryState(game, true)));
    }

    [Fact]
    public void One_question_about_versions_is_on_its_way_and_every_answer_is_told()
    {
        var asked = new List<string>();
        var status = "200 OK";
        using var server = new LoopbackServer(request =>
        {
            asked.Add(request);
            return $"HTTP/1.1 {status}\nContent-Length: 40\n\n{{\"code\":200,\"data\":{{\"goBit\":8}}}}          ";
        });
        var told = 0;
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.ResponseGetAppVertion, _ => told++);
        HttpProtocolUrls.OnResponseGetConfigure(new() { infoHost = server.Url.TrimEnd('/') + "/v1" });
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastUpdateResourcesVersion, "7");

        CommonMuduleManager.RequestGetCommonVersion(2);
        CommonMuduleManager.RequestGetCommonVersion(2);
        Pass(0.1);
        Assert.Contains("packetVersion=7", Assert.Single(asked));
        Assert.Equal(VersionCheckState.Success, CommonMuduleManager.mVersionCheckState);

        // An older app over a newer one must not keep its resources.
        ApplicationManager.mAppVersion = "1.0.0";
        status = "500 Broken";
        CommonMuduleManager.RequestGetCommonVersion(2);
        Pass(0.1);
        Assert.Contains("packetMd5=&packetVersion=1.0.0", asked[1]);
        Assert.Equal(VersionCheckState.Fail, CommonMuduleManager.mVersionCheckState);
        Assert.NotNull(CommonDataMgr.mCommonVersionInfo);
        Assert.Equal(2, told);

        // The mask was about this player. The next one may be new, and is spared videos before his prizes.
        Assert.False(CommonDataMgr.IsDisableMyPrizeAdvert());
        PlayerEnd.Come();
        Assert.True(CommonDataMgr.IsDisableMyPrizeAdvert());
    }
}
