/*
 * Plays logins through the real pages against a test server, from the terms to the home page, and
 * through log-outs, rejected tokens, failed requests and long absences. Begin starts the app and
 * BeginAgain starts it once more with what it has stored; the terms must be accepted before a way
 * in can be tapped. Other services are played by DeviceMessages, and TestApp stands for further
 * devices of the same account. Steps that bypass Tap need a Pass so that their answers can arrive.
 */
using Server.Tests;

namespace Game.Tests.Account;

/// <summary>Every way in and out, from the player's first tap to the home page and back.</summary>
public sealed class LoginTests : LoginWorld
{
    [Fact]
    public void A_new_player_agrees_to_the_terms_and_plays_as_a_guest_and_is_home_at_once_the_next_time()
    {
        Begin();
        Assert.True(IsShown(NameDefine.UIProtocolPopupWindowName));
        Tap("onConfirm");
        Tap("onVisitor");

        Assert.Equal(NameDefine.UIHomePageName, Page);
        // A new guest starts with 10000 coins.
        Assert.Equal((true, true, 10000d), (OauthDataMgr.IsLogin, OauthDataMgr.CheckIsVisitor(), OauthDataMgr.UserConin));
        var guest = OauthDataMgr.Uid;

        // No tap follows: the stored login alone must lead home, to the same uid.
        BeginAgain();
        Assert.Equal((NameDefine.UIHomePageName, guest), (Page, OauthDataMgr.Uid));

        // A log-out ends the login, and the guest comes back as the same one.
        OauthModuleManager.RequestLogoutOauth();
        Pass(0.5);
        Assert.Equal((NameDefine.UILoginBasePageName, false), (Page, OauthDataMgr.IsLogin));
        BeginAgain();
        Assert.Equal(NameDefine.UILoginBasePageName, Page);
        Tap("onVisitor");
        Assert.Equal((NameDefine.UIHomePageName, guest), (Page, OauthDataMgr.Uid));
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_terms_can_be_read_and_declined_and_come_back_when_they_are_new()
    {
        var quit = Host.Quit;
        var quits = 0;
        Host.Quit = () => quits++;
        Begin();
        // The counting delegate has to be in place only while Begin runs. The tap below still
        // raises the count, although the real one is back by then.
        Host.Quit = quit;
        foreach (var (link, page) in new[] { (2, "terms"), (1, "privacy") })
        {
            UIProtocolPopupWindow.OnLinkClick("", link);
            Pass(0.5);
            // The texts are opened by the phone, so the proof is a recorded call with the address:
            // link 2 is the terms, link 1 the privacy text.
            Assert.Contains(Calls, call => call.Contains($"/protocol/{page}"));
        }
        // Declining asks the app to quit, once. As the test's delegate only counts, the window
        // stays usable for the tap that follows.
        Tap("onCancel");
        Assert.Equal((1, ""), (quits, ApplicationManager.mAppProtocolVersion));

        Tap("onConfirm");
        Tap("onVisitor");
        // A stored version that differs from the current one brings the terms back. They hold up
        // even a known player, who then gets home by the confirmation alone, without choosing a
        // login again.
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastUpdateProtocalVersion, "older");
        BeginAgain();
        Assert.Equal(NameDefine.UILoginBasePageName, Page);
        Tap("onConfirm");
        Assert.Equal(NameDefine.UIHomePageName, Page);
    }

