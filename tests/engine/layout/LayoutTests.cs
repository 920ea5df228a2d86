/*
 * Tests the sizes and positions that LayoutRect and the layout components work out. Sizes are read
 * straight after a change and without running a frame, so the layout has to bring itself up to
 * date when it is read. Child and Parent build small trees, and the expected numbers follow from
 * anchors, padding, gaps and shares. The last test has no fixed numbers: it compares a tree
 * changed at random with a copy of itself.
 */
using System.Numerics;

namespace Engine.Tests;

public class LayoutTests : World
{
    /// <summary>
    /// A size of zero stands for none given and leaves the object's default size.
    /// </summary>
    private static SceneObject Child(SceneObject parent, Vector2 size = default)
    {
        var child = new SceneObject("child", parent);
        if (size != default)
            child.Rect.SizeDelta = size;
        return child;
    }

    private static SceneObject Parent(float width, float height)
    {
        var parent = new SceneObject("parent");
        parent.Rect.SizeDelta = new Vector2(width, height);
        return parent;
    }

    [Fact]
    public void A_stretched_rectangle_follows_its_parent_and_its_offsets()
    {
        var parent = Parent(400, 200);
        var rect = Child(parent).Rect;
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        rect.OffsetMin = new Vector2(10, 20);
        rect.OffsetMax = new Vector2(-30, -40);
        // 400 - 10 - 30 = 360 and 200 - 20 - 40 = 140. The edges lie at -190 and 170 across and at
        // -80 and 60 along the height, so the middle is at -10 both ways.
        Assert.Equal(new Vector2(360, 140), rect.Size);
        Assert.Equal(new Vector2(-10, -10), rect.LocalPosition);
        parent.Rect.SizeDelta = new Vector2(500, 200);
        Assert.Equal(new Vector2(460, 140), rect.Size);
        // Takes the stretch into account: the size itself becomes 100, not 100 more than the
        // parent's width.
        rect.SetSize(Axis.Horizontal, 100);
        Assert.Equal(100, rect.Size.X, 0.001f);
    }

    [Fact]
    public void World_and_own_space_convert_through_turned_and_scaled_parents()
    {
        var parent = Parent(400, 200);
        parent.Rect.Position = new Vector2(100, 0);
        parent.Rect.Angle = 90;
        parent.Rect.Scale = new Vector2(2);
        var child = Child(parent, new Vector2(10, 10)).Rect;
        child.Position = new Vector2(50, 0);
        var world = child.WorldPosition;
        // The child's (50, 0) is doubled to (100, 0), turned to (0, 100) and moved to (100, 100).
        // A world unit is 100 layout units, which gives (1, 1).
        Assert.Equal(1, world.X, 0.001f);
        Assert.Equal(1, world.Y, 0.001f);
        Assert.Equal(3, child.FromWorld(child.ToWorld(new Vector2(3, 4))).X, 0.001f);
    }

    [Fact]
    public void A_row_shares_what_is_left_and_leaves_no_gap_for_the_hidden()
    {
        var parent = Parent(400, 100);
        var row = parent.Add<Row>();
        row.Padding = new Edges(10);
        row.Gap = new Vector2(20);
        row.Align = Align.Left;
        var first = Child(parent, new Vector2(80, 40));
        var hidden = Child(parent, new Vector2(80, 40));
        var last = Child(parent);
        last.Add<LayoutItem>().Grow = Vector2.One;
        hidden.Active = false;

        // Inside the padding 380 by 80 remain. The first takes 80 and one gap 20, which leaves
        // 280; the hidden child costs neither width nor a gap.
        Assert.Equal(new Vector2(280, 80), last.Rect.Size);
        Assert.Equal(new Vector2(80, 40), first.Rect.Size);
        Assert.Equal(0, first.Rect.LocalPosition.Y, 0.001f);
        hidden.Active = true;
        // Shown again, it takes 80 and another gap: 380 - 80 - 80 - 2 * 20 = 180.
        Assert.Equal(180, last.Rect.Size.X);
        last.Get<LayoutItem>()!.Max = new Vector2(50, -1);
        Assert.Equal(50, last.Rect.Size.X);
        hidden.Add<LayoutItem>().Grow = Vector2.One;
        // The last is held to 50, so what it can't take goes to the other that grows: 380 - 80 -
        // 50 - 2 * 20 = 210.
        Assert.Equal(210, hidden.Rect.Size.X);
    }

    [Fact]
    public void A_column_fits_its_content_at_once_and_so_does_what_it_stands_in()
    {
        var outer = Parent(400, 0);
        outer.Add<Column>().Gap = new Vector2(10);
        outer.Add<FitContent>().Height = true;
        var inner = Child(outer);
        inner.Add<Column>().Padding = new Edges(5);
        var item = Child(inner, new Vector2(100, 60));
        Child(outer, new Vector2(100, 30));
        // The inner column is 60 high plus twice its padding of 5, then come the gap and the
        // second child.
        Assert.Equal(70 + 10 + 30, outer.Rect.Size.Y);
        item.Rect.SizeDelta = new Vector2(100, 100);
        // The item's new height passes through both columns: 110 + 10 + 30. The fitted height is
        // also found in SizeDelta, not just in Size.
        Assert.Equal(150, outer.Rect.SizeDelta.Y);
        Assert.Equal(new Vector2(400, 110), inner.Rect.Size);
        Child(inner, new Vector2(10, 10));
        Assert.Equal(160, outer.Rect.Size.Y);

        inner.Add<FitContent>().Width = true;
        // Until now the outer column gave it 400. Fitting its own width makes that 100 + 2 * 5,
        // and a maximum goes before both.
        Assert.Equal(110, inner.Rect.Size.X);
        inner.Add<LayoutItem>().Max = new Vector2(80, -1);
        Assert.Equal(80, inner.Rect.Size.X);
    }

