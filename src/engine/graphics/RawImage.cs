namespace Engine;

/// <summary>Draws a texture over its whole rectangle.</summary>
public sealed class RawImage : Graphic
{
    private Texture? texture;

    [Stored] public Texture? Texture { get => texture.OrNull(); set => Change(ref texture, value); }
}
