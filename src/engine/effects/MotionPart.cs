namespace Engine;

/// <summary>What a part of a motion changes.</summary>
public enum MotionKind
{
    X,
    Y,
    Angle,
    Scale,
    Alpha,
}

/// <summary>One thing that moves in a <see cref="Motion"/>.</summary>
public sealed class MotionPart
{
    /// <summary>Parts of one name play together.</summary>
    [Stored] public string Name { get; set; } = "";

    /// <summary>What is moved; the motion's own object when nothing is set.</summary>
    [Stored] public LayoutRect? Target { get; set; }

    [Stored] public MotionKind Moves { get; set; }

    /// <summary>
    /// Values by seconds, ending with the last key: units or degrees from where it stands, or shares of its scale and its opacity.
    /// </summary>
    [Stored] public Curve By { get; set; } = new();

    /// <summary>It ends at the last value; other parts begin again.</summary>
    [Stored] public bool Once { get; set; }
}
