/*
 * Checks that impatient tapping spends money only once. The constructor signs in a member and tops
 * up the balances; each test opens one window and hands its confirm button to
 * BalancesAfterDrumming, which taps until the button is gone and then reads the balances anew. The
 * last test skips the windows and sends two overlapping requests directly.
 */
using Game.Tests.Account;

namespace Game.Tests.Wallet;

/// <summary>
/// A member with $31 and 310,000 coins drums on a confirm button, from the moment its window begins to open until it has gone.
/// </summary>
public class SecondTapTests : LoginWorld
{
    private bool mIsServerSlow;

    public SecondTapTests()
    {
        Server.Controls.Run("settled", "on");
        Begin();
        PlayerPrefsManager.SetBool(UIHomeModule_Guide.UIHomeModuleGuideKey, false);
        Tap("onConfirm");
        DeviceMessages.Send("GoogleLoginSuccess", Google);
        Until(() => Page == NameDefine.UIHomePageName);
        // Cash is given in cents. The expected balances all start from $31 and 310,000 coins, so
        // both amounts must have arrived before a test begins.
        Server.Controls.Run("cash", "3000");
        Server.Controls.Run("coins", "300000");
        Pass(1);
    }

    /// <summary>
    /// The server is waited for only while the flag is set; &amp;&amp; keeps the other tests from
    /// blocking here.
    /// </summary>
    protected override bool IsHeldUp => mIsServerSlow && Server.WaitUntilDone(TimeSpan.FromSeconds(10));

    private static APPFunctionJumpManager Hub => APPFunctionJumpManager.S_Instance;

    [Fact]
    public void A_good_is_redeemed_once()
    {
        Hub.EntryRedeemPage();
        Pass(1);
        UIRedeemPopWindow.Show(ExchangeDataMgr.materialInfosList[0]);

        // One redemption costs 50,000 coins; a second would leave 210,000.
        Assert.Equal((31, 260000), BalancesAfterDrumming("onRedeem"));
    }

    [Fact]
    public void The_rescue_offer_is_bought_once()
    {
        UIExchangeCoinPage.ShowExchangeCoinPop(false, false, CommonDataMgr.mCommonIndexModel!.bankruptcyProtection);

        Assert.Equal((30.5, 315000), BalancesAfterDrumming("ExchangeBtn"));
    }

    [Fact]
    public void Cash_is_exchanged_once()
    {
        Hub.EntryMyWallet(false);
        Pass(1);
        Tap("onWithdraw");
        Type("InputFieldAmount", "2");
        Tap("onConfirmWithdraw");

        // $2 buys 20,000 coins. A second exchange would give $27 and 350,000 coins.
        Assert.Equal((29, 330000), BalancesAfterDrumming("onConfirm"));
    }

    [Fact]
    public void A_withdrawal_is_sent_once()
    {
        Hub.EntryWithdraw();
        Pass(1);
        Tap("ConfirmBtn");

        Assert.Equal((21, 310000), BalancesAfterDrumming("onConfirm"));
    }

    [Fact]
    public void An_order_that_is_under_way_is_not_sent_again_even_without_a_mask()
    {
        mIsServerSlow = true;
        Server.Controls.Delay("/Exchange/CashToCoin", TimeSpan.FromSeconds(5));
        for (var press = 0; press < 2; press++)
        {
            ExchangeModuleManager.RequestExchangeCashToCoin("2", "10000");
            // With the mask gone, only the request still under way can stop the second press,
            // which comes one second into a delay of five.
            UILoadingMaskPage.HideMask(true);
            Pass(1);
        }
        Pass(5);

        Assert.Equal((29, 330000), (OauthDataMgr.UserMoney, OauthDataMgr.UserConin));
    }

    /// <summary>Taps in every second frame, and then asks the server what is left.</summary>
    private (double Cash, double Coins) BalancesAfterDrumming(string name)
    {
        var button = Scene.All<Button>().Single(button => button.Object.ActiveInScene && button.Object.Name == name).Object;
        for (var taps = 0; taps < 30 && button.Alive() && button.ActiveInScene; taps++)
        {
            // The position is worked out anew for each tap, because the window may still be
            // moving.
            Input.Press(Camera.Main!.ToScreen(button.Rect.ToWorld(button.Rect.Own.Center)));
            Pass(0.03);
            Input.Release();
            Pass(0.03);
        }
        // Balances are fetched again, so the result is the server's count and not what the app
        // reckoned meanwhile.
        AccountModuleManager.RequestUserCenter(false);
        Pass(1);
        return (OauthDataMgr.UserMoney, OauthDataMgr.UserConin);
    }
}
