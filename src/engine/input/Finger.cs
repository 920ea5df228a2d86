using System.Numerics;

namespace Engine;

/// <summary>The one touch there is, a finger or a held mouse button: turns its way into the actions of the objects under it.</summary>
internal static class Finger
{
    /// <summary>Units that it moves before a press becomes a drag.</summary>
    public const float DragStart = 10;

    /// <summary>The objects it is on, from the front one upward, which have had their Enter.</summary>
    private static readonly List<SceneObject> Entered = [];

    private static Vector2 last;

    /// <summary>The event of the touch that goes on; none while nothing is held.</summary>
    public static PointerEvent? Current { get; private set; }

    public static void Reset()
    {
        Current = null;
        Entered.Clear();
        Surprise.Reset();
    }

    public static void Press(Vector2 at)
    {
        var e = new PointerEvent { Position = at, PressPosition = at, PressCamera = Camera.Main, IsDown = true };
        Current = e;
        last = at;
        Enter(Pointer.Hit(at), e);
        e.Dragged = Pointer.HandlerOf(PointerAction.Drag, e.Over);
        // A touch that stops something gliding only stops it, as on any phone.
        var target = PressedFrom(e.Over);
        if (!Hold(e) && Surprise.Admit(at, target))
            e.Pressed = target;
        Pointer.Send(e.Pressed, PointerAction.Down, e);
    }

    /// <summary>Once a frame, and before a release: what the way since the last call brings.</summary>
    public static void Follow(Vector2 to)
    {
        if (Current is not { } e)
            return;
        e.Position = to;
        e.Delta = to - last;
        last = to;
        Enter(Pointer.Hit(to), e);
        if (e.Delta == Vector2.Zero)
            return;
        if (!e.IsDragging && !BeginDrag(e))
            return;
        Pointer.Send(e.Dragged, PointerAction.Drag, e);
    }

    public static void Release()
    {
        if (Current is not { } e)
            return;
        var over = e.Over;
        Pointer.Send(e.Pressed, PointerAction.Up, e);
        if (e.Pressed.Alive() && PressedFrom(over) == e.Pressed)
            Pointer.Send(e.Pressed, PointerAction.Click, e);
        if (e.IsDragging)
            Pointer.Send(Pointer.HandlerOf(PointerAction.Drop, over), PointerAction.Drop, e);
        End(e);
    }

    /// <summary>Ends the touch without a click or drop.</summary>
    public static void Cancel()
    {
        if (Current is not { } e)
            return;
        Pointer.Send(e.Pressed, PointerAction.Up, e);
        End(e);
    }

    /// <summary>What is pressed gets no click: the touch drags, or what it pressed stands for something else by now.</summary>
    public static void LetGo()
    {
        if (Current is not { } e)
            return;
        Pointer.Send(e.Pressed, PointerAction.Up, e);
        e.Pressed = null;
    }

    /// <summary>What a press on this object would press.</summary>
    public static SceneObject? PressedFrom(SceneObject? over) => Pointer.HandlerOf(PointerAction.Down | PointerAction.Click, over);

    /// <summary>Holds whatever moves under the finger; true when one of them took the touch for itself.</summary>
    private static bool Hold(PointerEvent e)
    {
        var isTaken = false;
        for (var at = e.Over; at is not null; at = at.Parent)
            foreach (var component in at.Components)
                if (component is IHoldable { } moving && component.Enabled)
                    isTaken |= moving.Hold(e);
        return isTaken;
    }

    private static void End(PointerEvent e)
    {
        e.IsDown = false;
        if (e.IsDragging)
            Pointer.Send(e.Dragged, PointerAction.EndDrag, e);
        e.IsDragging = false;
        Enter(null, e);
        Current = null;
    }

    private static bool BeginDrag(PointerEvent e)
    {
        var to = e.Position;
        var way = e.Position - e.PressPosition;
        if (!e.Dragged.Alive() || way.Length() < DragStart)
            return false;
        // The drag begins where the press ended. What the finger went beyond that in this frame is its first move.
        e.Position = e.PressPosition + way * (DragStart / way.Length());
        e.IsDragging = true;
        Pointer.Send(e.Dragged, PointerAction.BeginDrag, e);
        Surprise.Forget(e.PressPosition);
        if (e.Pressed != e.Dragged)
            LetGo();
        e.Delta = to - e.Position;
        e.Position = to;
        return true;
    }

    private static void Enter(SceneObject? over, PointerEvent e)
    {
        if (e.Over == over && Entered.Count > 0)
            return;
        e.Over = over;
        var way = new List<SceneObject>();
        for (var at = over; at is not null; at = at.Parent)
            way.Add(at);
        foreach (var left in Entered.Except(way).ToArray())
            Pointer.Send(left, PointerAction.Exit, e);
        foreach (var entered in way.Except(Entered).ToArray())
            Pointer.Send(entered, PointerAction.Enter, e);
        Entered.Clear();
        Entered.AddRange(way);
    }
}
