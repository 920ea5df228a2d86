/*
 * Drives picture adverts through the running app: the window that may pop up anywhere, the home
 * page's queue of windows, the full-screen window, a banner and the start-up pages. Each test
 * starts as a visitor who has just entered, because the base constructor has already begun the app
 * and tapped its way in. Adverts are either built by Picture and handed to the app, or come from
 * the server. Time moves only through Pass and the helpers built on it, so what is shown is looked
 * at after a chosen number of seconds.
 */
namespace Game.Tests.Ads;

public sealed class PictureAdvertTests : AdvertWorld
{
    private const string Anywhere = NameDefine.UIAnyWherePopwindowName, Alert = NameDefine.UIAdvertNormalTexturePopWindowName;

    [Fact]
    public void An_advert_that_pops_up_anywhere_waits_for_windows_and_blocks_and_keeps_its_interval_over_a_new_start()
    {
        // Adverts get a second to appear, so a window that is still missing afterwards was held
        // back and not merely late.
        void Offer()
        {
            UIAnyWherePopwinController.S_Instance.SetPopwindowContent([Picture(1, position: 0), Picture(1, position: 0)]);
            Pass(1);
        }

        // The two hindrances overlap on purpose. The block is set while the gift box is still
        // open, so once that closes only the block can keep the advert away, and lifting it is
        // enough to let the advert through without a new offer.
        UIFreeGiftBoxPopup.ShowGiftBoxPop("5.00");
        Offer();
        UIAnyWherePopwinController.S_Instance.BlockAnyWherePopwindowShow_Page(UIPageManager.CurUIBaseChangePage);
        UIPageManager.HidePopwindow(NameDefine.UIFreeGiftBoxPopupName);
        Pass(1);
        Assert.False(IsShown(Anywhere));
        UIAnyWherePopwinController.S_Instance.UnBlockAnyWherePopwindowShow_Page(UIPageManager.CurUIBaseChangePage);
        Pass(1);
        Assert.True(IsShown(Anywhere));

        // The new start wipes memory but keeps what is stored, so the refusal of the next offer
        // shows that the time of the last showing was stored. The 100 seconds passed afterwards
        // match the interval that Picture sets.
        BeginAgain();
        Offer();
        Assert.False(IsShown(Anywhere));
        Pass(100, 0.5);
        Offer();
        Assert.True(IsShown(Anywhere));
    }

    [Fact]
    public void The_home_page_shows_what_waits_in_order_and_drops_what_has_nothing_to_show()
    {
        List<AdvertResponseModel> alerts = [Picture(1), Picture(2)];
        // One download serves both alerts, since Picture gives them the same address.
        RealtimeImageDownloadHelper.PreDownloadTexturePro(alerts[0].adUrl, null);
        UIFreeGiftBoxPopup.ShowGiftBoxPop("5.00");
        Pass(1);
        OauthDataMgr.UserOauthInfor!.newRegisterItems = [new() { ItemId = BusiType.Coin, ItemNum = 5 }];
        SignIn(LoginType.LOGIN_TYPE_DEFAULT, OauthDataMgr.UserOauthInfor);
        Queue(HomeAutoPopWindoeWidgetUsage.NewUserReward, NameDefine.UIMultiplePrizeConfirmPageName);
        // This entry's picture was not fetched, so it has nothing to show. It must be skipped
        // without holding up the others or leaving the manager with an open window at the end.
        Queue(HomeAutoPopWindoeWidgetUsage.RegisterReward, NameDefine.UINewUserRegisterRecordPopupName,
            new AdvertResponseModel { adUrl = "http://brenlo.example/not-fetched.png" });
        // The alerts are saved last, yet the loop below expects them before the prize window, so
        // the order of arrival does not decide the order of showing.
        Store.SaveAdvertResponse(AdvertLocation.HomeAlert, new() { data = alerts }, null);
        Assert.False(IsShown(Alert));

        UIPageManager.HidePopwindow(NameDefine.UIFreeGiftBoxPopupName);
        foreach (var title in (string[])["1", "2"])
        {
            Pass(0.5);
            Assert.Equal((title, false), (TextOf("ContentImage"), IsShown(NameDefine.UIMultiplePrizeConfirmPageName)));
            Tap("SkipButton");
        }
        Assert.True(IsShown(NameDefine.UIMultiplePrizeConfirmPageName));
        UIPageManager.HidePopwindow(NameDefine.UIMultiplePrizeConfirmPageName);
        Assert.False(UIHomeAutoPopupManager.IsWindowOpen);
    }

