using System.Numerics;

namespace Corvane.UI;

/// <summary>
/// A column of news of any height. Each entry comes in at the bottom, and the whole column slides up by it; further up entries fade, and
/// beyond an area they leave. The owner says when the next one comes. Entries are counted without end and taken from the data in turn.
/// </summary>
public class UIBarrageVerticalLayoutController : Component
{
    /// <summary>How far beyond the area an entry leaves.</summary>
    private const float RecycleMargin = 80;

    private const float FadedAlpha = 0.5f;

    [Stored] public LayoutRect? mViewPort;

    /// <summary>Entries leave above it.</summary>
    [Stored] public LayoutRect mRecycleRect = null!;

    [Stored] public LayoutRect mContent = null!;
    [Stored] public float mItemSpaceY = 10;
    [Stored] public Curve mMoveNextItemCurve = new(new(0, 0), new(1, 1));
    [Stored] public float mMoveNextItemTweenDuration = 0.3f;

    /// <summary>Up to this height an entry is opaque.</summary>
    [Stored] public float BeginAlphaPosY = 170;

    /// <summary>From this height on it is half faded.</summary>
    [Stored] public float EndAlphaPosY = 300;

    private int _curShowIntemIndex = -1;

    public SceneObject? BarrageLayoutItemPrefab { get; set; }

    /// <summary>What an entry shows.</summary>
    public Func<int, object?>? GetBarrageLayoutItemFuc { get; set; }

    public Func<int, float>? GetBarrageLayoutItemHeightFuc { get; set; }

    /// <summary>From the oldest to the newest.</summary>
    public List<UIBarrageLayoutItem> ActiviteBarrageItems { get; } = [];

    public Stack<UIBarrageLayoutItem> DeActiviteBarrageItems { get; } = [];
    public BarrageLayoutRecord? LastShowLayoutItemRecord { get; private set; }
    public BarrageLayoutRecord? PreviousLastShowLayoutItemRecord { get; private set; }

    /// <summary>Entries since the column was last empty.</summary>
    public int TotalShowItemCount { get; private set; }

    public int TotalCount { get; private set; }

    /// <summary>The first entry.</summary>
    public int Offset { get; private set; }

    /// <summary>The column on its way up.</summary>
    public Tween? MoveTweener { get; private set; }

    /// <summary>Finds or adds the item of a new object.</summary>
    public Func<SceneObject, UIBarrageLayoutItem?>? GetOrAttachLayoutItemFuc { get; set; }

    public Action<UIBarrageLayoutItem>? AfterShowLayoutItemAction { get; set; }

    /// <summary>Gives the seconds that the column waits before it slides.</summary>
    public Func<UIBarrageLayoutItem, float>? BeforeShowCallback { get; set; }

    public Action<UIBarrageLayoutItem>? BegingShowCallback { get; set; }
    public Action<UIBarrageLayoutItem>? CompleteShowCallback { get; set; }
    public Action<int>? OnCurShowBarrageItemIndexChange { get; set; }

    /// <summary>The entries that have come in fully, less one.</summary>
    public int CurShowIntemIndex
    {
        get => _curShowIntemIndex;
        private set
        {
            if (value == _curShowIntemIndex)
                return;
            _curShowIntemIndex = value;
            OnCurShowBarrageItemIndexChange?.Invoke(value);
        }
    }

    public void InitialedLayout(SceneObject prefab, Func<SceneObject, UIBarrageLayoutItem?>? getOrAttachLayoutItemFuc,
        Action<UIBarrageLayoutItem>? afterShowLayoutItemAct, Func<UIBarrageLayoutItem, float>? beforeCallback,
        Action<UIBarrageLayoutItem>? begingShowCallback, Action<UIBarrageLayoutItem>? completeShowCallback)
    {
        BarrageLayoutItemPrefab = prefab;
        GetOrAttachLayoutItemFuc = getOrAttachLayoutItemFuc;
        AfterShowLayoutItemAction = afterShowLayoutItemAct;
        BeforeShowCallback = beforeCallback;
        BegingShowCallback = begingShowCallback;
        CompleteShowCallback = completeShowCallback;
    }

    /// <summary>Empties the column and lets the first entry in.</summary>
    public void FillBarrageData(int total, int offset, Func<int, object?> getBarrageLayoutFuc,
        Func<int, float>? getBarrageLayoutItemHeightFuc)
    {
        TotalCount = total;
        Offset = offset;
        GetBarrageLayoutItemFuc = getBarrageLayoutFuc;
        GetBarrageLayoutItemHeightFuc = getBarrageLayoutItemHeightFuc;
        ResetLayout();
        if (total > 0)
            ShowItem(GetNextShowItemIndex());
    }

