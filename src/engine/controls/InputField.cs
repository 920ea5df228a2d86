namespace Engine;

/// <summary>A field to type in, with selection, clipboard and input methods.</summary>
public class InputField : Component, IPointerTarget
{
    /// <summary>Setting a different text raises <see cref="Changed"/> inside the call.</summary>
    [Stored] public string Value { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>May change while typing.</summary>
    [Stored] public InputKind Kind { get; set; }

    /// <summary>The most UTF-16 units it takes; 0 is no limit.</summary>
    [Stored] public int Limit { get; set; }

    /// <summary>Whether keys and typed text go here; then it is <see cref="Input.Typing"/> too.</summary>
    public bool IsFocused => Input.Typing == this;

    /// <summary>Where the cursor stands on the screen; the window shows an input method's list there.</summary>
    public Area CursorArea => throw new NotImplementedException();

    /// <summary>Every edit, by hand and by code.</summary>
    public event Action<string>? Changed { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }

    /// <summary>On Return, a press elsewhere and hiding.</summary>
    public event Action<string>? Ended { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }

    /// <summary>Takes presses always, drags only while typing, so that lists scroll under it.</summary>
    public virtual PointerAction Handles => throw new NotImplementedException();

    public virtual void OnPointer(PointerAction action, PointerEvent e) => throw new NotImplementedException();

    /// <summary>Begins to type here; the field that was typed in before ends.</summary>
    public void Focus() => throw new NotImplementedException();

    /// <summary>Ends the typing.</summary>
    public void Leave() => throw new NotImplementedException();

    /// <summary>Shows the value again after the kind changed.</summary>
    public void RedrawLabel() => throw new NotImplementedException();

    /// <summary>Takes a key while it is typed in. False for one that it has no use for, such as Escape: that counts as pressed.</summary>
    internal bool Strike(Key key, KeyModifier modifiers) => throw new NotImplementedException();

    /// <summary>Puts a typed text in place of the selection and of what was composed.</summary>
    internal void Type(string text) => throw new NotImplementedException();

    /// <summary>Shows what an input method composes at the cursor; the value stays as it is.</summary>
    internal void Compose(string text) => throw new NotImplementedException();

    /// <summary>Whether a press on this object is one on the field; <see cref="Input"/> leaves the field at any other press, before it is handed out.</summary>
    internal bool Owns(SceneObject? pressed) => throw new NotImplementedException();
}
