/*
 * Runs a TLS server on the loopback address that stands in for a game room. Accept starts a Serve
 * for each connection, which waits for Greeting, does the handshake, and then reads frames,
 * records each request and sends whatever Answer returns for it. Tests steer it through Answer and
 * Greeting, by pushing frames or hanging up, and by closing and reopening the listener. Push and
 * HangUp act on the connection that finished its handshake last, so one must exist before they are
 * called.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using Qel.Protocol.Sockets;
using Server;

namespace Game.Tests.Net;

/// <summary>A game room that does only what the test tells it, good or bad.</summary>
internal sealed class ScriptedRoom : IDisposable
{
    private readonly Lock mGate = new();
    private readonly List<SocketRequest> mHeard = [];
    private readonly SslStreamCertificateContext mCertificate;
    private TcpListener mListener = new(IPAddress.Loopback, 0);
    /// <summary>
    /// Null until a first handshake is done; each later one replaces it.
    /// </summary>
    private (TcpClient Client, SslStream Stream)? mLine;

    /// <param name="folder">Gets the certificate that the app must trust.</param>
    public ScriptedRoom(string folder)
    {
        mCertificate = SslStreamCertificateContext.Create(Certificates.Load(folder), null);
        Engine.Host.TrustedRoot = Path.Combine(folder, Certificates.Root);
        // Port 0 lets the system choose, so the port can be read only after the start. Open
        // listens on the same port again, which keeps Address valid for the room's whole life.
        mListener.Start();
        Address = new SocketHost("127.0.0.1", ((IPEndPoint)mListener.LocalEndpoint).Port);
        _ = Accept(mListener);
    }

    public SocketHost Address { get; }

    /// <summary>The text that answers a request; none leaves it without one.</summary>
    public Func<SocketRequest, string?> Answer { get; set; } = static request => SocketReply.Write(request.cmd);

    /// <summary>What each new connection waits for before it is greeted.</summary>
    public Func<Task> Greeting { get; set; } = static () => Task.CompletedTask;

    public int Connections { get; private set; }

    /// <summary>The commands that have come, heartbeats too.</summary>
    public int[] Commands => [.. Heard.Select(static request => request.cmd)];

    public List<SocketRequest> Heard
    {
        get
        {
            lock (mGate)
                return [.. mHeard];
        }
    }

    /// <summary>
    /// Ends only the listening; a line that already stands goes on.
    /// </summary>
    public void Close() => mListener.Stop();

    public void Open()
    {
        mListener = new TcpListener(IPAddress.Loopback, Address.port);
        NetWorld.TakeAgain(mListener.Start);
        _ = Accept(mListener);
    }

    /// <summary>Ends the connection: politely, or as if a cable was cut.</summary>
    public void HangUp(bool isPolite)
    {
        // Lingering for zero seconds makes the close send a reset instead of an orderly end.
        if (!isPolite)
            mLine!.Value.Client.Client.LingerState = new LingerOption(true, 0);
        mLine!.Value.Client.Close();
    }

    public void Push(byte[] frame) => mLine!.Value.Stream.Write(frame);

    public void Dispose()
    {
        Close();
        mLine?.Client.Close();
    }

    /// <summary>
    /// Gets its listener as an argument because Open replaces the field. Stopping the listener ends
    /// the loop through the exception caught below.
    /// </summary>
    private async Task Accept(TcpListener listener)
    {
        try
        {
            while (await listener.AcceptTcpClientAsync() is { } client)
                _ = Serve(client);
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // It is closed.
        }
    }

    private async Task Serve(TcpClient client)
    {
        try
        {
            await Greeting();
            var stream = new SslStream(client.GetStream());
            await stream.AuthenticateAsServerAsync(new SslServerAuthenticationOptions { ServerCertificateContext = mCertificate });
            mLine = (client, stream);
            // Counted after mLine is set, so a test that sees the number grow can push or hang up
            // at once. An attempt that fails in the handshake does not count.
            Connections++;
            // Lasts as long as the connection, since a frame may be spread over several reads.
            var reader = new FrameReader();
            var buffer = new byte[4096];
            while (await stream.ReadAsync(buffer) is > 0 and var count)
                foreach (var answer in Take(reader, buffer.AsSpan(0, count)))
                    await stream.WriteAsync(FrameWriter.Write(answer));
        }
        catch (Exception exception) when (exception is IOException or ObjectDisposedException or AuthenticationException)
        {
            // The app has hung up.
        }
    }

    /// <summary>
    /// Gathers the answers before any is written, because a span cannot live on across an await.
    /// One read may bring several requests or only a part of one.
    /// </summary>
    private List<string> Take(FrameReader reader, ReadOnlySpan<byte> bytes)
    {
        var answers = new List<string>();
        while (reader.Read(ref bytes, out var text) == FrameResult.Text)
        {
            var request = SocketRequest.Read(text!)!;
            lock (mGate)
                mHeard.Add(request);
            if (Answer(request) is { } answer)
                answers.Add(answer);
        }
        return answers;
    }
}
