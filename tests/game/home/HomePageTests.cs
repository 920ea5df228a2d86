using Corvane.Localization;
using Game.Tests.Net;

namespace Game.Tests.Home;

/// <summary>The home page against the real server.</summary>
public sealed class HomePageTests : NetWorld
{
    public HomePageTests()
    {
        OpenPages();
        LocalizationManager.ChangeLanguage(Language.en_US, true);
        LanguageController.UpdateCurrentLanguage(LanguageType.en_US);
        Answers["IsNotificationEnabled"] = true;
    }

    [Fact]
    public void Games_stand_in_their_tabs_and_the_chosen_one_is_kept()
    {
        var page = Open(LoginType.LOGIN_TYPE_DEFAULT);
        Assert.Equal(["Hot", "Versus", "Lucky"], Texts(page, "Menu", "HotText"));
        Assert.Equal(["Football", "Prize draws"], page.HotTwoItems.Select(static item => item.Name));
        Assert.Equal(3, Shown(page, "Panel").Count);
        Assert.Equal(491, page.GetComponentByName<LayoutRect>("Carousel").Size.Y);
        Assert.Equal(["Free coins", "Lucky Spin", "Offer", "Chests"], Texts(page, "UpperMenus", "Label"));

        page.OnMenuItemClick(2);
        Assert.Equal(["GamblingPanel"], Panels(page));
        UIPageManager.OpenChangePage<UIRankingPage>(NameDefine.UIRankPageName, PathDefine.UIRankPagePath);
        Pass(0.1);
        Assert.Empty(Shown(page, "Panel"));
        UIPageManager.BackPage();
        Pass(1);
        Assert.Same(page, UIPageManager.CurUIBaseChangePage);
        Assert.Equal(["GamblingPanel"], Panels(page));
        Assert.Equal(3, Shown(page, "Panel").Count);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Guests_have_no_chests_and_the_store_review_sees_no_draws()
    {
        var page = Open(LoginType.LOGIN_TYPE_TOURISTS);
        Assert.Equal(["Free coins", "Lucky Spin", "Offer"], Texts(page, "UpperMenus", "Label"));
        Assert.Equal(-295, page.GetComponentByName<LayoutRect>("MenuPanel").Position.Y);

        page.OnMenuItemClick(2);
        UIPageManager.OpenChangePage<UIRankingPage>(NameDefine.UIRankPageName, PathDefine.UIRankPagePath);
        CommonDataMgr.GoBit = 2;
        UIPageManager.BackPage();
        Pass(1);
        Assert.Equal(["Hot", "Versus"], Texts(page, "Menu", "HotText"));
        Assert.DoesNotContain("Prize draws", page.HotTwoItems.Where(static item => item.Object.Active).Select(static item => item.Name));
        Assert.Equal(["HotPanel"], Panels(page));
        Assert.Empty(Shown(page, "UpperMenus"));
        Assert.Equal(-248.5f, page.GetComponentByName<LayoutRect>("MenuPanel").Position.Y);
        Assert.Equal(NameDefine.UIHomeReviewWidgetName, Assert.Single(Shown(page, "Bottom")).Name);
    }

    [Theory]
    [InlineData(3 * 86400 + 1, "4", "Link an account")]
    [InlineData(86400, "1", "Link an account")]
    [InlineData(0, null, "Phone login has ended. Link an account now.")]
    public void Players_who_sign_in_by_phone_are_told_for_how_long(int secondsLeft, string? days, string text)
    {
        var page = Open(LoginType.LOGIN_TYPE_DEFAULT);
        CommonDataMgr.loginTipsResponseInfo = null;
        CommonDataMgr.mCommonIndexModel!.refusePhoneLoginTime = DateTime_Ex.UtcNowToTimestamp_Second() + secondsLeft;
        LocalizationManager.ChangeLanguage(Language.en_US, true);

        var count = page.GetComponentByName<Text>("BindDataRemainText");
        Assert.Equal(days, count.Object.ActiveInScene ? count.Value : null);
        Assert.Equal(text, page.GetComponentByName<Text>("BindTipTextRight").Value);
    }

    [Theory]
    [InlineData(10, 247, "04 :07", false)]
    [InlineData(10, 4927, "82 :07", false)]
    [InlineData(10, 0, "Watch now", true)]
    [InlineData(0, 0, "Tomorrow", false)]
    public void The_video_button_counts_down(int left, int wait, string text, bool isReady)
    {
        var page = Open(LoginType.LOGIN_TYPE_TOURISTS);
        CommonDataMgr.mCommonIndexModel!.HomeWatchAdvertCount = (HomeWatchAdvertState)left;
        CommonDataMgr.UpdateWatchNextSecond(wait);
        Pass(0.2);

        var button = Shown(page, "UpperMenus")[0].Get<UIHomeDynamicMenuItem>()!;
        Assert.Equal((text, isReady), (SecondLine(button.Object), button.mIsCanReceive));
        Assert.Equal(isReady, button.Object.Find("Content/RedPoint")!.Active);
    }

    [Fact]
    public void A_button_that_stands_in_for_another_keeps_nothing_of_it()
    {
        var page = Open(LoginType.LOGIN_TYPE_DEFAULT);
        EventTrigger.TriggerMessage((int)UIEventUsage.Notify_OneDayPass); // the wheel and its countdown go
        Assert.Equal(["Watch now", "See offers", "One is free"], Shown(page, "UpperMenus").Select(SecondLine));
    }

    [Fact]
    public void Red_dots_show_whichever_answer_comes_last()
    {
        var page = Open(LoginType.LOGIN_TYPE_TOURISTS);
        bool[] Dots() =>
        [
            page.UIHomeNormalWidget!.GetGameObjectByName("TaskRedPoint").Active,
            UIHeadInforPopup.TryGetUIHeadInforPopup()!.GetGameObjectByName("InboxRedPoint").Active,
        ];
        NoticeDataMgr.S_Instance.SaveBadgeModel(new());
        Assert.Equal([false, false], Dots());

        NoticeDataMgr.S_Instance.SaveBadgeModel(new() { NewMissionNum = 1, messageNum = 2 });
        CommonMuduleManager.RequestGetCommonIndex("1", false);
        Pass(0.5);
        Assert.Equal([true, true], Dots());
        NoticeDataMgr.S_Instance.SaveBadgeModel(new());
        Assert.Equal([false, false], Dots());
    }

    [Fact]
    public void Cards_grow_to_fill_a_tall_window_and_shrink_with_it()
    {
        var page = Open(LoginType.LOGIN_TYPE_TOURISTS);
        page.OnMenuItemClick(1);
        var tab = page.GetGameObjectByName("PVPPanel").Get<ScrollView>()!;
        var before = Screen.Size;
        try
        {
            Screen.Size = new(750, 1700);
            Pass(0.1);
            Assert.InRange(tab.Rect.Size.Y - tab.Content.Size.Y, 0, 4);
            Screen.Size = new(750, 1000);
            Pass(0.1);
            Assert.Equal(260, page.PVPTwoItems[0].Rect.Size.Y);
        }
        finally
        {
            Screen.Size = before;
        }
    }

    [Fact]
    public void Cards_that_come_into_a_window_that_was_tall_from_the_start_fill_it_too()
    {
        var before = Screen.Size;
        try
        {
            Screen.Size = new(750, 1900);
            var tab = Open(LoginType.LOGIN_TYPE_TOURISTS).GetGameObjectByName("HotPanel").Get<ScrollView>()!;
            Pass(0.1);
            Assert.InRange(tab.Rect.Size.Y - tab.Content.Size.Y, 0, 4);
        }
        finally
        {
            Screen.Size = before;
        }
    }

    [Fact]
    public void Without_the_server_the_last_known_games_show()
    {
        Open(LoginType.LOGIN_TYPE_TOURISTS);
        Server.Controls.Run("fail", "/Common/Index", "500", "9");
        UIPageManager.OpenChangePage<UIRankingPage>(NameDefine.UIRankPageName, PathDefine.UIRankPagePath);
        Pass(301); // the page is gone by now
        APPFunctionJumpManager.JumpToHomePage();
        Pass(1);

        var page = (UIHomePage)UIPageManager.CurUIBaseChangePage!;
        Assert.Equal(2, page.HotTwoItems.Count);
        Assert.NotNull(UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIGeneratePopupPageName, 1));
    }

