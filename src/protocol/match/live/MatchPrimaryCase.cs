namespace Qel.Protocol;

/// <summary>An event of a match.</summary>
public class MatchPrimaryCase
{
    public int caseMinutes { get; set; } // match minute
    public int caseId { get; set; }
    public MatchCase caseType { get; set; }
    public int relatedCaseId { get; set; }
    public MatchCase relatedCaseType { get; set; }
    public MatchStage stage { get; set; }
    public MatchCaseDetail? detail { get; set; }
    public long caseTime { get; set; } // Unix seconds
}
