using System.Net;
using Microsoft.AspNetCore.Http;
using Qel.Protocol.Http;

namespace Server;

/// <summary>The fields and files of a request whose signature is right.</summary>
internal sealed class SignedFields
{
    // They are stored as they come, so they have a limit.
    private const int LongestAlways = 200;
    private static readonly string[] Always = ["identity", "platform", "version", "uuid", "idfa", "t", RequestSignature.Field];

    private readonly Dictionary<string, string> values = [];

    private SignedFields(IEnumerable<KeyValuePair<string, string>> fields, IReadOnlyList<byte[]> files)
    {
        foreach (var (name, value) in fields)
            if (!values.TryAdd(name, value))
                throw Refusal.Malformed(name);
        if (Array.Find(Always, name => Find(name) is not { Length: <= LongestAlways }) is { } wrong)
            throw Refusal.Malformed(wrong);
        Files = files;
    }

    public IReadOnlyList<byte[]> Files { get; }

    public string Signature => values[RequestSignature.Field];

    public string Device => values["uuid"];

    public string AppVersion => values["version"];

    /// <summary>Unix milliseconds by the clock of the device; 0 when they are no number.</summary>
    public long SentAt => long.TryParse(values["t"], out var time) ? time : 0;

    /// <summary>Takes them from the address of a GET or the form of a POST, or refuses.</summary>
    public static async Task<SignedFields> Read(HttpRequest request, RequestPath path)
    {
        if (HttpMethods.IsGet(request.Method))
            return OfQuery(request.QueryString.Value ?? "", path);
        try
        {
            return await OfForm(await request.ReadFormAsync(), path);
        }
        catch (Exception fault) when (IsNoForm(fault))
        {
            // No form, too large a one, or its sender has gone.
            throw Refusal.Plain((fault as BadHttpRequestException)?.StatusCode ?? 400);
        }
    }

    public string? Find(string name) => values.GetValueOrDefault(name);

    private static bool IsNoForm(Exception fault) =>
        fault is IOException or InvalidDataException or InvalidOperationException or NotSupportedException or OperationCanceledException;

    private static SignedFields OfQuery(string query, RequestPath path)
    {
        if (!RequestSignature.IsUrlSigned(path.Path, query, ServerDefaults.Salt))
            throw Refusal.Plain(403);
        return new(query.TrimStart('?').Split('&', StringSplitOptions.RemoveEmptyEntries).Select(FieldOf), []);
    }

    private static KeyValuePair<string, string> FieldOf(string text)
    {
        var parts = text.Split('=', 2);
        return new(parts[0], WebUtility.UrlDecode(parts.ElementAtOrDefault(1) ?? ""));
    }

    private static async Task<SignedFields> OfForm(IFormCollection form, RequestPath path)
    {
        var fields = form.SelectMany(static field => field.Value.Select(value => KeyValuePair.Create(field.Key, value ?? ""))).ToList();
        if (!RequestSignature.IsFormSigned(path.Path, fields, ServerDefaults.Salt))
            throw Refusal.Plain(403);
        var files = new List<byte[]>();
        foreach (var file in form.Files)
        {
            var bytes = new MemoryStream();
            await file.CopyToAsync(bytes);
            files.Add(bytes.ToArray());
        }
        return new(fields, files);
    }
}
