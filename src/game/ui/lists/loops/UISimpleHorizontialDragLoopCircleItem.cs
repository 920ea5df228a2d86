namespace Corvane.UI;

/// <summary>An object of a pager, which shows one entry after another.</summary>
public class UISimpleHorizontialDragLoopCircleItem : Component
{
    public int DataIndex { get; private set; }

    /// <summary>Its place in the endless row: any number, also below zero.</summary>
    public int ViewIndex { get; private set; }

    public LayoutRect rectTransform => Rect;

    public void UpdateLayoutIndex(int dataIndex, int viewIndex)
    {
        DataIndex = dataIndex;
        ViewIndex = viewIndex;
    }

    /// <summary>Draws what the pager's owner gave for its entry.</summary>
    public virtual void ShowLayoutItemView(object? content) { }
}
