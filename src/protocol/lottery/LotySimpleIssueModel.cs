/// <summary>A drawn issue.</summary>
public class LotySimpleIssueModel
{
    public long openTime { get; set; } // Unix seconds
    public string? openCode { get; set; }
    public int issue { get; set; }
}
