using Engine;
using Server;

namespace Tools;

/// <summary>What a player has got at a time, and what has told him of it.</summary>
internal sealed record Gain(Booking Booking, DateTimeOffset At)
{
    /// <summary>The same in seconds of the game, which go on when the clock is set back.</summary>
    public float Since { get; } = Clock.Time;

    /// <summary>What has shown it on the screen.</summary>
    public Telling? Telling { get; set; }

    /// <summary>The message in his inbox that tells of it.</summary>
    public InboxLetter? Letter { get; set; }

    public bool IsShown => Telling is { IsLost: false };

    public bool IsTold => IsShown || Letter is not null;

    /// <summary>Whether the other is the same once more, or this one itself.</summary>
    public bool IsLike(Gain other) => (Booking.Kind, Booking.Change, Booking.Reason)
        == (other.Booking.Kind, other.Booking.Change, other.Booking.Reason);

    public override string ToString() => $"{Booking.Kind} +{Booking.Change} ({Booking.Reason}, {At:ddd HH:mm:ss})";
}
