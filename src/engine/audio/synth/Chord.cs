namespace Engine.Synth;

/// <summary>The tones of a chord as semitones above its root, and the note that the bass plays.</summary>
internal sealed class Chord
{
    // Third, fifth, seventh (or sixth), then what lies above the octave.
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [4, 7], ["m"] = [3, 7], ["5"] = [7], ["dim"] = [3, 6], ["aug"] = [4, 8], ["sus2"] = [2, 7], ["sus4"] = [5, 7],
        ["6"] = [4, 7, 9], ["m6"] = [3, 7, 9], ["69"] = [4, 7, 9, 14], ["add9"] = [4, 7, 14], ["madd9"] = [3, 7, 14],
        ["7"] = [4, 7, 10], ["maj7"] = [4, 7, 11], ["m7"] = [3, 7, 10], ["m7b5"] = [3, 6, 10], ["dim7"] = [3, 6, 9], ["7sus4"] = [5, 7, 10],
        ["9"] = [4, 7, 10, 14], ["maj9"] = [4, 7, 11, 14], ["m9"] = [3, 7, 10, 14], ["9sus4"] = [5, 7, 10, 14], ["13"] = [4, 10, 14, 21],
        ["7b9"] = [4, 7, 10, 13],
    };

    private readonly int root;
    private readonly int bass;
    private readonly int[] tones;

    private Chord(int root, int bass, int[] tones)
    {
        this.root = root;
        this.bass = bass;
        this.tones = tones;
    }

    /// <summary>Reads "Am7" or "F/A".</summary>
    public static Chord Read(string text)
    {
        var parts = text.Split('/');
        var rootLength = text.Length > 1 && text[1] is '#' or 'b' ? 2 : 1;
        if (parts.Length > 2 || !Kinds.TryGetValue(parts[0][rootLength..], out var tones))
            throw new FormatException($"\"{text}\" is not a chord");
        var root = Pitch.Class(parts[0][..rootLength]);
        return new Chord(root, parts.Length == 2 ? Pitch.Class(parts[1]) : root, tones);
    }

    /// <summary>
    /// All tones in the octave above a note, so that one chord leads smoothly into the next. Chords of four tones and more leave their root
    /// to the bass: it would rub against the seventh.
    /// </summary>
    public IEnumerable<int> Above(int lowest) =>
        (tones.Length > 2 ? tones : tones.Prepend(0)).Select(tone => Raise(root + tone, lowest)).Order();

    /// <summary>A step of the chord's own scale: 1 is the bass note, 3, 5 and 7 are chord tones, 8 the octave.</summary>
    public int Step(int step, int lowest)
    {
        var ground = Raise(bass, lowest);
        if (step == 1)
            return ground;
        var (octaves, place) = Math.DivRem(step - 1, 7);
        var interval = place switch
        {
            0 => 0,
            1 => tones.Contains(13) ? 1 : 2,
            2 => Tone(2, 5) ?? 4,
            3 => 5,
            4 => Tone(6, 8) ?? 7,
            5 => 9,
            _ => Tone(9, 11) ?? (tones.Contains(3) ? 10 : 11),
        };
        return Raise(root, lowest) + interval + 12 * octaves;
    }

    private int? Tone(int from, int to)
    {
        foreach (var tone in tones)
            if (tone >= from && tone <= to)
                return tone;
        return null;
    }

    private static int Raise(int note, int lowest) => lowest + ((note - lowest) % 12 + 12) % 12;
}
