using System.Globalization;
using System.Net;
using System.Net.Http.Headers;
using Corvane;

namespace Server.Tests;

/// <summary>Asks a server as the app does: with the app's fields, signature and headers.</summary>
internal sealed class TestApp(IReadOnlyDictionary<HostRole, string> bases, TimeProvider time, string device)
{
    // The server is on this machine, whatever proxy the others are behind.
    private static readonly HttpClient Client = new(new SocketsHttpHandler { UseProxy = false });

    private readonly Dictionary<NewsKind, long> shown = [];
    private int sent;

    public OauthResponseModel User { get; set; } = new();

    public string Device => device;

    public string Language { get; set; } = "en-US";

    /// <summary>Asks a port of this machine for anything, and waits until it answers or turns out to be nobody's.</summary>
    public static async Task Knock(int port)
    {
        try
        {
            using var answer = await Client.GetAsync($"http://127.0.0.1:{port}/");
        }
        catch (HttpRequestException)
        {
            await Task.Delay(1);
        }
    }

    /// <summary>Signs in as a guest: a new one, or the one who was here before.</summary>
    public async Task<OauthResponseModel> SignIn(long known = 0)
    {
        var reply = await Post<ResponseModelOfOauthResponseModel>(RequestPaths.LoginOauthUrl,
            ("userType", 999), ("account", known == 0 ? "" : known));
        return User = reply.data!;
    }

    /// <summary>Shows news to the player. From now on each request for news says so.</summary>
    public T Show<T>(T told) where T : NewsReply
    {
        foreach (var (kind, number) in told.news)
            shown[kind] = number;
        return told;
    }

    /// <summary>The reply to a GET that must succeed.</summary>
    public async Task<T> Get<T>(RequestPath path, params (string Name, object Value)[] fields) =>
        await Read<T>(await Client.SendAsync(MakeGet(path, fields)));

    /// <summary>The reply to a POST that must succeed.</summary>
    public async Task<T> Post<T>(RequestPath path, params (string Name, object Value)[] fields) =>
        await Read<T>(await Client.SendAsync(MakePost(path, fields)));

    /// <summary>What a request is refused with, whatever it is.</summary>
    public static async Task<(HttpStatusCode Status, HttpErrorResponse Error)> Refused(HttpRequestMessage request)
    {
        var reply = await Client.SendAsync(request);
        var body = await reply.Content.ReadAsStringAsync();
        Assert.NotEqual(HttpStatusCode.OK, reply.StatusCode);
        var error = SerializeManager.DeserializeObject<HttpErrorResponse>(body);
        return (reply.StatusCode, error ?? throw new InvalidOperationException($"No error record: {body}"));
    }

    /// <summary>A POST that carries files.</summary>
    public async Task<HttpRequestMessage> MakeUpload(RequestPath path, byte[][] files, params (string Name, object Value)[] fields)
    {
        var request = MakePost(path, fields);
        var form = new MultipartFormDataContent();
        foreach (var file in files)
            form.Add(new ByteArrayContent(file), "files", "image");
        foreach (var field in (await request.Content!.ReadAsStringAsync()).Split('&').Select(field => field.Split('=')))
            form.Add(new StringContent(WebUtility.UrlDecode(field[1])), field[0]);
        request.Content = form;
        return request;
    }

    public static Task<HttpResponseMessage> Send(HttpRequestMessage request) => Client.SendAsync(request);

    /// <summary>The same request once more, as somebody who has listened would send it.</summary>
    public static async Task<HttpRequestMessage> Copy(HttpRequestMessage request)
    {
        var copy = new HttpRequestMessage(request.Method, request.RequestUri);
        foreach (var header in request.Headers)
            copy.Headers.TryAddWithoutValidation(header.Key, header.Value);
        if (request.Content is { } content)
        {
            copy.Content = new ByteArrayContent(await content.ReadAsByteArrayAsync());
            copy.Content.Headers.ContentType = content.Headers.ContentType;
        }
        return copy;
    }

    public HttpRequestMessage MakeGet(RequestPath path, params (string Name, object Value)[] fields) =>
        Sign(new(HttpMethod.Get, RequestSignature.SignedUrl(Base(path), path.Path, All(fields), ServerDefaults.Salt)));

    public HttpRequestMessage MakePost(RequestPath path, params (string Name, object Value)[] fields)
    {
        var all = All(fields);
        var text = RequestSignature.QueryText(path.Path, all);
        all.Add(RequestSignature.Field, RequestSignature.Sign(RequestSignature.Version, text, ServerDefaults.Salt));
        return Sign(new(HttpMethod.Post, Base(path) + path.Path) { Content = new FormUrlEncodedContent(all) });
    }

    private string Base(RequestPath path) => bases[path.Role!.Value];

    private Dictionary<string, string> All((string Name, object Value)[] fields)
    {
        var all = fields.ToDictionary(field => field.Name, field => Convert.ToString(field.Value, CultureInfo.InvariantCulture) ?? "");
        all["identity"] = "brenlo";
        all["platform"] = "2";
        all["version"] = "1.0.0";
        all["uuid"] = device;
        all["idfa"] = "";
        all["shown"] = SerializeManager.SerializeObject(shown)!;
        // No two requests of a device leave in the same millisecond.
        all["t"] = $"{time.GetUtcNow().ToUnixTimeMilliseconds() + sent++}";
        return all;
    }

    private HttpRequestMessage Sign(HttpRequestMessage request)
    {
        request.Headers.AcceptLanguage.ParseAdd(Language);
        if (User.token is { } token)
            request.Headers.Authorization = new AuthenticationHeaderValue(token.tokenType!, token.tokenValue);
        return request;
    }

    private static async Task<T> Read<T>(HttpResponseMessage reply)
    {
        var body = await reply.Content.ReadAsStringAsync();
        Assert.True(reply.StatusCode == HttpStatusCode.OK, $"{reply.RequestMessage?.RequestUri}: {reply.StatusCode} {body}");
        return SerializeManager.DeserializeObject<T>(body)
            ?? throw new InvalidOperationException($"{reply.RequestMessage?.RequestUri}: not a {typeof(T).Name}: {body}");
    }
}
