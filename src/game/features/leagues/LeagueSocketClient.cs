/*
 * Turns the messages of a room into records and passes them to the league's data manager. The
 * sealed overrides fix which manager method gets which message, while the virtual Read methods fix
 * the record type, so a room with other records overrides the readers and keeps the routing. The
 * manager's methods accept a null from a reader.
 */
using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>The line to the room of a league or the cup: reads what arrives and hands it to the league's data manager.</summary>
public abstract class LeagueSocketClient(SocketHost host, string game, LeagueDataMgr league) : RoomSocketClient(host, game, "teamId")
{
    protected sealed override bool IsGuidePending => league.IsGuidePending;

    /// <summary>The leagues share their records; the cup reads its own.</summary>
    protected virtual ILeagueRound? ReadRound(JsonNode? data) => Read<ResponseEntryNFLModel>(data);

    /// <summary>
    /// Serves the player's own bets and those of others, so an override changes how both are read.
    /// </summary>
    protected virtual LeagueBetModel? ReadBet(JsonNode? data) => Read<ResponseNFLOtherPlayerBetModel>(data);

    protected virtual IEnumerable<RoomWinPlayerModel>? ReadWinners(JsonNode? data) => Read<ResponseNFLWinModel>(data)?.msgs;

    protected virtual List<ResponseVirtualCupPlayerModel>? ReadPlayers(JsonNode? data) => Read<ResponseNFLPlayerListModel>(data)?.players;

    protected sealed override void ResponseEntry(JsonNode? data, int code) => league.SaveEntry(ReadRound(data));

    protected sealed override void ResponseBet(JsonNode? data, string? message) => league.ResponseBet(ReadBet(data), message);

    /// <summary>
    /// Takes the same way as the entry: the new round replaces the held one whole, and a null
    /// leaves no round.
    /// </summary>
    protected sealed override void NotifyGameDataMessage(JsonNode? data) => league.SaveEntry(ReadRound(data));

    protected sealed override void NotifyMessageList(JsonNode? data) => league.SavePlayerWinMessage(ReadWinners(data));

    protected sealed override void NotifyPlayerList(JsonNode? data) => league.SavePlayers(ReadPlayers(data));

    protected sealed override void NotifyUserBetting(JsonNode? data) => league.NotifyOtherPlayerBet(ReadBet(data));

    protected sealed override void NotifyUserSit(JsonNode? data) => league.UpdatePlayerEntry(Read<ResponseVirtualCupPlayerModel>(data));

    protected sealed override void NotifyUserLeave(long uid) => league.UpdatePlayerLeave(uid);
}
