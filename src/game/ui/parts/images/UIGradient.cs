using System.Numerics;

/// <summary>Tints a picture or text from one colour to another.</summary>
public sealed class UIGradient : MeshEffect
{
    private Color color1 = Color.White, color2 = Color.White;

    /// <summary>Where it begins.</summary>
    [Stored] public Color m_color1 { get => color1; set => Set(ref color1, value); }

    [Stored] public Color m_color2 { get => color2; set => Set(ref color2, value); }

    /// <summary>The way from the first to the second, in degrees: 0 is up, 90 to the right.</summary>
    [Stored] public float m_angle = 180;

    public override void Change(Mesh mesh)
    {
        if (mesh.Vertices.Count == 0)
            return;
        var (sin, cos) = MathF.SinCos(m_angle * MathF.PI / 180);
        var places = mesh.Vertices.ConvertAll(vertex => Vector2.Dot(vertex.Position, new(sin, cos)));
        var first = places.Min();
        var length = places.Max() - places.Min();
        for (var i = 0; i < places.Count; i++)
        {
            var tint = Color.Lerp(color1, color2, length > 0 ? (places[i] - first) / length : 0);
            mesh.Vertices[i] = mesh.Vertices[i] with { Color = mesh.Vertices[i].Color * tint };
        }
    }

    private void Set(ref Color field, Color value)
    {
        field = value;
        Object?.Get<Graphic>()?.Redraw();
    }
}
