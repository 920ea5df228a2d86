namespace Qel.Protocol;

/// <summary>What the virtual cup's room is doing.</summary>
public enum VirtualCupStateEnum
{
    WaitStart = 0, // bets are taken
    Running = 1,
}
