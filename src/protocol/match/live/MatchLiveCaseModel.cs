namespace Qel.Protocol;

/// <summary>Push: new events of a match.</summary>
public class MatchLiveCaseModel
{
    public int matchId { get; set; }
    public List<MatchPrimaryCase> cases { get; set; } = [];
}
