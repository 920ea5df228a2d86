/*
 * Carries one user's dividend as plain values that nothing here checks.
 */
namespace Qel.Protocol;

/// <summary>Yesterday's dividend and the lucky status behind it.</summary>
public class YesterdayDividendModel
{
    public int id { get; set; }
    public long uid { get; set; }
    public int dividendType { get; set; }
    public int dividendAt { get; set; }
    public double amount { get; set; } // dollars
    public int createdAt { get; set; }
    public int updatedAt { get; set; }
    public LuckyType luckyManType { get; set; }
    /// <summary>
    /// A long, unlike the int createdAt and updatedAt, so assigning it to either needs a cast.
    /// </summary>
    public long luckyManEndAt { get; set; }
}
