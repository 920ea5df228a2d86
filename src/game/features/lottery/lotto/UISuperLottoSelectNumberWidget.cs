/*
 * Ties the shared table widget to Super Lotto's data. The lines and the selected table are kept in
 * LottoDataMgr and not here, so the multiplier window works on the same table that this widget
 * shows.
 */
namespace Qel.Brenlo;

/// <summary>The tables of Super Lotto.</summary>
public class UISuperLottoSelectNumberWidget() : UILotterySelectWidget(
    PathDefine.UISuperLottoSelectNumberMenuItemPath, PathDefine.UISuperLottoSelectNumberTableItemPath,
    UIEventUsage.UISuperLottoSwitchSelectNumberTable)
{
    protected override LineTables Lines => LottoDataMgr.mAllStraightTables_LineNumbers;

    protected override int TableIndex
    {
        get => LottoDataMgr.S_Instance.mCurSuperLottoTableIndex;
        // Goes through UpdateSelectTableIndex instead of setting the field, so that a switch of
        // tables has one way in.
        set => LottoDataMgr.S_Instance.UpdateSelectTableIndex(value);
    }

    protected override string LuckyDipEvent => AppsFlyerEventDefine.Click_on_Lucky_PickEvent;

    /// <summary>
    /// The tables are drawn again once an order is answered, to match the lines as they then stand.
    /// </summary>
    protected override void RegistEventMessage() =>
        Listen<LotyOrderResponse>(UIEventUsage.ResponseGetLottoPlaceOrder, (_, _) => ShowTables());

    protected override List<int> DipLine() => LottoDataMgr.GetLuckyDipLine();

    protected override UILotteryInputPopwindow? OpenInput() =>
        UIPageManager.ShowPopWindow<UISuperLottoStraightInputPopwindow>();
}
