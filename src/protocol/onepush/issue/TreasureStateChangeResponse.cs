namespace Qel.Protocol;

/// <summary>Push: an issue has a new status.</summary>
public class TreasureStateChangeResponse
{
    public int issueId { get; set; }
    public LotyIssueStatus status { get; set; }
    public long opentime { get; set; } // the draw, Unix seconds
}
