namespace Qel.Protocol;

/// <summary>The winner of an earlier issue.</summary>
public class SimulateNFLIssueHistory
{
    public int teamId { get; set; }
    public string? issue { get; set; }
    public string? logo { get; set; }
    public string? team { get; set; }
}
