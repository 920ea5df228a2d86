namespace Engine;

/// <summary>The course of a tween; templates store the numbers.</summary>
public enum Ease
{
    Unset = 0,
    Linear = 1,
    OutQuad = 6,
    InCirc = 20,
    InOutQuad,
    OutQuart,
    OutBack,
}
