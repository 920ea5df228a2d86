namespace Engine;

/// <summary>The direction in which a partly filled picture grows.</summary>
public enum Fill
{
    None,
    Right,
    Left,
    Up,
    Down,
    Clockwise,
}
