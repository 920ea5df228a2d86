/*
 * Offers Google and Facebook for linking and counts down to the end of phone log-in. InitView
 * chooses the buttons from the server's list, while OnAfterVisible marks the next outside log-in
 * as a link and starts the countdown.
 */
using System.Collections;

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

    /// <summary>Shows the services that the server offers.</summary>
    public void InitView()
    {
        // Without a list from the server both buttons stay as they are.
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
        // The parent is switched, so what surrounds the label disappears with it when phone log-in
        // has no end.
        m_CountDownText.Object.Parent!.Active = !CommonDataMgr.IsPhoneLoginForEver();
        StartCoroutine(CountDown());
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    private IEnumerator CountDown()
    {
        while (true)
        {
            // The rest is worked out from the clock at each turn, so late ticks do not add up.
            // With 93784 seconds left the label gets 1 day and "02:03".
            var left = TimeSpan.FromSeconds(CommonDataMgr.GetRefusePhoneLoginTime() - DateTime_Ex.UtcNowToTimestamp_Second());
            // A moment already past gives a negative rest and ends the loop at once, too.
            if (left.TotalSeconds < 1)
                break;
            m_CountDownText.Value = Say("@BundleAccountCountDownDay", left.Days, $"{left.Hours:00}:{left.Minutes:00}");
            yield return AsyncManager.WaitFor_Second_1;
        }
        m_CountDownText.Value = Say("@StopMobileLogin");
    }
}
