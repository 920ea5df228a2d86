namespace Qel.Brenlo;

/// <summary>A winning line of Super Pick or Super Lotto, with its hits lit.</summary>
public class UISuperPickWinSignalLineItem : Component
{
    public void ShowSuperPickWinView(List<int> draw, LotyProOrderModel award) => Object.ShowPickHits(award.openCode, draw);

    public void ShowSuperLottoWinView(string? openCode, LotyProOrderModel award) => Object.ShowLottoHits(award.openCode, openCode);
}
