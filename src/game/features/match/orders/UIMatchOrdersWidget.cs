namespace Qel.Brenlo;

/// <summary>The player's orders on the open match, page by page.</summary>
/// <param name="emptyContent">The element that shows while there are none.</param>
public abstract class UIMatchOrdersWidget(string emptyContent) : UIBaseWidget
{
    [Element] private RecyclingList m_Scroller = null!;

    private Pager<MatchOrderResponse> mPager = null!;

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mPager = new Pager<MatchOrderResponse>(m_Scroller, RequestPage) { Ahead = 7, IdOf = static order => order.id }
            .WithRows<UITransactionRecordItem>(
                PathDefine.UITransactionRecordItemPath, static (row, order) => row.InitaledAndShowMatchTradeRecordView(order))
            .WithNoData(isEmpty => GetGameObjectByName(emptyContent).Active = isEmpty);
    }

    protected override void RegistEventMessage()
    {
        Listen<ResponseModelOfMatchAllOrderListResponse?, HttpErrorResponse?>(UIEventUsage.ResponseMatchTradeOrderRecord, OnResponseOrders);

        // What an order can be sold for moves with the odds.
        Listen<int>(UIEventUsage.OnResponseGetMatchMarcket, (_, _) => m_Scroller.Rows.ToList().ForEach(static row => row.Refresh()));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mPager.Clear();
        mPager.Restart();
    }

    private static void RequestPage(int page) => MatchTradeModuleManager.RequestGetMatchTradeRecordOfMatchID(
        MatchTradeDataMgr.mCurMatchID, Pager.pageItemCount, page, isShowMask: page == 0);

    /// <summary>Others ask for the orders too. Their answers tell what has become of those that show here.</summary>
    private void OnResponseOrders(int messageId, ResponseModelOfMatchAllOrderListResponse? response, HttpErrorResponse? error)
    {
        if (Inquiry.Answering is not null)
        {
            mPager.Take(response?.data?.orders, error);
            return;
        }

        for (var index = 0; index < mPager.Items.Count; index++)
        {
            var shown = mPager.Items[index];
            mPager.Items[index] = MatchTradeDataMgr.mAllMatchTradeRecords.Find(order => order.id == shown.id) ?? shown;
        }

        m_Scroller.Reload(keepPosition: true);
    }
}
