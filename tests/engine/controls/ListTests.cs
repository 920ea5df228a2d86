/*
 * Checks the recycling list inside a scroll view: which rows live, where they stand, and what
 * reloads and presses do. List wires the callbacks for count, size and row to this class, so a
 * test changes the data through count and then calls Reload. Every tenth row is a header of 40 and
 * the others are 100, with gaps of 10, and the expected indices and offsets follow from that. The
 * test's Row class records its activations in Hooks.
 */
using System.Numerics;

namespace Engine.Tests;

public class ListTests : Stage
{
    /// <summary>
    /// Static, because the list makes the rows and they have no reference to the test. The
    /// constructor empties it for each test.
    /// </summary>
    private static readonly List<string> Hooks = [];
    private readonly SceneObject template = Template("row", 100), header = Template("header", 40);
    private int count = 10_000, asked;

    public ListTests() => Hooks.Clear();

    private sealed class Row : ListRow
    {
        protected override void OnActivated() => Hooks.Add($"+{Index}");
        protected override void OnDeactivated() => Hooks.Add($"-{Index}");
    }

    private static SceneObject Template(string name, float size)
    {
        var template = new SceneObject(name, null, template: true);
        // Templates are square, so the same size holds for lists that run sideways.
        template.Rect.SizeDelta = new Vector2(size);
        return template;
    }

    private (RecyclingList List, ScrollView View) Filled(int rows)
    {
        count = rows;
        var list = List();
        list.Reload();
        return (list, list.Object.Get<ScrollView>()!);
    }

    private RecyclingList List(SceneObject? parent = null, bool horizontal = false)
    {
        var node = Node("list", parent, width: 480, height: 480);
        var view = node.Add<ScrollView>();
        (view.Horizontal, view.Vertical) = (horizontal, !horizontal);
        var list = node.Add<RecyclingList>();
        list.Gap = 10;
        list.Count = () => count;
        list.SizeOf = index =>
        {
            // Counts the questions for sizes, to show that scrolling asks none.
            asked++;
            return TemplateOf(index).Rect.SizeDelta.Y;
        };
        list.RowFor = index => list.Take<Row>(TemplateOf(index));
        return list;
    }

    /// <summary>
    /// The kinds repeat every ten rows, so inserting ten in front leaves each old row its kind and
    /// size.
    /// </summary>
    private SceneObject TemplateOf(int index) => index % 10 == 0 ? header : template;

    private static int[] Shown(RecyclingList list) => [.. list.Rows.Select(static row => row.Index)];

    [Fact]
    public void Only_visible_rows_live_and_are_used_again_for_their_kind()
    {
        var list = List();
        list.Reload();
        // The header ends at 40 and rows 1 to 4 fill 50 to 480, just the height of the view. Row 5
        // would begin at 490.
        Assert.Equal([0, 1, 2, 3, 4], Shown(list));
        Assert.Equal(4, list.LastVisible);
        // Each row brings its gap with it, except that there is none after the last.
        Assert.Equal(9000 * 110 + 1000 * 50 - 10, list.ContentSize);
        asked = 0;

        var view = list.Object.Get<ScrollView>()!;
        var lasts = new List<int>();
        // The rows must be up to date before Scrolled is told, so the last value seen by the
        // handler is compared with what is shown.
        list.Scrolled += (_, _, _) => lasts.Add(list.LastVisible);
        Drag(Vector2.Zero, new Vector2(0, 210), 2);
        Release();
        Assert.Equal(Shown(list)[^1], lasts[^1]);
        Frames(100);
        // Jumps through the whole list from end to start, so rows of both kinds are given back and
        // taken many times. Position 0 is the end.
        for (var i = 0; i <= 100; i++)
            view.Position = new Vector2(0, i / 100f);
        view.Position = Vector2.Zero;
        Assert.Equal(9999, list.LastVisible);
        Assert.Equal([9995, 9996, 9997, 9998, 9999], Shown(list));
        Assert.Equal(0, asked);
        var rows = view.Content.Object.Children;
        // Five rows are in use, and the few others wait inactive for their next turn. A larger
        // count would mean rows are made anew instead of used again.
        Assert.InRange(rows.Count, 6, 8);
        Assert.Equal(5, rows.Count(static row => row.Active));
        Assert.All(list.Rows, row => Assert.Equal(row.Index % 10 == 0 ? "header" : "row", row.Kind));

        var last = list.Rows.Last().Rect;
        // The viewport is 480 high and measured from its middle, so the last row must end at -240.
        Assert.Equal(-240, view.Viewport.FromWorld(last.ToWorld(last.Own.Min)).Y, 0.2f);
    }

    /// <summary>
    /// Growing from 100 to 120 rows keeps the offset and the row objects, yet each shown row is
    /// deactivated and activated again so that it can fill itself anew. With 20 rows the old offset
    /// lies past the end, and the list stops at row 19. With none the size is 0, without a gap
    /// taken off.
    /// </summary>
    [Fact]
    public void A_reload_runs_the_rows_hooks_and_keeps_the_place_if_wished()
    {
        var (list, view) = Filled(100);
        view.Position = Vector2.Zero;
        var offset = view.Measure().Offset;
        Hooks.Clear();
        var rows = list.Rows.ToArray();
        count = 120;
        list.Reload(keepPosition: true);
        Assert.Equal(offset, view.Measure().Offset);
        Assert.Equal(rows, list.Rows);
        Assert.Contains("-99", Hooks);
        Assert.Equal("+99", Hooks[^1]);
        count = 20;
        list.Reload(keepPosition: true);
        Assert.Equal(19, list.LastVisible);
        list.Reload();
        Assert.True(view.AtStart);
        count = 0;
        list.Reload();
        Assert.Equal((-1, 0f, 0), (list.LastVisible, list.ContentSize, list.Rows.Count()));
    }

