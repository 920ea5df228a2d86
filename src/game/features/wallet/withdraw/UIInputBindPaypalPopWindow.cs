/*
 * Asks for a PayPal account and sends it to the server. The window stays open after the press
 * until the answer comes, which presents the prize, updates the balances, asks for the stored
 * account and closes the window. A failed request therefore leaves the typed text in place for
 * another try.
 */
namespace Qel.Brenlo;

/// <summary>Takes the account that withdrawals are paid to.</summary>
public class UIInputBindPaypalPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_OkButton = null!;
    [Element] private InputField m_PayPalInputField = null!;
    [Element] private Button m_OnClose = null!;

    public override bool mIsPopWindowBlockAnyWherePopWindow { get; set; } = true;

    public static void Show() => UIPageManager.ShowPopWindow<UIInputBindPaypalPopWindow>();

    protected override void RegisterButtonEvent()
    {
        m_OkButton.ClickedWhileOpen(this, OnOkButtonClick);
        m_OnClose.ClickedAfterDraw(AdvertHomeLocation.UserCenterBindPaypalRewarkTipClose, () => HidePopWindow());
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<BindPaypalResponse>(UIEventUsage.ResponseSetWithdrawAccount, OnResponseSetWithdrawAccount);
        // This way only closes the window; the prize and the balances are handled by the normal
        // answer above.
        ListenToLateOrders(() => HidePopWindow(), RequestPaths.SetWithdrawAccountUrl);
    }

    private void OnOkButtonClick()
    {
        // Just an empty field is held back here. Anything else goes to the server as typed, so its
        // judgement decides.
        if (m_PayPalInputField.Value.Length == 0)
            Tell("@InputPayPalAccount");
        else
            AccountModuleManager.RequestSetWithdrawAccount(m_PayPalInputField.Value, WithdarwType.PayPal);
    }

    private void OnResponseSetWithdrawAccount(int messageId, BindPaypalResponse bound)
    {
        if (!CommonDataMgr.IsVerify() || bound.bindPaypalItem?.ItemId != BusiType.Dollar)
            APPFunctionJumpManager.S_Instance.EntryMultiplePrize(bound.bindPaypalItem, null, "", true,
                AdvertHomeLocation.UserCenterBindPaypalRewarkTipClose);
        OauthDataMgr.UpdateAccount(bound.memberInfo, false, true);
        // The reply is used only for the prize and the balances, so the account as the server now
        // holds it has to be asked for separately.
        AccountModuleManager.RequestGetWithdrawAccount();
        HidePopWindow();
    }
}
