using System.Numerics;

namespace Engine;

/// <summary>Shows the canvas on a part of the screen, and converts between screen, world and rectangles.</summary>
public sealed class Camera : Component
{
    private static Camera? main;
    private Area viewport = new(0, 0, 1, 1);

    /// <summary>The first camera of the scene.</summary>
    public static Camera? Main => main.OrNull();

    /// <summary>The part of the screen it draws on, in shares.</summary>
    [Stored]
    public Area Viewport
    {
        get => viewport;
        set
        {
            viewport = value;
            foreach (var canvas in Scene.All<Canvas>())
                canvas.Fit();
        }
    }

    private Vector2 Middle => (viewport.Min + viewport.Size / 2) * Screen.Size;

    public Vector2 ToScreen(Vector2 world) => Middle + world * LayoutRect.UnitsPerWorld;

    public Vector2 ToWorld(Vector2 screen) => (screen - Middle) / LayoutRect.UnitsPerWorld;

    /// <summary>The screen point in the target's own space; false when the target is gone or scaled to nothing.</summary>
    public bool ToLocal(Vector2 screen, LayoutRect? target, out Vector2 local)
    {
        local = Vector2.Zero;
        if (!target.Alive() || !Matrix3x2.Invert(target.ToWorldMatrix(), out var inverse))
            return false;
        local = Vector2.Transform(ToWorld(screen), inverse);
        return true;
    }

    protected override void OnCreated() => main ??= this;

    protected override void OnDestroyed()
    {
        if (main == this)
            main = null;
    }
}
