namespace Engine;

/// <summary>Draws a sprite over its rectangle; without one it is a plain box in its colour.</summary>
public class Image : Graphic, IWishSize
{
    private Sprite? sprite;
    private Fill fill;
    private float fillAmount = 1, corner;

    [Stored] public Sprite? Sprite { get => sprite.OrNull(); set { Change(ref sprite, value); if (Object is not null) Layout.Changed(Rect); } }

    /// <summary>How a part of it is shown; None shows all.</summary>
    [Stored] public Fill Fill { get => fill; set => Change(ref fill, value); }

    /// <summary>The part that is shown, 0 to 1.</summary>
    [Stored] public float FillAmount { get => fillAmount; set => Change(ref fillAmount, Math.Clamp(value, 0, 1)); }

    /// <summary>Rounds the picture itself.</summary>
    [Stored] public float Corner { get => corner; set => Change(ref corner, value); }

    /// <summary>Gives the rectangle the sprite's own size in layout units.</summary>
    public void UseNativeSize()
    {
        if (Sprite is { } picture)
            Rect.SizeDelta = picture.Size * LayoutRect.UnitsPerWorld / picture.PixelsPerUnit;
    }

    float IWishSize.WishWidth => Sprite is { } picture ? picture.Size.X * LayoutRect.UnitsPerWorld / picture.PixelsPerUnit : float.NaN;

    float IWishSize.WishHeight(float width) => Sprite is { } picture ? picture.Size.Y * LayoutRect.UnitsPerWorld / picture.PixelsPerUnit : float.NaN;
}
