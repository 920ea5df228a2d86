using System.Numerics;

namespace Corvane.UI;

/// <summary>
/// An endless row of banners: it follows the finger, glides on, rests on an item, and goes on by itself if told to.
/// A few objects serve all entries. Each stands at a real index, which may be any number, and shows the entry that belongs there.
/// </summary>
public partial class UISimpleHorzontialCarouselLayoutController : Component
{
    /// <summary>Shorter ways do not count.</summary>
    private const float LeastMove = 1;

    private const int MostRecycled = 10;

    private Canvas? _CanvasParent;
    private Action<UISimpleCarouselLayoutItem, int, int>? mShowLayoutItemAct;

    /// <summary>Whether the content is on its way to an item.</summary>
    public enum LayoutAttachIndexState
    {
        None = 0,
        NeddToAttach = 1,
        MovingAttach = 2,
    }

    /// <summary>Where the items show; what the content stands in unless another is set.</summary>
    [Stored] public LayoutRect? mViewportParent;

    /// <summary>What moves. It needs no size.</summary>
    [Stored] public LayoutRect mContentParent = null!;

    [Stored] public float mItemSpaceX = 10;

    /// <summary>Glides on after a fling.</summary>
    [Stored] public bool mIsSmothDemp = true;

    /// <summary>Comes to rest on an item only.</summary>
    [Stored] public bool mIsCanAttachToIndex = true;

    [Stored] public bool mIsAutoPlay;

    /// <summary>Seconds without a touch before the first automatic step.</summary>
    [Stored] public float mAutoPlayDelay = 5;

    [Stored] public float mAutoPlayDuration = 0.3f;

    /// <summary>Seconds from the end of an automatic step to the next.</summary>
    [Stored] public float mAutoPlayTimeSpace = 3;

    /// <summary>An outer view that gets steep drags too. Without one, a steep drag is left to the nearest view around.</summary>
    [Stored] public ScrollView? mParent;

    public Canvas? mCanvasParent => _CanvasParent.OrNull() ?? (_CanvasParent = Object.Above<Canvas>());

    /// <summary>From the middle to both ends of what is to be seen.</summary>
    public Vector2 mViewPortBoundeX { get; set; }

    public SceneObject? mItemPrefab { get; set; }
    public Vector2 mItemSize { get; set; } = new(100);
    public float mViewPortRectSizeX => Viewport.Size.X;

    /// <summary>From one item to the next.</summary>
    public float mItemOffsetX => mItemSize.X + mItemSpaceX;

    /// <summary>Leads the content to an item.</summary>
    public Tween? mAttachTweener { get; set; }

    public bool mIsInitialed { get; set; }
    public int mViewItemCount { get; set; } = 1;
    public int mTotalDataCount { get; set; }
    public int mViewOffset { get; set; }

    /// <summary>The index that was reported last as the middle one.</summary>
    public int mCurSatartItemIndex { get; set; }

    /// <summary>From left to right, one more than are seen.</summary>
    public List<UISimpleCarouselLayoutItem> mAllSimpleCarouselLayoutItems { get; set; } = [];

    /// <summary>Called with real and data index.</summary>
    public Action<int, int>? mOnItemVisible { get; set; }

    public Action<int, int>? mOnItemInVisible { get; set; }

    /// <summary>Called with the index in the middle and its data index.</summary>
    public Action<int, int>? mOnMiddleItemShow { get; set; }

    public Action<PointerEvent>? mOnBeginDagEvent { get; set; }
    public Action<PointerEvent>? mOnDagingEvent { get; set; }
    public Action<PointerEvent>? mOnEndDagEvent { get; set; }

    /// <summary>A tap that no item took for itself; the number is always 0.</summary>
    public Action<int>? mOnItemClickEvent { get; set; }

    public float mBeginDragAnchorPosX { get; set; }
    public float mLastDragEventPosX { get; set; }
    public float mLastDragEventPosY { get; set; }
    public float mEndDragAnchorPosX { get; set; }
    public float mBeginDragTime { get; set; }
    public Vector2 mPointDownPoint { get; set; }

    private LayoutRect Viewport => mViewportParent.OrNull() ?? mContentParent.Object.Parent!.Rect;

    private float ContentX
    {
        get => mContentParent.Position.X;
        set => mContentParent.SetAnchorPosX(value);
    }

    /// <summary>The entry at a place of the endless row.</summary>
    public static int CaculateDateIndex(int viewIndex, int totalCount) =>
        totalCount == 0 ? 0 : (viewIndex % totalCount + totalCount) % totalCount;

