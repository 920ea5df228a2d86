/*
 * Turns a look and an area into pixels in one of three ways, once the static Draw has put the
 * canvas's zero at the box's upper left corner with y down. A plain look becomes a single
 * rectangle, others are shown as a picture from PictureCache, and a box too large to keep is drawn
 * straight into a layer. The last two make a short-lived BoxPainter, whose private Draw paints
 * from back to front. The tint stays out of the kept picture and is applied as it is shown. A
 * picture named by the look is drawn after the box and isn't part of what is kept.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Draws boxes by their look. Each is drawn once for a size and then shown as a picture, since blurs and gradients cost most.</summary>
internal sealed class BoxPainter
{
    /// <summary>A larger box, in pixels, is not kept as a picture.</summary>
    private const float LargestKept = 8_000_000;

    private readonly Look look;
    private readonly SKRoundRect shape;
    private readonly float width, height, edge;

    private BoxPainter(Look look, float width, float height, bool pressed)
    {
        (this.look, this.width, this.height) = (look, width, height);
        // Margin still counts the look's edge for a pressed box, so its picture is as large as
        // that of the box at rest.
        edge = pressed ? 0 : look.Edge.Width;
        shape = Shape(look.Corner, width, height);
    }

    /// <summary>Draws the box over an area whose y goes up, with so many pixels to a unit.</summary>
    public static void Draw(SKCanvas canvas, Look look, Area own, Color tint, float detail, bool pressed = false)
    {
        if (own.Width <= 0 || own.Height <= 0 || tint.A <= 0)
            return;
        var before = canvas.Save();
        canvas.Translate(own.X, own.Top);
        canvas.Scale(1, -1);
        using var paint = new SKPaint { IsAntialias = true };
        // This paint tints the kept picture and the sprite; DrawPlain multiplies the tint into its
        // colour instead.
        SpritePainter.Tint(paint, tint);
        if (IsPlain(look))
            DrawPlain(canvas, look, own, tint);
        else
            DrawKept(canvas, look, own, paint, detail, pressed);
        if (look.Picture.Length > 0 && Assets.LoadSprite(look.Picture) is { } picture)
            SpritePainter.Draw(canvas, picture, Place(picture, look, own), paint, detail);
        canvas.RestoreToCount(before);
    }

    /// <summary>A rounded box whose corners leave each other room.</summary>
    public static SKRoundRect Shape(Corners corner, float width, float height)
    {
        // The tightest side sets one share for all corners, so they keep their proportions. With
        // four corners of 30 in a box of 100 by 40, the height gives 40 / 60, and each radius
        // becomes 20. The 1 in each Math.Max keeps square corners from dividing by zero.
        var share = Math.Min(1, Math.Min(
            Math.Min(width / Math.Max(1, corner.TopLeft + corner.TopRight), width / Math.Max(1, corner.BottomLeft + corner.BottomRight)),
            Math.Min(height / Math.Max(1, corner.TopLeft + corner.BottomLeft), height / Math.Max(1, corner.TopRight + corner.BottomRight))));
        var shape = new SKRoundRect();
        shape.SetRectRadii(new SKRect(0, 0, width, height), [Radius(corner.TopLeft), Radius(corner.TopRight), Radius(corner.BottomRight), Radius(corner.BottomLeft)]);
        return shape;

        SKPoint Radius(float corner) => new(corner * share, corner * share);
    }

    /// <summary>Whether it is nothing but one colour in a rectangle, which is faster than any picture.</summary>
    private static bool IsPlain(Look look) =>
        look is { Fill: null or { Stops.Count: 1 }, Glow: null, Stripes.IsNone: true, Border.IsNone: true, Edge.IsNone: true, Light.IsNone: true, Shadows.Count: 0, InnerShadows.Count: 0 }
        && look.Corner == default;

    private static void DrawPlain(SKCanvas canvas, Look look, Area own, Color tint)
    {
        if (look.Fill is null)
            return;
        using var paint = new SKPaint { IsAntialias = true, Color = look.Fill.Stops[0].Color * tint };
        canvas.DrawRect(0, 0, own.Width, own.Height, paint);
    }

    private static void DrawKept(SKCanvas canvas, Look look, Area own, SKPaint paint, float detail, bool pressed)
    {
        var margin = Margin(look);
        var size = new SKSizeI((int)MathF.Ceiling((own.Width + margin.Across) * detail), (int)MathF.Ceiling((own.Height + margin.Down) * detail));
        // Multiplied as floats, since the product of two large ints could overflow.
        if ((float)size.Width * size.Height > LargestKept)
        {
            // The layer lets the tint act on the finished box as a whole, as it does on a kept
            // picture. RestoreToCount in the static Draw closes it.
            canvas.SaveLayer(paint);
            new BoxPainter(look, own.Width, own.Height, pressed).Draw(canvas);
            return;
        }
        // The key must hold everything the picture depends on. Place and tint are left out, so
        // boxes that differ only in these share one picture.
        var picture = PictureCache.Get((look, own.Width, own.Height, pressed, detail), () =>
        {
            using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
            surface.Canvas.Scale(detail);
            surface.Canvas.Translate(margin.Left, margin.Top);
            new BoxPainter(look, own.Width, own.Height, pressed).Draw(surface.Canvas);
            return surface.Snapshot();
        });
        // The size is taken back from the whole pixels, so that none are stretched: 100.3 units at
        // a detail of 2 make 201 pixels, shown over 100.5 units. The margin is moved out to the
        // left and top, which puts the box itself at zero.
        canvas.DrawImage(picture, SKRect.Create(-margin.Left, -margin.Top, size.Width / detail, size.Height / detail), SpritePainter.Smooth, paint);
    }

    /// <summary>How far shadows and edge stand out on each side, in whole units.</summary>
    private static Edges Margin(Look look)
    {
        // Starting from zero keeps a shadow that is moved far to one side from making the opposite
        // margin negative. A blur of 8, a spread of 2 and a Y of 4 reach 12, which gives 8 above
        // and 16 below.
        var (left, top, right, bottom) = (0f, 0f, 0f, look.Edge.Width);
        foreach (var shadow in look.Shadows)
        {
            // Beyond this a blur can't be seen.
            var reach = shadow.Blur * 1.25f + shadow.Spread;
            (left, right) = (Math.Max(left, reach - shadow.X), Math.Max(right, reach + shadow.X));
            (top, bottom) = (Math.Max(top, reach - shadow.Y), Math.Max(bottom, reach + shadow.Y));
        }
        return new Edges(MathF.Ceiling(left), MathF.Ceiling(top), MathF.Ceiling(right), MathF.Ceiling(bottom));
    }

    /// <summary>From the back to the front; the canvas has its zero at the box's upper left corner, y down.</summary>
    private void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, IsDither = true };
        if (look.Shadows.Count > 0 || edge > 0)
            DrawBelow(canvas, paint);
        Fill(canvas, paint, look.Fill);
        if (!look.Stripes.IsNone)
            Fill(canvas, paint, Stripes());
        Fill(canvas, paint, look.Glow);
        // Must come after the fills and before what follows: inner shadows are drawn from a ring
        // that reaches beyond the box, and only this clip hides the rest.
        canvas.ClipRoundRect(shape, antialias: true);
        DrawInnerShadows(canvas, paint);
        // The shape moved down by the light's width leaves a sliver uncovered along the upper rim,
        // and that is what gets filled.
        DrawLine(canvas, paint, look.Light, Moved(0, look.Light.Width, 0));
        // The shape shrunk by the border's width leaves a ring of that width, inside the box.
        DrawLine(canvas, paint, look.Border, Moved(0, 0, -look.Border.Width));
    }

    private void DrawBelow(SKCanvas canvas, SKPaint paint)
    {
        canvas.Save();
        // Nothing of it shows through the box; a solid one covers the seam.
        using var hole = Moved(0, 0, look.Fill is { IsOpaque: true } ? -1 : 0);
        canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
        // Drawn in reverse, so the first shadow of the look ends on top.
        foreach (var shadow in look.Shadows.Reverse())
        {
            // A pressed box is nearer to its shadow.
            using var cast = Moved(shadow.X, shadow.Y - (look.Edge.Width - edge), shadow.Spread);
            using var blur = Blur(shadow);
            (paint.Color, paint.MaskFilter) = (shadow.Color, blur);
            canvas.DrawRoundRect(cast, paint);
            paint.MaskFilter = null;
        }
        if (edge > 0 && look.Edge.Fill is { } fill)
        {
            // The gradient spans box and edge together, though only the part below the box is
            // seen.
            using var shader = fill.ToShader(width, height + edge);
            (paint.Color, paint.Shader) = (SKColors.Black, shader);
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
            // The outer rim lies far enough out that its own blur doesn't show in the box, and the
            // moved hole stays within it. A blur of 6 and a Y of 3 grow it by 12 + 3 + 2 = 17.
            using var around = Moved(0, 0, shadow.Blur * 2 + Math.Abs(shadow.X) + Math.Abs(shadow.Y) + 2);
            using var blur = Blur(shadow);
            (paint.Color, paint.MaskFilter) = (shadow.Color, blur);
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
        // The gradient is laid over the whole box, not over the line's width.
        Fill(canvas, paint, line.Fill);
        canvas.Restore();
    }

    private void Fill(SKCanvas canvas, SKPaint paint, Gradient? gradient)
    {
        if (gradient is { IsClear: false })
            Fill(canvas, paint, gradient.ToShader(width, height));
    }

    /// <summary>
    /// Takes over the shader and disposes it, so a caller must not use it again. Opaque black
    /// leaves the shader's colours and opacity as they are.
    /// </summary>
    private void Fill(SKCanvas canvas, SKPaint paint, SKShader shader)
    {
        (paint.Color, paint.Shader) = (SKColors.Black, shader);
        canvas.DrawRoundRect(shape, paint);
        paint.Shader = null;
        shader.Dispose();
    }

    private SKShader Stripes()
    {
        SKColor color = look.Stripes.Fill!.Stops[0].Color;
        // Two stops at 0.5 make a hard change. With a width of 10, units 0 to 10 are clear, 10 to
        // 20 coloured, and then it repeats.
        return SKShader.CreateLinearGradient(SKPoint.Empty, new SKPoint(look.Stripes.Width * 2, 0),
            [color.WithAlpha(0), color.WithAlpha(0), color, color], [0, 0.5f, 0.5f, 1], SKShaderTileMode.Repeat);
    }

    private SKRoundRect Moved(float right, float down, float grown)
    {
        // Works on a copy, as shape is used by all the steps; the caller owns the result.
        var moved = new SKRoundRect(shape);
        if (grown > 0)
            moved.Inflate(grown, grown);
        else if (grown < 0)
            moved.Deflate(-grown, -grown);
        moved.Offset(right, down);
        return moved;
    }

    /// <summary>
    /// Skia wants a sigma, here half the blur: 8 gives 4, and the 1.25 in Margin then reaches 2.5
    /// sigmas. Without a blur the null filter leaves a sharp rim.
    /// </summary>
    private static SKMaskFilter? Blur(Shadow shadow) => shadow.Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shadow.Blur / 2) : null;

    private static SKRect Place(Sprite picture, Look look, Area own)
    {
        // A set height may enlarge the picture; without one it is only shrunk to fit. A picture of
        // 200 by 100 in a box of 100 by 100 gets the share 0.5.
        var share = look.PictureHeight is { } height
            ? height.Of(own.Height) / picture.Size.Y
            : Math.Min(1, Math.Min(own.Width / picture.Size.X, own.Height / picture.Size.Y));
        var size = picture.Size * share;
        var (x, y) = look.PictureMiddle;
        return SKRect.Create(x.Of(own.Width) - size.X / 2, y.Of(own.Height) - size.Y / 2, size.X, size.Y);
    }
}
