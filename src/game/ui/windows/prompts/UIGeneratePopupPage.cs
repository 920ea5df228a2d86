namespace Qel.Brenlo;

/// <summary>The general question: a title, a text and up to three buttons. <see cref="UIPageHelpUtility"/> opens it.</summary>
public class UIGeneratePopupPage : UIBasePopWindowTweenEffect
{
    [Element] private Text m_titleTxt = null!;
    [Element] private SceneObject m_Notice = null!;
    [Element] private SceneObject m_Offline = null!;
    [Element] private Text m_promptTxt1 = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onCancel = null!;
    [Element] private Text m_cancelTxt = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;

    private PromptType type;
    private PromptButtonStateEnum mPromptButtonStateEnum;
    private bool IsShowClose;
    private bool mIsAnswered;
    private Action? confirmAction;
    private Action? cancelAction;

    /// <summary>Whether it shows, and says that there is no network. Once it is back nobody need answer that.</summary>
    public bool IsAboutNetwork => mIsActivite && m_Offline.Active;

    /// <summary>Whether it shows with this very message.</summary>
    public bool IsSaying(string message) => mIsActivite && m_promptTxt1.Value == message;

    /// <summary>Whether the confirm button works.</summary>
    public bool mIsClickEnable { get; set; } = true;

    /// <summary>Fills it. Closing counts as cancelling.</summary>
    public void SetMessage(PromptType type, string title, string message, string confirmBtn, string cancelBtn,
        PromptButtonStateEnum buttonEnum, bool isShowClose, Action? confirmAction, Action? cancelAction, bool isCancelWanted = false)
    {
        this.type = type;
        mPromptButtonStateEnum = buttonEnum;
        IsShowClose = isShowClose;
        this.confirmAction = confirmAction;
        this.cancelAction = cancelAction;
        m_titleTxt.Value = title;
        m_promptTxt1.Value = message;
        m_confirmTxt.Value = confirmBtn;
        m_cancelTxt.Value = cancelBtn;
        m_Offline.Active = message == UIPageHelpUtility.TextOf("@connectErrorFailed");
        m_Notice.Active = !m_Offline.Active;
        mIsAnswered = false;
        // What a question asks about is done at once. A mere "OK" does nothing.
        m_onConfirm.Wary = confirmAction is not null;
        m_onCancel.Wary = cancelAction is not null;
        PromptButtons.ShowWanted(isCancelWanted, m_onConfirm, m_confirmTxt, m_onCancel, m_cancelTxt);
        InitPromptPage();
    }

    /// <summary>Which buttons a kind of question shows, if it says.</summary>
    internal static (bool Confirm, bool Cancel)? ButtonsOf(PromptType type, PromptButtonStateEnum buttons) => (type, buttons) switch
    {
        (PromptType.PROMPT_OnlyMiddleBtn_AndClose, _) => (true, false),
        (PromptType.PROMPT_HAVE_TITLE, PromptButtonStateEnum.DoubleButton) => (true, true),
        (PromptType.PROMPT_HAVE_TITLE, PromptButtonStateEnum.OnlySureButton) => (true, false),
        (PromptType.PROMPT_HAVE_TITLE, PromptButtonStateEnum.OnlyCancelButton) => (false, true),
        _ => null,
    };

    public void SetIsInterActable(bool isEnable) =>
        m_onCloseButton.Interactable = m_onCancel.Interactable = m_onConfirm.Interactable = isEnable;

    protected override void RegisterButtonEvent()
    {
        m_onConfirm.Clicked += () =>
        {
            if (mIsClickEnable)
                Close(confirmAction);
        };
        m_onCancel.Clicked += () => Close(cancelAction);
        m_onCloseButton.Clicked += () => Close(cancelAction);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        SetIsInterActable(true);
    }

    /// <summary>Of two buttons without a cross the back key means the one that merely closes.</summary>
    protected override void OnBackMenuClickClosePopWindow()
    {
        var isClosing = confirmAction is null || cancelAction is null;
        if (!IsShowClose && m_onConfirm.IsActive && m_onCancel.IsActive && isClosing)
            Close(null);
        else
            base.OnBackMenuClickClosePopWindow();
    }

    /// <summary>Shows the buttons of its kind; where the kind says nothing about them they stay as they are.</summary>
    private void InitPromptPage()
    {
        m_onCloseButton.Object.Active = IsShowClose;
        if (ButtonsOf(type, mPromptButtonStateEnum) is var (confirm, cancel))
        {
            m_onConfirm.Object.Active = confirm;
            m_onCancel.Object.Active = cancel;
        }
    }

    private void Close(Action? action)
    {
        mIsAnswered = true;
        if (type != PromptType.PROMPT_OnlyText)
            action?.Invoke();
        // An action that changes the page and asks something there gets this very window again.
        if (mIsActivite && mIsAnswered)
            HidePage();
    }
}
