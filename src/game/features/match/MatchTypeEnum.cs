namespace Qel.Brenlo;

/// <summary>How a match is played; only single players are ranked.</summary>
public enum MatchTypeEnum
{
    SinglePlayer = 1,
    Tournament = 2,
}
