/*
 * Lists the changes of the cash inside UIMyWalletPage, page by page through a pager. It loads when
 * it becomes visible and is emptied when it hides; the wallet page also calls Reload after an
 * exchange.
 */
namespace Qel.Brenlo;

/// <summary>The wallet's list of what has changed the cash.</summary>
public class UIMyWalleRecordtWidget : UIBaseWidget
{
    [Element] private Button m_ComfirmBtn = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;

    private Pager<RecordCoin> mPager = null!;

    /// <summary>Begins again with the newest.</summary>
    public void Reload() => mPager.Restart();

    protected override void GetUIComponentReference() =>
        mPager = new Pager<RecordCoin>(m_Scroller, RequestPage) { Ahead = 7, IdOf = static record => record.id }
            .WithRows<UIMyWalleRecordItem>(PathDefine.UIMyWalleRecordItemPath, static (row, record) => row.ShowItemView(record))
            .WithNoData(this, m_NoDataContent);

    /// <summary>
    /// Before the wallet has answered there is no sum, and 0 is shared.
    /// </summary>
    protected override void RegisterButtonEvent() =>
        m_ComfirmBtn.Clicked += static () => UIInviteWithDrawShareView.Share(AccountDataMgr.walletResponseInfo?.money ?? 0);

    protected override void RegistEventMessage() =>
        Listen<ResponseModelOfRecordCoinResponseModel?, HttpErrorResponse?>(UIEventUsage.ResponseGetRecordCoin, (_, reply, error) =>
        {
            if (error is not null)
                ApplicationManager.LogDebugError("获取用户现金流水失败{0}", error.message ?? "");
            // Called after a failure too, with null data and the error, so that the pager learns
            // how its request ended.
            mPager.Take(reply?.data, error);
        });

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        Reload();
    }

    protected override void OnBeforeInVisible()
    {
        // Emptied on hiding, since OnAfterVisible begins again from the newest anyway.
        mPager.Clear();
        base.OnBeforeInVisible();
    }

    /// <summary>
    /// Asks with the fixed type RecordMoney, so the answer holds cash and no other balance.
    /// </summary>
    private static void RequestPage(int page) =>
        AccountModuleManager.RequestGetRecord(Pager.pageItemCount, page, (int)RecordType.RecordMoney);
}
