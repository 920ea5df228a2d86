/*
 * Runs the page around the log-in, sign-up and new-password forms, of which ShowWindowView shows
 * one at a time. GetUIComponentReference makes the country picker and binds the forms, and has to
 * run before the methods that use them. Each time the page opens, OnAfterVisible resets the
 * countdown and ends on the log-in form. Typing in the number field switches the mask of every
 * form, and a finished number goes to the log-in form. A successful PhoneLogin_GetSmsCode message
 * locks the code buttons and starts a countdown, which UpdateCall carries on until they work
 * again.
 */
namespace Qel.Brenlo;

/// <summary>Signs in by phone. Its forms share the number and the country.</summary>
public class UIPhoneLoginBasePage : UIBaseChangePage
{
    /// <summary>Which form the player used last; nothing writes it at present.</summary>
    private const string S_UserLoginType = "UserLoginType";

    /// <summary>Until another code can be asked for.</summary>
    private const int S_CodeSeconds = 60;

    [Element] private Button m_onCountry = null!;
    [Element] private Text m_countryName = null!;
    [Element] private Text m_countryCode = null!;
    [Element] private InputField m_phoneNumberIF = null!;
    [Element] private SceneObject m_LoginMethodContainer = null!;
    [Element] private SceneObject m_Panel = null!;
    [Element] private SceneObject m_CountryCodeContainer = null!;
    [Element] private RecyclingList m_CountryList = null!;
    [Element] private Button m_onCloseCountryCode = null!;

    private readonly UIWidgetReference<UIPhoneLoginContainer> PhoneLoginContainer = new();
    private readonly UIWidgetReference<UIPhoneSignUpContainer> PhoneSignUpContainer = new();
    private readonly UIWidgetReference<UIPhoneForgotPasswordContainer> PhoneForgotPasswordContainer = new();

    private CountryCodePicker picker = null!;
    /// <summary>
    /// Null from the moment the page opens until a form is asked for, so that the first request is
    /// never taken for a repeat.
    /// </summary>
    private PhoneLoginContentEnum? mCurrentContentEnum;
    private bool verificationCodeCountdown;
    private float countdown;
    private float timer;

    public UIPhoneLoginBasePage() => mIsOpenBackMenuBackPage = true;

    /// <summary>
    /// Null while the picture panel is closed or the log-in form does not exist.
    /// </summary>
    protected override Button? mOpenPanelCross => PhoneLoginContainer.TargetWidget?.CapthchaCross;

    /// <summary>
    /// The forms that exist at the moment; OfType drops the null entries, so callers need no null
    /// check.
    /// </summary>
    private IEnumerable<UIPhoneLoginForm> Forms
    {
        get
        {
            UIPhoneLoginForm?[] forms =
                [PhoneLoginContainer.TargetWidget, PhoneSignUpContainer.TargetWidget, PhoneForgotPasswordContainer.TargetWidget];
            return forms.OfType<UIPhoneLoginForm>();
        }
    }

    /// <summary>Shows one of the forms in place of the others.</summary>
    public void ShowWindowView(PhoneLoginContentEnum content)
    {
        if (content == mCurrentContentEnum)
            return;
        mCurrentContentEnum = content;
        // Prompt is remembered but leaves the forms as they are. A later request for the form that
        // was there before therefore passes the check above and shows it again.
        if (content == PhoneLoginContentEnum.Prompt)
            return;
        Show(PhoneLoginContainer, content == PhoneLoginContentEnum.Login);
        Show(PhoneSignUpContainer, content == PhoneLoginContentEnum.SignUp);
        Show(PhoneForgotPasswordContainer, content == PhoneLoginContentEnum.ForgotPassword);
    }

    /// <summary>
    /// Goes to hidden forms as well, so a form that is opened in the middle of a countdown already
    /// has the right text.
    /// </summary>
    public void SetCodeText(string text) => Each(form => form.SetCodeText(text));

    public void SetCodeMaskText(string text) => Each(form => form.SetCodeMaskText(text));

    public void ShowCodeMaskBtn(bool isShown) => Each(form => form.ShowCodeMaskBtn(isShown));

    public void EnableCodeBtn(bool isEnable) => Each(form => form.SetEnable(isEnable));

    public void OnFacebook() => APPFunctionJumpManager.S_Instance.LoginFacebook();

    public void AskForNumber() => Tell("@PhoneLogin_EnterNumber", m_phoneNumberIF);

    public void OnCountry() => picker.ShowCountryList();

    protected override void GetUIComponentReference()
    {
        picker = new(m_countryName, m_countryCode, m_CountryCodeContainer, m_CountryList, m_phoneNumberIF);
        PhoneLoginContainer.BindWidget(this, m_Panel,
            NameDefine.UIPhoneLoginContainerWidgetName, PathDefine.UIPhoneLoginContainerWidgetPath);
        PhoneSignUpContainer.BindWidget(this, m_Panel,
            NameDefine.UIPhoneSignUpContainerWidgetName, PathDefine.UIPhoneSignUpContainerWidgetPath);
        PhoneForgotPasswordContainer.BindWidget(this, m_Panel,
            NameDefine.UIPhoneForgotPasswordContainerWidgetName, PathDefine.UIPhoneForgotPasswordContainerWidgetPath);
    }

    protected override void RegisterButtonEvent()
    {
        // The picker must exist by now, because its method is bound to the Clicked event here and
        // not looked up at the click.
        m_onCountry.Clicked += OnCountry;
        m_onCloseCountryCode.Clicked += picker.OnCloseCountryCode;
        m_phoneNumberIF.Changed += PhoneNumIFValueChanged;
        m_phoneNumberIF.Ended += PhoneNumIFValueEnd;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<int>(UIEventUsage.PhoneLogin_GetSmsCode, HandleGetSmsCode);
        Listen<int>(UIEventUsage.PhoneLogin_ModifyPassword, HandleModifyPassword);
    }

