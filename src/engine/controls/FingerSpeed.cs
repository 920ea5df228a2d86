using System.Numerics;

namespace Engine;

/// <summary>How fast a finger moves something, taken from the last frames before it lets go.</summary>
public sealed class FingerSpeed
{
    /// <summary>Seconds to look back: long enough for uneven frames, short enough for a quick flick.</summary>
    private const float Span = 0.06f;

    private readonly List<(float Time, Vector2 At)> past = [];

    public void Clear() => past.Clear();

    /// <summary>Notes where it stands in this frame.</summary>
    public void Note(Vector2 at)
    {
        if (past.Count > 0 && past[^1].Time == Clock.RealTime)
            past.RemoveAt(past.Count - 1);
        if (past.Count == 8)
            past.RemoveAt(0);
        past.Add((Clock.RealTime, at));
    }

    /// <summary>Units a second at the moment of letting go.</summary>
    public Vector2 Read(Vector2 at)
    {
        Note(at);
        // The release often comes a frame after the last move; only a finger that rested longer has stopped.
        var last = past.Count > 2 && past[^1].At == past[^2].At ? past.Count - 2 : past.Count - 1;
        var first = last;
        while (first > 0 && past[last].Time - past[first].Time < Span)
            first--;
        return first == last ? Vector2.Zero : (past[last].At - past[first].At) / (past[last].Time - past[first].Time);
    }
}
