using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Signed requests to the servers, for the module managers. The answer gets the reply or an error, or neither when the reply is empty.
/// </summary>
internal static class ServerRequests
{
    /// <summary>The code of a reply that did what was asked for.</summary>
    public const int Success = 200;

    /// <summary>
    /// Asks the server of the path, and hands on what its reply brings. A failure becomes a message to the player.
    /// </summary>
    public static void Get<T>(RequestPath path, Action<T> take, params (string Name, string Value)[] fields) where T : class =>
        Get(path, TakingData(take), isShowMask: true, 0, fields);

    /// <summary>The same for what changes something.</summary>
    public static void Post<T>(RequestPath path, Action<T> take, params (string Name, string Value)[] fields) where T : class =>
        Post(path, TakingData(take), isShowMask: true, 0, fields);

    /// <summary>Hands on the whole reply, or the error, of which the player has heard nothing yet.</summary>
    public static void Get<T>(RequestPath path, Action<T?, HttpErrorResponse?> answer, params (string Name, string Value)[] fields)
        where T : class =>
        Get(path, answer, isShowMask: true, 0, fields);

    public static void Post<T>(RequestPath path, Action<T?, HttpErrorResponse?> answer, params (string Name, string Value)[] fields)
        where T : class =>
        Post(path, answer, isShowMask: true, 0, fields);

    /// <summary>The same without the loading mask, or with another time-out than the usual one, which is 0.</summary>
    public static void Get<T>(RequestPath path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut = 0,
        params (string Name, string Value)[] fields) where T : class =>
        Send(HttpMethod.Get, path, answer, isShowMask, timeOut, fields);

    public static void Post<T>(RequestPath path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut = 0,
        params (string Name, string Value)[] fields) where T : class =>
        Send(HttpMethod.Post, path, answer, isShowMask, timeOut, fields);

    /// <summary>Sends what a video has earned once more, since it never arrived. Nobody waits for its answer.</summary>
    public static void SendAnew(Order order)
    {
        // An earlier version may have left one to a path that is no more.
        if (RequestPaths.Orders.FirstOrDefault(known => order.Way.LeadsTo(known.Path.Path)) is not ({ } path, { } method))
            return;
        SendNow<ResponseModelOfObject>(method, path, (_, error) => Orders.TakeAnew(order, error is null), isShowMask: false, 0,
            WithNumber(order, order.Fields!.Select(static field => (field.Key, field.Value))));
    }

    private static void Send<T>(HttpMethod method, RequestPath path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask,
        int timeOut, (string Name, string Value)[] fields) where T : class
    {
        if (!path.IsOrder(method))
        {
            SendNow(method, path, answer, isShowMask, timeOut, fields);
            return;
        }
        Orders.Send(new(new(path.Path), isShowMask, fields, SendOrder, HandOut, error => answer?.Invoke(null, error)));

        void SendOrder(Order order) => SendNow<T>(method, path, (reply, error) =>
        {
            var isDone = error is null && reply is not ICodedReply { code: not Success };
            Orders.Take(order, error?.code ?? Success, isDone, () => answer?.Invoke(reply, error));
        }, isShowMask, timeOut, WithNumber(order, fields));

        void HandOut(OrderOutcome outcome)
        {
            if (outcome.status == Success)
                answer?.Invoke(SerializeManager.DeserializeObject<T>(outcome.answer), null);
            else
                answer?.Invoke(null, UnityNetworkManager.SystemErrroCheck(outcome.answer, outcome.status));
        }
    }

    private static void SendNow<T>(HttpMethod method, RequestPath path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask,
        int timeOut, (string Name, string Value)[] fields) where T : class
    {
        var host = HttpProtocolUrls.HostOf(path);
        Dictionary<string, string>? query = Query(fields);
        if (method == HttpMethod.Get)
        {
            UnityNetworkManager.RequestGet(HttpProtocolUrls.MakeGetUrl(host, path.Path, query), answer, isShowMask, timeOut);
            return;
        }
        var url = HttpProtocolUrls.MakePostUrl(host, path.Path, ref query);
        UnityNetworkManager.RequestPostDic(url, query, answer, isShowMask, timeOut);
    }

    private static (string, string)[] WithNumber(Order order, IEnumerable<(string, string)> fields) => [.. fields, ("order", order.Number)];

    private static Action<Reply<T>?, HttpErrorResponse?> TakingData<T>(Action<T> take) where T : class => Answers.Taking<Reply<T>>(reply =>
    {
        if (reply is { code: Success, data: { } data })
            take(data);
        else
            Tell(reply.message);
    });

    private static Dictionary<string, string> Query((string Name, string Value)[] fields)
    {
        var query = UnityNetworkManager.GetDefaultRequestQuery();
        foreach (var (name, value) in fields)
            query[name] = value;
        return query;
    }
}
