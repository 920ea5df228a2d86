/*
 * Sends clicks through the shared jump hub, which turns a click type and a value into a page, a
 * popup, a browser call or nothing, and reads the outcome back from the page manager. The
 * constructor signs a player in and opens a blank page named "Home", so a click that leads nowhere
 * still reads "Home". Tests then narrow what is reachable through the static CommonDataMgr.GoBit
 * or by signing in again as a guest. Shown() condenses the current page and its top window into
 * one string, while Errors and Calls hold what was logged and asked of the platform.
 */
using Game.Tests.UI;

namespace Game.Tests.Home;

public class HubTests : PageWorld
{
    private readonly APPFunctionJumpManager mHub = APPFunctionJumpManager.S_Instance;

    public HubTests()
    {
        // Preferences are stored by key and not in this object, so both are written here to give
        // the tests the same start.
        PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.StoreFirstTimeEntryKey, false);
        PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.OnePushchaseFirstTimeEntryKey, false);
        // Sets bit 3 alone, the value 8. Tests that need other flags overwrite it, as the
        // constructor runs before each test case.
        CommonDataMgr.GoBit = 1 << 3;
        SignIn(LoginType.LOGIN_TYPE_DEFAULT);
        UIPageManager.OpenChangePage<DiaryPage>("Home", "Test/Page");
    }

    /// <summary>
    /// Windows read as "Home/Name" because they lie over the page, while pages take its place. The
    /// two Webview rows share the path /slots, and the inner url=/sic_bo decides between them. A
    /// numeric string such as "7" is accepted as pubId, but "many" or an array instead of an object
    /// leaves the player on "Home" without an error.
    /// </summary>
    [Theory]
    [InlineData(ClickType.Alert, "", "UIUserInfoChangePage")]
    [InlineData(ClickType.MatchList, "", "UIMatchListPage")]
    [InlineData(ClickType.Recharge, "", "Home/UIStorePage")]
    [InlineData(ClickType.BindEmail, "", "Home/UIVerifyEmailPopup")]
    [InlineData(ClickType.MissionList, "", "UITaskMainPage")]
    [InlineData(ClickType.SlotBet, "", "UISlotMachineListPage")]
    [InlineData(ClickType.Withdraw, "", "UIWithdrawPage")]
    [InlineData(ClickType.EnterInviteCode, "", "Home/UIInputInviteCodePopWindow")]
    [InlineData(ClickType.UserMail, "", "Home/UIInBoxPopWindow")]
    [InlineData(ClickType.PartyList, "", "Home/UIPromtioinPop")]
    [InlineData(ClickType.NFL, "", "UINFLMainPage")]
    [InlineData(ClickType.Webview, """{"url":"https://host/v1/slots?url=/sic_bo"}""", "UISicboLoadingPage")]
    [InlineData(ClickType.Webview, """{"url":"https://host/slots"}""", "UISlotMachineListPage")]
    [InlineData(ClickType.Treasure, """{"issueId":12}""", "UIOnePushchasePage")]
    [InlineData(ClickType.Treasure, """{"pubId":"7"}""", "UIOnePushchasePage")]
    [InlineData(ClickType.Treasure, """{"issueId":"many"}""", "Home")]
    [InlineData(ClickType.Treasure, "[1]", "Home")]
    [InlineData(ClickType.MatchBet, """{"matchId":"x"}""", "Home")]
    [InlineData(ClickType.WatchAdvert, "", "Home")]
    public void A_click_opens_its_page(ClickType click, string value, string opened)
    {
        mHub.Jump(click, value, AppFucJumFromEntry.Normal);
        Assert.Equal(opened, Shown());
        Assert.Empty(Errors);
    }

    [Fact]
    public void Every_click_type_has_its_case_and_one_of_a_newer_server_does_nothing()
    {
        // The cast is legal C# for a number without a name, so it stands in for a click type that
        // this client does not know.
        mHub.Jump((ClickType)999, "", AppFucJumFromEntry.Normal);
        Assert.Equal("Home", Shown());
        Assert.Equal("No case for the click type 999", Assert.Single(Errors));

        // The message of 999 starts with "No case" too and would fail the search below if it
        // stayed.
        Errors.Clear();
        foreach (var click in Enum.GetValues<ClickType>())
            mHub.Jump(click, "", AppFucJumFromEntry.Normal);
        Assert.DoesNotContain(Errors, static line => line.StartsWith("No case", StringComparison.Ordinal));
    }

    [Fact]
    public void Only_notifications_ask_whether_a_feature_is_on()
    {
        // The L matters: on an int, 1 << 44 shifts by 44 mod 32 = 12 and would set bit 12 a second
        // time instead of bit 44.
        CommonDataMgr.GoBit = 1L << 12 | 1L << 44;
        foreach (var click in new[] { ClickType.MissionList, ClickType.TreasureList, ClickType.SicboBet })
            mHub.Jump(click, "", AppFucJumFromEntry.NotifyBar);
        Assert.Equal("Home", Shown());

        // The entry and the flags are those of the three refused clicks, so the refusal depends on
        // the feature. MissionList then opens through a parameter that leaves its entry at the
        // default, which shows that the entry matters as well.
        mHub.Jump(ClickType.PropMall, "", AppFucJumFromEntry.NotifyBar);
        Assert.Equal("Home/UIStorePage", Shown());
        mHub.Jump(new AppJumpParameter { mClickType = ClickType.MissionList });
        Assert.Equal("UITaskMainPage", Shown());
    }

    [Theory]
    [InlineData("https://brenlo.example/news", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("calculator:", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("-private-window", false)]
    public void Only_pages_of_the_web_open(string url, bool isOpened)
    {
        var browsed = new List<string>();
        Host.OpenUrl = browsed.Add;
        // With two dollar signs a hole needs double braces, so the single braces stay part of the
        // JSON.
        var value = $$"""{"url":"{{url}}"}""";
        foreach (var click in new[] { ClickType.Browser, ClickType.Praise, ClickType.Webview })
            mHub.Jump(click, value, AppFucJumFromEntry.Normal);
        mHub.JumpH5Webview(url, "");

        // Four calls are made with the address: two end in the browser and two in the web view. A
        // web address is therefore counted twice in both places, and the others in neither.
        Assert.Equal(isOpened ? [url, url] : [], browsed);
        Assert.Equal(isOpened ? 2 : 0, Calls.Count(static call => call.StartsWith("UnityJumpAndroidWebview", StringComparison.Ordinal)));
        // The delegate is static and would go on filling this test's list.
        Host.OpenUrl = static _ => { };
    }

    [Theory]
    [InlineData("https://host/v1/game/page", "https://host/v1/game/page?", null)]
    [InlineData("https://host/v1/web?url=https://x.example/?a=1", "https://host/v1/web?", "https://x.example/?a=1")]
    [InlineData("https://host/web?url=1", "https://host/web?url=1", null)]
    [InlineData("https://host/v1/web?a=1", "https://host/v1/web?a=1", null)]
    public void Addresses_of_our_servers_are_signed(string url, string begin, string? target)
    {
        var signed = APPFunctionJumpManager.GetWebViewUrl(url);
        Assert.StartsWith(begin, signed);
        if (target is not null)
            Assert.Contains("&url=" + target, signed);
        // A begin that differs from the url marks the rows to be signed, which saves a separate
        // flag.
        Assert.Equal(begin != url, signed.Contains("&s="));
    }

    [Fact]
    public void Guests_are_offered_to_sign_in_instead()
    {
        SignIn(LoginType.LOGIN_TYPE_TOURISTS);
        foreach (var click in new[] { ClickType.Withdraw, ClickType.ExchangeDiamond, ClickType.BindEmail, ClickType.EnterInviteCode })
        {
            mHub.Jump(click, "", AppFucJumFromEntry.Normal);
            Assert.Equal("Home/UIGeneratePopupPage", Shown());
            // A popup left open would satisfy the check of the next click even if that click did
            // nothing.
            UIPageManager.HideAllPopWindows();
        }
    }

    [Fact]
    public void A_locked_game_opens_only_in_review_mode()
    {
        CommonDataMgr.GoBit = 2;
        mHub.GameEntry(new() { gameId = GameId.SicBo, isLock = 1 });
        Assert.Equal("UISicboLoadingPage", Shown());
        // Neither this game nor a null entry may change the page, so the name from the first call
        // is expected again. An entry of type Nor goes by its click type instead.
        mHub.GameEntry(new() { gameId = GameId.Horse });
        mHub.GameEntry(null);
        Assert.Equal("UISicboLoadingPage", Shown());
        mHub.GameEntry(new() { type = GameType.Nor, clickType = ClickType.MyLevel });
        Assert.Equal("UIMyLevelPage", Shown());
    }

    /// <summary>
    /// Numbers and strings are read alike: "13" becomes MissionList and 5 becomes "5". A missing
    /// value turns into an empty string, while type 0, a missing type or text that is not JSON
    /// records no jump.
    /// </summary>
    [Theory]
    [InlineData("""{"clickType":"13","clickValue":5}""", ClickType.MissionList, "5")]
    [InlineData("""{"clickType":102}""", ClickType.UserMail, "")]
    [InlineData("""{"clickType":0}""", null, null)]
    [InlineData("""{"clickValue":"x"}""", null, null)]
    [InlineData("tap", null, null)]
    public void A_tapped_notification_waits_a_frame(string content, ClickType? click, string? value)
    {
        AppNotifyManager.OnNotificationClick(content);
        Assert.Equal((click, value), (UIHomePage.mAppJumpParameter?.mClickType, UIHomePage.mAppJumpParameter?.mClickValue));
        // The jump is carried out in a later frame and clears the parameter, so it cannot run
        // twice.
        Frames(2);
        Assert.Null(UIHomePage.mAppJumpParameter);
        Assert.Equal(click is null, Shown() == "Home");
    }

    [Fact]
    public void A_notification_over_a_video_lets_the_player_choose()
    {
        // The video is recognised by its window name, so a plain test window under that name is
        // enough.
        var video = UIPageManager.ShowPopWindow<DiaryWindow>(NameDefine.UICustomerRewardAdPageName, "Test/Window")!;
        UIHomePage.RecordAppJump(ClickType.MissionList, "", AppFucJumFromEntry.NotifyBar);
        // Replaces the jump recorded before it; MyLevel is what opens in the end.
        UIHomePage.RecordAppJump(ClickType.MyLevel, "", AppFucJumFromEntry.NotifyBar);
        UIHomePage.DoCheckJump();
        var question = UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UITipsPopupPageName, 1)!;
        Assert.NotNull(UIHomePage.mAppJumpParameter);
        // Declining keeps both the video and the recorded jump, which is why the next DoCheckJump
        // can ask again without a new record.
        Click(question, "onCloseButton");
        Assert.True(video.mIsActivite);

        UIHomePage.DoCheckJump();
        Click(question, "onConfirm");
        Assert.False(video.mIsActivite);
        Assert.Equal("UIMyLevelPage", Shown());
        Assert.Null(UIHomePage.mAppJumpParameter);
    }

    /// <summary>
    /// The current page, and the window over it. Pages that ask for something have the mask over them until the answer comes.
    /// </summary>
    private static string Shown()
    {
        // Later children lie on top, so the last active one is what the player sees. The top bar
        // and the loading mask are passed over, since they can be up over any page.
        var window = UIPageManager.mUIPopWindow.Children.LastOrDefault(static window => window.Active
            && window.Name is not (NameDefine.UIHeadInforPopupName or NameDefine.UILoadingMaskPageName));
        return UIPageManager.CurUIBaseChangePage!.PageName + (window is null ? "" : "/" + window.Name);
    }
}
