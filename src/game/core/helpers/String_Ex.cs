using System.Globalization;
using Corvane.Localization;

namespace Corvane;

public static class String_Ex
{
    /// <summary>The numbers of a draw, written as "a,b,c|x". None while there is no draw.</summary>
    public static List<string> OpenCodeList(string? str) =>
        str?.Split('|', 2) is [var numbers, var last] ? [.. numbers.Split(','), last] : [];

    /// <summary>An empty text in place of a missing one.</summary>
    public static string UpdateSpace(this string? str) => str ?? "";

    /// <summary>The text of a key, or any other text, with its placeholders filled.</summary>
    public static string Format_Localization(this string? localizationKey, params string[] parameters) =>
        string.Format(CultureInfo.InvariantCulture, LocalizationManager.LocalizationStringCheck(localizationKey), parameters);

    /// <summary>Shows a text, cut with "..." where it does not fit.</summary>
    public static void SetTextWithEllipsis(this Text text, string value)
    {
        text.Value = value;
        var visible = text.VisibleCharacters;
        if (visible < value.Length)
            text.Value = value.Beginning(visible) + "...";
    }

    /// <summary>At most so many characters; one that takes two places stays whole or goes.</summary>
    internal static string Beginning(this string value, int length) =>
        value[..(length > 0 && length < value.Length && char.IsSurrogatePair(value, length - 1) ? length - 1 : length)];
}
