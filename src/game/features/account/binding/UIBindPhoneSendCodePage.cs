/*
 * Has the player prove a number by texting a given code from it. InitView must supply the code,
 * the target and the number first; then one button hands the message to the SMS function and the
 * other asks the server whether it came. The answer arrives in OnResponseBindPhoneSendCode.
 * Whether m_HaveSentBtn can be pressed doubles as the record of success, which the back action
 * reads.
 */
namespace Qel.Brenlo;

/// <summary>Has the player send a code from the phone that is to be linked.</summary>
public class UIBindPhoneSendCodePage : UIBaseChangePage
{
    [Element] private Text m_PhoneText = null!;
    [Element] private Text m_SendCodeText = null!;
    [Element] private Text m_SendToPhoneText = null!;
    [Element] private Button m_SendBtn = null!;
    [Element] private Button m_HaveSentBtn = null!;
    [Element] private Button m_onClose = null!;

    private OauthSendCodeResponse mCurModel = new();
    private string mCountryCode = "";
    private string mPhone = "";

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    /// <summary>Says which code goes from which number to which.</summary>
    public void InitView(OauthSendCodeResponse model, string countryCode, string phone)
    {
        mCurModel = model;
        mCountryCode = countryCode;
        mPhone = phone;
        m_PhoneText.Value = Say("@YouAreUsing", $"{countryCode} {phone}");
        m_SendCodeText.Value = Stressed("@Send", model.code);
        m_SendToPhoneText.Value = Stressed("@To", model.toPhone);
        // This also wipes the mark of an earlier success, so that back goes one page again.
        m_SendBtn.Interactable = m_HaveSentBtn.Interactable = true;
    }

    protected override void RegisterButtonEvent()
    {
        // The fields are read at the click, so these handlers, added once, also serve a model that
        // a later InitView brings.
        m_SendBtn.Clicked += () => APPFunctionJumpManager.S_Instance.SendSMS(mCurModel.toPhone ?? "", mCurModel.code ?? "");
        // The check takes the number with a dash, "44-7700900", unlike the label, which has a
        // space.
        m_HaveSentBtn.Clicked += () => AccountModuleManager.RequestCheckPhoneCode($"{mCountryCode}-{mPhone}", mCurModel.code ?? "");
        m_onClose.Clicked += OnBackMenuClickBackPage;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<PhoneCodeModel>(UIEventUsage.ResponseBindPhoneSendCode, OnResponseBindPhoneSendCode);
    }

    /// <summary>Once the number is linked, the page that asks for one is of no use any more.</summary>
    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage(m_HaveSentBtn.Interactable ? 1 : 2);

    private static string Stressed(string key, string? value) => $"{Say(key)} <color=#EDBB56><size=52>{value}</size></color>";

    private void OnResponseBindPhoneSendCode(int messageId, PhoneCodeModel check)
    {
        if (check.status == PhoneCodeStatus.CodeSuccess)
        {
            // Apart from preventing a second check, this makes back skip two pages in place of
            // one.
            m_SendBtn.Interactable = m_HaveSentBtn.Interactable = false;
            UIPushchaseGetFreeOrderTextPopWindow.ShowGenerateTextTip(true, Say("@SendSMSSuccessDone"), default, false);
        }
        else if (Enum.IsDefined(check.status))
        {
            // A code that has not arrived has its own text and the other defined failures share
            // one; a status outside the enum shows nothing.
            var reason = check.status == PhoneCodeStatus.CodeNotReceived ? "@YourReceivedYet" : "@PleaseFollow";
            UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", reason, "@confirm", "@cancel", null, null, true);
        }
    }
}
