/*
 * Checks how amounts, names, dates and time spans are turned into text. Expected texts are fixed,
 * while the culture, language, time zone and clock are set by the test that needs them. Those
 * settings have to be in place before a helper is called, because the text is made at the moment
 * of the call. Dispose puts the thread's culture back after each test.
 */
using System.Globalization;
using Corvane.Localization;

namespace Game.Tests.Core;

public class FormatTests : AppWorld
{
    /// <summary>
    /// Read when the test object is created, before a test can change the culture.
    /// </summary>
    private readonly CultureInfo mCulture = CultureInfo.CurrentCulture;

    public override void Dispose()
    {
        CultureInfo.CurrentCulture = mCulture;
        base.Dispose();
    }

    /// <summary>
    /// HandleMoneyFormat rounds, so 999.5 becomes 1K and 999,999 becomes 1000K without moving on to
    /// M; HandleMoneyIntFormat cuts instead, so 999.5 gives 0K. HandleCurrencyDisplay agrees with
    /// rounding to two decimals and then cutting to the number asked for: 1.96 gives 1.9, but 1.996
    /// becomes 2.00 first and gives 2.0. Halves go up even where the double lies slightly below, as
    /// with 2.675. ConverDoubleToIntN0 stops at the largest int.
    /// </summary>
    [Theory]
    [InlineData("en-US")]
    [InlineData("de-DE")]
    [InlineData("th-TH")] // counts the years differently
    public void Amounts_and_dates_look_the_same_in_every_culture(string culture)
    {
        // Has to come before the array, since the texts are made while the array is built.
        CultureInfo.CurrentCulture = new CultureInfo(culture);
        (string Made, string Expected)[] cases =
        [
            (QelCommon.HandleMoneyFormat(999, true), "999"),
            (QelCommon.HandleMoneyFormat(999.5, true), "1K"),
            (QelCommon.HandleMoneyFormat(1500, true), "1.5K"),
            (QelCommon.HandleMoneyFormat(999_999, true), "1000K"),
            (QelCommon.HandleMoneyFormat(1234.5), "1234.5"),
            (QelCommon.HandleMoneyFormat(0.1 + 0.2), "0.3"),
            (QelCommon.HandleMoneyFormat(1_234_567), "1.23M"),
            (QelCommon.HandleMoneyFormat(2_675_000), "2.68M"),
            (QelCommon.HandleMoneyFormat(2_500_000_000), "2.5B"),
            (QelCommon.HandleMoneyFormat(1e12), "1000B"),
            (QelCommon.HandleMoneyFormat(-1), ""),
            (QelCommon.HandleMoneyFormat(double.NaN), ""),
            (QelCommon.HandleMoneyIntFormat(999), "999"),
            (QelCommon.HandleMoneyIntFormat(999.5), "0K"),
            (QelCommon.HandleMoneyIntFormat(1999), "1K"),
            (QelCommon.HandleMoneyIntFormat(1_999_999), "1M"),
            (QelCommon.HandleMoneyIntFormat(-0.5), ""),
            (QelCommon.ConverDoubleToIntN0(1234567.89), "1,234,567"),
            (QelCommon.ConverDoubleToIntN0(-1234.9), "-1,234"),
            (QelCommon.ConverDoubleToIntN0(3e9), "2,147,483,647"),
            (QelCommon.HandleCurrencyDisplay(12.345, 2), "12.35"),
            (QelCommon.HandleCurrencyDisplay(2.675, 2), "2.68"),
            (QelCommon.HandleCurrencyDisplay(12.5), "12"),
            (QelCommon.HandleCurrencyDisplay(0.999, 2), "1.00"),
            (QelCommon.HandleCurrencyDisplay(1.96, 1), "1.9"),
            (QelCommon.HandleCurrencyDisplay(1.996, 1), "2.0"),
            (QelCommon.HandleCurrencyDisplay(1.5, 3), "1.500"),
            (QelCommon.HandleCurrencyDisplay(1234567.891, 2), "1234567.89"),
            (QelCommon.HandleCurrencyDisplay(-0.001, 2), "0.00"),
            (QelCommon.HandleCurrencyDisplay(double.NaN, 2), "NaN"),
            (QelCommon.HandleMoneyFormat(double.PositiveInfinity), "InfinityB"),
            (QelCommon.DataTimeFormat(1_000_000_000), "09.09.2001 01:46:40"),
        ];

        Assert.Equal(cases.Select(static entry => entry.Expected), cases.Select(static entry => entry.Made));
        // The whole list logs one error, although several inputs are negative or not a number.
        Assert.Single(Errors);
    }

    [Fact]
    public void Names_and_plurals_follow_the_language()
    {
        // The language is shared state and decides both the cut length and the plural.
        LanguageController.UpdateCurrentLanguage(LanguageType.en_US);
        // A text longer than the limit of 10 is cut to 8 characters plus dots, whereas exactly 10
        // pass whole.
        Assert.Equal("abcdefgh...", QelCommon.HandleStringLength("abcdefghijkl", 10));
        Assert.Equal("abcdefghij", QelCommon.HandleStringLength("abcdefghij", 10));
        // The emoji takes two chars, at positions 7 and 8. A cut after 8 would split the pair, so
        // the text ends one earlier.
        Assert.Equal("abcdefg...", QelCommon.HandleStringLength("abcdefg😀jkl", 10));
        // The ending is added for 2 and removed for 1, and a text that already has it doesn't get
        // a second one; 0 counts as singular here.
        Assert.Equal(["Orders", "Orders", "Order", "Order"],
            [QelCommon.JudgeTextIsS("Order", 2), QelCommon.JudgeTextIsS("Orders", 2), QelCommon.JudgeTextIsS("Orders", 1),
                QelCommon.JudgeTextIsS("Order", 0)]);

        LanguageController.UpdateCurrentLanguage(LanguageType.zh_CN);
        // In Chinese the same limit leaves 4 characters, and no plural ending is added.
        Assert.Equal("abcd...", QelCommon.HandleStringLength("abcdefghijkl", 10));
        Assert.Equal("Order", QelCommon.JudgeTextIsS("Order", 2));
    }

