using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Text.Json.Nodes;
using Corvane;
using Qel.Protocol.Sockets;

namespace Server.Tests;

/// <summary>A connection to a game room as the app makes it: verified TLS, frames, and its envelope.</summary>
internal sealed class TestSocket : IDisposable
{
    private readonly TestApp app;
    private readonly SslStream stream;
    private readonly FrameReader reader = new();
    private readonly byte[] buffer = new byte[65536];
    private readonly Queue<SocketReply> waiting = [];

    private TestSocket(TestApp app, SslStream stream)
    {
        this.app = app;
        this.stream = stream;
    }

    /// <summary>The record of an answer, which must not be a refusal.</summary>
    public static T Read<T>(SocketReply reply)
    {
        Assert.True(reply.RetCode == 200, $"{reply.RetCode}: {reply.RetMsg}");
        return SerializeManager.DeserializeObject<T>(reply.RetData)!;
    }

    public static async Task<TestSocket> Connect(SocketHost address, string rootCertificate, TestApp app)
    {
        var client = new TcpClient { ReceiveBufferSize = 16384 };
        await client.ConnectAsync(address.host!, address.port);
        var stream = new SslStream(client.GetStream());
        var policy = new X509ChainPolicy { TrustMode = X509ChainTrustMode.CustomRootTrust, RevocationMode = X509RevocationMode.NoCheck };
        policy.CustomTrustStore.Add(X509CertificateLoader.LoadCertificateFromFile(rootCertificate));
        var options = new SslClientAuthenticationOptions { TargetHost = address.host, CertificateChainPolicy = policy };
        await stream.AuthenticateAsClientAsync(options);
        var socket = new TestSocket(app, stream);
        await socket.Received(); // Now the server has finished its part too.
        return socket;
    }

    public Task Send(int cmd, JsonObject? data = null, long? uid = null, string? token = null) => Send(Frame(cmd, data, uid, token));

    /// <summary>A command as it travels.</summary>
    public byte[] Frame(int cmd, JsonObject? data = null, long? uid = null, string? token = null)
    {
        var request = new SocketRequest
        {
            version = "1.0.0",
            cmd = cmd,
            lang = app.Language,
            uid = uid ?? app.User.uid,
            token = token ?? app.User.token?.tokenValue,
            ssid = "",
            data = data ?? [],
            uuid = app.Device,
        };
        return FrameWriter.Write(SerializeManager.SerializeObject(request)!);
    }

    public async Task Send(byte[] bytes) => await stream.WriteAsync(bytes);

    /// <summary>Sends a command and gives its answer. Pushes that come first are handed to <paramref name="before"/>.</summary>
    public async Task<SocketReply> Ask(
        int cmd, JsonObject? data = null, long? uid = null, string? token = null, Action<SocketReply>? before = null)
    {
        await Send(cmd, data, uid, token);
        while (await Next() is { } reply)
        {
            if (reply.Cmd == cmd)
                return reply;
            before?.Invoke(reply);
        }
        throw new IOException("The server has closed the connection.");
    }

    /// <summary>All that the server had sent when it answered a heartbeat.</summary>
    public async Task<List<SocketReply>> Received()
    {
        await Send(10);
        var replies = new List<SocketReply>();
        while (await Next() is { Cmd: not 10 } reply)
            replies.Add(reply);
        return replies;
    }

    /// <summary>The next message; null when the server has closed the connection.</summary>
    public async Task<SocketReply?> Next()
    {
        while (waiting.Count == 0)
        {
            int count;
            try
            {
                count = await stream.ReadAsync(buffer);
            }
            catch (IOException)
            {
                return null;
            }
            if (count == 0)
                return null;
            Take(buffer.AsSpan(0, count));
        }
        return waiting.Dequeue();
    }

    public void Dispose() => stream.Dispose();

    private void Take(ReadOnlySpan<byte> bytes)
    {
        while (reader.Read(ref bytes, out var text) == FrameResult.Text)
            waiting.Enqueue(SocketReply.Read(text!));
    }
}
