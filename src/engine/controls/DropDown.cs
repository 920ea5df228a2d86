using System.Numerics;

namespace Engine;

/// <summary>A field that opens a list of options over the page. A choice, a press elsewhere or Escape closes it.</summary>
public sealed class DropDown : Component, IPointerTarget
{
    /// <summary>So many options show at most; the half one tells that there are more.</summary>
    private const float MostShown = 7.5f;

    /// <summary>Between the list and the field, and the edge of the screen.</summary>
    private const float Distance = 10;

    private readonly List<string> options = [];
    private int index;
    private SceneObject? cover;

    /// <summary>Shows the chosen option.</summary>
    [Stored] public Text? Label { get; set; }

    /// <summary>The list that opens; its object is hidden while closed.</summary>
    [Stored] public RecyclingList? List { get; set; }

    /// <summary>The hidden pattern of an option, with a text.</summary>
    [Stored] public SceneObject? Item { get; set; }

    public IReadOnlyList<string> Options => options;

    /// <summary>The chosen option; 0 when there is none.</summary>
    public int Index
    {
        get => index;
        set
        {
            var within = Math.Clamp(value, 0, Math.Max(0, options.Count - 1));
            if (index == within)
                return;
            index = within;
            ShowChosen();
            Changed?.Invoke(index);
        }
    }

    /// <summary>Whether the list shows.</summary>
    public bool IsOpen => cover.Alive();

    /// <summary>Raised by touch and by code, when the index differs.</summary>
    public event Action<int>? Changed;

    public PointerAction Handles => PointerAction.Down | PointerAction.Click;

    public void Add(IEnumerable<string> options)
    {
        this.options.AddRange(options);
        ShowChosen();
    }

    /// <summary>Takes all options away and goes back to index 0, which raises nothing.</summary>
    public void Clear()
    {
        Close();
        options.Clear();
        index = 0;
        ShowChosen();
    }

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        if (action == PointerAction.Click)
            Open();
    }

    public void Open()
    {
        if (IsOpen || options.Count == 0)
            return;
        if (List.OrNull() is not { } list || Item.OrNull() is not { } item || Object.Above<Canvas>() is not { } canvas)
            return;
        // Above everything, so that no mask or later window cuts the list, and a press anywhere else lands on the cover.
        cover = new SceneObject("DropDownCover", canvas.Object);
        (cover.Rect.AnchorMin, cover.Rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        cover.Add<DropDownCover>().Owner = this;

        list.Count = () => options.Count;
        list.SizeOf = _ => item.Rect.Size.Y;
        list.RowFor = OptionRow;
        list.Object.SetParent(cover);
        list.Object.Active = true;
        list.Reload();
        Place(list.Rect, canvas.Rect);
        if (options.Count > 1)
            list.Scroll.Position = new Vector2(0, 1 - index / (options.Count - 1f));
    }

    public void Close()
    {
        if (cover.OrNull() is not { } open)
            return;
        cover = null;
        if (List.Alive())
        {
            List.Object.Active = false;
            List.Object.SetParent(Object);
        }
        open.Active = false;
        open.Destroy();
    }

    internal void Choose(int option)
    {
        Close();
        Index = option;
    }

    protected override void OnCreated()
    {
        if (List.Alive())
            List.Object.Active = false;
        if (Item.Alive())
            Item.Active = false;
        ShowChosen();
    }

    protected override void OnDeactivated() => Close();

    private void ShowChosen()
    {
        if (Label.Alive())
            Label.Value = index < options.Count ? options[index] : "";
    }

    private DropDownRow OptionRow(int option)
    {
        var row = List!.Take<DropDownRow>(Item!);
        row.Owner = this;
        if (row.Object.Below<Text>().FirstOrDefault() is { } text)
            text.Value = options[option];
        return row;
    }

    /// <summary>Puts the list below the field, or above it where there is more room.</summary>
    private void Place(LayoutRect list, LayoutRect canvas)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        Rect.GetWorldCorners(corners);
        var low = canvas.FromWorld(corners[0]);
        var high = canvas.FromWorld(corners[2]);
        var below = low.Y - canvas.Own.Y - 2 * Distance;
        var above = canvas.Own.Top - high.Y - 2 * Distance;
        var wanted = Math.Min(List!.ContentSize, Item!.Rect.Size.Y * MostShown);
        var opensDown = below >= wanted || below >= above;
        list.AnchorMin = new(0.5f);
        list.AnchorMax = new(0.5f);
        list.Pivot = new(0, opensDown ? 1 : 0);
        list.SizeDelta = new Vector2(high.X - low.X, Math.Min(wanted, opensDown ? below : above));
        list.LocalPosition = new Vector2(low.X, opensDown ? low.Y - Distance : high.Y + Distance);
    }
}