    [Fact]
    public void A_grid_breaks_into_rows()
    {
        var parent = Parent(330, 400);
        var grid = parent.Add<Grid>();
        grid.CellSize = new Vector2(100, 50);
        grid.Gap = new Vector2(10);
        var cells = Enumerable.Range(0, 4).Select(_ => Child(parent)).ToArray();
        // Three cells and two gaps need 320 of the 330, so the fourth starts the second row: x =
        // -165 + 50 and y = 200 - 50 - 10 - 25.
        Assert.Equal(new Vector2(-115, 115), cells[3].Rect.LocalPosition);
        grid.Columns = 2;
        grid.CellSize = new Vector2(0, 50);
        // A cell width of zero shares the row among the columns: (330 - 10) / 2.
        Assert.Equal(160, cells[0].Rect.Size.X);
    }

    [Fact]
    public void The_camera_leads_from_one_rectangle_to_another()
    {
        var root = new SceneObject("canvas");
        root.Add<Camera>();
        root.Add<Canvas>();
        Assert.Equal(new Vector2(750, 1334), root.Rect.Size);
        var target = Child(root, new Vector2(10, 10)).Rect;
        // Half the canvas to the left and down, so the middle of the target lies on the screen's
        // origin and screen and local coordinates agree.
        target.Position = new Vector2(-375, -667);
        Assert.Equal(Vector2.Zero, Camera.Main!.ToScreen(target.WorldPosition));
        Assert.True(Camera.Main.ToLocal(new Vector2(5, 7), target, out var local));
        Assert.InRange((local - new Vector2(5, 7)).Length(), 0, 0.01f);
        // Scaled to zero there is no way back from the screen to local space, so ToLocal has to
        // say so instead of giving a number.
        target.Scale = Vector2.Zero;
        Assert.False(Camera.Main.ToLocal(Vector2.Zero, target, out _));
        Screen.Size = new Vector2(750, 1000);
        Assert.Equal(1000, root.Rect.Size.Y);
    }

    [Fact]
    public void A_size_set_along_one_axis_leaves_the_other_to_the_group()
    {
        var column = new SceneObject("column");
        column.Add<Column>();
        column.Rect.SizeDelta = new Vector2(300, 500);
        var child = new SceneObject("child", column).Rect;

        child.SetSize(Axis.Vertical, 80);
        // The child's own height of 80 stays while the column goes on setting its width, which
        // follows from 300 to 400.
        column.Rect.SizeDelta = new Vector2(400, 500);
        Assert.Equal(new Vector2(400, 80), child.Size);
    }

    [Fact]
    public void Whatever_changes_in_whatever_order_the_sizes_are_those_of_a_fresh_copy()
    {
        // A fixed seed, so a failure comes back in the same round and step.
        var random = new Random(1);
        for (var round = 0; round < 100; round++)
        {
            var root = new SceneObject("root");
            root.Rect.SizeDelta = new Vector2(700, 900);
            root.Add<Column>();
            List<SceneObject> nodes = [root];
            for (var step = 0; step < 60; step++)
            {
                var node = nodes[random.Next(nodes.Count)];
                // Only the one picked is run, and its random numbers are drawn then. Changes to a
                // component the object doesn't have do nothing. The root stays active, as
                // otherwise there would be nothing to compare.
                Action[] changes =
                [
                    () => nodes.Add(new SceneObject("row", node).Add<Row>().Object),
                    () => nodes.Add(new SceneObject("column", node).Add<Column>().Object),
                    () => nodes.Add(new SceneObject("text", node).Add<Text>().Object),
                    () => node.Get<Text>()?.Value = string.Concat(Enumerable.Repeat("word ", random.Next(30))),
                    () => node.Get<Text>()?.Wrap = true,
                    () => node.Get<LayoutGroup>()?.Gap = new Vector2(random.Next(20)),
                    () => node.GetOrAdd<FitContent>().Height = true,
                    () => node.GetOrAdd<LayoutItem>().Grow = new Vector2(random.Next(2), random.Next(2)),
                    () => node.GetOrAdd<LayoutItem>().Preferred = new Vector2(-1, random.Next(200)),
                    () => node.Rect.SetSize(Axis.Horizontal, random.Next(400)),
                    () => node.Active = node == root || !node.Active,
                    () => node.SiblingIndex = 0,
                ];
                changes[random.Next(changes.Length)]();
                // Reading some size between the changes makes part of the layout be worked out
                // early. A later change that fails to renew it then shows as a difference at the
                // end.
                _ = nodes[random.Next(nodes.Count)].Rect.Size;
            }
            // The copy is made and measured first, so it is taken before the final reading can
            // bring the tree itself up to date.
            Assert.Equal(Sizes(root.Clone()), Sizes(root));
        }

        // Active rectangles in tree order, rounded to one decimal so that small float differences
        // don't count.
        static List<string> Sizes(SceneObject root) =>
            [.. root.Below<LayoutRect>(withInactive: false).Select(static rect => $"{rect.Object} {rect.Size:0.0}")];
    }
}
