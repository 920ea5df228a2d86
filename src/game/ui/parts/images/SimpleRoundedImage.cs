using System.Numerics;

namespace Corvane.UI;

/// <summary>A picture with two round corners. It builds its mesh: a body, a band between the corners, and a fan for each of them.</summary>
public abstract class SimpleRoundedImage : Image
{
    [Stored] public float Radius;

    /// <summary>Triangles for each corner.</summary>
    [Stored] public int TriangleNum = 10;

    protected override void BuildMesh(Mesh mesh)
    {
        var own = Rect.Own;
        if (own.Width <= 0 || own.Height <= 0)
            return;
        var radius = Math.Clamp(Radius, 0, Math.Min(own.Width, own.Height) / 2);
        Build(mesh, own, radius);
    }

    /// <summary>Adds body, band and corners.</summary>
    protected abstract void Build(Mesh mesh, Area own, float radius);

    protected void Add(Mesh mesh, Vector2[] corners, int[] triangles)
    {
        foreach (var corner in corners)
            Add(mesh, corner);
        mesh.Triangles.AddRange(triangles);
    }

    /// <summary>A quarter of a disc around a vertex, from the horizontal way to the vertical one.</summary>
    protected void AddCorner(Mesh mesh, int centre, Vector2 radius)
    {
        var first = mesh.Vertices.Count;
        var count = Math.Max(TriangleNum, 1);
        for (var i = 0; i <= count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI / 2 * i / count);
            Add(mesh, mesh.Vertices[centre].Position + radius * new Vector2(cos, sin));
        }
        for (var i = 0; i < count; i++)
            mesh.Triangles.AddRange([centre, first + i + 1, first + i]);
    }

    private void Add(Mesh mesh, Vector2 at)
    {
        var own = Rect.Own;
        var shares = Sprite?.Shares ?? default;
        mesh.Vertices.Add(new Vertex(at, Color, shares.Min + (at - own.Min) / own.Size * shares.Size));
    }
}
