using SkiaSharp;

namespace Engine;

/// <summary>
/// The areas in which the screen differs from what was last drawn. Each is noted in the pixels of the picture being recorded, and led
/// outward with it. A mark is the <see cref="Count"/> from before a picture was begun: the areas behind it are that picture's.
/// </summary>
internal static class Damage
{
    /// <summary>Pixels by which soft edges may reach beyond an area.</summary>
    private const int Rim = 2;

    private static readonly List<SKRect> Areas = [];
    private static bool isWhole;

    public static int Count => Areas.Count;

    /// <summary>Nobody knows what differs.</summary>
    public static void Everywhere()
    {
        isWhole = true;
        Areas.Clear();
    }

    /// <summary>These parts of the picture that is being recorded differ.</summary>
    public static void Add(List<SKRect> parts) => Areas.AddRange(parts);

    /// <summary>Something is new or has moved: where it was and where it is stand for all that differs inside it.</summary>
    public static void Replace(int mark, SKRect before, SKRect now)
    {
        Areas.RemoveRange(mark, Areas.Count - mark);
        Areas.AddRange(before, now);
    }

    /// <summary>Leads the areas of a picture into the one that it stands in.</summary>
    public static void Lead(int mark, SKMatrix place)
    {
        for (var i = mark; i < Areas.Count; i++)
            Areas[i] = place.MapRect(Areas[i]);
    }

    /// <summary>What a mask cuts off does not show.</summary>
    public static void Cut(int mark, SKRect mask)
    {
        for (var i = mark; i < Areas.Count; i++)
            Areas[i] = SKRect.Intersect(Areas[i], mask);
    }

    /// <summary>The pixels of the screen that differ; from here on none do.</summary>
    public static SKRegion Take(SKRectI screen)
    {
        var region = new SKRegion(isWhole ? screen : SKRectI.Empty);
        foreach (var area in Areas)
            if (SKRect.Intersect(area, screen) is { Width: > 0, Height: > 0 } seen)
                region.Op(SKRectI.Inflate(SKRectI.Round(seen), Rim, Rim), SKRegionOperation.Union);
        isWhole = false;
        Areas.Clear();
        return region;
    }
}
