using System.Globalization;
using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>How pages write texts and amounts: with the same digits and signs in every language.</summary>
internal static class Phrases
{
    /// <summary>The text of a key with its holes filled.</summary>
    public static string Say(string key, params object?[] values)
    {
        var text = LocalizationManager.GetLocalizationByKey(key);
        return values.Length == 0 ? text : string.Format(CultureInfo.InvariantCulture, text, values);
    }

    /// <summary>Shows a text, or that of a key, for two seconds; an empty one shows nothing.</summary>
    public static void Tell(string? text) => UIPageHelpUtility.PushErrorMessage(text);

    /// <summary>The same for what he hears only once: it stays when he goes to another page, and until he has seen it.</summary>
    public static void TellAnywhere(string? text, float seconds = 2) =>
        UIPageHelpUtility.PushErrorMessage(text, isBelongCurPage: false, seconds);

    /// <summary>The same about a field of a form, which is typed in next.</summary>
    public static void Tell(string text, InputField wrong)
    {
        Tell(text);
        wrong.Focus();
    }

    /// <summary>"$12.50".</summary>
    public static string Cash(double dollars) => "$" + QelCommon.HandleCurrencyDisplay(dollars, 2);

    /// <summary>"12,500".</summary>
    public static string Coins(double coins) => coins.ToString("#,##0", CultureInfo.InvariantCulture);

    /// <summary>A wait as all its minutes and the seconds: "62:05".</summary>
    public static string Minutes(long seconds, string between = ":") => $"{seconds / 60:D2}{between}{seconds % 60:D2}";

    /// <summary>The shortest form, without the dust that sums of tenths leave: "4.99", "10".</summary>
    public static string Plain(double number) => number.ToString("G15", CultureInfo.InvariantCulture);
}
