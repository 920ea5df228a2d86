using SkiaSharp;

namespace Engine;

/// <summary>What an object looked like, with all below it, when it was last drawn, and where that stood.</summary>
internal sealed class Recording
{
    /// <summary>What has stood so often beside something that moves will go on standing.</summary>
    private const int Settled = 3;

    /// <summary>A larger thing, in pixels, is not kept as it is turned.</summary>
    private const int LargestKept = 250_000;

    private SKPicture? picture;
    private SKImage? turned;
    private int stood;

    /// <summary>The one before is let go.</summary>
    public SKPicture? Picture
    {
        get => picture;
        set
        {
            picture?.Dispose();
            picture = value;
            Move();
        }
    }

    /// <summary>Its pixels to a layout unit.</summary>
    public float Detail { get; set; }

    /// <summary>Where in the picture the pivot stands.</summary>
    public SKPoint Pivot { get; set; }

    /// <summary>From the picture to that of the parent.</summary>
    public SKMatrix Place { get; set; }

    /// <summary>What it covers of the parent's picture.</summary>
    public SKRect Covered { get; set; }

    /// <summary>
    /// Turning and stretching cost the CPU ten times as much as copying, so what stands still that way is kept as pixels.
    /// </summary>
    public void DrawTurned(SKCanvas canvas, SKMatrix place)
    {
        if (place != Place)
            Move();
        var area = SKRectI.Ceiling(place.MapRect(picture!.CullRect), outwards: true);
        stood++;
        if (stood <= Settled || (long)area.Width * area.Height is <= 0 or > LargestKept)
            canvas.DrawPicture(picture, in place);
        else
            canvas.DrawImage(turned ??= Turn(place, area), area.Left, area.Top, SpritePainter.Smooth);
    }

    private SKImage Turn(SKMatrix place, SKRectI area)
    {
        using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height));
        surface.Canvas.Translate(-area.Left, -area.Top);
        surface.Canvas.DrawPicture(picture, in place);
        return surface.Snapshot();
    }

    private void Move()
    {
        turned?.Dispose();
        turned = null;
        stood = 0;
    }
}
