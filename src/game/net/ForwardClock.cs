namespace Corvane;

/// <summary>
/// Seconds that only go forward, whatever is done to the time of day, also while the device sleeps. Only differences mean anything.
/// </summary>
public static class ForwardClock
{
    public static long Second => Now.Ticks / TimeSpan.TicksPerSecond;

    public static TimeSpan Now => Clock.Provider.GetElapsedTime(0);
}
