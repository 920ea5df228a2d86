namespace Corvane.UI;

/// <summary>A reel that goes round only when its entries do not all fit the view.</summary>
public sealed class VerticalHalfLoopCicleTween : VerticalLoopCircleTween
{
    protected internal override bool IsBounded => !IsLoopCircleModel;
}
