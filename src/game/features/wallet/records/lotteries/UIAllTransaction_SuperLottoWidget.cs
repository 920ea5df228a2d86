namespace Qel.Brenlo;

/// <summary>
/// The player's Super Lotto orders. Those that are drawn and those that wait have different balls, and so rows of their own.
/// </summary>
public class UIAllTransaction_SuperLottoWidget : UILotteryOrdersWidget
{
    private SceneObject? mUIAllSuperLottoItem;
    private SceneObject? mUIAllSuperLottoUnItem;

    protected override UIEventUsage Answer => UIEventUsage.ResponseGetLottoProject;

    protected override float HeightOf(TranscaletionSuperPickRecordItemInfor order) =>
        UIAllSuperLottoBallItem.GetSuperLottoRecordItemHeight(order);

    protected override void RequestPage(int page) =>
        LottoModuleManager.RequestGetLottoProjects(Pager.pageItemCount, page, mTradeTransactionType, true);

    protected override UILotteryOrderItem? RowFor(TranscaletionSuperPickRecordItemInfor order, Action<UILotteryOrderItem> show)
    {
        if (order.mIsSettlemented)
        {
            mUIAllSuperLottoItem ??= m_Scroller.Template(PathDefine.UIAllSuperLottoBallItemPath);
            return m_Scroller.Row<UIAllSuperLottoBallItem>(mUIAllSuperLottoItem, show);
        }
        mUIAllSuperLottoUnItem ??= m_Scroller.Template(PathDefine.UIAllSuperLottoUnBallItemPath);
        return m_Scroller.Row<UIAllSuperLottoUnBallItem>(mUIAllSuperLottoUnItem, show);
    }
}
