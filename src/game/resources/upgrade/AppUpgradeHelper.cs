using Corvane.Localization;

namespace Corvane.Upgrade;

/// <summary>Says in which language an upgrade speaks.</summary>
public static class AppUpgradeHelper
{
    public static UpgradeLanguage GetCurUpgradeLanguage() => TransformLanguage(LocalizationManager.CurLanguage);

    /// <summary>An unknown language is an error, and counts as Chinese.</summary>
    public static UpgradeLanguage TransformLanguage(Language language)
    {
        if (!Enum.IsDefined(language))
            Debug.LogError("TransformLanguage Fail,没有定义的语言{0}", language);
        return language == Language.en_US ? UpgradeLanguage.English : UpgradeLanguage.Chinese;
    }
}
