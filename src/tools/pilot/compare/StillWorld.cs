/*
 * Runs timers against a clock that leaves out the time stood still. An alarm notes its due moment
 * on this clock but waits on a timer of the underlying one, so at each wake-up it checks what is
 * left and waits again if the clock has stood still meanwhile.
 */
namespace Tools;

/// <summary>The server's clock, which stands still with the date while the game plays on: the player sees the same moment twice.</summary>
internal sealed class StillWorld(StageTime time) : TimeProvider
{
    public override TimeZoneInfo LocalTimeZone => time.LocalTimeZone;

    public override long TimestampFrequency => time.TimestampFrequency;

    public override DateTimeOffset GetUtcNow() => time.StillDate;

    /// <summary>
    /// Subtracting works only if timestamps count in TimeSpan ticks, as the alarms also assume.
    /// </summary>
    public override long GetTimestamp() => time.GetTimestamp() - time.Standstill.Ticks;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        new Alarm(this, () => callback(state), dueTime, period);

    /// <summary>Rings late by as long as the clock has stood still.</summary>
    private sealed class Alarm : ITimer
    {
        private readonly StillWorld world;
        private readonly Action ring;
        private readonly ITimer timer;
        private long due;
        private TimeSpan period;

        public Alarm(StillWorld world, Action ring, TimeSpan dueTime, TimeSpan period)
        {
            this.world = world;
            this.ring = ring;
            // Created unarmed, so that nothing rings before the fields are set; Change starts it.
            timer = world.CreatePlainTimer(_ => Meet());
            Change(dueTime, period);
        }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            this.period = period;
            due = world.GetTimestamp() + dueTime.Ticks;
            return timer.Change(dueTime, Timeout.InfiniteTimeSpan);
        }

        public void Dispose() => timer.Dispose();

        public ValueTask DisposeAsync() => timer.DisposeAsync();

        private void Meet()
        {
            // Due in 5 s with 2 s of standstill: the first wake-up finds 2 s left and waits those.
            var left = due - world.GetTimestamp();
            if (left > 0)
            {
                timer.Change(TimeSpan.FromTicks(left), Timeout.InfiniteTimeSpan);
                return;
            }
            // Rearmed before ringing, so a Change or Dispose inside the callback has the last
            // word. Zero or infinite periods ring once.
            if (period > TimeSpan.Zero)
                Change(period, period);
            ring();
        }
    }

    private ITimer CreatePlainTimer(TimerCallback callback) =>
        time.CreateTimer(callback, null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
}
