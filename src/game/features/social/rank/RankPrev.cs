namespace Qel.Brenlo;

/// <summary>The week of a ranking.</summary>
public enum RankPrev
{
    ThisWeek = 0,
    LastWeek = 1,
}
