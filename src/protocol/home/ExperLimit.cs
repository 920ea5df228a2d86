namespace Qel.Protocol;

/// <summary>Whether the day's experience is used up.</summary>
public enum ExperLimit
{
    NoUpperLimit = 0,
    UpperLimit = 1,
}
