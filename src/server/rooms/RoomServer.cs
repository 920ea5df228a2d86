using System.Collections.Concurrent;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;

namespace Server;

/// <summary>Listens at the port of one room, over TLS.</summary>
internal sealed class RoomServer : IAsyncDisposable
{
    private readonly Room room;
    private readonly Services services;
    private readonly Disturbances disturbances;
    private readonly RoomsSettings settings;
    private readonly SslStreamCertificateContext certificate;
    private readonly TcpListener listener;
    private readonly CancellationTokenSource stopping = new();
    private readonly ConcurrentDictionary<Connection, bool> connections = [];
    private ITimer? silence;
    private Task accepting = Task.CompletedTask;

    public RoomServer(Room room, int port, SslStreamCertificateContext certificate, Services services, Disturbances disturbances)
    {
        this.room = room;
        this.services = services;
        this.disturbances = disturbances;
        this.certificate = certificate;
        settings = services.Settings.Get<RoomsSettings>();
        listener = new TcpListener(IPAddress.Loopback, port);
        try
        {
            listener.Start();
        }
        catch (SocketException fault)
        {
            listener.Dispose();
            throw new IOException($"The port {port} can't be had: {fault.Message}", fault);
        }
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>Whether every line is cut and nobody is let in, as if the room couldn't be reached.</summary>
    public bool IsClosed
    {
        get;
        set
        {
            field = value;
            if (value)
                DropAll();
        }
    }

    /// <summary>For each open line, how many frames were sent on it.</summary>
    public IEnumerable<long> Sent => connections.Keys.Select(static connection => connection.Sent);

    /// <summary>Lets players in and the room begin what it does by itself.</summary>
    public void Open()
    {
        room.Start(stopping.Token);
        accepting = Accept();
    }

    /// <summary>Cuts every line, as a bad network does.</summary>
    public void DropAll()
    {
        foreach (var connection in connections.Keys)
            connection.Drop();
    }

    public async ValueTask DisposeAsync()
    {
        await stopping.CancelAsync();
        listener.Dispose();
        await accepting;
        if (silence is not null)
            await silence.DisposeAsync();
        await room.Run(static () => { }); // What was due has come to its end.
        stopping.Dispose();
    }

    /// <summary>Ends when the server does and the last visitor has gone.</summary>
    private async Task Accept()
    {
        var visits = new List<Task>();
        while (!stopping.IsCancellationRequested)
            try
            {
                var socket = await listener.AcceptSocketAsync(stopping.Token);
                silence ??= services.Clock.Time.CreateTimer(_ => DropSilent(), null, TimeSpan.FromSeconds(5), TimeSpan.FromSeconds(5));
                visits.RemoveAll(static visit => visit.IsCompleted);
                visits.Add(Task.Run(() => Serve(socket)));
            }
            catch (Exception fault) when (fault is OperationCanceledException or SocketException or InvalidOperationException)
            {
                // The server ends, the caller has gone again, or there are more than the system bears: then some must leave first.
                await Task.Delay(TimeSpan.FromSeconds(0.1), services.Clock.Time, stopping.Token)
                    .ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            }
        await Task.WhenAll(visits);
    }

    private async Task Serve(Socket socket)
    {
        using (socket)
        {
            if (await Greet(socket) is not { } stream)
                return;
            var connection = new Connection(room, stream, services, disturbances, settings.WaitingFrames);
            connections.TryAdd(connection, true);
            await using (stopping.Token.Register(connection.Drop))
                await connection.Run();
            connections.TryRemove(connection, out _);
        }
    }

    /// <summary>The secure stream; none for a caller who speaks no TLS or takes too long.</summary>
    private async Task<SslStream?> Greet(Socket socket)
    {
        if (IsClosed)
            return null;
        services.Work.Begin();
        try
        {
            socket.NoDelay = true;
            var stream = new SslStream(new NetworkStream(socket, ownsSocket: true));
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(settings.SignInSeconds), services.Clock.Time);
            using var either = CancellationTokenSource.CreateLinkedTokenSource(patience.Token, stopping.Token);
            var options = new SslServerAuthenticationOptions { ServerCertificateContext = certificate };
            await stream.AuthenticateAsServerAsync(options, either.Token);
            return stream;
        }
        catch (Exception fault) when (fault is IOException or SocketException or AuthenticationException or OperationCanceledException)
        {
            return null;
        }
        finally
        {
            services.Work.End();
        }
    }

    private void DropSilent()
    {
        var latest = services.Clock.Now - settings.SilenceSeconds;
        foreach (var connection in connections.Keys)
        {
            var isListening = connection.ToldAt >= latest && connection.Prove();
            if (connection.HeardAt < latest && !isListening)
                connection.Drop();
        }
    }
}
