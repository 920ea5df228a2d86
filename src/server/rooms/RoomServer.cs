using System.Collections.Concurrent;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;

namespace Server;

/// <summary>Listens at the port of one room, over TLS.</summary>
internal sealed class RoomServer : IAsyncDisposable
{
    readonly Room room;
    readonly Services services;
    readonly RoomsSettings settings;
    readonly SslStreamCertificateContext certificate;
    readonly TcpListener listener;
    readonly CancellationTokenSource stopping = new();
    readonly ConcurrentDictionary<Connection, Task> connections = [];
    readonly ITimer silence;
    Task accepting = Task.CompletedTask;

    public RoomServer(Room room, int port, SslStreamCertificateContext certificate, Services services)
    {
        this.room = room;
        this.services = services;
        this.certificate = certificate;
        settings = services.Settings.Get<RoomsSettings>();
        listener = new TcpListener(IPAddress.Loopback, port);
        listener.Start();
        silence = services.Clock.Time.CreateTimer(_ => DropSilent(), null, TimeSpan.FromSeconds(5), TimeSpan.FromSeconds(5));
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>Lets players in and the room begin what it does by itself.</summary>
    public void Open()
    {
        room.Start(stopping.Token);
        accepting = Accept();
    }

    public async ValueTask DisposeAsync()
    {
        await stopping.CancelAsync();
        await silence.DisposeAsync();
        listener.Dispose();
        await accepting;
        foreach (var connection in connections.Keys)
            connection.Drop();
        await Task.WhenAll(connections.Values);
        await room.Run(static () => { }); // What was due has come to its end.
        stopping.Dispose();
    }

    async Task Accept()
    {
        while (!stopping.IsCancellationRequested)
            try
            {
                var client = await listener.AcceptTcpClientAsync(stopping.Token);
                _ = Welcome(client);
            }
            catch (Exception fault) when (fault is OperationCanceledException or ObjectDisposedException or SocketException)
            {
                // Either the server ends, or the caller has gone again.
            }
    }

    async Task Welcome(TcpClient client)
    {
        client.NoDelay = true;
        var stream = new SslStream(client.GetStream());
        services.Work.Begin();
        try
        {
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(settings.SignInSeconds), services.Clock.Time);
            using var either = CancellationTokenSource.CreateLinkedTokenSource(patience.Token, stopping.Token);
            await stream.AuthenticateAsServerAsync(new SslServerAuthenticationOptions { ServerCertificateContext = certificate }, either.Token);
        }
        catch (Exception fault) when (fault is IOException or AuthenticationException or OperationCanceledException or ObjectDisposedException)
        {
            await stream.DisposeAsync();
            return;
        }
        finally
        {
            services.Work.End();
        }
        var connection = new Connection(room, stream, services, settings.WaitingFrames);
        var running = connection.Run();
        connections.TryAdd(connection, running);
        await running;
        connections.TryRemove(connection, out _);
    }

    void DropSilent()
    {
        var latest = services.Clock.Now - settings.SilenceSeconds;
        foreach (var connection in connections.Keys.Where(connection => connection.HeardAt < latest))
            connection.Drop();
    }
}
