using System.Numerics;

namespace Corvane;

public static class Physic_MathExpand
{
    /// <summary>Whether two rectangles overlap or touch.</summary>
    public static bool IsIntersect_Rect2Rect(Area rect1, Area rect2) => rect1.Meets(rect2);

    /// <summary>Whether a point lies in a rectangle or on its edge.</summary>
    public static bool IsIntersect_Rect2Point(Area rect1, Vector2 position) => rect1.Contains(position);
}
