using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>Reads the small values that looks are made of; each says what it can't read.</summary>
internal static class LookValue
{
    public static string[] Words(string value) => value.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    public static string[] Parts(string value) => value == "none" ? [] : value.Split(',', StringSplitOptions.TrimEntries);

    public static float Number(string word) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : throw new FormatException($"\"{word}\" is not a number");

    public static Color Color(string word) =>
        Engine.Color.TryParse(word, out var color)
            ? color
            : throw new FormatException($"\"{word}\" is not a colour like #ffc23c or #00000066");

    /// <summary>Width and height; a * leaves one open.</summary>
    public static Vector2 Size(string value)
    {
        var words = Words(value);
        if (words.Length != 2)
            throw new FormatException($"\"{value}\" is not a width and a height");
        return new Vector2(words[0] == "*" ? float.NaN : Number(words[0]), words[1] == "*" ? float.NaN : Number(words[1]));
    }

    /// <summary>All four alike; across and down; or left, top, right and bottom.</summary>
    public static Edges Edges(string value)
    {
        var numbers = Array.ConvertAll(Words(value), Number);
        return numbers.Length switch
        {
            1 => new Edges(numbers[0]),
            2 => new Edges(numbers[0], numbers[1], numbers[0], numbers[1]),
            4 => new Edges(numbers[0], numbers[1], numbers[2], numbers[3]),
            _ => throw new FormatException($"\"{value}\" is not one, two or four distances"),
        };
    }
}
