using SkiaSharp;

namespace Engine;

/// <summary>A box drawn by a named look: gradients, corners, edges, light and shadow.</summary>
public sealed class Box : Graphic
{
    private string look = "";

    /// <summary>Names of looks, parted by blanks; later ones win. See <see cref="Looks"/>.</summary>
    [Stored] public string Look { get => look; set => Change(ref look, value); }

    protected internal override void Draw(SKCanvas canvas) =>
        BoxPainter.Draw(canvas, Looks.Find(look), Rect.Own, Color, Object.Get<Button>() is { IsPressed: true });
}
