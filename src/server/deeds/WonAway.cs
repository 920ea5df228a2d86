namespace Server;

/// <summary>A bet of his has won in a room that he had left before the end, so nothing there has shown it to him.</summary>
internal sealed record WonAway(GameId Game, long Coins) : Deed;