    public override void Dispose()
    {
        Listeners.Forget();
        base.Dispose();
    }

    /// <summary>Signs in as a new player and opens the page with all that it asks for.</summary>
    private UIHomePage Open(LoginType loginType)
    {
        var user = SignIn();
        SignIn(loginType, user);
        CommonDataMgr.GoBit = 8;
        APPFunctionJumpManager.JumpToHomePage();
        Pass(1);
        return (UIHomePage)UIPageManager.CurUIBaseChangePage!;
    }

    private static List<SceneObject> Shown(UIBasePage page, string parent) =>
        [.. page.GetGameObjectByName(parent).Children.Where(static child => child.Active)];

    private static string[] Texts(UIBasePage page, string parent, string name) =>
        [.. Shown(page, parent).Select(child => child.Find(name)!.Get<Text>()!.Value)];

    private static string SecondLine(SceneObject button) =>
        string.Concat(new[] { "Hint", "TimeTickerContent/LimiteTimeText" }.Select(path => button.Find(path)!)
            .Where(static node => node.ActiveInScene).Select(static node => node.Get<Text>()!.Value));

    private static string[] Panels(UIBasePage page) =>
        [.. new[] { "HotPanel", "PVPPanel", "GamblingPanel" }.Where(name => page.GetGameObjectByName(name).Active)];
}
