namespace Qel.Protocol;

/// <summary>What a league's room is doing.</summary>
public enum NFLStateEnum
{
    WaitStart = 0, // bets are taken
    Running = 1,
}
