namespace Engine;

/// <summary>
/// What a template says about a width or a height: a number, "fit" for as large as the content, "*" for a share of what is left.
/// </summary>
internal readonly record struct Extent(float? Length = null, float Share = 0, bool IsFit = false)
{
    /// <summary>Whether nothing is said.</summary>
    public bool IsOpen => this == default;

    public static Extent Parse(string word)
    {
        if (word == "fit")
            return new Extent(IsFit: true);
        if (word.EndsWith('*'))
            return new Extent(Share: word.Length == 1 ? 1 : LookValue.Number(word[..^1]));
        return new Extent(LookValue.Number(word));
    }

    /// <summary>One word for both directions, or width and height.</summary>
    public static (Extent Width, Extent Height) ParseBoth(string text)
    {
        var words = Array.ConvertAll(LookValue.Words(text), Parse);
        return words.Length is 1 or 2 ? (words[0], words[^1]) : throw new FormatException($"\"{text}\" is not a width and a height");
    }

    /// <summary>The size that a look proposes; it leaves open what is not a number.</summary>
    public static Extent From(float proposed) => float.IsNaN(proposed) ? default : new Extent(proposed);

    public Extent Or(Extent other) => IsOpen ? other : this;
}
