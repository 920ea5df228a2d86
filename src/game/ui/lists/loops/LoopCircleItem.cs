namespace Corvane.UI;

/// <summary>On every object of a ring: which entry it shows.</summary>
public class LoopCircleItem : Component
{
    /// <summary>Any number; the owner takes it modulo the number of entries.</summary>
    public int DataIndex { get; set; }

    public LayoutRect rectTransform => Rect;

    public void InitialedView(int dex) => DataIndex = dex;
}
