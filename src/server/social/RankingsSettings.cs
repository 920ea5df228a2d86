namespace Server.Social;

/// <summary>The weekly rankings, and the simulated players in them.</summary>
/// <param name="Shown">Places that the app lists.</param>
/// <param name="LeastRounds">Rounds of a week that it takes to have a win rate.</param>
/// <param name="TopWinnings">About what the best simulated player wins in a week.</param>
/// <param name="Falloff">The share of that which each next one reaches.</param>
internal sealed record RankingsSettings(
    int Shown, int LeastRounds, List<RankPrize> Prizes, int Crowd, long TopWinnings, double Falloff, int LowestPercent, int HighestPercent);

/// <summary>What the places down to this one get: cents, or else coins.</summary>
internal sealed record RankPrize(int UpTo, long Cents, long Coins)
{
    public Amount Amount => Cents > 0 ? Amount.Cents(Cents) : Amount.Coins(Coins);
}
