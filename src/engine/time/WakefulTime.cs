using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The machine's time. Its time stamps go on while the machine sleeps, which those of the system's provider need not.</summary>
public sealed partial class WakefulTime : TimeProvider
{
    private const long NanosecondsPerSecond = 1_000_000_000;

    // The numbers by which the systems know the clock that counts sleep.
    private static readonly int BootClock = OperatingSystem.IsLinux() ? 7 : OperatingSystem.IsMacOS() ? 6 : -1;

    public override long TimestampFrequency => BootClock < 0 ? base.TimestampFrequency : NanosecondsPerSecond;

    public override long GetTimestamp()
    {
        if (BootClock < 0)
            return base.GetTimestamp();
        ReadClock(BootClock, out var time);
        return time.Seconds * NanosecondsPerSecond + time.Nanoseconds;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out ClockTime time);

    private readonly record struct ClockTime(long Seconds, long Nanoseconds);
}
