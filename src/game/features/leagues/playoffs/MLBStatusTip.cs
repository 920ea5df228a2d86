namespace Qel.Brenlo;

/// <summary>What the banner of the basketball or the baseball league announces: one of the three rounds, or the end of the bets.</summary>
public enum MLBStatusTip
{
    GameStarts = 0,
    Championship = 1,
    WorldSeries = 2,
    BetEnd = 3,
}
