namespace Qel.Protocol;

/// <summary>A player in the sic bo room.</summary>
public class ResponseSicboPlayerModel
{
    public long uid { get; set; }
    public string? userName { get; set; }
    public string? avatar { get; set; }
    public string? avatarFrame { get; set; }
    public int cmd { get; set; }
}
