/*
 * Takes the player through a log-in in two exchanges with the server. The code button asks for a
 * picture; OnResponseGetCapthcha shows it and keeps its token, and OnCapthchaSure sends the
 * digits, the token and the account to have a code sent. OnResponseSendCapthcha then starts the
 * countdown, and OnLogin sends the code that was typed. The number comes from the page through
 * SetInputPhoneCode and must be there before OnLogin can go on. A success message leads to the
 * home page.
 */
namespace Qel.Brenlo;

/// <summary>Signs in with a code that goes to the phone. Before each code the player reads a picture.</summary>
public class UIPhoneLoginContainer : UIPhoneLoginForm
{
    [Element] private Button m_onClose = null!;
    [Element] private SceneObject m_phoneNumberLogin = null!;
    [Element] private Button m_onGoForget = null!;
    [Element] private Button m_onSMSLogin = null!;
    [Element] private SceneObject m_SMSCodeLogin = null!;
    [Element] private InputField m_verificationCodeIF1 = null!;
    [Element] private Button m_onGetCode1 = null!;
    [Element] private Text m_getCodeText1 = null!;
    [Element] private SceneObject m_getCodeBtnMask1 = null!;
    [Element] private Text m_getCodeMaskText1 = null!;
    [Element] private Button m_onPhoneLogin = null!;
    [Element] private Button m_onLogin = null!;
    [Element] private Button m_onGoSignUp = null!;
    [Element] private SceneObject m_CapthchaPanel = null!;
    [Element] private Image m_CapthchaImg = null!;
    [Element] private InputField m_InputCapthcha = null!;
    [Element] private Button m_CapthchaCloseBtn = null!;
    [Element] private Button m_CapthchaSureBtn = null!;

    /// <summary>
    /// This form's own countdown, started by the server's reply; it is separate from the seconds
    /// that the page counts, though both write to CodeText.
    /// </summary>
    private readonly Countdown mCountdown = new();
    /// <summary>
    /// Belongs to the picture shown last and is replaced with each new one, since the digits are
    /// sent together with it.
    /// </summary>
    private string m_CapthchaToken = "";
    private string phoneCode = "";

    /// <summary>Closes the picture whose digits are to be read, while it shows.</summary>
    public Button? CapthchaCross => m_CapthchaPanel.Active ? m_CapthchaCloseBtn : null;

    protected override Button GetCodeButton => m_onGetCode1;

    protected override Text CodeText => m_getCodeText1;

    protected override SceneObject CodeMask => m_getCodeBtnMask1;

    protected override Text CodeMaskText => m_getCodeMaskText1;

    /// <summary>The number with the chosen dialling code, as the server wants it.</summary>
    private string Account => $"{DeviceInfo.CountryCode}-{phoneCode}";

    public void SetPhoneNumberLogin(bool isShown) => m_phoneNumberLogin.Active = isShown;

    public void SetSMSCodeLogin(bool isShown) => m_SMSCodeLogin.Active = isShown;

    /// <summary>The number that the player has typed on the page.</summary>
    public void SetInputPhoneCode(string phone) => phoneCode = phone;

