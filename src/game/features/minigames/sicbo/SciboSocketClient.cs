using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>The line to the room of the dice game.</summary>
public sealed class SciboSocketClient() : RoomSocketClient(ConfigDataMgr.sicBoHost, "Sicbo", "option")
{
    /// <summary>Made when it is first needed.</summary>
    public static SciboSocketClient Instance => Of<SciboSocketClient>(NameDefine.UISicboMainPageName);

    protected override bool IsGuidePending => UISicboModule_Guide.CheckIfNeedShowGuide();

    protected override bool IsSilent => false;

    protected override bool IsReentryMasked => false;

    /// <summary>From now on the line is open while the table is the current page.</summary>
    public static void StartSicboSocket() => FollowPage(NameDefine.UISicboMainPageName, static () => new SciboSocketClient());

    protected override void ResponseEntry(JsonNode? data, int code)
    {
        // Without a line nothing was asked; the room is entered when one comes up.
        if (code != SocketCommandID.NotConnect)
            SicboDataMgr.SaveResponseEntrySicboModel(Read<ResponseEntrySicboModel>(data), true);
    }

    protected override void ResponseBet(JsonNode? data, string? message) =>
        SicboDataMgr.ResponseSicboBetAmount(Read<ResponseSicboBetModel>(data), data is null ? message : "");

    protected override void NotifyGameDataMessage(JsonNode? data) =>
        SicboDataMgr.SaveResponseEntrySicboModel(Read<ResponseEntrySicboModel>(data), false);

    protected override void NotifyMessageList(JsonNode? data) => SicboDataMgr.ResposeSicboWinMessage(Read<ResponseSicboWinModel>(data));

    protected override void NotifyPlayerList(JsonNode? data) => SicboDataMgr.SaveSicboPlayerList(Read<ResponseSicboPlayerListModel>(data));

    protected override void NotifyUserBetting(JsonNode? data) =>
        SicboDataMgr.NotifyOtherPlayerBetOpetate(Read<ResponseSicboOtherPlayerBetModel>(data));

    protected override void NotifyUserSit(JsonNode? data) => SicboDataMgr.UpdateSiboPlayerEntry(Read<ResponseSicboPlayerModel>(data));

    protected override void NotifyUserLeave(long uid) => SicboDataMgr.UpdateSiboPlayerLeave(uid);
}
