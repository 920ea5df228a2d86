namespace Engine;

/// <summary>What a field takes.</summary>
public enum InputKind
{
    Any,
    Digits,
    Password,
    Lines,
}
