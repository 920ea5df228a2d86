using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws boxes by their look. What lies below a box (shadows, edge) and on it (inner shadows, light, border) is drawn once into
/// small pictures whose middle stretches; only the fill between them depends on the box's size.
/// </summary>
internal sealed class BoxPainter
{
    private static readonly SKLatticeRectType[] AllButTheMiddle =
        [.. Enumerable.Range(0, 9).Select(static cell => cell == 4 ? SKLatticeRectType.Transparent : SKLatticeRectType.Default)];

    private readonly Look look;
    private readonly SKRoundRect shape;
    private readonly float width, height, sunk, detail;

    /// <summary>The canvas has its zero at the box's upper left corner, y down.</summary>
    private BoxPainter(Look look, float width, float height, bool pressed, float detail)
    {
        (this.look, this.width, this.height, this.detail) = (look, width, height, detail);
        sunk = pressed ? look.Edge.Width : 0;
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
        if (tint != Color.White)
            paint.ColorFilter = SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
        new BoxPainter(look, own.Width, own.Height, pressed, detail).Draw(canvas, paint);
        if (look.Picture.Length > 0 && Assets.LoadSprite(look.Picture) is { } picture)
            SpritePainter.Draw(canvas, picture, Fitted(picture, own), paint, detail);
        canvas.RestoreToCount(before);
    }

    /// <summary>A rounded box whose corners leave each other room.</summary>
    public static SKRoundRect Shape(Corners corner, float width, float height)
    {
        var share = Math.Min(1, Math.Min(
            Math.Min(width / Math.Max(1, corner.TopLeft + corner.TopRight), width / Math.Max(1, corner.BottomLeft + corner.BottomRight)),
            Math.Min(height / Math.Max(1, corner.TopLeft + corner.BottomLeft), height / Math.Max(1, corner.TopRight + corner.BottomRight))));
        var shape = new SKRoundRect();
        shape.SetRectRadii(new SKRect(0, 0, width, height), [Radius(corner.TopLeft), Radius(corner.TopRight), Radius(corner.BottomRight), Radius(corner.BottomLeft)]);
        return shape;

        SKPoint Radius(float corner) => new(corner * share, corner * share);
    }

    private void Draw(SKCanvas canvas, SKPaint paint)
    {
        if (look.Shadows.Count > 0 || !look.Edge.IsNone)
            DrawKept(canvas, paint, isBelow: true);
        Fill(canvas, paint, look.Fill);
        if (!look.Stripes.IsNone)
        {
            using var stripes = StripesShader();
            Fill(canvas, paint, stripes);
        }
        Fill(canvas, paint, look.Glow);
        if (look.InnerShadows.Count > 0 || !look.Light.IsNone || !look.Border.IsNone)
            DrawKept(canvas, paint, isBelow: false);
    }

    private void Fill(SKCanvas canvas, SKPaint paint, Gradient? gradient)
    {
        if (gradient is null || gradient.IsClear)
            return;
        using var shader = gradient.ToShader(width, height);
        Fill(canvas, paint, shader);
    }

    private void Fill(SKCanvas canvas, SKPaint paint, SKShader shader)
    {
        paint.Shader = shader;
        canvas.DrawRoundRect(shape, paint);
        paint.Shader = null;
    }

    private SKShader StripesShader()
    {
        var stripe = look.Stripes;
        SKColor color = stripe.Fill!.Stops[0].Color;
        return SKShader.CreateLinearGradient(SKPoint.Empty, new SKPoint(stripe.Width * 2, 0),
            [color.WithAlpha(0), color.WithAlpha(0), color, color], [0, 0.5f, 0.5f, 1], SKShaderTileMode.Repeat);
    }