    /// <summary>Makes the objects, one more than are to be seen at once.</summary>
    public void InitialedCarouseLayout(SceneObject itemPrefab, int viewItemCount)
    {
        mItemPrefab = itemPrefab;
        mViewItemCount = viewItemCount;
        mItemSize = itemPrefab.Rect.Size;
        mContentParent.AnchorMin = mContentParent.AnchorMax = new Vector2(0.5f);
        mContentParent.Pivot = new Vector2(0.5f, mParent.Alive() ? 1 : 0.5f);
        var half = mItemSize.X * viewItemCount / 2 + mItemSpaceX * (viewItemCount / 2f - 0.5f);
        mViewPortBoundeX = new Vector2(-half, half);

        mAllSimpleCarouselLayoutItems = new List<UISimpleCarouselLayoutItem>(viewItemCount + 1);
        TryUpdateContentPosX(0, false);
        for (var i = 0; i <= viewItemCount; i++)
        {
            var item = ResourcesManagerUtility.Instantiate(itemPrefab, mContentParent.Object, false)!
                .GetOrAdd<UISimpleCarouselLayoutItem>();
            item.Object.Active = false;
            item.mRectTransform.SetAnchorPosX(GetLayoutItemAnchorPosX(i));
            mAllSimpleCarouselLayoutItems.Add(item);
        }
    }

    /// <summary>Shows so many entries from the first on. The action fills an item; it gets the real and the data index.</summary>
    public void FillDataToView(int TotalCount, Action<UISimpleCarouselLayoutItem, int, int>? ShowLayoutItemAct, int offset)
    {
        mTotalDataCount = TotalCount;
        mViewOffset = offset;
        mShowLayoutItemAct = ShowLayoutItemAct;
        UpdateCurMiddleItemIndex(offset);
        mIsInitialed = true;
        mBeginDragAnchorPosX = 0;
        mLastDragEventPosX = 0;
        mEndDragAnchorPosX = 0;
        mBeginDragTime = 0;
        mIsDraging = false;
        mLastOperateTime = Clock.Time;

        ResetViewPos();
        for (var i = 0; i < mAllSimpleCarouselLayoutItems.Count; i++)
        {
            var item = mAllSimpleCarouselLayoutItems[i];
            item.mRectTransform.SetAnchorPosX(GetLayoutItemAnchorPosX(i));
            item.ShowItemView(TotalCount, i - mViewItemCount / 2, ShowLayoutItemAct);
            item.SetIsMiddleItem(item.mRealIndex == offset);
            mOnItemVisible?.Invoke(item.mRealIndex, item.mDataIndex);
        }
    }

    public void ProcessEachItem(Action<UISimpleCarouselLayoutItem> action)
    {
        foreach (var item in mAllSimpleCarouselLayoutItems)
            if (item.Alive())
                action(item);
    }

    /// <summary>Fills all items again, for entries that changed while their number did not.</summary>
    public void ReflushView() => ProcessEachItem(item => mShowLayoutItemAct?.Invoke(item, item.mRealIndex, item.mDataIndex));

    /// <summary>Goes quickly to the item of a real index, wherever it was going.</summary>
    public void MoveIndexView(int index)
    {
        Halt();
        TryCloseAttachState();
        mAttachTweener = DoAttachToIndexPosition(-index, 0.1f, null);
    }

    public Tween? DoAttachToIndexPosition(int moveToIndex, float tweenTime, Action? completeCallback) =>
        DoAttachToPosition(moveToIndex * mItemOffsetX, tweenTime, completeCallback);

    public Tween? DoOffsetPosition(float offsetPosX, float tweenTime, Action? completeCallback) =>
        DoAttachToPosition(ContentX + offsetPosX, tweenTime, completeCallback);

    /// <summary>Moves the content to a place; without a way to go it is there at once, and there is no tween.</summary>
    public Tween? DoAttachToPosition(float targetPosX, float tweenTime, Action? completeCallback)
    {
        var way = targetPosX - ContentX;
        if (Math.Abs(way) < LeastMove)
        {
            completeCallback?.Invoke();
            return null;
        }
        return mContentParent.MoveXTo(targetPosX, tweenTime).OnStep(() => RecycleItems(way)).OnDone(() =>
        {
            completeCallback?.Invoke();
            RecycleItems(way);
        });
    }

    public void SetAutoPlay(bool isAutoPlay) => mIsAutoPlay = isAutoPlay;

