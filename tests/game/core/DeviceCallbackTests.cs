/*
 * Checks how messages from the phone or a web page reach the game, and how the game calls out to
 * another app. The constructor puts the receiving components into the scene, saves a user and
 * listens to the event bus; Send then delivers a message by name and lets frames pass. Results are
 * read from the saved user, the recorded bus messages, the recorded platform calls or the logged
 * errors.
 */
namespace Game.Tests.Core;

public class DeviceCallbackTests : AppWorld
{
    private readonly List<string> mMessages = [];
    /// <summary>
    /// xUnit creates the class anew for each test, so each gets its own folder, which Dispose
    /// deletes.
    /// </summary>
    private readonly string mFolder = Directory.CreateTempSubdirectory("pictures").FullName;

    public DeviceCallbackTests()
    {
        ApplicationManager.mIsDebugLog = false;
        new SceneObject("Messages").Add<DeviceMessages>();
        new SceneObject("Callbacks").Add<PlatformMessageCallBack>();
        // The balances start at 5, so a case that expects 5 shows a value left untouched.
        OauthDataMgr.SaveUserInfoData(new OauthResponseModel { uid = 1, coin = 5, money = 5, diamond = 5 });
        foreach (var message in Enum.GetValues<UIEventUsage>())
        {
            // Handlers hear a message just when their parameter types match, so the plain and the
            // picture-carrying form both need one.
            EventTrigger.RegisterMessageHandler((int)message, Note);
            EventTrigger.RegisterMessageHandler<byte[]>((int)message,
                (id, picture) => mMessages.Add($"{(UIEventUsage)id} {Texture.Decode(picture)?.Width}"));
        }
    }

    /// <summary>
    /// Text that can't be parsed leaves the balance as it was: "many" is no number, and "7.5" is no
    /// whole number for the long diamond balance.
    /// </summary>
    [Theory]
    [InlineData("WebViewCoinCallBackData", "12.5", 12.5, 5, 5)]
    [InlineData("WebViewCoinCallBackData", "many", 5, 5, 5)]
    [InlineData("WebViewMoneyCallBackData", "0.75", 5, 0.75, 5)]
    [InlineData("WebViewDiamondCallBackData", "7", 5, 5, 7)]
    [InlineData("WebViewDiamondCallBackData", "7.5", 5, 5, 5)]
    public void A_web_page_reports_balances(string message, string text, double coin, double money, long diamond)
    {
        Send(message, text);

        var user = OauthDataMgr.UserOauthInfor!;
        Assert.Equal((coin, money, diamond), (user.coin, user.money, user.diamond));
    }

    [Theory]
    [InlineData("OnResume", "NotifyAppResume")]
    [InlineData("OnSystemShareCallback", "NotifySystemShareComplete")]
    [InlineData("IOSWebviewBack", "IOSWebviewBackClick")]
    [InlineData("JumpOtherAppCallback", "JumpOtherAppBackCallback")]
    public void The_phone_is_heard_on_the_bus(string message, string expected)
    {
        Send(message);

        Assert.Equal([expected], mMessages);
    }

    [Fact]
    public void A_picture_for_the_feedback_arrives_and_a_missing_one_does_nothing()
    {
        var file = Path.Combine(mFolder, "photo.png");
        File.WriteAllBytes(file, Texture.Blank(40, 30).ToPng());

        // The text is a path and a number parted by a bar. Of the three messages just this one
        // yields a picture, recorded with its width of 40; the missing file and the text without a
        // bar are passed over without an error.
        Send("onImagePath", $"{file}|1");
        Send("onImagePath", $"{mFolder}/none.png|1");
        Send("onImagePath", file);

        Assert.Equal(["ResponseFeedbackUploadPhoto 40"], mMessages);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_screenshot_taken_while_the_app_comes_back_is_not_shared()
    {
        var file = Path.Combine(mFolder, "shot.png");
        File.WriteAllText(file, "a picture");
        OauthDataMgr.IsLogin = true;
        CommonDataMgr.GoBit = 8;

        // Losing and regaining focus starts a period in which screenshots are ignored. It still
        // holds after 10 frames and is over after 30 more, when the same file is accepted.
        Loop.SetFocus(false);
        Loop.SetFocus(true);
        Frames(10);
        Send("ScreenShotCallback", file);
        Assert.DoesNotContain("hideSoftKeyboard()", Calls);

        Frames(30);
        Send("ScreenShotCallback", file);
        Assert.Contains("hideSoftKeyboard()", Calls);
        OauthDataMgr.IsLogin = false;
    }

    [Fact]
    public void A_partner_app_is_called_with_its_address_and_the_way_back()
    {
        var task = new DoubleSignTaskInfor { GoUrl = "partner://go", Url = "u" };
        // The prepared answer makes the platform call report success, which JumpToOtherApp hands
        // back.
        Answers["JumToOtherAppScheme"] = true;

        Assert.True(PlatformMessageCallBack.JumpToOtherApp(task));
        // The address travels as Base64, so "u" becomes "dQ==". The call itself also carries a
        // return address, which this form leaves out.
        Assert.Equal("partner://go?url=dQ==", PlatformMessageCallBack.GetJumpOtherAppSchemeUrl(task, false));
        Assert.Equal(["JumToOtherAppScheme(partner://go?url=dQ==&returnUrl=YnJlbmxvOi8vPw==)"], Calls);
    }

    [Fact]
    public void A_message_that_nobody_takes_is_reported()
    {
        Send("Dance");

        Assert.Single(Errors, static line => line.Contains("Dance"));
    }

    public override void Dispose()
    {
        Listeners.Forget();
        // The saved user is static state, so the one from the constructor is taken back here.
        OauthDataMgr.SaveUserInfoData(null);
        Directory.Delete(mFolder, true);
        base.Dispose();
    }

    private void Send(string message, string text = "")
    {
        DeviceMessages.Send(message, text);
        Frames();
    }

    private void Note(int message) => mMessages.Add($"{(UIEventUsage)message}");
}
