using Qel.Protocol.Http;

namespace Server;

/// <summary>Where the server listens.</summary>
internal sealed record PortsSettings(Dictionary<HostRole, int> Servers, Dictionary<RoomId, int> Rooms);
