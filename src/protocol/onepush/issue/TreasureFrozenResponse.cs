namespace Qel.Protocol;

/// <summary>The answer that buying in an issue is possible again.</summary>
public class TreasureFrozenResponse
{
    public int issueId { get; set; }
    public long issue { get; set; }
}
