namespace Qel.Brenlo;

/// <summary>A table: the heads of its columns, and its lines.</summary>
public abstract class UILotteryTableItem(string linePath, float headHeight) : Component
{
    /// <summary>Room below the lines, in which the two buttons of the area stand.</summary>
    private const float ButtonsHeight = 90;

    [Element] private SceneObject m_PickTableLineHead = null!;
    [Element("TableLineItemParent")] private Column mLayoutGoup = null!;

    private List<UILotteryLineItem> mAllUISuperPickTableLineItems = [];
    private float mHeight;

    /// <summary>The line that shows its hint.</summary>
    public UILotteryLineItem? MarkedLine => mAllUISuperPickTableLineItems.Find(static line => line.mIsSelected);

    protected virtual bool HasHead => true;

    /// <summary>The handlers get the index of a line.</summary>
    public void ShowPickTableView(List<List<int>> lines, Action<int> onLineClick, Action<int> onClearClick)
    {
        m_PickTableLineHead.Active = HasHead;
        mAllUISuperPickTableLineItems = mLayoutGoup.Object.MatchItems<UILotteryLineItem>(lines.Count, linePath);
        foreach (var (index, line) in mAllUISuperPickTableLineItems.Index())
            line.ShowSuperPickSelectLineNumberView(lines[index], () => onLineClick(index), () => onClearClick(index));
        Measure();
    }

    /// <summary>Marks the first line that lacks a number, if there is one.</summary>
    public bool CheckIsCompleteSelectNumber()
    {
        var unfinished = mAllUISuperPickTableLineItems.Find(static line => !line.IsComplete);
        unfinished?.DoSelectedItem();
        Measure();
        return unfinished is null;
    }

    /// <summary>The height that it needs, with the buttons below it.</summary>
    public float GetTableHeight() => mHeight;

    public LayoutRect GetFirstLineClearArea() => mAllUISuperPickTableLineItems[0].Object.FindBelow("ClearGuide")!.Rect;

    protected override void OnCreated() => ElementAttribute.Bind(this);

    private void Measure()
    {
        var lines = mAllUISuperPickTableLineItems;
        var gaps = mLayoutGoup.Gap.Y * (lines.Count - 1);
        mHeight = (HasHead ? headHeight : 0) + lines.Sum(static line => line.GetItemHeight()) + gaps + ButtonsHeight;
    }
}
