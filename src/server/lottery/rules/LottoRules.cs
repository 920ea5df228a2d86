/*
 * Keeps lines and draws in one shape, an array of seven with the blue last. LineOf admits only
 * codes that fit it. Level counts the hits between two such arrays and looks them up in the table
 * that PrizeTable also shows.
 */
using Qel.Protocol.Rules;

namespace Server.Lottery;

/// <summary>Super Lotto: six red numbers of 33 and a blue one of 16.</summary>
internal sealed class LottoRules(LotterySettings settings) : LotteryRules(GameId.Lotto, settings)
{
    private const int Reds = LotteryHits.Reds;
    private const int RedBalls = 33;
    private const int BlueBalls = 16;

    private static readonly (int Reds, int Blue, int Level)[] Levels =
        [(6, 1, 1), (6, 0, 2), (5, 1, 3), (5, 0, 4), (4, 1, 4), (4, 0, 5), (3, 1, 5), (2, 1, 6), (1, 1, 6), (0, 1, 6)];

    /// <summary>
    /// Ten ways share six levels, so id numbers the way while level picks the prize.
    /// </summary>
    public override List<LotteryConfigModel> PrizeTable => [.. Levels.Select((way, index) => new LotteryConfigModel
    {
        id = index + 1,
        level = way.Level,
        numCount = $"{way.Reds}|{way.Blue}",
        itemId = (int)BusiType.Coin,
        itemNum = Settings.Prizes[way.Level - 1],
    })];

    public override int[] Draw(Random random) => [.. Take(random, Reds, RedBalls).Order(), random.Next(1, BlueBalls + 1)];

    /// <summary>
    /// Only the reds must differ from one another; the blue may equal a red.
    /// </summary>
    public override bool IsDraw(int[] numbers) => numbers is [.. var reds, >= 1 and <= BlueBalls] && AreDifferent(reds, Reds, 1, RedBalls);

    public override List<int> Hits(Line line, int[] draw) => LotteryHits.Lotto(line.Numbers, draw);

    public override int Level(Line line, int[] draw)
    {
        var hits = Hits(line, draw);
        // Hits are places in the line, and place 6 is the blue.
        var blue = hits.Contains(Reds) ? 1 : 0;
        // Five reds and the blue are six hits, less one gives (5, 1), so level 3. Two reds alone
        // match no way, and the default tuple gives level 0.
        return Array.Find(Levels, way => way.Reds == hits.Count - blue && way.Blue == blue).Level;
    }

    public override string Write(Line line) => Write(line.Numbers);

    public override string Write(int[] draw) => $"{string.Join(',', draw[..Reds].Select(static red => $"{red:00}"))}|{draw[Reds]:00}";

    protected override IEnumerable<int[]> BestDraws(List<Line> lines) => lines.Select(static line => line.Numbers);

    protected override Line? LineOf(int[] numbers, int behindBar)
    {
        int[] all = [.. numbers, behindBar];
        return IsDraw(all) ? new Line(all) : null;
    }
}
