namespace Qel.Brenlo;

/// <summary>What the phone around the app does: web pages, sharing, photos, sign-ins of other services.</summary>
public sealed partial class APPFunctionJumpManager
{
    private const string S_White = "#FFFFFF";

    /// <summary>Opens a web page inside the app. The default data hold the login and go to our own games only.</summary>
    public void JumpWebView(
        string url, string titleColor, string defaultData, string postData,
        int landscape, int typeGame, int fullScreen, string iosUserInfo = "")
    {
        var color = titleColor.Length == 0 ? S_White : titleColor;
        if (IsWebAddress(url))
            UnityActivity.current.Call(
                "UnityJumpAndroidWebview", url, postData, defaultData, $"{landscape}", color, $"{typeGame}", $"{fullScreen}");
    }

    public void JumpH5Webview(string jumpUrl, string color) => JumpWebView(jumpUrl, color, "", "", 0, 0, 0);

    /// <summary>Shares a picture. Once the phone has done so, it counts as a task, and perhaps pays.</summary>
    public void ShareImage(string imgPath, bool isRequestMissionShare, bool isGetReward, ShareType shareType)
    {
        var isOfEarnings = imgPath == MissionDataMgr.mEarningsPicture;
        MissionDataMgr.SaveShareType(shareType, isGetReward, isRequestMissionShare, isOfEarnings);
        UnityActivity.current.Call("ShareImage", imgPath);
    }

    /// <summary>Shares a text, or without one the app's own invitation. Once the phone has done so, it counts as a task.</summary>
    public void ShareText(string content, bool isGetReward, ShareType shareType)
    {
        var text = content.Length > 0 ? content : Say("@ShareContent") + GetDownloadAppAddress();
        MissionDataMgr.SaveShareType(shareType, isGetReward, isRequestMissionShare: true, isOfEarnings: false);
        ApplicationManager.LogDebugError("分享文字内容" + text);
        UnityActivity.current.Call("ShareText", text);
    }

    public void CopyText(string input) => UnityActivity.current.Call("UnityCopy", input);

    public void SendSMS(string toNumber, string sendContent) => UnityActivity.current.Call("SendSMS", toNumber, sendContent);

    /// <summary>Has the player pick a photo, for the avatar or to send with feedback.</summary>
    public void OpenPhonePhoto(bool isAvatar) => UnityActivity.current.Call("OpenPhoto", Host.DataFolder, isAvatar ? "0" : "1");

    public void HideSoftKeyBoard() => UnityActivity.current.Call("hideSoftKeyboard");

    public void ShowAdcolonyAd() => UnityActivity.current.Call("ShowAdColonyAd");

    public void EntryHuaWeiPay(string productId, string rechargeNo, string payment) =>
        UnityActivity.current.Call("HuaweiPlay", productId, rechargeNo, payment);

    public bool CheckIsOpenNotifucation() => UnityActivity.current.Call<bool>("IsNotificationEnabled");

    /// <summary>Opens the settings in which the player allows notifications.</summary>
    public void DoOpenNotifucation() => UnityActivity.current.Call("JumpNotificationSetting");

    public void LoginFacebook() => UnityActivity.CallJavaClass("FacebookPluginManager", "loginFb");

    public void LoginOutFacebook() => UnityActivity.CallJavaClass("FacebookPluginManager", "logOutFb");

    public void Login_Google() => UnityActivity.CallJavaClass("GooglePluginManager", "loginGoogle");

    public void LoginOut_Google() => UnityActivity.CallJavaClass("GooglePluginManager", "logOutGoogle");

    /// <summary>Opens the app's page in the store, where players rate it.</summary>
    public void ZuvatoJumpStarsRating() => OpenWebAddress(GetDownloadAppAddress());

    public static string GetDownloadAppAddress() => ApplicationManager.AppDynamicConfigure.StorePageUrl;

    /// <summary>Whether notifications are allowed; if not, the player is asked to allow them.</summary>
    public static bool TryOpenNotify(Action? confirmCallback, Action? cancelCallback)
    {
        void Allow()
        {
            confirmCallback?.Invoke();
            S_Instance.DoOpenNotifucation();
        }

        var isAllowed = S_Instance.CheckIsOpenNotifucation();
        ApplicationManager.LogDebug($"通知权限获取 {isAllowed}");
        if (!isAllowed)
            UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(
                true, "", "@Task_NotifyNoPermission", "@Task_Notify_OpenPermission", "@cancel", Allow, cancelCallback, true);
        return isAllowed;
    }

    /// <summary>How much of the screen the soft keyboard covers. A desktop has none.</summary>
    public int GetKeyboardHeight(bool includeInput) => 0;

    /// <summary>The same in the units of a rectangle that is as high as the screen.</summary>
    public int GetRelativeKeyboardHeight(LayoutRect rectTransform, bool includeInput) =>
        (int)(GetKeyboardHeight(includeInput) / (Screen.Size.Y / rectTransform.Size.Y));

    // Nothing to do on this platform.
    public void IphoneLogin() { }

    public bool GetIosSystemVersion() => false;

    public void OcObserveScreenshot() { }

    public bool IOSJumpToOtherApp(string scheme) => false;
}
