using System.Numerics;

namespace Engine;

/// <summary>What a child of a group asks for: its layout item first, then its content, then the size it was given.</summary>
internal static class Wishes
{
    public static float Width(LayoutRect rect)
    {
        var wish = rect.Item is { Enabled: true } item && item.Preferred.X >= 0 ? item.Preferred.X : NaturalWidth(rect);
        return Hold(wish, Min(rect).X, Max(rect).X);
    }

    public static float Height(LayoutRect rect, float width)
    {
        var wish = rect.Item is { Enabled: true } item && item.Preferred.Y >= 0 ? item.Preferred.Y : NaturalHeight(rect, width);
        return Hold(wish, Min(rect).Y, Max(rect).Y);
    }

    public static Vector2 Min(LayoutRect rect) => rect.Item is { Enabled: true } item ? Vector2.Max(item.Min, Vector2.Zero) : Vector2.Zero;

    public static Vector2 Max(LayoutRect rect) => rect.Item is { Enabled: true, Max: var max }
        ? new Vector2(max.X < 0 ? float.MaxValue : max.X, max.Y < 0 ? float.MaxValue : max.Y)
        : new Vector2(float.MaxValue);

    public static Vector2 Grow(LayoutRect rect) =>
        rect.Item is { Enabled: true } item ? Vector2.Max(item.Grow, Vector2.Zero) : Vector2.Zero;

    /// <summary>Whether it has a width of its own, so that a column leaves it as wide as it is. One that grows fills the column.</summary>
    public static bool HasWidth(LayoutRect rect) =>
        !float.IsNaN(rect.OwnSize.X) || rect.Fit is { Width: true } || rect.Item is { Enabled: true, Preferred.X: >= 0, Grow.X: <= 0 };

    /// <summary>Whether it has a height of its own, so that a row leaves it as high as it is.</summary>
    public static bool HasHeight(LayoutRect rect) =>
        !float.IsNaN(rect.OwnSize.Y) || rect.Fit is { Height: true } || rect.Item is { Enabled: true, Preferred.Y: >= 0, Grow.Y: <= 0 };

    private static float NaturalWidth(LayoutRect rect) =>
        rect.Fit is { Enabled: true, Width: true } || float.IsNaN(rect.OwnSize.X) ? ContentWidth(rect) : rect.OwnSize.X;

    private static float NaturalHeight(LayoutRect rect, float width) =>
        rect.Fit is { Enabled: true, Height: true } || float.IsNaN(rect.OwnSize.Y) ? ContentHeight(rect, width) : rect.OwnSize.Y;

    /// <summary>The width of its content, held to its limits.</summary>
    public static float FitWidth(LayoutRect rect) => Hold(ContentWidth(rect), Min(rect).X, Max(rect).X);

    public static float FitHeight(LayoutRect rect, float width) => Hold(ContentHeight(rect, width), Min(rect).Y, Max(rect).Y);

    /// <summary>The width that the components of the object wish.</summary>
    public static float ContentWidth(LayoutRect rect)
    {
        var widest = 0f;
        foreach (var component in rect.Object.Components)
            if (component is IWishSize { WishWidth: var wish } && component.Enabled && wish > widest)
                widest = wish;
        return widest;
    }

    /// <summary>The height that the components of the object wish at this width.</summary>
    public static float ContentHeight(LayoutRect rect, float width)
    {
        var highest = 0f;
        foreach (var component in rect.Object.Components)
        {
            var wish = component is IWishSize wisher && component.Enabled ? wisher.WishHeight(width) : float.NaN;
            if (wish > highest)
                highest = wish;
        }
        return highest;
    }

    private static float Hold(float wish, float min, float max) => Math.Max(Math.Min(wish, max), min);
}
