namespace Qel.Protocol;

/// <summary>The jackpot of a match and the user's draws from it.</summary>
public class JackpotResponseJackpotResponse
{
    public long jackpot { get; set; } // coins
    public double myBonus { get; set; } // coins won from it so far
    public int myChance { get; set; } // draws left
    public MatchState matchState { get; set; }
    public long endTime { get; set; } // last moment for a draw, Unix seconds
}
