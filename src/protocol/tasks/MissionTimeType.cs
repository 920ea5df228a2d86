namespace Qel.Protocol;

/// <summary>How long a task counts.</summary>
public enum MissionTimeType
{
    NONE = 0,
    Day = 1,
    Grow = 2,
    Times = 3,
}
