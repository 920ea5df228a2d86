using System.Globalization;

namespace Engine;

/// <summary>Glyphs that are drawn with one face, size and colour; they stand for the characters from Start to End.</summary>
internal readonly record struct GlyphRun(Face Face, Stretch Style, int Start, int End, int FirstGlyph, int LastGlyph);

/// <summary>A text as glyphs, from which lines of any width can be cut without shaping it again.</summary>
internal sealed class ShapedText
{
    /// <summary>A last line of fewer letters than this, as wide as high, looks lost.</summary>
    private const float ShortLine = 3;

    private readonly List<GlyphRun> runs = [];
    private readonly List<Glyph> glyphs = [];
    private readonly float[] advances;
    private readonly Face face;
    private readonly float size, spacing;

    public ShapedText(string plain, IReadOnlyList<Stretch> stretches, Font font, FontStyle style, float size, float spacing)
    {
        Plain = plain;
        Stretches = stretches;
        this.size = size;
        this.spacing = spacing;
        face = font.Cut(style);
        advances = new float[plain.Length];
        var start = 0;
        foreach (var stretch in stretches)
            while (start < stretch.End)
                start = AddRun(font, style, stretch, start);
        OneLine = Break(float.PositiveInfinity);
    }

    public string Plain { get; }
    public IReadOnlyList<Stretch> Stretches { get; }

    /// <summary>The text where only line marks break it.</summary>
    public TextLines OneLine { get; }

    /// <summary>Cuts the text into lines: at line marks, and where it would be wider than the given width.</summary>
    public TextLines Break(float width, LineEnds ends = LineEnds.Late)
    {
        var lines = new List<TextLine>();
        var top = 0f;
        for (var start = 0; start <= Plain.Length;)
        {
            var mark = Plain.IndexOf('\n', start);
            var end = mark < 0 ? Plain.Length : mark;
            var (room, atPauses) = ends == LineEnds.Late ? (width, false) : RoomFor(start, end, width, ends);
            do
            {
                var next = EndOfLine(start, end, room, atPauses);
                var line = Line(start, next, next < end, top, lines.Count == 0 ? size : lines[^1].Size);
                lines.Add(line);
                top += line.Height;
                start = next;
            }
            while (start < end);
            start = end + 1;
        }
        return new TextLines(this, lines, top);
    }

    /// <summary>The distance from one character to another of the same line.</summary>
    public float WidthOf(int from, int to)
    {
        var width = 0f;
        for (var i = from; i < to; i++)
            width += advances[i];
        return width;
    }

    /// <summary>The place between two characters of a line that is nearest to a distance from its start; never inside a sign.</summary>
    public int Nearest(int start, int end, float x)
    {
        while (start < end)
        {
            var next = start + StringInfo.GetNextTextElementLength(Plain, start);
            var width = WidthOf(start, next);
            if (x < width / 2)
                break;
            x -= width;
            start = next;
        }
        return start;
    }

    /// <summary>How many characters of a line stand wholly within a width.</summary>
    public int Fitting(int start, int end, float width)
    {
        for (var i = start; i < end; i++)
        {
            width -= advances[i];
            if (width < -0.01f)
                return i - start;
        }
        return end - start;
    }

    /// <summary>The glyphs of the characters from one to another, run by run, with their distance from the first.</summary>
    public IEnumerable<(GlyphRun Run, Glyph Glyph, float X)> Glyphs(int from, int to)
    {
        var x = 0f;
        foreach (var run in runs)
        {
            if (run.End <= from || run.Start >= to)
                continue;
            for (var i = run.FirstGlyph; i < run.LastGlyph; i++)
            {
                var glyph = glyphs[i];
                if (glyph.At < from || glyph.At >= to)
                    continue;
                yield return (run, glyph, x + glyph.X);
                x += glyph.Advance;
            }
        }
    }

