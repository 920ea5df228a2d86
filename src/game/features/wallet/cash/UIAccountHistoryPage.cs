/*
 * Shows the history of one balance at a time, with a tab for each kind. SwitchTo marks the tab,
 * empties the list and restarts the pager, which asks for pages through RequestPage. The answers
 * come back as messages that carry the record type, and those of the current tab are handed to the
 * pager. Whoever opens the page calls ShowAllTransaction to choose the first tab, which works only
 * once the page is active.
 */
namespace Qel.Brenlo;

/// <summary>What has changed the player's coins, diamonds, tickets and vouchers.</summary>
public class UIAccountHistoryPage : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onClose = null!;
    [Element] private RecyclingList m_CoinLoopVerticalScrollRect = null!;
    [Element] private SceneObject m_Nodata = null!;
    [Element("Image")] private SceneObject m_Tabs = null!;
    [Element] private SceneObject m_Verify = null!;
    [Element] private Button m_onCoin = null!;
    [Element] private Button m_onCoinVerify = null!;
    [Element] private Button m_onDiamond = null!;
    [Element] private Button m_onTicket = null!;
    [Element] private Button m_onVoucher = null!;
    [Element] private SceneObject m_CoinSelect = null!;
    [Element] private SceneObject m_CoinSelectVerify = null!;
    [Element] private SceneObject m_DiamondSelect = null!;
    [Element] private SceneObject m_TicketSelect = null!;
    [Element] private SceneObject m_VoucherSelect = null!;

    private Pager<RecordCoin> mPager = null!;
    /// <summary>
    /// The tab being shown. Its number goes out with each request and is compared with the one in
    /// the answer.
    /// </summary>
    private RecordType currentRecordType;

    /// <summary>Begins anew on this tab.</summary>
    public void ShowAllTransaction(RecordType recordType)
    {
        // Without this step SwitchTo would see no change when the page is opened again on the same
        // tab, and would leave the old list as it is.
        currentRecordType = RecordType.None;
        SwitchTo(recordType);
    }

    /// <summary>
    /// Each row also gets the record before its own. The first row asks for index -1, for which
    /// ElementAtOrDefault gives the default instead of throwing.
    /// </summary>
    protected override void GetUIComponentReference() =>
        mPager = new Pager<RecordCoin>(m_CoinLoopVerticalScrollRect, RequestPage) { Ahead = 7, IdOf = static record => record.id }
            .WithRows<UIRecordItem>(PathDefine.UIRecordItemPath,
                (row, record) => row.ShowItemView(record, mPager.Items.ElementAtOrDefault(row.dataIndex - 1)))
            .WithNoData(this, m_Nodata);

    protected override void RegisterButtonEvent()
    {
        m_onClose.ClickedAfterDraw(AdvertHomeLocation.AccountHistoryClose, () => HidePopWindow());
        m_onCoin.ClickedAfterDraw(AdvertHomeLocation.AccountHistoryCoin, () => SwitchTo(RecordType.RecordCoin));
        m_onCoinVerify.ClickedAfterDraw(AdvertHomeLocation.AccountHistoryCoin, () => SwitchTo(RecordType.RecordCoin));
        m_onVoucher.ClickedAfterDraw(AdvertHomeLocation.AccountHistoryVouchers, () => SwitchTo(RecordType.Voucher));
        m_onDiamond.Clicked += () => SwitchTo(RecordType.RecordDiamond);
        m_onTicket.Clicked += () => SwitchTo(RecordType.RecordTicket);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // The two bars exclude each other: under IsVerify the one with just coins shows, otherwise
        // the one with the other tabs.
        m_Verify.Active = CommonDataMgr.IsVerify();
        m_Tabs.Active = !CommonDataMgr.IsVerify();
        m_onVoucher.Object.Active = !UIEntryConfig.DisableVouchersHistorySwitch();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfRecordCoinResponseModel?, HttpErrorResponse?, int>(
            UIEventUsage.ResponseGetRecordCoin, OnResponseGetRecordCoin);
    }

    private void RequestPage(int page) => AccountModuleManager.RequestGetRecord(Pager.pageItemCount, page, (int)currentRecordType);

    private void OnResponseGetRecordCoin(int messageId, ResponseModelOfRecordCoinResponseModel? reply, HttpErrorResponse? error, int type)
    {
        // Drops answers for a tab that has been left. If the player goes from coins (2) to tickets
        // (3) before the coins arrive, their answer has type 2 and must not end up among the
        // tickets.
        if (type == (int)currentRecordType)
            mPager.Take(reply?.data, error);
    }

    private void SwitchTo(RecordType tab)
    {
        // A tap on the current tab changes nothing, and a page that isn't active doesn't load.
        if (tab == currentRecordType || !mIsActivite)
            return;
        // Set before the restart, because RequestPage reads it to know what to ask for.
        currentRecordType = tab;
        m_CoinSelect.Active = m_CoinSelectVerify.Active = tab == RecordType.RecordCoin;
        m_DiamondSelect.Active = tab == RecordType.RecordDiamond;
        m_TicketSelect.Active = tab == RecordType.RecordTicket;
        m_VoucherSelect.Active = tab == RecordType.Voucher;
        mPager.Clear();
        // These two leave the list empty and ask for nothing; the cash has its own list in
        // UIMyWalleRecordtWidget.
        if (tab is not (RecordType.None or RecordType.RecordMoney))
            mPager.Restart();
    }
}
