using System.Numerics;
using System.Text;
using SkiaSharp;
using Svg;
using Svg.Skia;

namespace Engine;

/// <summary>
/// A sprite from an SVG drawing: sharp at any size. It is read when it is first shown; without bytes it is the placeholder.
/// </summary>
internal sealed class DrawnSprite(Vector2 size, string path = "", byte[]? svg = null) : Sprite(size)
{
    private static readonly DrawingFonts Fonts = new();

    private SKPicture? drawing;
    private bool isBroken;

    /// <summary>A drawing shows what is in it and fetches nothing.</summary>
    static DrawnSprite() => SvgDocument.ResolveExternalImages = SvgDocument.ResolveExternalElements = ExternalType.None;

    /// <summary>
    /// Reads a first drawing beside the frames, since that alone takes a third of a second. A first run needs it at once; later ones have
    /// the drawings of their first pages kept, and need the processor for other things.
    /// </summary>
    public static void WarmUp()
    {
        const string drawing = """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8">
                <defs><linearGradient id="a"><stop stop-color="#fff"/></linearGradient></defs>
                <g transform="rotate(9)">
                    <rect width="8" height="8" rx="2" fill="url(#a)"/>
                    <path d="M0 0l8 8z" stroke="#fff"/>
                    <text x="4" y="4" font-weight="800">7</text>
                </g>
            </svg>
            """;
        Task.Run(static async () =>
        {
            await Task.Delay(DrawingStore.IsEmpty ? TimeSpan.Zero : TimeSpan.FromSeconds(4), Clock.Provider);
            new DrawnSprite(new Vector2(8), "", Encoding.UTF8.GetBytes(drawing)).Draw(1).Dispose();
        });
    }

    /// <summary>
    /// One picture serves sizes up to its own and down to half of it, so that growing things don't draw it again and again.
    /// </summary>
    internal override SKImage? Picture(float width, float height)
    {
        // A hair larger than the picture is not worth one of twice the size.
        var wanted = 0.96f * Math.Max(width / Size.X, height / Size.Y);
        var scale = MathF.Pow(2, MathF.Ceiling(MathF.Log2(Math.Clamp(wanted, 1 / 16f, 16))));
        scale = Math.Min(scale, Texture.LongestSide / 4f / Math.Max(Size.X, Size.Y));
        return Workshop.Get((this, scale), () => Draw(scale));
    }

    private SKImage Draw(float scale)
    {
        var info = new SKImageInfo(Math.Max(1, (int)MathF.Ceiling(Size.X * scale)), Math.Max(1, (int)MathF.Ceiling(Size.Y * scale)));
        return svg is null ? Draw(info) : DrawingStore.Get(svg, info.Size, () => Draw(info), () => !isBroken);
    }

    private SKImage Draw(SKImageInfo info)
    {
        lock (Fonts)
            drawing ??= Parse();
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(info.Width / Size.X, info.Height / Size.Y);
        surface.Canvas.DrawPicture(drawing);
        return surface.Snapshot();
    }

    private SKPicture Parse()
    {
        if (svg is null)
            return Placeholder.Draw(Size);
        try
        {
            using var stream = new MemoryStream(svg);
            using var reader = new SKSvg();
            reader.Settings.TypefaceProviders!.Insert(0, Fonts);
            return Fitted(reader.Load(stream) ?? throw new InvalidDataException("nothing in it can be drawn"));
        }
        catch (Exception error)
        {
            isBroken = true;
            Log.Error($"{path}: {error.Message}");
            return Placeholder.Draw(Size);
        }
    }

    /// <summary>The drawing at the sprite's own size, whatever its units are.</summary>
    private SKPicture Fitted(SKPicture picture)
    {
        var bounds = picture.CullRect;
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(0, 0, Size.X, Size.Y));
        canvas.Scale(Size.X / bounds.Width, Size.Y / bounds.Height);
        canvas.Translate(-bounds.Left, -bounds.Top);
        canvas.DrawPicture(picture);
        return recorder.EndRecording();
    }
}
