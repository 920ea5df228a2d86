using Qel.Protocol;

namespace Server.Social;

/// <summary>The levels from 0 on, and what lucky players get of each day's adverts.</summary>
internal sealed record LevelsSettings(List<Level> Levels, int LuckyDays, int DividendCents);

/// <param name="Exper">The experience at which it is reached.</param>
/// <param name="Fee">Percent of a withdrawal.</param>
/// <param name="TaskExper">The most experience that tasks give in a day.</param>
internal sealed record Level(int Exper, int Fee, int TaskExper, int Cents, int Coins, LuckyType Lucky);