    protected override void UnRegistEventMessage()
    {
        base.UnRegistEventMessage();
        // The counterpart of picker.Show in OnAfterVisible.
        picker.Hide();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        // Without this, a page that was left on the log-in form would take the request below for a
        // repeat and return early.
        mCurrentContentEnum = null;
        InitData();
        InitUI();
        picker.Show();
        // Has to follow InitUI, which may have shown the sign-up form; this call hides that one
        // again and leaves the log-in form.
        ShowWindowView(PhoneLoginContentEnum.Login);
        m_phoneNumberIF.Focus();
    }

    protected override void OnBackMenuClickBackPage()
    {
        // While the country list is open, going back closes only the list; the next time it leaves
        // for the log-in page.
        if (picker.IsOpen)
            picker.OnCloseCountryCode();
        else
            UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.LoginInfor);
    }

    protected override void UpdateCall()
    {
        if (!verificationCodeCountdown)
            return;
        // Adds up frame times until more than one second has passed, then takes one off countdown.
        // The rest is dropped, not carried over, so each step lasts slightly more than a second.
        timer += Clock.Delta;
        if (timer <= 1)
            return;
        timer = 0;
        countdown--;
        // From 60, the first step shows 59 and the last text shows 1. The sixtieth step reaches 0,
        // falls through, puts the plain text back and enables the buttons.
        if (countdown > 0)
        {
            ShowSent();
            return;
        }
        verificationCodeCountdown = false;
        SetCodeText(GetCode);
        EnableCodeBtn(true);
    }

    private static string GetCode => Say("@getCode");

    private static void Show<T>(UIWidgetReference<T> form, bool isShown) where T : UIBaseWidget, new()
    {
        // Even a form that stays hidden is made, since all of them follow the number.
        if (isShown)
            form.TargetWidget?.ShowPage();
        else
            form.TargetWidget?.HidePage();
    }

    private void Each(Action<UIPhoneLoginForm> act)
    {
        foreach (var form in Forms)
            act(form);
    }

    private void InitData()
    {
        verificationCodeCountdown = false;
        countdown = S_CodeSeconds;
        timer = 0;
    }

    /// <summary>
    /// Prepares the form that the player used last. Which one stays visible is said right after by <see cref="ShowWindowView"/>.
    /// </summary>
    private void InitUI()
    {
        // A missing setting counts as 0, which prepares the sign-up form. Values other than 0, 1
        // and 2 prepare nothing.
        switch (PlayerPrefsManager.GetInt(S_UserLoginType, 0))
        {
            case 0:
                m_LoginMethodContainer.Active = true;
                Prepare(PhoneSignUpContainer);
                break;
            case 1:
                PhoneLoginContainer.TargetWidget?.ShowPage();
                PhoneLoginContainer.TargetWidget?.SetSMSCodeLogin(false);
                PhoneLoginContainer.TargetWidget?.SetPhoneNumberLogin(true);
                break;
            case 2:
                Prepare(PhoneLoginContainer);
                break;
        }
    }

    private static void Prepare<T>(UIWidgetReference<T> reference) where T : UIPhoneLoginForm, new()
    {
        // A form that does not exist is passed over without an error.
        if (reference.TargetWidget is not { } form)
            return;
        form.ShowPage();
        form.SetCodeText(GetCode);
        form.SetCodeMaskText(GetCode);
        // The mask goes up whatever the number field holds; the next change of the number sets it
        // anew.
        form.ShowCodeMaskBtn(true);
    }

    /// <summary>
    /// The mask lies over the code button only while the field is empty: one character takes it
    /// away, deleting the last one brings it back.
    /// </summary>
    private void PhoneNumIFValueChanged(string phone) => ShowCodeMaskBtn(phone.Length < 1);

    private void PhoneNumIFValueEnd(string phone)
    {
        if (phone.Length > 0)
            PhoneLoginContainer.TargetWidget?.SetInputPhoneCode(phone);
    }

    private void HandleGetSmsCode(int messageId, int result)
    {
        // Results below 1 mean that no code was sent, so the buttons and any running countdown
        // stay untouched.
        if (result < 1)
            return;
        ShowCodeMaskBtn(false);
        EnableCodeBtn(false);
        verificationCodeCountdown = true;
        // A further success starts again from the full 60 seconds, even in the middle of a
        // countdown.
        countdown = S_CodeSeconds;
        timer = 0;
        // Shows 60 at once; otherwise the old text would stay until UpdateCall has counted its
        // first second.
        ShowSent();
    }

    private void ShowSent() => SetCodeText(Say("@sentText", countdown));

    private void HandleModifyPassword(int messageId, int result)
    {
        // Only a result of 1 or more leaves the new-password form. After a failure it stays open
        // for another try, and the message is shown either way.
        if (result >= 1)
            OnBackForgotPassword();
        Tell(result < 1 ? "@modifyPasswordFailed" : "@modifyPasswordSuccess");
    }

    /// <summary>Back to the log-in with the new password.</summary>
    private void OnBackForgotPassword()
    {
        m_phoneNumberIF.Value = "";
        if (PhoneLoginContainer.TargetWidget?.transform is { } login)
            login.Active = true;
        if (PhoneForgotPasswordContainer.TargetWidget?.transform is { } forgotten)
            forgotten.Active = false;
        m_LoginMethodContainer.Active = true;
    }
}
