namespace Engine;

/// <summary>Reports clicks. Its template says how it looks pressed and switched off.</summary>
public class Button : Component, IPointerTarget
{
    private const float DoubleClickSeconds = 0.4f;

    private bool interactable = true, isHeld, isUnderPointer;
    private float clickedAt = float.NegativeInfinity;

    /// <summary>Off, it takes the press and does nothing.</summary>
    [Stored]
    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            Object?.Touch();
        }
    }

    /// <summary>Whether it sinks a little while it is held.</summary>
    [Stored] public bool Sinks { get; set; } = true;

    /// <summary>What it is in the place where it stands: Return presses the main button of a form, Escape the cross of a window.</summary>
    [Stored] public Key Key { get; set; }

    /// <summary>
    /// Whether one click switches something on and the next one off. The second click of a double click is then none, since it would undo
    /// the first.
    /// </summary>
    [Stored] public bool Switches { get; set; }

    /// <summary>
    /// Whether a click spends something at once, or leads away. Where something else has just been pressed, it takes none until it was
    /// seen there for a moment.
    /// </summary>
    [Stored] public bool Wary { get; set; }

    /// <summary>Whether a touch holds it down right now; one that slides off and back lets go and holds again.</summary>
    public bool IsPressed => interactable && isHeld && isUnderPointer;

    public event Action? Clicked;

    /// <summary>Forgets what a click does.</summary>
    public void ClearClicks() => Clicked = null;

    public virtual PointerAction Handles =>
        PointerAction.Down | PointerAction.Up | PointerAction.Click | PointerAction.Enter | PointerAction.Exit;

    public virtual void OnPointer(PointerAction action, PointerEvent e)
    {
        switch (action)
        {
            case PointerAction.Down or PointerAction.Up:
                Follow(ref isHeld, action == PointerAction.Down);
                break;
            case PointerAction.Enter or PointerAction.Exit:
                Follow(ref isUnderPointer, action == PointerAction.Enter);
                break;
            case PointerAction.Click when !Switches || Clock.RealTime - clickedAt > DoubleClickSeconds:
                clickedAt = Clock.RealTime;
                Click();
                break;
        }
    }

    /// <summary>As a touch would; nothing happens while it is switched off or hidden.</summary>
    public void Click()
    {
        if (interactable && IsActive)
            Clicked?.Invoke();
    }

    protected override void OnDeactivated() => isHeld = isUnderPointer = false;

    private void Follow(ref bool state, bool now)
    {
        var before = IsPressed;
        state = now;
        if (IsPressed != before)
            Object.Touch();
    }
}
