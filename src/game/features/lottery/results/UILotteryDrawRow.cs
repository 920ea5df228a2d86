namespace Qel.Brenlo;

/// <summary>A past draw in a list: two lines that say which it was, and its balls.</summary>
public abstract class UILotteryDrawRow : EnhancedScrollerCellView
{
    [Element] protected Text m_TimeText = null!;
    [Element] protected Text m_DrawText = null!;
    [Element] protected SceneObject m_NumbersPanel = null!;
}
