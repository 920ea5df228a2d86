using System.Numerics;

namespace Engine;

/// <summary>A list of any length on a scroll view, of which only the visible rows live.</summary>
public sealed class RecyclingList : Component
{
    /// <summary>A row of which less than this shows is out of view.</summary>
    private const float Sliver = 0.5f;

    private readonly List<ListRow> used = [], free = [];
    private ScrollView? scroll;
    private ListRow? taken;
    private int building = -1;

    /// <summary>Where each row begins, and at last where one more would: one entry more than rows.</summary>
    private float[] starts = [0];

    /// <summary>How many rows the data has.</summary>
    public Func<int>? Count { get; set; }

    /// <summary>The height of a row by its index, or its width in a horizontal list; asked without a row.</summary>
    public Func<int, float>? SizeOf { get; set; }

    /// <summary>Makes the row of an index by <see cref="Take{T}"/> and fills it.</summary>
    public Func<int, ListRow?>? RowFor { get; set; }

    /// <summary>Between two rows.</summary>
    [Stored] public float Gap { get; set; }

    /// <summary>How many rows there were at the last reload.</summary>
    public int RowCount { get; private set; }

    /// <summary>The data index of the last row in view; -1 when empty.</summary>
    public int LastVisible => InView().Last;

    /// <summary>The length of all rows with their gaps.</summary>
    public float ContentSize => RowCount == 0 ? 0 : starts[RowCount] - Gap;

    /// <summary>The rows in use, in display order.</summary>
    public IEnumerable<ListRow> Rows => used;

    /// <summary>Gives the list, the scroll position and the offset from the start.</summary>
    public event Action<RecyclingList, Vector2, float>? Scrolled;

    /// <summary>The scroll view beside it, whose content is the list's to size and to fill.</summary>
    internal ScrollView Scroll => scroll ?? Bind();

    private bool IsHorizontal => scroll is { Horizontal: true, Vertical: false };

    /// <summary>Reads count, sizes and rows anew, from the start or at the offset kept.</summary>
    /// <param name="newBefore">
    /// So many rows have come before those in view, or gone below 0. Whoever is not at the start keeps what he sees before his eyes.
    /// </param>
    public void Reload(bool keepPosition = false, int newBefore = 0)
    {
        var before = ContentSize;
        var first = InView().First;
        var start = starts[first];
        var isAtStart = Scroll.AtStart;
        Measure();
        var moved = isAtStart ? 0 : starts[Math.Clamp(first + newBefore, 0, RowCount)] - start;
        foreach (var row in used)
        {
            row.Index += newBefore;
            PutAway(row);
        }
        used.Clear();
        Scroll.Content.SetSize(IsHorizontal ? Axis.Horizontal : Axis.Vertical, ContentSize);
        if (!keepPosition)
            Scroll.GoToStart();
        else if (ContentSize < before || moved != 0)
            Scroll.StayWithin(IsHorizontal ? new Vector2(moved, 0) : new Vector2(0, moved));
        ShowRows();
        // Rows that were used before stand in the tree as they were made, and not as they show.
        foreach (var row in used)
            row.Object.SiblingIndex = row.Place;
    }

    /// <summary>A used row of this template and class, or a new one; the one that showed the same index if there is one.</summary>
    public T Take<T>(SceneObject template) where T : ListRow, new()
    {
        free.RemoveAll(static row => !row.Alive());
        var row = (T?)(free.Find(row => row.Index == building && IsFor(row)) ?? free.Find(IsFor));
        if (row is null)
        {
            var copy = template.Clone(Scroll.Content.Object);
            row = copy.Get<T>() ?? copy.Add<T>();
            row.Template = template;
            row.Kind = template.Name;
        }
        free.Remove(row);
        row.InUse = true;
        row.Index = building;
        row.Object.Active = true;
        taken = row;
        return row;

        bool IsFor(ListRow row) => row is T && row.Template == template;
    }

    protected override void OnCreated() => _ = Scroll;

