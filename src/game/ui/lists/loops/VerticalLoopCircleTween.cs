namespace Corvane.UI;

/// <summary>A reel: it rolls by a tween and comes to rest on an object.</summary>
public class VerticalLoopCircleTween : BaseVerticalLoopCircle
{
    private readonly Dictionary<int, LoopCircleItem> mAllVisibleLoopItems = [];
    private readonly LoopCircleRoll mRoll;

    public VerticalLoopCircleTween() => mRoll = new LoopCircleRoll(this);

    /// <summary>The course of every roll.</summary>
    [Stored] public Curve mTweenAnimationCurve = new(new(0, 0), new(1, 1));

    /// <summary>Rolls by a number of objects, and calls the action at the end.</summary>
    public void RollViewEx(LoopViewShowDirection direction, int offsetItem, float tweenTime, bool isAbsDistance = false,
        Action? completeRoll = null) =>
        mRoll.RollBy(direction, offsetItem, mTweenAnimationCurve, tweenTime, isAbsDistance, completeRoll);

    /// <summary>Rolls to a height of the content, or by a distance.</summary>
    public virtual void RollView(LoopViewShowDirection direction, float endPosY, float tweenTime, bool isAbsDistance = false,
        Action? completeRoll = null) =>
        mRoll.RollTo(direction, endPosY, mTweenAnimationCurve, tweenTime, isAbsDistance, completeRoll);

    /// <summary>Stops a roll where it is; its action does not run.</summary>
    public override void ResetView() => mRoll.Stop();

    /// <summary>Finds out which objects show now, from the top down.</summary>
    public void GetAllVisibleLoopItems()
    {
        mAllVisibleLoopItems.Clear();
        var visible = AllLoopCircleItems.Where(item => IsItemVisible(item.Key));
        foreach (var item in visible.OrderByDescending(static item => item.Key.Position.Y))
            mAllVisibleLoopItems.Add(mAllVisibleLoopItems.Count, item.Value);
    }

    /// <summary>The object in a row as it was found last; row 0 is the top.</summary>
    public LoopCircleItem? GetVisibleLoopItemByIndex(int dex)
    {
        if (mAllVisibleLoopItems.TryGetValue(dex, out var item))
            return item;
        Debug.LogError("获取可见项失败 没有这个索引:{0} 对应的项 ", dex);
        return null;
    }
}
