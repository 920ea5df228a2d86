namespace Qel.Brenlo;

/// <summary>The form for a new password. Phones sign in by code, so it has nothing to send.</summary>
public class UIPhoneForgotPasswordContainer : UIPhoneLoginForm
{
    [Element] private Button m_onGetCode2 = null!;
    [Element] private Text m_getCodeText2 = null!;
    [Element] private SceneObject m_getCodeBtnMask2 = null!;
    [Element] private Text m_getCodeMaskText2 = null!;

    protected override Button GetCodeButton => m_onGetCode2;

    protected override Text CodeText => m_getCodeText2;

    protected override SceneObject CodeMask => m_getCodeBtnMask2;

    protected override Text CodeMaskText => m_getCodeMaskText2;
}
