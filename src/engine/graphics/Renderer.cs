using SkiaSharp;

namespace Engine;

/// <summary>Draws the scene. Parts in which nothing changed keep their recorded picture.</summary>
public sealed class Renderer
{
    /// <summary>Whether the next <see cref="Draw"/> would show anything new.</summary>
    public bool IsOutdated => throw new NotImplementedException();

    /// <summary>Draws all canvases onto a surface of so many pixels.</summary>
    public void Draw(SKCanvas target, int pixelWidth, int pixelHeight) => throw new NotImplementedException();
}
