/*
 * Covers the bar over the pages: balances, back button, player details, marquee and clock. The
 * tests write to mUser, the account object that SignIn returned, and the bar takes up a new
 * balance when it is shown or when Notify_AccountReflush is sent. The helpers at the end read the
 * bar's scene objects back as plain strings. Because numbers count up over time, a test lets
 * frames or seconds pass before it reads a final value.
 */
using Game.Tests.UI;

namespace Game.Tests.Home;

public class TopBarTests : PageWorld
{
    private readonly OauthResponseModel mUser;

    public TopBarTests()
    {
        CommonDataMgr.GoBit = 1 << 3;
        mUser = SignIn(LoginType.LOGIN_TYPE_DEFAULT, new() { coin = 1500, money = 12.4, goBit = 1 << 3 });
        // The name matters, as the bar shows the player's details on the home page and a back
        // button elsewhere.
        UIPageManager.OpenChangePage<DiaryPage>(NameDefine.UIHomePageName, "Test/Page");
    }

    /// <summary>
    /// Coins are written in full up to 999,999 and shortened from a million on, with two decimals
    /// at most: 1,234,567 reads 1.23M. The Money and Chips rows do not depend on the coins given.
    /// </summary>
    [Theory]
    [InlineData(HeadContentMenuEnum.Gold, 999_999, "999,999")]
    [InlineData(HeadContentMenuEnum.Gold, 1_000_000, "1M")]
    [InlineData(HeadContentMenuEnum.Gold, 1_234_567, "1.23M")]
    [InlineData(HeadContentMenuEnum.Gold, 2_500_000_000, "2.5B")]
    [InlineData(HeadContentMenuEnum.Money, 0, "$12.40")]
    [InlineData(HeadContentMenuEnum.Chips, 0, "0")]
    public void Balances_are_short_and_clear(HeadContentMenuEnum menu, double coins, string shown)
    {
        mUser.coin = coins;
        UIHeadInforPopup.ShowUIHeadInforPopup([menu], null);
        Assert.Equal([shown], Numbers());
    }

    [Fact]
    public void Balances_use_the_same_items_again_and_count_to_a_new_number()
    {
        UIHeadInforPopup.ShowCoinAndMoney(null);
        Assert.Equal(["$12.40", "1,500"], Numbers());
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(null);
        Assert.Equal(["1,500"], Numbers());
        UIHeadInforPopup.ShowCoinAndMoney(null);
        // The bar showed two items, then one, then two again. Still having two children proves
        // that the hidden item was kept and reused.
        Assert.Equal(2, Items().Count);

        Change(3500);
        Frames(5);
        // Strictly between 1,500 and 3,500, so the number is on its way and has not jumped. The
        // invariant culture makes the comma a thousands separator.
        Assert.InRange(double.Parse(Numbers()[1], System.Globalization.CultureInfo.InvariantCulture), 1501, 3499);
        Seconds(1);
        Assert.Equal("3,500", Numbers()[1]);
    }

    [Fact]
    public void A_game_holds_the_numbers_back_until_it_has_shown_its_win()
    {
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(null);
        UIHeadInforPopup.LockReflushAccountInfor();
        // Locks are not counted: one unlock below ends both.
        UIHeadInforPopup.LockReflushAccountInfor();
        Change(2000);
        Seconds(1);
        Assert.Equal(["1,500"], Numbers());

        // With true, the balance held back is shown without another message. The later unlock with
        // false must still let the next change through.
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        Seconds(1);
        Assert.Equal(["2,000"], Numbers());
        UIHeadInforPopup.LockReflushAccountInfor();
        UIHeadInforPopup.UnLockReflushAccountInfor(false);
        Change(2500);
        Seconds(1);
        Assert.Equal(["2,500"], Numbers());
    }

    [Fact]
    public void Home_shows_the_player_and_other_pages_the_way_back()
    {
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(null);
        Assert.Equal(["UserInforContent", "InboxEntry", "Loudspeaker"], Active());

        var isAllowed = false;
        UIPageManager.OpenChangePage<DiaryPage>("Game", "Test/Page");
        // The callback reads isAllowed when the player goes back, so one registration covers both
        // the refusal and the later consent.
        var bar = UIHeadInforPopup.ShowUIHeadInforPopup([], () => isAllowed)!;
        bar.ShowShareButton();
        Assert.Equal(["BackContent", "ShareBtn", "Loudspeaker"], Active());
        Click(bar, "BackButton");
        Assert.True(UIPageManager.IsCurPageMatch("Game"));
        isAllowed = true;
        UIHeadInforPopup.BackOperate();
        Assert.True(UIPageManager.IsCurPageMatch(NameDefine.UIHomePageName));
        // Nothing has called the bar since BackOperate; it has to change its parts by itself when
        // the page changes.
        Assert.Equal(["UserInforContent", "InboxEntry", "Loudspeaker"], Active());

        CommonDataMgr.GoBit = 2;
        UIHeadInforPopup.HideUIHeadInforPopup();
        // With these flags the share button stays hidden even when asked for, as do the inbox and
        // the loudspeaker.
        UIHeadInforPopup.ShowUIHeadInforPopup([], null)!.ShowShareButton();
        Assert.Equal(["UserInforContent"], Active());
    }

