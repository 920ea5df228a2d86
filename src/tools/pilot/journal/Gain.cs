using Server;

namespace Tools;

/// <summary>What a player has got at a time, and what has told him of it.</summary>
internal sealed record Gain(Booking Booking, DateTimeOffset At)
{
    /// <summary>What has shown it on the screen.</summary>
    public Telling? Telling { get; set; }

    /// <summary>The message in his inbox that tells of it.</summary>
    public InboxLetter? Letter { get; set; }

    public bool IsShown => Telling is { IsLost: false };

    public bool IsTold => IsShown || Letter is not null;

    public override string ToString() => $"{Booking.Kind} +{Booking.Change} ({Booking.Reason}, {At:ddd HH:mm:ss})";
}
