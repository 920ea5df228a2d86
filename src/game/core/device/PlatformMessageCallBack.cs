using System.Collections;
using System.Globalization;
using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>
/// Takes what the device layer tells the app and hands it on to the features. Each method is a message of that name; a text that is
/// not as it should be does nothing.
/// </summary>
[OfDevice]
public class PlatformMessageCallBack : Component
{
    /// <summary>The address by which other apps come back to this one.</summary>
    private const string S_ReturnAddress = "brenlo://?";

    private double userData;

    /// <summary>The last push token that the device reported; sign-ins send it.</summary>
    public static string PushToken { get; private set; } = "";

    /// <summary>When the web view last reported new balances, in Unix seconds.</summary>
    public static long mRefreshTime { get; private set; }

    /// <summary>Whether the app has been in the foreground for a second.</summary>
    public bool IsFocusOn { get; private set; } = true;

    /// <summary>The address that opens a partner app, perhaps with the way back.</summary>
    public static string GetJumpOtherAppSchemeUrl(DoubleSignTaskInfor doubleSignTaskInfor, bool isJump)
    {
        var url = $"{doubleSignTaskInfor.GoUrl}?url={Base64Helper.ToBase64String(doubleSignTaskInfor.Url)}";
        return isJump ? $"{url}&returnUrl={Base64Helper.ToBase64String(S_ReturnAddress)}" : url;
    }

    /// <summary>Whether the partner app is on the device.</summary>
    public static bool CheckIsInstall(DoubleSignTaskInfor doubleSignTaskInfor) =>
        UnityActivity.current.Call<bool>("CheckInstallOtherAppScheme", GetJumpOtherAppSchemeUrl(doubleSignTaskInfor, false));

    /// <summary>Opens the partner app; false when it does not open.</summary>
    public static bool JumpToOtherApp(DoubleSignTaskInfor doubleSignTaskInfor) =>
        UnityActivity.current.Call<bool>("JumToOtherAppScheme", GetJumpOtherAppSchemeUrl(doubleSignTaskInfor, true));

    public void OnResume() => EventTrigger.TriggerMessage((int)UIEventUsage.NotifyAppResume);

    public void OnSystemShareCallback(string _) => EventTrigger.TriggerMessage((int)UIEventUsage.NotifySystemShareComplete);

    public void FBLoginSuccess(string content) => SignIn(content, LoginType.LOGIN_TYPE_FACEBOOK);

    public void FBLoginError(string _) => ShowBusy();

    public void GoogleLoginSuccess(string content) => SignIn(content, LoginType.LOGIN_TYPE_Google);

    public void GoogleLoginError(string _) => ShowBusy();

    /// <summary>The code comes first here, then the account.</summary>
    public void WechatLoginSuccess(string content)
    {
        if (content.Split('|') is [var code, var state])
            SignIn(state, code, LoginType.LOGIN_TYPE_WECHAT);
    }

    public void WechatLoginError(string error) => UIPageHelpUtility.PushErrorMessage(error, true, 2);

    public void AppleLoginSuccess(string content) => SignIn(content, LoginType.LOGIN_TYPE_APPLE);

    public void OnNotificationClick(string clickContent) => AppNotifyManager.OnNotificationClick(clickContent);

    public void GetOrReflushPushToken(string token)
    {
        PushToken = token;
        // Before that the login reports it.
        if (token.Length > 0 && OauthDataMgr.IsLogin)
            CommonMuduleManager.RequestReportPushToken(token);
    }

    /// <summary>A link of a web page that leads into the app.</summary>
    public void WebViewEntryApp(string url)
    {
        ApplicationManager.LogDebug("jumpjumpjumpjumpjump:" + Secrets.Hide(url));
        if (!Uri.TryCreate(url, UriKind.Absolute, out _) || url.Split('?', 2) is not [_, var queryText])
            return;
        // As it was written: a Uri would escape the braces and quotes of a click value, which nobody undoes.
        var query = QelCommon.GetQueryString(queryText.Split('#')[0]);
        if (int.TryParse(query.GetValueOrDefault("clickType"), CultureInfo.InvariantCulture, out var clickType))
        {
            var value = query.GetValueOrDefault("clickValue") ?? "";
            APPFunctionJumpManager.JumpTo((ClickType)clickType, value);
        }
    }

    public void IOSWebviewBack(string _) => EventTrigger.TriggerMessage((int)UIEventUsage.IOSWebviewBackClick);

    public void WebViewShowLoadMask(string _)
    {
        ApplicationManager.LogDebug("WebViewShowLoadMask Unity ShowLoadMask");
        UILoadingMaskPage.ShowMask(2);
    }

    public void WebViewHideLoadMask(string _)
    {
        ApplicationManager.LogDebug("WebViewHideLoadMask Unity HideLoadMask");
        UILoadingMaskPage.HideMask(false);
    }

    public void WebViewCoinCallBackData(string data)
    {
        ApplicationManager.LogDebug("WebView Coin CallBack=" + data);
        if (ReadAmount(data))
            OauthDataMgr.UpdateCoinAmount(userData, false, true);
    }

    public void WebViewMoneyCallBackData(string data)
    {
        ApplicationManager.LogDebug("WebView Money CallBack=" + data);
        if (ReadAmount(data))
            OauthDataMgr.UpdateMoneyAmount(userData);
    }

