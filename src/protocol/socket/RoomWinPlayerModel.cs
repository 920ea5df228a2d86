namespace Qel.Protocol;

/// <summary>What one player of a game room has won.</summary>
public abstract class RoomWinPlayerModel
{
    public long uid { get; set; }
    public string? username { get; set; }
    public int bonus { get; set; } // coins
    public string? msg { get; set; }
    public int showTime { get; set; }
}
