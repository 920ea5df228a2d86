namespace Corvane.UI;

/// <summary>A wheel that lies on its side. After a longer drag only the finger's last move makes it coast.</summary>
public class HorizontialLoopCircle : BaseHorizontialLoopCircle, IPointerTarget, IHoldable
{
    /// <summary>Seconds of a drag of which the whole speed counts.</summary>
    private const float LongestFling = 0.2f;

    private readonly LoopCircleDrag mDrag;

    public HorizontialLoopCircle() => mDrag = new LoopCircleDrag(this);

    /// <summary>Rests with an entry on the middle line.</summary>
    [Stored] public bool IsAdsobent { get => mDrag.Snaps; set => mDrag.Snaps = value; }

    /// <summary>Units a second at which it stops.</summary>
    [Stored] public float MinMoveVelocityX { get => mDrag.LeastSpeed; set => mDrag.LeastSpeed = value; }

    public bool mIsDragEnable { get; set; } = true;
    public Action<PointerEvent>? mOnBeginDragCallback { get; set; }
    public Action<PointerEvent>? mOnDragingCallback { get; set; }
    public Action<PointerEvent>? mOnEndDragCallback { get; set; }
    public float mBeginDrawTime { get; private set; }
    public float MoveSpeedX => mDrag.Speed;

    public PointerAction Handles =>
        mIsDragEnable ? PointerAction.BeginDrag | PointerAction.Drag | PointerAction.EndDrag : PointerAction.None;

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        if (action == PointerAction.EndDrag && Clock.Time - mBeginDrawTime >= LongestFling)
            mDrag.ForgetSpeed();
        mDrag.OnPointer(action, e);
        switch (action)
        {
            case PointerAction.BeginDrag:
                mBeginDrawTime = Clock.Time;
                mOnBeginDragCallback?.Invoke(e);
                break;
            case PointerAction.Drag:
                mOnDragingCallback?.Invoke(e);
                break;
            case PointerAction.EndDrag:
                mOnEndDragCallback?.Invoke(e);
                break;
        }
    }

    /// <inheritdoc/>
    public bool Hold(PointerEvent e) => mDrag.Hold(e);

    /// <summary>Goes to the nearest entry; by force also when it is not made to.</summary>
    public virtual void AutoAdsorbentItem(bool isForce) => mDrag.Snap(isForce);

    public void DoMoveToIndex(int itemIndex) => DoMoveToX(ItemDistance * itemIndex);

    /// <summary>Moves the content; meanwhile it can't be dragged.</summary>
    public void DoMoveToX(float anchorPosX)
    {
        if (Math.Abs(anchorPosX - ContentRectrans!.Position.X) <= 5)
            return;
        mIsDragEnable = false;
        mDrag.Stop();
        TurnTo(anchorPosX, 0.2f).OnDone(() => mIsDragEnable = true);
    }

    /// <summary>Stops it where it is.</summary>
    public override void ResetView() => mDrag.Stop();

    protected override void OnFrame()
    {
        if (mIsDragEnable)
            mDrag.Move();
    }

    protected override void OnLateFrame()
    {
        if (mIsDragEnable)
            mDrag.Settle();
    }

    protected override void OnDeactivated() => mDrag.Stop();
}
