using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>The language that the player chose, and the countries in it.</summary>
[OfDevice]
public static class LanguageController
{
    private const string S_CountryNamePath = "Localization/CountryName_{0}";
    private const string S_CountryCodePath = "Localization/CountryCode";
    private const string S_CountriesPath = "Countries/countries";

    public static LanguageType CurrentLanguage { get; private set; } = LanguageType.zh_CN;

    /// <summary>Names by country key.</summary>
    public static Dictionary<string, string> CountryName { get; } = [];

    /// <summary>Dialling codes by country key.</summary>
    public static Dictionary<string, string> CountryCode { get; } = [];

    /// <summary>Regions by the country's name.</summary>
    public static Dictionary<string, List<string>> Countries { get; } = [];

    /// <summary>Takes up the stored choice or the device's language, and loads the countries in it.</summary>
    public static void Initaield()
    {
        var stored = (LanguageType)PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.RecordLastSelectLanguage, (int)LanguageType.unkown);
        Apply(stored == LanguageType.unkown ? GetDefaultLanguage() : stored);
        LoadCountryName();
        LoadCountries();
    }

    public static LanguageType GetLanguageType() => CurrentLanguage;

    /// <summary>The device's language, if the app speaks it, else English.</summary>
    public static LanguageType GetDefaultLanguage()
    {
        var device = Host.Language;
        if (!device.StartsWith("zh", StringComparison.OrdinalIgnoreCase))
            return LanguageType.en_US;
        // What follows "zh" decides: the script where it is named (zh-Hans-HK), else the region.
        var isTraditional = device.ToUpperInvariant().Split('-', '_') is [_, "HANT" or "CHT" or "TW" or "HK" or "MO", ..];
        return isTraditional ? LanguageType.zh_HK : LanguageType.zh_CN;
    }

    /// <summary>The language whose texts are shown.</summary>
    public static Language TranslateToLanguage(LanguageType language) => language switch
    {
        LanguageType.zh_CN => Language.zh_CN,
        LanguageType.zh_HK => Language.zh_HK,
        _ => Language.en_US,
    };

    /// <summary>The tag by which the servers know the language.</summary>
    public static string GetLanguageString(LanguageType language) => language switch
    {
        LanguageType.zh_CN => "zh-CN",
        LanguageType.zh_HK => "en-HK",
        _ => "en-US",
    };

    /// <summary>Takes up a choice of the player and stores it.</summary>
    public static void UpdateCurrentLanguage(LanguageType language)
    {
        if (language == CurrentLanguage)
            return;
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.RecordLastSelectLanguage, (int)language);
        Apply(language);
    }

    /// <summary>The country's name, or the key itself when it is unknown.</summary>
    public static string GetCountryName(string key) => CountryName.GetValueOrDefault(key, key);

    /// <summary>The country's dialling code, or the key itself when it is unknown.</summary>
    public static string GetCountryCode(string key) => CountryCode.GetValueOrDefault(key, key);

    /// <summary>The country's regions; none when it is unknown.</summary>
    public static List<string>? GetCountries(string key) => Countries.GetValueOrDefault(key);

    private static void Apply(LanguageType language)
    {
        CurrentLanguage = language;
        Font.Language = language switch
        {
            LanguageType.zh_CN => "zh-CN",
            LanguageType.zh_HK => "zh-HK",
            _ => "en-US",
        };
        LocalizationManager.ChangeLanguage(TranslateToLanguage(language), false);
    }

    /// <summary>Each record is a key, a tab and a name, and ends with a carriage return and a tab.</summary>
    private static void LoadCountryName()
    {
        CountryName.Clear();
        var path = string.Format(S_CountryNamePath, CurrentLanguage);
        var text = ResourcesManagerUtility.LoadTextAssetAssetSync(path);
        if (text.Length == 0)
        {
            Debug.LogError("加载国家代码失败" + path);
            return;
        }
        foreach (var record in text.Split("\r\t")[..^1])
        {
            if (record.Split('\t', 2) is not [var key, var name])
                Debug.LogError("LanguageData without a key: {0}", record);
            else if (!CountryName.TryAdd(key, name.Replace("\t", "")))
                Debug.LogError("LanguageData repeat Key! :{0}", key);
        }
        LoadCountryCode();
    }

    private static void LoadCountryCode()
    {
        CountryCode.Clear();
        if (Read<Dictionary<string, Dictionary<string, string>>>(S_CountryCodePath) is not { } countries)
        {
            Debug.LogError("加载国家代码失败");
            return;
        }
        foreach (var (key, country) in countries)
            if (country.TryGetValue("code", out var code))
                CountryCode[key] = code;
    }

    private static void LoadCountries()
    {
        Countries.Clear();
        if (Read<Dictionary<string, List<string>>>(S_CountriesPath) is not { } countries)
        {
            Debug.LogError("加载国家地区失败");
            return;
        }
        foreach (var (key, regions) in countries)
            Countries[key] = regions;
    }

    private static T? Read<T>(string path) where T : class =>
        SerializeManager.DeserializeObject<T>(ResourcesManagerUtility.LoadTextAssetAssetSync(path));
}
