namespace Qel.Brenlo;

/// <summary>Why a purchase has failed.</summary>
public enum OnePushchaseBetFailState
{
    MoneyNotEnough = 0,
    CurIssuseIsCutOff = 1,
    MaxBetAmount = 2, // too many at a time
    MaxBetCountPer = 3, // too many for one player
    MaxPlayerJoin = 4,
    NoEnoughtTimes = 5, // too few are left
    ServerError = 6,
}
