/*
 * Switches between the withdrawing and the history tab and fills the list of past withdrawals page
 * by page. SetUpHistory builds the pager, TrySwitchWithdrawType restarts it, and the pager calls
 * RequestHistory for the pages it wants. Their answers arrive as events and are handed back to it.
 * A link in a row opens the voucher or the progress of its record.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>The two tabs, and the list of past withdrawals.</summary>
public partial class UIWithdrawPage
{
    [Element("Withdraw")] private Button m_WithdrawTab = null!;
    [Element("History")] private Button m_HistoryTab = null!;
    [Element] private SceneObject m_WithdrawSelect = null!;
    [Element] private SceneObject m_HistorySelect = null!;
    [Element] private SceneObject m_WithdrawPanel = null!;
    [Element] private SceneObject m_HistoryPanel = null!;
    [Element] private SceneObject m_ButtomPanel = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;

    /// <summary>
    /// Created by SetUpHistory when the page gets its references; switching tabs, the answers and
    /// hiding the page all use it without a null check.
    /// </summary>
    private Pager<WithdrawRecordModel> mHistory = null!;

    /// <summary>Shows the past withdrawals.</summary>
    public void EntryHistory() => TrySwitchWithdrawType(WithdrawMenuType.History);

    /// <summary>
    /// Only asks. The page of records comes back through OnResponseGetWithdrawHistory.
    /// </summary>
    private static void RequestHistory(int page) => AccountModuleManager.ResponseWithdrawRequest(Pager.pageItemCount, page, true);

    /// <summary>
    /// A voucher is looked up by its transaction number, and an empty text is sent when it has
    /// none; a payment is looked up by its id and status.
    /// </summary>
    private static void OnHistoryLinkClick(WithdrawRecordModel record)
    {
        if (record.type == WithdrawAccountType.Voucher)
            AfterDraw(AdvertHomeLocation.WithdrawRecordViewCodeProcess,
                () => AccountModuleManager.ResponseWithdrawVoucherDetail(record.transactionNo ?? ""));
        else
            AfterDraw(AdvertHomeLocation.WithdrawRecordViewProcess,
                () => AccountModuleManager.ResponseWithdrawProgress(record.id, record.status));
    }

    private void SetUpHistory()
    {
        mHistory = new Pager<WithdrawRecordModel>(m_Scroller, RequestHistory) { IdOf = static record => record.id }
            .WithRows<UIWithdrawHistoryItem>(PathDefine.UIWithdrawHistoryItemPath,
                static (row, record) => row.ShowItemView(record, OnHistoryLinkClick))
            .WithNoData(this, m_NoDataContent);
        m_WithdrawTab.Clicked += () => TrySwitchWithdrawType(WithdrawMenuType.Withdraw);
        // This tab goes through AfterDraw first, while the withdraw tab switches at once.
        m_HistoryTab.Clicked += OnHistoryClick;
    }

    /// <summary>The list is asked for anew each time, since withdrawals move on by themselves.</summary>
    private void TrySwitchWithdrawType(WithdrawMenuType type)
    {
        // The switch may be called from a callback after the page has been hidden; it must not
        // change panels or ask for records then.
        if (!mIsActivite)
            return;
        var isHistory = type == WithdrawMenuType.History;
        // Sharing takes the place of confirming while the history is open, so just one of the two
        // buttons is active.
        m_HistorySelect.Active = m_HistoryPanel.Active = m_ShareBtn.Object.Active = isHistory;
        m_WithdrawSelect.Active = m_WithdrawPanel.Active = m_ConfirmBtn.Object.Active = m_ButtomPanel.Active = !isHistory;
        if (isHistory)
            mHistory.Restart();
    }

    private void OnHistoryClick() => AfterDraw(AdvertHomeLocation.WithdrawHistory, EntryHistory);

    /// <summary>
    /// Both the reply and the error may be null. A failure is passed on as well, so that the pager
    /// learns how its request ended.
    /// </summary>
    private void OnResponseGetWithdrawHistory(int messageId, ResponseModelOfIEnumerableOfWithdrawModel? reply, HttpErrorResponse? error)
    {
        mHistory.Take(reply?.data, error);
        // This can only switch the panel on. Opening the history hides it, the first records bring
        // it back, and an empty answer leaves it as it is, so an answer that comes late cannot
        // hide it on the withdraw tab.
        m_ButtomPanel.Active |= mHistory.Items.Count > 0;
    }
}
