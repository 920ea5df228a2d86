namespace Engine;

/// <summary>A copy of the shape, moved right and down, blurred and grown, in one colour.</summary>
public readonly record struct Shadow(float X, float Y, float Blur, Color Color, float Spread = 0)
{
    internal static Shadow[] ParseAll(string value) => Array.ConvertAll(LookValue.Parts(value), Parse);

    private static Shadow Parse(string part)
    {
        var words = LookValue.Words(part);
        if (words.Length is not (4 or 5))
            throw new FormatException($"\"{part}\" is not a shadow: right, down, blur, perhaps spread, colour");
        return new Shadow(LookValue.Number(words[0]), LookValue.Number(words[1]), Math.Max(0, LookValue.Number(words[2])),
            LookValue.Color(words[^1]), words.Length == 5 ? LookValue.Number(words[3]) : 0);
    }
}
