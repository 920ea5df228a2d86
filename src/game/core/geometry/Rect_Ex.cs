/*
 * Computes new Area values and leaves the operands as they are, so a caller has to use the result.
 * Except for MinusRect, the subtracting methods negate their argument and call the adding one, so
 * a change there reaches both.
 */
using System.Numerics;

namespace Corvane;

/// <summary>Sums and differences of rectangles.</summary>
public static class Rect_Ex
{
    /// <summary>
    /// Adds position and size field by field, which is not a union: (1, 2, 3, 4) and (10, 20, 30,
    /// 40) give (11, 22, 33, 44).
    /// </summary>
    public static Area AddRect(this Area a, Area b) => new(a.X + b.X, a.Y + b.Y, a.Width + b.Width, a.Height + b.Height);
    /// <summary>
    /// Nothing is clamped here: a width of 3 minus one of 5 passes -2 on.
    /// </summary>
    public static Area MinusRect(this Area a, Area b) => new(a.X - b.X, a.Y - b.Y, a.Width - b.Width, a.Height - b.Height);
    public static Area AddRectX(this Area a, float x) => a with { X = a.X + x };
    public static Area MinusRectX(this Area a, float x) => a.AddRectX(-x);
    public static Area AddRectY(this Area a, float y) => a with { Y = a.Y + y };
    public static Area MinusRectY(this Area a, float y) => a.AddRectY(-y);
    /// <summary>
    /// X stays, so the rectangle grows from its left edge, not about its centre.
    /// </summary>
    public static Area AddRectWidth(this Area a, float width) => a with { Width = a.Width + width };
    public static Area MinusRectWidth(this Area a, float width) => a.AddRectWidth(-width);
    public static Area AddRectHeight(this Area a, float height) => a with { Height = a.Height + height };
    public static Area MinusRectHeight(this Area a, float height) => a.AddRectHeight(-height);
    public static Area AddRectOffset(this Area a, Vector2 offset) => a.AddRectX(offset.X).AddRectY(offset.Y);
    /// <summary>
    /// RelativeRect passes another's corner here: X 5 seen from X 2 becomes 3, with the size kept.
    /// </summary>
    public static Area MinusRectOffset(this Area a, Vector2 offset) => a.AddRectOffset(-offset);
    public static Area AddRectSize(this Area a, Vector2 size) => a.AddRectWidth(size.X).AddRectHeight(size.Y);
    public static Area MinusRectSize(this Area a, Vector2 size) => a.AddRectSize(-size);

    /// <summary>The rectangle seen from the lower left corner of another.</summary>
    public static Area RelativeRect(this Area a, Area b) => a.MinusRectOffset(b.Min);
}