    /// <summary>Lets the next entry in; false while one comes in already, and when there are no two.</summary>
    public bool ShowNextBarrageItem()
    {
        if (TotalCount < 2 || MoveTweener is { IsPlaying: true })
            return false;
        ShowItem(GetNextShowItemIndex());
        return true;
    }

    public void UpdateBarrageDataCount(int newTotoalCount) => TotalCount = newTotoalCount;

    public UIBarrageLayoutItem? GetBarrageLayoutItemByIndex(int index) => ActiviteBarrageItems.Find(item => item.ItemIndex == index);

    public int GetNextShowItemIndex() => TotalCount == 0 ? -1 : CurShowIntemIndex + Offset + 1;

    /// <summary>The place in the data of an entry.</summary>
    public int GetShowItemRealIndex(int index) => UISimpleHorzontialCarouselLayoutController.CaculateDateIndex(index, TotalCount);

    protected override void OnDeactivated() => ResetLayout();

    private void ResetLayout()
    {
        MoveTweener?.Kill();
        MoveTweener = null;
        mContent.Position = Vector2.Zero;
        DeActiviteBarrageItems.Clear();
        ActiviteBarrageItems.Clear();
        CurShowIntemIndex = -1;
        foreach (var child in mContent.Object.Children)
        {
            child.Active = false;
            if (child.Get<UIBarrageLayoutItem>() is { } item)
                DeActiviteBarrageItems.Push(item);
        }
        LastShowLayoutItemRecord = null;
        PreviousLastShowLayoutItemRecord = null;
        TotalShowItemCount = 0;
    }

    private void ShowItem(int index)
    {
        var item = TakeItem();
        var content = GetBarrageLayoutItemFuc?.Invoke(index);
        var height = GetBarrageLayoutItemHeightFuc?.Invoke(index) ?? 0;
        var last = LastShowLayoutItemRecord;
        var y = last is null || GetBarrageLayoutItemHeightFuc is null ? 0 : last.AnchorPosY - last.Height - mItemSpaceY;
        TotalShowItemCount++;
        PreviousLastShowLayoutItemRecord = last;
        LastShowLayoutItemRecord = new BarrageLayoutRecord(index, GetShowItemRealIndex(index), height, y);

        item.Rect.Position = new Vector2(0, y);
        item.Object.SiblingIndex = int.MaxValue;
        item.SetLayoutHeight(height);
        item.Object.Active = true;
        item.ShowView(index, content);
        ActiviteBarrageItems.Add(item);
        AfterShowLayoutItemAction?.Invoke(item);
        Slide(item, height + (last is null ? 0 : mItemSpaceY));
    }

    private void Slide(UIBarrageLayoutItem item, float distance) =>
        MoveTweener = mContent.MoveYTo(mContent.Position.Y + distance, mMoveNextItemTweenDuration)
            .By(mMoveNextItemCurve)
            .After(BeforeShowCallback?.Invoke(item) ?? 0)
            .OnStart(() => BegingShowCallback?.Invoke(item))
            .OnStep(DoShowItemAlphaEffect)
            .OnDone(() =>
            {
                CheckRecycleUnVisibleLayoutItem();
                CurShowIntemIndex++;
                MoveTweener = null;
                CompleteShowCallback?.Invoke(item);
            });

    private UIBarrageLayoutItem TakeItem()
    {
        if (!DeActiviteBarrageItems.TryPop(out var item) || !item.Alive())
        {
            var thing = ResourcesManagerUtility.Instantiate(BarrageLayoutItemPrefab, mContent.Object, false)!;
            item = GetOrAttachLayoutItemFuc?.Invoke(thing) ?? thing.Get<UIBarrageLayoutItem>()!;
        }
        item.Rect.AnchorMin = item.Rect.AnchorMax = item.Rect.Pivot = new Vector2(0, 1);
        return item;
    }

    private void DoShowItemAlphaEffect()
    {
        foreach (var item in ActiviteBarrageItems)
        {
            var y = item.Rect.LocalPosition.Y + mContent.LocalPosition.Y;
            item.SetAlphaEffect(y <= BeginAlphaPosY ? 1 : 1 + (FadedAlpha - 1) * Math.Clamp(y / EndAlphaPosY, 0, 1));
        }
    }

    private void CheckRecycleUnVisibleLayoutItem()
    {
        var end = mRecycleRect.Size.Y + RecycleMargin - mContent.Position.Y;
        foreach (var item in ActiviteBarrageItems.FindAll(item => !item.Alive() || item.Rect.Position.Y >= end))
        {
            ActiviteBarrageItems.Remove(item);
            if (!item.Alive())
                continue;
            item.Object.Active = false;
            DeActiviteBarrageItems.Push(item);
        }
    }

    /// <summary>An entry as it came in, with its place in the data.</summary>
    public sealed record BarrageLayoutRecord(int Index, int RealIndex, float Height, float AnchorPosY);
}
