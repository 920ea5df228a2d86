using System.Numerics;

namespace Engine;

/// <summary>Moves a content larger than its viewport by drags, with inertia, and by the wheel.</summary>
public class ScrollView : Component, IPointerTarget, IHoldable
{
    /// <summary>Units that one step of the wheel scrolls.</summary>
    private const float WheelStep = 120;

    /// <summary>How soon the wheel's way is done: e to the minus this is left of it after a second.</summary>
    private const float WheelHaste = 18;

    private readonly Glide across = new(), down = new();
    private readonly FingerSpeed fingerSpeed = new();
    private LayoutRect? viewport;
    private PointerEvent? holder;
    private ScrollView? takenBy;
    private Vector2 wheel;
    private bool isDragged;
    private bool isFresh;
    private int movedIn;
    private Extent told;

    /// <summary>Where the content shows; this object itself unless another is set.</summary>
    [Stored]
    public LayoutRect Viewport
    {
        get => viewport.OrNull() ?? Rect;
        set => viewport = value;
    }

    /// <summary>What moves: a child of the viewport.</summary>
    [Stored] public LayoutRect Content { get; set; } = null!;

    [Stored] public bool Horizontal { get; set; }
    [Stored] public bool Vertical { get; set; } = true;

    public virtual PointerAction Handles =>
        PointerAction.BeginDrag | PointerAction.Drag | PointerAction.EndDrag | PointerAction.Scroll;

    /// <summary>In shares of the way; (0, 1) is the top left. Cut to 0 to 1 when set, and beyond them while pulled past an end.</summary>
    public Vector2 Position
    {
        get
        {
            var now = Measure();
            return new(now.Last.X > 0 ? now.Offset.X / now.Last.X : 0, now.Last.Y > 0 ? 1 - now.Offset.Y / now.Last.Y : 1);
        }
        set
        {
            Stop();
            var now = Measure();
            var share = Vector2.Clamp(value, Vector2.Zero, Vector2.One);
            MoveTo(now, new Vector2(share.X, 1 - share.Y) * now.Last);
            Tell();
        }
    }

    /// <summary>Whether the top or left end shows; content that fits is at both ends.</summary>
    public bool AtStart => !CanGo(Vertical ? -Vector2.UnitY : -Vector2.UnitX);

    public bool AtEnd => !CanGo(Vertical ? Vector2.UnitY : Vector2.UnitX);

    /// <summary>Raised with the new position whenever the content moved or a size changed, whatever did it.</summary>
    public event Action<Vector2>? Scrolled;

    public virtual void OnPointer(PointerAction action, PointerEvent e)
    {
        if (!Content.Alive())
            return;
        switch (action)
        {
            case PointerAction.BeginDrag:
                BeginDrag(e);
                break;
            case PointerAction.Drag when takenBy.Alive():
                takenBy.OnPointer(action, e);
                break;
            case PointerAction.Drag when holder == e && isDragged && movedIn != Clock.Frame:
                Follow(e, e.Delta);
                break;
            case PointerAction.EndDrag when takenBy.Alive():
                takenBy.OnPointer(action, e);
                takenBy = null;
                break;
            case PointerAction.EndDrag when holder == e:
                LetGo();
                break;
            case PointerAction.Scroll:
                Turn(e);
                break;
        }
    }

    /// <summary>
    /// Glides just as far as it takes to bring a part of the content into view; its start, if it is larger than the view.
    /// </summary>
    public void Reveal(LayoutRect part)
    {
        var view = Viewport.Own;
        var own = part.Own;
        var first = Viewport.FromWorld(part.ToWorld(new Vector2(own.X, own.Top)));
        var last = Viewport.FromWorld(part.ToWorld(new Vector2(own.Right, own.Y)));
        Stop();
        wheel.X = first.X < view.X ? first.X - view.X : Math.Clamp(last.X - view.Right, 0, first.X - view.X);
        wheel.Y = first.Y > view.Top ? view.Top - first.Y : Math.Clamp(view.Y - last.Y, 0, view.Top - first.Y);
    }

