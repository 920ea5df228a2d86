/*
 * Starts the recovery of a password: a valid address is sent to the server, and its reply opens
 * UIVerificationEmailPopup for the code. The address stays in the field between request and reply,
 * because the reply handler reads it from there.
 */
namespace Qel.Brenlo;

/// <summary>Asks for the address whose password is forgotten, and has a code sent there.</summary>
public class UIEmailLoginForgotPwPopup : UIBasePopWindowTweenEffect
{
    [Element] private Button m_VerifyNowBtn = null!;
    [Element] private InputField m_EmailInputField = null!;
    [Element] private Button m_onClose = null!;

    protected override void RegisterButtonEvent()
    {
        m_VerifyNowBtn.Clicked += OnVerifyNowClick;
        m_onClose.Clicked += () => HidePopWindow();
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // Each opening starts with an empty field, whatever was typed last time.
        m_EmailInputField.Value = "";
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfOauthSendCodeResponse>(UIEventUsage.ResponseSendEmailRegister, OnResponseSendEmailRegister);
    }

    private void OnVerifyNowClick()
    {
        // The address is checked here, so a malformed one costs no request.
        if (AccountDataMgr.CheckInputEmail(m_EmailInputField.Value))
            AccountModuleManager.RequestSendEmail(m_EmailInputField.Value, (int)SendEmailType.RetrievePassword);
        else
            Tell(m_EmailInputField.Value.Length == 0 ? "@InputVerificationCode" : "@InputEmailAddress");
    }

    private void OnResponseSendEmailRegister(int messageId, ResponseModelOfOauthSendCodeResponse reply)
    {
        // If the next window does not accept the reply, this one stays open with the address for
        // another try. The password is empty, as none is known at this step.
        if (UIVerificationEmailPopup.Show(reply, m_EmailInputField.Value, "", SendEmailType.RetrievePassword))
            HidePopWindow();
    }
}
