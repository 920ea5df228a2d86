namespace Server;

/// <summary>A stake was decided. The win is all that came back, 0 for a loss; a stake that is given back is not settled.</summary>
/// <param name="IsSold">He has sold his bet before its end.</param>
internal sealed record Settled(GameId Game, long Stake, long Win, bool IsSold = false) : Deed
{
    /// <summary>Whatever the game calls so; a sold bet has to bring a profit.</summary>
    public bool IsWin => Win > (IsSold ? Stake : 0);
}
