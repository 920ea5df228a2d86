namespace Qel.Protocol;

/// <summary>A purchase on the draw page.</summary>
public class TreasureOpenDetailOrder
{
    public string? avatar { get; set; }
    public string? username { get; set; }
    public string? avatarFrame { get; set; }
    public UserIdentity userIdentity { get; set; }
    public string? utcDate { get; set; } // shown as it stands
    public int buyNum { get; set; }
    public int level { get; set; }
}
