namespace Engine;

/// <summary>A length of units and a share of the whole: 24, 50%, 100%-90.</summary>
public readonly record struct Length(float Units, float Share = 0)
{
    /// <summary>The length in a whole of this size.</summary>
    public float Of(float whole) => Units + Share * whole;

    internal static Length Parse(string word)
    {
        var sign = word.IndexOf('%');
        if (sign < 0)
            return new Length(LookValue.Number(word));
        return new Length(sign == word.Length - 1 ? 0 : LookValue.Number(word[(sign + 1)..]), LookValue.Number(word[..sign]) / 100);
    }
}
