namespace Server;

/// <summary>A friend has entered his invite code.</summary>
internal sealed record Invited(long Friend) : Deed;
