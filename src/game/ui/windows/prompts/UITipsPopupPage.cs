/*
 * Asks a question in text, where each button hides the window and then runs at most one action.
 * ShowTipsPop opens the window through the page manager and passes its arguments to SetMessage; if
 * no window comes back, nothing is shown or called. SetMessage stores the two actions, fills the
 * texts, decides which parts are visible and leaves the look and order of the buttons to
 * PromptButtons.
 */
namespace Qel.Brenlo;

/// <summary>A tip with one or two buttons, and a heading over its text if it is given one.</summary>
public class UITipsPopupPage : UIBasePopWindowTweenEffect
{
    [Element] private Text m_titleTxt = null!;
    [Element] private Text m_promptTitle = null!;
    [Element] private Text m_promptTxt1 = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onCancel = null!;
    [Element] private Text m_cancelTxt = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;

    private Action? confirmAction;
    private Action? cancelAction;

    /// <summary>
    /// Shows it. Texts that begin with "@" are keys; the cancel button is there when it has something to do, and gold if most players want
    /// that. Closing calls nothing.
    /// </summary>
    public static void ShowTipsPop(string title, string messageTitle, string message, string confimBtnTxt, string cancelBtnTxt,
        bool isShowCloseBtn = true, Action? confirmAction = null, Action? cancelAction = null, Action? closeAction = null,
        bool isCancelWanted = false) =>
        UIPageManager.ShowPopWindow<UITipsPopupPage>()
            ?.SetMessage(title, messageTitle, message, confimBtnTxt, cancelBtnTxt, isShowCloseBtn, confirmAction, cancelAction,
                isCancelWanted);

    public void SetMessage(string title, string messageTitle, string message, string confimBtnTxt, string cancelBtnTxt, bool isShowCloseBtn,
        Action? confirmAction, Action? cancelAction, bool isCancelWanted = false)
    {
        this.confirmAction = confirmAction;
        this.cancelAction = cancelAction;
        m_titleTxt.Value = UIPageHelpUtility.TitleOf(title);
        // The heading goes in as given, without the lookup that the other texts pass through, so
        // callers must hand over finished words and not a key.
        m_promptTitle.Value = messageTitle;
        m_promptTitle.Object.Active = !string.IsNullOrEmpty(messageTitle);
        m_promptTxt1.Value = UIPageHelpUtility.TextOf(message);
        m_confirmTxt.Value = UIPageHelpUtility.TextOf(confimBtnTxt);
        m_cancelTxt.Value = UIPageHelpUtility.TextOf(cancelBtnTxt);
        m_onCancel.Object.Active = cancelAction is not null;
        m_onCloseButton.Object.Active = isShowCloseBtn;
        // Done on each fill, because the window may still have the colours and order of its last
        // question. Set isCancelWanted only together with a cancelAction: without one, the gold
        // button that answers to the Return key is the hidden one.
        PromptButtons.ShowWanted(isCancelWanted, m_onConfirm, m_confirmTxt, m_onCancel, m_cancelTxt);
    }

    protected override void RegisterButtonEvent()
    {
        m_onConfirm.Clicked += () => Close(confirmAction);
        m_onCancel.Clicked += () => Close(cancelAction);
        m_onCloseButton.Clicked += () => Close(null);
    }

    /// <summary>
    /// The back key acts like the cross, even when isShowCloseBtn has hidden it, and does not run
    /// cancelAction.
    /// </summary>
    protected override void OnBackMenuClickClosePopWindow() => Close(null);

    private void Close(Action? action)
    {
        // An action may ask the next question in this same window; hiding it after the action
        // would take that question away.
        UIPageManager.HidePopwindow(this);
        action?.Invoke();
    }
}
