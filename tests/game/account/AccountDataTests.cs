/*
 * Checks the account's static data without a server: which balance changes are announced to pages,
 * how coin records are stored and handed on, and the rules for novices, lucky times, addresses and
 * passwords. The constructor saves a known user and then registers handlers that note messages in
 * mHeard. Tests call OauthDataMgr or AccountDataMgr directly and compare mHeard or the stored
 * values, so the expected numbers depend on that first user.
 */
using Corvane.Localization;
using Game.Tests.UI;

namespace Game.Tests.Account;

/// <summary>What pages hear of balances and answers, and the rules for what players type.</summary>
public sealed class AccountDataTests : PageWorld
{
    private readonly List<string> mHeard = [];

    public AccountDataTests()
    {
        // Saved before the handlers are registered, so nothing that saving announces can enter
        // mHeard. The tests compare with these 5 coins and 1 money.
        OauthDataMgr.SaveUserInfoData(new OauthResponseModel { uid = 7, coin = 5, money = 1, userIdentity = UserIdentity.General });
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.Notify_AccountReflush, _ => mHeard.Add("balance"));
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.ResponseVipReflush, _ => mHeard.Add("vip"));
    }

    [Fact]
    public void The_time_as_a_lucky_player_counts_days_apart()
    {
        LocalizationManager.ChangeLanguage(Language.en_US, true);
        // 90061 seconds are 86400 + 3600 + 60 + 1: one day, one hour, one minute and one second.
        Assert.Equal("1 D 01:01:01", UIUserInfoChangePage.CountDownText(90061));
    }

    /// <summary>Only an answer that changes nothing is kept from the two pages that count coins themselves.</summary>
    [Theory]
    [InlineData("P", 5, false, true, 1)]
    [InlineData(NameDefine.UISicboMainPageName, 5, false, true, 0)]
    [InlineData(NameDefine.UISicboMainPageName, 6, false, true, 1)]
    [InlineData(NameDefine.UIVirtualCupMainPageName, 5, true, true, 1)]
    [InlineData(NameDefine.UIVirtualCupMainPageName, 5, false, false, 1)]
    public void Coins_are_shown_anew_when_they_should(string page, double coin, bool isForced, bool isRequest, int expected)
    {
        // The same test page is opened under each name, so only the name makes the difference. The
        // player has 5 coins: a request that brings 5 again is silent on the two named pages,
        // while 6 coins, force or an update that is no request is announced.
        UIPageManager.OpenChangePage<DiaryPage>(page, "Test/Page");
        OauthDataMgr.UpdateCoinAmount(coin, isForced, isRequest);
        Assert.Equal(expected, mHeard.Count);
    }

    [Fact]
    public void Balances_tell_of_their_changes_only()
    {
        UIPageManager.OpenChangePage<DiaryPage>(NameDefine.UISicboMainPageName, "Test/Page");
        // Both amounts are what the player has already: 1 money from the constructor, and no
        // diamonds.
        OauthDataMgr.UpdateMoneyAmount(1);
        OauthDataMgr.UpdateDiamondAmount(0);
        Assert.Empty(mHeard);

        var balances = new AccountMemberInfo { coin = 5, money = 1, vouchers = [new() { Quantity = 4, ExchangeCash = 2 }] };
        OauthDataMgr.UpdateAccount(balances, false, true);
        // The second call repeats the first one's balances. The four calls here leave three
        // messages together.
        OauthDataMgr.UpdateAccount(balances, false, true);
        OauthDataMgr.UpdateMoneyAmount(2);
        OauthDataMgr.UpdateUserVip(UserIdentity.General);
        Assert.Equal(["balance", "balance", "vip"], mHeard);
        // A voucher's rate is its cash divided by its quantity, here 2 / 4.
        Assert.Equal(0.5, OauthDataMgr.ExchangeMoney);

        // An empty voucher has quantity 0, and the rate must come out as 0 and not as the result
        // of a division by zero.
        OauthDataMgr.UpdateUserVouchersAmount([new()]);
        Assert.Equal(0, OauthDataMgr.ExchangeMoney);
        OauthDataMgr.SaveUserInfoData(null);
        // Without a user even a forced update is silent and stores nothing: the count stays at 3
        // and the coins read 0.
        OauthDataMgr.UpdateCoinAmount(9, true, true);
        Assert.Equal((3, 0d), (mHeard.Count, OauthDataMgr.UserConin));
    }

    [Fact]
    public void The_first_eight_days_make_a_novice()
    {
        // The days are those of the UTC calendar and not spans of 24 hours. The day of
        // registration counts in full although it began at 17:00, so the limit is the midnight
        // that ends the eighth day, 7 days and 7 hours later. That midnight itself still belongs
        // to the novice.
        var registered = new DateTime(2026, 3, 1, 17, 0, 0, DateTimeKind.Utc);
        OauthDataMgr.SaveUserInfoData(new OauthResponseModel { CreatedAt = DateTime_Ex.ToTimestamp_Second(registered) });

        Time.SetUtcNow(new(2026, 3, 9, 0, 0, 0, TimeSpan.Zero));
        Assert.True(OauthDataMgr.CheckIfNovice());
        Time.Advance(TimeSpan.FromSeconds(1));
        Assert.False(OauthDataMgr.CheckIfNovice());
    }

    /// <summary>The wallet page and the history listen to one message; each hears its own records.</summary>
    [Fact]
    public void Histories_reach_the_page_that_asked_and_grow_page_by_page()
    {
        const int Message = (int)UIEventUsage.ResponseGetRecordCoin;
        // The two handlers differ only in the extra int, and this signature decides which of them
        // a message reaches.
        EventTrigger.RegisterMessageHandler<ResponseModelOfRecordCoinResponseModel, HttpErrorResponse>(Message,
            (_, _, _) => mHeard.Add("wallet"));
        EventTrigger.RegisterMessageHandler<ResponseModelOfRecordCoinResponseModel, HttpErrorResponse, int>(Message,
            (_, _, error, type) => mHeard.Add($"history {type}{error?.code}"));
        var two = new ResponseModelOfRecordCoinResponseModel { data = [new(), new()] };

        AccountDataMgr.SaveRecordMoneyInfo(0, two, null);
        // Page 0 starts the list and page 1 adds to it, which makes 2 + 2 = 4 coin records.
        AccountDataMgr.SaveRecordCoinInfo(0, two, null, 2);
        AccountDataMgr.SaveRecordCoinInfo(1, two, null, 2);
        Assert.Equal((2, 4), (AccountDataMgr.recordMoneyList.Count, AccountDataMgr.recordCoinsList.Count));
        AccountDataMgr.SaveRecordCoinInfo(0, null, new HttpErrorResponse { code = 500 }, 2);

        Assert.Empty(AccountDataMgr.recordCoinsList);
        // The last entry is type 2 followed directly by error code 500. The failed first page was
        // announced too, and it emptied the list.
        Assert.Equal(["wallet", "history 2", "history 2", "history 2500"], mHeard);
    }

    [Theory]
    [InlineData("mira@example.org", true)]
    [InlineData("to mira@example.org!", true)] // an address in a text will do
    [InlineData("mira@example", false)]
    [InlineData("", false)]
    public void An_address_looks_like_one(string text, bool expected) => Assert.Equal(expected, AccountDataMgr.CheckInputEmail(text));

    /// <summary>
    /// Six characters pass, while 4 are too few and 31 too many. Letters and digits must both
    /// occur, and a symbol is refused.
    /// </summary>
    [Theory]
    [InlineData("abc123", true)]
    [InlineData("123456", false)]
    [InlineData("abcdef", false)]
    [InlineData("ab12", false)]
    [InlineData("abc12!", false)]
    [InlineData("abcdefghijklmnopqrstuvwxyz12345", false)]
    public void A_password_mixes_letters_and_digits(string text, bool expected) =>
        Assert.Equal(expected, AccountDataMgr.CheckInputPassword(text));

    [Theory]
    [InlineData(0, LuckyType.NoLucky)]
    [InlineData(1, LuckyType.TempLucky)] // even when it has ended
    [InlineData(2145888000, LuckyType.PermanentLucky)]
    public void A_lucky_time_may_have_no_end(long end, LuckyType expected)
    {
        // The kind follows from the stored end alone and not from the clock, so 1, which is long
        // past, still gives TempLucky.
        AccountDataMgr.SaveUserCenter(new AccountCenterResponseModel { luckyEndAt = end });
        Assert.Equal(expected, AccountDataMgr.CheckIsLucky());
    }

    public override void Dispose()
    {
        // The user is static and would outlive this instance.
        OauthDataMgr.SaveUserInfoData(null);
        base.Dispose();
    }
}