    [Theory]
    [InlineData(5, "onVisitor")]
    [InlineData(6, "onPhone")]
    [InlineData(7, "onFacebookMax")]
    [InlineData(8, "GoogleLogin")]
    [InlineData(10, "EmailLogin")]
    public void The_server_switches_off_each_way_in_by_itself(int bit, string way)
    {
        string[] ways = ["onVisitor", "onPhone", "onFacebookMax", "GoogleLogin", "EmailLogin"];
        Begin();
        Tap("onConfirm");
        // A set bit switches a way off: bit 5 gives 32 and hides only the guest's button.
        CommonDataMgr.GoBit = 1L << bit;
        // The page looks at the bits again when this message comes, so it need not be reopened.
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAppVertion);
        // Comparing the whole list of hidden buttons also proves that the other four are still
        // shown.
        Assert.Equal([way], ways.Where(static name => !IsShown(name)));
    }

    [Fact]
    public void A_phone_number_gets_a_code_after_a_picture_was_read()
    {
        Begin();
        Tap("onConfirm");
        Tap("onPhone");
        Assert.Equal("United States", TextOf("countryName"));
        Tap("onCountry");
        Tap("chooseBtn");
        Assert.Equal("Australia", TextOf("countryName"));
        // The mask covers the button for the code until a number has been typed.
        Assert.True(IsShown("getCodeBtnMask1"));
        Type("phoneNumberIF", "5550100");
        Assert.False(IsShown("getCodeBtnMask1"));

        Server.Controls.Run("code", "123456");
        Tap("onGetCode1");
        // A wrong reading keeps the panel open for another try, and only the right one closes it
        // and sends the code.
        Type("InputCapthcha", "9999");
        Tap("CapthchaSureBtn");
        Assert.True(IsShown("CapthchaPanel"));
        Type("InputCapthcha", "1234");
        Tap("CapthchaSureBtn");
        Assert.False(IsShown("CapthchaPanel"));
        Pass(2);
        // Two seconds into the countdown the button shows a number in the fifties.
        Assert.Matches(@" \(5\d\)$", TextOf("getCodeText1"));
        // The code goes to the country's prefix joined with the typed number: 61 and 5550100.
        Assert.Equal("615550100", Server.Controls.Outbox[^1].To);

        Tap("onLogin"); // there is no code yet
        Type("verificationCodeIF1", "000000");
        Tap("onLogin");
        Assert.Equal(NameDefine.UIPhoneLoginBasePagePageName, Page);
        Assert.DoesNotContain("(", TextOf("getCodeText1")); // the count has ended with the try
        Type("verificationCodeIF1", "123456");
        Tap("onLogin");

        Assert.Equal((NameDefine.UIHomePageName, "615550100", false),
            (Page, OauthDataMgr.UserOauthInfor!.mobile, OauthDataMgr.CheckIsVisitor()));
        Assert.Empty(Errors);
    }

    [Fact]
    public void An_account_of_another_service_signs_in_or_is_linked()
    {
        Server.Controls.Run("settled", "on");
        Begin();
        Tap("onConfirm");
        Tap("GoogleLogin");
        Assert.Contains("loginGoogle()", Calls);
        // The message joins the account and its proof with a bar. With a false proof the server
        // refuses, and the player stays at the choice of logins.
        DeviceMessages.Send("GoogleLoginSuccess", "google-1|forged");
        Pass(0.5);
        Assert.Equal(NameDefine.UILoginBasePageName, Page);
        DeviceMessages.Send("GoogleLoginSuccess", Google);
        Pass(0.5);
        Assert.Equal(NameDefine.UIHomePageName, Page);
        var user = OauthDataMgr.Uid;

        // From now on the next login of another service is linked to the signed-in player instead
        // of starting a session of its own.
        OauthDataMgr.IsLoginType = OauthType.BindAccount;
        DeviceMessages.Send("FBLoginSuccess", $"facebook-1|{TestProof.Of("facebook-1")}");
        Pass(0.5);
        Assert.Equal((NameDefine.UIHomePageName, user), (Page, OauthDataMgr.Uid));
        // Confirming the window that follows the link signs the player out, at Google as well.
        Tap("onConfirm");
        Assert.Contains("logOutGoogle()", Calls);
        Assert.Equal(NameDefine.UILoginBasePageName, Page);

        // Signing in through the linked service must reach the same uid, which shows that the
        // server kept the link.
        DeviceMessages.Send("FBLoginSuccess", $"facebook-1|{TestProof.Of("facebook-1")}");
        Pass(0.5);
        Assert.Equal((NameDefine.UIHomePageName, user), (Page, OauthDataMgr.Uid));
        Assert.Empty(Errors);
    }

    [Fact]
    public async Task A_new_device_is_confirmed_with_the_code_that_the_old_one_shows()
    {
        Begin();
        Tap("onConfirm");
        // The older device is a plain client that shares the server and the clock with the app.
        var old = new TestApp(Server.Addresses.Bases, Time, "old device");
        old.User = (await old.Post<ResponseModelOfOauthResponseModel>(RequestPaths.LoginOauthUrl, ("userType", 107), ("account", Account),
            ("accessKey", TestProof.Of(Account)))).data!;
        // Asks the server, as the old device, for the code that its player would see.
        async Task<string> Look() => (await old.Get<ResponseModelOfDeviceOauthModel>(RequestPaths.GetDeviceOauthUrl)).data!.code!;
        await Look();

        DeviceMessages.Send("GoogleLoginSuccess", Google);
        Pass(0.5);
        Assert.True(IsShown(NameDefine.UIAccountVerificationPopWindowName));
        // The digits go to whatever has the focus, so the window must have taken it by itself. The
        // second digit then stands in the second box.
        Input.Type("12"); // without a tap
        Pass(0.1);
        Assert.Equal("2", TextOf("Number2"));
        // Just over a minute has to pass before the test asks for the code again.
        Pass(61);
        Tap("ReSendBtn");
        Pass(1);
        // Read only after the code was sent again, so that it is the one now in force.
        var code = await Look();
        Type("InputCode", "00000");
        // The surplus digits must not spoil the code, and the wrong attempt before it must not
        // block the right one.
        Type("InputCode", $"{code}99");
        Assert.Equal((NameDefine.UIHomePageName, old.User.uid), (Page, OauthDataMgr.Uid));

        // Now this device shows the code of the next one, again and again.
        await new TestApp(Server.Addresses.Bases, Time, "third device")
            .Post<ResponseModelOfOauthDeviceResponseModel>(RequestPaths.LoginOauthUrl, ("userType", 107), ("account", Account),
                ("accessKey", TestProof.Of(Account)));
        // The app learns of the waiting device by itself, without a tap, within these 16 seconds.
        Pass(16);
        // Each digit has a text of its own, so they are joined before they are compared with the
        // server's code.
        var shown = string.Concat(Scene.Find(NameDefine.UIVerificationCodePopupPopWindowName)!.FindBelow("Content")!.Below<Text>()
            .Select(static text => text.Value));
        Assert.Equal(await Look(), shown);
        Tap("onConfirm");
        Assert.False(IsShown(NameDefine.UIVerificationCodePopupPopWindowName));
        // The third device is still waiting, so closing the window only hides it until the next
        // round.
        Pass(16);
        Assert.True(IsShown(NameDefine.UIVerificationCodePopupPopWindowName));
        Assert.Empty(Errors);
    }

    /// <summary>Whoever the server no longer knows can sign in again at once, and again and again.</summary>
    [Fact]
    public async Task A_rejected_token_leads_back_to_the_choice_of_logins()
    {
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
        // The second round shows that a login made after a rejection can be rejected and replaced
        // in the same way.
        for (var i = 0; i < 2; i++)
        {
            // Uses the player's own token and device id, so its log-out makes the server forget
            // the login while the app still believes in it.
            var thief = new TestApp(Server.Addresses.Bases, Time, Host.DeviceId) { User = OauthDataMgr.UserOauthInfor! };
            await thief.Get<ResponseEmpty>(RequestPaths.LogoutOauthUrl);
            Loop.SetFocus(false);
            Pass(3600, 1);
            // Makes the token count as long overdue, so that the app asks the server about it when
            // the focus returns.
            OauthDataMgr.lastUpdateToken = default;
            // The hour away would exceed the usual limit of 30 minutes and restart the app. The
            // higher limit leaves the rejected token as the only reason to return to the logins.
            ApplicationManager.AppDynamicConfigure.OutTime_Minute = 1000;
            Loop.SetFocus(true);
            Pass(1);
            Assert.Equal((NameDefine.UILoginBasePageName, false, false), (Page, OauthDataMgr.IsLogin, OauthDataMgr.IsSaveUserLoginInfo));

            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnCompleteVersionCheck); // nobody is signed in by what was kept
            Pass(1);
            Assert.Equal(NameDefine.UILoginBasePageName, Page);
            Tap("onVisitor");
            Assert.Equal((NameDefine.UIHomePageName, true), (Page, OauthDataMgr.IsSaveUserLoginInfo));
        }
        // The setting is static, so the usual limit is put back for later tests.
        ApplicationManager.AppDynamicConfigure.OutTime_Minute = 30;
    }

    [Fact]
    public void Without_an_answer_a_known_player_goes_on_and_a_new_one_is_told()
    {
        Begin();
        Tap("onConfirm");
        // Only the next login request fails: the second tap below succeeds without any change
        // here.
        Server.Controls.Fail(RequestPaths.LoginOauthUrl.Path);
        Tap("onVisitor");
        Assert.Equal(NameDefine.UILoginBasePageName, Page);
        Assert.True(IsShown(NameDefine.UIGenerateTextPopWindowName));
        // A failed login must not be remembered as the last way in, or the next start would try to
        // continue it.
        Assert.False(PlayerPrefsManager.HasKey(PlayerPrefsKeyDefine.LastEntryAccountType));
        Tap("onVisitor");
        Assert.Equal(NameDefine.UIHomePageName, Page);

        foreach (var status in new[] { 500, 200 }) // the second is a reply without a user
        {
            // A known player gets home both on an error and on a reply without a user, because the
            // stored login is kept.
            Server.Controls.Fail(RequestPaths.GetTokenUrl.Path, status);
            BeginAgain();
            Assert.Equal((NameDefine.UIHomePageName, true), (Page, OauthDataMgr.IsLogin));
        }
    }

    [Fact]
    public void After_a_long_time_away_the_app_begins_again()
    {
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
        // The limit is 30 minutes: 29 away change nothing, while 95 restart the app once. In both
        // cases the player is home and signed in afterwards.
        foreach (var (minutes, isNew) in new[] { (29, false), (95, true) })
        {
            var restarts = 0;
            void Note(int _) => restarts++;
            EventTrigger.RegisterMessageHandler((int)UIEventUsage.OnResponseRestart, Note);
            Loop.SetFocus(false);
            // The clock jumps while the app has no focus, so the absence is noticed only when the
            // focus returns.
            Time.Advance(TimeSpan.FromMinutes(minutes));
            Loop.SetFocus(true);
            Pass(1);
            // Handlers outlive a test, so each round removes its own. The same local function
            // gives an equal delegate, by which it is found.
            EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.OnResponseRestart, Note);
            Assert.Equal((isNew ? 1 : 0, NameDefine.UIHomePageName, true), (restarts, Page, OauthDataMgr.IsLogin));
        }
    }
}
