/*
 * Presents a voucher's worth that the caller has already calculated; nothing is reckoned or sent
 * here, and both buttons only close the window.
 */
namespace Qel.Brenlo;

/// <summary>Shows how much more the player's cash is worth as a voucher.</summary>
public class UIWithdrawDoublePopupPage : UIBasePopWindowTweenEffect
{
    [Element] private Button m_ConfirmBtn = null!;
    [Element] private Text m_RedeemText = null!;
    [Element] private Text m_MoneyNumber = null!;
    [Element] private Button m_OnCloseBtn = null!;

    public static void ShowWithdrawDoublePop(int voucherRatio, double dollars)
    {
        // Without a window there is nothing to fill, and the caller simply goes on.
        if (UIPageManager.ShowPopWindow<UIWithdrawDoublePopupPage>() is not { } window)
            return;
        window.m_RedeemText.Value = Say("@WithdrawDoubleTips1", voucherRatio);
        // Already includes the bonus: 20 dollars at a ratio of 150 arrive here as 30.
        window.m_MoneyNumber.Value = Plain(dollars);
    }

    protected override void RegisterButtonEvent()
    {
        m_ConfirmBtn.Clicked += () => HidePopWindow();
        m_OnCloseBtn.Clicked += () => HidePopWindow();
    }
}
