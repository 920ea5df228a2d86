namespace Server.Lottery;

/// <summary>The numbers that a player has picked, and the play type. Super Lotto has none, and its blue number stands last.</summary>
internal sealed record Line(int[] Numbers, int PlayType = 0);
