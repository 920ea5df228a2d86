using SkiaSharp;

namespace Engine;

/// <summary>Draws a sprite over its rectangle; without one it is a plain box in its colour.</summary>
public class Image : Graphic, IWishSize
{
    private Sprite? sprite;
    private Fill fill;
    private float fillAmount = 1, corner;
    private Shadow shadow;

    [Stored]
    public Sprite? Sprite
    {
        get => sprite.OrNull();
        set
        {
            Change(ref sprite, value);
            if (Object is not null)
                Layout.Changed(Rect);
        }
    }

    /// <summary>How a part of it is shown; None shows all.</summary>
    [Stored] public Fill Fill { get => fill; set => Change(ref fill, value); }

    /// <summary>The part that is shown, 0 to 1.</summary>
    [Stored] public float FillAmount { get => fillAmount; set => Change(ref fillAmount, Math.Clamp(value, 0, 1)); }

    /// <summary>Rounds the picture itself.</summary>
    [Stored] public float Corner { get => corner; set => Change(ref corner, value); }

    /// <summary>Falls from the picture's shape; none without a colour.</summary>
    [Stored] public Shadow Shadow { get => shadow; set => Change(ref shadow, value); }

    /// <summary>Whether it draws nothing without a sprite, for pictures that come later.</summary>
    public bool NeedsSprite { get; set; }

    /// <summary>Gives the rectangle the sprite's own size in layout units.</summary>
    public void UseNativeSize()
    {
        if (Sprite is { } picture)
            Rect.SizeDelta = picture.Size * LayoutRect.UnitsPerWorld / picture.PixelsPerUnit;
    }

    /// <summary>A box drawn by a look is as large as what stands in it.</summary>
    float IWishSize.WishWidth => Sprite is { } picture and not LookSprite
        ? picture.Size.X * LayoutRect.UnitsPerWorld / picture.PixelsPerUnit
        : float.NaN;

    float IWishSize.WishHeight(float width) =>
        Sprite is { } picture and not LookSprite ? picture.Size.Y * LayoutRect.UnitsPerWorld / picture.PixelsPerUnit : float.NaN;

    protected internal override Sprite? MeshSprite => Sprite;

    private protected override bool TakesMeshEffects => true;

    protected internal override void Draw(SKCanvas canvas)
    {
        var own = Rect.Own;
        if (Sprite is LookSprite look)
        {
            BoxPainter.Draw(canvas, Looks.Find(look.Look), own, Color, Object.Get<Button>() is { IsPressed: true });
            return;
        }
        if (NeedsSprite && Sprite is null)
            return;
        var place = Drawing.ToPixels(own);
        Drawing.EnterPixels(canvas);
        using var paint = new SKPaint { IsAntialias = true };
        if (Sprite is { } shown && corner == 0)
        {
            SpritePainter.Tint(paint, Color);
            SpritePainter.Draw(canvas, shown, place, shadow, paint);
            return;
        }
        if (Sprite is { } rounded)
        {
            using var shader = SpritePainter.ToShader(rounded, place);
            if (shader is null)
                return;
            SpritePainter.Tint(paint, Color);
            paint.Shader = shader;
        }
        else
        {
            paint.Color = Color;
        }
        using var shape = BoxPainter.Shape(new Corners(corner * Drawing.Detail), place);
        canvas.DrawRoundRect(shape, paint);
    }

    /// <summary>A material's painter stands before all else; only the filled part shows.</summary>
    internal override void Paint(SKCanvas canvas)
    {
        var own = Rect.Own;
        if (own.Width <= 0 || own.Height <= 0 || Color.A <= 0)
            return;
        var before = canvas.Save();
        if (fill != Fill.None)
        {
            using var part = Shown(own);
            canvas.ClipPath(part, antialias: true);
        }
        if (Material is { } material && Material.Painters.TryGetValue(material.Shader, out var painter))
            painter(canvas, this);
        else
            base.Paint(canvas);
        canvas.RestoreToCount(before);
    }

    /// <summary>The filled part of the rectangle.</summary>
    private SKPath Shown(Area own)
    {
        using var path = new SKPathBuilder();
        var right = own.Width * fillAmount;
        var up = own.Height * fillAmount;
        switch (fill)
        {
            case Fill.Right: path.AddRect(SKRect.Create(own.X, own.Y, right, own.Height)); break;
            case Fill.Left: path.AddRect(SKRect.Create(own.Right - right, own.Y, right, own.Height)); break;
            case Fill.Up: path.AddRect(SKRect.Create(own.X, own.Y, own.Width, up)); break;
            case Fill.Down: path.AddRect(SKRect.Create(own.X, own.Top - up, own.Width, up)); break;
            default:
                // From the top round the middle, as a clock's hand goes; far enough out to hold the corners.
                var reach = own.Width + own.Height;
                var circle = SKRect.Create(own.Center.X - reach, own.Center.Y - reach, 2 * reach, 2 * reach);
                if (fillAmount >= 1)
                    path.AddRect(circle);
                else
                    path.AddArc(circle, 90, -360 * fillAmount);
                path.LineTo(own.Center.X, own.Center.Y);
                path.Close();
                break;
        }
        return path.Detach();
    }
}
