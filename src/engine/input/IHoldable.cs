namespace Engine;

/// <summary>A component that moves by itself, such as a gliding list. A touch on it, or on anything in it, holds it.</summary>
public interface IHoldable
{
    /// <summary>Units a second. A touch on something faster is meant to stop it.</summary>
    const float FastSpeed = 200;

    /// <summary>Stops for a new touch. True when it was so fast that the touch was meant for nothing else, and clicks nothing.</summary>
    bool Hold(PointerEvent e);
}
