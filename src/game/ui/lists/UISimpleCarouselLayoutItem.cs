namespace Corvane.UI;

/// <summary>An object of a carousel, which shows one entry after another.</summary>
public class UISimpleCarouselLayoutItem : Component
{
    private int _RealIndex;
    private Action<UISimpleCarouselLayoutItem, int, int>? mShowCallback;

    public LayoutRect mRectTransform => Rect;

    /// <summary>Its place in the endless row: any number, also below zero.</summary>
    public int mRealIndex => _RealIndex;

    /// <summary>The entry at that place.</summary>
    public int mDataIndex => UISimpleHorzontialCarouselLayoutController.CaculateDateIndex(_RealIndex, mTotalCount);

    public int mTotalCount { get; private set; }
    public bool mIsVisibleItem { get; private set; }

    /// <summary>Whether it is the one that was in the middle when the carousel was filled.</summary>
    public bool IsMiddleItem { get; private set; }

    public bool mIsInitialed { get; private set; }

    /// <summary>Builds the view, once.</summary>
    public void InitialedItem()
    {
        if (mIsInitialed)
            return;
        mIsInitialed = true;
        InitView();
    }

    public void ShowItemView(int totalCount, int curIndex, Action<UISimpleCarouselLayoutItem, int, int>? showAction)
    {
        InitialedItem();
        mTotalCount = totalCount;
        mShowCallback = showAction;
        mIsVisibleItem = true;
        UpdateRealIndex(curIndex);
    }

    /// <summary>Takes another place and shows the entry there.</summary>
    public void UpdateRealIndex(int curIndex)
    {
        Object.Active = true;
        _RealIndex = curIndex;
        mShowCallback?.Invoke(this, curIndex, mDataIndex);
    }

    public void SetLayoutItemVisible(bool isVisible) => mIsVisibleItem = isVisible;

    public void SetIsMiddleItem(bool isMiddle) => IsMiddleItem = isMiddle;

    protected override void OnCreated() => InitialedItem();

    /// <summary>Finds the parts of the view.</summary>
    protected virtual void InitView() { }
}
