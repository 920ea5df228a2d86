using System.Text.Json.Nodes;

namespace Server;

/// <summary>The countries that addresses and phone numbers can be in: those whose regions the app knows.</summary>
internal sealed class Countries(string assets)
{
    /// <summary>Their names in a language with their dialling codes. The app takes the first one until a player chooses.</summary>
    public CountryCodeModel[] List(Language language)
    {
        var codes = Read("Localization/CountryCode.json");
        var keys = File.ReadAllText(Path.Combine(assets, $"Localization/CountryName_{language}.txt"))
            .Split("\r\t", StringSplitOptions.RemoveEmptyEntries)
            .Select(static record => record.Split('\t'))
            .ToDictionary(static record => record[1], static record => record[0]);
        return [.. Read("Countries/countries.json").Select(country => country.Key).Where(keys.ContainsKey)
            .Select(name => new CountryCodeModel { country = name, code = (string)codes[keys[name]]!["code"]! })];
    }

    private JsonObject Read(string file) => JsonNode.Parse(File.ReadAllText(Path.Combine(assets, file)))!.AsObject();
}
