/*
 * Shows prizes with a title, a text and a confirm action, which SetMessage takes once the page
 * manager has opened the window. Confirming hides the window and then runs the stored action,
 * while the close button only hides it. The prize views themselves are left to
 * UIMultiplePrizeItem.
 */
namespace Qel.Brenlo;

/// <summary>Shows up to three prizes that something brings once it is unlocked.</summary>
public class UIUnLockTipsPopupPage : UIBasePopWindowTweenEffect
{
    [Element] private Text m_titleTxt = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element] private SceneObject m_PrizeContainer = null!;
    [Element] private Text m_Tips = null!;

    private Action? confirmAction;

    public static void ShowTipsPop(List<UIShowPrizeInfor>? prizeInfors, string title, string message, string confimBtnTxt,
        Action? confirmAction) =>
        UIPageManager.ShowPopWindow<UIUnLockTipsPopupPage>()
            ?.SetMessage(prizeInfors, title, message, confimBtnTxt, confirmAction);

    /// <summary>Without prizes it keeps what it shows.</summary>
    public void SetMessage(List<UIShowPrizeInfor>? prizeInfors, string title, string message, string confimBtnTxt, Action? confirmAction)
    {
        // For null or an empty list the earlier confirmAction stays too, so a tap on confirm still
        // runs that one.
        if (prizeInfors is not { Count: > 0 })
            return;
        this.confirmAction = confirmAction;
        m_titleTxt.Value = title;
        m_Tips.Value = message;
        m_confirmTxt.Value = confimBtnTxt;
        UIMultiplePrizeItem.ShowAll(m_PrizeContainer, prizeInfors, false);
    }

    protected override void RegisterButtonEvent()
    {
        m_onConfirm.ClickedWhileOpen(this, OnConfirmClick);
        m_onCloseButton.Clicked += () => HidePopWindow();
    }

    private void OnConfirmClick()
    {
        // Hidden before the action runs, so that an action which opens this window again does not
        // lose it.
        HidePopWindow();
        confirmAction?.Invoke();
    }
}
