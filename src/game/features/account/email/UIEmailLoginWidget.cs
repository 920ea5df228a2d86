/*
 * Passes the address and a digest of the password to the login module, and offers a way on when
 * the sign-in is refused. Submit makes the request; a refusal comes back as a message to
 * OnResponseEmailLoginFailure, which picks the way out by the reply's code. The click handlers of
 * the two buttons also serve as the actions of the prompt that Offer opens.
 */
namespace Qel.Brenlo;

/// <summary>Signs in with an address and its password.</summary>
public class UIEmailLoginWidget : UIEmailFormWidget
{
    private const int S_UnknownMail = 208;
    private const int S_WrongPassword = 304;

    [Element] private Button m_ForgotPasswordBtn = null!;
    [Element] private Button m_CreatAccountBtn = null!;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_ForgotPasswordBtn.Clicked += OnForgotPasswordClick;
        m_CreatAccountBtn.Clicked += OnCreatAccountClick;
    }

    protected override void RegistEventMessage() =>
        Listen<ResponseEmpty>(UIEventUsage.ResponseEmailLoginFailure, OnResponseEmailLoginFailure);

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Replaces whatever the field held at each showing; without a stored address the field
        // becomes empty.
        Email = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.m_LastLoginEmail, "");
    }

    protected override void Submit() =>
        OauthModuleManager.LoginOauth_Email(Email, (int)LoginType.LOGIN_TYPE_Email, AccountDataMgr.PasswordDigest(Password), 0, "");

    private static void OnForgotPasswordClick() =>
        UIPageManager.ShowPopWindow<UIEmailLoginForgotPwPopup>();

    private static void OnCreatAccountClick() =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSwitchCreateAccount, EmailType.Register);

    private void OnResponseEmailLoginFailure(int messageId, ResponseEmpty reply)
    {
        // Runs for every failure code, while only 304 and 208 go on to open a prompt.
        Password = "";
        if (reply.code == S_WrongPassword)
            Offer(reply.message, "@ForgotPassword", OnForgotPasswordClick, isRetryWanted: true);
        else if (reply.code == S_UnknownMail)
            Offer(reply.message, "@signUpText", OnCreatAccountClick);
    }

    private static void Offer(string? reason, string wayOut, Action action, bool isRetryWanted = false) =>
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", reason, wayOut, "@ReTry", action, null, true, isRetryWanted);
}