    /// <summary>Shapes as many characters as one face has in a row, and says where the next run starts.</summary>
    private int AddRun(Font font, FontStyle style, Stretch stretch, int start)
    {
        var chosen = font.CutFor(Characters.At(Plain, start), style);
        var end = start;
        do
            end += StringInfo.GetNextTextElementLength(Plain, end);
        while (end < stretch.End && (Plain[end] == ' ' || font.CutFor(Characters.At(Plain, end), style) == chosen));
        end = Math.Min(end, stretch.End);

        var first = glyphs.Count;
        chosen.Shape(Plain, start, end, stretch.Size, ligatures: spacing == 0, glyphs);
        for (var i = first; i < glyphs.Count; i++)
        {
            var glyph = glyphs[i];
            glyph = glyph with { Advance = Plain[glyph.At] is '\n' or '\u200B' ? 0 : glyph.Advance + spacing };
            glyphs[i] = glyph;
            advances[glyph.At] += glyph.Advance;
        }
        runs.Add(new GlyphRun(chosen, stretch, start, end, first, glyphs.Count));
        return end;
    }

    /// <summary>The width at which a paragraph breaks as wished, with no more lines than it needs, and whether only at pauses.</summary>
    private (float Width, bool AtPauses) RoomFor(int start, int end, float width, LineEnds ends)
    {
        if (Measure(start, end, width, atPauses: false) is not { Count: > 1 and var count })
            return (width, false);
        if (ends == LineEnds.Tidy)
            return (TidyWidth(start, end, width, count), false);
        var atPauses = Measure(start, end, width, atPauses: true)?.Count == count;
        return (LeastWidth(start, end, width, count, atPauses), atPauses);
    }

    /// <summary>The greatest width at which the last line is no lost word.</summary>
    private float TidyWidth(int start, int end, float width, int count)
    {
        var room = width;
        while (true)
        {
            var needed = Measure(start, end, room, atPauses: false);
            if (needed?.Count != count)
                return width;
            if (needed.Value.Last >= ShortLine * size)
                return room;
            room -= size / 2;
        }
    }

    private float LeastWidth(int start, int end, float width, int count, bool atPauses)
    {
        var (tooNarrow, enough) = (0f, width);
        while (enough - tooNarrow > 1)
        {
            var between = (tooNarrow + enough) / 2;
            if (Measure(start, end, between, atPauses)?.Count == count)
                enough = between;
            else
                tooNarrow = between;
        }
        return enough;
    }

    /// <summary>How many lines a paragraph needs, and how wide the last one is; null when a word would have to be broken.</summary>
    private (int Count, float Last)? Measure(int start, int end, float width, bool atPauses)
    {
        for (var count = 1; ; count++)
        {
            var next = EndOfLine(start, end, width, atPauses);
            if (next == end)
                return (count, WidthOf(start, end));
            if (!MayEndBefore(next, atPauses))
                return null;
            start = next;
        }
    }

    private bool MayEndBefore(int index, bool atPauses) =>
        Characters.MayBreakBefore(Plain, index) && (!atPauses || Characters.IsPauseBefore(Plain, index));

    /// <summary>Where the line that starts here ends: at the last good place that fits, else inside a word.</summary>
    private int EndOfLine(int start, int end, float width, bool atPauses)
    {
        if (float.IsPositiveInfinity(width))
            return end;
        var x = 0f;
        var good = start;
        for (var i = start; i < end; i++)
        {
            if (i > start && MayEndBefore(i, atPauses))
                good = i;
            x += advances[i];
            if (x <= width + 0.01f || Characters.IsBreakingBlank(Plain[i]))
                continue;
            if (good > start)
                return good;
            var first = start + StringInfo.GetNextTextElementLength(Plain, start);
            var whole = first;
            while (whole + StringInfo.GetNextTextElementLength(Plain, whole) <= i)
                whole += StringInfo.GetNextTextElementLength(Plain, whole);
            return Math.Min(end, Math.Max(first, whole));
        }
        return end;
    }

    private TextLine Line(int start, int end, bool isBroken, float top, float emptySize)
    {
        // Blanks at which a line was broken stand outside it; those before a line mark count.
        var inked = end;
        while (isBroken && inked > start && Characters.IsBreakingBlank(Plain[inked - 1]))
            inked--;
        var size = 0f;
        foreach (var run in runs)
            if (run.Start < end && run.End > start)
                size = Math.Max(size, run.Style.Size);
        if (size == 0)
            size = emptySize;
        var width = WidthOf(start, inked) - (inked > start ? spacing : 0);
        return new TextLine(start, inked, width, size, top, face);
    }
}
