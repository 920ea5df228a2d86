namespace Qel.Brenlo;

internal enum OrderState
{
    /// <summary>A page waits for the answer.</summary>
    Awaited,

    /// <summary>Nobody does any more: the server is asked what has become of it.</summary>
    Left,

    /// <summary>What a video has earned has never arrived at its room, and waits for a line there.</summary>
    Unsent,

    /// <summary>The outcome is known. At most the player has yet to hear of it.</summary>
    Settled,
}
