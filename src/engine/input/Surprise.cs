using System.Numerics;

namespace Engine;

/// <summary>
/// Notes what comes to lie where the last press was, by appearing, by sliding there or since something above it went. For a moment that
/// takes no press: the second click of a double click is meant for what stood there before.
/// </summary>
internal static class Surprise
{
    /// <summary>Seconds.</summary>
    private const float Moment = 0.5f, Watched = 3;

    /// <summary>Units within which a pointer rests.</summary>
    private const float Reach = 40;

    /// <summary>Where the last press was, if there was one.</summary>
    private static Vector2? place;

    private static SceneObject? pressed, there;
    private static float pressedAt, changedAt = float.NegativeInfinity;

    public static void Reset()
    {
        place = null;
        pressed = there = null;
        changedAt = float.NegativeInfinity;
    }

    /// <summary>A press has reached this object.</summary>
    public static void Begin(Vector2 at, SceneObject? target)
    {
        place = at;
        pressed = there = target;
        pressedAt = Clock.RealTime;
        changedAt = float.NegativeInfinity;
    }

    /// <summary>Once a frame.</summary>
    public static void Watch()
    {
        if (place is not { } at || Clock.RealTime - pressedAt > Watched)
            return;
        var now = Finger.PressedFrom(Pointer.Hit(at));
        if (now == there)
            return;
        there = now;
        changedAt = Clock.RealTime;
    }

    /// <summary>What was pressed counts as something new.</summary>
    public static void Renew(SceneObject target)
    {
        if (pressed != target)
            return;
        pressed = null;
        changedAt = Clock.RealTime;
    }

    public static bool Takes(Vector2 at, SceneObject? target)
    {
        var isElsewhere = place is not { } last || Vector2.Distance(at, last) >= Reach;
        return isElsewhere || target == pressed || Clock.RealTime - changedAt >= Moment;
    }
}
