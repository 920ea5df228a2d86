namespace Server;

/// <summary>One stake in a betting room.</summary>
/// <param name="Level">The position of the stake among those on offer, from 1.</param>
/// <param name="Sum">All coins of this bettor on the choice, this stake included.</param>
/// <param name="Total">All coins of everybody on the choice.</param>
/// <param name="Balance">What the bettor has left.</param>
internal sealed record Bet(long Uid, int Choice, int Level, long Coins, long Sum, long Total, long Balance)
{
    /// <summary>As the dice table tells of it.</summary>
    public ResponseSicboBetModel ForSicbo() => new()
    {
        option = Choice,
        betAmount = Coins,
        betSum = Sum,
        coin = Balance,
        uid = Uid,
        optionAmount = Total,
        betLevel = Level,
    };
}
