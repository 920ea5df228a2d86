using SkiaSharp;

namespace Engine;

/// <summary>A picture of pixels; its memory goes when it is destroyed.</summary>
public sealed class Texture : EngineObject
{
    internal Texture(SKImage image) => Image = image;

    internal SKImage Image { get; }

    public int Width => Image.Width;
    public int Height => Image.Height;

    /// <summary>Reads PNG and JPEG; none if the bytes are neither.</summary>
    public static Texture? Decode(byte[] picture) => throw new NotImplementedException();

    /// <summary>A copy of another size, smoothed.</summary>
    public Texture Resize(int width, int height) => throw new NotImplementedException();

    public byte[] ToJpeg(int quality = 75) => throw new NotImplementedException();

    public byte[] ToPng() => throw new NotImplementedException();

    protected override void Release() => Image.Dispose();
}
