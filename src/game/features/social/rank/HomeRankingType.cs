namespace Qel.Brenlo;

/// <summary>What a ranking goes by.</summary>
public enum HomeRankingType
{
    WinningBoard = 1,
    WinRateBoard = 2,
}
