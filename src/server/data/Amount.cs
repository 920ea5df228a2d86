using System.Globalization;

namespace Server;

/// <summary>So many of one kind: coins, diamonds and the like are whole, cash is in cents.</summary>
internal readonly record struct Amount(BusiType Kind, long Number)
{
    public static Amount Coins(long number) => new(BusiType.Coin, number);

    public static Amount Cents(long number) => new(BusiType.Dollar, number);

    /// <summary>The number as the app shows it: dollars for cash.</summary>
    public double Shown => Kind == BusiType.Dollar ? Number / 100.0 : Number;

    /// <summary>The same in a text: "$0.30", "1,000".</summary>
    public string Text => Shown.ToString(Kind == BusiType.Dollar ? "$0.00" : "N0", CultureInfo.InvariantCulture);
}
