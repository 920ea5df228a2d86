namespace Qel.Protocol;

/// <summary>A player of a line-up.</summary>
public class PlayerInfoModel
{
    public long teamId { get; set; }
    public int playerId { get; set; }
    public string? playerName { get; set; }
    public string? sequence { get; set; } // shirt number
    public FootballPlayerPosition position { get; set; }
    public int isSubstitute { get; set; } // above 0 = shown with the position
}