    /// <inheritdoc/>
    public bool Hold(PointerEvent e)
    {
        var isFast = Math.Abs(across.Speed) + Math.Abs(down.Speed) > IHoldable.FastSpeed;
        Stop();
        holder = e;
        isDragged = false;
        return isFast;
    }

    /// <summary>How far the content stands from its start, how far it can go, and how much of it shows.</summary>
    internal Extent Measure()
    {
        if (!Content.Alive())
            return default;
        var view = Viewport.Own;
        var own = Content.Own;
        var corner = Content.LocalPosition + own.Min * Content.Scale;
        var size = own.Size * Content.Scale;
        var offset = new Vector2(view.X - corner.X, corner.Y + size.Y - view.Top);
        return new Extent(offset, Vector2.Max(size - view.Size, Vector2.Zero), view.Size);
    }

    /// <summary>Shows the start; the frame's end reports it, or a move that follows at once, even one back to where it was.</summary>
    internal void GoToStart()
    {
        Stop();
        MoveTo(Measure(), Vector2.Zero);
        told = default;
    }

    /// <summary>
    /// Cuts the offset to a content that became shorter, and lets it glide on. What shows may have moved within the content by so much.
    /// </summary>
    internal void StayWithin(Vector2 moved = default)
    {
        var now = Measure();
        MoveTo(now, Vector2.Clamp(now.Offset + moved, Vector2.Zero, now.Last));
        fingerSpeed.Clear();
    }

    /// <summary>
    /// Fixes the content's start to the viewport's, so that it grows at its end; one that fills the viewport, only with always.
    /// </summary>
    internal void HangContent(bool always = false)
    {
        if (Vertical && (always || Content.AnchorMin.Y == Content.AnchorMax.Y))
        {
            Content.AnchorMin = Content.AnchorMin with { Y = 1 };
            Content.AnchorMax = Content.AnchorMax with { Y = 1 };
            Content.Pivot = Content.Pivot with { Y = 1 };
            Content.Position = Content.Position with { Y = 0 };
        }
        if (Horizontal && (always || Content.AnchorMin.X == Content.AnchorMax.X))
        {
            Content.AnchorMin = Content.AnchorMin with { X = 0 };
            Content.AnchorMax = Content.AnchorMax with { X = 0 };
            Content.Pivot = Content.Pivot with { X = 0 };
            Content.Position = Content.Position with { X = 0 };
        }
    }

    protected override void OnCreated()
    {
        if (Content.Alive())
            HangContent();
    }

    protected override void OnActivated() => isFresh = true;

    protected override void OnLateFrame()
    {
        if (!Content.Alive())
            return;
        // Whoever handed the drag on may have kept its end.
        if (holder is { IsDown: false })
            LetGo();
        if (holder is null)
            MoveFreely(Clock.Delta);
        else
            fingerSpeed.Note(Measure().Offset);
        Tell();
    }

    protected override void OnDeactivated()
    {
        Stop();
        holder = null;
        takenBy = null;
        isDragged = false;
    }

    private void BeginDrag(PointerEvent e)
    {
        if (holder == e && isDragged)
            return;
        var way = e.Position - e.PressPosition;
        takenBy = e.Dragged == Object && !CanGo(WayOf(way)) ? OuterFor(WayOf(way)) : null;
        if (takenBy is not null)
        {
            takenBy.OnPointer(PointerAction.BeginDrag, e);
            return;
        }
        if (holder != e)
            Stop();
        holder = e;
        isDragged = true;
    }

    /// <summary>
    /// Moves the content with the finger. A drag that comes in twice, from below and handed on by a page, counts once a frame.
    /// </summary>
    private void Follow(PointerEvent e, Vector2 way)
    {
        movedIn = Clock.Frame;
        var camera = e.PressCamera.OrNull() ?? Camera.Main;
        if (camera is null || !camera.ToLocal(e.Position, Viewport, out var to)
            || !camera.ToLocal(e.Position - way, Viewport, out var from))
            return;
        var now = Measure();
        var by = WayOf(to - from);
        // Where an outer view goes on with the same drag, this one ends hard.
        var offset = OuterDraggedBy(e) is null
            ? new Vector2(Glide.Pull(now.Offset.X, by.X, now.Last.X, now.View.X), Glide.Pull(now.Offset.Y, by.Y, now.Last.Y, now.View.Y))
            : Vector2.Clamp(now.Offset + by, Vector2.Zero, now.Last);
        MoveTo(now, offset);
        Tell();
    }

