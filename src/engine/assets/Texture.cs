using SkiaSharp;

namespace Engine;

/// <summary>A picture of pixels; its memory goes when it is destroyed.</summary>
public sealed class Texture : EngineObject
{
    /// <summary>The longest side that a picture may have, in pixels.</summary>
    public const int LongestSide = 16_384;

    /// <summary>The most bytes that a picture's file may have; no more are fetched.</summary>
    public const int LongestFile = 32 << 20;

    /// <summary>The most pixels that a picture may have; a large photo has 24 million.</summary>
    private const long MostPixels = 32_000_000;

    /// <summary>No PNG or JPEG packs more pixels than this into a byte, so one that claims to is cut off.</summary>
    private const long MostPixelsInByte = 8_256;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    internal Texture(SKImage image)
    {
        Image = image;
        Width = image.Width;
        Height = image.Height;
    }

    internal SKImage Image { get; }

    public int Width { get; }
    public int Height { get; }

    /// <summary>
    /// Reads PNG and JPEG, on any thread; none if the bytes are neither, cut off, broken or larger than any picture here.
    /// </summary>
    public static Texture? Decode(byte[] picture)
    {
        using var data = SKData.CreateCopy(picture);
        using var codec = SKCodec.Create(data);
        if (codec is not { EncodedFormat: SKEncodedImageFormat.Png or SKEncodedImageFormat.Jpeg })
            return null;
        var size = codec.Info.Size;
        var lastMark = codec.EncodedFormat == SKEncodedImageFormat.Png ? "IEND"u8 : [0xFF, 0xD9];
        if (picture.AsSpan().LastIndexOf(lastMark) < 0)
            return null;
        var pixels = (long)size.Width * size.Height;
        if (size.Width > LongestSide || size.Height > LongestSide || pixels > Math.Min(MostPixels, picture.Length * MostPixelsInByte))
            return null;
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        if (codec.GetPixels(bitmap.Info, bitmap.GetPixels()) != SKCodecResult.Success)
            return null;
        bitmap.SetImmutable();
        return new Texture(Upright(SKImage.FromBitmap(bitmap), codec.EncodedOrigin));
    }

    /// <summary>A picture with nothing on it.</summary>
    public static Texture Blank(int width, int height) => new(Redraw(width, height, static _ => { }));

    /// <summary>A copy of another size, smoothed.</summary>
    public Texture Resize(int width, int height) => new(Redraw(width, height, canvas =>
        canvas.DrawImage(Image, new SKRect(0, 0, width, height), Smooth)));

    /// <summary>A copy of a part; x and y count from the upper left.</summary>
    public Texture Crop(int x, int y, int width, int height) =>
        new(Redraw(width, height, canvas => canvas.DrawImage(Image, -x, -y, Smooth)));

    public byte[] ToJpeg(int quality = 75)
    {
        using var data = Image.Encode(SKEncodedImageFormat.Jpeg, quality);
        return data.ToArray();
    }

    public byte[] ToPng()
    {
        using var data = Image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    protected override void Release() => Image.Dispose();

    /// <summary>Cameras write pictures as they were held; they are shown as they were seen.</summary>
    private static SKImage Upright(SKImage image, SKEncodedOrigin origin)
    {
        if (origin is SKEncodedOrigin.TopLeft or SKEncodedOrigin.Default)
            return image;
        var (width, height) = (image.Width, image.Height);
        var turned = origin switch
        {
            SKEncodedOrigin.TopRight => new SKMatrix(-1, 0, width, 0, 1, 0, 0, 0, 1),
            SKEncodedOrigin.BottomRight => new SKMatrix(-1, 0, width, 0, -1, height, 0, 0, 1),
            SKEncodedOrigin.BottomLeft => new SKMatrix(1, 0, 0, 0, -1, height, 0, 0, 1),
            SKEncodedOrigin.LeftTop => new SKMatrix(0, 1, 0, 1, 0, 0, 0, 0, 1),
            SKEncodedOrigin.RightTop => new SKMatrix(0, -1, height, 1, 0, 0, 0, 0, 1),
            SKEncodedOrigin.RightBottom => new SKMatrix(0, -1, height, -1, 0, width, 0, 0, 1),
            _ => new SKMatrix(0, 1, 0, -1, 0, width, 0, 0, 1),
        };
        if (origin >= SKEncodedOrigin.LeftTop)
            (width, height) = (height, width);
        using (image)
            return Redraw(width, height, canvas =>
            {
                canvas.SetMatrix(turned);
                canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
            });
    }

    private static SKImage Redraw(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        draw(surface.Canvas);
        return surface.Snapshot();
    }
}
