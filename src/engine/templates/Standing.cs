/*
 * Works out a node's width and height and places it in one of two ways. Arrange is for a child
 * that its parent's group puts in line; Anchor is for every other node, also for one in a group
 * that has "at". Both may add FitContent or LayoutItem, and Apply then reads the remaining
 * attributes on top. The node's image and layout components, and the parent's group and scroll
 * view, must exist before, since the choices here depend on them.
 */
using System.Numerics;

namespace Engine;

/// <summary>Gives a node its size and its place, as a part of a row, column or grid or by itself.</summary>
internal static class Standing
{
    public static void Apply(Node node, Node? parent)
    {
        var (width, height) = ReadSize(node);
        var rect = node.Object.Rect;
        var isArranged = parent?.Object.Rect.Group is not null;
        if (isArranged && !node.Has("at"))
            Arrange(node, width, height);
        else
            Anchor(node, parent, width, height, isArranged);

        // Read after the placing, which adds its LayoutItem with Add: GetOrAdd finds that one
        // here, while the other order would leave two.
        node.Read("widest", text => node.Object.GetOrAdd<LayoutItem>().Max = new Vector2(LookValue.Number(text), -1));
        // Needs the SizeDelta that the placing has set, because Turn reckons with it.
        node.Read("pivot", text => Turn(rect, Values.Pair(text)));
        node.Read("scale", text => rect.Scale = Values.Pair(text));
        node.Read("angle", text => rect.Angle = LookValue.Number(text));
        node.Read("hidden", yes => node.Object.Active = !Values.Bool(yes));
        // "yes" clips with square corners, a number gives the corner. On a scroll it changes the
        // mask that is already there.
        node.Read("clip", text => node.Object.GetOrAdd<Mask>().Corner = text == "yes" ? 0 : LookValue.Number(text));
        node.Read("alpha", text => node.Object.Add<CanvasGroup>().Alpha = LookValue.Number(text));
    }

    private static (Extent Width, Extent Height) ReadSize(Node node)
    {
        var (width, height) = node.Tag.Word == "spacer" ? (new Extent(Share: 1), new Extent(Share: 1)) : default;
        // "size" sets both sides, then "width" or "height" replaces its own: a size of 100 by 40
        // with a width of 80 gives 80 by 40. The look's size is only the fallback.
        node.Read("size", text => (width, height) = Extent.ParseBoth(text));
        node.Read("width", text => width = Extent.Parse(text));
        node.Read("height", text => height = Extent.Parse(text));
        return (width.Or(Extent.From(node.Look.Size.X)), height.Or(Extent.From(node.Look.Size.Y)));
    }

    private static void Arrange(Node node, Extent width, Extent height)
    {
        var rect = node.Object.Rect;
        // A text with a box behind it is a badge: no broader than its letters.
        if (node.Tag.Word == "text" && node.Object.Get<Image>() is not null)
            (width, height) = (width.Or(new Extent(IsFit: true)), height.Or(new Extent(IsFit: true)));
        // A missing length is stored as 0, which a written 0 would be too; LeaveOpen is told which
        // sides are really missing.
        rect.SizeDelta = new Vector2(width.Length ?? 0, height.Length ?? 0);
        rect.LeaveOpen(width.Length is null, height.Length is null);
        Fit(rect, width.IsFit, height.IsFit);
        Share(rect, width, height);
    }

    private static void Anchor(Node node, Node? parent, Extent width, Extent height, bool isArranged)
    {
        // A start for nodes without "at". Inside a view that does not scroll vertically a child
        // hangs at the left, in any other at the top, so "along" must be read before the children
        // are placed. A written "at" replaces the whole start.
        var anchoring = new Anchoring(parent?.Tag.Word switch
        {
            "scroll" or "list" when parent.Object.Get<ScrollView>() is { Vertical: false } => "left top bottom",
            "scroll" or "list" => "top left right",
            null when !Elements.IsPage(node.Tag.Word) => "center", // an item is as large as its content
            _ => "",
        });
        node.Read("at", text => anchoring = new Anchoring(text));
        var (isWide, isHigh) = anchoring.Apply(node.Object.Rect, width, height);
        // The two flags name the sides that are to follow the content. Without content that can't
        // work, so a child is reported; a root is let through.
        if (HasContent(node))
            Fit(node.Object.Rect, isWide, isHigh);
        else if (parent is not null && (isWide || isHigh))
        {
            var length = isWide ? "width" : "height";
            node.Complain($"<{node.Tag.Word}> needs a {length}, since it has no content of its own to be as large as");
        }
        // The parent's group would otherwise put this node in line in spite of its "at".
        if (isArranged)
            node.Object.Add<LayoutItem>().Ignore = true;
        else if (parent is null)
            Share(node.Object.Rect, width, height);
    }

    /// <summary>Whether it knows by itself how large it is: by a text, a picture, or parts that it arranges.</summary>
    private static bool HasContent(Node node) => node.Tag.Word == "text" || node.Tag.Text.Length > 0
        || node.Object.Components.Any(static component => component is IWishSize wisher && !float.IsNaN(wisher.WishWidth));

    private static void Fit(LayoutRect rect, bool width, bool height)
    {
        // When neither side fits, no component is added.
        if (width || height)
        {
            rect.Object.GetOrAdd<FitContent>().Width = width;
            rect.Object.GetOrAdd<FitContent>().Height = height;
        }
    }

    /// <summary>A "*" takes nothing for itself but its share of what the others leave.</summary>
    private static void Share(LayoutRect rect, Extent width, Extent height)
    {
        if (width.Share == 0 && height.Share == 0)
            return;
        var item = rect.Object.Add<LayoutItem>();
        // A width share of 2 and no height share give Preferred (0, -1) and Grow (2, 0), so only
        // the shared side gives up its own size.
        item.Preferred = new Vector2(width.Share > 0 ? 0 : -1, height.Share > 0 ? 0 : -1);
        item.Grow = new Vector2(width.Share, height.Share);
    }

    /// <summary>Another pivot leaves the rectangle where it is.</summary>
    private static void Turn(LayoutRect rect, Vector2 pivot)
    {
        // With a size of 100 by 40, going from pivot (0.5, 0.5) to (0, 0.5) moves Position by
        // (-50, 0). It must be reckoned before Pivot is overwritten.
        var moved = (pivot - rect.Pivot) * rect.SizeDelta;
        rect.Pivot = pivot;
        rect.Position += moved;
    }
}
