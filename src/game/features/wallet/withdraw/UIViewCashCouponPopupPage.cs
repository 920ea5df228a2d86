/*
 * Shows a single voucher and lets the player copy its code. The static method opens the window and
 * passes the voucher to Show, which works out from its dates whether it still counts and sets the
 * button to match. The voucher is kept for the press, which closes the window, follows the
 * voucher's own link and then copies the code.
 */
namespace Qel.Brenlo;

/// <summary>A voucher: its worth, its code to copy, and how long it counts.</summary>
public class UIViewCashCouponPopupPage : UIBasePopWindowTweenEffect
{
    [Element] private Text m_MoneyNumber = null!;
    [Element] private Text m_WithdrawCode = null!;
    [Element] private Text m_ValidTime = null!;
    [Element] private Button m_OnCloseBtn = null!;
    [Element] private Button m_CopyBtn = null!;
    [Element] private Text m_BtnText = null!;

    private WithdrawVoucherDetailResponse m_CurModel = new();

    public static void ShowViewCashCouponPop(WithdrawVoucherDetailResponse voucher) =>
        UIPageManager.ShowPopWindow<UIViewCashCouponPopupPage>()?.Show(voucher);

    protected override void RegisterButtonEvent()
    {
        m_OnCloseBtn.Clicked += () => HidePopWindow();
        m_CopyBtn.ClickedWhileOpen(this, OnCopyClick);
    }

    private void Show(WithdrawVoucherDetailResponse voucher)
    {
        m_CurModel = voucher;
        // A voucher with both times at 0 has no term: its date line is hidden and it never runs
        // out.
        var isDated = voucher.startTime != 0 || voucher.endTime != 0;
        // The amount comes in hundredths, so 1250 stands for 12.5.
        m_MoneyNumber.Value = Plain(voucher.amount / 100.0);
        m_WithdrawCode.Value = Say("@WithdrawViewCode", voucher.voucherNo);
        m_ValidTime.Object.Active = isDated;
        m_ValidTime.Value = Say("@CouponValidity",
            QelCommon.DataTimeFormat_DDMMYYYY(voucher.startTime), QelCommon.DataTimeFormat_DDMMYYYY(voucher.endTime));
        // Only the end is compared with the server's time, and a voucher ending at exactly that
        // time is already over.
        var isValid = !isDated || voucher.endTime > CommonDataMgr.GetServerTimeDiefference();
        m_CopyBtn.Interactable = isValid;
        m_BtnText.Value = Say(isValid ? "@Withdraw_CopyAndUse" : "@Withdraw_VoucherOver");
        m_CopyBtn.ShowSprite(isValid ? SpritePathDefine.WithdrawDoubleSelBtnPath : SpritePathDefine.WithdrawDoubleNorBtnPath);
    }

    /// <summary>The message comes last, since the voucher may lead to another page.</summary>
    private void OnCopyClick()
    {
        HidePopWindow();
        APPFunctionJumpManager.JumpTo(m_CurModel.clickType, m_CurModel.clickValue);
        WalletParts.Copy(m_CurModel.voucherNo);
    }
}
