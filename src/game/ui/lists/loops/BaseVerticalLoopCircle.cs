namespace Corvane.UI;

/// <summary>A ring from top to bottom.</summary>
public abstract class BaseVerticalLoopCircle : BaseLoopCircle
{
    public sealed override bool IsVerticalLayot => true;
}
