using System.Net.Security;
using System.Reflection;
using Microsoft.Data.Sqlite;
using Qel.Protocol.Http;

namespace Server;

/// <summary>
/// The server that the app plays against, inside this process: four HTTP servers, the game rooms, and one database in the
/// data folder. <see cref="Controls"/> changes its world for tests.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>What a feature's constructor throws, such as the line of a wrong setting, arrives as it is.</summary>
    private const BindingFlags Plainly = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DoNotWrapExceptions;

    private readonly Services services;
    private readonly Api api;
    private readonly List<RoomServer> rooms = [];
    private Task<HttpServers>? http;

    private GameServer(ServerOptions options)
    {
        services = new Services(options);
        Controls = new Controls(services);
        api = new Api(services, Controls);
        RootCertificate = Path.Combine(options.Data, Certificates.Root);
    }

    public Addresses Addresses => services.Addresses;

    /// <summary>The certificate file that an app must trust to enter the game rooms.</summary>
    public string RootCertificate { get; }

    public Controls Controls { get; }

    /// <summary>How many requests wait for the clock, because a control has made them slow.</summary>
    public int HeldRequests => services.Work.Held;

    /// <summary>For each open line to a room, how many frames were sent on it.</summary>
    public long[] SentFrames => [.. rooms.SelectMany(static room => room.Sent)];

    /// <summary>Whether some feature answers every way to ask a path.</summary>
    public bool Answers(RequestPath path) =>
        path.Requests.Count > 0 && path.Requests.All(request => api.Find(path, request.Method) is not null);

    /// <summary>Where a server with this data folder looks for the resource package that it offers.</summary>
    public static string PackageFile(string dataFolder)
    {
        MakePrivate(dataFolder);
        return Path.Combine(Directory.CreateDirectory(Path.Combine(dataFolder, "files")).FullName, ServedFiles.Package);
    }

    /// <summary>Starts a server on other threads; when the task ends, everything answers.</summary>
    public static Task<GameServer> Start(ServerOptions options) => Task.Run(async () =>
    {
        MakePrivate(options.Data);
        var certificate = Task.Run(() => SslStreamCertificateContext.Create(Certificates.Load(options.Data), null, offline: true));
        try
        {
            return await Open(new GameServer(options), options, certificate);
        }
        catch (SqliteException fault)
        {
            var reason = Database.IsDiskFull(fault) ? "The disk is full: please free some space." : fault.Message;
            throw new IOException($"The saved game in {options.Data} can't be used. {reason}", fault);
        }
        finally
        {
            // It writes into the folder, so it has ended too when the server has not started.
            await ((Task)certificate).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    });

    /// <summary>
    /// Waits until the server has done all that it was asked and all that was due. For clocks that are moved by hand: move,
    /// wait, and nothing is late.
    /// </summary>
    public bool WaitUntilDone(TimeSpan patience) => services.Work.WaitUntilDone(patience);

    public async ValueTask DisposeAsync()
    {
        await Task.WhenAll(rooms.Select(room => room.DisposeAsync().AsTask()));
        // One that could not start has nothing to end, and whoever waited for it knows why.
        if (http is not null)
        {
            await ((Task)http).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            if (http.IsCompletedSuccessfully)
                await http.Result.DisposeAsync();
        }
        services.Dispose();
    }

    private static async Task<GameServer> Open(GameServer server, ServerOptions options, Task<SslStreamCertificateContext> certificate)
    {
        try
        {
            await server.Open(options, certificate);
            return server;
        }
        catch
        {
            await server.DisposeAsync();
            throw;
        }
    }

    private async Task Open(ServerOptions options, Task<SslStreamCertificateContext> certificate)
    {
        // The web servers take as long to start as all features, and do so beside them.
        http = Task.Run(() => HttpServers.Start(services, new Desk(services, api, Controls.Disturbances), options.UseFreePorts));
        services.OpenTables();
        OpenFeatures(options);
        await Listen(await certificate, options.UseFreePorts);
    }

    private void OpenFeatures(ServerOptions options)
    {
        foreach (var feature in Features())
            Open(feature);
        api.AdmitStandIns();
        foreach (var make in options.Features)
            Open(make(services));

        if (options.Tossers > 0)
            api.Room(RoomId.Information, new CoinToss(services, options.Tossers));
        api.Control("hurry", $"ROOM: goes on to its next phase at once ({string.Join(' ', api.Rooms.Keys)})",
            words => RoomOf(words).Hurry());
        api.Control("drop", ": cuts the lines to all rooms; the apps connect again by themselves",
            _ => rooms.ForEach(static room => room.DropAll()));
        api.Control("rooms", "on|off: without them no app gets a line to a room", words =>
        {
            var isClosed = !Controls.Switch(words);
            rooms.ForEach(room => room.IsClosed = isClosed);
        });
    }

    private Room RoomOf(string[] words) =>
        Enum.TryParse<RoomId>(words.FirstOrDefault(), true, out var id) && api.Rooms.TryGetValue(id, out var room)
            ? room
            : throw new ArgumentException("There is no such room.");

    /// <summary>Takes all ports, and lets requests in once the addresses are known.</summary>
    private async Task Listen(SslStreamCertificateContext certificate, bool useFreePorts)
    {
        var ports = services.Settings.Get<PortsSettings>();
        var roomPorts = new Dictionary<RoomId, int>();
        foreach (var id in Enum.GetValues<RoomId>())
        {
            var room = api.Rooms.GetValueOrDefault(id) ?? new Room(services);
            var server = new RoomServer(room, useFreePorts ? 0 : ports.Rooms[id], certificate, services, Controls.Disturbances);
            rooms.Add(server);
            roomPorts.Add(id, server.Port);
        }
        var servers = await http!;
        services.Addresses = new Addresses(servers.Port, roomPorts);
        rooms.ForEach(room => room.Open());
        servers.Open();
    }

    private void Open(Feature feature)
    {
        services.Database.Migrate(feature.GetType().Name, feature.Tables);
        feature.Open(api);
    }

    private IEnumerable<Feature> Features() => typeof(Feature).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Feature)) && !type.IsAbstract)
        .OrderBy(type => type.FullName, StringComparer.Ordinal)
        .Select(type => (Feature)Activator.CreateInstance(type, Plainly, null, [services], null)!);

    // Tokens, balances and mails are nobody else's business.
    private static void MakePrivate(string folder)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(folder);
        else
            Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }
}
