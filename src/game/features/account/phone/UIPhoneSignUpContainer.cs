namespace Qel.Brenlo;

/// <summary>The form for a new number. Numbers sign up by signing in, so only its way back does something.</summary>
public class UIPhoneSignUpContainer : UIPhoneLoginForm
{
    [Element] private Button m_onBackLogin = null!;
    [Element] private Button m_onGetCode = null!;
    [Element] private Text m_getCodeText = null!;
    [Element] private SceneObject m_getCodeBtnMask = null!;
    [Element] private Text m_getCodeMaskText = null!;

    protected override Button GetCodeButton => m_onGetCode;

    protected override Text CodeText => m_getCodeText;

    protected override SceneObject CodeMask => m_getCodeBtnMask;

    protected override Text CodeMaskText => m_getCodeMaskText;

    protected override void RegisterButtonEvent() =>
        m_onBackLogin.Clicked += static () => UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.LoginInfor);
}