    private ScrollView Bind()
    {
        scroll = Object.GetOrAdd<ScrollView>();
        if (!scroll.Content.Alive())
        {
            scroll.Content = new SceneObject("Content", scroll.Viewport.Object).Rect;
            (scroll.Content.AnchorMin, scroll.Content.AnchorMax) = (Vector2.Zero, Vector2.One);
        }
        if (scroll.Content.Fit is { } fit)
            fit.Enabled = false;
        if (scroll.Content.Group is { } group)
            group.Enabled = false;
        scroll.HangContent(always: true);
        scroll.Scrolled += OnScrolled;
        return scroll;
    }

    private void OnScrolled(Vector2 position)
    {
        ShowRows();
        Scrolled?.Invoke(this, position, Offset(Scroll.Measure()));
    }

    private void Measure()
    {
        RowCount = Math.Max(0, Count?.Invoke() ?? 0);
        starts = new float[RowCount + 1];
        for (var i = 0; i < RowCount; i++)
            starts[i + 1] = starts[i] + (SizeOf?.Invoke(i) ?? 0) + Gap;
    }

    private float Offset(in ScrollView.Extent now) => IsHorizontal ? now.Offset.X : now.Offset.Y;

    /// <summary>The first and last row that show; both are found without a look at the others.</summary>
    private (int First, int Last) InView()
    {
        var now = Scroll.Measure();
        var from = Offset(now) + Sliver;
        var to = Offset(now) + (IsHorizontal ? now.View.X : now.View.Y) - Sliver;
        // A row ends where the next one begins, less the gap.
        var first = Math.Max(1, StartsBefore(from + Gap)) - 1;
        var last = Math.Min(RowCount, StartsBefore(to)) - 1;
        return first <= last ? (first, last) : (0, -1);
    }

    private int StartsBefore(float place)
    {
        var (low, high) = (0, starts.Length);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (starts[middle] < place)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }

    private void ShowRows()
    {
        var (first, last) = InView();
        for (var i = used.Count - 1; i >= 0; i--)
        {
            if (used[i].Index >= first && used[i].Index <= last && used[i].Alive())
                continue;
            PutAway(used[i]);
            used.RemoveAt(i);
        }
        var place = 0;
        for (var index = first; index <= last; index++)
        {
            if (place == used.Count || used[place].Index != index)
            {
                if (Build(index) is not { } row)
                    continue;
                Lay(row, index);
                KeepPress(row);
                used.Insert(place, row);
            }
            used[place].Place = place++;
        }
    }

    private ListRow? Build(int index)
    {
        building = index;
        taken = null;
        ListRow? row = null;
        try
        {
            row = RowFor?.Invoke(index);
        }
        catch (Exception error)
        {
            Log.Error($"Row {index} of {Name}: {error}");
        }
        building = -1;
        if (taken is not null && taken != row)
            PutAway(taken);
        if (row is not null)
            row.Index = index;
        return row;
    }

    private void Lay(ListRow row, int index)
    {
        var size = starts[index + 1] - starts[index] - Gap;
        var rect = row.Rect;
        if (IsHorizontal)
        {
            rect.AnchorMin = rect.AnchorMin with { X = 0 };
            rect.AnchorMax = rect.AnchorMax with { X = 0 };
            rect.SetSize(Axis.Horizontal, size);
            rect.Position = rect.Position with { X = starts[index] + size * rect.Pivot.X };
        }
        else
        {
            rect.AnchorMin = rect.AnchorMin with { Y = 1 };
            rect.AnchorMax = rect.AnchorMax with { Y = 1 };
            rect.SetSize(Axis.Vertical, size);
            rect.Position = rect.Position with { Y = -starts[index] - size * (1 - rect.Pivot.Y) };
        }
    }

    /// <summary>A press on a row counts as long as the row says what it said.</summary>
    private static void KeepPress(ListRow row)
    {
        if (row.PressedWords is { } words && IsPressed(row) && words != WordsOf(row))
            Finger.LetGo();
        row.PressedWords = null;
    }

    private static bool IsPressed(ListRow row) => Finger.Current?.Pressed.OrNull()?.Above<ListRow>() == row;

    private static string WordsOf(ListRow row) =>
        string.Join('\n', row.Object.Below<Text>(withInactive: false).Select(static text => text.Value));

    private void PutAway(ListRow row)
    {
        if (!row.Alive())
            return;
        if (IsPressed(row))
            row.PressedWords = WordsOf(row);
        row.InUse = false;
        row.Object.Active = false;
        free.Add(row);
    }
}
