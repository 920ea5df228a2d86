namespace Server.Lottery;

/// <summary>The times, prices, limits and prizes of one lottery.</summary>
internal sealed record LotterySettings(
    int Period, int ClosesAfter, int DrawsAfter,
    int LinePrice, int MaxLines, int MaxMultiple, int[] Multiples, int MaxDraws, int[] Draws, string[] SoldOut,
    int[] Prizes);
