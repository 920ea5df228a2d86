using System.Globalization;
using Corvane;

namespace Qel.Brenlo;

/// <summary>How the football pages and requests write numbers and times, whatever the device's own format is.</summary>
internal static class MatchNumbers
{
    /// <summary>The shortest form. Fifteen digits hide the error of a product: 100 at 2.3 is 230.</summary>
    public static string General(double number) => number.ToString("G15", CultureInfo.InvariantCulture);

    /// <summary>Whole coins, with their thousands set apart.</summary>
    public static string Grouped(double coins) => coins.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>A moment in the device's time.</summary>
    public static string Local(long seconds, string format) =>
        DateTime_Ex.ToLocal(DateTime_Ex.TimestampToDateTime(seconds)).ToString(format, CultureInfo.InvariantCulture);
}
