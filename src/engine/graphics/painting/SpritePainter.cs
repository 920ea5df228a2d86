using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws sprites over a rectangle whose y goes down: plain, or with edges that keep their size.</summary>
internal static class SpritePainter
{
    /// <summary>Between so many pixels a drawing is kept in the size in which it shows.</summary>
    private const int LeastFitted = 10_000, MostFitted = 8_000_000;

    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.None);

    /// <summary>For pictures shown at less than half their size.</summary>
    private static readonly SKSamplingOptions Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Has the paint multiply what it draws with a colour.</summary>
    public static void Tint(SKPaint paint, Color color)
    {
        if (color.WithAlpha(1) == Color.White)
        {
            paint.Color = color;
            return;
        }
        using var filter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
        paint.ColorFilter = filter;
    }

    /// <summary>The rectangle is in units of so many pixels.</summary>
    public static void Draw(SKCanvas canvas, Sprite sprite, SKRect place, SKPaint paint, float detail = 1)
    {
        if (sprite.Border != default)
            DrawSliced(canvas, sprite, place, paint, detail);
        else if (PictureOf(sprite, place, detail) is { } picture)
            canvas.DrawImage(picture, sprite.PartOf(picture), place, SamplingFor(sprite.PartOf(picture), place, detail), paint);
    }

    /// <summary>With the shadow of its shape below it.</summary>
    public static void Draw(SKCanvas canvas, Sprite sprite, SKRect place, Shadow shadow, SKPaint paint)
    {
        var hasShadow = shadow.Color.A > 0;
        var isFitted = sprite is DrawnSprite && sprite.Border == default && place.Width * place.Height is > LeastFitted and < MostFitted;
        if ((hasShadow || isFitted) && PictureOf(sprite, place, 1) is null)
            return;
        if (hasShadow)
            DrawShadow(canvas, sprite, place, shadow, paint);
        if (isFitted)
            DrawFitted(canvas, sprite, place, paint);
        else
            Draw(canvas, sprite, place, paint);
    }

    /// <summary>The picture that the sprite is drawn from over a rectangle; that of a sliced one has its native size.</summary>
    private static SKImage? PictureOf(Sprite sprite, SKRect place, float detail)
    {
        var size = sprite.Border == default
            ? new Vector2(place.Width, place.Height) * detail
            : sprite.Size * (LayoutRect.UnitsPerWorld / sprite.PixelsPerUnit * Drawing.Detail);
        return sprite.Picture(size.X, size.Y);
    }

    /// <summary>
    /// Stretching costs the CPU several times as much as copying, so a large drawing is kept in just the size in which it shows.
    /// </summary>
    private static void DrawFitted(SKCanvas canvas, Sprite sprite, SKRect place, SKPaint paint)
    {
        var size = place.Size.ToSizeI();
        var picture = PictureOf(sprite, place, 1)!;
        var fitted = PictureCache.Get((sprite, size), () =>
        {
            using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
            surface.Canvas.DrawImage(picture, SKRect.Create(size), SamplingFor(picture.Info.Rect, place, 1));
            return surface.Snapshot();
        });
        canvas.DrawImage(fitted, place.Left, place.Top, Smooth, paint);
    }

    /// <summary>The blurred shape of a sprite is kept.</summary>
    private static void DrawShadow(SKCanvas canvas, Sprite sprite, SKRect place, Shadow shadow, SKPaint paint)
    {
        var blur = shadow.Blur * Drawing.Detail / 2;
        var margin = MathF.Ceiling(blur * 3);
        var size = new SKSizeI((int)(place.Width + 2 * margin), (int)(place.Height + 2 * margin));
        var picture = PictureCache.Get((sprite, size, shadow), () =>
        {
            using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
            using var filter = SKImageFilter.CreateDropShadowOnly(0, 0, blur, blur, shadow.Color);
            using var cast = new SKPaint { ImageFilter = filter };
            Draw(surface.Canvas, sprite, SKRect.Create(margin, margin, place.Width, place.Height), cast);
            return surface.Snapshot();
        });
        var left = place.Left - margin + shadow.X * Drawing.Detail;
        var top = place.Top - margin + shadow.Y * Drawing.Detail;
        canvas.DrawImage(picture, left, top, Smooth, paint);
    }

    /// <summary>A paint that shows the sprite over the rectangle, for shapes other than the rectangle itself.</summary>
    public static SKShader? ToShader(Sprite sprite, SKRectI place)
    {
        if (sprite.Picture(place.Width, place.Height) is not { } picture)
            return null;
        var part = sprite.PartOf(picture);
        var (x, y) = (place.Width / part.Width, place.Height / part.Height);
        return picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SamplingFor(part, place, 1),
            SKMatrix.CreateScaleTranslation(x, y, place.Left - part.Left * x, place.Top - part.Top * y));
    }

    /// <summary>The edges are as wide as at the sprite's native size, and what lies between them stretches.</summary>
    private static void DrawSliced(SKCanvas canvas, Sprite sprite, SKRect place, SKPaint paint, float detail)
    {
        var native = sprite.Size * (LayoutRect.UnitsPerWorld / sprite.PixelsPerUnit * Drawing.Detail / detail);
        if (PictureOf(sprite, place, detail) is not { } picture)
            return;
        var part = SKRectI.Round(sprite.PartOf(picture));
        var perPixel = part.Width / sprite.Size.X;
        var shrink = native.X / part.Width;
        var lattice = new SKLattice
        {
            Bounds = part,
            XDivs = Divisions(part.Left, part.Right, sprite.Border.Left * perPixel, sprite.Border.Right * perPixel),
            YDivs = Divisions(part.Top, part.Bottom, sprite.Border.Top * perPixel, sprite.Border.Bottom * perPixel),
        };
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(shrink);
        canvas.DrawImageLattice(picture, lattice, SKRect.Create(place.Width / shrink, place.Height / shrink), SKFilterMode.Linear, paint);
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
