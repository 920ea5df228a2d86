namespace Qel.Brenlo;

/// <summary>
/// Where an order stands, until its player knows what has become of it. Then it is closed.
/// <code>
/// Send ─> Awaited ── answered ──> Known ── shown ──> closed
///            │                      └─> BeingTold ── read ──> closed
///            │                              └── taken away ──> Left
///  no answer, or its page has gone
///            v
///          Left ── carried out ──> Known ── told by a short message ──> closed
///            │                       └─> BeingTold at home, as above
///            └── earned by a video, and worth another try ──> Unsent ── sent anew ──> Left
///                                                              └── to a room ──> Awaited ── answered or not ──> Left
/// </code>
/// Any other that was refused or never arrived is closed at once, and whoever has pressed for it reads so.
/// </summary>
internal enum OrderState
{
    /// <summary>Its page waits for the answer, or the room's client that has sent it anew.</summary>
    Awaited,

    /// <summary>Nobody does any more: the server is asked what has become of it.</summary>
    Left,

    /// <summary>It has to be sent anew. To a room that takes a line.</summary>
    Unsent,

    /// <summary>The outcome is known, and is handed out or waits for its turn at home.</summary>
    Known,

    /// <summary>A page or window tells it.</summary>
    BeingTold,
}
