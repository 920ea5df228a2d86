using System.Globalization;
using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>
/// What all pages use to show things: amounts, names and dates as text here; checks, pictures and fitting texts in the other parts.
/// </summary>
public static partial class QelCommon
{
    public static readonly DateTime UnixEpoch = DateTime.UnixEpoch;

    private static CultureInfo Form => CultureInfo.InvariantCulture;

    /// <summary>A short amount such as 1.23M; thousands are shortened only with isHaveK. A negative one is empty.</summary>
    public static string HandleMoneyFormat(double money, bool isHaveK = false) => money switch
    {
        >= 1_000_000_000 => Short(money / 1_000_000_000) + "B",
        >= 1_000_000 => Short(money / 1_000_000) + "M",
        > 999 when isHaveK => Short(money / 1000) + "K",
        >= 0 => Plain(money),
        _ => "",
    };

    /// <summary>A short amount in whole units such as 1M.</summary>
    public static string HandleMoneyIntFormat(double money) => money switch
    {
        >= 1_000_000_000 => Whole(money / 1_000_000_000) + "B",
        >= 1_000_000 => Whole(money / 1_000_000) + "M",
        > 999 => Whole(money / 1000) + "K",
        >= 0 => Plain(money),
        _ => "",
    };

    /// <summary>The number without its fraction, at most the largest int.</summary>
    public static int ConvertToInt(double number)
    {
        if (number > int.MaxValue)
            Debug.LogError(" 数据 {0} 超过最大显示整数 ", number);
        return (int)Math.Min(number, int.MaxValue);
    }

    /// <summary>The number without its fraction, as 1,234,567.</summary>
    public static string ConverDoubleToIntN0(double number) => ConvertToInt(number).ToString("N0", Form);

    /// <summary>An amount rounded to cents and shown with so many decimals.</summary>
    public static string HandleCurrencyDisplay(double amount, int num = 0)
    {
        var text = Rounded(amount, "F2");
        var point = text.IndexOf('.');
        if (point < 0)
            return text;
        return num == 0 ? text[..point] : text.PadRight(point + 1 + num, '0')[..(point + 1 + num)];
    }

    /// <summary>How many characters follow the point; all of them when there is none.</summary>
    public static int CheckIsDecimal(string str) => str.Length - str.IndexOf('.') - 1;

    /// <summary>A name cut to a length with "...". Chinese names are cut sooner, since their characters are wider.</summary>
    public static string HandleStringLength(string? value, int length)
    {
        if (string.IsNullOrEmpty(value))
            return "";
        if (LanguageController.CurrentLanguage is LanguageType.zh_CN or LanguageType.zh_TW or LanguageType.zh_HK)
            length -= 4;
        return value.Length > length ? value.Beginning(length - 2) + "..." : value;
    }

    /// <summary>A player's name, cut at 16 whatever the length given.</summary>
    public static string HandleNickNameLangth(string? name, int length = 16) => HandleStringLength(name, 16);

    /// <summary>An English noun with or without its plural "s".</summary>
    public static string JudgeTextIsS(string text, int number)
    {
        if (LocalizationManager.CurLanguage != Language.en_US || text.EndsWith('s') == number > 1)
            return text;
        return number > 1 ? text + "s" : text[..^1];
    }

    /// <summary>A time stamp in seconds as the player's date and time.</summary>
    public static string DataTimeFormat(long dataTimeSecond) => LocalTime(dataTimeSecond, "dd.MM.yyyy HH:mm:ss");

    public static string DataTimeFormat_DDMMYYYY(long dataTimeSecond) => LocalTime(dataTimeSecond, "dd.MM.yyyy");

    public static string DataTimeFormat_DDMMYYYY_HH_MM(long dataTimeSecond) => LocalTime(dataTimeSecond, "dd.MM.yyyy HH:mm");

    public static string LocalTime(long second, string format) =>
        DateTime_Ex.ToLocal(DateTime_Ex.TimestampToDateTime(second)).ToString(format, Form);

    /// <summary>The milliseconds since 1970 of any moment.</summary>
    public static long DateTimeToLong(DateTime dateTime) =>
        (DateTime_Ex.UtcTicks(dateTime) - UnixEpoch.Ticks) / TimeSpan.TicksPerMillisecond;

    private static string Plain(double number) => number.ToString("G15", Form);

    private static string Short(double number) => Rounded(number, "0.##");

    /// <summary>As a decimal a number keeps the digits that were meant, and halves are rounded up. Not every double is one.</summary>
    private static string Rounded(double number, string format) =>
        Math.Abs(number) < (double)decimal.MaxValue ? ((decimal)number).ToString(format, Form) : number.ToString(format, Form);

    private static string Whole(double number) => ((int)number).ToString(Form);
}
