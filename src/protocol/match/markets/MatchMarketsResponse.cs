namespace Qel.Protocol;

/// <summary>The answer to a player who opens a match.</summary>
public class MatchMarketsResponse : MatchModelResponce
{
    public List<int>? betLevels { get; set; } // the least stake and three quick amounts
}