    /// <summary>Stops, and stands at its start at once.</summary>
    public void ResetViewPos()
    {
        Halt();
        TryCloseAttachState();
        TryUpdateContentPosX(0, false);
    }

    /// <summary>Has the content move to an item as soon as nothing else moves it.</summary>
    public void TryOpenAttachState() =>
        mAttachState = mIsCanAttachToIndex ? LayoutAttachIndexState.NeddToAttach : LayoutAttachIndexState.None;

    public void TryCloseAttachState() => mAttachState = LayoutAttachIndexState.None;

    public float GetLayoutItemAnchorPosX(int dataIndex) => mItemOffsetX * (dataIndex - mViewItemCount / 2f + 0.5f);

    private bool TryUpdateContentPosX(float posX, bool isRelativeOffset)
    {
        var way = isRelativeOffset ? posX : posX - ContentX;
        if (Math.Abs(way) < LeastMove)
            return false;
        MoveContent(way);
        return true;
    }

    private void MoveContent(float way)
    {
        ContentX += way;
        RecycleItems(way);
    }

    /// <summary>
    /// Brings items that left on one side in again on the other. The way is that of the content: to the right the items on the left come
    /// into view.
    /// </summary>
    private void RecycleItems(float way)
    {
        var items = mAllSimpleCarouselLayoutItems;
        TakeItemsAlong();
        var seesLeft = way > 0;
        for (var i = 0; i < MostRecycled && items.Count > 0; i++)
        {
            var (leaving, next) = seesLeft ? (items[^1], items[0]) : (items[0], items[^1]);
            if (!(seesLeft ? IsOutOnRight(leaving) : IsOutOnLeft(leaving)))
                return;
            if (leaving.mIsVisibleItem)
            {
                leaving.SetLayoutItemVisible(false);
                mOnItemInVisible?.Invoke(leaving.mRealIndex, leaving.mDataIndex);
            }
            if (seesLeft ? IsOutOnLeft(next) : IsOutOnRight(next))
                return;
            if (!next.mIsVisibleItem)
            {
                next.SetLayoutItemVisible(true);
                mOnItemVisible?.Invoke(next.mRealIndex, next.mDataIndex);
            }
            var step = seesLeft ? -1 : 1;
            items.Remove(leaving);
            items.Insert(seesLeft ? 0 : items.Count, leaving);
            leaving.mRectTransform.SetAnchorPosX(next.mRectTransform.Position.X + step * mItemOffsetX);
            leaving.UpdateRealIndex(next.mRealIndex + step);
            UpdateMiddleItemIndex();
        }
    }

    /// <summary>After a jump beyond what is recycled at once, all items come to where the content is.</summary>
    private void TakeItemsAlong()
    {
        var first = (int)MathF.Round(-ContentX / mItemOffsetX) - mViewItemCount / 2;
        var way = first - (mAllSimpleCarouselLayoutItems.FirstOrDefault()?.mRealIndex ?? first);
        if (Math.Abs(way) <= MostRecycled)
            return;
        foreach (var item in mAllSimpleCarouselLayoutItems)
        {
            item.mRectTransform.SetAnchorPosX(item.mRectTransform.Position.X + way * mItemOffsetX);
            item.UpdateRealIndex(item.mRealIndex + way);
        }
        UpdateMiddleItemIndex();
    }

    /// <summary>An item of which no more than the least move shows is out; so the middle one is known wherever the content rests.</summary>
    private bool IsOutOnRight(UISimpleCarouselLayoutItem item) => LeftEdge(item) >= mViewPortRectSizeX - LeastMove;

    private bool IsOutOnLeft(UISimpleCarouselLayoutItem item) => LeftEdge(item) <= LeastMove - mItemSize.X;

    private float LeftEdge(UISimpleCarouselLayoutItem item) => item.mRectTransform.GetRelativeRect(Viewport, mCanvasParent).X;

    private void UpdateMiddleItemIndex()
    {
        var middle = 0;
        if (mTotalDataCount > 0)
        {
            middle = (int)MathF.Round(Math.Abs(ContentX) / mItemOffsetX) % mTotalDataCount;
            if (ContentX >= mItemOffsetX / 2)
                middle = mTotalDataCount - middle;
        }
        UpdateCurMiddleItemIndex(middle);
    }

    private void UpdateCurMiddleItemIndex(int middleIndex)
    {
        mCurSatartItemIndex = middleIndex;
        mOnMiddleItemShow?.Invoke(middleIndex, CaculateDateIndex(middleIndex, mTotalDataCount));
    }
}
