namespace Server.Leagues;

/// <summary>Makes up scores that are usual for a sport. Who gets the higher one is decided elsewhere, and no match ends level.</summary>
/// <param name="seconds">How long the app takes to play a match.</param>
internal sealed class Sport(double seconds, Func<Random, Scoring> score, Func<Scoring, Random, Scoring>? decide = null)
{
    /// <summary>Touchdowns and field goals within sixty minutes.</summary>
    public static readonly Sport Gridiron = new(6, static random =>
        Timed(Times(random, random.Next(2, 7), 2, 59), [7, 7, 7, 7, 7, 7, 3, 3, 3, 3, 6, 8], random));

    /// <summary>A dozen baskets in each quarter; on the app's scale of 7000 the first one is short.</summary>
    public static readonly Sport Basketball = new(7, static random =>
    {
        (int From, int Below)[] quarters = [(50, 700), (700, 2800), (2800, 4900), (4900, 6900)];
        var baskets = quarters.SelectMany(quarter => Times(random, random.Next(10, 15), quarter.From, quarter.Below));
        return Timed([.. baskets], [1, 2, 2, 2, 2, 2, 3, 3], random);
    });

    /// <summary>Nine innings, most of them without a run.</summary>
    public static readonly Sport Baseball = new(8, static random =>
    {
        List<int> runs = [.. random.GetItems([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 2, 2, 4], 9)];
        return new(runs, [], runs.Sum());
    });

    /// <summary>A few goals in ninety minutes; one more in extra time decides a level match.</summary>
    public static readonly Sport Football = new(9, static random =>
    {
        var goals = Times(random, random.GetItems([0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 3, 3, 4], 1)[0], 1, 90);
        return new(goals, [], goals.Count);
    }, static (level, random) => new([.. level.TimeLine, random.Next(91, 120)], [], level.Total + 1, IsExtraTime: true));

    /// <summary>How long the app takes to play all these scores; extra time adds a third.</summary>
    public double SecondsOf(IEnumerable<Scoring> scorings) =>
        scorings.Any(static scoring => scoring.IsExtraTime) ? seconds * 4 / 3 : seconds;

    /// <summary>The two sides of one match.</summary>
    public (Scoring Winner, Scoring Loser) Play(Random random)
    {
        while (true)
        {
            var one = score(random);
            var other = score(random);
            if (one.Total != other.Total)
                return one.Total > other.Total ? (one, other) : (other, one);
            if (decide is not null)
                return (decide(one, random), other with { IsExtraTime = true });
        }
    }

    private static Scoring Timed(List<int> times, int[] usualPoints, Random random)
    {
        List<int> points = [.. random.GetItems(usualPoints, times.Count)];
        return new(times, points, points.Sum());
    }

    /// <summary>So many different times, in their order.</summary>
    private static List<int> Times(Random random, int count, int from, int below)
    {
        var times = new SortedSet<int>();
        while (times.Count < count)
            times.Add(random.Next(from, below));
        return [.. times];
    }
}
