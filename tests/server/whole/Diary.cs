namespace Server.Tests.Whole;

/// <summary>What one player has done and been told, noted without a look into the database.</summary>
internal sealed class Diary
{
    public const string BetReturned = "@Server_BetReturned";
    public const string Jackpot = "@Football_Jackpot";
    public const string Task = "@Server_Task";
    public const string Pack = "@Server_PackBought";

    /// <summary>The sum that each reason of his history must show, in and out.</summary>
    public SortedDictionary<(string Reason, Entry Entry), long> Sums { get; } = [];

    /// <summary>The wins that must be announced to him.</summary>
    public List<Win> Due { get; } = [];

    /// <summary>The wins that were.</summary>
    public List<Win> Announced { get; } = [];

    public void Staked(GameId game, long amount) => Note($"@Server_Game_{game}", Entry.Paid, -amount);

    public void Won(GameId game, double coins) => Got($"@Server_Game_{game}", coins);

    public void Got(string reason, double amount) => Note(reason, Entry.Earned, (long)amount);

    public void GotBack(long amount, string reason = BetReturned) => Note(reason, Entry.Returned, amount);

    private void Note(string reason, Entry entry, long change)
    {
        if (change != 0)
            Sums[(reason, entry)] = Sums.GetValueOrDefault((reason, entry)) + change;
    }

    /// <summary>A win under the number by which its game announces it, with its coins where they are known beforehand.</summary>
    public sealed record Win(GameId Game, long Id, double Coins = 0);
}
