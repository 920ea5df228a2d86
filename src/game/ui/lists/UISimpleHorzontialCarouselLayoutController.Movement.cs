using System.Numerics;

namespace Corvane.UI;

/// <summary>How the carousel moves: by the finger, by its own speed, to an item, and by itself.</summary>
public partial class UISimpleHorzontialCarouselLayoutController : IPointerTarget, IHoldable
{
    /// <summary>Units a second at which a glide that leads to an item ends.</summary>
    private const float AttachSpeed = 30;

    private const float GlideSmoothTime = 0.5f;

    /// <summary>How far a glide goes, in seconds of the speed with which it starts.</summary>
    private const float GlideReach = 0.13f;

    /// <summary>Units a second from which a flick goes on to the next item, however short it was.</summary>
    private const float FlickSpeed = 500;

    private const float AttachTime = 0.25f;
    private const float TapReach = 2;

    /// <summary>The way of an automatic step, with a linked outer view and without: item and gap together must be as wide.</summary>
    private const float StepWithParent = 730, StepAlone = 750;

    private readonly FingerSpeed mFingerSpeed = new();
    private LayoutAttachIndexState mAttachState;
    private PointerEvent? mHolder;
    private ScrollView? mSteepDragTaker;
    private Vector2 pos;
    private float mSpeedX, mLastOperateTime;
    private float? mGlideEnd;
    private bool mIsAutoPlaying, mIsDraging, mIsPointDown;

    public PointerAction Handles =>
        PointerAction.BeginDrag | PointerAction.EndDrag | PointerAction.Drag | PointerAction.Down | PointerAction.Up;

