using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tools;

/// <summary>What the screen shows, as pictures.</summary>
internal sealed partial class Stage
{
    /// <summary>Takes a picture in every frame as long as it is set.</summary>
    public Film? Film { get; set; }

    /// <summary>Takes a picture of whatever is new as long as it is set.</summary>
    public Album? Album { get; set; }

    /// <summary>Paints and times every frame as long as it is set.</summary>
    public Timekeeper? Timekeeper { get; set; }

    /// <summary>Whether the screen would show anything new.</summary>
    public bool IsOutdated => renderer.IsOutdated;

    /// <summary>Makes the screen as large as a window of so many pixels.</summary>
    public void Resize(int width, int height)
    {
        if (width is < 1 or > Texture.LongestSide || height is < 1 or > Texture.LongestSide)
            throw new Fault("No window has this size.");
        pixels = (width, height);
        Screen.Size = new Vector2(Screen.Width, Screen.Width * height / width);
    }

    public void Draw(SKCanvas canvas) => renderer.Draw(canvas, pixels.Width, pixels.Height);

    /// <summary>Paints only what differs from what was drawn last.</summary>
    public void DrawChanges(SKCanvas canvas) => renderer.DrawChanges(canvas, pixels.Width, pixels.Height);

    /// <summary>The same as the window does it, which waits only so long for new pictures.</summary>
    public void DrawChanges(SKCanvas canvas, TimeSpan patience)
    {
        renderer.Patience = patience;
        DrawChanges(canvas);
        renderer.Patience = Timeout.InfiniteTimeSpan;
    }

    /// <summary>Writes what the screen shows, or a part of it twice as large.</summary>
    public void Shoot(string file, Area? part = null)
    {
        using var picture = Picture(part, zoom: 2);
        Save(picture, file);
    }

    /// <summary>What the screen shows, or a part of it enlarged.</summary>
    public SKImage Picture(Area? part, int zoom)
    {
        foreach (var video in Scene.All<VideoPlayer>())
            video.CatchUp(Patience);
        var size = part is { } seen ? (Width: Math.Max((int)seen.Width * zoom, 1), Height: Math.Max((int)seen.Height * zoom, 1)) : pixels;
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        if (part is { } area)
        {
            surface.Canvas.Translate(-area.X * zoom, -(Screen.Size.Y - area.Top) * zoom);
            renderer.Draw(surface.Canvas, (int)Screen.Size.X * zoom, (int)Screen.Size.Y * zoom);
        }
        else
        {
            Draw(surface.Canvas);
        }
        return surface.Snapshot();
    }

    public static void Save(SKImage picture, string file)
    {
        using var pixels = picture.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3))
            ?? throw new Fault("The picture could not be written.");
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }
}
