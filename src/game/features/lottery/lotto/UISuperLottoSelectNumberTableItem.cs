namespace Qel.Brenlo;

/// <summary>A table of Super Lotto lines.</summary>
public class UISuperLottoSelectNumberTableItem() : UILotteryTableItem(PathDefine.UISuperLottoTableLineItemPath, headHeight: 40);
