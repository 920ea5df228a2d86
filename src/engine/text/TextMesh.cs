using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A text in the colours that the mesh effects beside it give its mesh. The letters themselves stay as sharp as ever and where they are.
/// </summary>
internal static class TextMesh
{
    /// <summary>Units around a letter that take its colours too, so that its soft rim is coloured.</summary>
    private const float Rim = 1;

    public static void Draw(SKCanvas canvas, Text text, PlacedText placed, Color color)
    {
        var mesh = new Mesh();
        text.BuildMesh(mesh);
        foreach (var component in text.Object.Components.ToArray())
            if (component is MeshEffect { Enabled: true } effect)
                effect.Change(mesh);
        if (mesh.Triangles.Count == 0)
            return;

        // The letters are drawn white, then take the colours of the mesh wherever there is something of them.
        using var fade = new SKPaint { Color = Color.White.WithAlpha(color.A) };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        using var within = new SKPaint { BlendMode = SKBlendMode.SrcIn, Color = SKColors.White };
        var points = mesh.Triangles.ConvertAll(i => placed.FromOwn(mesh.Vertices[i].Position));
        // A layer without bounds would be as large as the screen.
        var bounds = new SKRect(
            points.Min(static at => at.X), points.Min(static at => at.Y),
            points.Max(static at => at.X), points.Max(static at => at.Y));
        canvas.SaveLayer(SKRect.Union(bounds, SKRect.Create(placed.Space.X, placed.Space.Y)), fade);
        TextPainter.DrawLetters(canvas, placed, white);
        var colors = mesh.Triangles.ConvertAll(i => (SKColor)mesh.Vertices[i].Color);
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. points], [.. colors]);
        canvas.DrawVertices(vertices, SKBlendMode.Dst, within);
        canvas.Restore();
    }

    public static void Build(Mesh mesh, Text text, PlacedText placed)
    {
        // The text's own opacity is that of the whole picture.
        var color = text.Color.WithAlpha(1);
        foreach (var line in placed.Lines.Lines)
        {
            var start = placed.Start(line);
            foreach (var (run, glyph, x) in placed.Lines.Text.Glyphs(line.Start, line.End))
            {
                var box = run.Face.Bounds(glyph.Id);
                var size = run.Style.Size;
                if (box.IsEmpty)
                    continue;
                var from = placed.ToOwn(start.X + x + box.Left * size - Rim, start.Y + glyph.Y + box.Top * size - Rim);
                var to = placed.ToOwn(start.X + x + box.Right * size + Rim, start.Y + glyph.Y + box.Bottom * size + Rim);
                Color32 tint = text.ColorOf(run.Style) ?? color;
                ReadOnlySpan<Vector2> corners = [from, new(to.X, from.Y), to, to, new(from.X, to.Y), from];
                foreach (var corner in corners)
                {
                    mesh.Triangles.Add(mesh.Vertices.Count);
                    mesh.Vertices.Add(new Vertex(corner, tint, (corner - placed.Own.Min) / placed.Own.Size));
                }
            }
        }
    }
}
