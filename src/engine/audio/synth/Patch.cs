using System.Globalization;

namespace Engine.Synth;

/// <summary>How an instrument sounds. The words are explained in docs/sounds.md.</summary>
internal sealed record Patch
{
    public Layer[] Layers { get; init; } = [];

    public float Attack { get; init; } = 0.002f;
    public float Decay { get; init; }
    public float Sustain { get; init; } = 1;
    public float Release { get; init; } = 0.05f;

    /// <summary>Low pass: hertz, resonance, octaves that it opens at first, seconds until it has closed.</summary>
    public (float Hertz, float Peak, float Octaves, float Seconds) Low { get; init; }

    /// <summary>Band pass, in the same terms; it takes the place of the low pass.</summary>
    public (float Hertz, float Peak, float Octaves, float Seconds) Band { get; init; }

    public float High { get; init; }

    /// <summary>Begins so many semitones away and comes to the note within the seconds.</summary>
    public (float Semitones, float Seconds) Sweep { get; init; }

    /// <summary>Waves a second, depth in semitones, seconds until it begins.</summary>
    public (float Rate, float Depth, float Delay) Vibrato { get; init; }

    /// <summary>Waves a second and depth, 0 to 1, of a loudness that swells.</summary>
    public (float Rate, float Depth) Tremolo { get; init; }

    /// <summary>Cents between two copies, one left, one right.</summary>
    public float Wide { get; init; }

    public float Drive { get; init; }
    public float Gain { get; init; } = 1;

    /// <summary>-1 left, 1 right.</summary>
    public float Pan { get; init; }

    /// <summary>How much goes into the room and the echo.</summary>
    public float Room { get; init; }
    public float Echo { get; init; }

    /// <summary>The lowest note that chords and their steps are played on.</summary>
    public int From { get; init; } = 48;

    /// <summary>What a plain stroke plays; without one it plays the chord.</summary>
    public int? Stroke { get; init; }

    /// <summary>How far strokes of one chord lie apart, in seconds.</summary>
    public float Strum { get; init; }

    /// <summary>Seconds that the instrument still sounds after a note of this length has begun.</summary>
    public float Ring(float length) => Sustain > 0 ? length + Release : MathF.Min(length + Release, Attack + Decay);

    /// <summary>Reads words such as "sine; sine 3 .4 .2; env .002 1 0 .4".</summary>
    public static Patch Read(string text, Func<string, Patch> others)
    {
        var patch = new Patch();
        foreach (var part in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var words = part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            patch = words[0] == "like" && words.Length == 2 ? others(words[1]) : patch.With(words[0], words[1..]);
        }
        return patch;
    }

    private Patch With(string word, string[] values)
    {
        if (word is "from" or "stroke" && values.Length == 1)
            return word == "from" ? this with { From = Pitch.Read(values[0]) } : this with { Stroke = Pitch.Read(values[0]) };
        var numbers = Array.ConvertAll(values, Number);
        float At(int index, float usual = 0) => index < numbers.Length ? numbers[index] : usual;
        if (Enum.TryParse<Wave>(word, ignoreCase: true, out var wave))
            return this with { Layers = [.. Layers, new Layer(wave, At(0, 1), At(1, 1), At(2))] };
        return word switch
        {
            "plain" => this with { Layers = [] },
            "shake" when Layers.Length > 0 => this with { Layers = [.. Layers[..^1], Layers[^1] with { Shake = (At(0), At(1), At(2)) }] },
            "env" => this with { Attack = MathF.Max(At(0), 0.0005f), Decay = At(1), Sustain = At(2), Release = MathF.Max(At(3), 0.003f) },
            "low" => this with { Low = (At(0), At(1, 0.7f), At(2), At(3)) },
            "band" => this with { Band = (At(0), At(1, 0.7f), At(2), At(3)) },
            "high" => this with { High = At(0) },
            "sweep" => this with { Sweep = (At(0), At(1)) },
            "vibrato" => this with { Vibrato = (At(0), At(1), At(2)) },
            "tremolo" => this with { Tremolo = (At(0), At(1)) },
            "wide" => this with { Wide = At(0) },
            "drive" => this with { Drive = At(0) },
            "gain" => this with { Gain = At(0) },
            "pan" => this with { Pan = At(0) },
            "room" => this with { Room = At(0) },
            "echo" => this with { Echo = At(0) },
            "strum" => this with { Strum = At(0) },
            _ => throw new FormatException($"\"{word}\" is not a word of instruments"),
        };
    }

    private static float Number(string word) => float.TryParse(word, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
        ? number : throw new FormatException($"\"{word}\" is not a number");
}
