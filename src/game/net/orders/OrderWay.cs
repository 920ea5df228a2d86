using System.Text.Json.Serialization;

namespace Qel.Brenlo;

/// <summary>
/// Where an order goes: to a path, or with a command to a game room. Later versions still have to read it, so a room's name stays, whatever
/// its class is called.
/// </summary>
/// <param name="To">The path, or the room's name.</param>
internal readonly record struct OrderWay(string To, int Command = 0)
{
    private const string S_FormerRoom = "SocketClient ";

    [JsonIgnore]
    public bool IsToRoom => Command != 0;

    /// <summary>The way in the words of earlier versions: "/Slots/Go", "TreasureSocketClient 104".</summary>
    public static OrderWay OfFormer(string words) =>
        words.Split(S_FormerRoom) is [var room, var command] && int.TryParse(command, out var number) ? new(room, number) : new(words);

    public bool LeadsTo(string path) => !IsToRoom && To == path;

    /// <summary>Sends an order once more. A room's client takes it as soon as it has a line.</summary>
    public void SendAnew(Order order)
    {
        if (!IsToRoom)
            ServerRequests.SendAnew(order);
    }
}
