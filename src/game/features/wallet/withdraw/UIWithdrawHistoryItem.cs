/*
 * Draws one withdrawal of the history in a recycled row. Its status decides the state text,
 * whether the money came back, and the text of the link, and all that is shown follows from these
 * three. A press on the link passes the record to the callback, which chooses the page to open.
 */
namespace Qel.Brenlo;

/// <summary>A past withdrawal, with a link to its progress or to its voucher.</summary>
public class UIWithdrawHistoryItem : EnhancedScrollerCellView
{
    [Element] private SceneObject m_Background = null!;
    [Element] private Image m_Kind = null!;
    [Element] private Image m_State = null!;
    [Element] private Text m_Name = null!;
    [Element] private Text m_Time = null!;
    [Element] private Text m_Money = null!;
    [Element] private SceneObject m_Tips = null!;
    [Element] private Button m_Link = null!;
    [Element] private Text m_ViewProgressText = null!;

    /// <summary>
    /// Both fields change with each filling, and the link's handler reads them at the press, so a
    /// reused row never opens an earlier record.
    /// </summary>
    private WithdrawRecordModel m_WithdrawRecordInfo = new();
    private Action<WithdrawRecordModel>? m_clickAction;

    public void ShowItemView(WithdrawRecordModel record, Action<WithdrawRecordModel> clickAction)
    {
        m_WithdrawRecordInfo = record;
        m_clickAction = clickAction;
        var isVoucher = record.type == WithdrawAccountType.Voucher;
        // An empty link text means no link. A payment being processed with queue number 12 gets
        // the progress link, with 0 it gets none; a voucher gets a link only once it is done.
        var (state, isReturned, link) = record.status switch
        {
            WithdrawStatus.Init or WithdrawStatus.Reviewed or WithdrawStatus.Processing or WithdrawStatus.Processings =>
                ("@Withdraw_History_Processing", false, isVoucher || record.queueNumber == 0 ? "" : $" {Say("@Invite_ViewProcess")} >"),
            WithdrawStatus.Done => ("@Withdraw_History_Success", false, isVoucher ? Say("@WithdrawViewCoupon") : ""),
            WithdrawStatus.Reject or WithdrawStatus.NotApproved or WithdrawStatus.AutoReturn => ("@Withdraw_History_Failed", true, ""),
            WithdrawStatus.Cancel => ("@CancelledYourWithdrawal", true, ""),
            _ => (null, false, ""),
        };
        // Every second row is shaded, beginning with index 1, so dataIndex must be set before this
        // call.
        m_Background.Active = dataIndex % 2 == 1;
        m_Kind.ShowSprite(isVoucher ? "UISprites/Wallet/voucher" : "UISprites/icons/cash");
        // A status not listed above has no state: its icon is hidden and its name and amount stay
        // empty, while kind and time are still shown.
        m_State.Object.Active = state is not null;
        // The order matters: returned money is tested first, then a finished payment, and the
        // clock is left for the rest.
        m_State.ShowSprite(isReturned ? "UISprites/Wallet/back"
            : record.status == WithdrawStatus.Done ? "UISprites/icons/check"
            : "UISprites/icons/clock");
        m_Name.Value = state is null ? "" : Say(state) + (isVoucher ? "-" + Say("@WithdrawCoupon") : "");
        m_Money.Value = state is null ? "" : Cash(record.amount);
        m_Money.Color = WalletParts.ColorOf(isReturned);
        m_Time.Value = QelCommon.DataTimeFormat(record.createdAt);
        m_Tips.Active = isReturned;
        m_Link.Object.Active = link.Length > 0;
        m_ViewProgressText.Value = link;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_Link.Clicked += () => m_clickAction?.Invoke(m_WithdrawRecordInfo);
    }
}
