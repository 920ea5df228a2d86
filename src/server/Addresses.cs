using Qel.Protocol.Http;

namespace Server;

/// <summary>Where a running server is reached.</summary>
public sealed class Addresses
{
    internal Addresses(Func<HostRole, int> port, IReadOnlyDictionary<RoomId, int> rooms)
    {
        Bases = Enum.GetValues<HostRole>().ToDictionary(role => role, role => AddressOf(port(role)) + RequestSignature.Version);
        Files = AddressOf(port(HostRole.Information));
        Rooms = rooms.ToDictionary(room => room.Key, room => new SocketHost(ServerDefaults.Host, room.Value));
    }

    /// <summary>The host bases of the four HTTP servers.</summary>
    public IReadOnlyDictionary<HostRole, string> Bases { get; }

    /// <summary>Pictures, videos, packages and the pages for the browser stand below it.</summary>
    public string Files { get; }

    public IReadOnlyDictionary<RoomId, SocketHost> Rooms { get; }

    /// <summary>The same in the order in which the app lists them.</summary>
    public IEnumerable<SocketHost> RoomsInOrder => Enum.GetValues<RoomId>().Select(id => Rooms[id]);

    private static string AddressOf(int port) => $"http://{ServerDefaults.Host}:{port}";
}
