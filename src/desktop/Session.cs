using Corvane.Localization;
using Corvane.UI;
using Device;
using Engine;
using Qel.Brenlo;
using Server;

namespace Desktop;

/// <summary>The game in its phone, and the server that it plays against.</summary>
internal sealed class Session : IDisposable
{
    private readonly Phone phone;
    private readonly Task<GameServer>? starting;
    private readonly bool isOnDesktop;
    private GameServer? server;
    private bool isFaultTold;

    private Session(GameLoop loop, Task<GameServer>? starting, bool isOnDesktop)
    {
        this.starting = starting;
        this.isOnDesktop = isOnDesktop;
        phone = Phone.Start(loop, isOnDesktop);
    }

    /// <summary>Begins to start a server that keeps its world in the player's folder.</summary>
    public static async Task<GameServer> StartServer(string dataFolder, TimeProvider time, bool useFreePorts, int? seed = null)
    {
        ServerOptions Options(bool free) => new()
        {
            Data = ServerFolder(dataFolder),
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

    /// <summary>Starts the game against a server of this process, which may still be starting.</summary>
    public static Session Start(GameLoop loop, Task<GameServer> server, bool isOnDesktop)
    {
        var session = new Session(loop, server, isOnDesktop);
        Host.IsServerReady = session.Meet;
        session.Meet();
        return session;
    }

    /// <summary>
    /// Starts the game against the server of another one. One that has left no note has the usual ports from the one in its address on.
    /// </summary>
    public static Session Start(GameLoop loop, Uri server, bool isOnDesktop)
    {
        if (ServerNote.At(server) is { } note)
        {
            note.Tell();
        }
        else
        {
            Host.TrustedRoot = CertificateIn(Machine.Folder("player"));
            HttpProtocolUrls.KeepServers(server);
        }
        if (server.IsLoopback)
            Host.PortNow = new JoinedServer(server, Host.TrustedRoot).PortNow;
        return new Session(loop, null, isOnDesktop);
    }

    /// <summary>What the apps of all players trust who play against the server of the one in this folder.</summary>
    public static string CertificateIn(string dataFolder) => Path.Combine(ServerFolder(dataFolder), "root.pem");

    /// <summary>What the server of this player's own game keeps.</summary>
    public static string ServerFolder(string dataFolder) => Path.Combine(dataFolder, "server");

    /// <summary>Tells the game where a server of this process is, and to trust it.</summary>
    public static void Introduce(GameServer server)
    {
        ServerNote.Of(server).Tell();
        HttpProtocolUrls.InitailedHttpServerUrl();
    }

    /// <summary>A server that could not start says so here.</summary>
    public void Dispose() => starting?.GetAwaiter().GetResult().DisposeAsync().AsTask().Wait();

    /// <summary>Brings game and server together once the server runs. Without one the game ends, when the player has read why.</summary>
    private bool Meet()
    {
        if (server is not null || starting is not { IsCompleted: true })
            return server is not null;
        if (!starting.IsCompletedSuccessfully)
        {
            if (isOnDesktop)
                TellFault(starting.Exception!.InnerException!);
            else
                Host.Quit();
            return false;
        }
        server = starting.Result;
        server.Controls.MessageSent = message => phone.Receive(message.Text, message.Link);
        phone.MessageSent = (_, text) => server.Controls.ReceiveText(text);
        phone.OpenLink = server.Controls.OpenLink;
        Introduce(server);
        return true;
    }

    private void TellFault(Exception fault)
    {
        // The server may be quicker than the first page.
        if (isFaultTold || UIPageManager.CurUIBaseChangePage is null)
            return;
        isFaultTold = true;
        var message = string.Format(LocalizationManager.GetLocalizationByKey("@Login_CantStart"), fault.Message);
        UIPageHelpUtility.PushSpecialPromptPage(
            true, "", message, "@confirm", PromptButtonStateEnum.OnlySureButton, static () => Host.Quit(), isShowClose: false);
    }
}
