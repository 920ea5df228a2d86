namespace Qel.Protocol;

/// <summary>A row of the purchases by all users.</summary>
public class TreasureBuyerInfo
{
    public int id { get; set; } // the last one of a page asks for the next page
    public string? avatar { get; set; }
    public string? username { get; set; }
    public string? avatarFrame { get; set; }
    public UserIdentity userIdentity { get; set; }
    public int buyNum { get; set; }
    public long buyTime { get; set; } // Unix seconds
    public int level { get; set; }
}
