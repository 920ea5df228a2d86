/*
 * Finishes what a mailed code was asked for, with the address, password and purpose that Show
 * hands to InitView. OnVerificationClick branches on that purpose: RetrievePassword has the code
 * checked first and then opens the popup for a new password, anything else signs up with the code
 * directly. RegisterButtonEvent has to run before InitView and before hiding, because it creates
 * the countdown that both use.
 */
namespace Qel.Brenlo;

/// <summary>Takes the mailed code, which makes a new account or leads on to a new password.</summary>
public class UIVerificationEmailPopup : UIBasePopWindowTweenEffect
{
    [Element] private Button m_VerificationBtn = null!;
    [Element] private Button m_SendBtn = null!;
    [Element] private Image m_SendImage = null!;
    [Element] private Text m_SendText = null!;
    /// <summary>
    /// Holds the typed code; the address is in m_CurEmail.
    /// </summary>
    [Element] private InputField m_EmailInputField = null!;
    [Element] private Button m_onClose = null!;

    private ResendCountdown mCountdown = null!;
    private string m_CurEmail = "";
    private string m_CurPassword = "";
    private SendEmailType m_CurSendEmailType;

    /// <summary>Opens it if the reply says that a code is on its way.</summary>
    public static bool Show(ResponseModelOfOauthSendCodeResponse reply, string email, string password, SendEmailType type)
    {
        // Needs both the success code and data, since timeLeft comes from the data; otherwise
        // nothing opens and the caller gets false.
        if (reply is not { code: ServerRequests.Success, data: { } sent })
            return false;
        UIPageManager.ShowPopWindow<UIVerificationEmailPopup>()?.InitView(sent.timeLeft, email, password, type);
        return true;
    }

    protected override void RegisterButtonEvent()
    {
        mCountdown = new(m_SendBtn, m_SendText, m_SendImage);
        m_VerificationBtn.Clicked += OnVerificationClick;
        m_SendBtn.Clicked += () => AccountModuleManager.RequestSendEmail(m_CurEmail, (int)m_CurSendEmailType);
        m_onClose.Clicked += () => HidePopWindow();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // The reply to a resend passes through Show with the values already kept here, so InitView
        // starts the countdown again from the new timeLeft.
        Listen<ResponseModelOfOauthSendCodeResponse>(UIEventUsage.ResponseSendEmailRegister,
            (_, reply) => Show(reply, m_CurEmail, m_CurPassword, m_CurSendEmailType));
        Listen(UIEventUsage.ResponseCheckCode, OnResponseCheckCode);
        Listen<EmailType>(UIEventUsage.ResponseSwitchCreateAccount, (_, _) => HidePopWindow());
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mCountdown.Stop();
        m_EmailInputField.Value = "";
        // Hiding drops the plain password, so SignUp can use it only while the popup is still
        // open.
        m_CurPassword = "";
    }

    private void InitView(int time, string email, string password, SendEmailType type)
    {
        m_CurEmail = email;
        m_CurPassword = password;
        m_CurSendEmailType = type;
        mCountdown.Start(time);
        m_EmailInputField.SelectAll();
    }

    private void OnVerificationClick()
    {
        var code = m_EmailInputField.Value;
        if (code.Length == 0)
            Tell("@InputVerificationCode");
        else if (m_CurSendEmailType == SendEmailType.RetrievePassword)
            AccountModuleManager.RequestCheckCode(m_CurEmail, code);
        else
            SignUp(code);
    }

    private void SignUp(string code)
    {
        var password = AccountDataMgr.PasswordDigest(m_CurPassword);
        OauthModuleManager.LoginOauth_Email(m_CurEmail, (int)LoginType.LOGIN_TYPE_Email, password, 1, code);
    }

    private void OnResponseCheckCode(int messageId)
    {
        // The code is read before HidePopWindow, because hiding empties the field.
        UIPageManager.ShowPopWindow<UIEmailLoginSetPwPopup>()?.SetInfo(m_CurEmail, m_EmailInputField.Value);
        HidePopWindow();
    }
}
