using Engine;

namespace Qel.Brenlo;

/// <summary>A table: the heads of its columns, and its lines.</summary>
public abstract class UILotteryTableItem(string linePath, float headHeight) : Component
{
    /// <summary>Room below the lines, in which the two buttons of the area stand.</summary>
    private const float ButtonsHeight = 90;

    private List<UILotteryLineItem> mLines = [];

    public bool HasMarkedLine => mLines.Exists(static line => line.mIsSelected);

    protected virtual bool HasHead => true;

    private SceneObject LineParent => Object.FindBelow("TableLineItemParent")!;

    /// <summary>The handlers get the index of a line.</summary>
    public void ShowPickTableView(List<List<int>> lines, Action<int> onLineClick, Action<int> onClearClick)
    {
        Object.FindBelow("PickTableLineHead")!.Active = HasHead;
        mLines = LineParent.MatchItems<UILotteryLineItem>(lines.Count, linePath);
        foreach (var (index, line) in mLines.Index())
            line.ShowSuperPickSelectLineNumberView(lines[index], () => onLineClick(index), () => onClearClick(index));
    }

    /// <summary>Marks the first line that lacks a number, if there is one.</summary>
    public bool CheckIsCompleteSelectNumber()
    {
        var unfinished = mLines.Find(static line => !line.IsComplete);
        unfinished?.DoSelectedItem();
        return unfinished is null;
    }

    /// <summary>The height that it needs, with the buttons below it.</summary>
    public float GetTableHeight() =>
        (HasHead ? headHeight : 0) + mLines.Sum(static line => line.GetItemHeight()) + LineParent.Get<Column>()!.Gap.Y * (mLines.Count - 1) + ButtonsHeight;

    public LayoutRect GetFirstLineClearArea() => mLines[0].Object.FindBelow("ClearGuide")!.Rect;
}
