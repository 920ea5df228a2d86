namespace Engine;

/// <summary>A field to type in, with selection, clipboard and input methods.</summary>
public class InputField : Component
{
    /// <summary>Setting a different text raises <see cref="Changed"/> inside the call.</summary>
    [Stored] public string Value { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>May change while typing.</summary>
    [Stored] public InputKind Kind { get; set; }

    /// <summary>The most UTF-16 units it takes; 0 is no limit.</summary>
    [Stored] public int Limit { get; set; }

    public bool IsFocused => throw new NotImplementedException();

    /// <summary>Every edit, by hand and by code.</summary>
    public event Action<string>? Changed { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }

    /// <summary>On Return, a press elsewhere and hiding.</summary>
    public event Action<string>? Ended { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }

    public void Focus() => throw new NotImplementedException();

    public void Leave() => throw new NotImplementedException();

    /// <summary>Shows the value again after the kind changed.</summary>
    public void RedrawLabel() => throw new NotImplementedException();
}
