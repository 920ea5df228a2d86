using System.Numerics;

namespace Corvane.UI;

/// <summary>
/// An endless ring of entries, of which a few objects show a part. The objects lie in one line inside a content. When the content has moved
/// so far that the object at one end is out of view, it goes to the other end and shows the next entry there.
/// </summary>
public abstract class BaseLoopCircle : Component
{
    private const int MostMoved = 10;

    /// <summary>Where the ring shows.</summary>
    [Stored] public LayoutRect? ViewPortRectrans;

    /// <summary>Holds the objects and nothing else, in the order of their entries.</summary>
    [Stored] public LayoutRect? ContentRectrans;

    /// <summary>How many objects are to be seen at once.</summary>
    [Stored] public int ShowRectItemCount = 3;

    [Stored] public Vector2 ItemSpace = new(20);
    [Stored] public Vector2 ItemSize = new(100);

    private Canvas? mViewCanvas;

    /// <summary>Where the content stands after each refill.</summary>
    public Vector2 ContentInitialedPos { get; private set; }

    public SceneObject? mItemPrefab { get; private set; }
    public Dictionary<LayoutRect, LoopCircleItem> AllLoopCircleItems { get; } = [];

    /// <summary>The number of entries.</summary>
    public int DateCount { get; private set; }

    /// <summary>Kept for the owner; the first object shows entry 0 all the same.</summary>
    public int DateOffset { get; private set; }

    /// <summary>Where the movement leads that goes on now.</summary>
    public LoopViewShowDirection Direction { get; protected internal set; } = LoopViewShowDirection.None;

    /// <summary>Where the last roll was to lead.</summary>
    public LoopViewShowDirection ContentViewShowDirection { get; protected internal set; } = LoopViewShowDirection.None;

    /// <summary>Whether it was ever filled.</summary>
    public bool IsInitialed { get; private set; }

    public bool IsScrolling { get; protected internal set; }

    /// <summary>An object was made.</summary>
    public Action<LayoutRect, LoopCircleItem>? OnItemCreateAct { get; set; }

    /// <summary>An object is to show the entry of its index.</summary>
    public Action<LayoutRect, LoopCircleItem>? OnItemShowAct { get; set; }

    /// <summary>An object that was one too many is gone.</summary>
    public Action<LayoutRect, LoopCircleItem>? OnItemRemoveAct { get; set; }

    /// <summary>Asked for a template when none was given.</summary>
    public Func<SceneObject?>? OnItemPrefabisNull { get; set; }

    public Action? OnCompleteInitialedViewAct { get; set; }
    public Action? OnItemMovingAct { get; set; }
    public Action? OnCompleteMoveEffect { get; set; }

    public abstract bool IsVerticalLayot { get; }

    /// <summary>From one object to the next.</summary>
    public float ItemDistance => IsVerticalLayot ? ItemSpace.Y + ItemSize.Y : ItemSpace.X + ItemSize.X;

    public float HalfItemDistance => ItemDistance / 2;

    /// <summary>Whether there are more entries than fit the view; only then the ring turns.</summary>
    public bool IsLoopCircleModel => ShowRectItemCount < DateCount;

    /// <summary>Whether it does not go round, and moves by half its length at most.</summary>
    protected internal virtual bool IsBounded => false;

    /// <summary>The number of objects: one more beyond each end when the ring turns.</summary>
    public int RealShowRectItemCount => IsLoopCircleModel ? ShowRectItemCount + 2 : DateCount;

    public bool IsImparDataCount => Math.Min(ShowRectItemCount, DateCount) % 2 == 1;
    public int MiddleItemIndex => (RealShowRectItemCount + 1) / 2 - 1;

    /// <summary>How far the content has moved along the ring.</summary>
    internal float ContentPlace
    {
        get => IsVerticalLayot ? ContentRectrans!.Position.Y : ContentRectrans!.Position.X;
        set => ContentRectrans!.Position = IsVerticalLayot
            ? ContentRectrans.Position with { Y = value }
            : ContentRectrans.Position with { X = value };
    }

    /// <summary>From an object to the one that shows the next entry.</summary>
    private Vector2 ItemStep => IsVerticalLayot ? new(0, -ItemDistance) : new(ItemDistance, 0);

