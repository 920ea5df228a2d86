using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws the scene. Parts in which nothing changed keep their recorded picture.</summary>
public sealed class Renderer
{
    /// <summary>Drawing uses up what the scene knows of its changes, so only the one that drew last can rely on it.</summary>
    private static Renderer? latest;

    private List<Canvas> canvases = [];
    private List<SceneObject> layers = [];
    private int settled;

    static Renderer() => DrawnSprite.WarmUp();

    /// <summary>
    /// How long, from its beginning, drawing waits for pictures that are being made; those that take longer appear in a later one.
    /// </summary>
    public TimeSpan Patience { get; set; } = Timeout.InfiniteTimeSpan;

    /// <summary>
    /// Whether anything looks different since the last <see cref="Draw"/>. A new or resized surface must be drawn in any case.
    /// </summary>
    public bool IsOutdated
    {
        get
        {
            Workshop.Deliver(TimeSpan.Zero);
            SettleLayout();
            return latest != this || !Canvas.Shown.SequenceEqual(canvases) || canvases.Exists(static canvas => canvas.Object.IsTouched);
        }
    }

    /// <summary>Draws all canvases onto a surface of so many pixels.</summary>
    public void Draw(SKCanvas target, int pixelWidth, int pixelHeight)
    {
        Damage.Everywhere();
        DrawChanges(target, pixelWidth, pixelHeight);
    }

    /// <summary>The same onto a surface that still shows what was drawn last: only what differs is painted.</summary>
    public void DrawChanges(SKCanvas target, int pixelWidth, int pixelHeight)
    {
        var screen = SKRectI.Create(pixelWidth, pixelHeight);
        using var picture = RecordWhole(screen);
        using var changed = Damage.Take(screen);
        using var outline = changed.GetBoundaryPath();
        if (outline is not null)
        {
            target.Save();
            target.ClipRect(screen);
            target.ClipPath(outline);
            target.Clear(SKColors.Black);
            target.DrawPicture(picture);
            target.Restore();
        }
        PictureCache.Trim(screen.Size);
        NativeHeap.Tidy();
    }

    /// <summary>Records the screen, and again with the pictures that it has ordered, as far as they come in time.</summary>
    private SKPicture RecordWhole(SKRectI screen)
    {
        var wasBusy = Workshop.IsBusy;
        var began = Stopwatch.GetTimestamp();
        Workshop.Deliver(TimeSpan.Zero);
        Workshop.IsOpen = true;
        var picture = Record(screen);

        // What earlier frames have given up on is not waited for again.
        for (var left = Left(); left != TimeSpan.Zero && Workshop.Deliver(left); left = Left())
        {
            picture.Dispose();
            picture = Record(screen);
        }
        Workshop.IsOpen = false;
        return picture;

        TimeSpan Left()
        {
            if (Patience == Timeout.InfiniteTimeSpan)
                return Patience;
            return wasBusy ? TimeSpan.Zero : new(Math.Max(0, (Patience - Stopwatch.GetElapsedTime(began)).Ticks));
        }
    }

    private SKPicture Record(SKRectI screen)
    {
        SettleLayout();
        using var recorder = new SKPictureRecorder();
        var target = recorder.BeginRecording(screen);
        var detail = screen.Width / Screen.Width;
        var before = layers;
        canvases = [.. Canvas.Shown];
        layers = [];
        foreach (var canvas in canvases)
        {
            var zero = (canvas.Camera?.ToScreen(Vector2.Zero) ?? Screen.Size / 2) * detail;
            foreach (var layer in TopLayer.Before(canvas).Prepend(canvas.Object))
            {
                Drawing.DrawInWorld(target, layer, new SKPoint(zero.X, screen.Height - zero.Y), detail);
                layers.Add(layer);
            }
        }
        if (latest != this || !layers.SequenceEqual(before))
            Damage.Everywhere();
        latest = this;
        return recorder.EndRecording();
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
