/*
 * Reads the command line by recursion: each arm of Read takes one option off the front, reads the
 * rest, and sets its own value on that result. So the first of a repeated option wins: "--data a
 * --data b" gives a. No words at all give the defaults, which end each recursion. An address is
 * tried before a folder; a path that parses as a file address fails the scheme test and goes on to
 * the folder arm.
 */
namespace Desktop;

/// <summary>What the command line of the game may say.</summary>
internal sealed record Options
{
    public const string Usage = """
        ./play [--server URL|DIR] [--data DIR]
          --server URL   plays against this server instead of one of its own, as another player
          --server DIR   plays against that of the player in this folder, whose game is running
          --data DIR     keeps a player of its own in this folder
        """;

    /// <summary>None: the game brings its own.</summary>
    public Uri? Server { get; init; }

    /// <summary>Where the player's files are.</summary>
    public string DataFolder { get; init; } = Machine.Folder("player");

    /// <exception cref="Fault">Names the first word that makes no sense.</exception>
    public static Options Read(string[] words) => words switch
    {
        [] => new Options(),
        ["--data", { Length: > 0 } folder, .. var rest] => Read(rest) with { DataFolder = Path.GetFullPath(folder) },
        ["--data", ..] => throw new Fault("--data needs a folder."),
        ["--server", var url, .. var rest]
            when Uri.TryCreate(url, UriKind.Absolute, out var server) && server.Scheme is "http" or "https" =>
            Read(rest) with { Server = server },
        ["--server", var folder, .. var rest] when Directory.Exists(folder) => Read(rest) with { Server = ServerIn(folder) },
        ["--server", ..] => throw new Fault("--server needs an address, such as http://127.0.0.1:5080, or the folder of another player."),
        [var word, ..] => throw new Fault($"There is no option {word}."),
    };

    /// <summary>
    /// Notes are matched by the certificate's path as text, so a relative folder must become a full
    /// one first.
    /// </summary>
    private static Uri ServerIn(string folder) => ServerNote.In(Path.GetFullPath(folder))?.Address
        ?? throw new Fault($"No game with a server of its own is running with the player in {folder}.");
}
