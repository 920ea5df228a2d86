using System.Collections;
using Corvane.Upgrade;
using Qel.Brenlo;

namespace Corvane;

/// <summary>What follows an answer about versions: terms, a newer app, newer resources, an advert; then the log-in may go on.</summary>
public sealed partial class AppEntryManager
{
    private const int S_VersionTimeOut = 2;

    /// <summary>The longest wait for the picture of the upgrade window.</summary>
    private const float S_PictureTimeOut = 5;

    private bool mIsVersionKnown;

    /// <summary>Whether new resources are being installed.</summary>
    public bool mIsAssetUpdateting { get; private set; }

    private static bool IsLoginPage => UIPageManager.IsCurPageMatch(NameDefine.UILoginBasePageName);

    /// <summary>Shows the start-up advert if there is one, and lets the log-in go on.</summary>
    public void OnCompleteVersionCheck()
    {
        var index = -1;
        var advert = IsLoginPage ? AdvertDataMgr.S_Instance.GetNextStartupAdvertConfigure(out index) : null;
        if (advert is { type: AdvertType.CustomerVideo } && TempVideoDownloadManager.IsAlreadyDownload(advert.adUrl))
        {
            AppNetResponseCacheManager.LastPlayIndex = index;
            UIAdvertStartupAdpage.GetCustomerVideo(advert, CompleteNextFrame);
        }
        else if (advert is { type: AdvertType.Picture } && RealtimeImageDownloadHelper.IsAlreadyDownload(advert.adUrl))
        {
            AppNetResponseCacheManager.LastPlayIndex = index;
            UIStartUpAdFullScreenTexturePage.ShowUIAdvertFullScreenTextureAdPage(advert, CompleteNextFrame);
        }
        else
            NotifyComplete();
    }

    /// <summary>The start-up check of the scripts replaces this.</summary>
    [Replaceable]
    public void TestXlua()
    {
        if (!LuaPatch.Try(this, nameof(TestXlua)))
            ApplicationManager.LogDebug("--------------");
    }

