/*
 * Builds the body from the foot up to the band line, then a narrower strip between two corner
 * fans.
 */
namespace Corvane.UI;

public sealed class SimpleRoundedImage_OnlyTop : SimpleRoundedImage
{
    protected override void Build(Mesh mesh, Area own, float radius)
    {
        var left = own.X + radius;
        var right = own.Right - radius;
        // With Y 0, Top 40 and radius 10, the body ends at 30.
        var band = own.Top - radius;
        Add(mesh,
            [
                new(own.X, band), new(own.X, own.Y), new(left, own.Top), new(left, band),
                new(own.Right, own.Y), new(right, own.Top), new(right, band), new(own.Right, band),
            ],
            [0, 7, 1, 1, 7, 4, 3, 2, 5, 3, 5, 6]);
        AddCorner(mesh, 6, new(radius, radius));
        AddCorner(mesh, 3, new(-radius, radius));
    }
}
