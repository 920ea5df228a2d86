namespace Qel.Brenlo;

/// <summary>
/// Where an order stands, until its player knows what has become of it. Then it is closed.
/// <code>
/// Send ─> Awaited ── answered ──> Known ─> closed
///            │                      └─> BeingTold ── read ──> closed
///       lost, or its page has gone          └─ taken away ─> Left
///            v
///          Left ── the server knows it ──> Known ─> told by a short message, or BeingTold at home
///            └── what a video has earned never arrived ──> Unsent ── sent anew ──> Left
/// </code>
/// </summary>
internal enum OrderState
{
    /// <summary>A page waits for the answer.</summary>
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
