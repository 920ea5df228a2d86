using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Engine;

/// <summary>
/// A request that goes on beside the frames. Its state is taken in once a frame, so nothing is seen in the frame of the send.
/// </summary>
public sealed class WebRequest(string method, string url) : IOperation
{
    /// <summary>A longer answer is broken off as a network error.</summary>
    private const long MostBytes = 256_000_000;

    private const int NotSent = -1;

    private static readonly HttpClient Client = new(new SocketsHttpHandler
    {
        SslOptions = { RemoteCertificateValidationCallback = Trust.Check },
        Proxy = new ProxyForOthers(),
        ConnectCallback = static (connection, stop) => Connect(connection.DnsEndPoint, stop),
        ConnectTimeout = TimeSpan.FromSeconds(30),
        MaxConnectionsPerServer = 100,
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    private readonly CancellationTokenSource aborting = new();
    private volatile Answer? arrived;
    private volatile float share;
    private Answer? seen;
    private float seenShare;
    private int lookedIn = NotSent;

    public string Method => method;
    public string Url => url;
    public Dictionary<string, string> Headers { get; } = [];
    public HttpContent? Body { get; set; }

    /// <summary>The file to write to; without one the answer stays in memory. It appears only when it is complete.</summary>
    public string? SaveTo { get; set; }

    /// <summary>Whether the answer is to be decoded as a picture, beside the frames too.</summary>
    public bool WantsPicture { get; set; }

    /// <summary>Makes an asset of the answer, beside the frames. If it throws, the request ends as a network error.</summary>
    public Func<byte[], EngineObject>? Reader { get; set; }

    /// <summary>0 is no limit.</summary>
    public int TimeoutSeconds { get; set; }

    /// <summary>How long the answer has to be, in bytes; any other is broken off as a network error. 0 is any length.</summary>
    public long ExpectedBytes { get; set; }

    /// <summary>Whether it has ended, well or not.</summary>
    public bool IsDone => Look() is not null;

    /// <summary>Whether no complete answer came: no connection, time-out, aborted.</summary>
    public bool NetworkError => Look() is { IsBroken: true };

    /// <summary>Whether the answer has a status of 400 and more.</summary>
    public bool HttpError => Look() is { Status: >= 400 };

    /// <summary>What went wrong, for people who read logs.</summary>
    public string Error => Look()?.Error ?? "";

    /// <summary>0 to 1; it moves only when the server says how long its answer is.</summary>
    public float Progress
    {
        get
        {
            Look();
            return seenShare;
        }
    }

    /// <summary>The answer's status code; 0 before it, and when none came.</summary>
    public int Status => Look()?.Status ?? 0;

    /// <summary>From the send to the end of the answer, however late a frame looks at it.</summary>
    public TimeSpan Duration => Look()?.Duration ?? TimeSpan.Zero;

    public byte[] Bytes => Look()?.Bytes ?? [];

    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>None unless it was wanted and the answer is one.</summary>
    public Texture? Picture => Look()?.Picture.OrNull();

    /// <summary>What the <see cref="Reader"/> has made.</summary>
    public EngineObject? Asset => Look()?.Asset;

    public string? ResponseHeader(string name) => Look()?.Headers.GetValueOrDefault(name);

    /// <summary>Makes a server's acquaintance, since the first request of all takes several times as long as the next.</summary>
    public static async Task Greet(string url)
    {
        try
        {
            using var response = await Client.SendAsync(new HttpRequestMessage(HttpMethod.Head, url));
        }
        catch (HttpRequestException)
        {
            // Whoever asks for something will hear of it.
        }
    }

    /// <summary>As the client itself does it, but to the port that the server has now. Later requests go the same way until it breaks.</summary>
    private static async ValueTask<Stream> Connect(DnsEndPoint server, CancellationToken stop)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(server.Host, Host.PortNow(server.Port), stop);
            return new NetworkStream(socket, ownsSocket: true);
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    /// <summary>Begins; a request is sent once.</summary>
    public void Send()
    {
        if (lookedIn != NotSent)
            throw new InvalidOperationException($"{method} {url} has been sent already");
        lookedIn = Clock.Frame;
        Outside.Dispatch(Start);
    }

    /// <summary>Ends it as a network error.</summary>
    public void Abort() => aborting.Cancel();

    private void Start()
    {
        var errand = Outside.Begin();
        var time = Clock.Provider;
        var sent = time.GetTimestamp();
        var limit = TimeoutSeconds > 0
            ? new CancellationTokenSource(TimeSpan.FromSeconds(TimeoutSeconds), time)
            : new CancellationTokenSource();

        // Breaking off takes real time too, and a clock of its own must not run away from it.
        IDisposable? ending = null;
        var watch = limit.Token.Register(() => ending = Outside.Begin());
        Task.Run(async () =>
        {
            using (errand)
            using (limit)
            using (watch)
                arrived = await Run(time, sent, limit);
            ending?.Dispose();
        });
    }

    private Answer? Look()
    {
        if (lookedIn != NotSent && Clock.Frame > lookedIn)
        {
            lookedIn = Clock.Frame;
            seen = arrived;
            seenShare = seen is { IsBroken: false } ? 1 : share;
        }
        return seen;
    }

    private async Task<Answer> Run(TimeProvider time, long sent, CancellationTokenSource limit)
    {
        var answer = new Answer();
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(limit.Token, aborting.Token);
        try
        {
            using var message = Message();
            using var response = await Client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, stop.Token);
            answer.Status = (int)response.StatusCode;
            foreach (var (name, values) in response.Headers.Concat(response.Content.Headers))
                answer.Headers[name] = string.Join(", ", values);
            if (!response.IsSuccessStatusCode)
                answer.Error = $"HTTP {answer.Status} {response.ReasonPhrase}";

            if (SaveTo is { } file && response.IsSuccessStatusCode)
                await Save(response, file, stop.Token);
            else
                answer.Bytes = await Read(response, stop.Token);
            if (WantsPicture && response.IsSuccessStatusCode)
                answer.Picture = Texture.Decode(answer.Bytes);
            if (response.IsSuccessStatusCode)
                answer.Asset = Reader?.Invoke(answer.Bytes);
        }
        catch (Exception error)
        {
            answer.IsBroken = true;
            answer.Bytes = [];
            if (limit.IsCancellationRequested)
                answer.Error = $"No answer within {TimeoutSeconds} s";
            else if (aborting.IsCancellationRequested)
                answer.Error = "Aborted";
            else
                answer.Error = $"{error.Message} {error.InnerException?.Message}".TrimEnd();
        }
        // The system's timers may be a little early.
        answer.Duration = limit.IsCancellationRequested ? TimeSpan.FromSeconds(TimeoutSeconds) : time.GetElapsedTime(sent);
        return answer;
    }

    private HttpRequestMessage Message()
    {
        // What has a body, even an empty one, is never sent again by the client itself when a kept connection breaks.
        var message = new HttpRequestMessage(new HttpMethod(method), url) { Content = Body ?? new ByteArrayContent([]) };
        foreach (var (name, value) in Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value) && message.Content is { } content)
            {
                content.Headers.Remove(name);
                content.Headers.TryAddWithoutValidation(name, value);
            }
        return message;
    }

