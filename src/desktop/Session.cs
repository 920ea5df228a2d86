using Device;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;
using Qel.Protocol.Http;
using Server;

namespace Desktop;

/// <summary>The game in its phone, and the server that it plays against.</summary>
internal sealed class Session : IDisposable
{
    private readonly GameServer? server;

    private Session(GameServer? server) => this.server = server;

    /// <summary>Changes the server's world; none when the server is another one.</summary>
    public Controls? Controls => server?.Controls;

    /// <summary>Begins to start a server that keeps its world in the player's folder.</summary>
    public static async Task<GameServer> StartServer(string dataFolder, TimeProvider time, bool useFreePorts, int? seed = null)
    {
        ServerOptions Options(bool free) => new()
        {
            Data = Path.Combine(dataFolder, "server"),
            Assets = AssetFolder.Root,
            Time = time,
            Seed = seed,
            UseFreePorts = free,
            Log = static line => Log.Error($"Server: {line}"),
        };
        try
        {
            return await GameServer.Start(Options(useFreePorts));
        }
        catch (IOException) when (!useFreePorts)
        {
            // Another game runs on this machine and has the usual ports.
            return await GameServer.Start(Options(true));
        }
    }

    /// <summary>Starts the game against a server of this process.</summary>
    public static Session Start(GameLoop loop, GameServer server, bool isOnDesktop)
    {
        Host.TrustedRoot = server.RootCertificate;
        HttpProtocolUrls.KeepServers(server.Addresses.Bases, server.Addresses.Rooms.OrderBy(static room => room.Key).Select(static room => room.Value), server.Addresses.Pages);
        return Start(loop, new Session(server), isOnDesktop);
    }

    /// <summary>Starts the game against a server that runs elsewhere, with the usual ports from the one in its address on.</summary>
    public static Session Start(GameLoop loop, Uri server, bool isOnDesktop)
    {
        Host.TrustedRoot = Path.Combine(Machine.Folder("player"), "server", "root.pem");
        HttpProtocolUrls.KeepServers(server);
        return Start(loop, new Session(null), isOnDesktop);
    }

    /// <summary>Starts the game against the server of another pilot.</summary>
    public static Session Start(GameLoop loop, Visit visit)
    {
        Host.TrustedRoot = visit.Certificate;
        HttpProtocolUrls.KeepServers(visit.Servers, visit.Rooms, visit.Pages);
        return Start(loop, new Session(null), isOnDesktop: false);
    }

    /// <summary>What another process needs to play against this server.</summary>
    public Visit Visit(string folder, DateTimeOffset now) => Desktop.Visit.To(server ?? throw new Fault("This server is not ours."), folder, now);

    /// <summary>Waits until the server has done what was due.</summary>
    public void Settle() => server?.WaitUntilDone(TimeSpan.FromSeconds(5));

    public void Dispose() => server?.DisposeAsync().AsTask().Wait();

    private static Session Start(GameLoop loop, Session session, bool isOnDesktop)
    {
        var phone = Phone.Start(loop, isOnDesktop);
        if (session.Controls is { } controls)
        {
            controls.MessageSent = message => phone.Receive(message.Text, message.Link);
            phone.MessageSent = (_, text) => controls.ReceiveText(text);
        }
        return session;
    }
}
