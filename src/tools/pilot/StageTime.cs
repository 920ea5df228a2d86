using Microsoft.Extensions.Time.Testing;

namespace Tools;

/// <summary>
/// The one clock of a script. Like a computer's it can be set back, while time stamps only go on; and its date can stand still meanwhile.
/// </summary>
internal sealed class StageTime(DateTimeOffset start) : FakeTimeProvider(start)
{
    private readonly Lock gate = new();
    private TimeSpan takenBack, behind;
    private DateTimeOffset? stillSince;

    /// <summary>For how long the date has stood still so far.</summary>
    public TimeSpan Standstill
    {
        get
        {
            lock (gate)
                return behind + LatestStop;
        }
    }

    /// <summary>
    /// The date without the hundredth by which the game's own moves on: in that time somebody could buy the last units of a draw.
    /// </summary>
    public DateTimeOffset StillDate
    {
        get
        {
            lock (gate)
                return (stillSince ?? base.GetUtcNow()) - behind;
        }
    }

    /// <summary>The game's date moves by a hundredth all the same: the server takes two requests of one millisecond for copies.</summary>
    private TimeSpan LatestStop => (base.GetUtcNow() - stillSince ?? TimeSpan.Zero) * 0.99;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() - Standstill;

    public override long GetTimestamp() => base.GetUtcNow().Ticks + takenBack.Ticks;

    public void SetBack(TimeSpan span)
    {
        takenBack += span;
        AdjustTime(base.GetUtcNow() - span);
    }

    public void StopDate()
    {
        lock (gate)
            stillSince ??= base.GetUtcNow();
    }

    /// <summary>Has the date go on from where it stood.</summary>
    public void MoveDate()
    {
        lock (gate)
        {
            behind += LatestStop;
            stillSince = null;
        }
    }
}
