namespace Qel.Protocol;

/// <summary>The issue of the virtual cup's room.</summary>
public class ResponseEntryVirtualCupModel : RoomEntryModel<VirtualCupStateEnum>, ILeagueRound
{
    public List<ResponseVirtualCupTeamModel> teamList { get; set; } = []; // opponents stand side by side

    bool ILeagueRound.IsRunning => status == VirtualCupStateEnum.Running;

    IReadOnlyList<LeagueTeamModel> ILeagueRound.Teams => teamList;
}
