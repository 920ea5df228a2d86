using System.Numerics;
using System.Text.RegularExpressions;
using Engine;

namespace Tools;

/// <summary>Finds nodes as a script names them: "Name", "Page/Panel/Name", "Name[2]" for the second of its kind.</summary>
internal static partial class Nodes
{
    /// <summary>The roots on which there is something to see.</summary>
    public static IEnumerable<SceneObject> Screens => Scene.Roots.Where(static root => root.Active && root.Get<Canvas>() is not null);

    /// <summary>All components of a kind that can be seen.</summary>
    public static IEnumerable<T> Shown<T>() where T : Component => Screens.SelectMany(static screen => screen.Below<T>(withInactive: false));

    /// <summary>How many objects the scene has, hidden ones too.</summary>
    public static int Count => Scene.All<LayoutRect>().Count();

    /// <summary>
    /// All visible nodes of the name; what stands in front comes first, and within one page the order is that of the tree.
    /// </summary>
    public static IEnumerable<SceneObject> All(string name)
    {
        var steps = name.Split('/').Select(static step => Step.Read(step)).ToArray();
        var found = Fronts().SelectMany(front => Match(Visible(front).Prepend(front), steps[0]));
        foreach (var step in steps.Skip(1))
            found = found.SelectMany(at => Match(at.Children.Where(static child => child.Active), step));
        return found.Distinct();
    }

    public static SceneObject? Find(string name) => All(name).FirstOrDefault();

    /// <summary>The pages and windows, front to back: what hangs three levels below the scene's roots or higher.</summary>
    public static IEnumerable<SceneObject> Fronts()
    {
        static IEnumerable<SceneObject> Layers(SceneObject at, int depth) => depth == 0 || at.Children.Count == 0
            ? [at]
            : at.Children.Reverse().Where(static child => child.Active).SelectMany(child => Layers(child, depth - 1)).Append(at);
        return Screens.Reverse().SelectMany(static root => Layers(root, 2));
    }

    /// <summary>The rectangle around a node on the screen, in its units.</summary>
    public static Area OnScreen(SceneObject node)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        node.Rect.GetWorldCorners(corners);
        var camera = Camera.Main;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in corners)
        {
            var at = camera?.ToScreen(corner) ?? corner;
            (min, max) = (Vector2.Min(min, at), Vector2.Max(max, at));
        }
        return Area.Between(min, max);
    }

    /// <summary>"Page/Panel/Name", as far as it takes to tell it from others at a glance.</summary>
    public static string PathOf(SceneObject node)
    {
        var names = new List<string>();
        for (SceneObject? at = node; at is not null && names.Count < 3; at = at.Parent)
            names.Insert(0, at.Name);
        return string.Join('/', names);
    }

    /// <summary>What can be read on a node and below, in tree order, with single blanks between the words.</summary>
    public static string TextOf(SceneObject node) =>
        Blanks().Replace(string.Join(' ', node.Below<Text>(withInactive: false).Where(static text => text.Enabled)
            .Select(static text => Plain(text.Value))), " ").Trim();

    /// <summary>A text without its colour and size tags.</summary>
    public static string Plain(string text) => Tags().Replace(text, "");

    private static IEnumerable<SceneObject> Visible(SceneObject at)
    {
        foreach (var child in at.Children)
            if (child.Active)
            {
                yield return child;
                foreach (var below in Visible(child))
                    yield return below;
            }
    }

    private static IEnumerable<SceneObject> Match(IEnumerable<SceneObject> among, Step step)
    {
        var named = among.Where(node => node.Name == step.Name);
        return step.Number > 0 ? named.Skip(step.Number - 1).Take(1) : named;
    }

    private readonly record struct Step(string Name, int Number)
    {
        public static Step Read(string text)
        {
            var match = Numbered().Match(text);
            return match.Success ? new(match.Groups[1].Value, int.Parse(match.Groups[2].Value)) : new(text, 0);
        }
    }

    [GeneratedRegex(@"^(.+)\[(\d+)\]$")]
    private static partial Regex Numbered();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();

    [GeneratedRegex("</?(color|size)[^>]*>")]
    private static partial Regex Tags();
}
