using Qel.Protocol.Rules;

namespace Server.Lottery;

/// <summary>Super Pick: three digits, which may repeat. The play type of a line is also its prize level.</summary>
internal sealed class PickRules(LotterySettings settings) : LotteryRules(GameId.Pick, settings)
{
    private const int Straight = 1;
    private const int BoxOfThree = 2;
    private const int BoxOfSix = 3;

    public override int[] Draw(Random random) => [random.Next(10), random.Next(10), random.Next(10)];

    public override bool IsDraw(int[] numbers) => numbers is [<= 9, <= 9, <= 9];

    public override List<int> Hits(Line line, int[] draw) => LotteryHits.Pick(line.PlayType, line.Numbers, draw);

    /// <summary>Every digit of the line must be hit, and no other one drawn.</summary>
    public override int Level(Line line, int[] draw)
    {
        var isHit = Hits(line, draw).Count == line.Numbers.Length && draw.All(line.Numbers.Contains);
        return isHit ? line.PlayType : 0;
    }

    /// <summary>A box of three is two lines in one: either digit may be the double one.</summary>
    public override int Price(Line line) => Settings.LinePrice * (line.PlayType == BoxOfThree ? 2 : 1);

    /// <summary>A line wins only with its own digits.</summary>
    protected override IEnumerable<int[]> BestDraws(List<Line> lines) =>
        from line in lines
        from first in line.Numbers
        from second in line.Numbers
        from third in line.Numbers
        select new[] { first, second, third };

    protected override Line? LineOf(int[] numbers, int behindBar) => behindBar switch
    {
        Straight => IsDraw(numbers),
        BoxOfThree => AreDifferent(numbers, 2, 0, 9),
        BoxOfSix => AreDifferent(numbers, 3, 0, 9),
        _ => false,
    } ? new Line(numbers, behindBar) : null;
}
