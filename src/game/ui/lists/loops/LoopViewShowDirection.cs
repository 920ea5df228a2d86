namespace Corvane.UI;

/// <summary>The side whose content comes into view. The content itself moves the other way.</summary>
public enum LoopViewShowDirection
{
    None = -1,
    Down = 0,
    Up = 1,
    Left = 10,
    Right = 11,
}
