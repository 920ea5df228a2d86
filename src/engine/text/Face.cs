using System.Collections.Concurrent;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>One cut of a typeface. All its measures are shares of the font size.</summary>
internal sealed class Face
{
    /// <summary>Size at which bounds are read, large enough that nothing is lost by rounding.</summary>
    private const float MeasuringSize = 256;

    private static readonly Feature[] Ligatures = [];
    private static readonly Feature[] NoLigatures = [new(new Tag('l', 'i', 'g', 'a'), 0, 0, uint.MaxValue)];

    private readonly SKTypeface typeface;
    private readonly HarfBuzzSharp.Font shaper;
    private readonly float unit;
    private readonly ConcurrentDictionary<float, SKFont> sizes = new();
    private readonly ConcurrentDictionary<int, float> advances = new();

    public Face(SKTypeface typeface)
    {
        this.typeface = typeface;
        using var blob = typeface.OpenStream(out var index).ToHarfBuzzBlob();
        using var face = new HarfBuzzSharp.Face(blob, (uint)index);
        shaper = new HarfBuzzSharp.Font(face);
        shaper.SetFunctionsOpenType();
        shaper.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        unit = 1f / face.UnitsPerEm;

        var metrics = Sized(MeasuringSize).Metrics;
        Ascent = -metrics.Ascent / MeasuringSize;
        Descent = metrics.Descent / MeasuringSize;
        CapHeight = metrics.CapHeight / MeasuringSize;
    }

    /// <summary>From the baseline up to the top of a line.</summary>
    public float Ascent { get; }

    /// <summary>From the baseline down to the bottom of a line.</summary>
    public float Descent { get; }

    /// <summary>The height of capitals and figures.</summary>
    public float CapHeight { get; }

    /// <summary>Stands for characters that no font has; the empty box of many faces is not even drawn.</summary>
    private ushort Missing => (ushort)(shaper.TryGetNominalGlyph('\uFFFD', out var glyph) ? glyph : 0);

    public bool Has(int codepoint) => shaper.TryGetNominalGlyph(codepoint, out _);

    /// <summary>The width of one character standing alone.</summary>
    public float Advance(int codepoint) => advances.GetOrAdd(codepoint, static (codepoint, face) =>
    {
        var glyph = face.shaper.TryGetNominalGlyph(codepoint, out var own) ? own : face.Missing;
        return face.shaper.GetHorizontalGlyphAdvance(glyph) * face.unit;
    }, this);

    /// <summary>The font by which glyphs are drawn at a size.</summary>
    public SKFont Sized(float size) => sizes.GetOrAdd(size, static (size, typeface) => new SKFont(typeface, size)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Edging = SKFontEdging.Antialias,
    }, typeface);

    /// <summary>The box around what a glyph inks, y down from the baseline.</summary>
    public SKRect Bounds(ushort glyph)
    {
        Sized(MeasuringSize).GetGlyphWidths([glyph], out var bounds);
        var box = bounds[0];
        var share = 1 / MeasuringSize;
        return new SKRect(box.Left * share, box.Top * share, box.Right * share, box.Bottom * share);
    }

    /// <summary>Turns a part of a text into glyphs and adds them to the list, from left to right.</summary>
    public void Shape(string text, int start, int end, float size, bool ligatures, List<Glyph> glyphs)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text, start, end - start);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer, ligatures ? Ligatures : NoLigatures);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var scale = unit * size;
        for (var i = 0; i < infos.Length; i++)
        {
            var id = (ushort)infos[i].Codepoint;
            var at = (int)infos[i].Cluster;
            if (id == 0)
                glyphs.Add(char.IsControl(text[at]) ? new Glyph(0, at, 0, 0, 0) : new Glyph(Missing, at, Advance(0xFFFD) * size, 0, 0));
            else
                glyphs.Add(new Glyph(id, at, places[i].XAdvance * scale, places[i].XOffset * scale, -places[i].YOffset * scale));
        }
    }
}
