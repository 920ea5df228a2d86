namespace Qel.Brenlo;

/// <summary>Takes the code that was sent to the phone which is to be linked.</summary>
public class UIBindPhoneVerifyPopup : UIBasePopWindowTweenEffect
{
    [Element] private InputField m_EmailInputField = null!;
    [Element] private Button m_BundleButton = null!;
    [Element] private Button m_ResendBtn = null!;
    [Element] private Text m_ResendText = null!;
    [Element] private Button m_onClose = null!;

    private ResendCountdown mCountdown = null!;

    /// <summary>Opens it for a code that is on its way, or begins anew if it is open.</summary>
    public static void ShowBindPhoneVerifyPopup(ResponseModelOfOauthSendCodeResponse reply) =>
        UIPageManager.ShowPopWindow<UIBindPhoneVerifyPopup>()?.InitView(reply.data);

    protected override void RegisterButtonEvent()
    {
        mCountdown = new(m_ResendBtn, m_ResendText) { IsBare = true };
        m_BundleButton.Clicked += OnBundleClick;
        m_onClose.Clicked += () => HidePopWindow();
        m_ResendBtn.Clicked += () =>
        {
            UIBindPhonePage.RequestCapthcha();
            HidePopWindow();
        };
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mCountdown.Stop();
    }

    private void InitView(OauthSendCodeResponse? sent)
    {
        mCountdown.Start(sent?.timeLeft ?? 0);
        m_EmailInputField.Value = sent?.code ?? "";
    }

    /// <summary>If the code is refused, another can be asked for at once.</summary>
    private void OnBundleClick()
    {
        if (m_EmailInputField.Value.Length == 0)
        {
            Tell("@PhoneLogin_EnterCode");
            return;
        }
        mCountdown.Stop();
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseBindPhone, m_EmailInputField.Value);
    }
}
