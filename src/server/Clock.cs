namespace Server;

/// <summary>The server's only clock.</summary>
internal sealed class Clock(TimeProvider time)
{
    /// <summary>The seconds of a day.</summary>
    public const long Day = 24 * 60 * 60;

    /// <summary>For what waits: <c>Task.Delay(duration, clock.Time)</c>.</summary>
    public TimeProvider Time => time;

    /// <summary>Unix seconds, as they travel and are stored.</summary>
    public long Now => time.GetUtcNow().ToUnixTimeSeconds();

    public long NowInMilliseconds => time.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>The number of the UTC day. What is counted by day begins anew with it.</summary>
    public long Today => Now / Day;

    /// <summary>When it began.</summary>
    public long Midnight => Today * Day;

    /// <summary>Its last second. What was noted for later today has happened: the clock was set back a little.</summary>
    public long EndOfDay => Midnight + Day - 1;
}
