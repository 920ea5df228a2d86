/*
 * Builds the body from the top edge down to the band line and a narrower strip below it, flanked
 * by two corner fans.
 */
namespace Corvane.UI;

public sealed class SimpleRoundedImage_OnlyBottom : SimpleRoundedImage
{
    protected override void Build(Mesh mesh, Area own, float radius)
    {
        var left = own.X + radius;
        var right = own.Right - radius;
        var band = own.Y + radius;
        Add(mesh,
            [
                new(own.X, own.Top), new(own.Right, own.Top), new(own.X, band), new(left, band),
                new(left, own.Y), new(right, band), new(right, own.Y), new(own.Right, band),
            ],
            [2, 0, 1, 2, 1, 7, 4, 3, 5, 4, 5, 6]);
        // 3 and 5 are the strip's upper ends, counted from an empty mesh.
        AddCorner(mesh, 3, new(-radius, -radius));
        AddCorner(mesh, 5, new(radius, -radius));
    }
}
