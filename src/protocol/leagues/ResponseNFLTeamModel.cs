namespace Qel.Protocol;

/// <summary>A team of the NFL, NBA or MLB.</summary>
public class ResponseNFLTeamModel : LeagueTeamModel
{
    public List<int> scores { get; set; } = []; // points of each entry of scoreTimeLine
}
