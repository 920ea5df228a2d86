/*
 * Bar splits a bar's text into words, Cells nests them by their brackets, and Group shares out the
 * time until Cell adds to Notes. One player takes the bars of a part in order, because held
 * carries over from one bar to the next. A chord is asked for only when a cell needs one, so parts
 * without chords work in sections that have none.
 */
namespace Engine.Synth;

/// <summary>Turns the bars of one part into notes.</summary>
internal sealed class Player(Patch patch, float level, float loose, int seed)
{
    /// <summary>
    /// A word made only of these falls into one cell for each character, so "x-x-" is four cells,
    /// while "c4" or "1+3" stays one.
    /// </summary>
    private const string Marks = "xXo.-0123456789";

    private readonly Random random = new(seed + 1);
    /// <summary>
    /// How many notes at the end of Notes the last struck cell added; a rest sets it to 0, so that
    /// a "-" after it lengthens nothing.
    /// </summary>
    private int held;

    public List<Note> Notes { get; } = [];

    /// <summary>Cells part the bar evenly; a group in brackets parts its own cell again. Places count from 0 to 1.</summary>
    public void Bar(string text, Func<float, float> timeAt, Func<float, Chord> chordAt)
    {
        var words = text.Replace("[", " [ ").Replace("]", " ] ").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var next = 0;
        Group(Cells(words, ref next), 0, 1, timeAt, chordAt);
    }

    /// <summary>Texts and lists of further cells.</summary>
    private static List<object> Cells(string[] words, ref int next)
    {
        var cells = new List<object>();
        while (next < words.Length)
        {
            var word = words[next++];
            if (word == "]")
                return cells;
            if (word == "[")
                cells.Add(Cells(words, ref next));
            else if (word.All(Marks.Contains))
                cells.AddRange(word.Select(static mark => (object)mark.ToString()));
            else
                cells.Add(word);
        }
        return cells;
    }

    private void Group(List<object> cells, float from, float width, Func<float, float> timeAt, Func<float, Chord> chordAt)
    {
        for (var i = 0; i < cells.Count; i++)
        {
            // In a bar of four cells the second spans 0.25 to 0.5; two cells bracketed there get
            // 0.25 to 0.375 and 0.375 to 0.5.
            var (start, end) = (from + width * i / cells.Count, from + width * (i + 1) / cells.Count);
            if (cells[i] is List<object> inner)
                Group(inner, start, end - start, timeAt, chordAt);
            else
                Cell((string)cells[i], timeAt(start), timeAt(end), () => chordAt(start));
        }
    }

    private void Cell(string text, float start, float end, Func<Chord> chord)
    {
        if (text == "-")
        {
            // Measured from each note's own start, so strummed notes still end together.
            for (var i = Notes.Count - held; i < Notes.Count; i++)
                Notes[i] = Notes[i] with { Length = end - Notes[i].Start };
            return;
        }
        held = 0;
        if (text == ".")
            return;
        var strength = text switch
        {
            "X" or [.., '!'] => 1f,
            "o" or [.., '?'] => 0.45f,
            _ => 0.75f,
        };
        strength *= level * (1 + Wobble(0.08f));
        // Only the start wobbles, the end stays where the cell ends; the start may not fall before
        // the score's beginning.
        start = MathF.Max(0, start + Wobble(loose));
        foreach (var pitch in text.TrimEnd('!', '?').Split('+').SelectMany(word => Pitches(word, chord)))
        {
            var late = held * patch.Strum;
            Notes.Add(new Note(patch, start + late, end - start - late, pitch, strength));
            held++;
        }
    }

    private IEnumerable<int> Pitches(string word, Func<Chord> chord)
    {
        if (word is "x" or "X" or "o")
            return patch.Stroke is { } stroke ? [stroke] : chord().Above(patch.From);
        return word.Length == 1 && char.IsAsciiDigit(word[0]) && word != "0"
            ? [chord().Step(word[0] - '0', patch.From)]
            : [Pitch.Read(word)];
    }

    private float Wobble(float most) => (random.NextSingle() * 2 - 1) * most;
}
