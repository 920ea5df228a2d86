namespace Qel.Brenlo;

/// <summary>Requests of what all features share. The answers go to <see cref="CommonDataMgr"/>.</summary>
public static class CommonMuduleManager
{
    private const string S_OldestPacket = "1.0.0";

    static CommonMuduleManager()
    {
        PlayerEnd.Resets(typeof(CommonMuduleManager));
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.Notify_OneDayPass, OnNotifyOneDayPass);
        // The countries have names in the old language. Whoever shows them next asks for the new ones.
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.NotifySwitchLanguage, static _ => CommonDataMgr.SaveCountryCode(null));
    }

    /// <summary>The question whether to ask for the home configuration once more.</summary>
    private static UIGeneratePopupPage? s_RetryQuestion;

    public static VersionCheckState mVersionCheckState { get; internal set; }

    /// <summary>
    /// Asks for the home configuration. With the flag the player may try again when that fails, until it has come by itself.
    /// </summary>
    public static void RequestGetCommonIndex(string iap, bool isShowErrorPop) =>
        ServerRequests.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl, (reply, _) =>
        {
            if (reply?.data is { } index)
            {
                CommonDataMgr.mCommonIndexModel = index;
                // What waits behind it gets its turn.
                if (s_RetryQuestion is { IsAboutNetwork: true } question)
                    UIPageManager.HidePopwindow(question);
                AppOnlineStateController.S_Instance.SetOnlineTimeInfor(index);
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetCommonIndex, index);
                return;
            }
            ApplicationManager.LogDebug("获取首页接口配置失败");
            // A login that has ended meanwhile is why it failed, and trying again would not help.
            if (!isShowErrorPop || UIPageManager.IsCurPageMatch(NameDefine.UILoginBasePageName))
                return;
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetCommonIndexError);
            if (s_RetryQuestion is { IsAboutNetwork: true })
                return;
            s_RetryQuestion = UIPageHelpUtility.PushErrorRetryView(Again, true, true, "", "@connectErrorFailed", "@confirm");
            // Some pages ask by themselves once the network is back.
            if (Inquiry.Answering is null)
                s_RetryQuestion?.transform?.GetOrAdd<RequestedContent>().Ask(Again, static () => true, isQuiet: true);

            void Again() => RequestGetCommonIndex(iap, true);
        }, isShowMask: false, 0, ("iap", iap), ("forUnity", "1"));

    public static void RequestGetLoginTips(bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfLoginTipsResponse>(RequestPaths.GetLoginTipsUrl, static (reply, _) =>
        {
            CommonDataMgr.SaveLoginTips(reply?.data);
            if (reply?.data is null)
                ApplicationManager.LogDebug("获取首页接口配置失败");
            else
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseCommonLoginTips);
        }, isShowMask);

    public static void RequestGetCommonTime() =>
        ServerRequests.Get<ResponseModelOfCommonTime>(RequestPaths.GetCommonTimeUrl, ResponseGetCommonIndex, isShowMask: false);

    /// <summary>Tells the server for how many seconds more the app was in use.</summary>
    public static void RequestAccessLog(int second, Action<ResponseEmpty?, HttpErrorResponse?>? callback) =>
        ServerRequests.Post<ResponseEmpty>(RequestPaths.PostCommonAccessLogUrl, (reply, error) =>
        {
            callback?.Invoke(reply, error);
            EventTrigger.TriggerMessage((int)UIEventUsage.Response_CommonAccessLog, reply, error);
        }, isShowMask: false, 0, ("time", $"{second}"));

    /// <summary>
    /// Asks for the newest version of the app, one question at a time.
    /// In the end ResponseGetAppVertion (5) is raised, also after a failure.
    /// </summary>
    public static void RequestGetCommonVersion(int timeout)
    {
        if (mVersionCheckState == VersionCheckState.Requesting)
            return;
        if (mVersionCheckState == VersionCheckState.Fail)
            ApplicationManager.LogDebug("再次检测版本");
        mVersionCheckState = VersionCheckState.Requesting;

        var packetVersion = ApplicationManager.mAppResourcesVersion;
        // A package that has lost a file since is asked for again.
        var packetMd5 = PackageSeal.IsStoreWhole() ? ApplicationManager.mAppResourcesMD5 : "";
        var installed = ApplicationManager.mAppVersion;
        var recorded = ApplicationManager.LastRecordAppVersion;
        if (CommonDataMgr.GetAppVersionValue(installed) < CommonDataMgr.GetAppVersionValue(recorded))
        {
            // An older app was installed over a newer one, whose resources and scripts are not for it.
            ApplicationManager.LogDebug($"应用版本降低  {recorded} => {installed}");
            packetVersion = S_OldestPacket;
            packetMd5 = "";
            XluaManager.S_Instance.DeleteLocalXluaFile();
        }
        ServerRequests.Get<ResponseModelOfCommonVersionInfo>(RequestPaths.GetCommonVersionUrl, ResponseGetCommonVersion,
            isShowMask: false, timeout, ("packetVersion", packetVersion), ("packetMd5", packetMd5));
    }

    public static void RequestGetCountryCodes() =>
        ServerRequests.Get<ResponseModelOfListOfCountryCodeModelcs>(RequestPaths.GetCommonCountryCodeUrl, static (reply, _) =>
        {
            if (reply?.data is null)
                ApplicationManager.LogDebug("获取国家列表失败");
            else
                CommonDataMgr.SaveCountryCode(reply);
        }, isShowMask: false);

    /// <summary>Asks why a game is locked. It is named as in <see cref="GameId"/>, or by its number.</summary>
    public static void RequestGetGameLockInfo(string gameId) =>
        ServerRequests.Get<ResponseModelOfGameLockInfoResponse>(RequestPaths.GetGameLockInfoUrl, (reply, error) =>
        {
            if (reply is { code: ServerRequests.Success })
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGameLockInfo, reply.data, gameId);
            Tell(error?.message);
        }, ("gameId", gameId));

    /// <summary>Takes the prizes that wait for opening a game, and goes on with what was paid; after a failure with none.</summary>
    public static void RequestGetGameUnLock(string gameId, bool isTask, Action<AccountMemberInfo?> goOn) =>
        ServerRequests.Get<ResponseModelOfGameUnlockResponse>(RequestPaths.GetGameUnLockUrl, (reply, error) =>
        {
            if (reply is { code: ServerRequests.Success })
            {
                if (isTask)
                    MissionMuduleManager.RequestGetMissioinList(true);
                OauthDataMgr.UpdateAccount(reply.data?.memberInfo, false, true);
            }
            Tell(error?.message);
            goOn(reply?.data?.memberInfo);
        }, ("gameId", gameId));

    public static void RequestReportPushToken(string token) =>
        ServerRequests.Get<ResponseEmpty>(RequestPaths.ReportTokenUrl, null, isShowMask: false, 0, ("token", token), ("tokenType", "2"));

    public static void RequestGetShareQRCode() =>
        ServerRequests.Get<ResponseModelOfListOfShareQRCodeResponse>(RequestPaths.GetShareQRCodeUrl, ResponseGetCountryCodes,
            isShowMask: false, 0, ("forUnity", "1"));

    /// <summary>A new day has new videos, spins and shares, whichever page shows.</summary>
    private static void OnNotifyOneDayPass(int messageId)
    {
        if (OauthDataMgr.IsLogin)
            RequestGetCommonIndex("1", false);
    }

    private static void ResponseGetCommonIndex(ResponseModelOfCommonTime? reply, HttpErrorResponse? error)
    {
        if (reply?.data is { } time)
            CommonDataMgr.SaveCommonTime(time);
    }

    private static void ResponseGetCountryCodes(ResponseModelOfListOfShareQRCodeResponse? reply, HttpErrorResponse? error)
    {
        if (reply?.data is { } codes)
            CommonDataMgr.SetShareQRCodeInfo(codes);
        else
            ApplicationManager.LogDebug("获取分享二维码失败");
    }

    private static void ResponseGetCommonVersion(ResponseModelOfCommonVersionInfo? reply, HttpErrorResponse? error)
    {
        mVersionCheckState = error is null ? VersionCheckState.Success : VersionCheckState.Fail;
        if (error is null)
            ApplicationManager.LastRecordAppVersion = ApplicationManager.mAppVersion;
        else
            ApplicationManager.LogDebug($"版本检测失败，稍后重试  {DateTime_Ex.Now}");
        CommonDataMgr.SaveCommonVersion(error is null ? reply : null);
    }
}
