/*
 * Sends the account pages' requests to a test server and checks what comes back as messages,
 * stored data or open pages. A test first calls Begin and accepts the terms, then signs in if it
 * needs a player. Ask sends a request and lets half a second pass for the answer, while
 * Server.Controls puts the server into the state that a case needs. Data kept by AccountDataMgr
 * and OauthDataMgr is read only after the request that fills it.
 */
namespace Game.Tests.Account;

/// <summary>What the pages of the account ask for, and what reaches them.</summary>
public sealed class AccountRequestTests : LoginWorld
{
    private const string Mail = "mira@example.org";
    private const int MailLogin = 108;

    [Fact]
    public void A_mail_address_signs_up_signs_in_and_gets_a_new_password()
    {
        Begin();
        Tap("onConfirm");
        var told = new List<object>();
        // Notes the value that comes with a message, so one list shows both which messages came
        // and in what order.
        void Hear<T>(UIEventUsage message) => EventTrigger.RegisterMessageHandler<T>((int)message, (_, value) => told.Add(value!));
        Hear<ResponseModelOfOauthSendCodeResponse>(UIEventUsage.ResponseSendEmailRegister);
        Hear<EmailType>(UIEventUsage.ResponseSwitchCreateAccount);
        Hear<ResponseEmpty>(UIEventUsage.ResponseEmailLoginFailure);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.ResponseEmailSetPasswordSuccess, _ => told.Add("new password"));
        // Returns only what this request caused: the list is emptied before it. The result is a
        // copy, because the next call empties the list again.
        object[] Told(Action request)
        {
            told.Clear();
            Ask(request);
            return [.. told];
        }

        Server.Controls.Run("code", "123456");
        Assert.IsType<ResponseModelOfOauthSendCodeResponse>(Assert.Single(Told(static () =>
            AccountModuleManager.RequestSendEmail(Mail, 1))));
        Ask(static () => OauthModuleManager.LoginOauth_Email(Mail, MailLogin, "digest", 1, "123456"));
        Assert.Equal((NameDefine.UIHomePageName, Mail), (Page, OauthDataMgr.UserOauthInfor!.email));
        // The log-out frees the address for the next attempt, which must now find an existing
        // account.
        Ask(OauthModuleManager.RequestLogoutOauth);

        // Who has an account already is led to the log-in.
        Assert.Empty(Told(static () => AccountModuleManager.RequestSendEmail(Mail, 1)));
        // The switch to the log-in is announced only once the player agrees. Told emptied the list
        // before its request and nothing came since, so this message stands alone.
        Tap("onConfirm");
        Assert.Equal([EmailType.Login], told);

