namespace Corvane.UI;

/// <summary>The same, going round only when its entries do not all fit the view.</summary>
public sealed class HorizontialHalfLoopCircleTween : HorizontialLoopCircleTween
{
    protected internal override bool IsHalf => true;
}
