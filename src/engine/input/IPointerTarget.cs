namespace Engine;

/// <summary>A component that answers to the pointer.</summary>
public interface IPointerTarget
{
    /// <summary>The actions it wants now; the others go on to the objects above.</summary>
    PointerAction Handles { get; }

    void OnPointer(PointerAction action, PointerEvent e);
}
