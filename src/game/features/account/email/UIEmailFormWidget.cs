namespace Qel.Brenlo;

/// <summary>What the forms for signing in and signing up share: an address, a password that can be shown, and a button.</summary>
public abstract class UIEmailFormWidget : UIBaseWidget
{
    /// <summary>From the foot of the screen to the fields, and the room that they keep above a soft keyboard.</summary>
    private const int m_InputBottomDistance = 459, S_Room = 60;

    [Element] private InputField m_EmailInput = null!;
    [Element] private CanHideInputField m_PasswordInput = null!;
    [Element] private Button m_ViewPasswordBtn = null!;
    [Element] private SceneObject m_HidePassword = null!;
    [Element] private SceneObject m_ShowPassword = null!;
    [Element] private Button m_LoginBtn = null!;
    [Element] private Text m_NewUserRecord = null!;
    [Element] private SceneObject m_EmailIconWhite = null!;
    [Element] private SceneObject m_EmailIconPurple = null!;
    [Element] private SceneObject m_PasswordIconWhite = null!;
    [Element] private SceneObject m_PasswordIconPurple = null!;

    /// <summary>The address as it is typed.</summary>
    protected string Email { get => m_EmailInput.Value; set => m_EmailInput.Value = value; }

    /// <summary>The password as it is typed.</summary>
    protected string Password { get => m_PasswordInput.Value; set => m_PasswordInput.Value = value; }

    /// <summary>The first field that is still empty is typed in.</summary>
    public void BeginTyping() => (Email.Length == 0 ? m_EmailInput : m_PasswordInput).Focus();

    /// <summary>What is typed next is the address.</summary>
    protected void TypeEmail() => m_EmailInput.Focus();

    /// <summary>The button was pressed, and both fields hold something.</summary>
    protected abstract void Submit();

    protected override void RegisterButtonEvent()
    {
        m_LoginBtn.Clicked += OnLoginClick;
        m_ViewPasswordBtn.Clicked += () => m_PasswordInput.SwitchMask(m_HidePassword, m_ShowPassword);
        m_EmailInput.Changed += text => Light(m_EmailIconPurple, m_EmailIconWhite, text);
        m_PasswordInput.Changed += text => Light(m_PasswordIconPurple, m_PasswordIconWhite, text);
    }

    protected override void OnAfterVisible()
    {
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        m_PasswordInput.Mask(true, m_HidePassword, m_ShowPassword);
        m_NewUserRecord.Value = AccountViews.SignUpOffer;
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        Password = "";
    }

    /// <summary>The form moves up while a keyboard would cover it.</summary>
    protected override void UpdateCall()
    {
        var isTyping = m_EmailInput.IsFocused || m_PasswordInput.IsFocused;
        var height = isTyping ? APPFunctionJumpManager.S_Instance.GetRelativeKeyboardHeight(rectTransform!, true) : 0;
        rectTransform!.SetAnchorPosY(Math.Max(0, height - m_InputBottomDistance + S_Room));
    }

    /// <summary>The icon of a field is bright while the field holds something.</summary>
    private static void Light(SceneObject dark, SceneObject bright, string text)
    {
        dark.Active = text.Length == 0;
        bright.Active = text.Length > 0;
    }

    private void OnLoginClick()
    {
        if (Email.Length == 0)
            Tell("@InputEmail", m_EmailInput);
        else if (Password.Length == 0)
            Tell("@InputPassword", m_PasswordInput);
        else
            Submit();
    }
}
