namespace Qel.Protocol;

/// <summary>How far a task is.</summary>
public enum MissionStatus
{
    Init = 0,
    Done = 1, // the reward waits
    Receive = 2, // the reward has been received
}
