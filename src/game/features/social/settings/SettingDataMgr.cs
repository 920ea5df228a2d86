using System.Text.RegularExpressions;

namespace Qel.Brenlo;

/// <summary>The languages to choose from, and what an address looks like.</summary>
public static partial class SettingDataMgr
{
    public static List<LanguageConfigureInfor> s_AllConfigureData { get; } =
    [
        new() { mName = "en_US", mFullName = "English", mDisplay = "English", mEnumType = LanguageType.en_US },
        new() { mName = "zh_CN", mFullName = "Simplified Chinese", mDisplay = "中文(简体)", mEnumType = LanguageType.zh_CN },
        new() { mName = "zh_HK", mFullName = "Traditional Chinese", mDisplay = "中文(繁體)", mEnumType = LanguageType.zh_HK },
    ];

    /// <summary>Whether a text holds an address; it may hold more.</summary>
    public static bool isEmailAddress(string content) => RegexEmail().IsMatch(content);

    [GeneratedRegex(@"\w+([-+.']\w+)*@\w+([-.]\w+)*\.\w+([-.]\w+)*")]
    private static partial Regex RegexEmail();
}
