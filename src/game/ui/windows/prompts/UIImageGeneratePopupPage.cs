/*
 * Shows a message in one of two layouts, picked by the prompt type: m_Style1 with a success or
 * failure picture and buttons, or m_Style2 with a bare text that shrinks away after a time.
 * SetMessage switches between them and stores the actions. Confirm, cancel and the cross all go
 * through Close, which runs the stored action and then hides the window. The timed text leaves
 * through Close as well, but the recharge button hides the window without touching the stored
 * actions.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>Tells with a picture whether something worked, or only shows a text that goes by itself.</summary>
public class UIImageGeneratePopupPage : UIBasePopWindow
{
    [Element] private Image m_mask = null!;
    [Element] private SceneObject m_Style1 = null!;
    [Element] private SceneObject m_success = null!;
    [Element] private Text m_SuccessTxt = null!;
    [Element] private SceneObject m_Insufficient = null!;
    [Element] private Text m_InsufficientTxt = null!;
    [Element] private Text m_promptTxt1 = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onCancel = null!;
    [Element] private Text m_cancelTxt = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element] private SceneObject m_Style2 = null!;
    [Element] private Text m_promptTxt2 = null!;
    [Element] private LayoutRect m_GuidePanel = null!;
    [Element] private Button m_RechargeBtn = null!;

    private PromptType type;
    private Action? confirmAction;
    private Action? cancelAction;

    /// <summary>
    /// Fills the window that the caller has opened. A text alone shows for so many seconds; closing counts as cancelling.
    /// </summary>
    public void SetMessage(PromptType type, bool isSuccess, string successText, string inSufficientText, string message, string confirmBtn,
        string cancelBtn, float timeInterval, PromptButtonStateEnum buttonEnum, Action? confirmAction, Action? cancelAction,
        bool isWithdraw)
    {
        this.type = type;
        this.confirmAction = confirmAction;
        this.cancelAction = cancelAction;
        // A text that was still about to go must not take the new message with it.
        StopAllCoroutine();
        // The shrinking at the end of GoByItself is a tween of its own, which stopping the
        // coroutine alone would not cover.
        Tween.KillAll(m_Style2);
        var isOnlyText = type == PromptType.PROMPT_OnlyText;
        // While mCommonIndexModel is null the comparison with 0 is false, so the button stays
        // hidden until there is a discount to speak of.
        m_RechargeBtn.Object.Active = isWithdraw && CommonDataMgr.mCommonIndexModel?.DiscountNum > 0;
        m_mask.Object.Active = m_Style1.Active = !isOnlyText;
        m_Style2.Active = isOnlyText;
        if (isOnlyText)
        {
            m_promptTxt2.Value = message;
            StartCoroutine(GoByItself(timeInterval));
            // What follows concerns only the layout with buttons, whose fields keep what an
            // earlier message gave them.
            return;
        }
        m_success.Active = isSuccess;
        m_Insufficient.Active = !isSuccess;
        m_SuccessTxt.Value = successText;
        m_InsufficientTxt.Value = inSufficientText;
        m_InsufficientTxt.FontSize = 30;
        m_promptTxt1.Value = message;
        m_confirmTxt.Value = confirmBtn;
        m_cancelTxt.Value = cancelBtn;
        // The type goes first: PROMPT_OnlyMiddleBtn_AndClose shows the cross and the cancel button
        // whatever buttonEnum says. For the other types buttonEnum decides, and DoubleButton falls
        // through to the last arm, which shows all three.
        var (hasCross, hasCancel, hasConfirm) = (type, buttonEnum) switch
        {
            (PromptType.PROMPT_OnlyMiddleBtn_AndClose, _) => (true, true, false),
            (_, PromptButtonStateEnum.OnlySureButton) => (false, false, true),
            (_, PromptButtonStateEnum.OnlyCancelButton) => (false, true, false),
            (_, PromptButtonStateEnum.SureCloseButton) => (true, false, true),
            _ => (true, true, true),
        };
        m_onCloseButton.Object.Active = hasCross;
        m_onCancel.Object.Active = hasCancel;
        m_onConfirm.Object.Active = hasConfirm;
    }

    protected override void RegisterButtonEvent()
    {
        // The lambdas read the action fields at the tap, so a later SetMessage changes what the
        // buttons do without wiring them again.
        m_onConfirm.Clicked += () => Close(confirmAction);
        m_onCancel.Clicked += () => Close(cancelAction);
        m_onCloseButton.Clicked += () => Close(cancelAction);
        m_RechargeBtn.Clicked += OnRechargeClick;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // When the guide calls back, that counts as cancelling, just like the cross.
        LotteryGuideEnd.TryShow(m_GuidePanel, m_mask, () => Close(cancelAction));
    }

    private IEnumerator GoByItself(float destroyedTimeInterval)
    {
        // An earlier text has left the scale at 0, and without this reset the next one would be
        // invisible.
        m_Style2.Rect.Scale = new(1);
        yield return Wait.Seconds(destroyedTimeInterval);
        m_Style2.Rect.ScaleTo(new(0), 0.1f).OnDone(() => Close(null));
    }

    private void OnRechargeClick()
    {
        RechargeModuleManager.RequestGetRecharge("1", RechargeType.Promotion, true, true);
        UIPageManager.HidePopwindow(this);
    }

    private void Close(Action? action)
    {
        // Actions handed over with a bare text are dropped here. For the other types the action
        // runs first, while the window is still open.
        if (type != PromptType.PROMPT_OnlyText)
            action?.Invoke();
        UIPageManager.HidePopwindow(this);
    }
}
