using SkiaSharp;

namespace Engine;

/// <summary>Draws sprites over a rectangle whose y goes down: plain, or with edges that keep their size.</summary>
internal static class SpritePainter
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.None);

    /// <summary>For pictures shown at less than half their size.</summary>
    private static readonly SKSamplingOptions Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Has the paint multiply what it draws with a colour.</summary>
    public static void Tint(SKPaint paint, Color color)
    {
        if (color.WithAlpha(1) == Color.White)
            paint.Color = color;
        else
            paint.ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }

    public static void Draw(SKCanvas canvas, Sprite sprite, SKRect place, SKPaint paint, float detail)
    {
        var isSliced = sprite.Border != default;
        var unit = LayoutRect.UnitsPerWorld / sprite.PixelsPerUnit;
        var (width, height) = isSliced ? (sprite.Size.X * unit, sprite.Size.Y * unit) : (place.Width, place.Height);
        if (sprite.Picture(width * detail, height * detail) is not { } picture)
            return;
        var part = sprite.PartOf(picture);
        if (isSliced)
            DrawSliced(canvas, picture, part, sprite.Border, part.Width / sprite.Size.X, part.Width / width, place, paint);
        else
            canvas.DrawImage(picture, part, place, SamplingFor(part, place, detail), paint);
    }

    /// <summary>A paint that shows the sprite over the rectangle, for shapes other than the rectangle itself.</summary>
    public static SKShader? ToShader(Sprite sprite, SKRect place, float detail)
    {
        if (sprite.Picture(place.Width * detail, place.Height * detail) is not { } picture)
            return null;
        var part = sprite.PartOf(picture);
        var (x, y) = (place.Width / part.Width, place.Height / part.Height);
        return picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SamplingFor(part, place, detail),
            SKMatrix.CreateScaleTranslation(x, y, place.Left - part.Left * x, place.Top - part.Top * y));
    }

    /// <summary>The middle stretches; the picture has so many pixels to a pixel of the sprite, and to a unit.</summary>
    private static void DrawSliced(SKCanvas canvas, SKImage picture, SKRect part, Edges border, float perPixel, float perUnit, SKRect place, SKPaint paint)
    {
        var bounds = SKRectI.Round(part);
        var lattice = new SKLattice
        {
            Bounds = bounds,
            XDivs = Divisions(bounds.Left, bounds.Right, border.Left * perPixel, border.Right * perPixel),
            YDivs = Divisions(bounds.Top, bounds.Bottom, border.Top * perPixel, border.Bottom * perPixel),
        };
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(1 / perUnit);
        canvas.DrawImageLattice(picture, lattice, SKRect.Create(place.Width * perUnit, place.Height * perUnit), SKFilterMode.Linear, paint);
        canvas.Restore();
    }

    private static int[] Divisions(int from, int to, float before, float after)
    {
        var first = Math.Clamp(from + (int)MathF.Round(before), from, to - 1);
        return [first, Math.Clamp(to - (int)MathF.Round(after), first + 1, to)];
    }

    private static SKSamplingOptions SamplingFor(SKRect part, SKRect place, float detail) =>
        part.Width > 2.1f * place.Width * detail || part.Height > 2.1f * place.Height * detail ? Shrunk : Smooth;
}
