namespace Qel.Brenlo;

/// <summary>What a lucky player is told.</summary>
public enum PopType
{
    Lucky = 0, // that he has become one
    Bonus = 1, // yesterday's dividend
}
