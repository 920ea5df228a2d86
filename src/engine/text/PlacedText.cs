using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Lines standing in a rectangle. Distances are measured from its upper left corner, y down, before the text is scaled to fit.
/// In the middle stand capitals and figures, not the lines with the room below them.
/// </summary>
internal readonly record struct PlacedText(TextLines Lines, Area Own, TextAlign Align, float Scale = 1)
{
    /// <summary>The room for the lines.</summary>
    public Vector2 Space => Own.Size / Scale;

    /// <summary>Whether capitals and figures stay inside the rectangle.</summary>
    public bool Fits => Lines.Width <= Space.X + 0.01f && Lines.InkHeight <= Space.Y + 0.01f;

    public float Top => ((int)Align / 3) switch
    {
        0 => 0,
        1 => (Space.Y - Lines.Lines[0].CapTop - Lines.Lines[^1].Baseline) / 2,
        _ => Space.Y - Lines.Height,
    };

    /// <summary>Leads a canvas from the object's own space into that of the lines.</summary>
    public void Enter(SKCanvas canvas)
    {
        canvas.Translate(Own.X, Own.Top);
        canvas.Scale(Scale, -Scale);
    }

    /// <summary>From the object's own space into that of the lines.</summary>
    public SKPoint FromOwn(Vector2 point) => new((point.X - Own.X) / Scale, (Own.Top - point.Y) / Scale);

    /// <summary>From the space of the lines into the object's own.</summary>
    public Vector2 ToOwn(float x, float y) => new(Own.X + x * Scale, Own.Top - y * Scale);

    /// <summary>The start of a line on its baseline.</summary>
    public SKPoint Start(TextLine line) => new((Space.X - line.Width) * ((int)Align % 3) / 2, Top + line.Baseline);

    /// <summary>The space of the characters from one to another, a rectangle a line.</summary>
    public IEnumerable<SKRect> Areas(int from, int to)
    {
        foreach (var line in Lines.Lines)
        {
            var (first, last) = (Math.Max(from, line.Start), Math.Min(to, line.End));
            if (first >= last)
                continue;
            var left = Start(line).X + Lines.Text.WidthOf(line.Start, first);
            yield return new SKRect(left, Top + line.Top, left + Lines.Text.WidthOf(first, last), Top + line.Top + line.Height);
        }
    }

    /// <summary>Where a cursor before the character stands; it has no width.</summary>
    public SKRect Cursor(int index)
    {
        var line = Lines.Lines.Last(line => line.Start <= index);
        var left = Start(line).X + Lines.Text.WidthOf(line.Start, index);
        return new SKRect(left, Top + line.Top, left, Top + line.Top + line.Height);
    }

    /// <summary>The place between two characters that is nearest to a point.</summary>
    public int IndexAt(SKPoint point)
    {
        var top = Top;
        var line = Lines.Lines.LastOrDefault(line => top + line.Top <= point.Y, Lines.Lines[0]);
        return Lines.Text.Nearest(line.Start, line.End, point.X - Start(line).X);
    }
}