    /// <summary>Draws what lies below or on the box from a kept picture, stretched where the box is larger.</summary>
    private void DrawKept(SKCanvas canvas, SKPaint paint, bool isBelow)
    {
        var margin = isBelow ? Margin() : 0;
        var reach = Reach() + margin;
        // A box that is large enough shares one picture with all others: only its middle is longer.
        var (across, down) = (Measure(width, reach), Measure(height, reach));
        var picture = PictureCache.Get((look, isBelow, across, down, sunk, detail), () =>
        {
            using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling((across.Length + 2 * margin) * detail), (int)MathF.Ceiling((down.Length + 2 * margin) * detail)));
            surface.Canvas.Scale(detail);
            surface.Canvas.Translate(margin, margin);
            var sample = new BoxPainter(look, across.Length, down.Length, sunk > 0, detail);
            if (isBelow)
                sample.DrawBelow(surface.Canvas);
            else
                sample.DrawOnTop(surface.Canvas);
            return surface.Snapshot();
        });

        canvas.Save();
        canvas.Translate(-margin, -margin);
        canvas.Scale(1 / detail);
        var place = SKRect.Create((across.Stretches ? width + 2 * margin : picture.Width / detail) * detail, (down.Stretches ? height + 2 * margin : picture.Height / detail) * detail);
        if (!across.Stretches && !down.Stretches)
        {
            canvas.DrawImage(picture, place, SpritePainter.Smooth, paint);
        }
        else
        {
            var (middle, center) = (picture.Width / 2, picture.Height / 2);
            var lattice = new SKLattice
            {
                XDivs = across.Stretches ? [middle, middle + 1] : [],
                YDivs = down.Stretches ? [center, center + 1] : [],
                RectTypes = across.Stretches && down.Stretches ? AllButTheMiddle : null,
            };
            canvas.DrawImageLattice(picture, lattice, place, SKFilterMode.Linear, paint);
        }
        canvas.Restore();
    }

    /// <summary>The side of the kept picture's box, and whether it is stretched to this length.</summary>
    private (float Length, bool Stretches) Measure(float length, float reach)
    {
        var shortest = MathF.Ceiling(2 * reach) + 4;
        return length > shortest && !HasGradients ? (shortest, true) : (length, false);
    }

    private bool HasGradients => look.Edge.Fill?.Stops.Count > 1 || look.Border.Fill?.Stops.Count > 1 || look.Light.Fill?.Stops.Count > 1;

    /// <summary>How far something below the box stands out.</summary>
    private float Margin()
    {
        var margin = look.Edge.Width;
        foreach (var shadow in look.Shadows)
            margin = Math.Max(margin, Spread(shadow));
        return MathF.Ceiling(margin) + 1;
    }

    /// <summary>How far from its sides a box looks different from its middle.</summary>
    private float Reach()
    {
        var reach = Math.Max(look.Edge.Width, Math.Max(look.Border.Width, look.Light.Width));
        foreach (var shadow in look.Shadows)
            reach = Math.Max(reach, Spread(shadow));
        foreach (var shadow in look.InnerShadows)
            reach = Math.Max(reach, Spread(shadow));
        var corners = shape.Radii;
        return reach + Math.Max(Math.Max(corners[0].X, corners[1].X), Math.Max(corners[2].X, corners[3].X));
    }

    private static float Spread(Shadow shadow) => shadow.Blur * 1.5f + Math.Abs(shadow.Spread) + Math.Max(Math.Abs(shadow.X), Math.Abs(shadow.Y));

    private void DrawBelow(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var shadow in look.Shadows.Reverse())
        {
            using var blur = Blur(shadow);
            (paint.Color, paint.MaskFilter) = (shadow.Color, blur);
            using var grown = Moved(shadow.X, shadow.Y - sunk, shadow.Spread);
            canvas.DrawRoundRect(grown, paint);
            paint.MaskFilter = null;
        }
        if (look.Edge.Width > sunk && look.Edge.Fill is { } fill)
        {
            using var shader = fill.ToShader(width, height + look.Edge.Width);
            paint.Color = SKColors.Black;
            paint.Shader = shader;
            using var lower = Moved(0, look.Edge.Width, 0);
            canvas.DrawRoundRect(lower, paint);
            // Round sides are as thick as straight ones.
            canvas.DrawRect(0, height / 2, width, look.Edge.Width, paint);
            paint.Shader = null;
        }
        // Nothing shows through the box; a solid one covers the seam.
        paint.BlendMode = SKBlendMode.Clear;
        using var hole = new SKRoundRect(shape);
        if (look.Fill is { IsOpaque: true })
            hole.Deflate(1, 1);
        canvas.DrawRoundRect(hole, paint);
    }

    private void DrawOnTop(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        canvas.ClipRoundRect(shape, antialias: true);
        foreach (var shadow in look.InnerShadows.Reverse())
        {
            using var blur = Blur(shadow);
            (paint.Color, paint.MaskFilter) = (shadow.Color, blur);
            using var hole = Moved(shadow.X, shadow.Y, -shadow.Spread);
            var far = Spread(shadow) + 2;
            using var around = new SKRoundRect(new SKRect(-far, -far, width + far, height + far));
            canvas.DrawRoundRectDifference(around, hole, paint);
            paint.MaskFilter = null;
        }
        DrawLine(canvas, paint, look.Light, Moved(0, look.Light.Width, 0));
        using var inside = new SKRoundRect(shape);
        inside.Deflate(look.Border.Width, look.Border.Width);
        DrawLine(canvas, paint, look.Border, inside);
    }

    /// <summary>Fills the box outside an inner shape.</summary>
    private void DrawLine(SKCanvas canvas, SKPaint paint, Stroke line, SKRoundRect inside)
    {
        if (line.IsNone)
            return;
        using var shader = line.Fill!.ToShader(width, height);
        canvas.Save();
        canvas.ClipRoundRect(inside, SKClipOperation.Difference, antialias: true);
        paint.Color = SKColors.Black;
        paint.Shader = shader;
        canvas.DrawRoundRect(shape, paint);
        canvas.Restore();
        paint.Shader = null;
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

    private static SKMaskFilter? Blur(Shadow shadow) => shadow.Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shadow.Blur / 2) : null;

    /// <summary>A picture stands in the middle, at its own size or smaller, in the canvas's space.</summary>
    private static SKRect Fitted(Sprite picture, Area own)
    {
        var share = Math.Min(1, Math.Min(own.Width / picture.Size.X, own.Height / picture.Size.Y));
        var size = picture.Size * share;
        return SKRect.Create((own.Width - size.X) / 2, (own.Height - size.Y) / 2, size.X, size.Y);
    }
}