    private void LetGo()
    {
        if (isDragged)
        {
            var speed = fingerSpeed.Read(Measure().Offset);
            (across.Speed, down.Speed) = (Horizontal ? speed.X : 0, Vertical ? speed.Y : 0);
        }
        holder = null;
        isDragged = false;
    }

    /// <summary>Ends all movement of its own; a finger that drags it goes on from where it is.</summary>
    private void Stop()
    {
        across.Speed = 0;
        down.Speed = 0;
        wheel = Vector2.Zero;
        fingerSpeed.Clear();
    }

    private void MoveFreely(float seconds)
    {
        var now = Measure();
        if (isFresh)
        {
            // Whatever moved it while it was hidden, it shows up in place.
            isFresh = false;
            StayWithin();
            return;
        }
        var offset = new Vector2(across.Move(now.Offset.X, now.Last.X, seconds), down.Move(now.Offset.Y, now.Last.Y, seconds));
        if (wheel != Vector2.Zero)
        {
            var part = wheel.Length() < 1 ? wheel : wheel * (1 - MathF.Exp(-WheelHaste * seconds));
            offset = Vector2.Clamp(offset + part, Vector2.Zero, now.Last);
            wheel -= part;
        }
        MoveTo(now, offset);
    }

    private void Turn(PointerEvent e)
    {
        var way = new Vector2(e.Scroll.X, -e.Scroll.Y) * WheelStep;
        if (!Vertical && way.X == 0)
            way = new Vector2(way.Y, 0);
        if (CanGo(way))
        {
            (across.Speed, down.Speed) = (0, 0);
            wheel += way;
        }
        else
        {
            OuterFor(way)?.OnPointer(PointerAction.Scroll, e);
        }
    }

    private void MoveTo(in Extent now, Vector2 offset)
    {
        var by = offset - now.Offset;
        if (!Horizontal)
            by.X = 0;
        if (!Vertical)
            by.Y = 0;
        if (by != Vector2.Zero)
            Content.Position += new Vector2(-by.X, by.Y);
    }

    private void Tell()
    {
        var now = Measure();
        if (now == told)
            return;
        told = now;
        Scrolled?.Invoke(Position);
    }

    /// <summary>A move of the finger as a way from the start towards the end.</summary>
    private static Vector2 WayOf(Vector2 move) => new(-move.X, move.Y);

    /// <summary>Whether there is anything left to show in the direction in which the way mostly leads.</summary>
    private bool CanGo(Vector2 way)
    {
        var now = Measure();
        return Math.Abs(way.X) > Math.Abs(way.Y)
            ? Horizontal && (way.X > 0 ? now.Offset.X < now.Last.X - 0.5f : now.Offset.X > 0.5f)
            : Vertical && (way.Y > 0 ? now.Offset.Y < now.Last.Y - 0.5f : now.Offset.Y > 0.5f);
    }

    /// <summary>The nearest view around this one that can go this way.</summary>
    private ScrollView? OuterFor(Vector2 way) => Outer().FirstOrDefault(view => view.CanGo(way));

    /// <summary>The view around this one that the same touch drags.</summary>
    private ScrollView? OuterDraggedBy(PointerEvent e) => Outer().FirstOrDefault(view => view.holder == e && view.isDragged);

    private IEnumerable<ScrollView> Outer()
    {
        for (var at = Object.Parent; at is not null; at = at.Parent)
            if (at.Get<ScrollView>() is { Enabled: true } view)
                yield return view;
    }

    internal readonly record struct Extent(Vector2 Offset, Vector2 Last, Vector2 View);
}
