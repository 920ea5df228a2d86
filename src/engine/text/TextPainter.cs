/*
 * Draws a laid-out text in passes that share the letter blobs of placed.Lines.Inks, each put at
 * the start of its line; what changes between passes is the paint, and for shadows the offset.
 * Draw is the way in and leaves the canvas state as it found it. With mesh effects the last pass
 * goes to TextMesh, which calls back the DrawLetters that takes a ready paint.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Draws the letters of a text: shadows first, then the edge, then the letters in their colours.</summary>
internal static class TextPainter
{
    /// <summary>The canvas has its zero at the upper left corner of the text's space, y down.</summary>
    public static void Draw(SKCanvas canvas, Text text, PlacedText placed)
    {
        var edge = text.ShownEdge;
        var color = text.Color;
        var before = canvas.Save();
        if (color.A < 1 && (text.Shadows.Count > 0 || !edge.IsNone))
        {
            // A fading text fades as one picture, so that its edge does not show through the letters.
            using var fade = new SKPaint { Color = Color.White.WithAlpha(color.A) };
            canvas.SaveLayer(fade);
            // The layer already carries the opacity; left in the colour too, 0.5 would come out as
            // 0.25.
            color = color.WithAlpha(1);
        }
        // The last shadow is drawn first, so the first in the list ends up on top.
        foreach (var shadow in text.Shadows.Reverse())
            DrawShadow(canvas, placed, shadow, edge.IsNone ? 0 : edge.Width);
        if (!edge.IsNone)
            DrawEdge(canvas, placed, edge);
        if (text.HasMeshEffects)
            TextMesh.Draw(canvas, text, placed, color);
        else
            DrawLetters(canvas, text, placed, color);
        canvas.RestoreToCount(before);
    }

    /// <summary>All letters in one paint.</summary>
    public static void DrawLetters(SKCanvas canvas, PlacedText placed, SKPaint paint)
    {
        foreach (var ink in placed.Lines.Inks)
            canvas.DrawText(ink.Letters, placed.Start(ink.Line).X, placed.Start(ink.Line).Y, paint);
    }

    private static void DrawLetters(SKCanvas canvas, Text text, PlacedText placed, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var ink in placed.Lines.Inks)
        {
            var start = placed.Start(ink.Line);
            var own = text.ColorOf(ink.Style);
            if (own is null && text.Fill is { } fill)
            {
                // The gradient gives the colour, the paint just the opacity. The text's colour
                // tints by multiplying, its alpha taken out because the paint has it already;
                // white would change nothing and needs no filter.
                paint.Color = Color.White.WithAlpha(color.A);
                paint.Shader = Shader(fill, placed, ink.Line);
                paint.ColorFilter = color.WithAlpha(1) == Color.White
                    ? null
                    : SKColorFilter.CreateBlendMode(color.WithAlpha(1), SKBlendMode.Modulate);
            }
            else
            {
                paint.Color = own is { } tagged ? tagged.WithAlpha(tagged.A * color.A) : color;
                // One paint serves all inks, so a gradient left from the ink before must go.
                paint.Shader = null;
                paint.ColorFilter = null;
            }
            canvas.DrawText(ink.Letters, start.X, start.Y, paint);
            if (ink.Style.Link > 0)
                Underline(canvas, placed, ink, paint);
        }
    }

    private static void Underline(SKCanvas canvas, PlacedText placed, TextLines.Ink ink, SKPaint paint)
    {
        var size = ink.Style.Size;
        var foot = placed.Start(ink.Line).Y;
        // A link may run over several lines, so its stretch is cut to this one. At size 40 the bar
        // starts 4.4 below the baseline and is 2 thick; under size 20 it stays 1.
        foreach (var area in placed.Areas(Math.Max(ink.Style.Start, ink.Line.Start), Math.Min(ink.Style.End, ink.Line.End)))
            canvas.DrawRect(area.Left, foot + size * 0.11f, area.Width, Math.Max(1, size * 0.05f), paint);
    }

    private static void DrawShadow(SKCanvas canvas, PlacedText placed, Shadow shadow, float edge)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = shadow.Color };
        if (shadow.Blur > 0)
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shadow.Blur / 2);
        // The shadow is cast by letters and edge together: width 2 and spread 1 grow it by 3 on
        // each side. A sum of zero or less leaves plain letters.
        if (edge + shadow.Spread > 0)
            Widen(paint, edge + shadow.Spread, SKPaintStyle.StrokeAndFill);
        canvas.Save();
        canvas.Translate(shadow.X, shadow.Y);
        DrawLetters(canvas, placed, paint);
        canvas.Restore();
    }

    private static void DrawEdge(SKCanvas canvas, PlacedText placed, Stroke edge)
    {
        using var paint = new SKPaint { IsAntialias = true };
        Widen(paint, edge.Width, SKPaintStyle.Stroke);
        foreach (var ink in placed.Lines.Inks)
        {
            using var shader = Shader(edge.Fill!, placed, ink.Line);
            paint.Shader = shader;
            canvas.DrawText(ink.Letters, placed.Start(ink.Line).X, placed.Start(ink.Line).Y, paint);
        }
    }

    private static void Widen(SKPaint paint, float width, SKPaintStyle style)
    {
        paint.Style = style;
        // A stroke lies half inside the outline, so 3 outside takes 6.
        paint.StrokeWidth = width * 2;
        paint.StrokeJoin = SKStrokeJoin.Round;
    }

    /// <summary>A gradient over the height of a line.</summary>
    private static SKShader Shader(Gradient gradient, PlacedText placed, TextLine line)
    {
        var left = placed.Start(line).X;
        using var shader = gradient.ToShader(line.Width, line.Height);
        // The gradient is built from zero and shaders follow the canvas, not the letters'
        // position, so it is moved to the line's upper left corner.
        return shader.WithLocalMatrix(SKMatrix.CreateTranslation(left, placed.Top + line.Top));
    }
}
