namespace Server.Lottery;

/// <summary>What sets one lottery apart: its balls, its lines, and which line wins what.</summary>
internal abstract class LotteryRules(GameId game, LotterySettings settings)
{
    public GameId Game => game;

    public LotterySettings Settings => settings;

    /// <summary>The table of prizes that the app shows.</summary>
    public virtual List<LotteryConfigModel> PrizeTable => [.. settings.Prizes.Select(static (prize, index) => new LotteryConfigModel
    {
        id = index + 1,
        level = index + 1,
        numCount = "",
        itemId = (int)BusiType.Coin,
        itemNum = prize,
    })];

    public abstract int[] Draw(Random random);

    /// <summary>Whether these numbers can be drawn.</summary>
    public abstract bool IsDraw(int[] numbers);

    /// <summary>The places of the line that the draw has hit.</summary>
    public abstract List<int> Hits(Line line, int[] draw);

    /// <summary>The prize level that a line reaches, counted from 1; 0 for none.</summary>
    public abstract int Level(Line line, int[] draw);

    /// <summary>Coins won at multiplier 1.</summary>
    public int Prize(Line line, int[] draw) => Level(line, draw) is > 0 and var level ? settings.Prizes[level - 1] : 0;

    /// <summary>The most that these lines can win together in one draw, at multiplier 1.</summary>
    public long BestWin(List<Line> lines) => BestDraws(lines).Max(draw => lines.Sum(line => (long)Prize(line, draw)));

    /// <summary>Coins for one draw at multiplier 1.</summary>
    public virtual int Price(Line line) => settings.LinePrice;

    /// <summary>The line of a code such as "3,0,7|1"; none when it is no line of this lottery.</summary>
    public Line? Read(string? code)
    {
        if (code?.Split('|') is not [var numbers, var last])
            return null;
        return Numbers(numbers) is { } picked && Numbers(last) is [var behindBar] ? LineOf(picked, behindBar) : null;
    }

    public virtual string Write(Line line) => $"{Write(line.Numbers)}|{line.PlayType}";

    /// <summary>The code of a draw.</summary>
    public virtual string Write(int[] draw) => string.Join(',', draw);

    /// <summary>The numbers of a code; none when it holds anything else.</summary>
    public static int[]? Numbers(string code)
    {
        var parts = code.Split(',', '|');
        var areNumbers = parts.All(static part => part.Length is 1 or 2 && part.All(char.IsAsciiDigit));
        return areNumbers ? [.. parts.Select(int.Parse)] : null;
    }

    /// <summary>Some draws, and among them the one that brings these lines the most.</summary>
    protected abstract IEnumerable<int[]> BestDraws(List<Line> lines);

    protected abstract Line? LineOf(int[] numbers, int behindBar);

    /// <summary>Whether there are so many numbers, all different and all between the bounds.</summary>
    protected static bool AreDifferent(int[] numbers, int count, int least, int most) =>
        numbers.Length == count && numbers.Distinct().Count() == count && numbers.All(number => number >= least && number <= most);

    /// <summary>Takes so many balls out of a drum whose balls count from 1.</summary>
    protected static int[] Take(Random random, int count, int balls)
    {
        var drum = Enumerable.Range(1, balls).ToArray();
        random.Shuffle(drum);
        return drum[..count];
    }
}
