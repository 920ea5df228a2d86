using System.Text.Json.Nodes;

namespace Server.Tests.Rooms;

/// <summary>Opens the coin toss at the port of sic bo.</summary>
internal sealed class Table(Services services, int bots = 0, double seconds = 10) : Feature
{
    /// <summary>The lowest stake on a side.</summary>
    public static JsonObject Bet(ResponseEntrySicboModel round, int option) =>
        new() { ["betAmount"] = 100, ["issue"] = round.issue, ["round"] = round.round, ["option"] = option, ["betLevel"] = 1 };

    public override void Open(Api api) => api.Room(RoomId.SicBo, new CoinToss(services, bots, seconds));
}
