namespace Corvane.UI;

/// <summary>
/// Turns a ring by the finger, whichever way it lies: it follows, coasts on, and rests with an object on the middle line.
/// </summary>
internal sealed class LoopCircleDrag(BaseLoopCircle circle)
{
    /// <summary>The frames for which the slowing down is given.</summary>
    private const float FrameLength = 1 / 30f;

    /// <summary>The share of the way to the lower speed that such a frame goes: eased, at ten a second.</summary>
    private const float Slowing = 7 / 27f;

    /// <summary>Seconds for the way to the middle line.</summary>
    private const float SnapTime = 5 * FrameLength;

    private readonly FingerSpeed mFingerSpeed = new();
    private PointerEvent? mHolder;
    private Tween? mSnap;
    private float? mCoastEnd;
    private float LastRecordDragPos, MoveDistance, mSnapEnd;

    /// <summary>Whether it is to snap as soon as it stands still.</summary>
    private bool IsNeedDoMoreOnce;

    /// <summary>Whether an object is to stand on the middle line when it rests.</summary>
    public bool Snaps { get; set; }

    /// <summary>Shorter ways of the finger add up before they count.</summary>
    public float MinDragDistance { get; set; } = 3;

    public float LeastSpeed { get; set; } = 5;

    /// <summary>The greatest speed, in objects a second.</summary>
    public float MaxMoveVelocityRate { get; set; } = 20;

    /// <summary>What the speed is divided by while it coasts, in about a tenth of a second.</summary>
    public float VelocityAttenuationRate { get; set; } = 2.5f;

    public bool IsDraging { get; private set; }

    /// <summary>Units a second.</summary>
    public float Speed { get; private set; }

    public float MaxMoveVelocity => MaxMoveVelocityRate * (circle.IsVerticalLayot ? circle.ItemSize.Y : circle.ItemSize.X);

    private bool IsHeld => mHolder is { IsDown: true };

    private float HalfView => (circle.IsVerticalLayot ? circle.ViewPortRectrans!.Size.Y : circle.ViewPortRectrans!.Size.X) / 2;

    /// <summary>What is left of the speed after such a frame.</summary>
    private float Kept => 1 - Slowing * (1 - 1 / VelocityAttenuationRate);

