namespace Qel.Brenlo;

/// <summary>The tab of a Super Lotto table.</summary>
public class UISuperLottoSelectNumberMenuItem : UILotteryMenuItem;
