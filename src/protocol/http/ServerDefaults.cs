namespace Qel.Protocol.Http;

/// <summary>What app and server must know before they have talked. Later on the server's configuration says where it is.</summary>
public static class ServerDefaults
{
    /// <summary>The end of every signed text: the build setting <c>SigningSalt</c>. It is never logged.</summary>
    public static string Salt { get; } = AppContext.GetData("Brenlo.SigningSalt") as string
        ?? throw new InvalidOperationException("The program was built without a SigningSalt.");

    /// <summary>The host of the local server, of its HTTP servers and its game rooms alike.</summary>
    public const string Host = "127.0.0.1";

    /// <summary>The host base of an HTTP server on this machine.</summary>
    public static string Base(HostRole role) => $"http://{Host}:{Port(role)}{RequestSignature.Version}";

    /// <summary>The port of an HTTP server. The game rooms have theirs from the app's own table.</summary>
    public static int Port(HostRole role) => 5080 + (int)role;

    /// <summary>The static pages of the local server. They never leave this machine, and no browser would trust its certificate.</summary>
    public static string Pages => $"http://{Host}:{Port(HostRole.Information)}";

    /// <summary>The host of the game rooms for the version in the stores.</summary>
    public const string StoreHost = "rooms.brenlo.example";

    /// <summary>The host base of an HTTP server for the version in the stores.</summary>
    public static string StoreBase(HostRole role) =>
        $"https://{role.ToString().ToLowerInvariant()}.brenlo.example{RequestSignature.Version}";
}
