using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// From the start to the log-out. A start that finds a kept login asks for its token anew; a login that is completed begins what
/// runs while somebody is signed in; coming back after a long time begins again at the login page.
/// </summary>
public static partial class OauthDataMgr
{
    private const int S_DeviceOauthSeconds = 15;

    /// <summary>How old the balances may be when the player comes back from a web page.</summary>
    private const int S_WebviewSeconds = 60;

    /// <summary>The pages that lead home once somebody has signed in.</summary>
    private static readonly string[] S_LoginPages =
        [NameDefine.UILoginBasePageName, NameDefine.UIPhoneLoginBasePagePageName, NameDefine.UIEmailLoginPageName];

    /// <summary>When the app last went to the background, in Unix seconds; 0 before the first time.</summary>
    [OfDevice]
    private static long curSwitchBackstage;

    /// <summary>When the server last answered about the token, in local time.</summary>
    public static DateTime lastUpdateToken { get; set; }

    /// <summary>Makes a record the signed-in user; its mask decides which features the app has.</summary>
    public static void SaveUserInfoData(OauthResponseModel? data)
    {
        UserOauthInfor = data;
        CommonDataMgr.GoBit = data?.goBit ?? 0;
    }

    /// <summary>Completes a login.</summary>
    public static void SaveUserLoginOauth(OauthResponseModel reply)
    {
        if (UserOauthInfor is { } former && former.uid != reply.uid)
            PlayerEnd.Come();
        OauthModuleManager.mIsGuestSigningUp = false;
        CommonDataMgr.KeepIndexFor(reply.uid);
        _loginStatus = (LoginType)PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.LastEntryAccountType, 0);
        SaveUserLoginInfor(reply);
    }

    /// <summary>Completes a login that was kept from an earlier run.</summary>
    public static void SaveTokenUserLoginInfo(OauthResponseModel reply) => SaveUserLoginOauth(reply);

    public static void SaveUserLoginInfor(OauthResponseModel reply)
    {
        SaveUserInfoData(reply);
        ApplicationManager.LogDebug($"uid={reply.uid} newUser={reply.newUser} isGuest={CheckIsVisitor()} CreatedAt={reply.CreatedAt}");
        TryRecordUserInfor();
        Orders.Resume();
        if (!IsLogin)
        {
            AppsFlyerManager.Trace_LoginSuccess();
            oauthResponseModel = WithoutGifts(reply);
            AppOnlineStateController.S_Instance.BindUserOnlineInfor();
            AppEntryManager.S_Instance.StartLoopDeviceOauth();
            AppEntryManager.S_Instance.StartLoopUploadAdverNew();
            if (S_LoginPages.Any(UIPageManager.IsCurPageMatch))
                EventTrigger.TriggerMessage((int)UIEventUsage.OnResponse_LoginSuccess);
        }
        EventTrigger.TriggerMessage((int)UIEventUsage.OnResponse_TokenReflush);
    }

    /// <summary>Remembers the user, and has requests say who asks.</summary>
    public static void TryRecordUserInfor()
    {
        PlayerPrefsManager.SetLong(CheckIsVisitor() ? PlayerPrefsKeyDefine.LastVisitorUserID : PlayerPrefsKeyDefine.LastRecordUserID, Uid);
        // A guest who has signed up is none any more.
        if (!CheckIsVisitor() && PlayerPrefsManager.GetLong(PlayerPrefsKeyDefine.LastVisitorUserID, 0) == Uid)
            PlayerPrefsManager.DeleteKey(PlayerPrefsKeyDefine.LastVisitorUserID);
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastRecordAuthorToken, GetAuthorzationToken());
        UnityNetworkManager.UpdateToken(GetAuthorzationToken());
        if (UserOauthInfor?.newUser == 1)
            PlayerPrefsManager.SetBool(NewUserKey, true);
        if (!IsShowChangeUserNamePopup)
            return;
        // They go on after the gifts, which not everybody gets.
        if (UserOauthInfor?.newRegisterItems is { Count: > 0 })
            UIAnyWherePopwindow.mIsShowing = true;
        UIHomeAutoPopupManager.AddPushPageToMap((int)HomeAutoPopWindoeWidgetUsage.SetUserName, NameDefine.UIChangeUserNamePopupName,
            PathDefine.UIChangeUserNamePopupPath, 0, null, true);
    }

    /// <summary>Ends the login on this device and opens the choice of logins. The next start finds nobody.</summary>
    public static void Logout()
    {
        AppEntryManager.S_Instance.StopLoopDeviceOauth();
        AppEntryManager.S_Instance.StopLoopUploadAdverNew();
        PlayerPrefsManager.DeleteKey(PlayerPrefsKeyDefine.LastEntryAccountType);
        oauthResponseModel = null;
        AppOnlineStateController.S_Instance.StopTick();
        APPFunctionJumpManager.S_Instance.EntryLogin();
        PlayerEnd.Come();
    }

    /// <summary>The app may end now, and the next start may have no line: it finds the balances as they are.</summary>
    public static void KeepForNextStart()
    {
        if (IsLogin && UserOauthInfor is { } user)
            oauthResponseModel = WithoutGifts(user);
    }

    /// <summary>Steps that ask again and again whether another device wants to sign in.</summary>
    public static IEnumerator LoopDeivceOauth()
    {
        while (true)
        {
            AccountModuleManager.RequestDeviceOauth();
            yield return Engine.Wait.Seconds(S_DeviceOauthSeconds);
        }
    }

    /// <summary>Whether the token should be asked for when the player comes back: once in an hour of the clock.</summary>
    public static bool IsUpdateToKen()
    {
        var now = DateTime_Ex.Now;
        if ((now.Hour, now.Day) == (lastUpdateToken.Hour, lastUpdateToken.Day))
            return false;
        lastUpdateToken = now;
        return true;
    }

    /// <summary>Takes its messages; they are never given back.</summary>
    internal static void Listen()
    {
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyOnCompleteVersionCheck, OnUINotifyOnCompleteVersionCheck);
        EventTrigger.RegisterMessageHandler<bool>((int)UIEventUsage.NotifyAppFocusChange, UpdateToken);
    }

    /// <summary>The start is ready for a login: by the one that was kept, or by the player's choice.</summary>
    private static void OnUINotifyOnCompleteVersionCheck(int messageid)
    {
        if (!IsSaveUserLoginInfo)
        {
            APPFunctionJumpManager.S_Instance.EntryLogin();
            return;
        }
        OauthModuleManager.RequestGetToken(isShowMask: true, isUpdate: false, static isSuccess =>
        {
            if (isSuccess || oauthResponseModel is not { } known)
                return;
            // Without an answer the app goes on with what it knows, which may be old.
            SaveTokenUserLoginInfo(WithoutGifts(UserOauthInfor ?? known));
            AccountModuleManager.RequestUserCenter(isShowMask: false);
        });
    }

    /// <summary>What is kept for the next start: there nobody is greeted anew.</summary>
    private static OauthResponseModel WithoutGifts(OauthResponseModel reply)
    {
        var kept = SerializeManager.DeserializeObject<OauthResponseModel>(SerializeManager.SerializeObject(reply))!;
        kept.newUser = 0;
        kept.newRegisterItems = null;
        return kept;
    }

    /// <summary>The app goes to the background or comes back.</summary>
    private static void UpdateToken(int messageId, bool focusStatus)
    {
        var now = DateTime_Ex.UtcNowToTimestamp_Second();
        if (!focusStatus)
        {
            curSwitchBackstage = now;
            return;
        }
        if (!IsLogin)
            return;
        if (IsUpdateToKen())
            OauthModuleManager.RequestGetToken(isShowMask: true, isUpdate: true, null);
        ApplicationManager.LogDebug($"now={now} mRefreshTime={PlatformMessageCallBack.mRefreshTime}");
        if (now - PlatformMessageCallBack.mRefreshTime > S_WebviewSeconds)
            Inquiry.SendQuietly(static () => AccountModuleManager.RequestUserCenter(isShowMask: false));
        if (curSwitchBackstage != 0 && (now - curSwitchBackstage) / 60 >= ApplicationManager.AppDynamicConfigure.OutTime_Minute)
            BeginAgain();
    }

    private static void BeginAgain()
    {
        ApplicationManager.LogDebugError("重启APP");
        UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.BaseInfor);
        UIHeadInforPopup.HideUIHeadInforPopup();
        IsLogin = false;
        AppEntryManager.S_Instance.OnReInitialApp();
        EventTrigger.TriggerMessage((int)UIEventUsage.OnResponseRestart);
    }
}
