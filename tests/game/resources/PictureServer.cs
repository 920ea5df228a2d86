using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using SkiaSharp;

namespace Game.Tests.Resources;

/// <summary>Gives files to whoever asks, and may lie about their length.</summary>
internal sealed class PictureServer : IDisposable
{
    private readonly TcpListener mListener = new(IPAddress.Loopback, 0);

    public PictureServer()
    {
        mListener.Start(500);
        _ = Serve();
    }

    /// <summary>What to answer, by path; anything else is not there.</summary>
    public Func<string, Reply?> Answer { get; set; } = static _ => null;

    /// <summary>What was asked for, such as "GET /a".</summary>
    public ConcurrentQueue<string> Requests { get; } = [];

    public string Url => $"http://localhost:{((IPEndPoint)mListener.LocalEndpoint).Port}";

    /// <summary>A picture with no two pixels alike, different for each seed.</summary>
    public static byte[] Draw(int width, int height, int seed = 0)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        new Random(seed).NextBytes(bitmap.GetPixelSpan());
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    public void Dispose() => mListener.Dispose();

    private async Task Serve()
    {
        while (true)
            _ = Serve(await mListener.AcceptTcpClientAsync());
    }

    private async Task Serve(TcpClient client)
    {
        using (client)
        {
            var stream = client.GetStream();
            using var reader = new StreamReader(stream, Encoding.ASCII, false, 1024, leaveOpen: true);
            var words = (await reader.ReadLineAsync() ?? "").Split(' ');
            while (await reader.ReadLineAsync() is { Length: > 0 })
            {
            }
            Requests.Enqueue($"{words[0]} {words[1]}");
            var isHead = words[0] == "HEAD";
            var reply = Answer(words[1]);
            var length = (isHead ? reply?.LengthInHead : null) ?? reply?.Body.Length ?? 0;
            var lengthLine = length < 0 ? "" : $"Content-Length: {length}\r\n";
            var head = $"HTTP/1.1 {(reply is null ? 404 : 200)} -\r\nConnection: close\r\n{lengthLine}\r\n";
            await stream.WriteAsync(Encoding.ASCII.GetBytes(head));
            if (!isHead && reply is not null)
                await stream.WriteAsync(reply.Body);
        }
    }

    /// <param name="LengthInHead">What a HEAD request is told, if it isn't the truth; below 0 is nothing.</param>
    public sealed record Reply(byte[] Body, long? LengthInHead = null);
}
