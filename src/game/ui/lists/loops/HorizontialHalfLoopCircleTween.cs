namespace Corvane.UI;

/// <summary>A reel on its side that goes round only when its entries do not all fit the view.</summary>
public sealed class HorizontialHalfLoopCircleTween : HorizontialLoopCircleTween
{
    protected internal override bool IsBounded => !IsLoopCircleModel;
}
