/*
 * Plays through the app from its start page and checks what cuts across its parts: long absences,
 * midnight, a keyboard shortcut, links from web pages and the secrecy of the log. Begin starts the
 * app, Tap and Type act on its controls, and Pass lets time go by so that answers can arrive.
 * Absence is played by taking the focus away, advancing the clock and giving the focus back. Most
 * tests enter through PlayAsGuest.
 */
using System.Collections.Concurrent;
using Game.Tests.Account;

namespace Game.Tests.Core;

/// <summary>What happens to the app as a whole, against the real server.</summary>
public sealed class RunningAppTests : LoginWorld
{
    /// <summary>
    /// 29 and 30 stand on either side of the limit, which itself already counts as too long.
    /// </summary>
    [Theory]
    [InlineData(29, "")]
    [InlineData(30, "UILoginBasePage")]
    public void After_half_an_hour_in_the_background_the_app_starts_anew_and_the_player_is_home_again(int minutes, string restartedOn)
    {
        PlayAsGuest();
        var guest = OauthDataMgr.Uid;
        var page = "";
        // Notes the page at the moment of the restart, and appends, so that a second restart would
        // show as a doubled name.
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.OnResponseRestart, _ => page += Page);

        Loop.SetFocus(false);
        Time.Advance(TimeSpan.FromMinutes(minutes));
        Loop.SetFocus(true);
        Pass(2);

        Assert.Equal(restartedOn, page);
        // The same uid shows that the stored guest was signed in again and no new one made.
        Assert.Equal((NameDefine.UIHomePageName, true, guest), (Page, OauthDataMgr.IsLogin, OauthDataMgr.Uid));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Time_in_the_background_is_no_time_online_but_midnight_there_is_noticed()
    {
        // Ten minutes before midnight: the ten seconds played and the first absence end at about
        // 23:55, the second absence just after midnight.
        Time.SetUtcNow(new(2026, 12, 31, 23, 50, 0, TimeSpan.Zero));
        PlayAsGuest();
        var counter = AppOnlineStateController.S_Instance;
        var days = 0;
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.Notify_OneDayPass, _ => days++);
        Pass(10);

        StayAway(minutes: 5);
        // The five minutes away would make over 300 seconds if they were counted.
        Assert.InRange(counter.mLastUploadTime, 10, 12); // leaving has made a report due
        Assert.Equal(0, days);

        StayAway(minutes: 5);
        Assert.Equal(1, days);
        Assert.InRange(counter.mTotalOnlineTime, 0, 1); // the new day is being counted

        void StayAway(int minutes)
        {
            Loop.SetFocus(false);
            Time.Advance(TimeSpan.FromMinutes(minutes));
            Loop.SetFocus(true);
            Pass(0.5);
        }
    }

    [Fact]
    public void Q_opens_the_slot_machine_once_somebody_is_signed_in_unless_it_is_typed()
    {
        Begin();
        // Nobody is signed in yet, so the key must do nothing on the login page.
        Input.Strike(Key.Q);
        Pass(1);
        Assert.Equal(NameDefine.UILoginBasePageName, Page);
        Tap("onConfirm");
        Tap("onVisitor");

        var field = new SceneObject("Field").Add<InputField>();
        field.Focus();
        // With the field focused the letter belongs to the text and must not open anything.
        Input.Strike(Key.Q);
        Pass(1);
        Assert.Equal(NameDefine.UIHomePageName, Page);

        field.Leave();
        Input.Strike(Key.Q, KeyModifier.Control);
        Pass(1);
        Assert.Equal(NameDefine.UIHomePageName, Page);

        Input.Strike(Key.Q);
        Pass(1);
        Assert.Contains("Slot", Page);
    }

    [Fact]
    public void A_link_of_a_web_page_leads_into_the_app_with_its_value()
    {
        PlayAsGuest();

        // The first link has no proper address and the second a type that isn't a number; both
        // must be ignored without an error. The third carries its target as JSON and ends in a
        // fragment.
        string[] links =
        [
            "no address?clickType=2",
            "brenlo://go?clickType=web",
            """brenlo://go?clickType=2&clickValue={"url":"https://example.org/news"}#top""",
        ];
        foreach (var link in links)
            DeviceMessages.Send("WebViewEntryApp", link);
        Pass(0.1);

        Assert.StartsWith("UnityJumpAndroidWebview(https://example.org/news",
            Assert.Single(Calls, static call => call.Contains("Webview")));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Even_the_diagnostic_lines_hold_no_key_token_or_code()
    {
        // Lines may be logged from several threads at once, which a plain list wouldn't bear.
        var log = new ConcurrentQueue<string>();
        Log.Sink = (_, line) => log.Enqueue(line);
        // Turns the diagnostic lines on; without them the test would have little to search.
        Answers["IsShowUnityDebug"] = true;
        List<string> secrets = ["864213", "push-secret", Google.Split('|')[1]];
        Begin();
        Tap("onConfirm");

        DeviceMessages.Send("GoogleLoginSuccess", Google);
        DeviceMessages.Send("GetOrReflushPushToken", "push-secret");
        Pass(1);
        // The token has to be picked up before the logout, and again after the second login, as
        // each login may bring its own.
        secrets.Add(OauthDataMgr.UserOauthInfor!.token!.tokenValue!);
        OauthModuleManager.RequestLogoutOauth();
        Pass(1);

        Server.Controls.Run("code", "864213");
        Tap("onPhone");
        Type("phoneNumberIF", "5550100");
        Tap("onGetCode1");
        Type("InputCapthcha", "8642");
        Tap("CapthchaSureBtn");
        Type("verificationCodeIF1", "864213");
        Tap("onLogin");
        secrets.Add(OauthDataMgr.UserOauthInfor!.token!.tokenValue!);
        // Starts once more from what was stored, so that the automatic sign-in is logged too.
        BeginAgain();

        Assert.Equal(NameDefine.UIHomePageName, Page);
        // Proves that the lines about tokens were logged at all, for otherwise the next check
        // would pass on an empty log.
        Assert.Contains(log, static line => line.Contains("tokenValue"));
        Faults.None(log.Where(line => secrets.Exists(line.Contains)));
    }

    private void PlayAsGuest()
    {
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
    }
}
