/*
 * Checks that the country names, dialling codes and region lists agree with each other. Names
 * loads one tab-separated table per language, Read loads the JSON files, and the test collects the
 * mismatches so that one run reports them together.
 */
using System.Text.Json;

namespace Game.Tests.Core;

public class CountryTests
{
    /// <summary>Pages look regions up by the country's name in the player's language, dialling codes and names by its key.</summary>
    [Fact]
    public void Countries_have_a_code_and_three_names_and_regions_under_all_or_none_of_them()
    {
        var names = new[] { "en_US", "zh_CN", "zh_HK" }.Select(Names).ToList();
        var codes = Read<Dictionary<string, Dictionary<string, string>>>("Localization/CountryCode.json");
        var regions = Read<Dictionary<string, string[]>>("Countries/countries.json");

        var faults = new List<string>();
        // The union also brings in countries that are missing from some of the tables or have just
        // a code.
        foreach (var country in names.SelectMany(static table => table.Keys).Union(codes.Keys))
        {
            // An absent name becomes an empty string, which the next check reports.
            var own = names.Select(table => table.GetValueOrDefault(country, "")).ToList();
            if (own.Contains("") || !codes.TryGetValue(country, out var entry) || !int.TryParse(entry["code"], out _))
                faults.Add($"{country} lacks a name or its code");
            // Three lookups giving true, true, false leave two distinct values and are a fault;
            // three equal answers leave one.
            if (own.Select(regions.ContainsKey).Distinct().Count() > 1)
                faults.Add($"{country} has regions in some languages only");
        }

        // The reverse check finds region entries that are empty or match no name in the three
        // languages.
        faults.AddRange(regions.Where(entry => entry.Value.Length == 0 || !names.Any(table => table.ContainsValue(entry.Key)))
            .Select(static entry => $"{entry.Key} has no regions or is no country's name"));
        Faults.None(faults);
    }

    private static Dictionary<string, string> Names(string language)
    {
        // A record ends in "\r\t", so splitting leaves an empty last piece, which is asserted and
        // then cut off. A repeated key would make ToDictionary throw.
        var records = File.ReadAllText(Path.Combine(Repository.Assets, $"Localization/CountryName_{language}.txt")).Split("\r\t");
        Assert.Equal("", records[^1]);
        return records[..^1].Select(static record => record.Split('\t'))
            .ToDictionary(static record => record[0], static record => record[1]);
    }

    private static T Read<T>(string path) => JsonSerializer.Deserialize<T>(File.ReadAllText(Path.Combine(Repository.Assets, path)))!;
}
