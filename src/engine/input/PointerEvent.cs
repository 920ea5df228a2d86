using System.Numerics;

namespace Engine;

/// <summary>What a pointer does; positions are screen units.</summary>
public sealed class PointerEvent
{
    /// <summary>Where it is; those who hand the event on may change it.</summary>
    public Vector2 Position { get; set; }

    public Vector2 PressPosition { get; set; }

    /// <summary>Movement since the last event.</summary>
    public Vector2 Delta { get; set; }

    /// <summary>Turns of the wheel, up and to the right positive.</summary>
    public Vector2 Scroll { get; set; }

    public Camera? PressCamera { get; set; }

    /// <summary>The object in front under the pointer.</summary>
    public SceneObject? Over { get; set; }

    /// <summary>The object that takes the click.</summary>
    public SceneObject? Pressed { get; set; }

    /// <summary>The object that takes the drag.</summary>
    public SceneObject? Dragged { get; set; }

    public bool IsDragging { get; set; }

    /// <summary>Whether the touch goes on.</summary>
    public bool IsDown { get; internal set; }
}
