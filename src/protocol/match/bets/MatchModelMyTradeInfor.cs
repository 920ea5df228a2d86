namespace Qel.Protocol;

/// <summary>A match on which the user holds bets.</summary>
public class MatchModelMyTradeInfor
{
    public int matchId { get; set; }
    public int bonus { get; set; }
}
