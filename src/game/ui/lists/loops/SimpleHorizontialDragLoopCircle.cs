using System.Numerics;

namespace Corvane.UI;

/// <summary>
/// Turns pages sideways, one at each drag, and after the last comes the first again. Each page has a view index, which may be any number;
/// the entry on it is the one that belongs to that place of the endless row.
/// </summary>
public class SimpleHorizontialDragLoopCircle : Component, IPointerTarget
{
    /// <summary>Shorter ways do not count.</summary>
    private const float LeastMove = 1;

    private const int MostFilled = 5;

    [Stored] public LayoutRect ViewPort = null!;
    [Stored] public LayoutRect Content = null!;
    [Stored] public float ItemSpaceX = 10;

    /// <summary>The share of a page that a drag must cover to turn it.</summary>
    [Stored] public float DragSensitivity = 0.3f;

    /// <summary>Units a second, from which the time for the rest of the way follows, within the limits.</summary>
    [Stored] public float MoveSpeed = 10;

    [Stored] public float MinTweenTime = 0.1f;
    [Stored] public float MaxTweenTime = 0.3f;

    public Vector2 ItemSize { get; private set; }

    /// <summary>With no more entries than this it can't be dragged.</summary>
    public int MinDragEnableDataCount { get; private set; } = 1;

    public int VisibleLayoutItemCount { get; private set; } = 1;
    public int CurItemViewIndex { get; private set; }
    public int CurItemDataIndex => GetDataIndex(CurItemViewIndex);
    public int TotalDataCount { get; private set; }

    /// <summary>From left to right.</summary>
    public LinkedList<UISimpleHorizontialDragLoopCircleItem> AllInitialedLayoutItems { get; } = [];

    public Stack<UISimpleHorizontialDragLoopCircleItem> AllRecycleLayoutItems { get; } = [];
    public Tween? MoveNextTweemer { get; private set; }
    public SceneObject? TargetPrefab { get; private set; }
    public bool IsDrag { get; private set; }
    public float BeginDragPointX { get; private set; }
    public float BeginDragContentPosX { get; private set; }

    /// <summary>Another page is the current one; with its view and data index.</summary>
    public event Action<int, int>? OnCurrentIndexChangeEvent;

    /// <summary>Gives what a page is to show, by its view and data index.</summary>
    public event Func<int, int, object?>? OnShowLayoutItemEvent;

    public event Action<PointerEvent>? OnBeginDragEvent, OnDragEvent, OnEndDragEvent;

    public PointerAction Handles => PointerAction.BeginDrag | PointerAction.Drag | PointerAction.EndDrag;

    private float ItemDistance => ItemSpaceX + ItemSize.X;

    private bool IsTurning => MoveNextTweemer is { IsPlaying: true };

    private float ContentX
    {
        get => Content.Position.X;
        set => Content.SetAnchorPosX(value);
    }

    /// <summary>Sets it up with the template at a path.</summary>
    public void Initailed(string prefabPath, int minDragEnableCount, int visibleLayoutItemCount)
    {
        ResourcesManagerUtility.LoadAssetSync<SceneObject>(prefabPath, Content, (_, prefab) =>
        {
            if (prefab is null)
                Debug.LogError("关联资源路径" + prefabPath + " 失败");
            else
                Initailed(prefab, minDragEnableCount, visibleLayoutItemCount);
        });
        MinDragEnableDataCount = minDragEnableCount;
        VisibleLayoutItemCount = visibleLayoutItemCount;
    }

    public void Initailed(SceneObject prefab, int minDragEnableCount, int visibleLayoutItemCount)
    {
        TargetPrefab = prefab;
        ItemSize = prefab.Rect.Size;
        MinDragEnableDataCount = minDragEnableCount;
        VisibleLayoutItemCount = visibleLayoutItemCount;
    }

    /// <summary>Shows so many entries, with a page of this view index as the current one.</summary>
    public void FillData(int dataCount, int offset)
    {
        TotalDataCount = dataCount;
        ResetLayout();
        BuildLayout(offset);
        UpdateCurItemIndex(offset);
        AutoFillLayout();
    }

    /// <summary>Goes through the pages that are made, from left to right.</summary>
    public void ForeachLoopVisibleItem(Action<UISimpleHorizontialDragLoopCircleItem> process)
    {
        foreach (var item in AllInitialedLayoutItems)
            process(item);
    }

    /// <summary>The entry that belongs to a view index.</summary>
    public int GetDataIndex(int viewIndex) => UISimpleHorzontialCarouselLayoutController.CaculateDateIndex(viewIndex, TotalDataCount);

    public float GetIndexItemContAnchosX(int index) => ItemDistance * index;

    public void ResetDrag()
    {
        IsDrag = false;
        BeginDragPointX = 0;
        BeginDragContentPosX = 0;
    }

