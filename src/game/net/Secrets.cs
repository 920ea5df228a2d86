using System.Text.RegularExpressions;

namespace Corvane;

/// <summary>Keeps tokens, passwords and login codes out of the log.</summary>
public static partial class Secrets
{
    private const string Mask = "***";

    /// <summary>An address or a JSON text with its secret values masked. A code that is a number is the result code, and stays.</summary>
    public static string Hide(string? text) =>
        text is null ? "" : Values().Replace(text, static match => match.Groups["name"].Value + Mask);

    /// <summary>The value of a form field as it may be logged.</summary>
    public static string Hide(string name, string value) => Names().IsMatch(name) ? Mask : value;

    [GeneratedRegex("^(token|tokenValue|accessKey|password|pwd|code)$", RegexOptions.IgnoreCase)]
    private static partial Regex Names();

    [GeneratedRegex("""
        (?<name>[?&](?:token|tokenValue|accessKey|password|pwd|code)=)[^&]*
        | (?<name>"(?:token|tokenValue|accessKey|password|pwd)"\s*:\s*)(?:"(?:[^"\\]|\\.)*"?|[-\w.]+)
        | (?<name>"code"\s*:\s*)"(?:[^"\\]|\\.)*"?
        """, RegexOptions.IgnoreCase | RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Values();
}