        // A wrong password is reported as a message with code 304, not as an exception.
        Assert.Equal(304, Assert.IsType<ResponseEmpty>(Assert.Single(Told(static () =>
            OauthModuleManager.LoginOauth_Email(Mail, MailLogin, "wrong", 0, "")))).code);
        // A new password needs a code that was asked for with 2 instead of the 1 of a sign-up. The
        // code itself is still the one set above.
        Ask(static () => AccountModuleManager.RequestSendEmail(Mail, 2));
        Assert.Equal(["new password"], Told(static () => AccountModuleManager.RequestFindPassword(Mail, "another", "123456")));
        // Only the new password is tried, which proves that the server took it over.
        Ask(static () => OauthModuleManager.LoginOauth_Email(Mail, MailLogin, "another", 0, ""));
        Assert.Equal(NameDefine.UIHomePageName, Page);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Addresses_prizes_and_levels_are_kept_by_the_server()
    {
        Begin();
        Tap("onConfirm");
        Ask(static () => DeviceMessages.Send("GoogleLoginSuccess", Google));
        // The last argument makes this the default address, which comes back as isDefault 1.
        Ask(static () => AccountModuleManager.RequestSetAddress("Mira", "61-5550100", "Australia", "Perth", "1 Long Street", "1"));
        Ask(AccountModuleManager.RequestGetAddress);
        var address = Assert.Single(AccountDataMgr.addressInfoList);
        Assert.Equal(("Mira", "Perth", 1), (address.name, address.city, address.isDefault));

        Server.Controls.Run("prize");
        Ask(static () => AccountModuleManager.RequestMyPrizes(10, 0, true));
        var prize = Assert.Single(AccountDataMgr.userMyPrizeResponse!);
        // Claiming needs the id of a stored address, so the address must exist before the prize is
        // claimed and may be deleted only afterwards.
        Ask(() => AccountModuleManager.RequestSetPrize(prize.id, address.id, ""));
        Ask(static () => AccountModuleManager.RequestMyPrizes(10, 0, true));
        // The second request fetched a new list, so the prize kept from the first still shows the
        // status from before the claim.
        Assert.NotEqual(prize.status, AccountDataMgr.userMyPrizeResponse![0].status);

        Ask(() => AccountModuleManager.RequestDeleteAddress($"{address.id}"));
        Ask(AccountModuleManager.RequestGetAddress);
        Assert.Empty(AccountDataMgr.addressInfoList);

        // Enough experience to leave level 1. Otherwise two answers that both stayed at the start
        // would agree without proving anything.
        Server.Controls.Run("exper", "100000");
        Ask(AccountModuleManager.RequestLevelList);
        Ask(AccountModuleManager.RequestMyLevel);
        Ask(static () => AccountModuleManager.RequestUserCenter(true));
        Assert.NotEmpty(AccountDataMgr.userLevelConfigList);
        // The level comes from two different requests, which must agree.
        Assert.Equal(AccountDataMgr.userLevelModelInfo!.level, AccountDataMgr.accountCenterResponseModelInfo!.level);
        Assert.True(AccountDataMgr.userLevelModelInfo.level > 1);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_waiting_withdrawal_is_cancelled_from_its_progress_after_a_question()
    {
        Server.Controls.Run("settled", "on");
        Begin();
        Tap("onConfirm");
        Ask(static () => DeviceMessages.Send("GoogleLoginSuccess", Google));
        // Collects the balance after each step: withdrawing 1 leaves 0, and cancelling brings back
        // 1.
        var money = new List<double>();
        EventTrigger.RegisterMessageHandler<WithdrawModel>((int)UIEventUsage.ResponseWithdraw,
            (_, sent) => money.Add(sent.memberInfo!.money));
        EventTrigger.RegisterMessageHandler<AccountMemberInfo>((int)UIEventUsage.ResponseCancelWithdraw,
            (_, balances) => money.Add(balances.money));

        Ask(static () => AccountModuleManager.RequestSetWithdrawAccount("mira@example.org", WithdarwType.PayPal));
        Ask(AccountModuleManager.RequestGetWithdrawAccount);
        Assert.Equal("mira@example.org", OauthDataMgr.UserOauthInfor!.paypalAccount);
        // The account's id is known only after the list was fetched above.
        Ask(static () => AccountModuleManager.RequestWithdraw($"{AccountDataMgr.withdrawAccountModelsList[0].id}", "1", "0"));

        // Only a withdrawal that still waits as Init may be cancelled. Processing comes first, so
        // that a question left open by the other case can't be mistaken for its own.
        foreach (var (status, isAsked) in new[] { (WithdrawStatus.Processing, false), (WithdrawStatus.Init, true) })
        {
            Ask(() => AccountModuleManager.ResponseWithdrawProgress(1, status));
            Tap("onCancel");
            Assert.Equal(isAsked, IsShown(NameDefine.UIGeneratePopupPageName));
        }
        // The tap on cancel has only opened the question. Until it is confirmed, no balance comes
        // back.
        Assert.Equal([0], money);
        Tap("onConfirm");
        Assert.Equal([0, 1], money);
    }

    [Fact]
    public void A_reward_that_overtakes_the_answer_about_the_player_is_not_taken_back()
    {
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
        var coins = OauthDataMgr.UserConin;

        // Sent without Ask, so no time passes and the answer is still on its way when the reward
        // arrives.
        AccountModuleManager.RequestUserCenter(false);
        OauthDataMgr.UpdateAccount(new() { coin = coins + 200 }, false, true);
        // Now the answer arrives with the older amount, which must not replace the newer one.
        Pass(0.5);
        Assert.Equal(coins + 200, OauthDataMgr.UserConin);

        // This request starts after the reward, so its answer counts. The server never heard of
        // the 200 coins, and the amount falls back.
        Ask(static () => AccountModuleManager.RequestUserCenter(false));
        Assert.Equal(coins, OauthDataMgr.UserConin);
    }

    [Fact]
    public void Logins_tell_only_what_the_phone_says_about_itself()
    {
        var fields = new Dictionary<string, string>();
        // No answer is set yet, so the phone returns null and no field may be added.
        OauthModuleManager.SetAndroidDeviceInfor(fields);
        Assert.Empty(fields);

        Answers["GetDeviceInfor"] = """{ "mTelMcc": 460, "brand": "Pebble", "hardware": "h1", "imei": "", "mlocaX": "1", "mlocaY": "2" }""";
        OauthModuleManager.SetAndroidDeviceInfor(fields);
        // The tel fields and the two app fields are present although the phone named only one of
        // them. The hardware, the empty imei and the location are left out.
        Assert.Equal(["telLac", "telMcc", "telMnc", "telCid", "telStrength", "multiApp", "emulatorApp", "brand"], fields.Keys);
        Assert.Equal(("460", "Pebble"), (fields["telMcc"], fields["brand"]));
    }

    private void Ask(Action request)
    {
        // Half a second of the test's time lets the request go out and its answer be handled.
        request();
        Pass(0.5);
    }
}
