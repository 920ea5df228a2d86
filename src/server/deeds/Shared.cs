namespace Server;

/// <summary>Passed something on to others.</summary>
internal sealed record Shared : Deed;
