/*
 * Hosts the log-in and sign-up forms on one page and shows one at a time. ShowEmailTypeView does
 * each switch, whether it comes from opening the page, from the back button or from a message sent
 * by a form. It records the form in mEmailType, on which the back action depends.
 */
namespace Qel.Brenlo;

/// <summary>Signs in or up by mail: one form at a time.</summary>
public class UIEmailLoginPage : UIBaseChangePage
{
    [Element] private SceneObject m_globalBG = null!;
    [Element] private Button m_BackBtn = null!;

    private EmailType mEmailType;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    /// <summary>Shows one form in place of the other.</summary>
    public void ShowEmailTypeView(EmailType type)
    {
        mEmailType = type;
        // None is recorded but leaves the forms untouched.
        if (type == EmailType.None)
            return;
        var login = Form<UIEmailLoginWidget>(NameDefine.UIEmailLoginWidgetName, PathDefine.UIEmailLoginWidgetPath);
        var register = Form<UIEmailRegisterWidget>(NameDefine.UIEmailRegisterWidgetName, PathDefine.UIEmailRegisterWidgetPath);
        // Whatever is not Login shows the sign-up form.
        var (shown, hidden) = type == EmailType.Login ? (login, register) : (register, login);
        // Hiding a form also empties its password, while the address in it stays.
        hidden?.HidePage();
        shown?.ShowPage();
        // The focus is set last, when the form is already shown.
        shown?.BeginTyping();
    }

    protected override void RegisterButtonEvent() => m_BackBtn.Clicked += OnBackMenuClickBackPage;

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<EmailType>(UIEventUsage.ResponseSwitchCreateAccount, OnResponseSwitchCreateAccount);
        Listen(UIEventUsage.OnResponse_LoginSuccess, OnResponseLoginSuccess);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // The page begins with log-in each time it appears, even if it was left at sign-up.
        ShowEmailTypeView(EmailType.Login);
    }

    protected override void OnBackMenuClickBackPage()
    {
        // From sign-up, back leads to log-in; from there it leaves for the first page.
        if (mEmailType == EmailType.Register)
            ShowEmailTypeView(EmailType.Login);
        else
            UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.LoginInfor);
    }

    /// <summary>
    /// Returning the shared base type lets both forms be swapped in one tuple.
    /// </summary>
    private UIEmailFormWidget? Form<T>(string name, string path) where T : UIEmailFormWidget, new() =>
        UIPageManager.GetOrCreateWidgetInstance<T>(name, path, this, m_globalBG);

    private void OnResponseSwitchCreateAccount(int messageId, EmailType type) => ShowEmailTypeView(type);

    private static void OnResponseLoginSuccess(int messageId) => APPFunctionJumpManager.LoginSuccessJumpHomePage();
}
