namespace Engine;

/// <summary>Reports clicks. Its template says how it looks pressed and switched off.</summary>
public class Button : Component, IPointerTarget
{
    /// <summary>Off, it takes the press and does nothing.</summary>
    [Stored] public bool Interactable { get; set; } = true;

    public event Action? Clicked;

    public virtual PointerAction Handles => PointerAction.Down | PointerAction.Up | PointerAction.Click;

    public virtual void OnPointer(PointerAction action, PointerEvent e)
    {
        if (action == PointerAction.Click && Interactable)
            Clicked?.Invoke();
    }
}
