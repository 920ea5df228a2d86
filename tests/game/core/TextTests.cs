using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Corvane.Localization;

namespace Game.Tests.Core;

/// <summary>Reads all texts, and all code and templates that use them.</summary>
public partial class TextTests
{
    private static readonly string Folder = Path.Combine(Repository.Assets, "Localization/texts");
    private static readonly string[] Languages = ["en_US", "zh_CN", "zh_HK"];

    [Fact]
    public void Text_files_hold_well_formed_records_and_each_key_once()
    {
        var faults = new List<string>();
        foreach (var language in Languages)
        {
            var files = new Dictionary<string, string>();
            foreach (var file in Directory.EnumerateFiles(Folder, $"*.{language}.csv"))
            {
                var content = File.ReadAllText(file);
                var name = Path.GetFileName(file);
                faults.AddRange(StrayAt().Matches(content).Select(at =>
                    $"{name}, line {content.AsSpan(0, at.Index).Count('\n') + 1}: '@' may only begin a line, as \"@Key,text\""));
                foreach (var (key, text) in Records(content))
                {
                    if (!files.TryAdd(key, name))
                        faults.Add($"{name}: {key} stands in {files[key]} already");
                    if (!CanBeFilled(text))
                        faults.Add($"{name}: {key} has a brace that is no placeholder");
                }
            }
        }

        Faults.None(faults);
    }

    [Fact]
    public void Every_language_has_every_text_with_the_same_placeholders_links_and_tags()
    {
        var tables = Languages.Select(Table).ToList();

        var missing = tables.SelectMany(static table => table.Keys).Distinct().SelectMany(key =>
            Languages.Where((_, i) => !tables[i].ContainsKey(key)).Select(language => $"{key} is missing in {language}"));
        var different = tables[0].Keys.Where(key => tables
            .Select(table => Marks(table.GetValueOrDefault(key, tables[0][key]))).Distinct().Count() > 1);

        Faults.None(missing);
        Faults.None(different.Select(static key => $"{key} has other placeholders, links or tags in some language"));
    }

    [Fact]
    public void Every_key_that_code_or_a_template_uses_has_a_text()
    {
        var keys = Table(Languages[0]).Keys;
        var used = UsedIn("src/game", "*.cs", KeyInCode()).Concat(UsedIn("src/device", "*.cs", KeyInCode()))
            .Concat(UsedIn("assets/Prefabs", "*.xml", KeyInTemplate()))
            .Concat(UsedIn("assets/fragments", "*.xml", KeyInTemplate()))
            .Concat(UsedIn("src/server", "*.cs", KeyInCode())).Concat(UsedIn("src/server", "*.jsonc", KeyInCode()));

        var unknown = used.Where(use => use.IsWhole
            ? !keys.Contains(use.Key)
            : !keys.Any(key => key.StartsWith(use.Key, StringComparison.Ordinal)));

        Faults.None(unknown.Select(static use => $"{use.File}: {use.Key}"));
    }

    private static Dictionary<string, string> Table(string language)
    {
        var table = new TextTables(Repository.Assets).Open($"Localization/Localization_{language}");
        return LocalizationManager.GetLocalizationConfigByCsv(Encoding.UTF8.GetString(table!.Bytes));
    }

    /// <summary>
    /// The records as the app reads them, repeated ones too: the file is parted at every "@", each record at its first comma.
    /// </summary>
    private static IEnumerable<(string Key, string Text)> Records(string content) => content
        .Split('@', StringSplitOptions.RemoveEmptyEntries)
        .Select(static record => record.Split(',', 2))
        .Where(static record => record.Length == 2)
        .Select(static record => ("@" + record[0], record[1].TrimEnd(' ', '\t', '\r', '\n')));

    private static string Marks(string text) => string.Join(' ', Mark().Matches(text).Select(static mark => mark.Value).Distinct().Order());

    private static bool CanBeFilled(string text)
    {
        try
        {
            _ = !text.Contains('{') || string.Format(CultureInfo.InvariantCulture, text, [.. new object[10]]).Length >= 0;
            return true;
        }
        catch (FormatException)
        {
            return false;
        }
    }

    private static IEnumerable<(string File, string Key, bool IsWhole)> UsedIn(string folder, string files, Regex pattern)
    {
        var top = Path.Combine(Repository.Root, folder);
        if (!Directory.Exists(top))
            return [];
        return Directory.EnumerateFiles(top, files, SearchOption.AllDirectories)
            .Where(static file => !file.Contains("/obj/"))
            .SelectMany(file => File.ReadLines(file)
                .Select((line, before) => (Place: $"{Path.GetRelativePath(Repository.Root, file)}, line {before + 1}", line)))
            .SelectMany(found => pattern.Matches(found.line).Select(use =>
                (found.Place, use.Groups["key"].Value, !use.Groups["continued"].Success)));
    }

    [GeneratedRegex(@"(?<=.)@|@(?![A-Za-z0-9_]+,)")]
    private static partial Regex StrayAt();

    [GeneratedRegex(@"\{\d+|\[-\d+#|</?\w+")]
    private static partial Regex Mark();

    /// <summary>A key in quotes; one that code continues ("@Rule_" + number, $"@Rule_{number}") is the beginning of keys.</summary>
    [GeneratedRegex("""
        "(?<key>@\w+)(?:"(?!\s*\+)|(?<continued>))
        """)]
    private static partial Regex KeyInCode();

    [GeneratedRegex("""[">]\s*(?<key>@\w+)""")]
    private static partial Regex KeyInTemplate();
}
