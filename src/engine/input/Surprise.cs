using System.Numerics;

namespace Engine;

/// <summary>
/// Notes what comes to lie where the last press was, by appearing, by sliding there or since something above it went. For a moment that
/// takes no press: the second click of a double click is meant for what stood there before.
/// </summary>
internal static class Surprise
{
    /// <summary>Seconds that pass before a press is taken, by anything and by a wary button.</summary>
    private const float Moment = 0.5f, LongMoment = 1.2f;

    /// <summary>Seconds after a press in which its place is watched.</summary>
    private const float Watched = 3;

    /// <summary>Units within which a pointer rests.</summary>
    private const float Reach = 40;

    /// <summary>Where the last press was, if there was one.</summary>
    private static Vector2? place;

    private static SceneObject? pressed, there;
    private static float pressedAt, changedAt = float.NegativeInfinity, refusedAt = float.NegativeInfinity;

    public static void Reset()
    {
        place = null;
        pressed = there = null;
        changedAt = refusedAt = float.NegativeInfinity;
    }

    /// <summary>
    /// A press arrives; true when its target takes it. One that is refused makes the wait longer, since whoever presses on and on hasn't
    /// seen yet what he would press; but no more than twice as long, as he may well have.
    /// </summary>
    public static bool Admit(Vector2 at, SceneObject? target)
    {
        if (!Takes(at, target))
        {
            refusedAt = Clock.RealTime;
            return false;
        }
        place = at;
        pressed = there = target;
        pressedAt = Clock.RealTime;
        changedAt = refusedAt = float.NegativeInfinity;
        return true;
    }

    /// <summary>The press there has become a drag. Who drags looks at what comes under his finger.</summary>
    public static void Forget(Vector2 at)
    {
        if (place == at)
            Reset();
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
        if (isElsewhere || target == pressed)
            return true;
        var wait = target?.Get<Button>() is { Wary: true } ? LongMoment : Moment;
        var seen = Clock.RealTime - changedAt;
        return seen >= 2 * wait || (seen >= wait && Clock.RealTime - refusedAt >= Moment);
    }
}
