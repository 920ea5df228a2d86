/*
 * Checks how prizes are written as text and how the prize window pays them out. The language is
 * fixed to English because the expected strings depend on it. Most window tests pass a callback
 * that adds a word to mDone, so its content shows whether, how often and in which order callbacks
 * ran. Clicks are separated by simulated seconds, as the window reacts differently while it opens,
 * counts up or folds away.
 */
using Corvane.Localization;
using Game.Tests.UI;

namespace Game.Tests.Home;

public class PrizeTests : PageWorld
{
    private readonly APPFunctionJumpManager mHub = APPFunctionJumpManager.S_Instance;
    private readonly List<string> mDone = [];

    public PrizeTests()
    {
        LocalizationManager.ChangeLanguage(Language.en_US, true);
        LanguageController.UpdateCurrentLanguage(LanguageType.en_US);
        SignIn(LoginType.LOGIN_TYPE_DEFAULT, new() { coin = 100, goBit = 1 << 3 });
        CommonDataMgr.GoBit = 1 << 3;
        UIPageManager.OpenChangePage<DiaryPage>("P", "Test/Page");
        // The bar must be up, because the flying coin and money effects are looked up among its
        // widgets.
        UIHeadInforPopup.ShowCoinAndMoney(null);
    }

    /// <summary>
    /// In cents, 150 reads "$ 1.50"; without the flag the same text needs 1.5. The flag leaves
    /// coins alone, so 500 stays "500", and days switch to the plural at 2.
    /// </summary>
    [Theory]
    [InlineData(BusiType.Dollar, 150, true, "$ 1.50")]
    [InlineData(BusiType.Dollar, 1.5, false, "$ 1.50")]
    [InlineData(BusiType.VIP, 1, false, "1 Day")]
    [InlineData(BusiType.AvatarFrame, 2, false, "2 Days")]
    [InlineData(BusiType.Coin, 500, true, "500")]
    public void Amounts_read_well(BusiType type, double number, bool isInCents, string text) =>
        Assert.Equal(text, mHub.GetNumberStringByType(number, type, isInCents));

    [Fact]
    public void Guests_do_not_see_cash()
    {
        SignIn(LoginType.LOGIN_TYPE_TOURISTS);
        Assert.Equal("--", mHub.GetNumberStringByType(150, BusiType.Dollar, true));
        Assert.Equal(" -- ", mHub.EntryMultiplePrize([new GameLockPrizeItem { itemId = 3, itemNum = 150 }])[0].mDesc1);
    }

    [Fact]
    public void Three_prizes_show_count_up_when_doubled_and_are_paid_once()
    {
        // An empty list gives null and no window, so callers have to expect null.
        Assert.Null(mHub.EntryMultiplePrize(new List<ItemModelInfo>(), null, true, AdvertHomeLocation.None, false));
        List<ItemModelInfo> items =
        [
            new() { ItemId = BusiType.Coin, ItemNum = 500 }, new() { ItemId = BusiType.Dollar, ItemNum = 150 },
            new() { ItemId = BusiType.VIP, ItemNum = 1 }, new() { ItemId = BusiType.Coin, ItemNum = 7 },
        ];
        var window = mHub.EntryMultiplePrize(items, () => mDone.Add("closed"), true, AdvertHomeLocation.None, true)!;
        var shown = window.GetGameObjectByName("PrizeContainer").Children;
        // Four prizes go in and three are shown; the 7 coins at the end are left out.
        Assert.Equal(3, shown.Count);
        // Too early: a click right after opening is ignored and must not run the callback.
        Click(window, "onCancel");
        Assert.Empty(mDone);

        Seconds(1.5);
        // Coins and cash have counted up to double, 500 to 1,000 and 150 cents to $ 3.00, while
        // the VIP day stays at one.
        Assert.Equal(["1,000", "$ 3.00", "1 Day"], shown.Select(static item => item.Find("Desc")!.Get<Text>()!.Value));
        Click(window, "onConfirm");
        Assert.True(window.mIsActivite);
        Assert.Contains(Calls, static call => call.StartsWith("ShareText(", StringComparison.Ordinal));

        // The second click comes before the window has gone, yet the callback and the effects must
        // follow just once.
        Click(window, "onCancel");
        Click(window, "onCancel");
        Assert.Equal(["closed"], mDone);
        Assert.Equal([NameDefine.UICoinFlayEffectName, NameDefine.UIMoneyFlayEffectName],
            UIHeadInforPopup.TryGetUIHeadInforPopup()!.mAllContainWidgets.Select(static effect => effect.PageName));
        Seconds(3);
        Assert.False(window.mIsActivite);
    }

    [Fact]
    public void What_waits_for_the_window_follows_once_whatever_it_shows_meanwhile()
    {
        UIMultiplePrizeConfirmPage Show(string coins, string closed) =>
            mHub.EntryMultiplePrize("", coins, BusiType.Coin, () => mDone.Add(closed), "", true, AdvertHomeLocation.None)!;

        Show("500", "first");
        Seconds(0.5);
        // Takes over the window while the first prize is still up. The callback of that prize must
        // not be lost, and it has to run before the second.
        var window = Show("200", "second");
        Click(window, "onCancel");
        Assert.Equal(["first", "second"], mDone);

        // It still folds away.
        Show("300", "third");
        Seconds(0.5);
        Assert.True(window.mIsActivite);
        Click(window, "onCancel");
        Assert.Equal(["first", "second", "third"], mDone);
    }

    [Fact]
    public void Where_a_video_may_come_first_closing_does_nothing_else()
    {
        CommonDataMgr.GoBit = 2; // no question to the server
        // With this location, closing may not run the callback, and the confirm button stays
        // hidden.
        var window = mHub.EntryMultiplePrize("", "500", BusiType.Coin, () => mDone.Add("closed"), "a day", true,
            AdvertHomeLocation.UserCenterInviteCodeRewarkTipClose)!;
        Assert.False(window.GetGameObjectByName("onConfirm").Active);
        Seconds(0.5);
        Click(window, "onCancel");
        Seconds(0.5);
        Assert.False(window.mIsActivite);
        Assert.Empty(mDone);
    }
}
