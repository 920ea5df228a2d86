using System.Globalization;
using Corvane.Localization;

namespace Corvane;

/// <summary>
/// Between the clock, time stamps and the texts that show them. A time stamp counts seconds or milliseconds since 1970;
/// the supported ones reach to 2038.
/// </summary>
public static class DateTime_Ex
{
    public const uint DaySecondCount = 86400;

    public static readonly DateTime TimestampBaseTime = DateTime.UnixEpoch;
    public static readonly DateTime MaxTimestampBaseTime = TimestampBaseTime.AddSeconds(int.MaxValue);
    public static readonly long TimestampBaseTimeTicks = TimestampBaseTime.Ticks;

    /// <summary>The time of day in UTC.</summary>
    public static DateTime UtcNow => Clock.UtcNow.UtcDateTime;

    /// <summary>The time of day where the player is.</summary>
    public static DateTime Now => Clock.Provider.GetLocalNow().DateTime;

    /// <summary>The moment of a time stamp in UTC, of no kind.</summary>
    public static DateTime TimestampToDateTime(int timestampSecond) => TimestampToDateTime((long)timestampSecond);

    public static DateTime TimestampToDateTime(long timestampSecond) =>
        new(TimestampBaseTimeTicks + timestampSecond * TimeSpan.TicksPerSecond);

    public static DateTime TimestampMillisecondToDateTime(long timestampMillisecond) =>
        new(TimestampBaseTimeTicks + timestampMillisecond * TimeSpan.TicksPerMillisecond);

    /// <summary>The same moment where the player is; a time of no kind is taken as UTC.</summary>
    public static DateTime ToLocal(DateTime utcTime)
    {
        if (utcTime.Kind == DateTimeKind.Local)
            return utcTime;
        var offset = Clock.Provider.LocalTimeZone.GetUtcOffset(DateTime.SpecifyKind(utcTime, DateTimeKind.Utc));
        return DateTime.SpecifyKind(utcTime + offset, DateTimeKind.Local);
    }

    /// <summary>The time stamp of a moment, 0 beyond the supported ones. A time that is not marked as UTC is taken as local.</summary>
    public static int ToTimestamp_Second(DateTime dateTime) => (int)(SinceBase(UtcTicks(dateTime)) / TimeSpan.TicksPerSecond);

    public static long ToTimestamp_Millisecond(DateTime dateTime) => SinceBase(UtcTicks(dateTime)) / TimeSpan.TicksPerMillisecond;

    /// <summary>Counts a time as it stands, whatever its kind. Beyond the supported ones it is 0 and logged.</summary>
    public static int ToTimestampLocal_Second(DateTime dateTime) => (int)(SinceBaseLogged(dateTime) / TimeSpan.TicksPerSecond);

    public static long ToTimestampLocal_Millisecond(DateTime dateTime) => SinceBaseLogged(dateTime) / TimeSpan.TicksPerMillisecond;

    public static long UtcNowToTimestamp_Second() => (UtcNow.Ticks - TimestampBaseTimeTicks) / TimeSpan.TicksPerSecond;

    /// <summary>The player's wall clock as a count; only differences of two such counts mean anything.</summary>
    public static int NowToTimestampLocal_Second() => ToTimestampLocal_Second(Now);

    /// <summary>Whole days, hours and minutes from one time stamp to another.</summary>
    public static long[] GetDistanceTime(long startSecond, long endSecond)
    {
        var distance = endSecond - startSecond;
        return [distance / 86400, distance / 3600 % 24, distance / 60 % 60];
    }

    /// <summary>How far a time stamp lies ahead.</summary>
    public static TimeSpan GetTimeOffsetToCur(long timestampSecond, bool isUtcTime = true) =>
        TimestampToDateTime(timestampSecond) - (isUtcTime ? UtcNow : Now);

    /// <summary>How long a time stamp has passed.</summary>
    public static TimeSpan GetTimeOffsetFromCur(long timestampSecond, bool isUtcTime = true) =>
        -GetTimeOffsetToCur(timestampSecond, isUtcTime);

    public static DateTime TruncatedDataTime_Second(DateTime dateTime) => Truncated(dateTime, TimeSpan.TicksPerSecond);

    public static DateTime TruncatedDataTime_Minute(DateTime dateTime) => Truncated(dateTime, TimeSpan.TicksPerMinute);

