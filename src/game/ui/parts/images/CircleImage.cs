using System.Numerics;

namespace Corvane.UI;

/// <summary>Cuts its sprite to a disc, a part of one, or a ring, and takes touches only there.</summary>
public class CircleImage : BaseImage
{
    private readonly List<Vector2> innerVertices = [];
    private readonly List<Vector2> outterVertices = [];

    /// <summary>The share of the full turn that is drawn, anticlockwise from the right. Only 1 closes the shape.</summary>
    [Stored] public float fillPercent { get; set; } = 1;

    /// <summary>A disc; else a ring.</summary>
    [Stored] public bool fill { get; set; } = true;

    /// <summary>Of the ring.</summary>
    [Stored] public float thickness { get; set; } = 5;

    /// <summary>Straight pieces of a full turn.</summary>
    [Stored] public int segements { get; set; } = 20;

    public override bool IsRaycastLocationValid(Vector2 screenPoint, Camera? camera)
    {
        if (overrideSprite is null)
            return true;
        var local = Vector2.Zero;
        camera?.ToLocal(screenPoint, Rect, out local);
        return Contains(local, outterVertices, innerVertices);
    }

    protected override void BuildMesh(Mesh mesh)
    {
        mesh.Clear();
        innerVertices.Clear();
        outterVertices.Clear();
        var step = MathF.Tau / segements;
        var count = (int)(segements * fillPercent);
        var radius = Rect.Own.Width * Rect.Pivot.X;
        if (fill)
            Add(mesh, Vector2.Zero);
        for (var index = 0; index < count; index++)
        {
            var (sin, cos) = MathF.SinCos(index * step);
            var direction = new Vector2(cos, sin);
            if (!fill)
                Add(mesh, direction * (radius - thickness), innerVertices);
            Add(mesh, direction * radius, outterVertices);
        }
        var isClosed = fillPercent == 1;
        if (fill)
            AddDisc(mesh.Triangles, count, isClosed);
        else
            AddRing(mesh.Triangles, count, isClosed);
    }

    /// <summary>Whether a point lies inside an odd number of the two outlines.</summary>
    private static bool Contains(Vector2 point, List<Vector2> outter, List<Vector2> inner)
    {
        var crossNumber = 0;
        RayCrossing(point, inner, ref crossNumber);
        RayCrossing(point, outter, ref crossNumber);
        return crossNumber % 2 == 1;
    }

    /// <summary>Counts the edges that a ray from the point to the right meets.</summary>
    private static void RayCrossing(Vector2 point, List<Vector2> vertices, ref int crossNumber)
    {
        for (var index = 0; index < vertices.Count; index++)
        {
            var (from, to) = (vertices[index], vertices[(index + 1) % vertices.Count]);
            if (from.Y <= point.Y == to.Y <= point.Y)
                continue;
            if (point.X < from.X + (point.Y - from.Y) / (to.Y - from.Y) * (to.X - from.X))
                crossNumber++;
        }
    }

    private static void AddDisc(List<int> triangles, int count, bool isClosed)
    {
        for (var index = 1; index < count; index++)
            triangles.AddRange([index, 0, index + 1]);
        if (isClosed)
            triangles.AddRange([count, 0, 1]);
    }

    private static void AddRing(List<int> triangles, int count, bool isClosed)
    {
        for (var first = 0; first < 2 * (count - 1); first += 2)
            triangles.AddRange([first + 1, first, first + 3, first, first + 2, first + 3]);
        if (isClosed)
            triangles.AddRange([2 * count - 1, 2 * count - 2, 1, 2 * count - 2, 0, 1]);
    }

    /// <summary>Adds a corner; the sprite lies over the whole rectangle, with its middle on the pivot.</summary>
    private void Add(Mesh mesh, Vector2 position, List<Vector2>? outline = null)
    {
        outline?.Add(position);
        var shares = overrideSprite?.Shares ?? default;
        mesh.Vertices.Add(new Vertex(position, Color, shares.Center + position / Rect.Own.Size * shares.Size));
    }
}
