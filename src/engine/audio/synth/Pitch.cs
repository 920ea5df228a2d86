using System.Globalization;

namespace Engine.Synth;

/// <summary>Notes by number: 60 is the middle C, one more is a semitone higher.</summary>
internal static class Pitch
{
    public static float Frequency(float note) => 440 * MathF.Pow(2, (note - 69) / 12);

    /// <summary>Reads a note with its octave, such as "c4", "f#3" or "bb5".</summary>
    public static int Read(string text)
    {
        var name = text.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
        if (name.Length == text.Length || !int.TryParse(text[name.Length..], CultureInfo.InvariantCulture, out var octave))
            throw new FormatException($"\"{text}\" is not a note such as c4 or f#3");
        return Class(name) + 12 * (octave + 1);
    }

    /// <summary>The semitones above C of a note without octave.</summary>
    public static int Class(string name)
    {
        var place = name.Length is 1 or 2 ? "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0])) : -1;
        if (place < 0 || name[0] == ' ' || name.Length == 2 && name[1] is not ('#' or 'b'))
            throw new FormatException($"\"{name}\" is not a note");
        return place + (name.Length == 1 ? 0 : name[1] == '#' ? 1 : -1);
    }
}
