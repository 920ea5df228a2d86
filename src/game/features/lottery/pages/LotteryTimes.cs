namespace Qel.Brenlo;

/// <summary>The clock of the lotteries, and how they write its times.</summary>
internal static class LotteryTimes
{
    /// <summary>Unix seconds by the device's clock.</summary>
    public static long Now => DateTime_Ex.UtcNowToTimestamp_Second();

    public static bool IsOnSale(LotyIssueResponse issue) => Now <= issue.stopTime;

    /// <summary>Whether the draw before this issue is newer than all that are known.</summary>
    public static bool IsAfter(LotyIssueResponse? issue, List<LotySimpleIssueModel> draws) =>
        !string.IsNullOrEmpty(issue?.prevOpenCode) && draws is [var newest, ..] && newest.issue < issue.prevIssue;

    /// <summary>A local time in a pattern, in the words of the app's language.</summary>
    public static string Local(long time, string pattern) => DateTime_Ex.GetFormatCurCultureInfo_Second(time, true, pattern);

    /// <summary>As "Mar 5,9:07" or "3月5日,9:07".</summary>
    public static string DrawTime(long time)
    {
        var local = DateTime_Ex.ToLocal(DateTime_Ex.TimestampToDateTime(time));
        var day = LanguageController.CurrentLanguage == LanguageType.en_US
            ? $"{(DateType)local.Month} {local.Day}"
            : $"{local.Month}月{local.Day}日";
        return $"{day},{local.Hour}:{local.Minute:00}";
    }

    /// <summary>The line that tells when an order is drawn.</summary>
    public static string OrderLine(long openTime) => Say("@super_lotto_play_success_open_time") + Local(openTime, "dddd,MMM dd  hh:mm  tt");

    /// <summary>The line that names an issue.</summary>
    public static string IssueLine(object issue) => $"{Say("@ball_5_draw_h_draw")} {issue}";
}
