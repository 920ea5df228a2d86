using Corvane.UI;
using Engine;

namespace Tools;

/// <summary>What can be read, seen and pressed on the current page and its windows, by the place where it stands.</summary>
internal static class Reading
{
    /// <summary>All that is to be read now.</summary>
    public static Dictionary<string, string> Take()
    {
        var said = new Dictionary<string, string>();
        if (UIPageManager.CurUIBaseChangePage?.transform is { Active: true } page)
            Read(page, page.Name, said);
        foreach (var window in UIPageManager.mUIPopWindow.Children.Where(static window => window.Active))
            Read(window, window.Name, said);
        return said;
    }

    /// <summary>Where a node stands: the names from its page on, with the number of a row or of one among several alike.</summary>
    public static string PlaceOf(SceneObject node)
    {
        var names = new List<string>();
        for (var at = node; at.Parent is { } parent && at != UIPageManager.mUIChangePage && at != UIPageManager.mUIPopWindow; at = parent)
            names.Insert(0, NameOf(at, parent));
        return string.Join('/', names);
    }

    /// <summary>The node that stands at a place.</summary>
    public static SceneObject? Find(string place)
    {
        var names = place.Split('/');
        // Beside pages and windows there are the top bar and the phone's own questions.
        var others = Nodes.Screens.SelectMany(static screen => screen.Children);
        SceneObject? at = UIPageManager.mUIChangePage.Children.Concat(UIPageManager.mUIPopWindow.Children).Concat(others)
            .FirstOrDefault(root => root.Active && NameOf(root, root.Parent!) == names[0]);
        foreach (var name in names.Skip(1))
            at = at?.Children.FirstOrDefault(child => child.Active && NameOf(child, at) == name);
        return at;
    }

    /// <summary>What only this row says of all that its list shows; nothing outside a list.</summary>
    public static HashSet<string> OwnWords(SceneObject node)
    {
        if (node.Above<ListRow>()?.Object is not { } row)
            return [];
        var others = Rows(row.Parent!).Where(other => other != row).SelectMany(Words);
        return [.. Words(row).Except(others)];
    }

    /// <summary>The same place in the row that says this now, since rows change their order; none if there is no such row.</summary>
    public static string? Follow(string place, HashSet<string> ownWords)
    {
        var start = place.LastIndexOf("/row ", StringComparison.Ordinal);
        if (start < 0 || ownWords.Count == 0)
            return place;
        var list = Find(place[..start]);
        var row = list is null ? null : Rows(list).FirstOrDefault(row => Words(row).Count(ownWords.Contains) * 2 >= ownWords.Count);
        var end = place.IndexOf('/', start + 1);
        return row is null ? null : $"{place[..start]}/{NameOf(row, list!)}{(end < 0 ? "" : place[end..])}";
    }

    private static IEnumerable<SceneObject> Rows(SceneObject list) =>
        list.Children.Where(static row => row.Active && row.Get<ListRow>() is not null);

    private static IEnumerable<string> Words(SceneObject node) =>
        node.Below<Text>(withInactive: false).Where(static text => text.Enabled && text.Value.Length > 0).Select(static text => text.Value);

    private static string NameOf(SceneObject node, SceneObject parent)
    {
        if (node.Get<ListRow>() is { } row)
            return $"row {row.Index + 1}";
        if (parent == UIPageManager.mUIChangePage || parent == UIPageManager.mUIPopWindow)
            return node.Name;
        var alike = parent.Children.Where(child => child.Active && child.Name == node.Name).ToList();
        return alike.Count == 1 ? node.Name : $"{node.Name}[{alike.IndexOf(node) + 1}]";
    }

    private static void Read(SceneObject node, string place, Dictionary<string, string> said)
    {
        if (!node.Active || node.Get<CanvasGroup>() is { Alpha: < 0.1f } || node.Rect.Scale.X * node.Rect.Scale.Y == 0 || OwnLife.Has(node))
            return;
        foreach (var part in node.Components)
            if (part.Enabled && Say(part) is { } words)
                said[$"{place} {part.GetType().Name}"] = words;
        foreach (var child in node.Children)
            if (child.Active)
                Read(child, $"{place}/{NameOf(child, node)}", said);
    }

    private static string? Say(Component part) => part switch
    {
        Text { Color.A: > 0.1f, Value.Length: > 0 } text => $"\"{Nodes.Plain(text.Value)}\"",
        Image { Color.A: > 0.1f } image => image.Sprite switch
        {
            null => image.NeedsSprite ? "no picture" : null,
            { Name.Length: > 0 } known => known.Name,
            { Texture: null } => null,
            var sprite => $"a picture of {sprite.Size.X:0} × {sprite.Size.Y:0}",
        },
        Button button => button.Interactable ? "can be pressed" : "can't be pressed",
        Toggle toggle => toggle.On ? "on" : "off",
        // What comes page by page may have grown at its top.
        RecyclingList list => list.RowCount < Pager.pageItemCount ? $"{list.RowCount} rows" : "rows for more than a page",
        _ => null,
    };
}
