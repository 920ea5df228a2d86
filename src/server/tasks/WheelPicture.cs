using System.Globalization;
using SkiaSharp;

namespace Server.Tasks;

/// <summary>Paints a wheel from its prizes, so that what the pointer shows is what is paid.</summary>
internal sealed class WheelPicture(IReadOnlyList<Amount> prizes, WheelPicture.Dress dress, Func<BusiType, SKPicture> iconOf)
{
    public const int Size = 900;
    private const float Radius = Size / 2f;

    private static readonly Lazy<SKTypeface> Typeface =
        new(static () => SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "OpenSans_SemiCondensed-ExtraBold.ttf")));

    /// <summary>Where the coins of a heap lie and how large they are, in sizes of a single coin; the last lies on top.</summary>
    private static readonly (float X, float Y, float Size)[][] Heaps =
    [
        [(0, 0, 1)],
        [(0.2f, -0.06f, 0.78f), (-0.12f, 0.1f, 0.88f)],
        [(-0.3f, -0.07f, 0.72f), (0.3f, -0.07f, 0.72f), (0, 0.2f, 0.88f)],
    ];

    private static readonly Shade Cream = new(0xFFFFE3A6, 0xFFFFFBEE, 0xFF6A2E00);
    private static readonly Shade Gold = new(0xFFFF9A1F, 0xFFFFE04A, 0xFF5A2900);

    public static Dress Violet { get; } = new(0, new(0xFF4A22C4, 0xFF9470FF, 0xFFFFFFFF));
    public static Dress Rose { get; } = new(0, new(0xFFB3124A, 0xFFFF5C86, 0xFFFFFFFF));

    /// <summary>The app turns this one half round further.</summary>
    public static Dress Surprise { get; } = new(180, new(0xFF0B5E8F, 0xFF1FC0E0, 0xFFFFFFFF));

    /// <summary>The first sector lies under the pointer, the others follow clockwise; the largest prize shines.</summary>
    public void Paint(SKCanvas canvas)
    {
        var sweep = 360f / prizes.Count;
        var best = prizes.MaxBy(static prize => prize.Kind == BusiType.Dollar ? prize.Number * 100 : prize.Number);
        canvas.Translate(Radius, Radius);
        canvas.RotateDegrees(dress.FirstAngle);
        foreach (var (number, prize) in prizes.Index())
        {
            var shade = prize == best ? Gold : number % 2 == 0 ? dress.Colour : Cream;
            PaintSector(canvas, sweep, shade);
            PaintPrize(canvas, sweep, prize, shade);
            canvas.RotateDegrees(sweep);
        }
    }

    private static void PaintSector(SKCanvas canvas, float sweep, Shade shade)
    {
        var disc = new SKRect(-Radius, -Radius, Radius, Radius);
        SKColor[] colours = [shade.Inner, shade.Outer, shade.Inner];
        using var light = SKShader.CreateRadialGradient(default, Radius, colours, [0.15f, 0.8f, 1], SKShaderTileMode.Clamp);
        using var fill = new SKPaint { IsAntialias = true, Shader = light };
        using var spokes = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 6, Color = 0xFFF0A82A };
        canvas.DrawArc(disc, -90 - sweep / 2, sweep, useCenter: true, fill);
        canvas.DrawArc(disc, -90 - sweep / 2, sweep, useCenter: true, spokes);
    }

    private void PaintPrize(SKCanvas canvas, float sweep, Amount prize, Shade shade)
    {
        var label = prize.Shown.ToString(prize.Kind == BusiType.Dollar ? "$0.00" : "#,##0", CultureInfo.InvariantCulture);
        var room = sweep * 5.2f;
        using var font = new SKFont(Typeface.Value, room * 0.4f);
        font.Size *= Math.Min(1, room / font.MeasureText(label));
        using var ink = new SKPaint { IsAntialias = true, Color = shade.Ink };
        canvas.DrawText(label, 0, -Radius * 0.85f + font.Size / 2, SKTextAlign.Center, font, ink);

        var icon = iconOf(prize.Kind);
        var size = room * 0.58f;
        foreach (var (x, y, share) in HeapOf(prize))
        {
            var scale = size * share / icon.CullRect.Width;
            var left = (x - share / 2) * size;
            var top = -Radius * 0.57f + (y - share / 2) * size;
            canvas.DrawPicture(icon, SKMatrix.CreateScaleTranslation(scale, scale, left, top));
        }
    }

    /// <summary>The more of the other amounts of coins it beats, the larger its heap; anything else lies alone.</summary>
    private (float X, float Y, float Size)[] HeapOf(Amount prize)
    {
        if (prize.Kind != BusiType.Coin)
            return Heaps[0];
        var coins = prizes.Where(static other => other.Kind == BusiType.Coin).ToList();
        return Heaps[coins.Count(other => other.Number < prize.Number) * Heaps.Length / coins.Count];
    }

    /// <summary>Where the first sector lies, and the colour of every other one.</summary>
    internal sealed record Dress(float FirstAngle, Shade Colour);

    /// <summary>A sector's colour at the hub and further out, and that of its letters.</summary>
    internal sealed record Shade(SKColor Inner, SKColor Outer, SKColor Ink);
}
