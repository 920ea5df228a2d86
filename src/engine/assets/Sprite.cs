using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A part of a texture, or a drawing, that images show.</summary>
public class Sprite : EngineObject
{
    public Sprite(Texture texture, Area part, Vector2 pivot, float pixelsPerUnit = 100)
    {
        Texture = texture;
        Part = part;
        Pivot = pivot;
        PixelsPerUnit = pixelsPerUnit;
        Size = part.Size;
    }

    private protected Sprite(Vector2 size)
    {
        Size = size;
        Part = new Area(0, 0, size.X, size.Y);
    }

    public Texture? Texture { get; }

    /// <summary>The part of the texture, in pixels.</summary>
    public Area Part { get; }

    public Vector2 Pivot { get; } = new(0.5f);

    public float PixelsPerUnit { get; internal init; } = 100;

    /// <summary>In pixels.</summary>
    public Vector2 Size { get; }

    /// <summary>Edges that keep their size when the sprite is stretched.</summary>
    public Edges Border { get; init; }

    /// <summary>Its part of the picture in shares of it, for the texture points of a mesh.</summary>
    public Area Shares => Texture is { } texture
        ? new Area(Part.X / texture.Width, Part.Y / texture.Height, Part.Width / texture.Width, Part.Height / texture.Height)
        : new Area(0, 0, 1, 1);

    /// <summary>The sprite as pixels, for use outside the scene; none once its texture is gone.</summary>
    public Texture? ToTexture(int width, int height)
    {
        if (Picture(width, height) is not { } picture)
            return null;
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.DrawImage(picture, PartOf(picture), new SKRect(0, 0, width, height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return new Texture(surface.Snapshot());
    }

    /// <summary>A picture that is fit to be shown at this size in pixels; none once the texture is gone.</summary>
    internal virtual SKImage? Picture(float width, float height) => Texture is { } texture && texture.Alive() ? texture.Image : null;

    /// <summary>Its part of that picture, y down.</summary>
    internal SKRect PartOf(SKImage picture)
    {
        var shares = Shares;
        return SKRect.Create(
            shares.X * picture.Width, (1 - shares.Top) * picture.Height,
            shares.Width * picture.Width, shares.Height * picture.Height);
    }
}
