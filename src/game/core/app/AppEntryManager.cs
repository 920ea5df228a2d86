using System.Collections;
using Corvane.CacheEx;
using Corvane.Localization;
using Corvane.Upgrade;
using Qel.Brenlo;

namespace Corvane;

/// <summary>The root of the app: starts it step by step, ticks its services, and takes what happens to it as a whole.</summary>
public sealed partial class AppEntryManager : SingleMono<AppEntryManager>
{
    /// <summary>The screen's time-out while none is saved.</summary>
    private const int S_NoSleepTime = int.MinValue;
    private const int S_NeverSleep = -1;

    private Routine? m_LoopDeviceOauth;
    private Routine? m_LoopUploadAdverNew;

    /// <summary>The root of all pages.</summary>
    [Stored] public SceneObject? mGlobalUIObject { get; set; }

    public bool mIsFocusOn { get; private set; } = true;

    /// <summary>The time-out that the device had before the app kept its screen on.</summary>
    public int mScreenSleepTime { get; private set; } = S_NoSleepTime;

    /// <summary>When the player last touched the screen, or a check last ran, in game time.</summary>
    public float LastOperateTime { get; private set; }

    public override bool IsNotDestroyedOnLoad => true;

    /// <summary>Asks the server anew for all that a start needs.</summary>
    public void OnReInitialApp()
    {
        ConfigMuduleManager.RequestGetServerConfigure();
        CommonMuduleManager.RequestGetLoginTips(false);
        CommonMuduleManager.RequestGetCommonVersion(S_VersionTimeOut);
        WatchAdvertModuleManager.RequestGetAdvert(AdvertLocation.StartUp, false);
    }

    /// <summary>While a user is signed in, asks again and again whether another device wants to sign in.</summary>
    public void StartLoopDeviceOauth()
    {
        StopLoopDeviceOauth();
        m_LoopDeviceOauth = StartRoutine(OauthDataMgr.LoopDeivceOauth());
    }

    public void StopLoopDeviceOauth() => Stop(ref m_LoopDeviceOauth);

    /// <summary>While a user is signed in, reports the adverts that were shown.</summary>
    public void StartLoopUploadAdverNew()
    {
        StopLoopUploadAdverNew();
        m_LoopUploadAdverNew = StartRoutine(AdvertDataMgr.S_Instance.LoopUploadAdverNew());
    }

    public void StopLoopUploadAdverNew() => Stop(ref m_LoopUploadAdverNew);

    /// <summary>Forgets assets that nothing needs, when the player rests or waits anyway.</summary>
    public void ResoucesCheck()
    {
        if (TryRest(5))
            Assets.UnloadUnused();
    }

