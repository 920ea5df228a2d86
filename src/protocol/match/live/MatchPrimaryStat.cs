/*
 * Holds one team's figures; unlike MatchCaseStat it has attacks and shots but no substitutions or
 * penalties. Unset figures read 0.
 */
namespace Qel.Protocol;

/// <summary>The statistics of a team.</summary>
public class MatchPrimaryStat
{
    public int goal { get; set; }
    public int corner { get; set; }
    public int red { get; set; }
    public int yellow { get; set; }
    public int attacks { get; set; }
    public int dangerAttacks { get; set; }
    public int onTarget { get; set; }
    public int offTarget { get; set; }
}
