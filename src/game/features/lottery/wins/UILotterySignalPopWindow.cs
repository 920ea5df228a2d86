namespace Qel.Brenlo;

/// <summary>Announces what one draw has won, and the first winning lines with their hits lit.</summary>
public abstract class UILotterySignalPopWindow(string title, AdvertHomeLocation closePlace, AdvertHomeLocation viewPlace)
    : UILotteryWinPopWindow(closePlace, viewPlace)
{
    private const float LineHeight = 60;

    protected void ShowSignal(double advertBonus, List<LotyProOrderModel> awards,
        Action<UISuperPickWinSignalLineItem, LotyProOrderModel> show)
    {
        // The sum of all lines, as it has come to the balance.
        var won = awards.Sum(static award => award.bonus);
        ShowWin(QelCommon.ConverDoubleToIntN0(won), Say(title), advertBonus);
        ShowLines(awards, LineHeight, show);
    }
}