    [Theory]
    [InlineData(AdvertLocation.StartUp, true)]
    [InlineData(AdvertLocation.HomeAlert, false)]
    public void The_full_screen_window_shows_only_start_up_pictures_and_for_five_seconds(AdvertLocation location, bool isShown)
    {
        var advert = Picture(1);
        // Picture makes home alerts, so the location is set here for both cases. The window itself
        // must refuse the wrong one, as it is called directly.
        advert.location = location;

        UIAdvertFullScreenPopWindow.ShowAdvertFullScreenPopWindow(advert);

        // Looking at 4.5 and again at 5.5 seconds brackets the five seconds of the title.
        Pass(4.5);
        Assert.Equal(isShown, IsShown(NameDefine.UIAdvertFullScreenPopWindowName));
        Pass(1);
        Assert.False(IsShown(NameDefine.UIAdvertFullScreenPopWindowName));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_banner_takes_the_advert_of_its_slot_and_no_room_until_it_is_shown()
    {
        Server.Controls.Run("advert", "banner");
        var page = UIPageManager.CurUIBaseChangePage!;
        var banner = UIBannerAdViewWidget.GetBannerAdView(page, page.transform!)!;
        // Starting from None, the value can become MatchList only through the callback given to
        // BindAdView. The height likewise goes from 0 to the 140 passed there, once the advert has
        // come.
        var tapped = ClickType.None;
        banner.BindAdView(AdvertLocation.UIOnePushchasePage, (type, _) => tapped = type, banner.ShowOrHideAdAreaView, 140, 710, 2, true);
        Assert.Equal(0, banner.GetWidgetHeight());

        Pass(1);
        Tap("AdArea");

        Assert.Equal((140, ClickType.MatchList), (banner.GetWidgetHeight(), tapped));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Start_up_adverts_take_turns_and_come_once_a_day()
    {
        // The base constructor switched this on; these starts need it off, and a day's distance
        // from the start already made.
        Server.Controls.Run("settled", "off");
        Time.Advance(TimeSpan.FromDays(1));
        var pages = new List<string>();

        // The second start shows one advert page. The third comes at once and the fourth 23 hours
        // later, both too early; one more hour completes the day, and the fifth start shows the
        // other page.
        foreach (var hours in (int[])[0, 0, 0, 23, 1])
        {
            Time.Advance(TimeSpan.FromHours(hours));
            BeginAgain();
            pages.Add(Page);
        }

        const string Home = NameDefine.UIHomePageName;
        Assert.Equal([Home, NameDefine.UIStartUpAdFullScreenTexturePageName, Home, Home, NameDefine.UIAdvertStartupAdpageName], pages);
    }

    private static void Queue(HomeAutoPopWindoeWidgetUsage key, string name, object? record = null) =>
        UIHomeAutoPopupManager.AddPushPageToMap((int)key, name, "", 0, record, true);

    /// <summary>
    /// The id doubles as the title, which lets a test read from the screen which advert it sees.
    /// The far end time keeps the advert from running out when a test moves the clock.
    /// </summary>
    private AdvertResponseModel Picture(int id, int position = 1) => new()
    {
        id = id,
        title = $"{id}",
        type = AdvertType.Picture,
        location = AdvertLocation.HomeAlert,
        position = position,
        adUrl = $"{Server.Addresses.Files}/adverts/slots.png",
        endTime = int.MaxValue,
        interval = 100,
    };
}
