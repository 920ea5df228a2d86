/*
 * Counts the wins of a line over the complete set of draws of a game, so the numbers of winning
 * draws are exact and not sampled. Choose and Arrange build those sets, the rules read a line from
 * its code and judge it against each draw, and the average prize over the price of the line gives
 * the share paid back. Only the last test draws at random, from a fixed seed.
 */
using Server.Lottery;

namespace Server.Tests.Lottery;

/// <summary>Nobody notices wrong odds by playing, so every possible draw is counted here.</summary>
public class RulesTests
{
    private static readonly LotteriesSettings Defaults = TestServer.Defaults<LotteriesSettings>();

    [Fact]
    public void Super_Lotto_has_the_odds_of_six_of_33_and_one_of_16()
    {
        var rules = new LottoRules(Defaults.Lotto);
        var line = rules.Read("03,14,22,07,30,01|07")!;
        // Indexed by level: 0 holds the draws without a prize, 1 to 6 go with Prizes in order.
        var draws = new long[7];
        // All other blue numbers behave alike, so one stands for the fifteen; it is also a red number of the line.
        foreach (var reds in Choose(6, 1, 33))
        {
            draws[rules.Level(line, [.. reds, 7])] += 1;
            draws[rules.Level(line, [.. reds, 3])] += 15;
        }

        // C(6,k) * C(27,6-k) ways to hit k reds: 1, 162, 5265, 58500, 263250, 484380, 296010.
        Assert.Equal([1, 15, 162, 162 * 15 + 5265, 5265 * 15 + 58500, 263250 + 484380 + 296010], draws[1..]);
        // C(33,6) * 16 = 1,107,568 * 16, so no draw is missing or counted twice.
        Assert.Equal(17_721_088, draws.Sum());
        var paid = draws[1..].Zip(Defaults.Lotto.Prizes, static (count, prize) => (double)count * prize).Sum();
        Assert.Equal(0.78, paid / draws.Sum() / rules.Price(line), 2);
    }

    /// <summary>
    /// Code 0,7 with type 2 wins when one of the two digits is doubled: 007, 070, 700, 077, 707,
    /// 770. In ball5, type 2 fixes two places in order and leaves 9 * 8 * 7 = 504 draws, type 3
    /// leaves 8 * 7 = 56, and type 1 takes five balls in 5! = 120 orders.
    /// </summary>
    [Theory]
    [InlineData("pick", "3,0,7|1", 1, 0.80)]
    [InlineData("pick", "5,5,5|1", 1, 0.80)]
    [InlineData("pick", "0,7|2", 6, 0.78)]
    [InlineData("pick", "9,0,4|3", 6, 0.78)]
    [InlineData("ball5", "11,2,7,4,9|1", 120, 0.87)]
    [InlineData("ball5", "7,3|2", 504, 0.86)]
    [InlineData("ball5", "1,11,5|3", 56, 0.86)]
    public void A_line_wins_in_as_many_draws_as_its_play_type_says(string game, string code, int winning, double paidBack)
    {
        var isPick = game == "pick";
        LotteryRules rules = isPick ? new PickRules(Defaults.Pick) : new Ball5Rules(Defaults.Ball5);
        List<int[]> draws = isPick
            ? [.. Enumerable.Range(0, 1000).Select(static n => new[] { n / 100, n / 10 % 10, n % 10 })]
            : [.. Arrange(5, 11)];
        var line = rules.Read(code)!;
        var prizes = draws.ConvertAll(draw => rules.Prize(line, draw));

        Assert.Equal(winning, prizes.Count(static prize => prize > 0));
        Assert.Equal(paidBack, prizes.Average() / rules.Price(line), 2);
    }

    [Fact]
    public void Draws_are_valid_and_bring_every_ball()
    {
        var random = new Random(3);
        (LotteryRules, int, int)[] games =
            [(new LottoRules(Defaults.Lotto), 1, 33), (new PickRules(Defaults.Pick), 0, 9), (new Ball5Rules(Defaults.Ball5), 1, 11)];
        foreach (var (rules, least, most) in games)
        {
            var draws = Enumerable.Range(0, 500).Select(_ => rules.Draw(random)).ToList();

            Assert.All(draws, draw => Assert.True(rules.IsDraw(draw)));
            // A ball outside the range breaks this equality just as a missing one does.
            Assert.Equal(Enumerable.Range(least, most - least + 1), draws.SelectMany(static draw => draw).Distinct().Order());
        }
    }

    /// <summary>
    /// Combinations in rising order: each further number is taken from above the one before it.
    /// Choose(2, 1, 3) gives 1,2 then 1,3 then 2,3; a first number of 3 leaves an empty range and
    /// so adds nothing.
    /// </summary>
    private static IEnumerable<int[]> Choose(int count, int from, int to) => count == 0
        ? [[]]
        : Enumerable.Range(from, to - from + 1)
            .SelectMany(first => Choose(count - 1, first + 1, to).Select(rest => (int[])[first, .. rest]));

    /// <summary>
    /// Ordered draws without repetition, 11 * 10 * 9 * 8 * 7 = 55,440 for five of eleven.
    /// </summary>
    private static IEnumerable<int[]> Arrange(int count, int balls) => count == 0
        ? [[]]
        : Arrange(count - 1, balls).SelectMany(drawn => Enumerable.Range(1, balls).Except(drawn).Select(next => (int[])[.. drawn, next]));
}
