namespace Qel.Brenlo;

/// <summary>The tab of a Super Pick table.</summary>
public class UISuperPickSelectNumberMenuItem : UILotteryMenuItem;
