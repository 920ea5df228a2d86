using System.Globalization;
using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>
/// The logins: as a guest, by phone, by mail, with an account of another service, and from a device that must be confirmed.
/// </summary>
public static partial class OauthModuleManager
{
    private const int S_Success = ServerRequests.Success;
    private const int S_NewDevice = 423;
    private const int S_UnknownMail = 208;
    private const int S_WrongPassword = 304;
    private const int S_HasSignedUp = 426;
    private const int S_FindsGuest = 427;
    private const int S_LeavesGuest = 428;

    /// <summary>Signs in as a guest; without an account as a new one. The kind of login is remembered at once.</summary>
    public static void LoginOauth_Customer(string account, int userType)
    {
        ApplicationManager.LogDebug($"LoginOauth_Customer 11 account={account}   userType={userType}");
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.LastEntryAccountType, userType);
        var (url, query) = Sign(Login(userType, account));
        ApplicationManager.LogDebug($"LoginOauth_Customer  3333-- url={url}");
        UnityNetworkManager.RequestPostDic<ResponseModelOfOauthResponseModel>(url, query, ResponseLoginOauth, true);
    }

    /// <summary>
    /// Signs in from a new device, with the code that another device of the player shows. The action runs if that fails.
    /// </summary>
    public static void LoginOauth_Device(string account, int userType, string accessKey, Action? onFailed = null)
    {
        var fields = Login(userType, account);
        fields["accessKey"] = accessKey;
        fields["deviceAuth"] = "1";
        Send(fields, (code, body) => TakeUser(code, body, userType, accessKey), onFailed);
    }

    public static void ResponseLoginOauth(ResponseModelOfOauthResponseModel? reply, HttpErrorResponse? error)
    {
        if (error is { code: S_HasSignedUp } && UIPageManager.CurUIBaseChangePage is UILoginBasePage page)
            page.mUILoginPlatformContent?.ForgetGuest();
        if (error is not null)
            Tell(error.message);
        else if (reply?.data is { } user)
        {
            OauthDataMgr.SaveUserLoginOauth(user);
            return;
        }
        PlayerPrefsManager.DeleteKey(PlayerPrefsKeyDefine.LastEntryAccountType);
    }

    /// <summary>
    /// Signs in by phone or with an account of another service. What the login is for decides whether that account is only linked.
    /// </summary>
    public static void LoginOauth_Phone(string account, int userType, string accessKey, string IsBind)
    {
        var fields = Login(userType, account);
        fields["accessKey"] = accessKey;
        LoginOrBind(userType, accessKey, fields);
    }

    /// <summary>The same for services that may have no key.</summary>
    public static void LoginOauth_Zuvato(string account, int userType, string accessKey, string isBind)
    {
        var fields = Login(userType, account);
        if (accessKey.Length > 0)
            fields["accessKey"] = accessKey;
        LoginOrBind(userType, accessKey, fields);
    }

    /// <summary>Signs in by mail, or signs up with the code that was mailed. The password is a digest.</summary>
    public static void LoginOauth_Email(string account, int userType, string password, int IsRegister, string Code)
    {
        var fields = Login(userType, account);
        fields["password"] = password;
        fields["isRegister"] = IsRegister.ToString(CultureInfo.InvariantCulture);
        if (Code.Length > 0)
            fields["code"] = Code;
        Send(fields, (code, body) =>
        {
            if (code is S_UnknownMail or S_WrongPassword)
            {
                ShowMailRefusal(SerializeManager.DeserializeObject<ResponseEmpty>(body)!, isSignUp: IsRegister == 1);
                return true;
            }
            if (code == S_Success)
                PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.m_LastLoginEmail, account);
            return TakeUser(code, body, userType, password);
        });
    }

    /// <summary>The code for an unknown address tells those who sign up that somebody was faster.</summary>
    private static void ShowMailRefusal(ResponseEmpty refusal, bool isSignUp)
    {
        if (isSignUp)
            AccountModuleManager.OfferLogin(refusal.message);
        else
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseEmailLoginFailure, refusal);
    }

    private static void LoginOrBind(int userType, string accessKey, Dictionary<string, string> fields)
    {
        var isBind = OauthDataMgr.IsLoginType == OauthType.BindAccount;
        fields["isBind"] = isBind ? "1" : "0";
        Send(fields, (code, body) =>
        {
            if (!isBind)
                return TakeUser(code, body, userType, accessKey);
            ShowBindResult(SerializeManager.DeserializeObject<ResponseEmpty>(body));
            return true;
        });
    }

    /// <summary>From now on the player signs in with the linked account, so the old login ends.</summary>
    private static void ShowBindResult(ResponseEmpty? reply)
    {
        var isLinked = reply?.code == S_Success;
        UIPageHelpUtility.PushSpecialPromptPage(true, "", isLinked ? "@BundleAccountLogin" : reply?.message,
            "@confirm", PromptButtonStateEnum.OnlySureButton, isLinked ? RequestLogoutOauth : null, false);
    }

    /// <summary>Whether the reply signed somebody in.</summary>
    private static bool TakeUser(int code, string body, int userType, string accessKey)
    {
        if (code == S_Success)
        {
            PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.LastEntryAccountType, userType);
            if (SerializeManager.DeserializeObject<ResponseModelOfOauthResponseModel>(body)?.data is not { } user)
                return false;
            OauthDataMgr.SaveUserLoginOauth(user);
            return true;
        }
        if (code == S_NewDevice && SerializeManager.DeserializeObject<ResponseModelOfOauthDeviceResponseModel>(body)?.data is { } device)
            APPFunctionJumpManager.S_Instance.EntryAccountVerificationPage(device.account ?? "", accessKey, userType, device.timeLeft);
        return false;
    }

    /// <summary>The fields of every login.</summary>
    private static Dictionary<string, string> Login(int userType, string account)
    {
        var fields = UnityNetworkManager.GetDefaultRequestQuery();
        fields["userType"] = userType.ToString(CultureInfo.InvariantCulture);
        fields["account"] = account;
        fields["guestUid"] = $"{PlayerPrefsManager.GetLong(PlayerPrefsKeyDefine.LastVisitorUserID, 0)}";
        SetAndroidDeviceInfor(GetRequestQuryOfPushToken(fields));
        return fields;
    }

    /// <summary>
    /// Sends a login whose answer is told apart by its code. What the handler does not settle shows the server's message. Who would leave
    /// the coins of his guest behind is asked first, and after a log-out also who would take them over.
    /// </summary>
    private static void Send(Dictionary<string, string> fields, Func<int, string, bool> handle, Action? onFailed = null) =>
        Send(fields, mIsGuestSigningUp ? "mine" : "ask", handle, onFailed);

    /// <param name="guest">Whether the guest on this device is the player's own, or stays where he is.</param>
    private static void Send(Dictionary<string, string> fields, string guest, Func<int, string, bool> handle, Action? onFailed) =>
        SendNow(new(fields) { ["guest"] = guest }, (code, body) =>
        {
            if (code is not (S_LeavesGuest or S_FindsGuest))
                return handle(code, body);
            var question = SerializeManager.DeserializeObject<ResponseEmpty>(body)?.message;
            if (code == S_LeavesGuest)
                UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", question, "@JumpLogin", "@cancel",
                    () => Send(fields, "stays", handle, onFailed), onFailed, true);
            else
                UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", question, "@Guest_Mine", "@Guest_NotMine",
                    () => Send(fields, "mine", handle, onFailed), () => Send(fields, "stays", handle, onFailed), false);
            return true;
        }, onFailed);

    private static void SendNow(Dictionary<string, string> fields, Func<int, string, bool> handle, Action? onFailed)
    {
        var (url, query) = Sign(fields);
        UnityNetworkManager.RequestPostDic(url, query, (_, body, error) =>
        {
            if (!string.IsNullOrEmpty(body) && handle(CodeOf(body), body))
                return;
            Tell(SerializeManager.DeserializeObject<HttpErrorResponse>(error)?.message);
            onFailed?.Invoke();
        }, null, static status => status is not S_Success and not S_NewDevice, true);
    }

    private static (string Url, Dictionary<string, string> Query) Sign(Dictionary<string, string>? fields) =>
        (HttpProtocolUrls.MakePostUrl(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.LoginOauthUrl, ref fields), fields);

    private static int CodeOf(string body)
    {
        var reply = SerializeManager.DeserializeObject<JsonNode>(body) as JsonObject;
        return reply?["code"] is JsonValue code && code.TryGetValue(out int number) ? number : 0;
    }
}
