using System.Numerics;

namespace Engine;

/// <summary>Triangles in their object's own space.</summary>
public sealed class Mesh
{
    public List<Vertex> Vertices { get; } = [];

    /// <summary>Three indices a triangle.</summary>
    public List<int> Triangles { get; } = [];

    /// <summary>Adds a box: lower left, upper left, upper right, lower right.</summary>
    public void AddBox(Area place, Area texture, Color32 color)
    {
        var first = Vertices.Count;
        Vertices.Add(new Vertex(place.Min, color, texture.Min));
        Vertices.Add(new Vertex(new Vector2(place.X, place.Top), color, new Vector2(texture.X, texture.Top)));
        Vertices.Add(new Vertex(new Vector2(place.Right, place.Top), color, new Vector2(texture.Right, texture.Top)));
        Vertices.Add(new Vertex(new Vector2(place.Right, place.Y), color, new Vector2(texture.Right, texture.Y)));
        Triangles.AddRange([first, first + 1, first + 2, first + 2, first + 3, first]);
    }

    public void Clear()
    {
        Vertices.Clear();
        Triangles.Clear();
    }
}
