using Corvane;
using Corvane.Localization;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Tells those who sign in by phone when that ends, and links an account of another service.</summary>
public class UIBundleAccountPage : UIBaseChangePage
{
    [Element] private Button m_BackBtn = null!;
    [Element] private Text m_CountDownText = null!;
    [Element] private Button m_FaceBookBtn = null!;
    [Element] private Button m_GoogleBtn = null!;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;
    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    /// <summary>Shows the time that is left, and the services that the server offers.</summary>
    public void InitView()
    {
        UpdateCall();
        if (CommonDataMgr.loginTipsResponseInfo?.loginTypes is null)
            return;
        m_GoogleBtn.Object.Active = CommonDataMgr.IsShowLoginType(LoginType.LOGIN_TYPE_Google);
        m_FaceBookBtn.Object.Active = CommonDataMgr.IsShowLoginType(LoginType.LOGIN_TYPE_FACEBOOK);
    }

    protected override void RegisterButtonEvent()
    {
        m_BackBtn.Clicked += OnBackMenuClickBackPage;
        m_FaceBookBtn.Clicked += APPFunctionJumpManager.S_Instance.LoginFacebook;
        m_GoogleBtn.Clicked += APPFunctionJumpManager.S_Instance.Login_Google;
    }

    protected override void OnAfterVisible()
    {
        UIHeadInforPopup.HideUIHeadInforPopup();
        OauthDataMgr.IsLoginType = OauthType.BindAccount;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
    }

    protected override void UpdateCall()
    {
        var left = TimeSpan.FromSeconds(CommonDataMgr.GetRefusePhoneLoginTime() - DateTime_Ex.UtcNowToTimestamp_Second());
        m_CountDownText.Value = left.TotalSeconds < 1 ? LocalizationManager.GetLocalizationByKey("@StopMobileLogin")
            : "@BundleAccountCountDownDay".Format_Localization($"{left.Days}", $"{left.Hours:00}:{left.Minutes:00}");
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();
}
