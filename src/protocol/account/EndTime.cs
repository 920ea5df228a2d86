namespace Qel.Protocol;

/// <summary>When something ends that may last for ever: a lucky time, or logging in by phone.</summary>
public static class EndTime
{
    /// <summary>The time stamp that stands for no end.</summary>
    public const long Never = 2145888000;
}
