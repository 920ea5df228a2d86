namespace Server.Draws;

/// <summary>Units of an issue that went to somebody, real or simulated.</summary>
/// <param name="Id">Counts from 1 within the issue.</param>
/// <param name="Uid">0 for one of the crowd.</param>
/// <param name="At">Unix milliseconds.</param>
internal sealed record Purchase(int Id, long Uid, long At, int[] Numbers)
{
    public DateTimeOffset Time => DateTimeOffset.FromUnixTimeMilliseconds(At);
}