    private bool IsHeld => mHolder is { IsDown: true };

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        switch (action)
        {
            case PointerAction.Down:
                mIsPointDown = true;
                mPointDownPoint = e.Position;
                break;
            case PointerAction.Up:
                EndPress(e);
                break;
            case PointerAction.BeginDrag when mIsInitialed:
                BeginDrag(e);
                break;
            case PointerAction.Drag when mIsDraging:
                Drag(e);
                break;
            case PointerAction.EndDrag when mIsInitialed:
                EndDrag(e);
                break;
        }
    }

    /// <inheritdoc/>
    public bool Hold(PointerEvent e)
    {
        var isFast = Math.Abs(mSpeedX) > IHoldable.FastSpeed;
        mHolder = e;
        mFingerSpeed.Clear();
        Halt();
        return isFast;
    }

    protected override void OnActivated() => mLastOperateTime = Clock.Time;

    protected override void OnLateFrame()
    {
        if (!mIsInitialed)
            return;
        if (IsHeld)
            mFingerSpeed.Note(mHolder!.Position);
        if (mIsDraging)
            return;
        if (!IsHeld && !DampHorizontial())
            DoAttachToIndex();
        if (mIsAutoPlay && mTotalDataCount >= 2)
            DoAutoPlayImageLoopShow();
    }

    protected override void OnDeactivated()
    {
        if (mIsDraging)
            TryOpenAttachState();
        mIsDraging = false;
        mIsPointDown = false;
        mHolder = null;
        Halt();
    }

    private void BeginDrag(PointerEvent e)
    {
        var way = e.Position - e.PressPosition;
        mSteepDragTaker = !mParent.Alive() && Math.Abs(way.Y) > Math.Abs(way.X) ? Object.Parent?.Above<ScrollView>() : null;
        mIsDraging = true;
        mSpeedX = 0;
        pos = e.Position;
        mBeginDragTime = Clock.Time;
        (mLastDragEventPosX, mLastDragEventPosY) = (e.Position.X, e.Position.Y);
        mBeginDragAnchorPosX = mEndDragAnchorPosX = ContentX;
        mOnBeginDagEvent?.Invoke(e);
        Pointer.Send((mParent.OrNull() ?? mSteepDragTaker)?.Object, PointerAction.BeginDrag, e);
    }

    private void Drag(PointerEvent e)
    {
        if (mSteepDragTaker is null && TryUpdateContentPosX(e.Position.X - mLastDragEventPosX, true))
            mLastDragEventPosX = e.Position.X;
        mOnDagingEvent?.Invoke(e);
        var way = pos - e.Position;
        if (mParent.Alive() && MathF.Atan(way.Y / way.X) * 180 / 3.14f > 45)
            Pointer.Send(mParent.Object, PointerAction.Drag, e);
        Pointer.Send(mSteepDragTaker?.Object, PointerAction.Drag, e);
    }

    private void EndDrag(PointerEvent e)
    {
        mIsDraging = false;
        mEndDragAnchorPosX = ContentX;
        TryOpenAttachState();
        if (mSteepDragTaker is null)
            BeginGlide(mFingerSpeed.Read(e.Position).X);
        mOnEndDagEvent?.Invoke(e);
        mLastOperateTime = Clock.Time;
        Pointer.Send((mParent.OrNull() ?? mSteepDragTaker)?.Object, PointerAction.EndDrag, e);
    }

    /// <summary>
    /// A glide that would end between two items is drawn to the nearer one, so that it does not have to start again from there.
    /// </summary>
    private void BeginGlide(float speed)
    {
        mSpeedX = speed;
        if (!mIsSmothDemp || !mIsCanAttachToIndex || Math.Abs(speed) < AttachSpeed)
            return;
        var item = MathF.Round((ContentX + speed * GlideReach) / mItemOffsetX);
        if (speed >= FlickSpeed)
            item = Math.Max(item, MathF.Floor(ContentX / mItemOffsetX) + 1);
        else if (speed <= -FlickSpeed)
            item = Math.Min(item, MathF.Ceiling(ContentX / mItemOffsetX) - 1);
        mGlideEnd = item * mItemOffsetX;
    }

    private void EndPress(PointerEvent e)
    {
        var isTap = mIsPointDown && Vector2.Distance(e.Position, mPointDownPoint) <= TapReach;
        mIsPointDown = false;
        if (!isTap)
            TryOpenAttachState();
        else if (mAllSimpleCarouselLayoutItems.Count > 0)
            mOnItemClickEvent?.Invoke(0);
    }

    /// <summary>Stops the content where it is. If it was on its way to an item, it goes on as soon as it may.</summary>
    private void Halt()
    {
        if (mAttachTweener is { IsPlaying: true })
        {
            mAttachTweener.Kill();
            TryOpenAttachState();
        }
        mAttachTweener = null;
        mSpeedX = 0;
        mGlideEnd = null;
    }

    /// <summary>Lets the content glide on; false when it does not.</summary>
    private bool DampHorizontial()
    {
        if (mGlideEnd is { } end)
        {
            MoveContent(Smooth.Settle(ContentX, end, ref mSpeedX, Clock.Delta) - ContentX);
            if (mSpeedX == 0)
                mGlideEnd = null;
            return true;
        }
        if (Math.Abs(mSpeedX) < (mIsCanAttachToIndex ? AttachSpeed : LeastMove))
            return false;
        var x = Smooth.Damp(ContentX, ContentX + mSpeedX * Clock.Delta, ref mSpeedX, GlideSmoothTime, Clock.UnscaledDelta);
        if (mIsSmothDemp)
        {
            mAttachTweener?.Kill();
            TryUpdateContentPosX(x, false);
        }
        if (Math.Abs(mSpeedX) < LeastMove)
            mSpeedX = 0;
        return mIsSmothDemp;
    }

    private void DoAttachToIndex()
    {
        if (mAttachState != LayoutAttachIndexState.NeddToAttach || Math.Abs(ContentX % mItemOffsetX) <= LeastMove)
            return;
        mAttachState = LayoutAttachIndexState.MovingAttach;
        mAttachTweener = DoAttachToIndexPosition((int)MathF.Round(ContentX / mItemOffsetX), AttachTime, () =>
        {
            mAttachState = LayoutAttachIndexState.None;
            mAttachTweener = null;
        });
    }

    private void DoAutoPlayImageLoopShow()
    {
        if (mAttachTweener is { IsPlaying: true })
            return;
        if (!mIsAutoPlaying && !IsHeld && Clock.Time - mLastOperateTime >= mAutoPlayDelay)
        {
            mIsAutoPlaying = true;
            // Steps that were missed while it was held or switched off are not made up for.
            if (Clock.Time - mLastOperateTime > mAutoPlayDelay + Clock.Delta)
                mLastOperateTime = Clock.Time - mAutoPlayDelay;
            var step = mParent.Alive() ? -StepWithParent : -StepAlone;
            mAttachTweener = DoOffsetPosition(step, mAutoPlayDuration, () => mAttachTweener = null);
        }
        var interval = mAutoPlayDuration + mAutoPlayTimeSpace;
        if (mIsAutoPlaying && Clock.Time > mLastOperateTime + interval)
        {
            mLastOperateTime += interval;
            mIsAutoPlaying = false;
        }
    }
}
