/*
 * Draws the current screen anew into an off-screen surface and writes that as a PNG to the given
 * path.
 */
using Engine;
using SkiaSharp;

namespace Device;

/// <summary>Keeps what the screen shows as a picture.</summary>
internal static class Screenshot
{
    private static readonly Renderer Renderer = new();

    /// <summary>Gives the path back.</summary>
    public static string Take(string path)
    {
        var (width, height) = ((int)Screen.Width, (int)Screen.Size.Y);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        Renderer.Draw(surface.Canvas, width, height);
        using var picture = surface.Snapshot();
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        // Replaces a file that is already there; the using closes it on return.
        using var file = File.Create(path);
        png.SaveTo(file);
        return path;
    }
}
