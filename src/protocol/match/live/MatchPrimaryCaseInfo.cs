namespace Qel.Protocol;

/// <summary>The main events of a match and their counts.</summary>
public class MatchPrimaryCaseInfo
{
    public MatchCaseStat? home { get; set; }
    public MatchCaseStat? guest { get; set; }
    public List<MatchPrimaryCase> cases { get; set; } = [];
}
