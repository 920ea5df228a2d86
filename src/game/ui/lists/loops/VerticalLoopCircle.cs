namespace Corvane.UI;

/// <summary>A wheel that a finger or the mouse wheel turns, such as those of a time picker.</summary>
public class VerticalLoopCircle : BaseVerticalLoopCircle, IPointerTarget, IHoldable
{
    private readonly LoopCircleDrag mDrag;

    public VerticalLoopCircle() => mDrag = new LoopCircleDrag(this);

    /// <summary>Rests with an entry on the middle line.</summary>
    [Stored] public bool IsAdsobent { get => mDrag.Snaps; set => mDrag.Snaps = value; }

    /// <summary>Shorter ways of the finger add up before they count.</summary>
    [Stored] public float MinDragDistance { get => mDrag.MinDragDistance; set => mDrag.MinDragDistance = value; }

    /// <summary>Units a second at which it stops.</summary>
    [Stored] public float MinMoveVelocityY { get => mDrag.LeastSpeed; set => mDrag.LeastSpeed = value; }

    /// <summary>The greatest speed, in entries a second.</summary>
    [Stored] public float MaxMoveVelocityRate { get => mDrag.MaxMoveVelocityRate; set => mDrag.MaxMoveVelocityRate = value; }

    /// <summary>How much it slows down.</summary>
    [Stored] public float VelocityAttenuationRate { get => mDrag.VelocityAttenuationRate; set => mDrag.VelocityAttenuationRate = value; }

    public bool IsDraging => mDrag.IsDraging;
    public float MoveSpeedY => mDrag.Speed;
    public float MaxMoveVelocity => mDrag.MaxMoveVelocity;

    public PointerAction Handles => PointerAction.BeginDrag | PointerAction.Drag | PointerAction.EndDrag | PointerAction.Scroll;

    public void OnPointer(PointerAction action, PointerEvent e) => mDrag.OnPointer(action, e);

    /// <inheritdoc/>
    public bool Hold(PointerEvent e) => mDrag.Hold(e);

    /// <summary>Goes to the nearest entry; by force also when it is not made to.</summary>
    public virtual void AutoAdsorbentItem(bool isForce) => mDrag.Snap(isForce);

    /// <summary>Stops it where it is.</summary>
    public override void ResetView() => mDrag.Stop();

    protected override void OnFrame() => mDrag.Move();

    protected override void OnLateFrame() => mDrag.Settle();

    protected override void OnDeactivated() => mDrag.Stop();
}
