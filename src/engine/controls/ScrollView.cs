using System.Numerics;

namespace Engine;

/// <summary>Moves a content larger than its viewport by drags, with inertia, and by the wheel.</summary>
public class ScrollView : Component, IPointerTarget
{
    [Stored] public LayoutRect Viewport { get; set; } = null!;
    [Stored] public LayoutRect Content { get; set; } = null!;
    [Stored] public bool Horizontal { get; set; }
    [Stored] public bool Vertical { get; set; } = true;

    public virtual PointerAction Handles => throw new NotImplementedException();

    public virtual void OnPointer(PointerAction action, PointerEvent e) => throw new NotImplementedException();

    /// <summary>In shares of the way; (0, 1) is the top left. Cut to 0 to 1 when set.</summary>
    public Vector2 Position { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Whether the top or left end shows; content that fits is at both ends.</summary>
    public bool AtStart => throw new NotImplementedException();

    public bool AtEnd => throw new NotImplementedException();

    public event Action<Vector2>? Scrolled { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
}
