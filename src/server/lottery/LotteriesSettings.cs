namespace Server.Lottery;

/// <summary>The three lotteries, and what the video of an order adds to its wins.</summary>
internal sealed record LotteriesSettings(
    int VideoPercent, int VideoMost, LotterySettings Lotto, LotterySettings Pick, LotterySettings Ball5);
