namespace Server.Lottery;

/// <summary>An order in one draw. Its wins, a number for each line, are missing until then; the extra is what a video has added.</summary>
internal sealed record Ticket(long Id, long OrderId, int Issue, string? Wins, long Extra)
{
    public bool IsSettled => Wins is not null;

    /// <summary>Coins won by each line; empty before the draw.</summary>
    public long[] LineWins => [.. Wins?.Split(' ').Select(long.Parse) ?? []];

    public long Win => LineWins.Sum();
}
