using System.Numerics;

namespace Engine;

/// <summary>Where a group puts what does not fill it.</summary>
public enum Align
{
    TopLeft, Top, TopRight,
    Left, Center, Right,
    BottomLeft, Bottom, BottomRight,
}

internal static class AlignShares
{
    /// <summary>Shares of the free space that stand left of and above the content.</summary>
    public static Vector2 Shares(this Align align) => new((int)align % 3 / 2f, (int)align / 3 / 2f);
}
