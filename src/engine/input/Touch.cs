using System.Numerics;

namespace Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Held,
    Ended,
}

/// <summary>A finger or held mouse button in this frame.</summary>
public readonly record struct Touch(Vector2 Position, TouchPhase Phase);
