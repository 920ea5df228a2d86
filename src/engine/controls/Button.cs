namespace Engine;

/// <summary>Reports clicks. Its template says how it looks pressed and switched off.</summary>
public class Button : Component, IPointerTarget
{
    private bool interactable = true, isPressed;

    /// <summary>Off, it takes the press and does nothing, and looks faded.</summary>
    [Stored] public bool Interactable { get => interactable; set { interactable = value; Object?.Touch(); } }

    /// <summary>Whether it is drawn held down: it and all below it sink onto the lower edge of its look.</summary>
    public bool IsPressed { get => isPressed; internal set { isPressed = value; Object?.Touch(); } }

    public event Action? Clicked;

    public virtual PointerAction Handles => PointerAction.Down | PointerAction.Up | PointerAction.Click;

    public virtual void OnPointer(PointerAction action, PointerEvent e)
    {
        if (action == PointerAction.Click && Interactable)
            Clicked?.Invoke();
    }
}
