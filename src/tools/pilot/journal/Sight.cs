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
        return texts.Count == 0 || (numbers.Count > 0 ? numbers : texts).Exists(static text => !IsHidden(text.Object));
    }

    /// <summary>Whether something hides the middle of an object. Within a part of a page all is laid out so that it can be read.</summary>
    private static bool IsHidden(SceneObject thing)
    {
        var before = Nodes.Fronts().TakeWhile(front => !thing.IsWithin(front)).ToList();
        var page = Nodes.Fronts().First(thing.IsWithin);
        before.AddRange(page.Children.Reverse().TakeWhile(part => !thing.IsWithin(part)));
        return Pointer.HitAll(Nodes.OnScreen(thing).Center).Any(hit => before.Exists(hit.IsWithin) && IsOpaque(hit));
    }

    private static bool IsOpaque(SceneObject front)
    {
        if (front.Get<Graphic>() is not { Enabled: true } graphic || graphic is HitArea or NoDrawingRayCast)
            return false;
        var alpha = graphic.Color.A;
        for (SceneObject? at = front; at is not null; at = at.Parent)
            alpha *= at.Get<CanvasGroup>()?.Alpha ?? 1;
        return alpha >= Opaque;
    }
}
