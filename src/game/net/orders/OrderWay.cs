using System.Text.Json.Serialization;

namespace Qel.Brenlo;

/// <summary>
/// Where an order goes: a path, or the name of a room and a command. Later versions still have to read it, so a room's name stays, whatever
/// its class is called.
/// </summary>
internal readonly record struct OrderWay(string To, int Command = 0)
{
    private const string S_FormerRoom = "SocketClient ";

    [JsonIgnore]
    public bool IsToRoom => Command != 0;

    /// <summary>The way in the words of earlier versions: "/Slots/Go", "TreasureSocketClient 104".</summary>
    public static OrderWay OfFormer(string words) =>
        words.Split(S_FormerRoom) is [var room, var command] && int.TryParse(command, out var number) ? new(room, number) : new(words);
}
