namespace Qel.Protocol;

/// <summary>An option of a market.</summary>
public class MarketSelection
{
    public int selectionId { get; set; }
    public double v1 { get; set; } // these three are opaque to the app: a bet sends them back unchanged
    public double v2 { get; set; }
    public double v3 { get; set; }
    public double backOdds { get; set; } // odds of a new bet
    public double layOdds { get; set; } // odds at which an open order is sold back; no cash-out at 1.01 or less
    public double maxStakeLimit { get; set; }
    public MarcketSelectionState state { get; set; }
}
