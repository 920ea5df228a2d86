using System.Numerics;

namespace Engine;

/// <summary>A part of a texture, or a drawing, that images show.</summary>
public class Sprite : EngineObject
{
    public Sprite(Texture texture, Area part, Vector2 pivot, float pixelsPerUnit = 100)
    {
        (Texture, Part, Pivot, PixelsPerUnit) = (texture, part, pivot, pixelsPerUnit);
        Size = part.Size;
    }

    private protected Sprite(Vector2 size) => Size = size;

    public Texture? Texture { get; }

    /// <summary>The part of the texture, in pixels.</summary>
    public Area Part { get; }

    public Vector2 Pivot { get; } = new(0.5f);

    public float PixelsPerUnit { get; } = 100;

    /// <summary>In pixels.</summary>
    public Vector2 Size { get; }

    /// <summary>Edges that keep their size when the sprite is stretched.</summary>
    public Edges Border { get; set; }
}
