namespace Qel.Protocol;

/// <summary>The issue of an NFL, NBA or MLB room.</summary>
public class ResponseEntryNFLModel : RoomEntryModel<NFLStateEnum>, ILeagueRound
{
    public List<ResponseNFLTeamModel> teamList { get; set; } = []; // opponents stand side by side

    bool ILeagueRound.IsRunning => status == NFLStateEnum.Running;

    IReadOnlyList<LeagueTeamModel> ILeagueRound.Teams => teamList;
}
