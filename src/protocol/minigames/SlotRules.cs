namespace Qel.Protocol.Rules;

/// <summary>What a window of three rows and three reels wins. The app shows these rules, the server pays by them.</summary>
public static class SlotRules
{
    /// <summary>The lines that win, in the order of their numbers: the row on the left, middle and right reel, 0 at the top.</summary>
    public static IReadOnlyList<int[]> Lines { get; } =
    [
        [1, 1, 1], [0, 0, 0], [2, 2, 2], [0, 1, 2], [2, 1, 0],
        [0, 0, 1], [1, 0, 0], [2, 2, 1], [1, 2, 2], [1, 1, 0],
        [1, 1, 2], [0, 1, 1], [2, 1, 1], [0, 1, 0], [2, 1, 2],
    ];

    /// <summary>How many times the stake a line of three equal symbols pays, for symbols 1 to 8.</summary>
    public static IReadOnlyList<float> Multipliers { get; } = [1, 1.5f, 2, 2.5f, 8, 10, 12, 15];
}
