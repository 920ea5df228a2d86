using System.Numerics;

namespace Corvane.UI;

/// <summary>A graphic that holds a sprite, for classes that draw it in shapes of their own.</summary>
public class BaseImage : Graphic, IWishSize
{
    private Sprite? m_Sprite;
    private Sprite? m_OverrideSprite;

    [Stored] public Sprite? sprite { get => m_Sprite.OrNull(); set => Change(ref m_Sprite, value); }

    /// <summary>Shown in place of <see cref="sprite"/>, as long as there is one.</summary>
    public Sprite? overrideSprite { get => m_OverrideSprite.OrNull() ?? sprite; set => Change(ref m_OverrideSprite, value); }

    /// <summary>The sprite's pixels to a layout unit.</summary>
    public float pixelsPerUnit => (overrideSprite?.PixelsPerUnit ?? 100) / (Object.Above<Canvas>()?.PixelsPerUnit ?? 100);

    public float preferredWidth => (overrideSprite?.Size.X ?? 0) / pixelsPerUnit;

    public float preferredHeight => (overrideSprite?.Size.Y ?? 0) / pixelsPerUnit;

    float IWishSize.WishWidth => preferredWidth;

    protected override Sprite? MeshSprite => overrideSprite;

    float IWishSize.WishHeight(float width) => preferredHeight;

    /// <summary>Whether a touch inside the rectangle counts.</summary>
    public virtual bool IsRaycastLocationValid(Vector2 screenPoint, Camera? camera) => true;

    protected override bool Accepts(Vector2 screen, Camera? camera) => IsRaycastLocationValid(screen, camera);
}
