/*
 * Links a phone number in a chain of requests and events. OnBindPhoneClick asks for a captcha,
 * OnGetCapthcha shows its picture in a UIVerificationPopup, and the digits typed there come back
 * to OnCapthchaSure, which asks for a code. The reply opens UIBindPhoneVerifyPopup, whose input
 * reaches OnBindPhone, and OnResponseBindMobile ends the chain. The steps share the token of the
 * last captcha and the number field, which is read again at each request.
 */
namespace Qel.Brenlo;

/// <summary>Links a phone number. After a captcha the server says who sends a code to whom.</summary>
public class UIBindPhonePage : UIBaseChangePage
{
    [Element] private Button m_onCountry = null!;
    [Element] private Text m_countryName = null!;
    [Element] private Text m_countryCode = null!;
    [Element] private InputField m_phoneNumberIF = null!;
    [Element] private Button m_onBindPhone = null!;
    [Element] private SceneObject m_CountryCodeContainer = null!;
    [Element] private RecyclingList m_CountryList = null!;
    [Element] private Button m_onCloseCountryCode = null!;
    [Element] private Button m_onClose = null!;

    private CountryCodePicker picker = null!;
    private UIVerificationPopup? verificationPopup;
    private string m_CapthchaToken = "";

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;
    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    private string phoneCode => m_phoneNumberIF.Value;

    /// <summary>Asks for a captcha, with which every code begins.</summary>
    public static void RequestCapthcha() => OauthModuleManager.RequestGetCapthcha(isVeification: false);

    protected override void RegisterButtonEvent()
    {
        // The picker has to exist before the next lines, since the two handlers are bound to this
        // very instance.
        picker = new(m_countryName, m_countryCode, m_CountryCodeContainer, m_CountryList, m_phoneNumberIF);
        m_onCountry.Clicked += picker.ShowCountryList;
        m_onCloseCountryCode.Clicked += picker.OnCloseCountryCode;
        m_onClose.Clicked += OnBackMenuClickBackPage;
        m_onBindPhone.Clicked += OnBindPhoneClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<GestCaptchaResponseModel, bool>(UIEventUsage.PhoneLogin_GetCapthcha, OnGetCapthcha);
        Listen<string>(UIEventUsage.ResponseCapthchaSure, OnCapthchaSure);
        Listen<ResponseModelOfOauthSendCodeResponse>(UIEventUsage.OnResponse_SendCapthcha, OnResponseSendCapthcha);
        Listen<string>(UIEventUsage.ResponseBindPhone, OnBindPhone);
        Listen<string>(UIEventUsage.ResponseBindMobile, OnResponseBindMobile);
    }

    protected override void UnRegistEventMessage() => picker.Hide();

    protected override void OnAfterVisible()
    {
        UIHeadInforPopup.HideUIHeadInforPopup();
        picker.Show();
        m_phoneNumberIF.Focus();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIBindPhonePage, false);
    }

    protected override void OnBackMenuClickBackPage()
    {
        // Back closes an open country list first; the page itself is left only by a further press.
        if (picker.IsOpen)
            picker.OnCloseCountryCode();
        else
            UIPageManager.BackPage();
    }

    private static void OnResponseBindMobile(int messageId, string mobile)
    {
        // The number is stored before the prompt appears, and the page is left only through the
        // callback of that prompt.
        OauthDataMgr.UpdateMobile(mobile);
        UIPageManager.HidePopwindow(NameDefine.UIBindPhoneVerifyPopupName);
        UIPageHelpUtility.PushSpecialPromptPage(true, "", "@BindMobile_Success", "@confirm", PromptButtonStateEnum.OnlySureButton,
            static () => UIPageManager.BackPage(), false);
    }

    /// <summary>
    /// The digits count only together with the token of the picture they were read from, so both go
    /// out in one request.
    /// </summary>
    private void OnCapthchaSure(int messageId, string captcha) =>
        AccountModuleManager.RequestGetCode(DeviceInfo.CountryCode, phoneCode, captcha, m_CapthchaToken);

    /// <summary>
    /// Here the country code and number are joined without a separator, while the request for a
    /// code takes them apart: "44" and "7700900" become "447700900".
    /// </summary>
    private void OnBindPhone(int messageId, string code) =>
        AccountModuleManager.RequestBindMobile(DeviceInfo.CountryCode + phoneCode, code);

    private void OnBindPhoneClick()
    {
        if (phoneCode.Length == 0)
            Tell("@PhoneLogin_EnterNumber");
        else
            RequestCapthcha();
    }

    /// <summary>After a refusal a new picture comes for the window that is open, unless the player has closed that.</summary>
    private void OnGetCapthcha(int messageId, GestCaptchaResponseModel captcha, bool isRefreshed)
    {
        // Only a first captcha opens the window. A refreshed one reuses the window kept in the
        // field, so that a player who closed it does not see it again.
        if (!isRefreshed)
            verificationPopup = UIVerificationPopup.ShowVerificationPopup();
        // The pattern covers both a window that was never opened, which is null, and one that has
        // been closed.
        if (verificationPopup is { mIsActivite: true })
            verificationPopup.InitView(captcha);
        // The token must change along with the picture, or the next digits would be sent with the
        // token of the picture before.
        m_CapthchaToken = captcha.token ?? "";
    }

    private void OnResponseSendCapthcha(int messageId, ResponseModelOfOauthSendCodeResponse reply)
    {
        verificationPopup?.OnCloseClick();
        UIBindPhoneVerifyPopup.ShowBindPhoneVerifyPopup(reply);
    }
}