    public void KillTween()
    {
        MoveNextTweemer?.Kill();
        MoveNextTweemer = null;
    }

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        switch (action)
        {
            case PointerAction.BeginDrag:
                OnBeginDrag(e);
                break;
            case PointerAction.Drag:
                OnDrag(e);
                break;
            case PointerAction.EndDrag:
                OnEndDrag(e);
                break;
        }
    }

    protected override void OnCreated()
    {
        Content.AnchorMin = Content.AnchorMax = Content.Pivot = new Vector2(0.5f);
        ViewPort.Pivot = new Vector2(0.5f);
    }

    /// <summary>What was hidden while it moved shows again with its page in place.</summary>
    protected override void OnActivated()
    {
        ResetDrag();
        ContentX = -GetIndexItemContAnchosX(CurItemViewIndex);
        AutoFillLayout();
    }

    protected override void OnDeactivated() => KillTween();

    private void ResetLayout()
    {
        KillTween();
        ResetDrag();
        while (AllInitialedLayoutItems.First is { } first)
            RecycleItem(first);
    }

    private void BuildLayout(int offset)
    {
        ContentX = -GetIndexItemContAnchosX(offset);
        for (var i = 0; i <= VisibleLayoutItemCount && TotalDataCount > 0; i++)
            AddViewLayoutItem(offset + i, true);
    }

    private void OnBeginDrag(PointerEvent e)
    {
        OnBeginDragEvent?.Invoke(e);
        IsDrag = !IsTurning && TotalDataCount > MinDragEnableDataCount;
        if (IsDrag)
        {
            BeginDragPointX = e.Position.X;
            BeginDragContentPosX = ContentX;
        }
    }

    /// <summary>A drag takes the content half a page at most.</summary>
    private void OnDrag(PointerEvent e)
    {
        OnDragEvent?.Invoke(e);
        var target = BeginDragContentPosX + Math.Clamp(e.Position.X - BeginDragPointX, -ItemSize.X / 2, ItemSize.X / 2);
        if (!IsDrag || Math.Abs(target - ContentX) <= LeastMove)
            return;
        ContentX = target;
        AutoFillLayout();
    }

    private void OnEndDrag(PointerEvent e)
    {
        OnEndDragEvent?.Invoke(e);
        if (!IsDrag)
            return;
        IsDrag = false;
        var way = e.Position.X - BeginDragPointX;
        var isFar = Math.Abs(way) >= DragSensitivity * ItemSize.X;
        AutoMoveNext(CurItemViewIndex + (isFar ? -Math.Sign(way) : 0));
    }

    /// <summary>Brings a page into the middle.</summary>
    private void AutoMoveNext(int viewIndex)
    {
        var target = -GetIndexItemContAnchosX(viewIndex);
        var distance = Math.Abs(target - ContentX);
        if (IsTurning || distance <= LeastMove)
            return;
        AutoFillLayout();
        var time = Math.Clamp(distance / MoveSpeed, MinTweenTime, MaxTweenTime);
        MoveNextTweemer = Content.MoveXTo(target, time).By(Ease.InOutQuad).OnStep(AutoFillLayout).OnDone(() =>
        {
            UpdateCurItemIndex(viewIndex);
            MoveNextTweemer = null;
        });
    }

    private void UpdateCurItemIndex(int viewIndex)
    {
        if (viewIndex == CurItemViewIndex)
            return;
        CurItemViewIndex = viewIndex;
        OnCurrentIndexChangeEvent?.Invoke(viewIndex, CurItemDataIndex);
    }

    /// <summary>Makes the pages that a gap needs on either side, and puts those away that are out of view.</summary>
    private void AutoFillLayout()
    {
        var half = ViewPort.Size.X / 2;
        var space = ItemSpaceX;
        for (var i = 0; i < MostFilled && AllInitialedLayoutItems.First is { } first; i++)
        {
            if (Edge(first.Value, 1) < -half - space && AllInitialedLayoutItems.Count > 1)
                RecycleItem(first);
            else if (Edge(first.Value, -1) > space - half)
                AddViewLayoutItem(first.Value.ViewIndex - 1, false);
            else
                break;
        }
        for (var i = 0; i < MostFilled && AllInitialedLayoutItems.Last is { } last; i++)
        {
            if (Edge(last.Value, 1) < half - space)
                AddViewLayoutItem(last.Value.ViewIndex + 1, true);
            else if (Edge(last.Value, -1) > half + space && AllInitialedLayoutItems.Count > 1)
                RecycleItem(last);
            else
                break;
        }
    }

    /// <summary>The right (1) or left (-1) edge of a page, from the middle of the view.</summary>
    private float Edge(UISimpleHorizontialDragLoopCircleItem item, int side) =>
        item.Rect.Position.X + ContentX + side * item.Rect.Size.X * item.Rect.Pivot.X;

    private void AddViewLayoutItem(int viewIndex, bool isAtRight)
    {
        if (!AllRecycleLayoutItems.TryPop(out var item))
            item = ResourcesManagerUtility.Instantiate(TargetPrefab, Content.Object, false)!
                .GetOrAdd<UISimpleHorizontialDragLoopCircleItem>();
        item.Object.Active = true;
        item.Rect.Position = new Vector2(GetIndexItemContAnchosX(viewIndex), 0);
        var dataIndex = GetDataIndex(viewIndex);
        item.UpdateLayoutIndex(dataIndex, viewIndex);
        item.ShowLayoutItemView(OnShowLayoutItemEvent?.Invoke(viewIndex, dataIndex));
        if (isAtRight)
            AllInitialedLayoutItems.AddLast(item);
        else
            AllInitialedLayoutItems.AddFirst(item);
    }

    private void RecycleItem(LinkedListNode<UISimpleHorizontialDragLoopCircleItem> node)
    {
        node.Value.Object.Active = false;
        AllRecycleLayoutItems.Push(node.Value);
        AllInitialedLayoutItems.Remove(node);
    }
}
