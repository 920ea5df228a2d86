using Qel.Protocol.Sockets;

namespace Server;

/// <summary>A player at one connection of a room.</summary>
internal sealed class Seat(Player player, Connection connection, Services services)
{
    /// <summary>The player as the last command found him.</summary>
    public Player Player { get; internal set; } = player;

    public long Uid { get; } = player.Uid;

    /// <summary>Whether the player has entered and gets pushes.</summary>
    public bool IsIn { get; set; }

    /// <summary>What of the room the player looks at: a match, an issue, a list. It is the room's own to set.</summary>
    public object? Watching { get; set; }

    /// <summary>Sends a push, once all that belongs to it is stored.</summary>
    public void Push(int cmd, object? record) => Send(FrameWriter.Write(SocketReply.Write(cmd, record)));

    internal void Send(byte[] frame) => services.Database.Afterwards(() => connection.Send(frame));
}