    public void GCCheck()
    {
        if (TryRest(10))
            GC.Collect();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SerializeManager.OnError = static fault => Debug.LogError(fault);
        ApplicationManager.Initial();
        HttpProtocolUrls.InitailedHttpServerUrl();
        KeepScreenOn();
        ResourcesManagerUtility.MarkNotDestroyOnLoad(mGlobalUIObject ??= Scene.Find(StartScene.UIRoot));
        AppPlatformManager.Current.Call("StartScreenAdapation");
        OauthModuleManager.GetSupportChannel();
        UnityActivity.CallJavaClass_AppsFlayer("SetUUID", OauthModuleManager.Uuid);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.NotifyNeedForceUpgrade, OnNotifyNeedForceUpgrade);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.ResponseGetAppVertion, OnResponseGetAppVertion);
        EventTrigger.RegisterMessageHandler<bool>((int)UIEventUsage.ResponseAppUpgradeOperate, OnResponseAppUpgradeOperate);
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyAfterChangePage);
    }

    protected override void OnStart() => StartRoutine(StartApp());

    protected override void OnFrame()
    {
        if (Input.PressBegan)
            LastOperateTime = Clock.Time;
        UpdateTick(Clock.RealTime);
        // A player who types means the letter.
        if (Input.KeyPressed(Key.Q) && !Input.Typing.Alive() && OauthDataMgr.IsLogin)
            APPFunctionJumpManager.JumpTo(ClickType.SlotBet);
    }

    protected override void OnFocus(bool gained)
    {
        mIsFocusOn = gained;
        if (gained)
            KeepScreenOn();
        else
            OnLeave();
        SocketClient.OnAppFocusChange(gained);
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyAppFocusChange, gained);
        if (!gained)
            return;
        if (UIPageManager.CurUIBaseChangePage is { } page)
            EventTrigger.TriggerMessage((int)UIEventUsage.NotifyAfterChangePage, page.PageName, page.PageName);
        UIHomePage.DelayDoCheckJump(AsyncManager.WaitFor_Null);
    }

    protected override void OnQuit()
    {
        GiveBackScreen();
        SocketClient.StopAllSocket(isDisconnectServer: true);
        AppOnlineStateController.S_Instance.StopTick();
        OauthDataMgr.KeepForNextStart();
        PlayerPrefsManager.Save();
    }

    /// <summary>The start, spread over three frames. The first shows something already; a server is needed from the second on.</summary>
    private IEnumerator StartApp()
    {
        LanguageController.Initaield();
        DeviceInfo.CheckSimulator();
        UIPageManager.InitialedPageManager();
        UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.BaseInfor);
        AssetBundleZipUpgradeManager.S_Instance.OnAssetBundelCompleteUpgrade();
        LocalizationManager.LoadDefaultLocalizationConfig();
        RunBugFix();
        do
            yield return AsyncManager.WaitFor_Null;
        while (!Host.IsServerReady());

        UnityNetworkManager.InitialedUnityNetworkManager();
        OauthDataMgr.SaveUserInfoData(OauthDataMgr.oauthResponseModel);
        // While the server answers there is time for the rest.
        OnReInitialApp();
        AppObserver.S_Instance.InitialedAppObserver();
        AppIAPManager.S_Instance.StartAPPIAPManager();
        APPFunctionJumpManager.S_Instance.OcObserveScreenshot();
        StartRoutine(AppOnlineStateController.S_Instance.DoUpLoadOnLineTime());
        XluaEnvironmentCheck();
        yield return AsyncManager.WaitFor_Null;

        if (OauthDataMgr.IsSaveUserLoginInfo)
            UIHomePage.FetchBanners();
        ShareTool.DeleteAllShareTexture();
        AppTempTextureCacheManager.DeleteAllTempTexture(30);
        AppTempVideoCacheManager.DeleteAllTempVideo(7);
        StartRoutine(AsyncManager.DelayDoActionRepeat(10, 30, ResoucesCheck));
        StartRoutine(AsyncManager.DelayDoActionRepeat(60, 120, GCCheck));
    }

    private static void UpdateTick(float currentTime)
    {
        ScreenClickManager.S_Instance.UpdateTick(currentTime);
        XluaManager.S_Instance.UpdateTick(currentTime);
        DownloadManager.S_Instance.UpdateTick(currentTime);
        UIPageManagerUtility.S_Instance.UpdateTick(currentTime);
        TimeTickUtility.S_Instance.UpdateTick(currentTime);
        AppOnlineStateController.S_Instance.UpdateTick(currentTime);
    }

    private void OnLeave()
    {
        AppOnlineStateController.S_Instance.TryUpLoadOnLineState();
        OauthDataMgr.KeepForNextStart();
        ResoucesCheck();
        GCCheck();
        GiveBackScreen();
    }

    private void KeepScreenOn()
    {
        if (mScreenSleepTime == S_NoSleepTime)
            mScreenSleepTime = Host.SleepTimeout;
        Host.SleepTimeout = S_NeverSleep;
    }

    private void GiveBackScreen()
    {
        if (mScreenSleepTime == S_NoSleepTime)
            return;
        Host.SleepTimeout = mScreenSleepTime;
        mScreenSleepTime = S_NoSleepTime;
    }

    /// <summary>Whether nobody has touched the screen for so many seconds, or nobody can.</summary>
    private bool TryRest(float seconds)
    {
        if (Clock.Time - LastOperateTime < seconds && !UILoadingMaskPage.IsShowing)
            return false;
        LastOperateTime = Clock.Time;
        return true;
    }

    private static void Stop(ref Routine? routine)
    {
        routine?.Stop();
        routine = null;
    }
}
