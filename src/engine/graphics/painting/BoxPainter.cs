using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws boxes by their look. Each is drawn once for a size and then shown as a picture, since blurs and gradients cost most.
/// </summary>
internal sealed class BoxPainter
{
    /// <summary>A larger box, in pixels, is not kept as a picture.</summary>
    private const long LargestKept = 16_000_000;

    /// <summary>A box of more pixels is worth another thread.</summary>
    private const int Costly = 60_000;

    /// <summary>On a larger box, in square units, the steps between a gradient's colours would show as lines.</summary>
    private const float ShowsSteps = 200_000;

    private readonly Look look;
    private readonly SKRoundRect shape;
    private readonly float width, height, edge;

    private BoxPainter(Look look, float width, float height, bool pressed)
    {
        this.look = look;
        this.width = width;
        this.height = height;
        edge = pressed ? 0 : look.Edge.Width;
        shape = Shape(look.Corner, SKRect.Create(width, height));
    }

    /// <summary>Draws the box over an area of the object that is being drawn.</summary>
    public static void Draw(SKCanvas canvas, Look look, Area own, Color tint, bool pressed = false)
    {
        if (own.Width <= 0 || own.Height <= 0 || tint.A <= 0)
            return;
        var place = Drawing.ToPixels(own);
        var before = canvas.Save();
        Drawing.EnterPixels(canvas);
        using var paint = new SKPaint { IsAntialias = true };
        SpritePainter.Tint(paint, tint);
        if (!IsPlain(look))
            DrawKept(canvas, look, place, paint, pressed);
        else if (look.Fill is { } fill)
            DrawPlain(canvas, place, fill.Stops[0].Color * tint);
        if (look.Picture.Length > 0 && Assets.LoadSprite(look.Picture) is { } picture)
            SpritePainter.Draw(canvas, picture, Place(picture, look, place), look.PictureShadow, paint);
        canvas.RestoreToCount(before);
    }

    /// <summary>A rounded box whose corners leave each other room.</summary>
    public static SKRoundRect Shape(Corners corner, SKRect place)
    {
        var (width, height) = (place.Width, place.Height);
        var across = Math.Max(corner.TopLeft + corner.TopRight, corner.BottomLeft + corner.BottomRight);
        var down = Math.Max(corner.TopLeft + corner.BottomLeft, corner.TopRight + corner.BottomRight);
        var share = Math.Min(1, Math.Min(width / Math.Max(1, across), height / Math.Max(1, down)));
        var shape = new SKRoundRect();
        shape.SetRectRadii(place, [Radius(corner.TopLeft), Radius(corner.TopRight), Radius(corner.BottomRight), Radius(corner.BottomLeft)]);
        return shape;

        SKPoint Radius(float corner) => new(corner * share, corner * share);
    }

    /// <summary>Whether it is nothing but one colour in a rectangle, which is faster than any picture.</summary>
    private static bool IsPlain(Look look) =>
        look is { Fill: null or { Stops.Count: 1 }, Glow: null, Shadows.Count: 0, InnerShadows.Count: 0 }
        && look is { Stripes.IsNone: true, Border.IsNone: true, Edge.IsNone: true, Light.IsNone: true }
        && look.Corner == default;

    private static void DrawPlain(SKCanvas canvas, SKRectI place, Color color)
    {
        using var paint = new SKPaint { Color = color };
        canvas.DrawRect(place, paint);
    }

