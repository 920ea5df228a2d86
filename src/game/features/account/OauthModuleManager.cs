namespace Qel.Brenlo;

/// <summary>Requests of the login service: the token, the log-out and the codes. Logins of each kind stand beside.</summary>
[OfDevice]
public static partial class OauthModuleManager
{
    /// <summary>What the server calls this platform.</summary>
    public const int mCurPlatform = (int)Platform.ANDROID;

    /// <summary>The size of every captcha.</summary>
    public const int S_CapthchaWidth = 550, S_CapthchaHeight = 250;

    /// <summary>The server doesn't know the player's token any more.</summary>
    internal const int S_Unauthorized = 401;

    private const string S_Android = "2";
    private const int S_PhoneLoginEnded = 406;
    private const int S_WrongCaptcha = 417;

    private static string _uuid = "";

    internal static AndroidDeviceInfor? mAndroidDeviceInfor { get; set; }

    public static string Uuid => _uuid.Length > 0 ? _uuid : _uuid = Host.DeviceId;

    /// <summary>Whether a guest has come to the logins out of his game, to sign up. After a mere log-out it may be somebody else.</summary>
    public static bool mIsGuestSigningUp { get; set; }

    public static SupportChannel mCurChannel { get; private set; }

    public static void GetSupportChannel() => mCurChannel = (SupportChannel)UnityActivity.current.Call<int>("GetAndroidChannelid");

    /// <summary>Adds where notifications for this phone go.</summary>
    public static Dictionary<string, string> GetRequestQuryOfPushToken(Dictionary<string, string> query)
    {
        query["tokenType"] = S_Android;
        query["token"] = PlatformMessageCallBack.PushToken;
        return query;
    }

    /// <summary>
    /// Signs in with the token of the last login. The callback hears whether it worked; a token that the server rejects ends the login.
    /// A mere update changes nothing here, but lets the token live longer.
    /// </summary>
    public static void RequestGetToken(bool isShowMask, bool isUpdate, Action<bool>? callback)
    {
        var query = UnityNetworkManager.GetDefaultRequestQuery();
        SetAndroidDeviceInfor(query);
        query[KeptNews.Shown.Name] = KeptNews.Shown.Value; // so that nobody is greeted twice
        var url = HttpProtocolUrls.MakeGetUrl(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.GetTokenUrl, query);
        UnityNetworkManager.RequestGet<ResponseModelOfOauthResponseModel>(url, (reply, error) =>
        {
            OauthDataMgr.lastUpdateToken = DateTime_Ex.Now;
            if (error is { code: S_Unauthorized } && AccountModuleManager.mIsDeletionUnknown)
            {
                AccountModuleManager.EndAccount();
                return;
            }
            if (error is { code: S_Unauthorized })
            {
                OauthDataMgr.Logout();
                Tell(error.message);
                return;
            }
            // A reply that can't be read is a failure too: the start waits for the callback.
            callback?.Invoke(reply?.data is not null);
            if (isUpdate || reply?.data is not { } user)
                return;
            OauthDataMgr.SaveTokenUserLoginInfo(user);
            if (PlatformMessageCallBack.PushToken.Length > 0)
                CommonMuduleManager.RequestReportPushToken(PlatformMessageCallBack.PushToken);
        }, isShowMask);
    }

    /// <summary>Signs out. Without an answer the login ends all the same.</summary>
    public static void RequestLogoutOauth()
    {
        mIsGuestSigningUp = OauthDataMgr.CheckIsVisitor();
        AppOnlineStateController.S_Instance.TryUpLoadOnLineState();
        if (OauthDataMgr.LoginStatus == LoginType.LOGIN_TYPE_FACEBOOK)
            APPFunctionJumpManager.S_Instance.LoginOutFacebook();
        else if (OauthDataMgr.LoginStatus == LoginType.LOGIN_TYPE_Google)
            APPFunctionJumpManager.S_Instance.LoginOut_Google();
        ServerRequests.Get<ResponseEmpty>(RequestPaths.LogoutOauthUrl, static (_, _) =>
        {
            OauthDataMgr.Logout();
            EventTrigger.TriggerMessage((int)UIEventUsage.OnResponse_LogOutSuccess);
        }, ("tokenType", S_Android), ("token", OauthDataMgr.GetAuthorzationToken_Socket()));
    }

    /// <summary>Asks for a picture with digits. The flag comes back with it, so that a page knows its own request.</summary>
    public static void RequestGetCapthcha(int width, int height, bool isVeification) =>
        ServerRequests.Get<ResponseModelOfCaptchaResponseModel>(RequestPaths.GetCaptchaUrl,
            (reply, error) => Answers.Take(reply?.data, error,
                captcha => EventTrigger.TriggerMessage((int)UIEventUsage.PhoneLogin_GetCapthcha, captcha, isVeification)),
            ("width", $"{width}"), ("height", $"{height}"));

    /// <summary>The same in the usual size.</summary>
    public static void RequestGetCapthcha(bool isVeification) => RequestGetCapthcha(S_CapthchaWidth, S_CapthchaHeight, isVeification);

    /// <summary>Has a code sent to a phone.</summary>
    public static void RequestSendLoginCode(string userType, string account, string captcha, string captchaToken, string isBind) =>
        ServerRequests.Get<ResponseModelOfOauthSendResponseModel>(RequestPaths.SendLoginCodeUrl, ResponseSendLoginCode,
            ("userType", userType), ("account", account), ("captcha", captcha), ("captchaToken", captchaToken), ("isBind", isBind));

    public static void ResponseSendLoginCode(ResponseModelOfOauthSendResponseModel? reply, HttpErrorResponse? error)
    {
        if (error is null)
        {
            if (reply is not null)
                EventTrigger.TriggerMessage((int)UIEventUsage.OnResponse_SendCapthcha, reply);
            return;
        }
        if (error.code == S_PhoneLoginEnded)
        {
            UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", "@Login_Mothods", "@confirm", "@cancel",
                APPFunctionJumpManager.S_Instance.EntryLogin, null, true);
            return;
        }
        Tell(error.message);
        if (error.code == S_WrongCaptcha)
            RequestGetCapthcha(isVeification: false);
    }
}
