namespace Server;

/// <summary>He asked for cash to be paid out.</summary>
internal sealed record Withdrew : Deed;
