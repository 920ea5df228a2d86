namespace Qel.Protocol;

/// <summary>The click value of a link to a match.</summary>
public class MatchValue
{
    public string? matchId { get; set; }
}
