namespace Server;

/// <summary>
/// The luck of one thing, such as a match: for what players see of it, and for what is still to happen.
/// The one tells nothing about the other.
/// </summary>
internal sealed record Fate(Random Seen, Random Coming);
