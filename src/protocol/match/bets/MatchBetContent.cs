namespace Qel.Protocol;

/// <summary>What a bet is placed on, as the player saw it. The field "content" holds a list of one.</summary>
public class MatchBetContent
{
    public long marketId { get; set; }
    public GameRuleType playType { get; set; }
    public int option { get; set; } // selectionId
    public long amount { get; set; }
    public double odds { get; set; }
    public string? verifyResult { get; set; }
}