    /// <summary>Gives it the template of its objects. Called once, before the first refill.</summary>
    public void initialed(SceneObject? itemPrefab)
    {
        mItemPrefab = itemPrefab;
        CheckViewSetting();
    }

    /// <summary>Stops all movement.</summary>
    public virtual void ResetView() { }

    /// <summary>Builds the ring for so many entries and puts it back to its start.</summary>
    public virtual void RefillData(int dataCount, int offset)
    {
        ResetView();
        InitialedState();
        DateCount = dataCount;
        DateOffset = offset;
        IsInitialed = true;
        CreatePerfectShowItems();
        InitialLayoutItems();
        OnCompleteInitialedViewAct?.Invoke();
    }

    /// <summary>Brings the objects that went out of view in again on the other side.</summary>
    public virtual void UpdateItemState()
    {
        if (!IsBounded)
            AutoSetItemState();
    }

    /// <summary>Whether any of the object shows, or it stands right at the edge.</summary>
    public virtual bool IsItemVisible(LayoutRect item) => item.IsIntersect(ViewPortRectrans!, mViewCanvas);

    public LayoutRect? GetFirstVisibleTrans() => ContentRectrans!.Object.Children.FirstOrDefault(static child => child.Active)?.Rect;

    public LayoutRect? GetLastVisibleTrans() => ContentRectrans!.Object.Children.LastOrDefault(static child => child.Active)?.Rect;

    /// <summary>The entry of the first object; 0 when there is none.</summary>
    public int GetFristVisibleLoopItemDataIndex() =>
        GetFirstVisibleTrans() is { } first ? GetLoopCircleItemByTrans(first)?.DataIndex ?? 0 : 0;

    public LoopCircleItem? GetLoopCircleItemByTrans(LayoutRect target)
    {
        if (AllLoopCircleItems.TryGetValue(target, out var item))
            return item;
        Debug.LogError("GetLoopCircleItemByTrans Fail");
        return null;
    }

    /// <summary>Takes the direction of a movement to come.</summary>
    public virtual void RollView(LoopViewShowDirection direction)
    {
        if (CanTurn(direction))
            Direction = ContentViewShowDirection = direction;
    }

    /// <summary>Whether a place of the content lies on the side that the direction shows.</summary>
    public bool CheckContentOffsetAvailable(LoopViewShowDirection direction, float endPos)
    {
        if (SideOf(direction) is not { } side)
        {
            Debug.LogError("没有定义视图显示方向" + direction);
            return false;
        }
        if (side.IsPositive ? endPos >= ContentPlace : endPos <= ContentPlace)
            return true;
        Debug.LogError($"显示{side.Name}的内容的偏移要{Sign(side.IsPositive)}0");
        return false;
    }

    /// <summary>A number of objects with the sign that the direction needs.</summary>
    public int GetContentOffset(LoopViewShowDirection direction, int offsetItem)
    {
        if (SideOf(direction) is not { } side)
        {
            Debug.LogError("没有定义的类型 " + direction);
            return offsetItem;
        }
        if (side.IsPositive ? offsetItem >= 0 : offsetItem <= 0)
            return offsetItem;
        Debug.LogError($"显示{side.Name}的视图 偏移应该为{Sign(side.IsPositive)}0");
        return -offsetItem;
    }

    /// <summary>Moves the content along the ring, and fills what comes into view by that.</summary>
    internal void TurnTo(float place)
    {
        var way = place - ContentPlace;
        if (way != 0)
            Direction = IsVerticalLayot
                ? way > 0 ? LoopViewShowDirection.Down : LoopViewShowDirection.Up
                : way > 0 ? LoopViewShowDirection.Left : LoopViewShowDirection.Right;
        ContentPlace = place;
        UpdateItemState();
        OnItemMovingAct?.Invoke();
    }

    /// <summary>The same in some time. The course may swing back; the ring turns with it.</summary>
    internal Tween TurnTo(float place, float seconds) =>
        Tween.To(ContentRectrans, () => ContentPlace, place => TurnTo((float)place), place, seconds);

    /// <summary>Whether the ring lies along this direction; it is logged when not.</summary>
    protected internal bool CanTurn(LoopViewShowDirection direction)
    {
        var isVertical = direction is LoopViewShowDirection.Down or LoopViewShowDirection.Up;
        if (direction != LoopViewShowDirection.None && isVertical == IsVerticalLayot)
            return true;
        Debug.LogError("RollViewEx  Fail,direction= " + direction);
        return false;
    }

