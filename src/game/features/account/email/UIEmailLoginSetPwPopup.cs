/*
 * Sets a new password for an account whose mailed code is known. SetInfo must hand over account
 * and code before the player confirms, since both travel with the request. Typing drives the look
 * of the button through ShowButton, a click checks the password and sends its digest, and the
 * success message closes the window.
 */
namespace Qel.Brenlo;

/// <summary>Takes the new password once the mailed code has been checked.</summary>
public class UIEmailLoginSetPwPopup : UIBasePopWindowTweenEffect
{
    [Element] private Button m_VerifyNowBtn = null!;
    [Element] private Image m_VerifyNowImage = null!;
    [Element("VerificationText")] private Outline m_VerificationOutLine = null!;
    [Element] private CanHideInputField m_EmailInputField = null!;
    [Element] private Button m_ViewPasswordBtn = null!;
    [Element] private SceneObject m_HideIcon = null!;
    [Element] private SceneObject m_ShowIcon = null!;
    [Element] private Button m_onClose = null!;

    private string m_CurAccount = "";
    private string m_CurCode = "";

    /// <summary>Whose password it is, and the code that proves it.</summary>
    public void SetInfo(string account, string code)
    {
        m_CurAccount = account;
        m_CurCode = code;
    }

    protected override void RegisterButtonEvent()
    {
        m_VerifyNowBtn.Clicked += OnVerifyNowClick;
        m_ViewPasswordBtn.Clicked += () => m_EmailInputField.SwitchMask(m_HideIcon, m_ShowIcon);
        m_onClose.Clicked += () => HidePopWindow();
        // From here on each change of the text decides whether the button is ready.
        m_EmailInputField.Changed += ShowButton;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_EmailInputField.Mask(true, m_HideIcon, m_ShowIcon);
        // The button is set by hand for an empty field, so its state does not depend on a change
        // event at opening.
        ShowButton("");
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.ResponseEmailSetPasswordSuccess, OnResponseFindPwd);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // The password is wiped on closing, so the next opening cannot show it.
        m_EmailInputField.Value = "";
    }

    private void ShowButton(string password)
    {
        // One character is enough to light the button; whether the password is acceptable is
        // decided only at the click.
        m_VerifyNowBtn.SetReady(password.Length > 0, m_VerifyNowImage);
        m_VerificationOutLine.Color = ColorExpand.ColorFromRGB(password.Length > 0 ? 0xCC7510 : 0x666666);
    }

    private void OnVerifyNowClick()
    {
        // The typed text is checked as it stands, but only its digest goes into the request.
        if (AccountDataMgr.CheckInputPassword(m_EmailInputField.Value))
            AccountModuleManager.RequestFindPassword(m_CurAccount, AccountDataMgr.PasswordDigest(m_EmailInputField.Value), m_CurCode);
        else
            Tell("@InputPasswordTIps");
    }

    /// <summary>
    /// Only success is heard here, so without that message the window stays open and keeps what was
    /// typed.
    /// </summary>
    private void OnResponseFindPwd(int messageId)
    {
        Tell("@InputSetPassword");
        HidePopWindow();
    }
}
