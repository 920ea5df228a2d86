/*
 * Turns an HTTP request into a Reply and writes it out, with every refusal or fault made into a
 * reply too. Check tests the request outside the database, then admits the player and finds the
 * handler inside one database call. There Copies wraps the private Answer, which may go through
 * Orders, and CarryOut runs the handler itself. The disturbances can break this path at set points
 * for tests.
 */
using System.Text;
using Microsoft.AspNetCore.Http;
using Qel.Protocol.Http;

namespace Server;

/// <summary>Takes every HTTP request, checks it as if a stranger had sent it, and has a feature answer it.</summary>
internal sealed class Desk(Services services, Api api, Disturbances disturbances)
{
    // One path can stand in the table twice, once for each method.
    private static readonly ILookup<(string Path, HttpMethod Method), RequestPath> Paths = RequestPaths.All
        .SelectMany(path => path.Requests.Select(request => (path, request.Method)))
        .ToLookup(entry => (RequestSignature.Version + entry.path.Path, entry.Method), entry => entry.path);

    /// <summary>For a path that no feature answers: the app takes it as nothing to do.</summary>
    private static readonly Reply Nothing = new(200, []);

    /// <summary>
    /// Counts in both directions: with 2 minutes, a request stamped 120,000 ms early or late
    /// passes, and one at 120,001 ms is refused.
    /// </summary>
    private readonly TimeSpan slack = TimeSpan.FromMinutes(services.Settings.Get<HttpSettings>().ClockSlackMinutes);
    private readonly Copies copies = new(services);

    /// <summary>Fails the download of a file if a test has asked for that.</summary>
    public void Disturb(HttpContext download)
    {
        var status = disturbances.TakeFailure(download.Request.Path.Value!);
        if (status != 0)
            download.Response.StatusCode = status;
    }

    public async Task Answer(HttpContext context, HostRole? role)
    {
        if (disturbances.IsOffline)
        {
            context.Abort();
            return;
        }
        var request = context.Request;
        Reply reply;
        try
        {
            reply = await Check(request, role);
        }
        catch (Refusal refusal)
        {
            reply = Refuse(request, refusal);
        }
        catch (Exception fault)
        {
            reply = Refuse(request, services.Fail($"{request.Method} {request.Path}", fault));
        }
        // Comes after the work is done, so what the handler stored stays while the app sees only a
        // broken connection.
        if (disturbances.TakeLoss(request.Path.Value!))
        {
            context.Abort();
            return;
        }
        context.Response.StatusCode = reply.Status;
        context.Response.ContentLength = reply.Body.Length;
        context.Response.ContentType = "application/json; charset=utf-8";
        await context.Response.Body.WriteAsync(reply.Body);
    }

    /// <summary>Sender, path, signature, clock, token and whether it is a copy, in this order.</summary>
    private async Task<Reply> Check(HttpRequest request, HostRole? role)
    {
        if (IsFromBrowser(request))
            throw Refusal.Plain(403);
        var method = HttpMethod.Parse(request.Method);
        // The same path and method may belong to several servers, so the role decides; an unknown
        // path gives an empty group and ends as 404.
        var path = Paths[(request.Path.Value ?? "", method)].FirstOrDefault(known => known.Role == role) ?? throw Refusal.Plain(404);
        var fields = await SignedFields.Read(request, path);
        if (Math.Abs((double)services.Clock.NowInMilliseconds - fields.SentAt) > slack.TotalMilliseconds)
            throw new Refusal("@Server_ClockIsOff") { Code = 410, Status = 403 };
        // This may take a while, so the next step looks whether the sender is still there before
        // anything is changed.
        await disturbances.Meet(method, path, request.HttpContext.RequestAborted);
        if (request.HttpContext.RequestAborted.IsCancellationRequested)
            throw Refusal.Plain(408); // Its sender has given up and takes it for failed.

        var language = LanguageOf(request);
        // Takes the last word: "Bearer abc" gives "abc", and a missing header gives an empty
        // token.
        var token = request.Headers.Authorization.ToString().Split(' ')[^1];
        var slowWork = new SlowWork();
        return await slowWork.Around(() => services.Database.Do(() =>
        {
            var player = services.Accounts.Admit(token, fields.Device, language);
            if (player is null && !OpenPaths.Contains(path))
                throw Refusal.Unauthorized;
            // Must precede the handler, which would otherwise work on a state that time has
            // already overtaken.
            if (player is not null)
                services.CatchUp(player);
            // Stands after the token check, so even an unanswered path needs a player unless it is
            // open. Its signature is not remembered.
            if (api.Find(path, method) is not { } answer)
                return Nothing;
            var question = new Request(services, fields, player, language, token, slowWork);
            return copies.Once(fields.Signature, player?.Uid ?? 0, method, () => Answer(request, question, answer));
        }));
    }

    private Reply Answer(HttpRequest request, Request question, Func<Request, object?> answer)
    {
        // Without an order id or a player there is nothing to tie a repetition to, so the handler
        // runs directly.
        if (question is not { Order.Length: > 0, KnownPlayer: { } player })
            return CarryOut(request, question, answer);
        var order = services.Orders.Once(player, question.Order, () =>
        {
            var reply = CarryOut(request, question, answer);
            return new(reply.Status, Encoding.UTF8.GetString(reply.Body));
        });
        // The order's result carries only status and text, so the refusal flag is worked out from
        // the status.
        return new(order.Status, Encoding.UTF8.GetBytes(order.Text), IsRefusal: order.Status != 200);
    }

    /// <summary>
    /// The refusal is caught outside the inner database call but within the one in Check. It leaves
    /// as an ordinary reply, so Copies can still store the signature of a refused request.
    /// </summary>
    private Reply CarryOut(HttpRequest request, Request question, Func<Request, object?> answer)
    {
        try
        {
            return new(200, services.Database.Do(() => HttpReply.Write(answer(question))));
        }
        catch (Refusal refusal)
        {
            return Refuse(request, refusal);
        }
    }

    private Reply Refuse(HttpRequest request, Refusal refusal)
    {
        services.Note($"{request.Method} {request.Path}", refusal);
        var text = services.Texts.Say(LanguageOf(request), refusal.Message, refusal.Values);
        // A refusal with status 200 still carries data for the app beside its code; the others
        // send only code and text.
        var body = refusal.Status == 200 ? HttpReply.Write(refusal.Answer, refusal.Code, text) : HttpReply.WriteError(refusal.Code, text);
        return new(refusal.Status, body, IsRefusal: true);
    }

    /// <summary>Any web page can send requests to this machine. Browsers tell of it by headers that no app sends.</summary>
    private static bool IsFromBrowser(HttpRequest request) =>
        request.Headers.ContainsKey("Origin") || request.Headers.ContainsKey("Sec-Fetch-Site");

    private static Language LanguageOf(HttpRequest request) => Texts.LanguageOf(request.Headers.AcceptLanguage);
}
