namespace Server.Lottery;

/// <summary>Lines bought for one draw, or for several in a row. The stake is what one draw has cost in coins.</summary>
internal sealed record Order(
    long Id, long At, int FirstIssue, int Draws, bool StopsAtWin, string Codes, int Multiple, long Stake, long VideoMost, bool HasVideo)
{
    /// <summary>The codes of its lines.</summary>
    public string[] Lines => Codes.Split(' ');
}