    public static DateTime TruncatedDataTime_Hour(DateTime dateTime) => Truncated(dateTime, TimeSpan.TicksPerHour);

    public static DateTime TruncatedDataTime_Day(DateTime dateTime) => Truncated(dateTime, TimeSpan.TicksPerDay);

    /// <summary>Days, hours and minutes, such as 01-02-03.</summary>
    public static string TimeSpanFormat_DHM(TimeSpan span, string splitStr = "-") =>
        $"{span.Days:D2}{splitStr}{span.Hours:D2}{splitStr}{span.Minutes:D2}";

    /// <summary>Hours, minutes and seconds; whole days are left out.</summary>
    public static string TimeSpanFormat_HMS(TimeSpan span, string splitStr = "-") =>
        $"{span.Hours:D2}{splitStr}{span.Minutes:D2}{splitStr}{span.Seconds:D2}";

    /// <summary>All minutes and the seconds, such as 62:05.</summary>
    public static string SecondFormat(uint second, bool isForeceTwo = false, string minuteSendSplit = ":") =>
        isForeceTwo ? $"{second / 60:D2}{minuteSendSplit}{second % 60:D2}" : $"{second / 60}{minuteSendSplit}{second % 60}";

    /// <summary>The minutes and seconds beyond whole hours.</summary>
    public static string SecondFormat_MinusSecond(uint second, bool isForeceTwo = false, string minuteSendSplit = ":") =>
        SecondFormat(second % 3600, isForeceTwo, minuteSendSplit);

    /// <summary>The hours beyond whole days, a blank, minutes and seconds.</summary>
    public static string SecondFormat_HourMinusSecond(uint second, bool isAutoHideHour = false, bool isForeceTwo = false,
        string minuteSendSplit = ":")
    {
        second %= DaySecondCount;
        var minutes = SecondFormat_MinusSecond(second, isForeceTwo, minuteSendSplit);
        if (isAutoHideHour && second < 3600)
            return minutes;
        return isForeceTwo ? $"{second / 3600:D2} {minutes}" : $"{second / 3600} {minutes}";
    }

    /// <summary>The culture in which a language writes its dates.</summary>
    public static string GetLanguge(Language language) => language switch
    {
        Language.zh_CN => "zh-CN",
        Language.en_US => "en-us",
        Language.zh_HK => "zh-CHT",
        _ => "",
    };

    public static string GetCurLanguge() => GetLanguge(LocalizationManager.CurLanguage);

    public static string GetFormatCultureInfo(DateTime dateTime, string format, string cultureName = "en-us") =>
        dateTime.ToString(format, CultureInfo.GetCultureInfo(cultureName == "zh-CHT" ? "zh-Hant" : cultureName));

    /// <summary>A date with the names of days and months in the player's language.</summary>
    public static string GetFormatCurCultureInfo(DateTime dateTime, string format) =>
        GetFormatCultureInfo(dateTime, format, GetCurLanguge());

    public static string GetFormatCurCultureInfo_Second(long timestampSecond, bool isToLocal, string format)
    {
        var dateTime = TimestampToDateTime(timestampSecond);
        return GetFormatCurCultureInfo(isToLocal ? ToLocal(dateTime) : dateTime, format);
    }

    internal static long UtcTicks(DateTime dateTime) => dateTime.Kind == DateTimeKind.Utc
        ? dateTime.Ticks
        : dateTime.Ticks - Clock.Provider.LocalTimeZone.GetUtcOffset(DateTime.SpecifyKind(dateTime, DateTimeKind.Unspecified)).Ticks;

    private static long SinceBase(long ticks) =>
        ticks < TimestampBaseTimeTicks || ticks > MaxTimestampBaseTime.Ticks ? 0 : ticks - TimestampBaseTimeTicks;

    private static long SinceBaseLogged(DateTime dateTime)
    {
        if (dateTime < TimestampBaseTime || dateTime > MaxTimestampBaseTime)
            Debug.LogError("格林威治时间只能处理从 {0}  到 {1} 的UTC时间", TimestampBaseTime, MaxTimestampBaseTime);
        return SinceBase(dateTime.Ticks);
    }

    private static DateTime Truncated(DateTime dateTime, long unit) => new(dateTime.Ticks - dateTime.Ticks % unit, dateTime.Kind);
}
