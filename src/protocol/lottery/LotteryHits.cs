namespace Qel.Protocol.Rules;

/// <summary>Which places of a line a draw has hit, in rising order. The app marks these places, the server pays by them.</summary>
public static class LotteryHits
{
    /// <summary>The red numbers of a Super Lotto line; the blue one stands behind them.</summary>
    public const int Reds = 6;

    /// <summary>A red number counts wherever it was drawn among the reds, the blue one only against the blue.</summary>
    public static List<int> Lotto(IReadOnlyList<int> line, IReadOnlyList<int> draw) => draw.Count == 0
        ? []
        : Places(line, place => place == line.Count - 1 ? line[place] == draw[^1] : draw.SkipLast(1).Contains(line[place]));

    /// <summary>Play type 1 is straight, 2 and 3 are the boxes.</summary>
    public static List<int> Pick(int playType, IReadOnlyList<int> line, IReadOnlyList<int> draw) => playType switch
    {
        1 when line.Count == draw.Count => InPlace(line, draw),
        2 or 3 => Anywhere(line, draw),
        _ => [],
    };

    /// <summary>Five numbers count in any order, fewer only in their places.</summary>
    public static List<int> Ball5(IReadOnlyList<int> line, IReadOnlyList<int> draw) =>
        line.Count == 5 ? Anywhere(line, draw) : InPlace(line, draw);

    private static List<int> InPlace(IReadOnlyList<int> line, IReadOnlyList<int> draw) =>
        Places(line, place => place < draw.Count && line[place] == draw[place]);

    private static List<int> Anywhere(IReadOnlyList<int> line, IReadOnlyList<int> draw) =>
        Places(line, place => draw.Contains(line[place]));

    private static List<int> Places(IReadOnlyList<int> line, Func<int, bool> isHit) => [.. Enumerable.Range(0, line.Count).Where(isHit)];
}
