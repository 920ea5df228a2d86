namespace Engine;

/// <summary>The time of the current frame; it stands still within a frame.</summary>
public static class Clock
{
    private static TimeProvider provider = TimeProvider.System;
    private static long started, last;

    // After hours a float would swallow a part of each frame.
    private static double time;

    /// <summary>Game time in seconds: the sum of all <see cref="Delta"/>.</summary>
    public static float Time => (float)time;

    /// <summary>Seconds of game time since the last frame; a pause in the background does not count.</summary>
    public static float Delta { get; private set; }

    /// <summary>Seconds since the last frame, a pause in the background included.</summary>
    public static float UnscaledDelta { get; private set; }

    /// <summary>Seconds since the start, pauses included.</summary>
    public static float RealTime { get; private set; }

    /// <summary>The number of the frame, from 1.</summary>
    public static int Frame { get; private set; }

    /// <summary>The time of day, taken from the provider.</summary>
    public static DateTimeOffset UtcNow => provider.GetUtcNow();

    /// <summary>The source of all time in the program.</summary>
    public static TimeProvider Provider => provider;

    internal static void Begin(TimeProvider source)
    {
        provider = source;
        started = last = source.GetTimestamp();
        time = Delta = UnscaledDelta = RealTime = 0;
        Frame = 0;
    }

    /// <summary>Seconds since the last frame, seen from between the frames.</summary>
    internal static double SinceFrame => provider.GetElapsedTime(last).TotalSeconds;

    /// <summary>Brings the real time up to date between frames, so that what starts after a pause does not count it.</summary>
    internal static void EndPause() => RealTime = (float)provider.GetElapsedTime(started).TotalSeconds;

    /// <summary>Goes on to the next frame; the game time of one frame is at most the given number of seconds.</summary>
    internal static void Advance(float most)
    {
        var now = provider.GetTimestamp();
        UnscaledDelta = (float)provider.GetElapsedTime(last, now).TotalSeconds;
        RealTime = (float)provider.GetElapsedTime(started, now).TotalSeconds;
        last = now;
        Delta = Math.Min(UnscaledDelta, most);
        time += Delta;
        Frame++;
    }
}
