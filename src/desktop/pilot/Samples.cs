/*
 * Swaps key texts in a template for their English wording: Translate looks each text up in a table
 * that Read builds on first use, and leaves unknown ones alone.
 */
using System.Text.RegularExpressions;
using Corvane.Localization;
using Engine;

namespace Desktop;

/// <summary>Puts English texts into templates that are looked at without their page, which would translate them.</summary>
internal static partial class Samples
{
    private static readonly Lazy<Dictionary<string, string>> Texts = new(Read);

    public static void Translate(SceneObject opened)
    {
        foreach (var text in opened.Below<Text>())
            if (Texts.Value.TryGetValue(text.Value, out var translated))
                text.Value = translated;
    }

    private static Dictionary<string, string> Read()
    {
        var table = new TextTables(AssetFolder.Root).Open("Localization/Localization_en_US");
        return table is null ? [] : RecordPattern().Matches(System.Text.Encoding.UTF8.GetString(table.Bytes))
            .ToDictionary(static record => record.Groups[1].Value, static record => record.Groups[2].Value.TrimEnd().Replace(@"\n", "\n"));
    }

    [GeneratedRegex("(@[^,@]+),([^@]*)")]
    private static partial Regex RecordPattern();
}
