using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// What an input field shows in its label beside the letters: cursor, selection, the line under composed text, and how far it is scrolled.
/// </summary>
internal sealed class FieldView
{
    private const float CursorWidth = 2;

    /// <summary>Without a cursor the text stands at its beginning.</summary>
    public int? Cursor { get; set; }

    public bool IsCursorLit { get; set; }

    /// <summary>What an empty field shows in place of a text.</summary>
    public Text? Hint { get; set; }

    public (int From, int To) Selection { get; set; }
    public (int From, int To) Composed { get; set; }

    /// <summary>How far the lines are moved so that the cursor is seen and no room is wasted.</summary>
    public Vector2 Scroll { get; private set; }

    /// <summary>Where the cursor stands: in an empty field before the hint, not across it.</summary>
    public SKRect CursorIn(PlacedText placed)
    {
        var cursor = placed.Cursor(Cursor ?? 0);
        if (Hint.OrNull() is { Value.Length: > 0, Placed: var hint })
            cursor.Left = cursor.Right = Math.Max(0, hint.Start(hint.Lines.Lines[0]).X - 2 * CursorWidth);
        return cursor;
    }

    /// <summary>Brings the scrolling up to date with the text.</summary>
    public void Follow(PlacedText placed)
    {
        var lines = placed.Lines;
        var space = placed.Space;
        var left = lines.Lines.Min(line => placed.Start(line).X);
        var cursor = Cursor is { } index ? placed.Cursor(index) : new SKRect(left, placed.Top, left, placed.Top);
        Scroll = new Vector2(
            Along(Scroll.X, left, lines.Width + CursorWidth, cursor.Left, cursor.Left + CursorWidth, space.X),
            lines.Lines.Count == 1 ? 0 : Along(Scroll.Y, placed.Top, lines.Height, cursor.Top, cursor.Bottom, space.Y));
    }

    public void Draw(SKCanvas canvas, PlacedText placed, Color color, Action drawLetters)
    {
        Follow(placed);
        canvas.ClipRect(new SKRect(0, 0, placed.Space.X, placed.Space.Y));
        canvas.Translate(Scroll.X, Scroll.Y);
        using var paint = new SKPaint { Color = color.WithAlpha(color.A * 0.3f) };
        foreach (var area in placed.Areas(Selection.From, Selection.To))
            canvas.DrawRect(area, paint);
        drawLetters();
        paint.Color = color;
        foreach (var area in placed.Areas(Composed.From, Composed.To))
            canvas.DrawRect(new SKRect(area.Left, area.Bottom - 3, area.Right, area.Bottom - 1), paint);
        if (IsCursorLit && Cursor is not null)
        {
            var cursor = CursorIn(placed);
            canvas.DrawRect(new SKRect(cursor.Left, cursor.Top + 2, cursor.Left + CursorWidth, cursor.Bottom - 2), paint);
        }
    }

    /// <summary>The least change of the scrolling by which a stretch of the content is seen; content that fits is not scrolled.</summary>
    private static float Along(float scroll, float start, float length, float from, float to, float room)
    {
        if (length <= room)
            return 0;
        scroll = Math.Clamp(scroll, -from, Math.Max(-from, room - to));
        return Math.Clamp(scroll, room - length - start, -start);
    }
}
