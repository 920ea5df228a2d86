using Engine;

namespace Corvane.UI;

/// <summary>A wheel that lies on its side. Only quick drags make it coast.</summary>
public class HorizontialLoopCircle : BaseHorizontialLoopCircle, IPointerTarget, IHoldable
{
    /// <summary>Seconds after which a drag is no fling any more.</summary>
    private const float LongestFling = 0.2f;

    private readonly LoopCircleDrag mDrag;

    public HorizontialLoopCircle() => mDrag = new LoopCircleDrag(this);

    /// <summary>Rests with an entry on the middle line.</summary>
    [Stored] public bool IsAdsobent { get => mDrag.Snaps; set => mDrag.Snaps = value; }

    public bool mIsDragEnable { get; set; } = true;
    public Action<PointerEvent>? mOnBeginDragCallback { get; set; }
    public Action<PointerEvent>? mOnDragingCallback { get; set; }
    public Action<PointerEvent>? mOnEndDragCallback { get; set; }
    public float mBeginDrawTime { get; private set; }
    public float MoveSpeedX => mDrag.Speed;

    public PointerAction Handles => mIsDragEnable ? PointerAction.BeginDrag | PointerAction.Drag | PointerAction.EndDrag : PointerAction.None;

    public void OnPointer(PointerAction action, PointerEvent e)
    {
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
                if (Clock.Time - mBeginDrawTime >= LongestFling)
                    mDrag.Stop();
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
        ContentRectrans.MoveXTo(anchorPosX, 0.2f).OnStep(UpdateItemState).OnDone(() => mIsDragEnable = true);
    }

    protected override void OnFrame() => mDrag.Move();

    protected override void OnLateFrame() => mDrag.Settle();

    protected override void OnDeactivated() => mDrag.Stop();
}
