using System.Numerics;

namespace Engine;

/// <summary>A rectangle by its lower-left corner and size.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Min => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    /// <summary>Whether the point lies inside or on the edge.</summary>
    public bool Contains(Vector2 point) => point.X >= X && point.X <= Right && point.Y >= Y && point.Y <= Top;

    /// <summary>The same with corners rounded by this radius.</summary>
    public bool Contains(Vector2 point, float corner)
    {
        corner = Math.Min(corner, Math.Min(Width, Height) / 2);
        var beyond = Vector2.Max(Vector2.Abs(point - Center) - Size / 2 + new Vector2(corner), Vector2.Zero);
        return Contains(point) && (beyond.X == 0 || beyond.Y == 0 || beyond.LengthSquared() <= corner * corner);
    }

    /// <summary>Whether the two share a point; touching ones do.</summary>
    public bool Meets(Area other) => X <= other.Right && other.X <= Right && Y <= other.Top && other.Y <= Top;

    /// <summary>The smallest rectangle around two corners.</summary>
    public static Area Between(Vector2 a, Vector2 b)
    {
        var min = Vector2.Min(a, b);
        var size = Vector2.Abs(a - b);
        return new Area(min.X, min.Y, size.X, size.Y);
    }
}
