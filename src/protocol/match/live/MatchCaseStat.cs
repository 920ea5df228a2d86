/*
 * Tallies one team's events; a count that was never set reads 0, just like a real zero.
 */
namespace Qel.Protocol;

/// <summary>Event counts of a team.</summary>
public class MatchCaseStat
{
    public int corner { get; set; }
    public int yellow { get; set; }
    public int red { get; set; }
    public int substitution { get; set; }
    public int goal { get; set; }
    public int penalty { get; set; }
}
