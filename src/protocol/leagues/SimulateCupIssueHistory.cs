namespace Qel.Protocol;

/// <summary>The winner of an earlier issue, in a league or the cup.</summary>
public class SimulateCupIssueHistory
{
    public int teamId { get; set; }
    public string? issue { get; set; }
    public string? logo { get; set; }
    public string? team { get; set; }
    public SimulateLeagueId leagueId { get; set; }
}
