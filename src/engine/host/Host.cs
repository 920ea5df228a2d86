namespace Engine;

/// <summary>Facts and abilities of the machine, set by the program that starts the engine.</summary>
public static class Host
{
    public static string AppId { get; set; } = "app.brenlo";
    public static string Version { get; set; } = "1.0.0";

    /// <summary>The player's own files.</summary>
    public static string DataFolder { get; set; } = "";

    /// <summary>Files that may be lost.</summary>
    public static string CacheFolder { get; set; } = "";

    /// <summary>Where drawings are kept once they have been drawn, so that the next run shows them at once; empty for nowhere.</summary>
    public static string DrawingFolder { get; set; } = "";

    /// <summary>The system's language as a culture name.</summary>
    public static string Language { get; set; } = "en-US";

    public static string DeviceId { get; set; } = "";

    /// <summary>A certificate file whose servers are trusted beside those that the system knows; empty for none.</summary>
    public static string TrustedRoot { get; set; } = "";

    /// <summary>The file with the public key by which resource packages must be signed; without one no package counts.</summary>
    public static string PackageKey { get; set; } = "";

    /// <summary>Whether the game may ask its server; one that comes with the program starts beside the first frame.</summary>
    public static Func<bool> IsServerReady { get; set; } = static () => true;

    /// <summary>The port to connect to in place of the known one, since a server may have moved; it throws when that server is away.</summary>
    public static Func<int, int> PortNow { get; set; } = static port => port;

    /// <summary>0 no network, 1 mobile, 2 local.</summary>
    public static Func<int> Reachability { get; set; } = static () => 2;

    public static Action<string> OpenUrl { get; set; } = static _ => { };

    public static Action Quit { get; set; } = static () => { };

    /// <summary>Seconds after which the screen may sleep: as many as the system likes, or below 0 never.</summary>
    public static int SleepTimeout { get; set; }

    public static Func<string> GetClipboard { get; set; } = static () => "";

    public static Action<string> SetClipboard { get; set; } = static _ => { };
}
