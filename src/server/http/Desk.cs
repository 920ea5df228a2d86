using System.Net;
using Microsoft.AspNetCore.Http;
using Qel.Protocol.Http;

namespace Server;

/// <summary>Takes every HTTP request, checks it as if a stranger had sent it, and has a feature answer it.</summary>
internal sealed class Desk(Services services, Api api, Disturbances disturbances)
{
    internal static readonly string[] Tables =
    [
        """
        create table requests (signature text not null, uid integer not null, at integer not null, reply blob not null, primary key (signature, uid)) without rowid;
        create index requestsByTime on requests (at);
        """,
    ];

    static readonly string[] Always = ["identity", "platform", "version", "uuid", "idfa", "t", RequestSignature.Field];

    // One path can stand in the table twice, once for each method.
    static readonly ILookup<(string, HttpMethod), RequestPath> Paths =
        RequestPaths.All.SelectMany(path => path.Requests.Select(request => (path, request.Method))).ToLookup(entry => (entry.path.Path, entry.Method), entry => entry.path);

    readonly HttpSettings settings = services.Settings.Get<HttpSettings>();

    public async Task Answer(HttpContext context, HostRole? role)
    {
        if (disturbances.IsOffline)
        {
            context.Abort();
            return;
        }
        var (status, body) = await Answer(context.Request, role, Texts.LanguageOf(context.Request.Headers.AcceptLanguage));
        context.Response.StatusCode = status;
        context.Response.ContentLength = body.Length;
        context.Response.ContentType = "application/json; charset=utf-8";
        await context.Response.Body.WriteAsync(body);
    }

    async Task<(int Status, byte[] Body)> Answer(HttpRequest request, HostRole? role, Language language)
    {
        try
        {
            var path = request.Path.Value ?? "";
            var method = HttpMethod.Parse(request.Method);
            if (!path.StartsWith(RequestSignature.Version, StringComparison.Ordinal)
                || Paths[(path[RequestSignature.Version.Length..], method)].FirstOrDefault(known => known.Role == role) is not { } known)
                return (404, Refuse(new Refusal("@SystemBusy") { Code = 404 }, language));

            await disturbances.Meet(known);
            return (200, await Answer(request, known, method, language));
        }
        catch (Refusal refusal)
        {
            services.Log($"{request.Method} {request.Path}", refusal);
            return (refusal.Status, Refuse(refusal, language));
        }
        catch (Exception fault) when (fault is BadHttpRequestException or InvalidDataException or IOException)
        {
            var status = (fault as BadHttpRequestException)?.StatusCode ?? 400;
            return (status, Refuse(new Refusal("@SystemBusy") { Code = status }, language));
        }
        catch (Exception fault)
        {
            services.Log($"{request.Method} {request.Path}: {fault}");
            return (500, Refuse(new Refusal("@SystemBusy") { Code = 500 }, language));
        }
    }

    async Task<byte[]> Answer(HttpRequest request, RequestPath path, HttpMethod method, Language language)
    {
        var (fields, files) = method == HttpMethod.Get ? (Query(request, path), []) : await Form(request, path);
        if (Array.Find(Always, name => !fields.ContainsKey(name)) is { } missing)
            throw Refusal.Malformed(missing);
        var slack = TimeSpan.FromMinutes(settings.ClockSlackMinutes).TotalMilliseconds;
        if (!long.TryParse(fields["t"], out var sentAt) || Math.Abs((double)services.Clock.NowInMilliseconds - sentAt) > slack)
            throw new Refusal("@Server_ClockIsOff") { Code = 410, Status = 403 };

        var token = request.Headers.Authorization.ToString().Split(' ').Last();
        Refusal? kept = null;
        var reply = services.Database.Do(() =>
        {
            var player = services.Accounts.WhoHas(token, fields["uuid"], language);
            if (player is null && !OpenPaths.Contains(path))
                throw Refusal.Unauthorized;
            if (api.Find(path, method) is not { } answer)
                return []; // The app takes an empty reply as nothing to do.
            return Once(fields[RequestSignature.Field], player?.Uid ?? 0, method, () =>
            {
                try
                {
                    return HttpReply.Write(answer(new Request(services, fields, files, player, language, token)));
                }
                catch (Refusal refusal) when (refusal.Keeps)
                {
                    kept = refusal;
                    return [];
                }
            });
        });
        return kept is null ? reply : throw kept;
    }

    /// <summary>
    /// A copy of a request changes nothing a second time. A copied GET gets the first answer again, since the app may ask
    /// the same twice in a moment; a copied POST is refused.
    /// </summary>
    byte[] Once(string signature, long uid, HttpMethod method, Func<byte[]> answer)
    {
        var database = services.Database;
        if (database.One<byte[]>($"select reply from requests where signature = {signature} and uid = {uid}") is { } first)
            return method == HttpMethod.Get ? first : throw new Refusal("@Server_DoneAlready") { Code = 409, Status = 409 };
        var changes = database.Changes;
        var reply = answer();
        if (database.Changes != changes)
        {
            var now = services.Clock.Now;
            database.Run($"delete from requests where at < {now - settings.ClockSlackMinutes * 120}");
            database.Run($"insert into requests values ({signature}, {uid}, {now}, {(method == HttpMethod.Get ? reply : [])})");
        }
        return reply;
    }

    Dictionary<string, string> Query(HttpRequest request, RequestPath path)
    {
        var query = request.QueryString.Value ?? "";
        if (!RequestSignature.IsUrlSigned(path.Path, query, ServerDefaults.Salt))
            throw Unsigned;
        return Distinct(query.TrimStart('?').Split('&', StringSplitOptions.RemoveEmptyEntries).Select(field => field.Split('=', 2))
            .Select(parts => KeyValuePair.Create(parts[0], WebUtility.UrlDecode(parts.ElementAtOrDefault(1) ?? ""))));
    }

    static async Task<(Dictionary<string, string>, IReadOnlyList<byte[]>)> Form(HttpRequest request, RequestPath path)
    {
        if (!request.HasFormContentType)
            throw Refusal.Malformed("body");
        var form = await request.ReadFormAsync();
        var fields = form.SelectMany(field => field.Value.Select(value => KeyValuePair.Create(field.Key, value ?? ""))).ToList();
        if (!RequestSignature.IsFormSigned(path.Path, fields, ServerDefaults.Salt))
            throw Unsigned;
        var files = new List<byte[]>();
        foreach (var file in form.Files)
        {
            var bytes = new MemoryStream();
            await file.CopyToAsync(bytes);
            files.Add(bytes.ToArray());
        }
        return (Distinct(fields), files);
    }

    static Refusal Unsigned => new("@SystemBusy") { Code = 403, Status = 403 };

    static Dictionary<string, string> Distinct(IEnumerable<KeyValuePair<string, string>> fields)
    {
        var distinct = new Dictionary<string, string>();
        foreach (var (name, value) in fields)
            if (!distinct.TryAdd(name, value))
                throw Refusal.Malformed(name);
        return distinct;
    }

    byte[] Refuse(Refusal refusal, Language language)
    {
        var text = services.Texts.Say(language, refusal.Message, refusal.Values);
        return refusal.Status == 200 ? HttpReply.Write(refusal.Answer, refusal.Code, text) : HttpReply.WriteError(refusal.Code, text);
    }
}
