namespace Qel.Brenlo;

/// <summary>A table of Super Pick lines. Only straight ones have places to name above them.</summary>
public class UISuperPickSelectNumberTableItem() : UILotteryTableItem(PathDefine.UISuperPickTableLineItemPath, headHeight: 50)
{
    protected override bool HasHead => SuperPickDataMgr.mCurSuperPickMenu == SuperPickMenu.Straight;
}
