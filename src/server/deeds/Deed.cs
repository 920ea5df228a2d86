namespace Server;

/// <summary>
/// Something that a player did. The feature where it happened says so (<see cref="Player.Did"/>), and those that count it listen
/// (<see cref="Api.On"/>), all in one transaction. Neither knows the other.
/// </summary>
internal abstract record Deed;
