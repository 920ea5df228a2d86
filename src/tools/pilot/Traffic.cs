using Engine;
using Qel.Brenlo;
using Server;

namespace Tools;

/// <summary>
/// What one end counts of all that goes on between game and server. When both ends count the same, nothing is on its way.
/// </summary>
/// <param name="Requests">Not answered yet; the server counts only those that wait for the clock.</param>
/// <param name="Lines">Open lines to rooms.</param>
/// <param name="Frames">What the rooms have said on them.</param>
internal readonly record struct Traffic(int Requests, int Lines, long Frames)
{
    /// <summary>As the game of this process counts.</summary>
    public static Traffic OfGame() => Of(Outside.Running, SocketProtocol.HeardTexts);

    /// <summary>As the server counts.</summary>
    public static Traffic Of(GameServer server) => Of(server.HeldRequests, server.SentFrames);

    public static Traffic operator -(Traffic all, Traffic part) =>
        new(all.Requests - part.Requests, all.Lines - part.Lines, all.Frames - part.Frames);

    private static Traffic Of(int requests, long[] lines) => new(requests, lines.Length, lines.Sum());
}
