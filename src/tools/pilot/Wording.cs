namespace Tools;

/// <summary>Compares what a page shows with what a script expects.</summary>
internal static class Wording
{
    /// <summary>Whether the words stand in the text as wholes: "5" is not in "15", "5,000" or "5.2".</summary>
    public static bool Holds(string text, string words)
    {
        if (words.Length == 0)
            return text.Length == 0;
        for (var at = text.IndexOf(words, StringComparison.Ordinal); at >= 0; at = text.IndexOf(words, at + 1, StringComparison.Ordinal))
            if (!GoesOn(text, at, -1) && !GoesOn(text, at + words.Length - 1, 1))
                return true;
        return false;
    }

    /// <summary>Whether the word or number that holds this character continues in the direction.</summary>
    private static bool GoesOn(string text, int at, int way)
    {
        char Char(int index) => index >= 0 && index < text.Length ? text[index] : ' ';
        var (last, next) = (Char(at), Char(at + way));
        if (char.IsDigit(last) && next is '.' or ',')
            return char.IsDigit(Char(at + 2 * way));
        // Chinese is written without blanks between words.
        return char.IsAsciiLetterOrDigit(last) && char.IsAsciiLetterOrDigit(next);
    }
}