    private static void NotifyComplete() => EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnCompleteVersionCheck);

    private static void CompleteNextFrame() => AsyncManager.Invoke(AsyncManager.WaitFor_Null, NotifyComplete);

    private void OnNotifyNeedForceUpgrade(int messageId) => CommonMuduleManager.RequestGetCommonVersion(S_VersionTimeOut);

    private void OnResponseGetAppVertion(int messageId) => StartRoutine(AppVertionCtrollProcess());

    private void OnNotifyAfterChangePage(int messageId, string previousPage, string currentPage)
    {
        // When the app comes back, the last page is announced anew.
        if (!mIsVersionKnown || previousPage == currentPage)
            return;
        // One that has failed to open fills the screen all the same.
        if (UIPageManager.CurUIBaseChangePage is not { IsWhole: true })
            return;
        if (currentPage == NameDefine.UIHomePageName)
            PackageTrial.Pass();
        else if (previousPage == NameDefine.UIHomePageName && currentPage != NameDefine.UILoginBasePageName)
            PackageTrial.Prove();
    }

    /// <summary>A declined upgrade of the app leads to the resources.</summary>
    private void OnResponseAppUpgradeOperate(int messageId, bool isUpdate)
    {
        if (!isUpdate && IsLoginPage)
            StartRoutine(ResourcesUpgradeProcess());
    }

    private IEnumerator AppVertionCtrollProcess()
    {
        var isAgreed = false;
        if (UIProtocolPopupWindow.TryOpenProtocolPopPage(() => isAgreed = true))
            while (!isAgreed)
                yield return AsyncManager.WaitFor_Null;

        // Later answers come to players who are in the game; the first one belongs to the start, wherever a script has led it.
        var isStart = IsLoginPage || !mIsVersionKnown;
        mIsVersionKnown = true;
        if (CommonDataMgr.mCommonVersionInfo is null)
        {
            if (isStart)
                RunBugFix();
            OnCompleteVersionCheck();
            yield break;
        }
        var state = CommonDataMgr.CheckAppUpgradeState();
        if (state != 0 && UIAppUpgradePopWindow.CheckIfCanShowUpgradePopWindow(state < 0))
            yield return DoShowUpgradePopWindow(state);
        else if (isStart)
            yield return ResourcesUpgradeProcess();
    }

    /// <summary>Runs the downloaded script. It may open windows, but a start goes on from the login page.</summary>
    private static void RunBugFix()
    {
        XluaManager.S_Instance.DoLoadLocalBugFix();
        if (!IsLoginPage)
            UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.BaseInfor);
    }

    private static IEnumerator DoShowUpgradePopWindow(int appVersionState)
    {
        var isForced = appVersionState < 0;
        var imageUrl = CommonDataMgr.mCommonVersionInfo?.imageUrl;
        if (string.IsNullOrEmpty(imageUrl))
        {
            UIAppUpgradePopWindow.GetUIAppUpgradePopWindow(isForced);
            yield break;
        }

        var isWaiting = true;
        var maxWaitTime = S_PictureTimeOut;
        Sprite? picture = null;
        var (width, height) = (0, 0);
        UILoadingMaskPage.ShowMask(2);
        RealtimeImageTempDownloadHelper.PreDownloadTexturePro(imageUrl, url =>
        {
            // After the time-out the mask is gone already, and the plain window shows.
            if (!isWaiting)
                return;
            isWaiting = false;
            UILoadingMaskPage.HideMask(false);
            ApplicationManager.LogDebug($"CommonDataMgr.mCommonVersionInfo.imageUrl={imageUrl}   ");
            if (url == imageUrl)
                picture = RealtimeImageTempDownloadHelper.GetCacheTexture(url, out width, out height);
        });
        while (isWaiting && maxWaitTime > 0)
        {
            yield return AsyncManager.WaitFor_Null;
            maxWaitTime -= Clock.Delta;
        }
        if (isWaiting)
        {
            isWaiting = false;
            UILoadingMaskPage.HideMask(false);
        }
        if (picture is not null)
        {
            UIAppUpgrade2PopWindow.ShowAppUpgradeView2(picture, width, height, isForced);
            yield break;
        }
        UIAppUpgradePopWindow.GetUIAppUpgradePopWindow(isForced);
        var md5 = MD5Helper.GetStingMD5(imageUrl);
        ApplicationManager.LogDebugError("更新图片缓存失败    maxWaitTime={0}   md5={1}", maxWaitTime, md5);
    }

    private IEnumerator ResourcesUpgradeProcess()
    {
        if (mIsAssetUpdateting)
        {
            ApplicationManager.LogDebugError("资源更新正在进行中 ");
            yield break;
        }
        ApplicationManager.LogDebug("继续资源更新流程");
        mIsAssetUpdateting = true;
        if (CommonDataMgr.CheckResourcesUpgradeState())
        {
            ApplicationManager.LogDebug("资源需要更新");
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyAssetUpgrade);
            yield return AssetUpgradeProcess();
            while (AppUpgradeManager.S_Instance.mUpgradeState != UpgradeStateUsage.UpgradeSuccess)
                yield return AsyncManager.WaitFor_Null;
            RunBugFix();
            CommonDataMgr.UpdateLocalResourcesVersion();
        }
        else
        {
            if (PackageTrial.Admit())
                AssetBundleZipUpgradeManager.S_Instance.OnAssetBundelCompleteUpgrade();
            RunBugFix();
            AppUpgradeManager.S_Instance.OnUpgradeSuccess();
        }
        mIsAssetUpdateting = false;
        OnCompleteVersionCheck();
    }

    /// <summary>Installs the package; when it fails, the player may try again as often as he likes.</summary>
    private IEnumerator AssetUpgradeProcess()
    {
        var upgrade = AppUpgradeManager.S_Instance;
        var url = CommonDataMgr.mCommonVersionInfo!.dataCheck!.url!;
        yield return upgrade.mUpgradeUrl == url ? upgrade.OnReBeginUpgrade() : upgrade.OnBeginUpgrade(url);
        if (upgrade.mUpgradeState == UpgradeStateUsage.UpgradeSuccess)
        {
            yield return AsyncManager.WaitFor_Null;
            ApplicationManager.LogDebug("更新资源完成 ----进入游戏");
            yield break;
        }
        ApplicationManager.LogDebug("更新失败！！ 用户选择是否重新下载");
        var fault = AssetBundleZipUpgradeManager.S_Instance.IsDiskFull ? "@diskFull" : "@connectErrorFailed";
        UIPageHelpUtility.PushSpecialPromptPage(true, "", fault, "@ReTry", PromptButtonStateEnum.OnlySureButton,
            () => StartRoutine(TryAssetUpgradeAgain()), false);
    }

    /// <summary>The package may have been replaced or withdrawn meanwhile, so the server is asked for it anew.</summary>
    private IEnumerator TryAssetUpgradeAgain()
    {
        CommonMuduleManager.RequestGetCommonVersion(S_VersionTimeOut);
        while (CommonMuduleManager.mVersionCheckState == VersionCheckState.Requesting)
            yield return AsyncManager.WaitFor_Null;
        if (CommonDataMgr.CheckResourcesUpgradeState())
            yield return AssetUpgradeProcess();
        else
            AppUpgradeManager.S_Instance.OnUpgradeSuccess();
    }

    /// <summary>Shows that scripts can mend the app.</summary>
    private void XluaEnvironmentCheck()
    {
        try
        {
            const string script = "hotfix('Corvane.AppEntryManager', 'TestXlua', function() CS.Debug.Log('[Lua]--------------') end)";
            XluaManager.S_Instance.LuaEngine.DoString(script, "chunk");
            TestXlua();
        }
        catch (Exception error)
        {
            ApplicationManager.LogCaught(error, error);
        }
    }
}
