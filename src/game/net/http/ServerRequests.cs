using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Signed requests to the servers, for the module managers. The answer gets the reply or an error, or neither when the reply is empty.
/// </summary>
internal static class ServerRequests
{
    /// <summary>The code of a reply that did what was asked for.</summary>
    public const int Success = 200;

    private delegate void Sender<T>(string host, string path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut,
        params (string Name, string Value)[] fields);

    /// <summary>The paths of orders whose answers are awaited.</summary>
    private static readonly HashSet<string> Awaited = [];

    /// <summary>Orders whose answers got lost, with their numbers. The server may have carried them out.</summary>
    private static readonly Dictionary<string, (string Number, double Until)> Lost = [];

    /// <summary>For so long a second try at a bet is still the first bet.</summary>
    private const double BetSeconds = 120;

    /// <summary>Answers to a player who has gone are not handed out.</summary>
    static ServerRequests() => PlayerEnd.Resets(typeof(ServerRequests));

    /// <summary>
    /// Asks the server of the path, and hands on what its reply brings. A failure becomes a message to the player.
    /// </summary>
    public static void Get<T>(RequestPath path, Action<T> take, params (string Name, string Value)[] fields) where T : class =>
        Get(HttpProtocolUrls.HostOf(path), path.Path, TakingData(take), isShowMask: true, 0, fields);

    /// <summary>The same for what changes something.</summary>
    public static void Post<T>(RequestPath path, Action<T> take, params (string Name, string Value)[] fields) where T : class =>
        Post(HttpProtocolUrls.HostOf(path), path.Path, TakingData(take), isShowMask: true, 0, fields);

    public static void Get<T>(string host, string path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut = 0,
        params (string Name, string Value)[] fields) where T : class =>
        UnityNetworkManager.RequestGet(HttpProtocolUrls.MakeGetUrl(host, path, Query(fields)), answer, isShowMask, timeOut);

    public static void Post<T>(string host, string path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut = 0,
        params (string Name, string Value)[] fields) where T : class
    {
        Dictionary<string, string>? query = Query(fields);
        var url = HttpProtocolUrls.MakePostUrl(host, path, ref query);
        UnityNetworkManager.RequestPostDic(url, query, answer, isShowMask, timeOut);
    }

    /// <summary>
    /// Posts what costs something. While its answer is awaited no other order goes to this path, even if the mask has gone by then. One
    /// whose answer got lost keeps its number when the player tries again, so that the server doesn't carry it out twice.
    /// </summary>
    public static void Order<T>(string host, string path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut = 0,
        params (string Name, string Value)[] fields) where T : class =>
        SendOnce<T>(Post, string.Concat(fields), double.PositiveInfinity, host, path, answer, isShowMask, timeOut, fields);

    /// <summary>
    /// The same for a bet, whose odds or draw may be others when the player tries again: it is known by what he bets on. Some minutes
    /// after it could be placed he has seen what became of it, and means another one.
    /// </summary>
    /// <param name="openSeconds">For so long it can be placed as it is.</param>
    public static void Bet<T>(string on, long openSeconds, string host, string path, Action<T?, HttpErrorResponse?>? answer,
        bool isShowMask, int timeOut, params (string Name, string Value)[] fields) where T : class =>
        SendOnce<T>(Post, on, openSeconds + BetSeconds, host, path, answer, isShowMask, timeOut, fields);

    /// <summary>The same for an order that is no post, and is known by what it is on.</summary>
    public static void OrderByGet<T>(string on, string host, string path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask,
        params (string Name, string Value)[] fields) where T : class =>
        SendOnce<T>(Get, on, double.PositiveInfinity, host, path, answer, isShowMask, 0, fields);

    /// <summary>
    /// Draws a prize that only the answer tells. If the game ends before that has come, the next such draw tells it, and costs nothing.
    /// </summary>
    public static void Draw<T>(string host, string path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask,
        params (string Name, string Value)[] fields) where T : class
    {
        var what = string.Concat(fields);
        SendOnce<T>(Get, what, double.PositiveInfinity, host, path, answer, isShowMask, 0, fields,
            string.Format(PlayerPrefsKeyDefine.AwaitedDraw, OauthDataMgr.Uid, path + what));
    }

    /// <param name="keptAs">The key under which the order's number outlives the game until its answer has come.</param>
    private static void SendOnce<T>(Sender<T> send, string what, double sameSeconds, string host, string path,
        Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut, (string Name, string Value)[] fields, string? keptAs = null)
        where T : class
    {
        if (!Awaited.Add(path))
        {
            Tell("@OrderAwaited");
            return;
        }
        var order = path + what;
        if (keptAs is not null && PlayerPrefsManager.HasKey(keptAs))
            Lost[order] = (PlayerPrefsManager.GetString(keptAs, ""), double.PositiveInfinity);
        var isRepeated = Lost.Remove(order, out var lost) && Clock.RealTime < lost.Until;
        var number = isRepeated ? lost.Number : Guid.NewGuid().ToString("N");
        if (keptAs is not null)
            PlayerPrefsManager.SetString(keptAs, number);
        send(host, path, (reply, error) =>
        {
            Awaited.Remove(path);
            if (error is null)
                OauthDataMgr.AccountUpdates++;
            if (error is not null && NetworkProbe.IsMissing(error))
                Lost[order] = (number, Clock.RealTime + sameSeconds);
            else if (keptAs is not null)
                PlayerPrefsManager.DeleteKey(keptAs);
            answer?.Invoke(reply, error);
            // A repeated answer tells the balances of its day.
            if (isRepeated)
                AccountModuleManager.RequestUserCenter(false);
        }, isShowMask, timeOut, [.. fields, ("order", number)]);
    }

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
