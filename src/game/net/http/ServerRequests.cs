using Qel.Brenlo;

namespace Corvane;

/// <summary>Signed requests to one of the servers, for the module managers. The answer gets the reply or an error, or neither when the reply is empty.</summary>
internal static class ServerRequests
{
    /// <summary>The code of a reply that did what was asked for.</summary>
    public const int Success = 200;

    public static void Get<T>(string host, string path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut = 0, params (string Name, string Value)[] fields) where T : class =>
        UnityNetworkManager.RequestGet(HttpProtocolUrls.MakeGetUrl(host, path, Query(fields)), answer, isShowMask, timeOut);

    public static void Post<T>(string host, string path, Action<T?, HttpErrorResponse?>? answer, bool isShowMask, int timeOut = 0, params (string Name, string Value)[] fields) where T : class
    {
        Dictionary<string, string>? query = Query(fields);
        var url = HttpProtocolUrls.MakePostUrl(host, path, ref query);
        UnityNetworkManager.RequestPostDic(url, query, answer, isShowMask, timeOut);
    }

    private static Dictionary<string, string> Query((string Name, string Value)[] fields)
    {
        var query = UnityNetworkManager.GetDefaultRequestQuery();
        foreach (var (name, value) in fields)
            query[name] = value;
        return query;
    }
}
