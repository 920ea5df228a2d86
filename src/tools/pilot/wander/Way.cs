namespace Tools;

/// <summary>All commands of a walk, so that it can be played again up to where it is.</summary>
internal sealed class Way(Action<string[]> run)
{
    private readonly List<string> lines = [];

    public void Do(Move move)
    {
        var line = string.Join(' ',
            move.Words.Select(static word => word.Length == 0 || word.AsSpan().ContainsAny(" '#") ? $"\"{word}\"" : word));
        lines.Add(move.Name.Length > 0 ? $"{line} # {move.Name}" : line);
        run(move.Words);
    }

    public void Do(params string[] words) => Do(new Move("", words));

    /// <summary>Tells how to get here once more.</summary>
    public string Tell()
    {
        var file = Path.Combine(Path.GetTempPath(), $"wander-{Environment.ProcessId}-{lines.Count}.txt");
        File.WriteAllLines(file, lines);
        return $"His last steps:\n  {string.Join("\n  ", lines.TakeLast(12))}\nThe whole way, to be played in place of \"wander\": {file}";
    }
}
