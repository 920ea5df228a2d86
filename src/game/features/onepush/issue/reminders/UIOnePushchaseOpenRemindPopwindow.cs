/*
 * Lets the player choose between a reminder for every issue and one for a single issue, and sends
 * the choice on confirming. One flag, mIsSelectEveryIssuse, holds the choice, and both toggles are
 * drawn from it, so they show opposite states. Which single issue is meant comes from
 * UIOnePushchasePreViewWidget, and is asked anew for the label and again when the request is sent.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Asks whether to remind of every issue of the product, or of one.</summary>
public class UIOnePushchaseOpenRemindPopwindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Toggle m_EveryToggle = null!;
    [Element] private Image m_EveryToggleBackground = null!;
    [Element] private Text m_EveryToggleLabel = null!;
    [Element] private Toggle m_CurrentToggle = null!;
    [Element] private Image m_CurrentToggleBackground = null!;
    [Element] private Text m_CurrentToggleLabel = null!;

    private bool mIsSelectEveryIssuse = true;

    public static UIOnePushchaseOpenRemindPopwindow? ShowRemindView() =>
        UIPageManager.ShowPopWindow<UIOnePushchaseOpenRemindPopwindow>();

    protected override void RegisterButtonEvent()
    {
        m_onCloseButton.Clicked += OnCloseClick;
        m_onConfirm.Clicked += OnComfirmClick;
        m_EveryToggle.Changed += OnEveryIssuseClick;
        m_CurrentToggle.Changed += OnCurrentIssuseClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // The choice starts at "every issue" each time the window opens, whatever was picked
        // before, and the toggles are redrawn to match.
        mIsSelectEveryIssuse = true;
        UpdateToggleStateView();
        UpdateCall();
        RegisterUpdateCallback(UpdateCallbackUsage.Update, true);
    }

    /// <summary>The time for a reminder of this issue may run out while the window is open.</summary>
    protected override void UpdateCall()
    {
        var isCur = UIOnePushchasePreViewWidget.IsOperateCurIssuse();
        m_CurrentToggleLabel.Value = Say(isCur ? "@OnePushcha_OpenRemindSelect2" : "@OnePushcha_OpenRemindSelect3");
    }

    /// <summary>
    /// Switching one toggle off chooses the other: false here selects the single issue, just as
    /// true from the other toggle does.
    /// </summary>
    private void OnEveryIssuseClick(bool isSelected) => Select(isEvery: isSelected);

    private void OnCurrentIssuseClick(bool isSelected) => Select(isEvery: !isSelected);

    private void Select(bool isEvery)
    {
        // Drawing the toggles sets their On, which may come back here through Changed. Because the
        // flag is stored before the drawing, such a call finds it equal and ends.
        if (isEvery == mIsSelectEveryIssuse)
            return;
        mIsSelectEveryIssuse = isEvery;
        UpdateToggleStateView();
    }

    private void UpdateToggleStateView()
    {
        Show(m_EveryToggle, m_EveryToggleBackground, m_EveryToggleLabel, mIsSelectEveryIssuse);
        Show(m_CurrentToggle, m_CurrentToggleBackground, m_CurrentToggleLabel, !mIsSelectEveryIssuse);

        static void Show(Toggle toggle, Image mark, Text label, bool isOn)
        {
            toggle.On = isOn;
            label.Color = ColorExpand.HtmToColor(isOn ? "#dec8ffff" : "#8a74b7ff");
            mark.ShowSprite(isOn
                ? SpritePathDefine.OnePushchaseRemindSelectedSpritePath
                : SpritePathDefine.OnePushchaseRemindUnSelectedSpritePath);
        }
    }

    private void OnComfirmClick()
    {
        Trace(AppsFlyerEventDefine.OnePush_RemindRemindSure);
        HidePopWindow();
        // Worked out once at this moment, so that the id and the isCur flag in the request speak
        // of the same issue, even if the label was set earlier.
        var isCur = UIOnePushchasePreViewWidget.IsOperateCurIssuse();
        var issueId = UIOnePushchasePreViewWidget.GetOperateIssuseId(isCur);
        // The leading 0 asks for a reminder; CancelRemind in the preview widget sends 1 to take it
        // back.
        TreasureSocketClient.Instance.RequestTreasureBook(0, issueId, mIsSelectEveryIssuse, isCur);
    }

    private void OnCloseClick()
    {
        Trace(AppsFlyerEventDefine.OnePush_RemindRemindClose);
        HidePopWindow();
    }
}
