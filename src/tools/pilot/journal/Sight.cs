using Corvane.UI;
using Engine;

namespace Tools;

/// <summary>Tells whether a person can read something, or whether another window, a video or a picture lies in front.</summary>
internal static class Sight
{
    /// <summary>What lets less than this through hides what is behind it.</summary>
    private const float Opaque = 0.9f;

    /// <summary>Whether any number on the node can be read, or, if it has none, any word.</summary>
    public static bool IsClear(SceneObject node)
    {
        var texts = node.Below<Text>(withInactive: false).Where(static text => text.Enabled && text.Value.Length > 0).ToList();
        var numbers = texts.FindAll(static text => Nodes.Plain(text.Value).Any(char.IsDigit));
        return texts.Count == 0 || (numbers.Count > 0 ? numbers : texts).Exists(static text => CoverOf(text.Object) is null);
    }

    /// <summary>What hides the middle of an object. Within one page all is laid out so that it can be read.</summary>
    public static SceneObject? CoverOf(SceneObject thing)
    {
        var middle = Nodes.OnScreen(thing).Center;
        var place = PathOf(thing);
        return Pointer.HitAll(middle).FirstOrDefault(front =>
            PageOf(front) != PageOf(thing) && PathOf(front).AsSpan().SequenceCompareTo(place) > 0 && IsOpaque(front));
    }

    /// <summary>The page, the window or the phone's screen that it stands in.</summary>
    private static SceneObject PageOf(SceneObject thing) => thing.Parent is { } parent && parent != UIPageManager.mUIPopWindow
        && parent != UIPageManager.mUIChangePage ? PageOf(parent) : thing;

    private static bool IsOpaque(SceneObject front)
    {
        if (front.Get<Graphic>() is not { Enabled: true } graphic || graphic is HitArea or NoDrawingRayCast)
            return false;
        var alpha = graphic.Color.A;
        for (SceneObject? at = front; at is not null; at = at.Parent)
            alpha *= at.Get<CanvasGroup>()?.Alpha ?? 1;
        return alpha >= Opaque;
    }

    /// <summary>Its place in the drawing order.</summary>
    private static int[] PathOf(SceneObject thing)
    {
        var path = new List<int>();
        for (SceneObject? at = thing; at is not null; at = at.Parent)
            path.Insert(0, at.Parent is null ? Scene.Roots.TakeWhile(root => root != at).Count() : at.SiblingIndex);
        return [.. path];
    }
}