    private static void DrawKept(SKCanvas canvas, Look look, SKRectI place, SKPaint paint, bool pressed)
    {
        var detail = Drawing.Detail;
        var margin = Margin(look, detail);
        var (width, height) = (place.Width + margin.Left + margin.Right, place.Height + margin.Top + margin.Bottom);
        if ((long)width * height > LargestKept)
        {
            canvas.SaveLayer(paint);
            canvas.Translate(place.Left, place.Top);
            canvas.Scale(detail);
            new BoxPainter(look, place.Width / detail, place.Height / detail, pressed).Draw(canvas);
            canvas.Restore();
            return;
        }
        var key = (look, place.Size, pressed, detail);
        var picture = width * height < Costly ? PictureCache.Get(key, Paint) : Workshop.Get(key, Paint);
        if (picture is not null)
            canvas.DrawImage(picture, place.Left - margin.Left, place.Top - margin.Top, SpritePainter.Smooth, paint);

        SKImage Paint()
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height));
            surface.Canvas.Translate(margin.Left, margin.Top);
            surface.Canvas.Scale(detail);
            new BoxPainter(look, place.Width / detail, place.Height / detail, pressed).Draw(surface.Canvas);
            return surface.Snapshot();
        }
    }

    /// <summary>How many pixels shadows and edge stand out on each side.</summary>
    private static (int Left, int Top, int Right, int Bottom) Margin(Look look, float detail)
    {
        var (left, top, right, bottom) = (0f, 0f, 0f, look.Edge.Width);
        foreach (var shadow in look.Shadows)
        {
            // Beyond this a blur can't be seen.
            var reach = shadow.Blur * 1.25f + shadow.Spread;
            (left, right) = (Math.Max(left, reach - shadow.X), Math.Max(right, reach + shadow.X));
            (top, bottom) = (Math.Max(top, reach - shadow.Y), Math.Max(bottom, reach + shadow.Y));
        }
        return (Whole(left), Whole(top), Whole(right), Whole(bottom));

        int Whole(float units) => (int)MathF.Ceiling(units * detail);
    }

    /// <summary>From the back to the front; the canvas has its zero at the box's upper left corner, y down.</summary>
    private void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, IsDither = width * height > ShowsSteps };
        if (look.Shadows.Count > 0 || edge > 0)
            DrawBelow(canvas, paint);
        Fill(canvas, paint, look.Fill);
        if (!look.Stripes.IsNone)
            Fill(canvas, paint, Stripes());
        Fill(canvas, paint, look.Glow);
        canvas.ClipRoundRect(shape, antialias: true);
        DrawInnerShadows(canvas, paint);
        DrawLine(canvas, paint, look.Light, Moved(0, look.Light.Width, 0));
        DrawLine(canvas, paint, look.Border, Moved(0, 0, -look.Border.Width));
    }

    private void DrawBelow(SKCanvas canvas, SKPaint paint)
    {
        canvas.Save();
        // Nothing of it shows through the box; a solid one covers the seam.
        using var hole = Moved(0, 0, look.Fill is { IsOpaque: true } ? -1 : 0);
        canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
        foreach (var shadow in look.Shadows.Reverse())
        {
            // A pressed box is nearer to its shadow.
            using var cast = Moved(shadow.X, shadow.Y - (look.Edge.Width - edge), shadow.Spread);
            using var blur = Blur(shadow);
            paint.Color = shadow.Color;
            paint.MaskFilter = blur;
            canvas.DrawRoundRect(cast, paint);
            paint.MaskFilter = null;
        }
        if (edge > 0 && look.Edge.Fill is { } fill)
        {
            using var shader = fill.ToShader(width, height + edge);
            paint.Color = SKColors.Black;
            paint.Shader = shader;
            using var lower = Moved(0, edge, 0);
            canvas.DrawRoundRect(lower, paint);
            // Round sides are as thick as straight ones.
            canvas.DrawRect(0, height / 2, width, edge, paint);
            paint.Shader = null;
        }
        canvas.Restore();
    }

    private void DrawInnerShadows(SKCanvas canvas, SKPaint paint)
    {
        foreach (var shadow in look.InnerShadows.Reverse())
        {
            using var hole = Moved(shadow.X, shadow.Y, -shadow.Spread);
            using var around = Moved(0, 0, shadow.Blur * 2 + Math.Abs(shadow.X) + Math.Abs(shadow.Y) + 2);
            using var blur = Blur(shadow);
            paint.Color = shadow.Color;
            paint.MaskFilter = blur;
            canvas.DrawRoundRectDifference(around, hole, paint);
            paint.MaskFilter = null;
        }
    }

    /// <summary>Fills what lies in the box and outside an inner shape.</summary>
    private void DrawLine(SKCanvas canvas, SKPaint paint, Stroke line, SKRoundRect inside)
    {
        if (line.IsNone)
            return;
        canvas.Save();
        canvas.ClipRoundRect(inside, SKClipOperation.Difference, antialias: true);
        Fill(canvas, paint, line.Fill);
        canvas.Restore();
    }

    private void Fill(SKCanvas canvas, SKPaint paint, Gradient? gradient)
    {
        if (gradient is { IsClear: false })
            Fill(canvas, paint, gradient.ToShader(width, height));
    }

    private void Fill(SKCanvas canvas, SKPaint paint, SKShader shader)
    {
        paint.Color = SKColors.Black;
        paint.Shader = shader;
        canvas.DrawRoundRect(shape, paint);
        paint.Shader = null;
        shader.Dispose();
    }

    private SKShader Stripes()
    {
        SKColor color = look.Stripes.Fill!.Stops[0].Color;
        return SKShader.CreateLinearGradient(SKPoint.Empty, new SKPoint(look.Stripes.Width * 2, 0),
            [color.WithAlpha(0), color.WithAlpha(0), color, color], [0, 0.5f, 0.5f, 1], SKShaderTileMode.Repeat);
    }

    private SKRoundRect Moved(float right, float down, float grown)
    {
        var moved = new SKRoundRect(shape);
        if (grown > 0)
            moved.Inflate(grown, grown);
        else if (grown < 0)
            moved.Deflate(-grown, -grown);
        moved.Offset(right, down);
        return moved;
    }

    private static SKMaskFilter? Blur(Shadow shadow) =>
        shadow.Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shadow.Blur / 2) : null;

    /// <summary>Where the look has its picture: as high as it says, or else at its own size or smaller.</summary>
    private static SKRectI Place(Sprite picture, Look look, SKRectI box)
    {
        var detail = Drawing.Detail;
        var (width, height) = (box.Width / detail, box.Height / detail);
        var share = look.PictureHeight is { } tall
            ? tall.Of(height) / picture.Size.Y
            : Math.Min(1, Math.Min(width / picture.Size.X, height / picture.Size.Y));
        var size = picture.Size * share * detail;
        var (x, y) = look.PictureMiddle;
        return SKRectI.Create(
            box.Left + (int)MathF.Round(x.Of(width) * detail - size.X / 2),
            box.Top + (int)MathF.Round(y.Of(height) * detail - size.Y / 2),
            (int)MathF.Round(size.X),
            (int)MathF.Round(size.Y));
    }
}
