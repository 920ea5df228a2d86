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
        var detail = width / view.X;
        var root = Object;
        while (root.Parent is { } parent)
            root = parent;
        var middle = Rect.WorldPosition * LayoutRect.UnitsPerWorld * detail;

        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Translate(0, height / 2f);
        surface.Canvas.Scale(1, height / view.Y / detail);
        // Its costly pictures are made side by side, and what was recorded for the screen may still lack one.
        Workshop.IsOpen = true;
        using (var trial = new SKNoDrawCanvas(width, height))
            Draw(trial);
        Workshop.IsOpen = false;
        Workshop.Deliver(Timeout.InfiniteTimeSpan);
        Draw(surface.Canvas);
        // What was new in this picture may be new on the screen too.
        Object.Touch();
        Damage.Everywhere();
        PictureCache.Trim(new SKSizeI(width, height));
        return new Texture(surface.Snapshot());

        void Draw(SKCanvas canvas) => Drawing.Draw(canvas, root, new SKPoint(width / 2f - middle.X, middle.Y), detail);
    }
}
