using System.Globalization;

namespace Qel.Brenlo;

/// <summary>
/// The choice of logins. The server can switch each of them off; when it has not answered at the start, the player can ask it again.
/// </summary>
public class UILoginPlatformContent : UIBaseWidget
{
    /// <summary>Between the reward tip's text and the ends of its frame, together.</summary>
    private const float S_TipEnds = 40;

    [Element] private SceneObject m_LoginTips = null!;
    [Element] private Text m_NewUserRecord = null!;
    [Element] private LinkText m_LoginDescriptionText = null!;
    [Element] private Button m_onAppleMax = null!;
    [Element] private Button m_onFacebookMax = null!;
    [Element] private Button m_GoogleLogin = null!;
    [Element] private Button m_EmailLogin = null!;
    [Element] private Button m_onFacebook = null!;
    [Element] private Button m_onApple = null!;
    [Element] private Button m_onPhone = null!;
    [Element] private Button m_onVisitor = null!;
    [Element] private Text m_VisitorText = null!;
    [Element] private SceneObject m_NoConnection = null!;
    [Element] private Button m_onRetry = null!;

    /// <summary>The guest that this device has; 0 without one.</summary>
    private static long Guest => PlayerPrefsManager.GetLong(PlayerPrefsKeyDefine.LastVisitorUserID, 0);

    /// <summary>He has signed up, so the button begins a new game from now on, and says so.</summary>
    public void ForgetGuest()
    {
        PlayerPrefsManager.SetLong(PlayerPrefsKeyDefine.LastVisitorUserID, 0);
        InitView();
    }

    protected override void RegisterButtonEvent()
    {
        m_onVisitor.Clicked += LoginAsGuest;
        m_onFacebookMax.Clicked += APPFunctionJumpManager.S_Instance.LoginFacebook;
        m_onFacebook.Clicked += APPFunctionJumpManager.S_Instance.LoginFacebook;
        m_GoogleLogin.Clicked += APPFunctionJumpManager.S_Instance.Login_Google;
        m_EmailLogin.Clicked += static () => UIPageManager.OpenChangePage<UIEmailLoginPage>();
        m_LoginDescriptionText.LinkClicked += UIProtocolPopupWindow.OnLinkClick;
        m_onPhone.Clicked += static () => UIPageHelpUtility.ShowPhonePageView(PhoneLoginContentEnum.Login);
        m_onRetry.Clicked += OnRetryClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.ResponseGetAppVertion, OnResponseGetAppVertion);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        InitView();
        OauthDataMgr.IsLoginType = OauthType.Login;
    }

    protected override void OnTranslationLocalizationComponent()
    {
        base.OnTranslationLocalizationComponent();
        InitView();
    }

    private static void LoginAsGuest()
    {
        var account = Guest == 0 ? "" : Guest.ToString(CultureInfo.InvariantCulture);
        OauthModuleManager.LoginOauth_Customer(account, (int)LoginType.LOGIN_TYPE_TOURISTS);
    }

    private void OnRetryClick()
    {
        m_NoConnection.Active = false;
        AppEntryManager.S_Instance.OnReInitialApp();
    }

    private void OnResponseGetAppVertion(int messageId) => InitView();

    private void InitView()
    {
        m_NewUserRecord.Value = AccountViews.SignUpOffer;
        m_NewUserRecord.Object.Parent!.Rect.SetSize(Axis.Horizontal, m_NewUserRecord.PreferredWidth + S_TipEnds);
        m_LoginTips.Active = !CommonDataMgr.IsVerify();
        // Whoever has signed in since the start has reached the server after all.
        m_NoConnection.Active = CommonMuduleManager.mVersionCheckState == VersionCheckState.Fail && OauthDataMgr.UserOauthInfor is null;

        m_GoogleLogin.Object.Active = !UIEntryConfig.DisableGoogleLoginSwitch();
        m_onVisitor.Object.Active = !UIEntryConfig.DisableVisitorLoginSwitch();
        m_VisitorText.Value = Say(Guest == 0 ? "@PlayAsGuest" : "@GoOnAsGuest");
        if (CommonDataMgr.mCommonVersionInfo is not null)
            m_onPhone.Object.Active = !UIEntryConfig.DisablePhoneLoginSwitch();
        m_EmailLogin.Object.Active = !UIEntryConfig.DisableEmailLoginSwitch();
        m_onFacebookMax.Object.Active = !UIEntryConfig.DisableFacebookLoginSwitch();
        foreach (var hidden in new[] { m_onFacebook, m_onApple, m_onAppleMax })
            hidden.Object.Active = false;
    }
}
