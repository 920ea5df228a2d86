namespace Qel.Protocol;

/// <summary>A row of the user's purchase records.</summary>
public class TreasureProjectResponse
{
    public int issueId { get; set; }
    public int issue { get; set; }
    public long time { get; set; } // Unix seconds
    public ProjectStatus status { get; set; }
    public string? statusText { get; set; }
    public int buyNum { get; set; } // units bought
    public string? title { get; set; }
    public string? goodsIcon { get; set; }
}
