namespace Desktop;

/// <summary>What the command line of the game may say.</summary>
internal sealed record Options
{
    public const string Usage = """
        ./play [--server URL] [--data DIR]
          --server URL   plays against this server instead of one of its own
          --data DIR     keeps a player of its own in this folder
        """;

    /// <summary>None: the game brings its own.</summary>
    public Uri? Server { get; init; }

    /// <summary>Where the player's files are.</summary>
    public string DataFolder { get; init; } = Machine.Folder("player");

    /// <summary>None when there is a word that it does not know.</summary>
    public static Options? Read(string[] words) => words switch
    {
        [] => new Options(),
        ["--data", { Length: > 0 } folder, .. var rest] => Read(rest) is { } options ? options with { DataFolder = Path.GetFullPath(folder) } : null,
        ["--server", var url, .. var rest] when Uri.TryCreate(url, UriKind.Absolute, out var server) && server.Scheme is "http" or "https" =>
            Read(rest) is { } options ? options with { Server = server } : null,
        _ => null,
    };
}
