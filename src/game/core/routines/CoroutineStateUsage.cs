namespace Corvane;

/// <summary>Where a routine stands, as its users see it.</summary>
public enum CoroutineStateUsage
{
    Initialed = 0,
    Running = 1,
    Break = 2,
    Error = 3,
    Complete = 4,
}

/// <summary>Where a <see cref="SuperCoroutine"/> stands; from <see cref="Break"/> on it stays there.</summary>
public enum SuperCoroutineStateUsage
{
    Initialed = 0,
    ToMainThread = 1,
    ToBackgroundThread = 2,
    BackgroundRuning = 3,
    YieldReturn = 4,
    Break = 5,
    Error = 6,
    Complete = 7,
}