    private async Task<byte[]> Read(HttpResponseMessage response, CancellationToken stop)
    {
        using var bytes = new MemoryStream();
        await Copy(response, bytes, stop);
        return bytes.ToArray();
    }

    private async Task Save(HttpResponseMessage response, string file, CancellationToken stop)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        var beside = $"{file}.{Guid.NewGuid():N}.part";
        try
        {
            await using (var stream = File.Create(beside))
                await Copy(response, stream, stop);
            File.Move(beside, file, overwrite: true);
        }
        finally
        {
            File.Delete(beside);
        }
    }

    private async Task Copy(HttpResponseMessage response, Stream to, CancellationToken stop)
    {
        await using var from = await response.Content.ReadAsStreamAsync(stop);
        var whole = response.Content.Headers.ContentLength;
        var buffer = new byte[32 * 1024];
        CheckLength(whole ?? ExpectedBytes);
        long received = 0;
        while (await from.ReadAsync(buffer, stop) is > 0 and var count)
        {
            received += count;
            CheckLength(Math.Max(received, ExpectedBytes));
            await to.WriteAsync(buffer.AsMemory(0, count), stop);
            if (whole > 0)
                share = (float)received / whole.Value;
        }
        CheckLength(received);
    }

    private void CheckLength(long bytes)
    {
        if (ExpectedBytes > 0 && bytes != ExpectedBytes)
            throw new InvalidDataException($"The answer has {bytes} bytes, not {ExpectedBytes}");
        if (bytes > MostBytes)
            throw new InvalidDataException($"The answer has more than {MostBytes} bytes");
        if (WantsPicture && bytes > Texture.LongestFile)
            throw new InvalidDataException($"The answer has {bytes} bytes, too many for a picture");
    }

    private sealed class Answer
    {
        public int Status;
        public bool IsBroken;
        public string Error = "";
        public TimeSpan Duration;
        public byte[] Bytes = [];
        public Texture? Picture;
        public EngineObject? Asset;
        public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);
    }

    /// <summary>The system's proxy, except for servers on this machine.</summary>
    private sealed class ProxyForOthers : IWebProxy
    {
        public ICredentials? Credentials { get; set; }

        public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }
}
