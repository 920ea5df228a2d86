using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws the scene. Parts in which nothing changed keep their recorded picture.</summary>
public sealed class Renderer
{
    private int settled;

    static Renderer() => DrawnSprite.WarmUp();

    /// <summary>Whether anything looks different since the last <see cref="Draw"/>. A new or resized surface must be drawn in any case.</summary>
    public bool IsOutdated
    {
        get
        {
            SettleLayout();
            return Canvas.Shown.Any(static canvas => canvas.Object.IsTouched);
        }
    }

    /// <summary>Draws all canvases onto a surface of so many pixels.</summary>
    public void Draw(SKCanvas target, int pixelWidth, int pixelHeight)
    {
        SettleLayout();
        target.Clear(SKColors.Black);
        var detail = pixelWidth / Screen.Width;
        foreach (var canvas in Canvas.Shown)
        {
            var zero = (canvas.Camera?.ToScreen(Vector2.Zero) ?? Screen.Size / 2) * detail;
            var middle = new SKPoint(zero.X, pixelHeight - zero.Y);
            Drawing.Draw(target, canvas.Object, middle, detail);
            foreach (var layer in TopLayer.Before(canvas))
                Drawing.DrawInWorld(target, layer, middle, detail);
        }
        PictureCache.Trim();
    }

    /// <summary>Works out all rectangles that wait for it, so that whatever moves by that is known to look different.</summary>
    private void SettleLayout()
    {
        // Settling may raise new wishes, rarely more than once.
        for (var round = 0; settled != Layout.Stamp && round < 4; round++)
        {
            settled = Layout.Stamp;
            foreach (var canvas in Canvas.Shown)
                Settle(canvas.Object);
        }
    }

    private static void Settle(SceneObject thing)
    {
        thing.Rect.Settle();
        foreach (var child in thing.Children)
            if (child.Active)
                Settle(child);
    }
}
