/*
 * Shares the row's width among its children first and asks each height only at the width that came
 * out; measuring and placing both go through Widths, so they agree.
 */
using System.Numerics;

namespace Engine;

/// <summary>Places its children from left to right. One without a height of its own is as high as the row.</summary>
public sealed class Row : LayoutGroup
{
    public override float WishWidth => Padding.Across + Line.Total(Arranged().ConvertAll(Wishes.Width), Gap.X);

    public override float WishHeight(float width)
    {
        var children = Arranged();
        var widths = Widths(children, width);
        var highest = 0f;
        for (var i = 0; i < children.Count; i++)
            highest = Math.Max(highest, Wishes.Height(children[i], widths[i]));
        return highest + Padding.Down;
    }

    private protected override void Arrange(Vector2 size)
    {
        var children = Arranged();
        var widths = Widths(children, size.X);
        var inner = size - new Vector2(Padding.Across, Padding.Down);
        var shares = Align.Shares();
        // An overfull row starts at the left padding and runs out to the right. With 300 inside,
        // 200 used and a share of 0.5, it starts 50 further in.
        var left = Padding.Left + Math.Max(0, inner.X - Line.Total(widths, Gap.X)) * shares.X;
        for (var i = 0; i < children.Count; i++)
        {
            // A stretched child takes all of inner.Y, which leaves shares.Y nothing to move.
            var height = Wishes.HasHeight(children[i]) ? Wishes.Height(children[i], widths[i]) : inner.Y;
            children[i].Place(left, Padding.Top + (inner.Y - height) * shares.Y, widths[i], height);
            left += widths[i] + Gap.X;
        }
    }

    /// <summary>
    /// Line.Share overwrites the wishes and weights it is given, so each call builds new lists.
    /// </summary>
    private List<float> Widths(List<LayoutRect> children, float width) =>
        Line.Share(children.ConvertAll(Wishes.Width), children.ConvertAll(static child => Wishes.Grow(child).X),
            children.ConvertAll(static child => Wishes.Min(child).X), children.ConvertAll(static child => Wishes.Max(child).X),
            width - Padding.Across, Gap.X);
}
