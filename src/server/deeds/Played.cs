namespace Server;

/// <summary>Staked coins on a game: a spin, a bet, an order. What was not paid with coins has a stake of 0.</summary>
internal sealed record Played(GameId Game, long Stake) : Deed;
