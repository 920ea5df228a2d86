using SkiaSharp;

namespace Engine;

/// <summary>Draws triangles with colours, and with a sprite's picture on them.</summary>
internal static class MeshPainter
{
    public static void Draw(SKCanvas canvas, Mesh mesh, Sprite? sprite, Area own, float detail)
    {
        if (mesh.Triangles.Count < 3)
            return;
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        var picture = sprite?.Picture(own.Width * detail, own.Height * detail);
        if (picture is not null)
            paint.Shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SpritePainter.Smooth);
        var (width, height) = picture is null ? (1, 1) : (picture.Width, picture.Height);

        // Each corner of a triangle on its own: there are few, and any number of vertices will do.
        var corners = mesh.Triangles.ConvertAll(index => mesh.Vertices[index]);
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles,
            [.. corners.Select(static corner => new SKPoint(corner.Position.X, corner.Position.Y))],
            picture is null ? null : [.. corners.Select(corner => new SKPoint(corner.Texture.X * width, (1 - corner.Texture.Y) * height))],
            [.. corners.Select(static corner => (SKColor)corner.Color)]);
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
    }
}
