/*
 * Wraps the texture in a sprite when one is first needed and keeps it for later draws, until a
 * different texture is shown.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws a texture over its whole rectangle.</summary>
public sealed class RawImage : Graphic
{
    private Texture? texture;
    private Sprite? sprite;

    [Stored] public Texture? Texture { get => texture.OrNull(); set => Change(ref texture, value); }

    protected internal override Sprite? MeshSprite
    {
        get
        {
            // Comparing with the sprite's own texture spares the setter from having to drop the
            // sprite.
            if (Texture is { } shown && sprite?.Texture != shown)
                sprite = new Sprite(shown, new Area(0, 0, shown.Width, shown.Height), new Vector2(0.5f));
            // Once the texture is unset, the kept sprite still wraps the former one.
            return Texture is null ? null : sprite;
        }
    }

    private protected override bool TakesMeshEffects => true;

    protected internal override void Draw(SKCanvas canvas)
    {
        if (MeshSprite is not { } shown)
            return;
        // The rectangle below is given in pixels, so this must come first.
        Drawing.EnterPixels(canvas);
        using var paint = new SKPaint { IsAntialias = true };
        SpritePainter.Tint(paint, Color);
        SpritePainter.Draw(canvas, shown, Drawing.ToPixels(Rect.Own), paint);
    }
}
