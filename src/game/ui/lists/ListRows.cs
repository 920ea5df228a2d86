namespace Corvane.UI;

/// <summary>Gives long lists their rows.</summary>
public static class ListRows
{
    /// <summary>Has the list draw each entry with a row of this class, which is as high as its template unless a height is given.</summary>
    public static void Show<TRow, T>(this RecyclingList list, Func<IReadOnlyList<T>> entries, Action<TRow, T> show,
        Func<T, float>? heightOf = null) where TRow : ListRow, new() =>
        list.Show(PagePaths.Of(typeof(TRow)), entries, show, heightOf);

    /// <summary>The same for a template with another name.</summary>
    public static void Show<TRow, T>(this RecyclingList list, string path, Func<IReadOnlyList<T>> entries, Action<TRow, T> show,
        Func<T, float>? heightOf = null)
        where TRow : ListRow, new()
    {
        var template = list.Template(path);
        list.Count = () => entries().Count;
        list.SizeOf = index => heightOf?.Invoke(entries()[index]) ?? template?.Rect.Size.Y ?? 0;
        list.RowFor = index => list.Row<TRow>(template, row => show(row, entries()[index]));
    }

    /// <summary>
    /// How many entries have come above those that the reader sees, for <see cref="RecyclingList.Reload"/>. If these have gone, the
    /// nearest ones above them tell; none if all have.
    /// </summary>
    public static int? NewBefore<T>(this RecyclingList list, List<T> shown, List<T> entries, Func<T, object?> idOf)
    {
        var inView = list.Rows.Select(static row => row.Index).ToList();
        var above = Enumerable.Range(0, inView.FirstOrDefault()).Reverse();
        foreach (var index in inView.Concat(above))
        {
            var place = entries.FindIndex(entry => idOf(entry) is { } id && id.Equals(idOf(shown[index])));
            if (place >= 0)
                return place - index;
        }
        return null;
    }

    /// <summary>A row's template, kept for as long as the list lives; none if it can't be loaded.</summary>
    public static SceneObject? Template(this RecyclingList list, string path) =>
        ResourcesManagerUtility.LoadAssetSync<SceneObject>(path, list, null)?.mLoadAssetInstance;

    /// <summary>A filled row of the template, for lists whose rows are of several kinds.</summary>
    public static TRow? Row<TRow>(this RecyclingList list, SceneObject? template, Action<TRow> show) where TRow : ListRow, new()
    {
        if (template is null)
            return null;
        var row = list.Take<TRow>(template);
        show(row);
        return row;
    }
}
