/*
 * Follows the app from the opening of its start scene through the answer about versions to the
 * log-in, and then through upgrades, loss of focus and idle checks. The constructor prepares the
 * phone's answers and registers handlers that write what they hear into mMessages. Start brings
 * the app to rest on the login page and empties that list, so it has to come before a test sends
 * its own message. Answer then plays the server's reply and returns what followed from it. Frames
 * moves the app on, about 30 frames to a second, while Outside.Settle waits for work that runs
 * outside the frames.
 */
using Corvane.Localization;
using Corvane.Upgrade;

namespace Game.Tests.Core;

public class AppEntryTests : AppWorld
{
    /// <summary>
    /// Kept in the order heard and compared as a whole, so one message too many fails a test just
    /// as a missing one does.
    /// </summary>
    private readonly List<string> mMessages = [];

    public AppEntryTests()
    {
        // The start asks for these at once, so they must be set before StartScene.Open.
        Answers["getVersionName"] = "1.0.0";
        Answers["IsShowUnityDebug"] = false;
        Answers["GetAndroidChannelid"] = 0;
        Answers["GetIdfa"] = "";
        AskNobody();
        // Stands for the device's own setting, which the focus test expects to find again in the
        // background.
        Host.SleepTimeout = 120;
        CommonMuduleManager.mVersionCheckState = VersionCheckState.Requesting; // the tests answer in place of the server
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyOnCompleteVersionCheck, _ => mMessages.Add("complete"));
        EventTrigger.RegisterMessageHandler<bool>((int)UIEventUsage.NotifyAppFocusChange, (_, gained) => mMessages.Add($"focus {gained}"));
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage,
            (_, _, page) => mMessages.Add($"page {page}"));
    }

    [Fact]
    public void The_app_starts_in_the_order_of_its_parts()
    {
        StartScene.Open();
        string[] calls =
        [
            "getVersionName()",
            "IsShowUnityDebug()",
            "StartScreenAdapation()",
            "GetAndroidChannelid()",
            $"SetUUID({OauthModuleManager.Uuid})",
        ];
        // Only the listed calls are kept, so others may come between them; a wrong order or a
        // repeated call still fails.
        Assert.Equal(calls, Calls.Where(calls.Contains));

        Frames();
        Assert.True(UIPageManager.IsCurPageMatch(NameDefine.UILoginBasePageName));
        // The observer must not be there as early as the login page; it follows in the next step.
        Assert.Null(Scene.Find(nameof(AppObserver)));

        Frames();
        Assert.NotNull(Scene.Find(nameof(AppObserver)));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false)] // without an answer the log-in goes on
    [InlineData(true)]
    public void The_answer_about_versions_lets_the_log_in_go_on(bool isAnswered)
    {
        Start();
        // Both versions equal the installed 1.0.0, so nothing has to be upgraded and the answer
        // leads straight on.
        if (isAnswered)
            CommonDataMgr.mCommonVersionInfo = new CommonVersionInfo { version = "1.0.0", forceVersion = "1.0.0", protocolVersion = "" };

        Assert.Equal("complete", Answer());
    }

    [Fact]
    public void Later_answers_leave_a_player_who_is_in_the_game_alone()
    {
        Start();
        CommonDataMgr.mCommonVersionInfo = new CommonVersionInfo { version = "1.0.0", forceVersion = "1.0.0", protocolVersion = "" };
        // This first answer completes the start. Only because of it does the second one, after the
        // change of page, have no effect.
        Answer();
        OpenOther();

        Assert.Equal("", Answer());
    }

    [Fact]
    public void A_start_that_a_script_has_led_away_goes_on_from_the_login_page()
    {
        Start();
        CommonDataMgr.mCommonVersionInfo = new CommonVersionInfo { version = "1.0.0", forceVersion = "1.0.0", protocolVersion = "" };
        // Here the page changes before any answer has come. The start is still open, so the answer
        // first brings the login page back and then reports completion.
        OpenOther();

        Assert.Equal("page UILoginBasePage, complete", Answer());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_package_has_passed_once_the_home_page_has_really_opened(bool opens)
    {
        Start();
        Answer();
        SafeFile.Write(Path.Combine(ConstDefine.S_LocalAssetBundleTopDirectoryPath, PackageSeal.FileName), "signature\ndigests"u8);
        // Puts the trial under way; its stored state ends in "running" until the home page has
        // opened.
        Assert.True(PackageTrial.TryUse());

        // Only the name is that of the home page; class and layout are borrowed. The exception
        // strikes before the page is visible, so a page that was merely asked for must not end the
        // trial.
        UIPageManager.OpenChangePage<OtherPage>(NameDefine.UIHomePageName, PathDefine.UILoginBasePagePath,
            beforeVisibleAct: _ =>
            {
                if (!opens)
                    throw new InvalidOperationException("An element is missing.");
            });

        // The exception does not reach the test but is collected in Caught, which is emptied
        // because it was expected.
        Assert.Equal(opens, Caught.IsEmpty);
        Caught.Clear();
        Assert.EndsWith(opens ? "ended" : "running", PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.PackageTrial, ""));
        PackageTrial.Forget();
    }

    [Theory]
    [InlineData("")]
    [InlineData("http://127.0.0.1:1/picture.png")] // that does not come
    public void An_app_that_is_too_old_goes_no_further(string imageUrl)
    {
        Start();
        CommonDataMgr.mCommonVersionInfo = new CommonVersionInfo
        {
            version = "2.0.0",
            forceVersion = "2.0.0",
            protocolVersion = "",
            imageUrl = imageUrl,
        };

        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAppVertion);
        // About five seconds, enough to show that a picture that fails to load does not let the
        // log-in slip through or leave the mask up.
        Frames(160);

        Assert.Empty(mMessages);
        Assert.False(UILoadingMaskPage.IsShowing);
    }

    [Fact]
    public void The_log_in_waits_until_new_resources_are_installed()
    {
        Start();
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyAssetUpgrade, _ => mMessages.Add("resources"));
        CommonDataMgr.mCommonVersionInfo = new CommonVersionInfo
        {
            version = "1.0.0",
            forceVersion = "1.0.0",
            protocolVersion = "",
            dataCheck = new() { url = "http://127.0.0.1:1/resources.zip", version = "1.0.1" },
        };

        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAppVertion);
        Frames(5);
        // The download fails outside the frames, so the test waits for that first and then gives
        // the app frames in which to offer another try.
        Assert.True(Outside.Settle(TimeSpan.FromSeconds(20)));
        Frames(55);
        Assert.Equal(["resources"], mMessages);
        Assert.Contains(Scene.All<Text>(), static text => text.Object.ActiveInScene
            && text.Value == LocalizationManager.GetLocalizationByKey("@ReTry"));
        // The version of the resources may change only after an installation, so a failed download
        // leaves it empty.
        Assert.Equal("", ApplicationManager.mAppResourcesVersion);

        // Called directly in place of a download that succeeds. Only now may "complete" follow.
        AppUpgradeManager.S_Instance.OnUpgradeSuccess();
        Frames(2);
        Assert.Equal(["resources", "complete"], mMessages);
        Assert.Equal("1.0.1", ApplicationManager.mAppResourcesVersion);
    }

    [Fact]
    public void A_declined_upgrade_of_the_app_leads_on_and_an_accepted_one_does_not()
    {
        Start();
        // True accepts the upgrade, and the log-in must stay where it is; false declines it and
        // lets the log-in go on.
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseAppUpgradeOperate, true);
        Frames(5);
        Assert.Empty(mMessages);

        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseAppUpgradeOperate, false);
        Frames(5);
        Assert.Equal(["complete"], mMessages);
    }

    [Fact]
    public void In_the_background_the_device_has_its_screen_back_and_everybody_hears_of_it()
    {
        Start();
        // With focus the app replaces the device's 120 by -1; it puts 120 back when focus goes and
        // sets -1 again on return.
        Assert.Equal(-1, Host.SleepTimeout);

        Loop.SetFocus(false);
        Assert.Equal(120, Host.SleepTimeout);
        Time.Advance(TimeSpan.FromMinutes(10));
        Loop.SetFocus(true);
        Frames(2);

        Assert.Equal(-1, Host.SleepTimeout);
        Assert.Equal(["focus False", "focus True", $"page {NameDefine.UILoginBasePageName}"], mMessages);

        Loop.SetFocus(false);
        // Quitting in the background must not write the remembered 120 over a value that has
        // changed since.
        Host.SleepTimeout = 60; // changed by the player meanwhile
        Loop.Quit();
        Assert.Equal(60, Host.SleepTimeout);
    }

    [Fact]
    public void Checks_wait_until_nobody_touches_the_screen()
    {
        Start();
        var entry = AppEntryManager.S_Instance;
        // Each round lasts 120 frames, or 4 seconds, so the distance to the last touch stays near
        // 4 only if each touch is noted.
        for (var touch = 0; touch < 10; touch++)
        {
            Input.Press(new(5, 5));
            Input.Release();
            Frames(120);
            Assert.InRange(Clock.Time - entry.LastOperateTime, 3.8f, 4.1f);
        }

        // The 1200 frames of the loop and these 930 make 71 seconds. The time noted has moved from
        // the last touch, near 36, to 70 without a touch, so the check itself sets it.
        Frames(31 * 30); // past the check at 70 seconds
        Assert.Equal(70, entry.LastOperateTime, 0.5f);
    }

    public override void Dispose()
    {
        Listeners.Forget();
        AppOnlineStateController.S_Instance.DisposeInstance();
        base.Dispose();
    }

    /// <summary>
    /// Borrows the login page's layout, so the other page needs none of its own.
    /// </summary>
    private static void OpenOther() => UIPageManager.OpenChangePage<OtherPage>("OtherPage", PathDefine.UILoginBasePagePath);

    /// <summary>Has an answer about versions come, and tells what follows.</summary>
    private string Answer()
    {
        // Cleared first, so the result tells only what this answer caused; an empty result means
        // that nothing followed.
        mMessages.Clear();
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAppVertion);
        Frames(5);
        return string.Join(", ", mMessages);
    }

    /// <summary>
    /// Leaves the app on the login page with its first requests over. The list is cleared last, or
    /// the page changes of the start would be taken for effects of the test.
    /// </summary>
    private void Start()
    {
        StartScene.Open();
        Frames(4);
        // The first requests find no server here.
        Outside.Settle(TimeSpan.FromSeconds(10));
        Frames(2);
        mMessages.Clear();
    }

    private sealed class OtherPage : UIBaseChangePage;
}
