namespace Qel.Brenlo;

/// <summary>Shows a picture with digits, and hands what the player reads to the page that opened it.</summary>
public class UIVerificationPopup : UIBasePopWindowTweenEffect
{
    [Element] private Button m_CapthchaSureBtn = null!;
    [Element] private Image m_CapthchaImg = null!;
    [Element] private InputField m_InputCapthcha = null!;
    [Element] private Button m_CapthchaCloseBtn = null!;

    /// <summary>Opens it; the picture follows with <see cref="InitView"/>.</summary>
    public static UIVerificationPopup? ShowVerificationPopup() => UIPageManager.ShowPopWindow<UIVerificationPopup>();

    /// <summary>Shows a picture in place of the last one, whose digits count no more.</summary>
    public void InitView(GestCaptchaResponseModel captcha)
    {
        m_CapthchaImg.Sprite = Base64Helper.Base64StringToImage(captcha.image ?? "");
        m_InputCapthcha.Value = "";
        m_InputCapthcha.Focus();
    }

    public void OnCloseClick() => HidePopWindow();

    protected override void RegisterButtonEvent()
    {
        m_CapthchaCloseBtn.Clicked += OnCloseClick;
        m_CapthchaSureBtn.ClickedWhileOpen(this, OnSureClick);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_InputCapthcha.Value = "";
    }

    private void OnSureClick()
    {
        if (m_InputCapthcha.Value.Length == 0)
            Tell("@PhoneLogin_EnterDigits");
        else
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseCapthchaSure, m_InputCapthcha.Value);
    }
}
