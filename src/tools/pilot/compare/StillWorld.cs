namespace Tools;

/// <summary>The server's clock, which can stand still while the game's goes on: the player sees the same moment twice.</summary>
internal sealed class StillWorld(TimeProvider time) : TimeProvider
{
    private readonly Lock gate = new();
    private readonly List<Action> due = [];
    private long? stillSince;

    public override TimeZoneInfo LocalTimeZone => time.LocalTimeZone;

    public override long TimestampFrequency => time.TimestampFrequency;

    public override DateTimeOffset GetUtcNow() => time.GetUtcNow() - time.GetElapsedTime(GetTimestamp());

    public override long GetTimestamp()
    {
        lock (gate)
            return stillSince ?? time.GetTimestamp();
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        time.CreateTimer(given => Meet(() => callback(given)), state, dueTime, period);

    public void Stop()
    {
        lock (gate)
            stillSince ??= time.GetTimestamp();
    }

    /// <summary>Does what has fallen due meanwhile.</summary>
    public void GoOn()
    {
        Action[] late;
        lock (gate)
        {
            stillSince = null;
            late = [.. due];
            due.Clear();
        }
        foreach (var act in late)
            act();
    }

    private void Meet(Action act)
    {
        lock (gate)
            if (stillSince is not null)
            {
                due.Add(act);
                return;
            }
        act();
    }
}
