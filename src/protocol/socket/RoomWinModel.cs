namespace Qel.Protocol;

/// <summary>Push: the wins of a round.</summary>
public abstract class RoomWinModel<TWin> where TWin : RoomWinPlayerModel
{
    public List<TWin> msgs { get; set; } = [];
    public int cmd { get; set; }
}
