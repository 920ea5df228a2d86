namespace Corvane.UI;

/// <summary>A ring from left to right.</summary>
public abstract class BaseHorizontialLoopCircle : BaseLoopCircle
{
    public sealed override bool IsVerticalLayot => false;
}
