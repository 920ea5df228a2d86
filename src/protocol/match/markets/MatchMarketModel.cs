namespace Qel.Protocol;

/// <summary>What can be bet on in a match: one market for each play type.</summary>
public class MatchMarketModel
{
    public long marketId { get; set; }
    public GameRuleType playType { get; set; }
    public MarketStateEnum state { get; set; }
    public string? verifyResult { get; set; } // opaque to the app: a bet sends it back unchanged
    public List<MarketSelection>? selections { get; set; }
}
