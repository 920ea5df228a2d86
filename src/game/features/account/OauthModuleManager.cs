using System.Globalization;

namespace Qel.Brenlo;

/// <summary>Requests of the login service: the token, the log-out and the codes. Logins of each kind stand beside.</summary>
[OfDevice]
public static partial class OauthModuleManager
{
    /// <summary>What the server calls this platform.</summary>
    public const int mCurPlatform = (int)Platform.ANDROID;

    /// <summary>The size of every captcha.</summary>
    public const int S_CapthchaWidth = 550, S_CapthchaHeight = 250;

    private const string S_Android = "2";
    private const int S_Unauthorized = 401;
    private const int S_PhoneLoginEnded = 406;
    private const int S_WrongCaptcha = 417;

    private static string _uuid = "";

    internal static AndroidDeviceInfor? mAndroidDeviceInfor { get; set; }

    /// <summary>The id of this device.</summary>
    public static string Uuid => _uuid.Length > 0 ? _uuid : _uuid = Host.DeviceId;

    public static SupportChannel mCurChannel { get; private set; }

    public static void GetSupportChannel() => mCurChannel = (SupportChannel)UnityActivity.current.Call<int>("GetAndroidChannelid");

    /// <summary>Asks the phone about itself until it has answered once.</summary>
    public static void GetAndroidDeviceInfor() =>
        mAndroidDeviceInfor ??= SerializeManager.DeserializeObject<AndroidDeviceInfor>(UnityActivity.current.Call<string>("GetDeviceInfor"));

    /// <summary>Adds what the phone says about itself. Facts that it keeps to itself are left out.</summary>
    public static void SetAndroidDeviceInfor(Dictionary<string, string> query)
    {
        GetAndroidDeviceInfor();
        if (mAndroidDeviceInfor is not { } facts)
            return;
        foreach (var (name, number) in new[]
        {
            ("telLac", facts.mTelLac), ("telMcc", facts.mTelMcc), ("telMnc", facts.mTelMnc), ("telCid", facts.mTelCid), ("telStrength", facts.mStrength),
            (nameof(facts.multiApp), facts.multiApp), (nameof(facts.emulatorApp), facts.emulatorApp),
        })
            query[name] = number.ToString(CultureInfo.InvariantCulture);
        foreach (var (name, text) in new[]
        {
            (nameof(facts.cpuName), facts.cpuName), (nameof(facts.phoneModel), facts.phoneModel), (nameof(facts.productName), facts.productName),
            (nameof(facts.motherBoard), facts.motherBoard), (nameof(facts.basebandVersion), facts.basebandVersion), (nameof(facts.serialNumber), facts.serialNumber),
            (nameof(facts.firmware), facts.firmware), (nameof(facts.deviceName), facts.deviceName), (nameof(facts.deviceId), facts.deviceId),
            (nameof(facts.developCode), facts.developCode), (nameof(facts.deviceInfo), facts.deviceInfo), (nameof(facts.manufacturer), facts.manufacturer),
            (nameof(facts.brand), facts.brand), (nameof(facts.osVersion), facts.osVersion), (nameof(facts.sdkVersion), facts.sdkVersion),
            (nameof(facts.cpuAbi), facts.cpuAbi), (nameof(facts.bluetoothMac), facts.bluetoothMac), (nameof(facts.ssid), facts.ssid), (nameof(facts.bssid), facts.bssid),
            (nameof(facts.wifiMac), facts.wifiMac), (nameof(facts.sensor), facts.sensor), (nameof(facts.netType), facts.netType), (nameof(facts.ip), facts.ip),
            (nameof(facts.imei), facts.imei), (nameof(facts.telMsin), facts.telMsin),
        })
            if (!string.IsNullOrEmpty(text))
                query[name] = text;
        if (facts.mIsLate)
            query["telGps"] = $"{facts.mlocaX},{facts.mlocaY}";
    }

    /// <summary>Adds where notifications for this phone go.</summary>
    public static Dictionary<string, string> GetRequestQuryOfPushToken(Dictionary<string, string> query)
    {
        (query["tokenType"], query["token"]) = (S_Android, PlatformMessageCallBack.PushToken);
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
        UnityNetworkManager.RequestGet<ResponseModelOfOauthResponseModel>(HttpProtocolUrls.MakeGetUrl(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.GetTokenUrl, query), (reply, error) =>
        {
            OauthDataMgr.lastUpdateToken = DateTime_Ex.Now;
            if (error is { code: S_Unauthorized })
            {
                OauthDataMgr.Logout();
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
        AppOnlineStateController.S_Instance.TryUpLoadOnLineState();
        if (OauthDataMgr.LoginStatus == LoginType.LOGIN_TYPE_FACEBOOK)
            APPFunctionJumpManager.S_Instance.LoginOutFacebook();
        else if (OauthDataMgr.LoginStatus == LoginType.LOGIN_TYPE_Google)
            APPFunctionJumpManager.S_Instance.LoginOut_Google();
        Get<ResponseEmpty>(HttpProtocolUrls.LogoutOauthUrl, static (_, _) =>
        {
            OauthDataMgr.Logout();
            EventTrigger.TriggerMessage((int)UIEventUsage.OnResponse_LogOutSuccess);
        }, ("tokenType", S_Android), ("token", OauthDataMgr.GetAuthorzationToken_Socket()));
    }

    /// <summary>Asks for a picture with digits. The flag comes back with it, so that a page knows its own request.</summary>
    public static void RequestGetCapthcha(int width, int height, bool isVeification) => Get<ResponseModelOfCaptchaResponseModel>(HttpProtocolUrls.GetCaptchaUrl,
        (reply, error) => Answers.Take(reply?.data, error, captcha => EventTrigger.TriggerMessage((int)UIEventUsage.PhoneLogin_GetCapthcha, captcha, isVeification)),
        ("width", $"{width}"), ("height", $"{height}"));

    /// <summary>Has a code sent to a phone.</summary>
    public static void RequestSendLoginCode(string userType, string account, string captcha, string captchaToken, string isBind) =>
        Get<ResponseModelOfOauthSendResponseModel>(HttpProtocolUrls.SendLoginCodeUrl, ResponseSendLoginCode,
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
            UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", "@Login_Mothods", "@confirm", "@cancel", APPFunctionJumpManager.S_Instance.EntryLogin, null, true);
            return;
        }
        Tell(error.message);
        if (error.code == S_WrongCaptcha)
            RequestGetCapthcha(S_CapthchaWidth, S_CapthchaHeight, false);
    }

    private static void Get<T>(string path, Action<T?, HttpErrorResponse?> callback, params (string Name, string Value)[] fields) where T : class =>
        ServerRequests.Get(HttpProtocolUrls.PreServeTraderHostUrl, path, callback, isShowMask: true, 0, fields);
}
