using System.Collections.Concurrent;
using Engine.Tests;

namespace Game.Tests;

/// <summary>A world with the app's stored values in a folder of its own, and a phone that gives the answers set here.</summary>
public abstract class AppWorld : World, IDeviceLayer
{
    private readonly string mFolder = Directory.CreateTempSubdirectory("brenlo").FullName;

    protected AppWorld()
    {
        UnityActivity.current = this;
        ApplicationManager.Caught = Caught.Enqueue;
        Answers["IsOpenRewardAd"] = false;
        // What other tests left; changed twice it is the same everywhere.
        LanguageController.UpdateCurrentLanguage(LanguageType.en_US);
        LanguageController.UpdateCurrentLanguage(LanguageType.zh_CN);
        Restart();
    }

    /// <summary>What the phone answers, by method.</summary>
    protected Dictionary<string, object?> Answers { get; } = [];

    /// <summary>The calls that reached the phone.</summary>
    protected List<string> Calls { get; } = [];

    /// <summary>The exceptions after which the app went on. A test takes out those that it wants, and fails on any other.</summary>
    protected ConcurrentQueue<Exception> Caught { get; } = [];

    public object? Call(string method, params object?[] arguments)
    {
        Calls.Add($"{method}({string.Join(", ", arguments)})");
        return Answers.GetValueOrDefault(method);
    }

    public object? CallClass(string className, string method, params object?[] arguments) => Call(method, arguments);

    /// <summary>Signs a user in without asking a server.</summary>
    protected static OauthResponseModel SignIn(LoginType loginType, OauthResponseModel? user = null)
    {
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.LastEntryAccountType, (int)loginType);
        OauthDataMgr.IsLogin = true; // no new login, which would begin to ask the servers
        OauthDataMgr.SaveUserLoginOauth(user ??= new() { goBit = CommonDataMgr.GoBit });
        return user;
    }

    /// <summary>
    /// Gives the app addresses that refuse at once. The usual ones may belong to a game that runs on this machine.
    /// </summary>
    protected void AskNobody()
    {
        Answers["GetIsProVersion"] = false;
        HttpProtocolUrls.KeepServers(Enum.GetValues<HostRole>().ToDictionary(static role => role, static _ => "http://127.0.0.1:1/v1"),
            Enumerable.Repeat(new SocketHost("127.0.0.1", 1), 8), "");
        HttpProtocolUrls.InitailedHttpServerUrl();
    }

    /// <summary>Lets the app find what it has stored, as after a new start.</summary>
    protected void Restart()
    {
        LeaveFolder();
        Host.DataFolder = Host.CacheFolder = mFolder;
    }

    public override void Dispose()
    {
        PlayerEnd.Come();
        OauthDataMgr.SaveUserInfoData(null);
        OauthDataMgr.IsLogin = false;
        LeaveFolder();
        Directory.Delete(mFolder, true);
        UnityActivity.current = null;
        ApplicationManager.mIsDebugLog = true;
        AppModuleTickManager.mUpdateCallbackEvent.Clear();
        AppModuleTickManager.mLateUpdateCallbackEvent.Clear();
        AppModuleTickManager.mFixedUpdateCallbackEvent.Clear();
        base.Dispose();
        // The next test's clock would wait for them.
        Assert.True(Outside.Settle(TimeSpan.FromSeconds(10)), $"{Outside.Running} requests of this test are on their way for ever.");
        ApplicationManager.Caught = null;
        Assert.Empty(Caught);
    }

    private static void LeaveFolder()
    {
        CommonDataMgr.Forget();
        UIAnyWherePopwindow.mIsShowing = false;
        AdvertDataMgr.S_Instance.DisposeInstance();
        WatchAdvertDataMgr.S_Instance.DisposeInstance();
        AdRewardManager.S_Instance.DisposeInstance();
        PlayerPrefsManager.S_Instance.DisposeInstance();
        Host.DataFolder = "";
        Preferences.DeleteAll();
    }
}
