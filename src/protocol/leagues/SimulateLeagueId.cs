namespace Qel.Protocol;

/// <summary>The league that an issue was played in. Each game counts its own from 1.</summary>
public enum SimulateLeagueId
{
    BallML = 1,
    WorldCup = 1,
    BallWest = 1,
    BallAL = 2,
    EuropeanCup = 2,
    BallEast = 2,
    QelCup = 3,
}
