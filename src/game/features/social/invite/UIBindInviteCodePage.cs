/*
 * Shows a reward with title, amount and description, and offers to confirm, share or close.
 * ShowItemView supplies the texts and the action, and only the confirm button runs that action.
 */
namespace Qel.Brenlo;

/// <summary>Shows what the code of a friend has brought.</summary>
public class UIBindInviteCodePage : UIBasePopWindowTweenEffect
{
    [Element] private Text m_TitleText = null!;
    [Element] private Image m_Icon = null!;
    [Element] private Text m_Number = null!;
    [Element] private Text m_BottomText = null!;
    [Element] private Button m_onShare = null!;
    [Element] private Button m_onClose = null!;
    [Element] private Button m_onConfirm = null!;

    private Action? m_ConfirmAction;

    /// <summary>Without a picture the coins stay. The action runs when the player confirms.</summary>
    public void ShowItemView(string title, string number, string describe, string IconPic, Action? action)
    {
        m_TitleText.Value = title;
        m_Number.Value = number;
        m_BottomText.Value = describe;
        m_ConfirmAction = action;
        // An empty path leaves the picture as it is. Null is not allowed, as its length is read.
        if (IconPic.Length > 0)
            m_Icon.ShowSprite(IconPic);
    }

    protected override void RegisterButtonEvent()
    {
        m_onConfirm.Clicked += () =>
        {
            // The window is told to hide before the action runs, since the action may lead to
            // another page.
            HidePopWindow();
            m_ConfirmAction?.Invoke();
        };
        m_onShare.Clicked += () =>
        {
            AccountModuleManager.ShareInvitation(isGetReward: true);
            HidePopWindow();
        };
        m_onClose.ClickedAfterDraw(AdvertHomeLocation.UserCenterInviteCodeRewarkTipClose, () => HidePopWindow());
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Checked each time the window becomes visible, so a changed IsVerify takes effect at the
        // next opening.
        m_onShare.Object.Active = !CommonDataMgr.IsVerify();
    }
}
