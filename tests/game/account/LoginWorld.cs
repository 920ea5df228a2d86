using Game.Tests.Net;

namespace Game.Tests.Account;

/// <summary>The whole app against the real server, from its start on, with hands that press its buttons.</summary>
public abstract class LoginWorld : NetWorld
{
    protected const string Account = "google-1";

    protected LoginWorld()
    {
        Scene.Find("Ticks")!.DestroyNow();
        Answers["getVersionName"] = "1.0.0";
        Answers["IsShowUnityDebug"] = false;
        Answers["GetAndroidChannelid"] = 0;
        Answers["GetDeviceInfor"] = "";
        Forget();
    }

    /// <summary>What the device says of a player who has signed in to his external account.</summary>
    protected static string Google => $"{Account}|{TestProof.Of(Account)}";

    /// <summary>The name of the page that fills the screen.</summary>
    protected static string Page => UIPageManager.CurUIBaseChangePage?.PageName ?? "";

    /// <summary>Starts the app and lets the start come to an end.</summary>
    protected void Begin()
    {
        Assert.NotNull(Server);
        StartScene.Open();
        Pass(1);
    }

    /// <summary>Starts the app and signs up, as far as the home page.</summary>
    protected void BeginAsMember()
    {
        Begin();
        Tap("onConfirm");
        Tap("GoogleLogin");
        DeviceMessages.Send("GoogleLoginSuccess", Google);
        Until(() => Page == NameDefine.UIHomePageName);
    }

    /// <summary>Ends the app and starts it again with what it has stored.</summary>
    protected void BeginAgain()
    {
        UIPageManager.HideAllPopWindows();
        Loop.Quit();
        Scene.Clear();
        Restart();
        Forget();
        Begin();
    }

    protected static bool IsShown(string name) => Scene.Find(name) is { ActiveInScene: true };

    /// <summary>Presses the middle of a node.</summary>
    protected void Tap(string name)
    {
        var node = Find(name);
        Input.Press(Camera.Main!.ToScreen(node.Rect.ToWorld(node.Rect.Own.Center)));
        Pass(0.1);
        Input.Release();
        Pass(0.5);
    }

    protected void Type(string name, string text)
    {
        Tap(name);
        Input.Strike(Key.A, KeyModifier.Control);
        Input.Type(text);
        Pass(0.1);
    }

    protected void Until(Func<bool> condition, double frame = 1 / 30.0, Action? eachFrame = null)
    {
        for (var seconds = 0.0; !condition(); seconds += frame)
        {
            Assert.True(seconds < 40, "It never came.");
            eachFrame?.Invoke();
            Pass(frame, frame);
        }
    }

    protected static string TextOf(string name) => Find(name).Below<Text>().First().Value;

    public override void Dispose()
    {
        UIPageManager.HideAllPopWindows();
        Forget();
        base.Dispose();
    }

    private static SceneObject Find(string name) => Scene.Find(name) ?? throw new InvalidOperationException($"There is no {name}.");

    /// <summary>Forgets what the app holds in memory, as its end does.</summary>
    private static void Forget()
    {
        Listeners.Forget();
        OauthDataMgr.Listen();
        AccountModuleManager.Listen();
        RoomSocketClient.Forget();
        TreasureSocketClient.Forget();
        AppNetResponseCacheManager.Forget();
        OauthDataMgr.IsLogin = false;
        OauthDataMgr.SaveUserInfoData(null);
        CommonDataMgr.mCommonVersionInfo = null;
        CommonMuduleManager.mVersionCheckState = VersionCheckState.None;
        OauthModuleManager.mAndroidDeviceInfor = null;
        DeviceInfo.CountryCode = "";
        AppOnlineStateController.S_Instance.DisposeInstance();
    }
}
