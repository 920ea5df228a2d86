namespace Qel.Protocol;

/// <summary>The statistics of a match.</summary>
public class MatchPrimaryStatInfo
{
    public MatchPrimaryStat? home { get; set; }
    public MatchPrimaryStat? guest { get; set; }
}
