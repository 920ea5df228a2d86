namespace Qel.Protocol;

/// <summary>The sum won on a match.</summary>
public class MatchBetModelResponce
{
    public int matchId { get; set; }
    public double bonus { get; set; } // coins
}
