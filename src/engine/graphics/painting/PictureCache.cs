using SkiaSharp;

namespace Engine;

/// <summary>Keeps what is costly to draw, as pictures: drawings, shadows, blurs. Those not used for longest go first.</summary>
internal static class PictureCache
{
    /// <summary>The pictures may hold as much memory as so many screens.</summary>
    private const int Screens = 10;

    private static readonly Dictionary<object, LinkedListNode<Entry>> Entries = [];
    private static readonly LinkedList<Entry> ByUse = [];
    private static long held;

    public static bool Has(object key) => Entries.ContainsKey(key);

    /// <summary>The picture under the key, drawn if it is not there. It stays valid until the frame is done.</summary>
    public static SKImage Get(object key, Func<SKImage> draw)
    {
        if (Entries.TryGetValue(key, out var node))
        {
            ByUse.Remove(node);
            ByUse.AddLast(node);
            return node.Value.Picture;
        }
        var picture = draw();
        Entries[key] = ByUse.AddLast(new Entry(key, picture));
        held += picture.Info.BytesSize64;
        return picture;
    }

    /// <summary>Lets go what is beyond the limit. Recorded drawings that show it keep their own hold on it.</summary>
    public static void Trim(SKSizeI screen)
    {
        var limit = Screens * 4L * Math.Max(screen.Width * screen.Height, 1_000_000);
        while (held > limit && ByUse.First is { } oldest)
        {
            ByUse.RemoveFirst();
            Entries.Remove(oldest.Value.Key);
            held -= oldest.Value.Picture.Info.BytesSize64;
            oldest.Value.Picture.Dispose();
        }
    }

    private sealed record Entry(object Key, SKImage Picture);
}
