namespace Qel.Brenlo;

/// <summary>
/// The six tables of lines that a player fills. Its lists are handed out as they are and never replaced; changes are copied into them.
/// </summary>
public sealed class LineTables(int numbersPerLine)
{
    /// <summary>Stands in a place of a line that has no number yet.</summary>
    public const int Empty = -1;

    private readonly List<List<int>>[] mTables = [.. LineCounts.Select(lines => EmptyLines(lines, numbersPerLine))];

    /// <summary>How many lines each table has.</summary>
    public static IReadOnlyList<int> LineCounts { get; } = [1, 2, 3, 5, 7, 10];

    public List<List<int>> GetTableNumber(int tableIndex) => mTables[tableIndex];

    /// <summary>Lines beyond the given ones keep their numbers.</summary>
    public void UpdateTableNumbers(int tableIndex, IReadOnlyList<List<int>> lines)
    {
        for (var line = 0; line < Math.Min(lines.Count, mTables[tableIndex].Count); line++)
            UpdateTableLineNumbers(tableIndex, line, lines[line]);
    }

    public void UpdateTableLineNumbers(int tableIndex, int lineIndex, IReadOnlyList<int> numbers)
    {
        for (var place = 0; place < Math.Min(numbers.Count, numbersPerLine); place++)
            mTables[tableIndex][lineIndex][place] = numbers[place];
    }

    public void ClearLine(int tableIndex, int lineIndex) =>
        UpdateTableLineNumbers(tableIndex, lineIndex, [.. Enumerable.Repeat(Empty, numbersPerLine)]);

    public void Clear()
    {
        for (var table = 0; table < mTables.Length; table++)
            for (var line = 0; line < mTables[table].Count; line++)
                ClearLine(table, line);
    }

    private static List<List<int>> EmptyLines(int lines, int numbersPerLine) =>
        [.. Enumerable.Range(0, lines).Select(_ => Enumerable.Repeat(Empty, numbersPerLine).ToList())];
}
