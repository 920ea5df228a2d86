using System.Numerics;

namespace Corvane.UI;

/// <summary>Shades each letter from its top over its middle to its foot.</summary>
public class Gradient3Pro : MeshEffect
{
    /// <summary>A letter is two triangles: top left, top right, bottom right, bottom right, bottom left, top left.</summary>
    private const int Letter = 6;

    [Stored] public Color colorTop = new(1, 0, 0);
    [Stored] public Color colorCenter = new(0, 0, 1);
    [Stored] public Color colorBottom = new(0, 1, 0);

    /// <summary>Tints the text's own colour instead of replacing it.</summary>
    [Stored] public bool MultiplyTextColor;

    public static Color32 Multiply(Color32 a, Color32 b) =>
        new((byte)(a.R * b.R / 256), (byte)(a.G * b.G / 256), (byte)(a.B * b.B / 256), (byte)(a.A * b.A / 256));

    public override void Change(Mesh mesh)
    {
        var old = mesh.Triangles.ConvertAll(index => mesh.Vertices[index]);
        if (old.Count % Letter != 0)
            return;
        mesh.Clear();
        for (var i = 0; i < old.Count; i += Letter)
        {
            var (topLeft, topRight) = (Paint(old[i], colorTop), Paint(old[i + 1], colorTop));
            var (bottomRight, bottomLeft) = (Paint(old[i + 3], colorBottom), Paint(old[i + 4], colorBottom));
            var (left, right) = (Paint(Middle(old[i], old[i + 4]), colorCenter), Paint(Middle(old[i + 1], old[i + 2]), colorCenter));
            mesh.Vertices.AddRange([topLeft, topRight, right, right, left, topLeft]);
            mesh.Vertices.AddRange([left, right, bottomRight, bottomRight, bottomLeft, left]);
        }
        mesh.Triangles.AddRange(Enumerable.Range(0, mesh.Vertices.Count));
    }

    private Vertex Paint(Vertex vertex, Color color) => vertex with { Color = MultiplyTextColor ? Multiply(vertex.Color, color) : color };

    private static Vertex Middle(Vertex a, Vertex b) =>
        new(Vector2.Lerp(a.Position, b.Position, 0.5f), Color.Lerp(a.Color, b.Color, 0.5f), Vector2.Lerp(a.Texture, b.Texture, 0.5f));
}
