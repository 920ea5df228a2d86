using SkiaSharp;

namespace Engine;

/// <summary>A text cut into lines, with what is drawn for each line and colour.</summary>
internal sealed class TextLines(ShapedText text, List<TextLine> lines, float height)
{
    private List<Ink>? inks;

    /// <summary>The letters of one line that share a colour of their own or a link; zero is the line's start on its baseline.</summary>
    public readonly record struct Ink(TextLine Line, Stretch Style, SKTextBlob Letters);

    public ShapedText Text => text;
    public IReadOnlyList<TextLine> Lines => lines;

    /// <summary>The heights of all lines together.</summary>
    public float Height => height;

    /// <summary>From the top of the first line's capitals to the last line's foot.</summary>
    public float InkHeight => lines[^1].Baseline - lines[0].CapTop;

    /// <summary>The widest line.</summary>
    public float Width
    {
        get
        {
            var widest = 0f;
            foreach (var line in lines)
                widest = Math.Max(widest, line.Width);
            return widest;
        }
    }

    public IReadOnlyList<Ink> Inks => inks ??= MakeInks();

    private List<Ink> MakeInks()
    {
        var made = new List<Ink>();
        using var builder = new SKTextBlobBuilder();
        var ids = new List<ushort>();
        var places = new List<SKPoint>();
        foreach (var line in lines)
        {
            GlyphRun? last = null;
            foreach (var (run, glyph, x) in text.Glyphs(line.Start, line.End))
            {
                if (last is { } before && before != run)
                    EndRun(before, line, before.Style != run.Style);
                last = run;
                ids.Add(glyph.Id);
                places.Add(new SKPoint(x, glyph.Y));
            }
            if (last is { } final)
                EndRun(final, line, endsInk: true);
        }
        return made;

        void EndRun(GlyphRun run, TextLine line, bool endsInk)
        {
            builder.AddPositionedRun([.. ids], run.Face.Sized(run.Style.Size), places.ToArray());
            ids.Clear();
            places.Clear();
            if (endsInk && builder.Build() is { } letters)
                made.Add(new Ink(line, run.Style, letters));
        }
    }
}
