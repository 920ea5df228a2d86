using System.Numerics;
using System.Text.RegularExpressions;
using Corvane.UI;
using Engine;

namespace Tools;

/// <summary>
/// Reads the screen for what a player would stumble over. What moves is only passing, so a mistake counts
/// when two looks find it in the same place.
/// </summary>
internal sealed partial class Proofreader
{
    /// <summary>By so many units letters may pass a side before anybody notices.</summary>
    private const float Slack = 3;

    private HashSet<(Component, string, Area)> before = [];

    /// <summary>The mistakes that the last look has found too, a line each.</summary>
    public List<string> Look()
    {
        var found = new HashSet<(Component Part, string Mistake, Area)>();
        foreach (var screen in Nodes.Screens)
            Read(screen, found, maySpill: false);
        var lasting = found.Intersect(before).Select(static mistake => $"{Place(mistake.Item1.Object)}: {mistake.Item2}").ToList();
        before = found;
        return lasting;
    }

    private static void Read(SceneObject node, HashSet<(Component, string, Area)> found, bool maySpill)
    {
        if (!node.Active || node.Get<CanvasGroup>() is { Alpha: < 0.1f } || node.Rect.Scale.X * node.Rect.Scale.Y == 0)
            return;
        maySpill |= node.Get<Spills>() is not null || node.Get<InputField>() is not null;
        foreach (var part in node.Components.Where(static part => part.Enabled))
        {
            if (MistakeOf(part, maySpill) is not { } mistake)
                continue;
            var area = Nodes.OnScreen(node);
            if (IsOnScreen(area))
                found.Add((part, mistake, area));
        }
        foreach (var child in node.Children)
            Read(child, found, maySpill);
    }

    private static string? MistakeOf(Component part, bool maySpill) => part switch
    {
        Text { Color.A: > 0.1f, Value.Length: > 0 } text =>
            text.Tags && Unfilled().Match(text.Value) is { Success: true } raw && !IsTyped(text) ? $"\"{raw.Value}\" stands on the screen."
            : !maySpill && Overflow(text) is { } box
                ? $"\"{Nodes.Plain(text.Value)}\" {box}. Give it room, shrink or wrap; <Spills/> says that it is meant."
            : null,
        Image { Sprite: null, NeedsSprite: false, Material: null, Color: { R: 1, G: 1, B: 1, A: 1 } } and not NetImage =>
            "it has no picture and shows as a white box.",
        RecyclingList list when list.Rect.Size is { X: < 1 } or { Y: < 1 } =>
            "the list has no height or no width, so nothing of it is seen.",
        Button { Interactable: true } button when CoverOf(button.Object) is { } cover =>
            $"{Nodes.PathOf(cover)} swallows the presses on its middle. Say touch=\"no\" there.",
        _ => null,
    };

    /// <summary>
    /// An ornament of the same template that lies over a button, such as the clear corner of a glow.
    /// Shades, and panels with buttons of their own, are meant to cover.
    /// </summary>
    private static SceneObject? CoverOf(SceneObject button)
    {
        var hits = Pointer.HitAll(Nodes.OnScreen(button).Center);
        return hits is [var front, ..] && front != button && hits.Contains(button) && !IsShade(button)
            && hits.TakeWhile(hit => hit != button).All(IsOrnament) ? front : null;

        bool IsOrnament(SceneObject hit) => hit.Above<Button>() is null && !IsShade(hit) && !hit.Below<Button>(withInactive: false).Any()
            && hit.Above<UGUIComponentReference>() == button.Above<UGUIComponentReference>();
    }

    private static bool IsShade(SceneObject node)
    {
        var area = Nodes.OnScreen(node);
        return area.Width * area.Height > Screen.Size.X * Screen.Size.Y / 2;
    }

    /// <summary>How a text fails to fit: into its own rectangle, the rows and columns around it, a mask, or the screen.</summary>
    private static string? Overflow(Text text)
    {
        var (letters, own) = (text.Letters, text.Rect.Own);
        var hangsOnPoint = own.Width == 0 && text.Object.Parent?.Get<LayoutGroup>() is null;
        if (!hangsOnPoint && (letters.Width > own.Width + Slack || (text.Wrap && letters.Height > own.Height + Slack)))
            return $"needs {letters.Width:0} × {letters.Height:0} and has {own.Width:0} × {own.Height:0}";

        var isArranged = true;
        for (var at = text.Object; at.Parent is { } outer; at = outer)
        {
            if (outer.Components.Any(static part => part is ScrollView
                || (part is IPointerTarget target && target.Handles.HasFlag(PointerAction.Drag))))
                return null;
            letters = Through(letters, at.Rect.ToParentMatrix());
            isArranged &= outer.Get<LayoutGroup>() is not null && at.Get<LayoutItem>() is not { Ignore: true };
            var box = outer.Rect.Own;
            var leavesSide = letters.X < box.X - Slack || letters.Right > box.Right + Slack;
            var isSeen = Meet(letters, box);
            if (isArranged && leavesSide)
                return $"leaves {outer.Name}";
            if (outer.Get<Mask>() is null && outer.Parent is not null)
                continue;
            if (!isSeen)
                return null;
            if (leavesSide || letters.Y < box.Y - Slack || letters.Top > box.Top + Slack)
                return $"is cut by {(outer.Parent is null ? "the screen" : outer.Name)}";
        }
        return null;
    }

    /// <summary>The node, and the template that it comes from.</summary>
    private static string Place(SceneObject node) =>
        node.Above<UGUIComponentReference>() is { } template ? $"{Nodes.PathOf(node)} in {template.Name}" : Nodes.PathOf(node);

    private static bool IsTyped(Text text) => text.Object.Above<InputField>()?.Label == text;

    private static bool IsOnScreen(Area area) => Meet(area, new Area(0, 0, Screen.Size.X, Screen.Size.Y));

    private static bool Meet(Area one, Area other) =>
        one.X <= other.Right && other.X <= one.Right && one.Y <= other.Top && other.Y <= one.Top;

    private static Area Through(Area area, Matrix3x2 matrix)
    {
        var (one, other) = (Vector2.Transform(area.Min, matrix), Vector2.Transform(area.Min + area.Size, matrix));
        return Area.Between(Vector2.Min(one, other), Vector2.Max(one, other));
    }

    [GeneratedRegex(@"(?<![\w.])@[A-Za-z]\w+(?![\w.])|\{\d+(:[^}]*)?\}")]
    private static partial Regex Unfilled();
}
