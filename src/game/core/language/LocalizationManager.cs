using System.Text.RegularExpressions;

namespace Corvane.Localization;

/// <summary>The languages that have a text table.</summary>
public enum Language
{
    zh_CN = 1,
    zh_HK = 2,
    en_US = 4,
}

/// <summary>Gives the texts that code and templates name by a key such as "@completed".</summary>
public static partial class LocalizationManager
{
    private static readonly Dictionary<Language, Dictionary<string, string>> mAllSupportLanguageConfig = [];

    static LocalizationManager() => Assets.Sources.Add(new TextTables(AssetFolder.Root));

    public static Language CurLanguage { get; private set; } = Language.zh_CN;

    /// <summary>Whether any table was loaded.</summary>
    public static bool mIsReadyGetLocalization { get; private set; }

    /// <summary>Hears of each key that has no text, also while diagnostic lines are off.</summary>
    public static Action<string>? KeyMissed { get; set; }

    public static string GetLocalizationByKey(string? key) => GetLocalizationByKey(key, CurLanguage);

    /// <summary>The text of a key, empty when there is none.</summary>
    public static string GetLocalizationByKey(string? key, Language language)
    {
        if (string.IsNullOrEmpty(key))
        {
            ApplicationManager.LogDebugError("GetLocalizationByKey Fail,parameter key  is Null");
            return "";
        }
        key = key.Trim();
        if (!mAllSupportLanguageConfig.ContainsKey(language))
            LoadLocalizationConfig(language);
        if (mAllSupportLanguageConfig[language].TryGetValue(key, out var text))
            return text.Replace(@"\n", "\n");
        KeyMissed?.Invoke(key);
        ApplicationManager.LogDebugError("GetLocalizationByKey Fail,No Key={0}           Of Language={1}", key, language);
        return "";
    }

    /// <summary>The text of a key; any other text as it is.</summary>
    public static string LocalizationStringCheck(string? targetString)
    {
        if (string.IsNullOrEmpty(targetString))
            return "";
        var isKey = targetString.StartsWith(ConstDefine.S_LocalizationKeyFlag, StringComparison.Ordinal);
        return isKey ? GetLocalizationByKey(targetString) : targetString;
    }

    /// <summary>Whether the current table is loaded and lacks a key.</summary>
    public static bool Lacks(string key) => mAllSupportLanguageConfig.GetValueOrDefault(CurLanguage)?.ContainsKey(key) == false;

    public static bool CheckIfMatchLocalizationKey(string? key) => !string.IsNullOrEmpty(key) && s_LocalizationKeyReg().IsMatch(key);

    /// <summary>Makes a language current and has the pages translate their texts. Tables are loaded on first use.</summary>
    public static void ChangeLanguage(Language language, bool isForce)
    {
        if (!isForce && mIsReadyGetLocalization && language == CurLanguage)
            return;
        CurLanguage = language;
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifySwitchLanguage);
    }

    public static void LoadDefaultLocalizationConfig() => LoadLocalizationConfig(CurLanguage);

    /// <summary>Reads the table of a language, in place of the one it had.</summary>
    public static void LoadLocalizationConfig(Language language)
    {
        var path = GetLocalizationConfigFileName(ApplicationManager.mLocalizationExportFormatType, language);
        var file = IOUtility.GetPathWithOutExtension($"{ConstDefine.S_LocalizationDirectoryName}/{path}");
        var content = ResourcesManagerUtility.LoadTextAssetAssetSync(file);
        mIsReadyGetLocalization = true;
        GetLocalizationConfigByFormat(content, language, ApplicationManager.mLocalizationExportFormatType);
    }

    public static string GetLocalizationConfigFileName(ExportFormatEnum format, Language targetLanguage)
    {
        if (format == ExportFormatEnum.Csv)
            return $"{ConstDefine.S_LocalizationDirectoryName}_{targetLanguage}.csv";
        Debug.LogError("S_LocalizationConfigFileName Fail,无法识别的格式 " + format);
        return "";
    }

    public static void GetLocalizationConfigByFormat(string content, Language language, ExportFormatEnum exportFormat)
    {
        if (exportFormat == ExportFormatEnum.Csv)
            mAllSupportLanguageConfig[language] = GetLocalizationConfigByCsv(content);
        else
            Debug.LogError("GetLocalizationConfigByFormat Fail,没有定义的类型");
    }

    /// <summary>Reads records of a key, a comma and a text. A key begins each, so texts may hold commas and line breaks.</summary>
    public static Dictionary<string, string> GetLocalizationConfigByCsv(string content)
    {
        var table = new Dictionary<string, string>();
        foreach (var record in content.Split(ConstDefine.S_LocalizationKeyFlag, StringSplitOptions.RemoveEmptyEntries))
        {
            var comma = record.IndexOf(CsvUtility.CsvSeparatorChar);
            if (comma >= 0)
                table[ConstDefine.S_LocalizationKeyFlag + record[..comma]] = record[(comma + 1)..].TrimEnd(' ', '\t', '\r', '\n');
        }
        return table;
    }

    [GeneratedRegex("^(@)+[A-Za-z0-9_]+$")]
    private static partial Regex s_LocalizationKeyReg();
}