    public void WebViewDiamondCallBackData(string data)
    {
        ApplicationManager.LogDebug("WebView Diamond CallBack=" + data);
        if (long.TryParse(data, CultureInfo.InvariantCulture, out var diamond))
            OauthDataMgr.UpdateDiamondAmount(diamond);
    }

    public void WebviewRefreshTime(string data)
    {
        ApplicationManager.LogDebug("WebView WebviewRefreshTime=" + data);
        if (long.TryParse(data, CultureInfo.InvariantCulture, out var time))
            mRefreshTime = time;
    }

    public void HuaWeiPaySuccesCallBack(string productInfo) => PayManager.HuaWeiPaySuccesCallBack(productInfo);

    public void HuaWeiPayCancelCallBack(string productInfo) => PayManager.HuaWeiPayCancelCallBack(productInfo);

    public void HuaWeiPayEndCallBack(string _) => PayManager.HuaWeiPayEndCallBack();

    public void NotSupportHuaWeiPay(string _)
    {
        PayManager.HuaWeiPayEndCallBack();
        UIPageHelpUtility.PushErrorMessage("@payfailed", true, 2);
    }

    /// <summary>The player picked a picture: its path and its kind.</summary>
    public void onImagePath(string content)
    {
        ApplicationManager.LogDebug("android图片剪裁回调!:" + content);
        if (content.Split('|') is [{ Length: > 0 } path, var type, ..])
            GetImage(path, type);
    }

    /// <summary>Kind "1" goes to the feedback page, any other becomes the avatar.</summary>
    public void GetImage(string path, string type)
    {
        if (!File.Exists(path))
            return;
        if (type != "1")
        {
            SendAvatar(path);
            return;
        }
        QelCommon.ZipImage(path);
        if (Read(path) is { } picture)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseFeedbackUploadPhoto, picture);
    }

    public void SetiosImage(string picture)
    {
        var bytes = new byte[picture.Length];
        if (picture.Length > 0 && Convert.TryFromBase64String(picture, bytes, out var count))
            AccountModuleManager.RequestSetAvatar(bytes[..count]);
    }

    public void GetImage1() => SendAvatar(Path.Combine(Host.DataFolder, "image.jpg"));

    /// <summary>The player took a screenshot, which the app offers to share.</summary>
    public void ScreenShotCallback(string path)
    {
        if (CommonDataMgr.IsVerify() || !IsFocusOn || UIGuideManager.IsGuiding() || !OauthDataMgr.IsLogin)
            return;
        if (!File.Exists(path))
        {
            Debug.LogInfor("未知的截屏异常{0}  --{1}", false, path);
            return;
        }
        APPFunctionJumpManager.S_Instance.HideSoftKeyBoard();
        if (new FileInfo(path).Length == 0)
            Debug.LogInfor("ScreenShotCallback filesStream.Length=" + 0);
        APPFunctionJumpManager.S_Instance.EntryShare(path);
    }

    public void DeviceUDID(string id) => ApplicationManager.LogDebug("DeviceUDID " + id);

    public void DeviceNetwork(string network) => DeviceInfo.DeviceNetwork = network;

    /// <summary>Another app opened this one so that the player signs in for the day.</summary>
    public void OtherAppToSignThisCallback(string url) => MissionNotifyDataMgr.S_Instance.SetToSignCallbackUrl(url);

    public void JumpOtherAppCallback(string _) => EventTrigger.TriggerMessage((int)UIEventUsage.JumpOtherAppBackCallback);

    protected override void OnCreated() => DeviceMessages.Listen(this);

    /// <summary>A screenshot that is reported while the app comes back is an old one.</summary>
    protected override void OnFocus(bool gained)
    {
        StopRoutines();
        if (gained)
            StartRoutine(Settle());
        else
            IsFocusOn = false;
    }

    private IEnumerator Settle()
    {
        yield return AsyncManager.WaitFor_Second_1;
        IsFocusOn = true;
    }

    private static void SignIn(string content, LoginType type)
    {
        if (content.Split('|') is [var account, var accessKey])
            SignIn(account, accessKey, type);
    }

    /// <summary>The account may be logged, its key never.</summary>
    private static void SignIn(string account, string accessKey, LoginType type)
    {
        if (type is LoginType.LOGIN_TYPE_FACEBOOK or LoginType.LOGIN_TYPE_Google)
            ApplicationManager.LogDebug("UserId:" + account);
        OauthModuleManager.LoginOauth_Phone(account, (int)type, accessKey, "0");
    }

    private static void ShowBusy() => UIPageHelpUtility.PushErrorMessage(LocalizationManager.GetLocalizationByKey("@SystemBusy"), true, 2);

    private bool ReadAmount(string data)
    {
        if (!double.TryParse(data, CultureInfo.InvariantCulture, out var amount) || !double.IsFinite(amount))
            return false;
        userData = amount;
        return true;
    }

    private static void SendAvatar(string path)
    {
        if (File.Exists(path) && Read(path) is { } picture)
            AccountModuleManager.RequestSetAvatar(picture);
    }

    private static byte[]? Read(string path)
    {
        try
        {
            return File.ReadAllBytes(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Debug.LogInfor(error.Message);
            return null;
        }
    }
}
