namespace Engine;

/// <summary>A component that moves by itself, such as a gliding list. A touch on it, or on anything in it, holds it.</summary>
public interface IHoldable
{
    /// <summary>Stops for a new touch. True when it was so fast that the touch was meant for nothing else, and clicks nothing.</summary>
    bool Hold(PointerEvent e);
}
