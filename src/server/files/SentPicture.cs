using SkiaSharp;

namespace Server;

/// <summary>
/// A picture that a player has sent. It is drawn anew, so that nothing else in the file stays.
/// That is slow: see <see cref="Request.Aside"/>.
/// </summary>
internal static class SentPicture
{
    // A small file can claim to be a picture that fills the memory. This is more than the usual camera takes.
    private const long MostPixels = 25_000_000;

    /// <summary>Its middle as a square PNG; null for what is no picture or too large a one.</summary>
    public static byte[]? Square(byte[] file, int size)
    {
        using var sent = Read(file);
        if (sent is null)
            return null;
        var side = Math.Min(sent.Width, sent.Height);
        return Draw(sent, SKRect.Create((sent.Width - side) / 2f, (sent.Height - side) / 2f, side, side), size, size);
    }

    /// <summary>All of it as a PNG, made smaller if a side is longer than this; null as above.</summary>
    public static byte[]? Fitted(byte[] file, int longestSide)
    {
        using var sent = Read(file);
        if (sent is null)
            return null;
        var scale = Math.Min(1.0, (double)longestSide / Math.Max(sent.Width, sent.Height));
        var width = Math.Max(1, (int)(sent.Width * scale));
        var height = Math.Max(1, (int)(sent.Height * scale));
        return Draw(sent, SKRect.Create(sent.Width, sent.Height), width, height);
    }

    private static SKBitmap? Read(byte[] file)
    {
        using var codec = SKCodec.Create(new MemoryStream(file));
        if (codec is not { Info: { Width: > 0, Height: > 0 } claimed })
            return null;
        return (long)claimed.Width * claimed.Height <= MostPixels ? SKBitmap.Decode(codec) : null;
    }

    private static byte[] Draw(SKBitmap sent, SKRect part, int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var image = SKImage.FromBitmap(sent);
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        surface.Canvas.DrawImage(image, part, new SKRect(0, 0, width, height), sampling);
        using var drawn = surface.Snapshot();
        using var bytes = drawn.Encode(SKEncodedImageFormat.Png, 100);
        return bytes.ToArray();
    }
}
