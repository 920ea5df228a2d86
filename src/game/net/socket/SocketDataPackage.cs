using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>A message of a game room on its way to a handler.</summary>
public sealed record SocketDataPackage(SocketClient? mSocketClient, int CommondID, JsonNode? mData, string? mMessage, int mCode,
    SocketClient.SocketHandle? Handle);