    /// <summary>How far it coasts, in seconds of its speed.</summary>
    private float Reach => FrameLength * Kept / (1 - Kept);

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        if (action == PointerAction.BeginDrag && PlaceOf(e, atPress: true) is { } press)
        {
            mHolder = e;
            LastRecordDragPos = press;
            IsDraging = true;
            IsNeedDoMoreOnce = true;
        }
        else if (action == PointerAction.EndDrag && IsDraging)
            End(e);
        else if (action == PointerAction.Scroll && !IsHeld)
            Step(e.Scroll.Y);
    }

    /// <summary>A touch stops the ring, and it snaps when the touch is over.</summary>
    public bool Hold(PointerEvent e)
    {
        var isFast = Math.Abs(Speed) > IHoldable.FastSpeed;
        mHolder = e;
        Stop();
        return isFast;
    }

    public void Stop()
    {
        IsNeedDoMoreOnce |= Speed != 0 || mSnap is { IsPlaying: true };
        mSnap?.Kill();
        mFingerSpeed.Clear();
        Speed = 0;
        mCoastEnd = null;
        IsDraging = false;
    }

    /// <summary>Only what the finger moves from now on counts.</summary>
    public void ForgetSpeed() => Speed = 0;

    /// <summary>Moves the content by what this frame brings.</summary>
    public void Move()
    {
        if (IsDraging)
        {
            Track(mHolder);
            Turn(MoveDistance);
        }
        else if (Speed != 0)
        {
            Turn(Coast());
        }
    }

    /// <summary>After all else in a frame: what stands still goes to the middle line.</summary>
    public void Settle()
    {
        if (IsHeld && PlaceOf(mHolder) is { } place)
            mFingerSpeed.Note(new(place));
        if (Speed != 0)
            return;
        if (IsNeedDoMoreOnce && !IsHeld)
        {
            IsNeedDoMoreOnce = false;
            Snap(false);
        }
        circle.Direction = LoopViewShowDirection.None;
    }

    /// <summary>Goes to the nearest place at which an object stands on the middle line.</summary>
    public void Snap(bool isForce)
    {
        if (!isForce && !(Snaps && circle.ContentPlace != 0))
        {
            Debug.LogInfor("isForce={0}   IsAdsobent={1}  ContentRectrans.anchoredPosition.y={2} ", isForce, Snaps, circle.ContentPlace);
            OnCompleteAsdobent();
            return;
        }
        GoTo(Nearest(circle.ContentPlace), OnCompleteAsdobent);
    }

    /// <summary>Each step of the mouse wheel brings another object; parts of a step add up.</summary>
    private void Step(float steps)
    {
        var from = mSnap is { IsPlaying: true } ? mSnapEnd : circle.ContentPlace;
        GoTo(from - steps * circle.ItemDistance, () => Snap(false));
    }

    private void GoTo(float place, Action done)
    {
        Stop();
        IsNeedDoMoreOnce = false;
        mSnapEnd = place;
        mSnap = circle.TurnTo(place, SnapTime).OnDone(done);
    }

    private void OnCompleteAsdobent()
    {
        circle.OnCompleteScrollView();
        circle.UpdateItemState();
    }

    private void End(PointerEvent e)
    {
        IsDraging = false;
        circle.OnCompleteScrollView();
        Track(e);
        // What still moved goes on as fast as the finger was, however few frames have seen it.
        if (Speed != 0 && PlaceOf(e) is { } place)
            Speed = Limited(mFingerSpeed.Read(new(place)).X);
        // Where it would end between two objects, it is drawn to the nearer one.
        if (Snaps && Speed != 0)
            mCoastEnd = Nearest(circle.ContentPlace + Speed * Reach);
    }

    /// <summary>Reads how far the finger has come. Without a finger there is no way.</summary>
    private void Track(PointerEvent? e)
    {
        MoveDistance = 0;
        if (PlaceOf(e) is not { } place)
            return;
        var way = place - LastRecordDragPos;
        if (Math.Abs(way) <= MinDragDistance)
        {
            // The touch often ends a moment after the finger has come to its end.
            Speed = IsDraging ? 0 : Speed;
            return;
        }
        // What is more than half the view follows in the next frames.
        MoveDistance = Math.Clamp(way, -HalfView, HalfView);
        LastRecordDragPos += MoveDistance;
        CaculateVelocity();
    }

    /// <summary>The speed grows with every frame in which the finger moves.</summary>
    private void CaculateVelocity()
    {
        var velocity = Speed;
        Smooth.Damp(Speed, MoveDistance / Clock.Delta * 10, ref velocity, 10 * Clock.Delta, Clock.Delta, MaxMoveVelocity);
        Speed = Limited(velocity);
    }

    private float Limited(float speed) => Math.Clamp(speed, -MaxMoveVelocity, MaxMoveVelocity);

    /// <summary>The way that this frame brings to a ring that nobody holds.</summary>
    private float Coast()
    {
        if (mCoastEnd is { } end)
        {
            var speed = Speed;
            var place = Smooth.Settle(circle.ContentPlace, end, ref speed, Clock.Delta);
            Speed = speed;
            return Math.Clamp(place - circle.ContentPlace, -HalfView, HalfView);
        }
        if (Math.Abs(Speed) < LeastSpeed)
        {
            Speed = 0;
            IsNeedDoMoreOnce = true;
            return 0;
        }
        // After a frame of any length it has come as far as by several short ones.
        var kept = MathF.Pow(Kept, Clock.Delta / FrameLength);
        var way = Speed * Reach * (1 - kept);
        Speed *= kept;
        return Math.Clamp(way, -HalfView, HalfView);
    }

    private void Turn(float way)
    {
        if (way == 0)
            return;
        circle.IsScrolling = true;
        circle.TurnTo(circle.ContentPlace + way);
        circle.OnCompleteScrollView();
    }

    /// <summary>The place with an object on the middle line; halfway between two it is the lower one.</summary>
    private float Nearest(float place) => MathF.Ceiling(place / circle.ItemDistance - 0.5f) * circle.ItemDistance;

    /// <summary>Where the finger is along the ring, in the space of the view.</summary>
    private float? PlaceOf(PointerEvent? e, bool atPress = false)
    {
        if (e is null || (e.PressCamera.OrNull() ?? Camera.Main) is not { } camera)
            return null;
        if (!camera.ToLocal(atPress ? e.PressPosition : e.Position, circle.ViewPortRectrans, out var local))
            return null;
        return circle.IsVerticalLayot ? local.Y : local.X;
    }
}
