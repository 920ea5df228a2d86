namespace Qel.Brenlo;

/// <summary>Announces the best win of one draw, and the first winning lines with their hits lit.</summary>
public abstract class UILotterySignalPopWindow(string title, AdvertHomeLocation closePlace, AdvertHomeLocation viewPlace) : UILotteryWinPopWindow(closePlace, viewPlace)
{
    private const float LineHeight = 60;

    protected void ShowSignal(LotyProOrderModel best, double advertBonus, List<LotyProOrderModel> awards, Action<UISuperPickWinSignalLineItem, LotyProOrderModel> show)
    {
        ShowWin(QelCommon.ConverDoubleToIntN0(best.bonus), Say(title), advertBonus);
        ShowLines(awards, PathDefine.UISuperPickWinSignalLineItemPath, LineHeight, show);
    }
}
