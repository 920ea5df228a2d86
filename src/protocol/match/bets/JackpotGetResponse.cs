namespace Qel.Protocol;

/// <summary>The answer to a draw from the jackpot.</summary>
public class JackpotGetResponse
{
    public AccountMemberInfo? memberInfo { get; set; }
    public int leftChance { get; set; } // draws left
    public double bonus { get; set; } // coins won
}
