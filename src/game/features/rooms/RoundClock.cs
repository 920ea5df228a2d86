namespace Qel.Brenlo;

/// <summary>
/// Counts the seconds in which a round takes bets. It runs by itself from the moment in which the round has arrived: the device's clock
/// may be wrong, or be set meanwhile.
/// </summary>
public sealed class RoundClock
{
    /// <summary>No round takes longer to arrive. Whatever lies beyond comes from a wrong clock.</summary>
    private const long LongestWay = 10;

    private float mStart;

    /// <summary>How long the bets were still to last when the round was sent.</summary>
    public long Span { get; private set; }

    public long Left => Math.Max(0, Span - (long)(Clock.RealTime - mStart));

    /// <summary>Begins anew for a round that has just arrived. It was sent at one Unix second and is there at the other.</summary>
    public void Start(long span, long sentAt, long now)
    {
        var onTheWay = now - sentAt;
        Span = Math.Max(0, span);
        mStart = Clock.RealTime - (onTheWay is > 1 and <= LongestWay ? onTheWay : 0);
    }
}
