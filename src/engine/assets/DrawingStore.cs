using System.Security.Cryptography;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Keeps drawn drawings as files in <see cref="Host.DrawingFolder"/>: reading the first SVG of a run takes a third of a second.
/// </summary>
internal static class DrawingStore
{
    /// <summary>Goes up when drawings come out differently than before.</summary>
    private const int Version = 1;

    /// <summary>Whether no earlier run has kept any.</summary>
    public static bool IsEmpty => !Directory.Exists(Host.DrawingFolder);

    /// <summary>The drawing at this size from an earlier run, or else a new one; a drawing that gives none keeps nothing.</summary>
    public static SKImage Get(byte[] svg, SKSizeI size, Func<SKImage> draw, Func<bool> isWhole)
    {
        if (Host.DrawingFolder.Length == 0)
            return draw();
        var name = $"{Convert.ToHexString(SHA256.HashData(svg), 0, 16)}-{size.Width}x{size.Height}.{Version}.png";
        var file = Path.Combine(Host.DrawingFolder, name);
        try
        {
            if (File.Exists(file) && Texture.Decode(File.ReadAllBytes(file)) is { } kept && kept.Image.Info.Size == size)
                return kept.Image;
            var drawn = draw();
            if (isWhole())
                Write(drawn, file);
            return drawn;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return draw();
        }
    }

    /// <summary>Several programs may write the same one at once.</summary>
    private static void Write(SKImage drawn, string file)
    {
        Directory.CreateDirectory(Host.DrawingFolder);
        var beside = $"{file}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        using (var stream = File.Create(beside))
        using (var pixels = drawn.PeekPixels())
        using (var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 1))!)
            png.SaveTo(stream);
        File.Move(beside, file, overwrite: true);
    }
}
