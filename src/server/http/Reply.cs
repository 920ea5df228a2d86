namespace Server;

/// <summary>What goes back for an HTTP request.</summary>
internal sealed record Reply(int Status, byte[] Body, bool IsRefusal = false);
