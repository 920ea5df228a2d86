using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>The line to the room of the virtual cup.</summary>
public sealed class VirtualCupSocketClient() : LeagueSocketClient(ConfigDataMgr.simulateCupHost, "VirtualCup", VirtualCupDataMgr.Instance)
{
    /// <summary>Made when it is first needed.</summary>
    public static VirtualCupSocketClient Instance => Of<VirtualCupSocketClient>(NameDefine.UIVirtualCupMainPageName);

    /// <summary>From now on the line is open while the page is current.</summary>
    public static void StartVirtualCupSocket() =>
        FollowPage(NameDefine.UIVirtualCupMainPageName, static () => new VirtualCupSocketClient());

    protected override ILeagueRound? ReadRound(JsonNode? data) => Read<ResponseEntryVirtualCupModel>(data);

    protected override LeagueBetModel? ReadBet(JsonNode? data) => Read<ResponseVirtualCupOtherPlayerBetModel>(data);

    protected override IEnumerable<RoomWinPlayerModel>? ReadWinners(JsonNode? data) => Read<ResponseVirtualCupWinModel>(data)?.msgs;

    protected override List<ResponseVirtualCupPlayerModel>? ReadPlayers(JsonNode? data) =>
        Read<ResponseVirtualCupPlayerListModel>(data)?.players;
}
