namespace Server.Tasks;

/// <summary>The gifts for the days of a week in a row, what missed days cost, and the gift that is reserved for the next day.</summary>
internal sealed record DailySettings(List<Gift> Gifts, int MostRepairDays, long RepairCoins, long ReviewCoins, long ReservedCoins);

internal record Gift(long Coins = 0, long Cents = 0)
{
    public Amount Prize => Cents > 0 ? Amount.Cents(Cents) : Amount.Coins(Coins);
}
