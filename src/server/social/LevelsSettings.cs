namespace Server.Social;

/// <summary>The levels from 0 on, where experience comes from, and what lucky players get of each day's adverts.</summary>
/// <param name="CoinsPerExper">Coins to stake for one point.</param>
/// <param name="MostExperPerRound">Keeps high stakes from being the short way up.</param>
/// <param name="MostExperPerDay">From bets, and frames that videos win.</param>
internal sealed record LevelsSettings(
    List<Level> Levels, int CoinsPerExper, int MostExperPerRound, int MostExperPerDay,
    int ExperPerDollar, int ExperPerFriend, int ExperPerFrame, int LuckyDays, int DividendCents)
{
    /// <summary>The number of a player's level.</summary>
    public int NumberOf(Player player)
    {
        var exper = player.Balance(BusiType.Exper);
        return Levels.FindLastIndex(level => level.Exper <= exper);
    }

    /// <summary>What holds for a player at his level.</summary>
    public Level Of(Player player) => Levels[NumberOf(player)];
}

/// <param name="Exper">The experience at which it is reached.</param>
/// <param name="Fee">Percent of a withdrawal.</param>
/// <param name="TaskExper">The most experience that tasks give in a day.</param>
internal sealed record Level(int Exper, int Fee, int TaskExper, int Cents, int Coins, LuckyType Lucky);
