using System.Collections;
using System.Numerics;

namespace Corvane.UI;

/// <summary>
/// A list of rows of any height, stacked upward, of which only those in view exist. It follows the finger, glides on and stops at its ends.
/// </summary>
public class UIVerticalLoopScrollView : Component, IPointerTarget, IHoldable
{
    /// <summary>Shorter ways of the finger add up before they count.</summary>
    private const float LeastDrag = 3;

    /// <summary>A frame that brings less ends the glide.</summary>
    private const float LeastGlide = 0.1f;

    private readonly List<UIVerticalLayoutItemInfor> mAllShowingItems = [];
    private readonly FingerSpeed mFingerSpeed = new();
    private UnityGameObjectPool mUIVerticalLoopScrollViewUnityMonoPool = null!;
    private PointerEvent? mHolder;
    private Canvas? mCanvas;
    private float mLastRecordPostiion, mSpeed;

    [Stored] public SceneObject? mPrefabSources;
    [Stored] public LayoutRect mViewPort = null!;
    [Stored] public LayoutRect mContent = null!;

    /// <summary>Where the first row stands.</summary>
    [Stored] public Vector2 mItemStartPositon;

    /// <summary>The gap between rows is its height.</summary>
    [Stored] public Vector2 mItemSpace;

    [Stored] public float mSmoothDeapTime = 1;

    public int mItemCount { get; private set; }
    public int mItemOffset { get; private set; }
    public bool mIsDraging { get; private set; }

    /// <summary>A row came in for an index.</summary>
    public event Action<LayoutRect, int>? mOnItemCreateEvent;

    /// <summary>A row is about to leave.</summary>
    public event Action<LayoutRect, int>? mOnItemRemoveEvent;

    public PointerAction Handles => PointerAction.BeginDrag | PointerAction.EndDrag | PointerAction.Drag;

    /// <summary>Shows so many rows from an index on, and in the next frame goes on by some way.</summary>
    public void RefillCells(int count, int offset, float yOffset)
    {
        mItemCount = count;
        mItemOffset = offset;
        while (mAllShowingItems.Count > 0)
            DeleteLoopScollItem(mAllShowingItems[0]);
        var top = mItemStartPositon.Y;
        for (var index = offset; index < count; index++)
        {
            var row = GetItemFromPool(index, mAllShowingItems.Count);
            row.Position = index == offset ? mItemStartPositon : new Vector2(0, top + mItemSpace.Y);
            top = row.Position.Y + row.SizeDelta.Y;
            if (!IsInView(row, 0))
                break;
        }
        StartRoutine(ScrollLater(yOffset));
    }

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        switch (action)
        {
            case PointerAction.BeginDrag:
                mIsDraging = true;
                mLastRecordPostiion = e.Position.Y;
                break;
            case PointerAction.Drag when Math.Abs(e.Position.Y - mLastRecordPostiion) >= LeastDrag:
                OnScrollView(e.Position.Y - mLastRecordPostiion);
                mLastRecordPostiion = e.Position.Y;
                break;
            case PointerAction.EndDrag:
                mIsDraging = false;
                mSpeed = mFingerSpeed.Read(e.Position).Y;
                break;
        }
    }

    /// <inheritdoc/>
    public bool Hold(PointerEvent e)
    {
        var isFast = Math.Abs(mSpeed) > IHoldable.FastSpeed;
        mHolder = e;
        mSpeed = 0;
        mFingerSpeed.Clear();
        return isFast;
    }

    protected override void OnCreated()
    {
        mCanvas = mViewPort.GetParentCanvas();
        mUIVerticalLoopScrollViewUnityMonoPool = new UnityGameObjectPool(nameof(UIVerticalLoopScrollView), true);
        mUIVerticalLoopScrollViewUnityMonoPool.InitialedPool(30, mPrefabSources, null, null);
    }

    protected override void OnFrame()
    {
        if (mHolder is { IsDown: true })
        {
            mFingerSpeed.Note(mHolder.Position);
            return;
        }
        if (mSpeed == 0)
            return;
        var y = mContent.Position.Y;
        var next = Smooth.Damp(y, y + mSpeed * Clock.Delta, ref mSpeed, mSmoothDeapTime, Clock.Delta);
        if (Math.Abs(OnScrollView(next - y)) <= LeastGlide)
            mSpeed = 0;
    }

    protected override void OnDeactivated()
    {
        mSpeed = 0;
        mIsDraging = false;
    }

    protected override void OnDestroyed() => mUIVerticalLoopScrollViewUnityMonoPool.ReleasPool();

    private IEnumerator ScrollLater(float offset)
    {
        yield return null;
        OnScrollView(offset);
    }

    /// <summary>Moves the content as far as there are rows, and gives the way that it went.</summary>
    private float OnScrollView(float offset)
    {
        if (offset == 0 || mAllShowingItems.Count == 0)
            return 0;
        var isUp = offset > 0;
        while (HasRowBeyond(EndRow(isUp), isUp) && IsInView(EndRow(isUp).rectTransform, offset))
            AddBeyond(EndRow(isUp), isUp);

        // The last row stops at the end of the view.
        var row = EndRow(isUp).rectTransform.GetCanvasRect(mCanvas);
        var view = mViewPort.GetCanvasRect(mCanvas);
        offset = isUp ? Math.Min(offset, view.Y - row.Y) : Math.Max(offset, view.Top - row.Top);
        mContent.Position += new Vector2(0, offset);
        while (mAllShowingItems.Count > 1 && !IsInView(EndRow(!isUp).rectTransform, 0))
            DeleteLoopScollItem(EndRow(!isUp));
        return offset;
    }

    /// <summary>The row at the lower or upper end.</summary>
    private UIVerticalLayoutItemInfor EndRow(bool isLower) => mAllShowingItems[isLower ? 0 : ^1];

    private bool HasRowBeyond(UIVerticalLayoutItemInfor end, bool isBelow) =>
        isBelow ? end.mItemIndex > 0 : end.mItemIndex < mItemCount - 1;

    private void AddBeyond(UIVerticalLayoutItemInfor end, bool isBelow)
    {
        var row = GetItemFromPool(end.mItemIndex + (isBelow ? -1 : 1), isBelow ? 0 : mAllShowingItems.Count);
        row.Object.SiblingIndex = isBelow ? 0 : int.MaxValue;
        var way = isBelow ? -mItemSpace.Y - row.SizeDelta.Y : mItemSpace.Y + end.rectTransform.SizeDelta.Y;
        row.Position = new Vector2(0, end.rectTransform.Position.Y + way);
    }

    private LayoutRect GetItemFromPool(int index, int place)
    {
        var row = mUIVerticalLoopScrollViewUnityMonoPool.GetItemFromPool(mContent.Object)!.Rect;
        row.Scale = Vector2.One;
        mAllShowingItems.Insert(place, new(row, index));
        mOnItemCreateEvent?.Invoke(row, index);
        return row;
    }

    private void DeleteLoopScollItem(UIVerticalLayoutItemInfor row)
    {
        mAllShowingItems.Remove(row);
        mOnItemRemoveEvent?.Invoke(row.rectTransform, row.mItemIndex);
        mUIVerticalLoopScrollViewUnityMonoPool.RecycleItemToPool(row.rectTransform.Object);
    }

    /// <summary>Whether a row touches the view after it moved by so much.</summary>
    private bool IsInView(LayoutRect row, float offset) => row.IsIntersect(new Vector2(0, offset), mViewPort, mCanvas);

    /// <summary>A row in view.</summary>
    private readonly record struct UIVerticalLayoutItemInfor(LayoutRect rectTransform, int mItemIndex);
}
