using Corvane.UI;

namespace Game.Samples;

/// <summary>A page with its entry's number on it.</summary>
public sealed class NumberedPage : UISimpleHorizontialDragLoopCircleItem
{
    public override void ShowLayoutItemView(object? content) => Sample.Number(Object, (int)content!);
}
