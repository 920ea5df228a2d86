namespace Server;

/// <summary>A stake was decided. The win is all that came back, 0 for a loss; a stake that is given back is not settled.</summary>
internal sealed record Settled(GameId Game, long Stake, long Win) : Deed;
