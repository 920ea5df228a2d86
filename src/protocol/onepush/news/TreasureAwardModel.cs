namespace Qel.Protocol;

/// <summary>A won issue to be announced.</summary>
public class TreasureAwardModel
{
    public int issue { get; set; }
    public int issueId { get; set; }
    public string? icon { get; set; }
    public string? shortName { get; set; }
}
