using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Takes pictures of its own template's tree, centred on its node; one unit is one pixel.</summary>
public sealed class PictureCamera : Component
{
    /// <summary>Wins over the size that is asked for.</summary>
    [Stored] public Vector2? FixedSize { get; set; }

    /// <summary>Units shown; as many as pixels when not set.</summary>
    [Stored] public Vector2? View { get; set; }

    /// <summary>The picture as everything stands now.</summary>
    public Texture Take(int width, int height)
    {
        if (FixedSize is { } size)
            (width, height) = ((int)size.X, (int)size.Y);
        if (width <= 0 || height <= 0 || width > Texture.LongestSide || height > Texture.LongestSide)
            throw new ArgumentException($"A picture can't be {width} by {height}");

        var view = View ?? new Vector2(width, height);
        var (across, down) = (width / view.X, height / view.Y);
        var root = Object;
        while (root.Parent is { } parent)
            root = parent;
        var middle = Rect.WorldPosition * LayoutRect.UnitsPerWorld;

        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Translate(width / 2f, height / 2f);
        surface.Canvas.Scale(across, -down);
        surface.Canvas.Translate(-middle.X, -middle.Y);
        Drawing.Draw(surface.Canvas, root, Math.Max(across, down));
        return new Texture(surface.Snapshot());
    }
}
