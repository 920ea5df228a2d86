namespace Qel.Protocol;

/// <summary>An avatar frame on offer.</summary>
public class FramesListInfo
{
    public int itemId { get; set; }
    public string? itemPic { get; set; }
    public long expireTime { get; set; } // 0 = not owned, 2147483647 = for ever
    public int watchCount { get; set; } // videos seen
    public int needWatchCount { get; set; } // videos that win it; 0 = none do
    public int expireDay { get; set; } // days won
}