    [Fact]
    public void A_page_decides_what_a_tap_on_a_balance_does_as_long_as_it_shows()
    {
        CommonDataMgr.GoBit = 2;
        var taps = new List<string>();
        var page = UIPageManager.OpenChangePage<DiaryPage>("Game", "Test/Page")!;
        UIHeadInforPopup.BindHeadMenuCallbackWithPage(HeadContentMenuEnum.Gold, page, () => taps.Add("old"));
        // A second binding for the same menu and page replaces the first, so one tap reports
        // "game" alone.
        UIHeadInforPopup.BindHeadMenuCallbackWithPage(HeadContentMenuEnum.Gold, page, () => taps.Add("game"));
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(null);
        Tap();
        Assert.Equal(["game"], taps);

        UIHeadInforPopup.UnBindHeadMenuCallbackWithPage(HeadContentMenuEnum.Gold, page);
        // Without the binding the tap falls back to opening the store window and no longer reaches
        // the list.
        Tap();
        Assert.Single(taps);
        Assert.NotNull(UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIStorePopWindowName, 1));
    }

    [Fact]
    public void Messages_go_round()
    {
        // Fixes the random choices so that the run can be repeated.
        Chance.Seed = 3;
        var news = "ABC".Select(static name => new MarqueeModel { content = $"{name} won", LightString = "5" });
        MissionDataMgr.SavaMission(new() { Marquess = [.. news] });
        var bar = UIHeadInforPopup.ShowUIHeadInforPopup([], null)!;
        var seen = new List<string>();
        for (var i = 0; i < 1200; i++)
        {
            Frames();
            foreach (var item in bar.GetGameObjectByName("MessageContentMask").Children.Where(static item => item.Active))
            {
                var name = item.Get<Text>()!.Value[..1];
                // A message is visible for many frames and may share the mask with its neighbour,
                // so it counts as new only if it is not among the last two. After "ABC" those are
                // B and C, and A is added again.
                if (!seen.TakeLast(2).Contains(name))
                    seen.Add(name);
            }
        }
        Assert.Contains("ABCABC", string.Concat(seen));
        // The messages are static data and would show up in later tests.
        MissionDataMgr.SavaMission(null);
    }

    [Fact]
    public void The_clock_is_right_whenever_the_bar_comes_back()
    {
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(null);
        Frames();
        UIHeadInforPopup.HideUIHeadInforPopup();
        Time.Advance(TimeSpan.FromMinutes(7));
        Frames();

        UIHeadInforPopup.ShowUIHeadInforPopupDefault(null);

        // No frame has run since the bar was shown, so showing it must set the time at once.
        Assert.Equal($"{DateTime_Ex.Now:HH:mm}", Bar().GetGameObjectByName("CurrentTime").Get<Text>()!.Value);
    }

    /// <summary>
    /// Taps the first item, which is the gold one after ShowUIHeadInforPopupDefault.
    /// </summary>
    private static void Tap() => Pointer.Send(Items()[0].Object.Find("AddButton"), PointerAction.Click, new PointerEvent());

    /// <summary>
    /// The coins are written before the message goes out, because its receivers read them from the
    /// account.
    /// </summary>
    private void Change(double coins)
    {
        mUser.coin = coins;
        EventTrigger.TriggerMessage((int)UIEventUsage.Notify_AccountReflush);
    }

    private static UIHeadInforPopup Bar() => UIHeadInforPopup.TryGetUIHeadInforPopup()!;

    /// <summary>
    /// Includes hidden items, which the bar keeps for reuse; Numbers() filters them out.
    /// </summary>
    private static List<UIHeadContentItem> Items() =>
        [.. Bar().GetGameObjectByName("ContentParent").Children.Select(static item => item.Get<UIHeadContentItem>()!)];

    private static string[] Numbers() =>
        [.. Items().Where(static item => item.Object.Active).Select(static item => item.Object.Find("NumberText")!.Get<Text>()!.Value)];

    /// <summary>
    /// The result follows the order of this array and not that on the screen, so expected lists
    /// must be written in the same order.
    /// </summary>
    private static string[] Active() =>
        [.. new[] { "UserInforContent", "BackContent", "ShareBtn", "InboxEntry",
            "Loudspeaker" }.Where(static name => Bar().GetGameObjectByName(name).Active)];
}
