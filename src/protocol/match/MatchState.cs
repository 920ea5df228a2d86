namespace Qel.Protocol;

/// <summary>Where a match stands; the clock runs only while it is Running.</summary>
public enum MatchState
{
    Open = 0,
    Finished = 1,
    Cancelled = 2,
    Running = 3,
    Suspended = 4,
    Abandoned = 5,
}
