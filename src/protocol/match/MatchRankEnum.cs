namespace Qel.Protocol;

/// <summary>What the bettors of a match are ranked by.</summary>
public enum MatchRankEnum
{
    None = -1,
    BettingAmoutRank = 1,
    Profitability = 2,
}
