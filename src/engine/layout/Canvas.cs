namespace Engine;

/// <summary>The root of what is on the screen. Its rectangle is the camera's part of it, with the world's zero in the middle.</summary>
public sealed class Canvas : Component
{
    private static readonly List<Canvas> Known = [];
    private Camera? camera;

    /// <summary>The canvases that are on the screen now, in drawing order.</summary>
    internal static IEnumerable<Canvas> Shown => Known.Where(static canvas => canvas.IsActivated);

    /// <summary>The camera through which it is seen; the main one when none is set.</summary>
    [Stored]
    public Camera? Camera
    {
        get => camera.OrNull() ?? Camera.Main;
        set => camera = value;
    }

    /// <summary>Layout units in one unit of the world.</summary>
    public float PixelsPerUnit => LayoutRect.UnitsPerWorld;

    /// <summary>Makes the rectangle as large as the camera's part of the screen.</summary>
    public void Fit()
    {
        var viewport = Camera?.Viewport ?? new Area(0, 0, 1, 1);
        Rect.SizeDelta = viewport.Size * Screen.Size;
    }

    protected override void OnCreated()
    {
        Known.Add(this);
        Screen.Changed += Fit;
        Fit();
    }

    protected override void OnDestroyed()
    {
        Known.Remove(this);
        Screen.Changed -= Fit;
    }
}
