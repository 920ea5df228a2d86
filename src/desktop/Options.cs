namespace Desktop;

/// <summary>What the command line of the game may say.</summary>
internal sealed record Options
{
    public const string Usage = """
        ./play [--data DIR]
          --data DIR     keeps a player of its own in this folder
        """;

    /// <summary>Where the player's files are.</summary>
    public string DataFolder { get; init; } = Machine.Folder("player");

    /// <summary>None when there is a word that it does not know.</summary>
    public static Options? Read(string[] words) => words switch
    {
        [] => new Options(),
        ["--data", var folder, .. var rest] => Read(rest) is { } options ? options with { DataFolder = Path.GetFullPath(folder) } : null,
        _ => null,
    };
}
