namespace Qel.Protocol;

/// <summary>The issue of an NFL, NBA or MLB room.</summary>
public class ResponseEntryNFLModel : RoomEntryModel<NFLStateEnum>
{
    public List<ResponseNFLTeamModel> teamList { get; set; } = []; // opponents stand side by side
}
