namespace Qel.Brenlo;

/// <summary>What the banner of the American football league announces.</summary>
public enum NFLStatusTip
{
    GameStarts = 0,
    SuperBowl = 1,
    BetEnd = 2,
}
