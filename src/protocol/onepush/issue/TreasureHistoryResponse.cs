namespace Qel.Protocol;

/// <summary>An earlier issue of an offer.</summary>
public class TreasureHistoryResponse
{
    public int issue { get; set; }
    public long time { get; set; } // Unix seconds
    public LotyIssueStatus status { get; set; }
    public string? title { get; set; }
    public string? openNo { get; set; }
    public string? winnerName { get; set; }
    public int winnerBuyNum { get; set; }
}
