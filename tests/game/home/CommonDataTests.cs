using Corvane.Localization;

namespace Game.Tests.Home;

public class CommonDataTests : AppWorld
{
    [Theory]
    [InlineData("1.2.3", 1_020_300)]
    [InlineData("1.2", 10_200)]
    [InlineData("1.2.10", 1_021_000)]
    [InlineData("10.0.0", 10_000_000)]
    [InlineData("1.100.0", 2_000_000)]
    [InlineData("1.0.0-beta", 0)]
    [InlineData("1.0.0.0.0.0", 999_999_995_904)]
    [InlineData("", 0)]
    public void Versions_compare_as_numbers(string version, long value) => Assert.Equal(value, CommonDataMgr.GetAppVersionValue(version));

    [Theory]
    [InlineData("1.2.0", "1.1.0", "1.3.0", 1)]
    [InlineData("1.2.0", "1.2.1", "1.3.0", -1)]
    [InlineData("1.2.0", "1.2.0", "1.2.0", 0)]
    [InlineData("dev", "1.0.0", "1.0.0", -1)]
    [InlineData("1.2.0", "next", "1.2.0", 0)]
    public void An_old_app_is_offered_or_forced_an_upgrade(string own, string forced, string newest, int state)
    {
        ApplicationManager.mAppVersion = own;
        CommonDataMgr.mCommonVersionInfo = new() { forceVersion = forced, version = newest };
        Assert.Equal(state, CommonDataMgr.CheckAppUpgradeState());
    }

    [Fact]
    public void Features_are_on_in_review_mode_until_the_first_mask_which_then_outlives_a_restart()
    {
        Assert.True(CommonDataMgr.IsVerify());
        Assert.False(UIEntryConfig.DisableGoogleLoginSwitch());
        Assert.False(CommonDataMgr.IsOpenRecommand());

        CommonDataMgr.GoBit = (1 << 8) + (1 << 3);
        CommonDataMgr.GoBit = 0;
        Assert.False(CommonDataMgr.IsVerify());
        Assert.True(UIEntryConfig.DisableGoogleLoginSwitch());
        Restart();
        Assert.True(CommonDataMgr.IsOpenRecommand());
        Assert.True(UIEntryConfig.DisableGoogleLoginSwitch());
        Assert.False(UIEntryConfig.DisableFacebookLoginSwitch());

        CommonDataMgr.GoBit = 6;
        Assert.True(CommonDataMgr.IsVerify());
        Assert.True(CommonDataMgr.IsRedeemStoreClose());
        CommonDataMgr.GoBit = long.MinValue;
        Assert.False(CommonDataMgr.IsVerify());
        Assert.False(UIEntryConfig.DisableMatchPrimarySwitch());
        CommonDataMgr.GoBit = 1L << 62;
        Assert.True(UIEntryConfig.DisableMatchPrimarySwitch());
    }

    [Fact]
    public void Review_mode_hides_the_lotteries_and_draws()
    {
        Assert.True(UIEntryConfig.DisableSicboSwitch());
        CommonDataMgr.GoBit = 8;
        CommonDataMgr.mCommonIndexModel = Index(GameId.Ball5, GameId.Lotto, GameId.Football, GameId.SicBo, GameId.Treasure, GameId.Slot);
        Assert.False(UIEntryConfig.DisableSuperTreasureSwitch());
        Assert.True(UIEntryConfig.DisableSuperPickSwitch());
        Assert.True(CommonDataMgr.CheckGameEntryIsLock(new() { isLock = 1 }));

        CommonDataMgr.GoBit = 2;
        Assert.Equal([GameId.Football, GameId.SicBo, GameId.Slot],
            CommonDataMgr.mCommonIndexModel.gameTypes[0].topGames!.Select(static game => game.gameId));
        Assert.True(UIEntryConfig.DisableSuperTreasureSwitch());
        Assert.True(UIEntryConfig.DisableSlotMachineSwitch());
        Assert.False(UIEntryConfig.DisableSicboSwitch());
        Assert.False(CommonDataMgr.CheckGameEntryIsLock(new() { isLock = 1 }));

        // The kept answer is whole.
        Restart();
        CommonDataMgr.GoBit = 8;
        Assert.Equal(6, CommonDataMgr.mCommonIndexModel!.gameTypes[0].topGames!.Count);
    }

    [Theory]
    [InlineData(100, "1,000 coins,$1.50")]
    [InlineData(999, "1,000 coins, --")]
    public void Prizes_for_a_new_game_read_as_a_list(int loginType, string text)
    {
        LocalizationManager.ChangeLanguage(Language.en_US, true);
        SignIn((LoginType)loginType);
        var game = new GameTipModel
        {
            unlock = 1,
            unlockPrizes = [new() { itemId = 1, itemNum = 1000 }, new() { itemId = 2, itemNum = 5 }, new() { itemId = 3, itemNum = 150 }],
        };

        Assert.Equal(text, CommonDataMgr.CheckGameLock(game));
        game.unlock = 0;
        Assert.Equal("", CommonDataMgr.CheckGameLock(game));
    }

    [Fact]
    public void Waits_for_videos_run_by_themselves()
    {
        CommonDataMgr.mCommonIndexModel = new() { HomeWatchNextSeconds = 100, watchNextSeconds = 30 };
        Time.Advance(TimeSpan.FromSeconds(40));
        Assert.Equal(60, CommonDataMgr.GetRemainWatchNextSecondTime());
        Assert.Equal(-10, CommonDataMgr.GetRemainStoreWatchNextSecondTime());

        CommonDataMgr.UpdateStoreWatchNextSecond(-5);
        Assert.Equal(0, CommonDataMgr.GetRemainStoreWatchNextSecondTime());
    }

    [Fact]
    public void Without_answers_there_are_usual_values()
    {
        Assert.Equal(-1, CommonDataMgr.GetRefusePhoneLoginTime());
        Assert.Equal(1, CommonDataMgr.mLoginRewardMoney);
        Assert.Equal(DateTime_Ex.UtcNowToTimestamp_Second(), CommonDataMgr.GetServerTimeDiefference());
        Assert.Equal("Narnia", CommonDataMgr.GetCountryCode("Narnia"));
        Assert.Null(CommonDataMgr.SetShareImageQRCode(1));
        Assert.False(CommonDataMgr.IsOnePurchasePlayAd(0, -1));
        Assert.True(CommonDataMgr.IsOnePurchasePlayAd(-1, 1L << 40));

        CommonDataMgr.SaveLoginTips(new() { refusePhoneLoginTime = 7, loginTypes = [LoginType.LOGIN_TYPE_Google] });
        CommonDataMgr.SaveLoginTips(null);
        Assert.Equal(7, CommonDataMgr.GetRefusePhoneLoginTime());
        Assert.True(CommonDataMgr.IsShowLoginType(LoginType.LOGIN_TYPE_Google));
    }

    private static CommonIndexModel Index(params GameId[] games) =>
        new() { gameTypes = [new() { topGames = [.. games.Select(static game => new GameTipModel { gameId = game })] }] };
}
