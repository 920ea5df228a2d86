namespace Qel.Protocol;

/// <summary>What the sic bo room is doing.</summary>
public enum SicboStateEnum
{
    WaitStart = 0, // bets are taken
    Running = 1,
}