    [Fact]
    public void Times_are_those_of_the_player()
    {
        const int billion = 1_000_000_000;
        // Eight hours ahead of UTC, so 31 January 20:00 UTC is already 1 February 04:00 for the
        // player, which the check of the day relies on.
        Time.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(8), "East", "East"));
        Time.SetUtcNow(new DateTimeOffset(2026, 1, 31, 20, 0, 0, TimeSpan.Zero));
        var early = new DateTime(1970, 1, 2, 8, 0, 0);

        Assert.Equal("09.09.2001 09:46:40", QelCommon.DataTimeFormat(billion));
        Assert.Equal("01.01.1970 08:00", QelCommon.DataTimeFormat_DDMMYYYY_HH_MM(0));
        // A round trip through local time must give back the same second.
        Assert.Equal(billion, DateTime_Ex.ToTimestamp_Second(DateTime_Ex.ToLocal(DateTime_Ex.TimestampToDateTime(billion))));
        Assert.Equal(1, DateTime_Ex.Now.Day);
        Assert.Equal(8 * 3600, DateTime_Ex.NowToTimestampLocal_Second() - DateTime_Ex.UtcNowToTimestamp_Second());
        // The date is read as local time: 08:00 less 8 hours is midnight UTC on 2 January, 86400
        // seconds. The local variant leaves the offset in: 32 hours, 115200 seconds.
        Assert.Equal((86400, 115200), (DateTime_Ex.ToTimestamp_Second(early), DateTime_Ex.ToTimestampLocal_Second(early)));
        Assert.Equal(TimeSpan.FromMinutes(-5), DateTime_Ex.GetTimeOffsetToCur(DateTime_Ex.UtcNowToTimestamp_Second() - 300));
        // Times that don't fit an int timestamp give 0 instead of overflowing: one second past the
        // maximum, one second before 1970, and the default date. None of them logs an error,
        // unlike the millisecond variant below.
        Assert.Equal([int.MaxValue, 0, 0, 0],
            new[]
            {
                DateTime_Ex.MaxTimestampBaseTime,
                DateTime_Ex.MaxTimestampBaseTime.AddSeconds(1),
                DateTime.UnixEpoch.AddSeconds(-1),
                default,
            }
                .Select(DateTime_Ex.ToTimestamp_Second));
        Assert.Empty(Errors);
        Assert.Equal(0, DateTime_Ex.ToTimestampLocal_Millisecond(default));
        Assert.Single(Errors);
    }

    [Fact]
    public void Spans_and_countdowns_are_written_as_asked()
    {
        // One day, 2 hours, 3 minutes and 4 seconds: different numbers, so a swapped or dropped
        // part shows. In the cases, 3725 seconds are 1 h 2 min 5 s, written as 62:05 with total
        // minutes or 02:05 without the hour. 90000 seconds are 25 hours, and the hour starts again
        // at 01. A distance of -90 seconds is cut towards zero to -1 minute.
        var span = new TimeSpan(1, 2, 3, 4);
        (string Made, string Expected)[] cases =
        [
            (DateTime_Ex.TimeSpanFormat_DHM(span, ":"), "01:02:03"),
            (DateTime_Ex.TimeSpanFormat_HMS(span), "02-03-04"),
            (DateTime_Ex.SecondFormat(125, true), "02:05"),
            (DateTime_Ex.SecondFormat(3725, true), "62:05"),
            (DateTime_Ex.SecondFormat(5), "0:5"),
            (DateTime_Ex.SecondFormat_MinusSecond(3725, true), "02:05"),
            (DateTime_Ex.SecondFormat_HourMinusSecond(3725, false, true), "01 02:05"),
            (DateTime_Ex.SecondFormat_HourMinusSecond(125, true, true), "02:05"),
            (DateTime_Ex.SecondFormat_HourMinusSecond(90000, false, true), "01 00:00"),
            (string.Join(' ', DateTime_Ex.GetDistanceTime(0, 90061)), "1 1 1"),
            (string.Join(' ', DateTime_Ex.GetDistanceTime(100, 10)), "0 0 -1"),
        ];
        Assert.Equal(cases.Select(static entry => entry.Expected), cases.Select(static entry => entry.Made));

        Assert.Equal(["Sun, 09 Sep", "周日, 09 9月", "週日, 09 9月"], new[] { Language.en_US, Language.zh_CN, Language.zh_HK }.Select(language =>
        {
            // The language must change before the date is formatted, as the day and month names
            // come from it. The query is lazy, so each language is set just before its own text is
            // made.
            LocalizationManager.ChangeLanguage(language, true);
            return DateTime_Ex.GetFormatCurCultureInfo_Second(1_000_000_000, false, "ddd, dd MMM");
        }));
    }
}