    [Fact]
    public void Rows_that_come_before_those_in_view_move_nothing_and_throw_nothing()
    {
        var (list, view) = Filled(100);

        // Whoever is at the start sees what is new.
        count += 10;
        list.Reload(keepPosition: true, newBefore: 10);
        Assert.True(view.AtStart);

        // A finger that rests on the list is no fling.
        Drag(Vector2.Zero, new Vector2(0, 210), 2);
        // Resting lets the speed die away, so the release doesn't throw the list and blur the
        // comparison.
        Frames(10);
        var row = Shown(list)[0];
        var offset = view.Measure().Offset.Y;
        count += 10;
        list.Reload(keepPosition: true, newBefore: 10);
        Release();
        Frames(10);
        Assert.Equal(row + 10, Shown(list)[0]);
        // Ten new rows are nine of 110 and one header of 50, gaps included. The offset grows by
        // these 1040, so the same rows stay in view.
        Assert.Equal(offset + 9 * 110 + 50, view.Measure().Offset.Y, 0.2f);

        // At the end the list becomes shorter by what has gone.
        view.Position = Vector2.Zero;
        count -= 10;
        list.Reload(keepPosition: true, newBefore: -10);
        Assert.Equal(count - 1, list.LastVisible);
        Assert.True(view.AtEnd);
    }

    [Fact]
    public void A_press_counts_for_what_the_row_showed_when_it_began()
    {
        template.Add<Button>();
        template.Add<Text>();
        var matches = new List<string> { "a", "b", "c", "d", "e", "f", "g", "h" };
        var clicked = new List<string>();
        var list = List();
        list.Count = () => matches.Count;
        list.SizeOf = static _ => 100;
        // The button's handlers are cleared first because the row may have served another index,
        // and its old handler would count a click twice. The handler reads the text at the moment
        // of the click.
        list.RowFor = index =>
        {
            var row = list.Take<Row>(template);
            var text = row.Object.Get<Text>()!;
            text.Value = matches[index];
            var button = row.Object.Get<Button>()!;
            button.ClearClicks();
            button.Clicked += () => clicked.Add(text.Value);
            return row;
        };
        list.Reload();

        // Nothing has changed, another one stands there, and back at the top all are as before.
        HoldWhile(() => list.Reload());
        HoldWhile(() => Change(() => matches.Insert(0, "new")));
        HoldWhile(() => Change(() => matches.RemoveAt(0)));
        Assert.Equal(["b"], clicked);

        // What is held moves in the data, and stays under the finger.
        Drag(Vector2.Zero, new Vector2(0, 60), 2);
        Release();
        Frames(100);
        var under = Pointer.HitAll(At(0, 100))[0].Get<Text>()!.Value;
        HoldWhile(() => Change(() => matches.Insert(0, "newer"), newBefore: 1));
        Assert.Equal(["b", under], clicked);

        void Change(Action change, int newBefore = 0)
        {
            change();
            list.Reload(keepPosition: true, newBefore);
        }

        void HoldWhile(Action reload)
        {
            Press(0, 100);
            reload();
            Frames();
            Release();
            Frames(30);
        }
    }

    [Fact]
    public void It_fills_before_its_page_shows_and_follows_its_size()
    {
        var page = Node("page", width: 500, height: 500);
        page.Active = false;
        var list = List(page);
        list.Reload();
        Assert.Equal(4, list.LastVisible);
        page.Active = true;
        list.Rect.SizeDelta = new Vector2(500, 1030);
        var told = 0;
        list.Scrolled += (_, _, _) => told++;
        Frames(2);
        // A height of 1030 ends exactly with row 9, which fills 930 to 1030. Scrolled is told once
        // for the change and not again in the second frame.
        Assert.Equal(9, Shown(list)[^1]);
        Assert.Equal(1, told);
    }

    /// <summary>
    /// Row 2 gives null and is passed over silently, row 3 throws and is reported. Both keep their
    /// room, so row 4 still begins at 380.
    /// </summary>
    [Fact]
    public void It_runs_sideways_too_and_passes_over_rows_that_cannot_be_made()
    {
        var list = List(horizontal: true);
        var make = list.RowFor!;
        list.RowFor = index => index == 2 ? null : index == 3 ? throw new InvalidOperationException("broken") : make(index);
        list.Reload();
        Assert.Equal([0, 1, 4], Shown(list));
        Assert.Single(Errors);
        // A row's position is its middle, so half its length is taken off to get its edge: 50 for
        // a row, 20 for a header.
        Assert.Equal([0, 50, 380], list.Rows.Select(static row => row.Rect.LocalPosition.X - 50 + (row.Kind == "header" ? 30 : 0)));
    }
}
