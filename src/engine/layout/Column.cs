/*
 * Stacks children downward, settling each width before its height, because the wished height
 * depends on the width. WishWidth and WishHeight report what the children want plus padding;
 * Arrange then shares out the real height and places them. WishHeight and Arrange both measure
 * through WishedHeights, so the same width gives the same wishes.
 */
using System.Numerics;

namespace Engine;

/// <summary>Places its children from top to bottom. One without a width of its own is as wide as the column.</summary>
public sealed class Column : LayoutGroup
{
    public override float WishWidth
    {
        get
        {
            var widest = 0f;
            foreach (var child in Arranged())
                widest = Math.Max(widest, Wishes.Width(child));
            return widest + Padding.Across;
        }
    }

    public override float WishHeight(float width) => Padding.Down + Line.Total(WishedHeights(Arranged(), width - Padding.Across), Gap.Y);

    private protected override void Arrange(Vector2 size)
    {
        var children = Arranged();
        var inner = size - new Vector2(Padding.Across, Padding.Down);
        var heights = Line.Share(WishedHeights(children, inner.X), children.ConvertAll(static child => Wishes.Grow(child).Y),
            children.ConvertAll(static child => Wishes.Min(child).Y), children.ConvertAll(static child => Wishes.Max(child).Y),
            inner.Y, Gap.Y);
        var shares = Align.Shares();
        // Overflow counts as no free space, so the children then start at the top padding whatever
        // Align says.
        var top = Padding.Top + Math.Max(0, inner.Y - Line.Total(heights, Gap.Y)) * shares.Y;
        for (var i = 0; i < children.Count; i++)
        {
            var width = ChildWidth(children[i], inner.X);
            // The offset goes negative for a child wider than the inside: 140 in 100, centred,
            // starts 20 left of the padding.
            children[i].Place(Padding.Left + (inner.X - width) * shares.X, top, width, heights[i]);
            top += heights[i] + Gap.Y;
        }
    }

    private static List<float> WishedHeights(List<LayoutRect> children, float width) =>
        children.ConvertAll(child => Wishes.Height(child, ChildWidth(child, width)));

    private static float ChildWidth(LayoutRect child, float width) =>
        Wishes.HasWidth(child) ? Wishes.Width(child) : Math.Min(width, Wishes.Max(child).X);
}
