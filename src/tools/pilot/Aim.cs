using System.Numerics;
using Engine;

namespace Tools;

/// <summary>Finds the point of a node where a person would press it.</summary>
internal static class Aim
{
    public const PointerAction Tap = PointerAction.Down | PointerAction.Click;

    /// <summary>Where to press, from the middle outward, in shares of the node.</summary>
    private static readonly Vector2[] Tries = [.. new[] { 0.5f, 0.3f, 0.7f, 0.1f, 0.9f }
        .SelectMany(static y => new[] { 0.5f, 0.3f, 0.7f, 0.1f, 0.9f }.Select(x => new Vector2(x, y)))
        .OrderBy(static at => (at - new Vector2(0.5f)).LengthSquared())];

    /// <summary>A point where the node takes the action; one that is still on its way there is waited for.</summary>
    public static Vector2 At(Stage stage, string name, PointerAction action)
    {
        if (name.Split('@', ',') is ["", var x, var y] && int.TryParse(x, out var left) && int.TryParse(y, out var top))
            return new Vector2(left, Screen.Size.Y - top);
        if (stage.Await(() => Nodes.Find(name)) is null)
            throw new Fault($"There is no {name} on the screen.");
        AwaitRest(stage, name);
        var spot = stage.Await(() => Nodes.All(name).Select(node => SpotOf(node, action)).FirstOrDefault(static spot => spot is not null));
        return spot?.At ?? throw new Fault(Explain(Nodes.Find(name), name));
    }

    /// <summary>The name of a point where the node takes the action right now; none when it is out of reach.</summary>
    public static string? PointOf(SceneObject node, PointerAction action) =>
        SpotOf(node, action) is { At: var at } ? Written(at) : null;

    /// <summary>A point as scripts name it.</summary>
    public static string Written(Vector2 at) => $"@{at.X:0},{Screen.Size.Y - at.Y:0}";

    /// <summary>What takes the action at a point.</summary>
    public static SceneObject? TakerAt(Vector2 at, PointerAction action) =>
        Pointer.HitAll(at) is [var front, ..] ? HandlerOf(front, action) ?? front : null;

    /// <summary>Lets a node come to rest, since a touch on what glides only stops it; some nodes move for ever.</summary>
    private static void AwaitRest(Stage stage, string name)
    {
        Area? before = null;
        stage.Await(() =>
        {
            Area? now = Nodes.Find(name) is { } node ? Nodes.OnScreen(node) : null;
            var rests = now == before;
            before = now;
            return rests ? name : null;
        }, 3);
    }

    private static Spot? SpotOf(SceneObject node, PointerAction action)
    {
        var area = Nodes.OnScreen(node);
        var taker = HandlerOf(node, action);
        var isInside = taker != node && node.Below<IPointerTarget>(withInactive: false).Any(target => (target.Handles & action) != 0);
        foreach (var share in Tries)
        {
            var at = area.Min + area.Size * share;
            if (!IsOnScreen(at) || Pointer.HitAll(at) is not [var front, ..] || !Pointer.TakesPress(at))
                continue;
            if (isInside || taker is null ? (HandlerOf(front, action) ?? front).IsWithin(node) : HandlerOf(front, action) == taker)
                return new Spot(at);
        }
        return null;
    }

    /// <summary>The nearest object that answers to the action, this one first, then upward.</summary>
    private static SceneObject? HandlerOf(SceneObject from, PointerAction action)
    {
        for (SceneObject? at = from; at is not null; at = at.Parent)
            if (at.Components.Any(component => component is IPointerTarget target && component.Enabled && (target.Handles & action) != 0))
                return at;
        return null;
    }

    private static bool IsOnScreen(Vector2 at) => new Area(0, 0, Screen.Size.X, Screen.Size.Y).Contains(at);

    private static string Explain(SceneObject? node, string name)
    {
        if (node is null)
            return $"{name} has gone from the screen.";
        var middle = Nodes.OnScreen(node).Center;
        if (!IsOnScreen(middle))
            return $"{name} lies outside the screen.";
        return Pointer.HitAll(middle) is [var front, ..] && !front.IsWithin(node)
            ? $"{Nodes.PathOf(front)} lies in front of {name}."
            : $"{name} takes no press.";
    }

    private sealed record Spot(Vector2 At);
}
