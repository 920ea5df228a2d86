namespace Qel.Protocol;

/// <summary>A player in the room of a league or of the cup.</summary>
public class ResponseVirtualCupPlayerModel
{
    public long uid { get; set; }
    public string? userName { get; set; }
    public string? avatar { get; set; }
    public string? avatarFrame { get; set; }
    public UserIdentity UserIdentity { get; set; }
    public long exper { get; set; }
    public int level { get; set; }
}