    public void OnClose() => UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.LoginInfor);

    public void OnGoForget() => UIPageHelpUtility.ShowPhonePageView(PhoneLoginContentEnum.ForgotPassword);

    public void OnGoSignUp() => UIPageHelpUtility.ShowPhonePageView(PhoneLoginContentEnum.SignUp);

    protected override void RegisterButtonEvent()
    {
        // The base class lets a tap on the mask ask for the number, so this call has to stay.
        base.RegisterButtonEvent();
        m_onClose.Clicked += OnClose;
        m_onGoForget.Clicked += OnGoForget;
        m_onGoSignUp.Clicked += OnGoSignUp;
        m_onPhoneLogin.Clicked += () => ShowView(isSMSCodeLogin: false);
        m_onSMSLogin.Clicked += () => ShowView(isSMSCodeLogin: true);
        // Only asks for the picture; the panel opens when the reply arrives in
        // OnResponseGetCapthcha.
        m_onGetCode1.Clicked += static () => OauthModuleManager.RequestGetCapthcha(isVeification: false);
        m_CapthchaCloseBtn.Clicked += CloseCapthcha;
        m_CapthchaSureBtn.Clicked += OnCapthchaSure;
        m_onLogin.Clicked += OnLogin;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<GestCaptchaResponseModel, bool>(UIEventUsage.PhoneLogin_GetCapthcha, OnResponseGetCapthcha);
        Listen<ResponseModelOfOauthSendResponseModel>(UIEventUsage.OnResponse_SendCapthcha, OnResponseSendCapthcha);
        Listen(UIEventUsage.OnResponse_LoginSuccess, OnResponseLoginSuccess);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Each opening starts with the code fields, whichever of the two views was left open
        // before.
        ShowView(isSMSCodeLogin: true);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Leaving the form also ends an unfinished picture: its panel closes, the digits go and
        // the input is uncovered.
        CloseCapthcha();
    }

    protected override void OnBeforeDestroyed()
    {
        base.OnBeforeDestroyed();
        // SendTimeEnd writes to the button and text of this form, so the countdown must not
        // outlive them.
        mCountdown.Stop();
    }

    private void ShowView(bool isSMSCodeLogin)
    {
        // The two views exclude each other: one flag shows the first and hides the second.
        SetSMSCodeLogin(isSMSCodeLogin);
        SetPhoneNumberLogin(!isSMSCodeLogin);
    }

    private void OnCapthchaSure()
    {
        // Without digits nothing is sent, and the panel stays open for another try.
        if (m_InputCapthcha.Value.Length == 0)
            Tell("@PhoneLogin_EnterDigits");
        else
            OauthModuleManager.RequestSendLoginCode($"{(int)LoginType.LOGIN_TYPE_DEFAULT}", Account,
                m_InputCapthcha.Value, m_CapthchaToken, "0");
    }

    private void CloseCapthcha()
    {
        m_CapthchaPanel.Active = false;
        m_InputCapthcha.Value = "";
        Input.Uncover();
    }

    private void OnResponseGetCapthcha(int messageId, GestCaptchaResponseModel captcha, bool isVeification)
    {
        // A reply without image or token is handled as empty strings, so neither value is null
        // further on.
        m_CapthchaImg.Sprite = Base64Helper.Base64StringToImage(captcha.image ?? "");
        m_CapthchaToken = captcha.token ?? "";
        m_CapthchaPanel.Active = true;
        Input.Cover();
        // Digits typed for an earlier picture do not fit the new one.
        m_InputCapthcha.Value = "";
        m_InputCapthcha.Focus();
    }

    /// <summary>The code is on its way; until another one can be asked for, the button counts.</summary>
    private void OnResponseSendCapthcha(int messageId, ResponseModelOfOauthSendResponseModel reply)
    {
        m_CapthchaPanel.Active = false;
        // A reply without data closes the panel but starts no countdown and leaves the code field
        // as it is.
        if (reply.data is not { } sent)
            return;
        mCountdown.Start(sent.timeLeft, SendTimeEnd);
        m_InputCapthcha.Value = "";
        m_verificationCodeIF1.Value = sent.code ?? "";
        m_verificationCodeIF1.Focus();
    }

    private void SendTimeEnd(TimeSpan left)
    {
        // Exactly zero marks the end of the wait. Before that the seconds are added to the text:
        // with 42 left it ends in "(42)".
        if (left == TimeSpan.Zero)
            EndCountDown();
        else
            SetCodeText($"{Say("@getCode")} ({left.TotalSeconds})");
    }

    private void EndCountDown()
    {
        SetEnable(true);
        SetCodeText(Say("@getCode"));
    }

    private void OnLogin()
    {
        // The number is checked before the code, so a player who has given neither is asked for
        // the number first. Each failed check returns before anything is sent.
        if (phoneCode.Length == 0)
        {
            AskForNumber();
            return;
        }
        if (m_verificationCodeIF1.Value.Length == 0)
        {
            Tell("@PhoneLogin_EnterCode", m_verificationCodeIF1);
            return;
        }
        OauthModuleManager.LoginOauth_Phone(Account, (int)LoginType.LOGIN_TYPE_DEFAULT, m_verificationCodeIF1.Value, "0");
        // The wait ends as soon as the log-in is sent, not when it succeeds, so another code can
        // be asked for right away.
        mCountdown.Stop();
        EndCountDown();
    }

    private void OnResponseLoginSuccess(int messageId)
    {
        APPFunctionJumpManager.LoginSuccessJumpHomePage();
        m_verificationCodeIF1.Value = "";
    }
}