    /// <summary>Begins a step of the movement; false without a direction.</summary>
    protected internal virtual bool OnBeginScrollView()
    {
        if (Direction == LoopViewShowDirection.None)
            return false;
        IsScrolling = true;
        UpdateItemState();
        return true;
    }

    protected internal virtual void OnCompleteScrollView()
    {
        IsScrolling = false;
        OnCompleteMoveEffect?.Invoke();
    }

    protected virtual void InitialedState()
    {
        DateCount = 0;
        IsInitialed = false;
    }

    /// <summary>Where the object at an index stands after a refill: all of them around the content's zero.</summary>
    protected Vector2 GetItemLocalPosByIndex(int dex) => ItemStep * (dex - (RealShowRectItemCount - 1) / 2f);

    private void CheckViewSetting()
    {
        mViewCanvas = mViewCanvas.OrNull() ?? Object.Above<Canvas>();
        if (!ViewPortRectrans.Alive())
        {
            Debug.LogError("ViewPortRectrans Can not Be Null");
            return;
        }
        mItemPrefab = mItemPrefab.OrNull() ?? OnItemPrefabisNull?.Invoke();
        if (mItemPrefab is null)
            Debug.LogError("CrateGameObject Fail");
        if (ContentRectrans.Alive())
            ContentInitialedPos = ContentRectrans.Position;
    }

    private void AutoSetItemState()
    {
        var items = ContentRectrans!.Object.Children;
        var showsPrevious = Direction is LoopViewShowDirection.Up or LoopViewShowDirection.Left;
        var step = showsPrevious ? -1 : 1;
        for (var i = 0; i < MostMoved && items.Count > 0; i++)
        {
            var (leaving, end) = showsPrevious ? (items[^1].Rect, items[0].Rect) : (items[0].Rect, items[^1].Rect);
            if (IsItemVisible(leaving))
                return;
            leaving.Position = end.Position + ItemStep * step;
            leaving.Object.SiblingIndex = showsPrevious ? 0 : items.Count;
            var item = AllLoopCircleItems[leaving];
            item.InitialedView(AllLoopCircleItems[end].DataIndex + step);
            OnItemShowAct?.Invoke(leaving, item);
        }
    }

    private void CreatePerfectShowItems()
    {
        var items = ContentRectrans!.Object.Children;
        for (var i = 0; i < RealShowRectItemCount; i++)
            CrateGameObject(i);
        while (items.Count > RealShowRectItemCount)
        {
            var surplus = items[^1];
            AllLoopCircleItems.Remove(surplus.Rect, out var item);
            surplus.DestroyNow();
            if (item is not null)
                OnItemRemoveAct?.Invoke(surplus.Rect, item);
        }
    }

    private void CrateGameObject(int dex)
    {
        var parent = ContentRectrans!.Object;
        var isNew = parent.Children.Count <= dex;
        var thing = isNew ? ResourcesManagerUtility.Instantiate(mItemPrefab, parent, false)! : parent.Children[dex];
        var item = thing.GetOrAdd<LoopCircleItem>();
        item.InitialedView(dex);
        AllLoopCircleItems[thing.Rect] = item;
        if (isNew)
            OnItemCreateAct?.Invoke(thing.Rect, item);
    }

    private void InitialLayoutItems()
    {
        ContentRectrans!.Position = ContentInitialedPos;
        for (var i = 0; i < RealShowRectItemCount; i++)
        {
            var rect = ContentRectrans.Object.Children[i].Rect;
            rect.Position = GetItemLocalPosByIndex(i);
            OnItemShowAct?.Invoke(rect, AllLoopCircleItems[rect]);
        }
    }

    /// <summary>The side's name in the log, and whether showing it moves the content up or to the right.</summary>
    private static (string Name, bool IsPositive)? SideOf(LoopViewShowDirection direction) => direction switch
    {
        LoopViewShowDirection.Down => ("下面", true),
        LoopViewShowDirection.Up => ("上面", false),
        LoopViewShowDirection.Left => ("左边", true),
        LoopViewShowDirection.Right => ("右边", false),
        _ => null,
    };

    private static string Sign(bool isPositive) => isPositive ? "大于" : "小于";
}
