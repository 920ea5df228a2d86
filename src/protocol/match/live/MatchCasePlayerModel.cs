namespace Qel.Protocol;

/// <summary>A player of an event.</summary>
public class MatchCasePlayerModel
{
    public int playerId { get; set; }
    public string? playerName { get; set; }
}
