using System.Globalization;

namespace Server;

/// <summary>What the server says to players, from the same tables as the app's own texts.</summary>
internal sealed class Texts(string assets)
{
    private readonly Lazy<Dictionary<string, string>>[] tables =
        [.. Enum.GetValues<Language>().Select(language => new Lazy<Dictionary<string, string>>(() => Load(assets, language)))];

    /// <summary>The language of a tag that the app sends. Traditional Chinese calls itself "en-HK".</summary>
    public static Language LanguageOf(string? tag) => tag switch
    {
        "zh-CN" => Language.zh_CN,
        "en-HK" => Language.zh_HK,
        _ => Language.en_US,
    };

    /// <summary>The text of a key with its values filled in. What is no key stays as it is.</summary>
    public string Say(Language language, string key, params object[] values)
    {
        if (!key.StartsWith('@'))
            return key;
        var text = tables[(int)language].Value.GetValueOrDefault(key, key);
        return values.Length == 0 ? text : string.Format(CultureInfo.InvariantCulture, text, values);
    }

    private static Dictionary<string, string> Load(string assets, Language language)
    {
        var table = new Dictionary<string, string>();
        foreach (var file in Directory.GetFiles(Path.Combine(assets, "Localization", "texts"), $"*.{language}.csv"))
            foreach (var line in File.ReadLines(file).Where(static line => line.StartsWith('@')))
            {
                var comma = line.IndexOf(',');
                if (comma > 0)
                    table[line[..comma]] = line[(comma + 1)..].TrimEnd(' ').Replace("\\n", "\n");
            }
        return table;
    }
}
