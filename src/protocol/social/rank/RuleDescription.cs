namespace Qel.Protocol;

/// <summary>The prize rules of both rankings.</summary>
public class RuleDescription
{
    public string? rankPrizeDescription { get; set; } // by winnings
    public string? rankPrizeProfitDescription { get; set; } // by rate
}
