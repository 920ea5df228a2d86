namespace Qel.Protocol.Rules;

/// <summary>The 25 fields of the sic bo table in the order of a round's options, and what each pays, as it stands on the felt.</summary>
public static class SicboRules
{
    /// <summary>The total 4; those up to 17 follow.</summary>
    public const int FirstTotal = 0;

    /// <summary>Two ones; the other doubles follow.</summary>
    public const int FirstDouble = 14;

    public const int Odd = 20;
    public const int Even = 21;
    public const int Small = 22;
    public const int Big = 23;
    public const int AnyTriple = 24;

    /// <summary>Coins paid for each coin on a field that wins, the coin included.</summary>
    public static IReadOnlyList<decimal> Pays { get; } =
    [
        68, 34, 20, 14, 10, 8, 7.5m, 7.5m, 8, 10, 14, 20, 34, 68,
        13, 13, 13, 13, 13, 13,
        2, 2, 2, 2, 34,
    ];
}
