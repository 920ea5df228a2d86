/*
 * Checks the helpers that place rectangles over each other, scroll to an item, find objects by
 * name and cut texts to a width. The layout tests build small trees under one canvas with Node and
 * compare points through Round and Corner, because float arithmetic leaves tiny differences. Text
 * widths are given in multiples of a measured letter, so the expectations don't depend on the
 * font's actual measures.
 */
using System.Numerics;

namespace Game.Tests.Core;

public class LayoutHelperTests : AppWorld
{
    private readonly Canvas mCanvas;

    public LayoutHelperTests()
    {
        new SceneObject("Camera").Add<Camera>();
        mCanvas = new SceneObject("Canvas").Add<Canvas>();
    }

    [Fact]
    public void A_frame_is_laid_over_a_target_that_stands_elsewhere()
    {
        // The scale of 0.5 halves all that lies within: target stands at (100 + 20, 50 - 30) =
        // (120, 20) on the canvas and covers 40 by 15. Its pivot is the top left corner, so the
        // lowest point is (120, 20 - 15) = (120, 5). Seen from (100, 50) that is (20, -45).
        var place = Node("place", mCanvas.Rect, new(100, 50), new(400, 400));
        place.Scale = new(0.5f);
        var target = Node("target", place, new(40, -60), new(80, 30));
        target.Pivot = new(0, 1);
        var layer = Node("layer", mCanvas.Rect, new(-30, 20), new(750, 1334));
        var frame = Node("frame", layer, default, new(10, 10));

        frame.SetToTargetRectTransPos(layer, target, mCanvas, false, true);

        // The frame takes the target's own size, before any scaling, though the target covers only
        // half of it on the canvas.
        Assert.Equal(new Vector2(80, 30), frame.Size);
        Assert.Equal(Round(target.WorldPosition), Round(frame.WorldPosition));
        Assert.Equal((new Vector2(120, 5), new Vector2(40, 15)), Corner(target.GetCanvasRect(mCanvas)));
        Assert.Equal((new Vector2(20, -45), new Vector2(40, 15)),
            Corner(target.GetRelativeRect(Node("corner", mCanvas.Rect, new(100, 50), default), mCanvas)));
        Assert.True(target.IsIntersect(frame, mCanvas));
        Assert.False(target.IsIntersect(new Vector2(0, 500), frame, mCanvas));
        // A missing target must be tolerated; this call passes by not throwing.
        frame.SetToTargetRectTransPos(layer, null, mCanvas);
    }

    [Fact]
    public void A_scroll_view_brings_an_item_to_its_middle()
    {
        var view = Node("view", mCanvas.Rect, default, new(100, 200)).Object.Add<ScrollView>();
        view.Content = Node("content", view.Rect, default, new(100, 1000));
        // Starts at one end, so that the item can reach the middle only through the computed
        // position.
        view.Position = Vector2.One;
        var item = Node("item", view.Content, new(0, 100), new(100, 50));

        // The content is 800 higher than the view and the item lies 100 above its middle, so the
        // result has to turn a distance into a share of the scrollable range.
        view.Position = QelCommon.CenterPoint(view, item);

        Assert.Equal(Round(view.Rect.WorldPosition), Round(item.WorldPosition));
        Assert.Equal("content/item", item.Object.GetTransRelativePathToRoot(view.Object));
    }

    [Fact]
    public void Names_lead_to_the_first_object_of_a_tree()
    {
        var root = new SceneObject("RootOfNames");
        // The first part lies deeper and under an inactive parent, yet it wins over the direct
        // child made next: the search goes down each branch before the next one and doesn't skip
        // inactive objects.
        var first = new SceneObject("part", new SceneObject("a", root) { Active = false });
        new SceneObject("part", root);

        Assert.Equal("a/part", ComponentUtility.GetGameObjectNamePathMap(root)!["part"]);
        Assert.Same(first, QelCommon.getChildByName(root, "part"));
        Assert.Null(((SceneObject?)null).GetAddComponentEx<Image>());
        Assert.Equal("GetAddComponent  Fail,Target GameObject Is Null", Assert.Single(Errors));
    }

    [Fact]
    public void Texts_are_cut_to_rows_with_room_for_their_end()
    {
        var font = Font.Of(400);
        const int size = 100;
        var letter = font.Advance('a', size);
        var dots = QelCommon.CaculateContentLength(font, size, FontStyle.Normal, "...");
        var twelve = new string('a', 12);

        // Half a letter is added to each width to keep the expected count away from rounding at
        // the edge.
        Assert.Equal(twelve, Row(letter * 12.5f + dots));
        Assert.Equal("aaaa...", Row(letter * 4.5f + dots));
        // Twelve letters at seven a row fill two rows, 7 + 5, and the count tells the rows used.
        Assert.Equal((twelve, 2), Rows(7.5f, 2));
        Assert.Equal((twelve, 1), Rows(14.5f, 1));
        // Twelve letters would fit into 12.5, but this overload keeps room for the dots in the
        // last row and cuts all the same.
        Assert.EndsWith("a...", Rows(12.5f, 1).Item1);
        var (cut, rows) = Rows(4.5f, 2);
        Assert.EndsWith("a...", cut);
        // Letters and dots together may take no more than both rows offer, 2 * 4.5 = 9 letters.
        Assert.True(letter * (cut.Length - 3) + dots <= letter * 9);
        Assert.Equal(2, rows);

        var blank = QelCommon.CaculateContentLength2(font, size, " ");
        Assert.True(blank > 0);
        Assert.Equal("   ", QelCommon.GetTextStringOfLength(font, size, blank * 3.5f));
        var text = new SceneObject("Text").Add<Text>();
        text.FontSize = size;
        text.Wrap = true;
        // At 6.5 letters a row the eleven characters have to break at the blank, which makes two
        // rows.
        text.Rect.SizeDelta = new(letter * 6.5f, 10);
        Assert.True(QelCommon.AutoGetTextHeight(text, "aaaaa aaaaa").Height > 1.5f * size);

        string Row(float width) => QelCommon.TruncationText(font, size, FontStyle.Normal, twelve, width);
        (string, int) Rows(float letters, int most) =>
            (QelCommon.TruncationText(font, size, FontStyle.Normal, letter * letters, twelve, most, out var count, out _), count);
    }

    private static LayoutRect Node(string name, LayoutRect parent, Vector2 position, Vector2 size)
    {
        var rect = new SceneObject(name, parent.Object).Rect;
        rect.SizeDelta = size;
        rect.Position = position;
        return rect;
    }

    private static (Vector2, Vector2) Corner(Area area) => (Round(area.Min), Round(area.Size));

    private static Vector2 Round(Vector2 point) => new(MathF.Round(point.X, 3), MathF.Round(point.Y, 3));
}
