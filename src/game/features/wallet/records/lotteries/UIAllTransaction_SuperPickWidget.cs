/*
 * Gives the shared order list what is particular to Super Pick: the message that brings its pages,
 * the request for them, and one row template that serves drawn and waiting orders alike.
 */
namespace Qel.Brenlo;

/// <summary>The player's Super Pick orders.</summary>
public class UIAllTransaction_SuperPickWidget : UILotteryOrdersWidget
{
    private SceneObject? mUIAllSuperPickBallItem;

    protected override UIEventUsage Answer => UIEventUsage.ResponsePickProjects;

    protected override float HeightOf(TranscaletionSuperPickRecordItemInfor order) =>
        UIAllSuperPickBallItem.GetSuperPickRecordItemHeight(order);

    /// <summary>
    /// Page 0 alone passes true as the last argument, so a fresh start differs from loading further
    /// pages.
    /// </summary>
    protected override void RequestPage(int page) =>
        SuperPickModuleManager.S_Instance.RequestGetSuperPickProjects(Pager.pageItemCount, page, mTradeTransactionType, page == 0);

    protected override UILotteryOrderItem? RowFor(TranscaletionSuperPickRecordItemInfor order, Action<UILotteryOrderItem> show)
    {
        mUIAllSuperPickBallItem ??= m_Scroller.Template(PathDefine.UIAllSuperPickBallItemPath);
        return m_Scroller.Row<UIAllSuperPickBallItem>(mUIAllSuperPickBallItem, show);
    }
}
