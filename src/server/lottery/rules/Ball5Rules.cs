using Qel.Protocol.Rules;

namespace Server.Lottery;

/// <summary>Super 5 Ball: five numbers of eleven, in the order of their drawing. The play type of a line is also its prize level.</summary>
internal sealed class Ball5Rules(LotterySettings settings) : LotteryRules(GameId.Ball5, settings)
{
    public const int Balls = 11;

    /// <summary>How many numbers a line of each play type holds: Lucky 5, Straight 2, Straight 3.</summary>
    public static readonly int[] Lengths = [5, 2, 3];

    public override int[] Draw(Random random) => Take(random, Lengths[0], Balls);

    public override bool IsDraw(int[] numbers) => AreDifferent(numbers, Lengths[0], 1, Balls);

    public override List<int> Hits(Line line, int[] draw) => LotteryHits.Ball5(line.Numbers, draw);

    public override int Level(Line line, int[] draw) => Hits(line, draw).Count == line.Numbers.Length ? line.PlayType : 0;

    /// <summary>An order has one line.</summary>
    protected override IEnumerable<int[]> BestDraws(List<Line> lines) =>
        lines.Select(static line => line.Numbers.Union(Enumerable.Range(1, Balls)).Take(Lengths[0]).ToArray());

    protected override Line? LineOf(int[] numbers, int behindBar) =>
        behindBar is >= 1 and <= 3 && AreDifferent(numbers, Lengths[behindBar - 1], 1, Balls) ? new Line(numbers, behindBar) : null;
}
