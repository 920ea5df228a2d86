using System.Diagnostics.CodeAnalysis;
using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>The bases of the four HTTP servers, the paths behind them, and the signed addresses of requests.</summary>
[OfDevice]
public static partial class HttpProtocolUrls
{
    /// <summary>Where the server has its pages for the browser.</summary>
    private static string S_Pages = ServerDefaults.Pages;

    /// <summary>Whether this is the version for the stores; the others have servers and stored addresses of their own.</summary>
    public static bool mIsProVersion { get; private set; } = true;

    public static string PreServeConfigurerHostUrl { get; private set; } = "";

    /// <summary>The server of most requests.</summary>
    public static string PreServeTraderHostUrl { get; private set; } = "";

    public static string PreServeInforHostUrl { get; private set; } = "";

    public static string PreServePayHostUrl { get; private set; } = "";

    /// <summary>The address of such a page in the language that the player reads.</summary>
    public static string PageOf(string name) => $"{S_Pages}/html/{name}_{$"{LocalizationManager.CurLanguage}".ToLowerInvariant()}.htm";

    /// <summary>Chooses the servers; called once at the start, before any request.</summary>
    public static void InitailedHttpServerUrl()
    {
        mIsProVersion = UnityActivity.current.Call<bool>("GetIsProVersion");
        ConfigDataMgr.InitialedSocketAddress();
        PreServeConfigurerHostUrl = Stored(HostRole.Configuration);
        PreServeTraderHostUrl = Stored(HostRole.Trading);
        PreServeInforHostUrl = Stored(HostRole.Information);
        PreServePayHostUrl = Stored(HostRole.Payment);
    }

    /// <summary>
    /// Sends the development version to other servers from its next start on: for programs that bring a server of their own.
    /// The rooms come in the order of <see cref="ConfigDataMgr"/>.
    /// </summary>
    public static void KeepServers(IReadOnlyDictionary<HostRole, string> hosts, IEnumerable<SocketHost> rooms, string pages)
    {
        S_Pages = pages;
        foreach (var (role, host) in hosts)
            SetHttpRequestUrl(KeyOf(role, false), host);
        ConfigDataMgr.KeepRooms(rooms);
    }

    /// <summary>The same for a machine with the usual ports. The HTTP servers have those from the address's own on.</summary>
    public static void KeepServers(Uri server) => KeepServers(
        Enum.GetValues<HostRole>().ToDictionary(static role => role, role => $"{AddressOf(server, role)}{RequestSignature.Version}"),
        ConfigDataMgr.RoomsOf(server.Host),
        AddressOf(server, HostRole.Information));

    private static string AddressOf(Uri server, HostRole role) => $"{server.Scheme}://{server.Host}:{server.Port + (int)role}";

    /// <summary>The base that an earlier run has kept, or the default.</summary>
    public static string GetHttpRequestUrl(string key, string defaultUrl)
    {
        if (PlayerPrefsManager.HasKey(key) && PlayerPrefsManager.GetString(key, "") is { Length: > 0 } known)
            return known;
        SetHttpRequestUrl(key, defaultUrl);
        return defaultUrl;
    }

    /// <summary>Keeps a base for this and later runs.</summary>
    public static void SetHttpRequestUrl(string key, string? url)
    {
        if (!string.IsNullOrEmpty(url))
            PlayerPrefsManager.SetString(key, url);
    }

    /// <summary>Takes over the bases that the configuration server names.</summary>
    public static void OnResponseGetConfigure(ConfigHostsConfigHosts host)
    {
        PreServeConfigurerHostUrl = Newer(PreServeConfigurerHostUrl, host.configHost, HostRole.Configuration);
        PreServeTraderHostUrl = Newer(PreServeTraderHostUrl, host.tradeHost, HostRole.Trading);
        PreServeInforHostUrl = Newer(PreServeInforHostUrl, host.infoHost, HostRole.Information);
        PreServePayHostUrl = Newer(PreServePayHostUrl, host.partyHost, HostRole.Payment);
    }

    /// <summary>The server that answers a path.</summary>
    public static string HostOf(RequestPath path) => path.Role switch
    {
        HostRole.Configuration => PreServeConfigurerHostUrl,
        HostRole.Information => PreServeInforHostUrl,
        HostRole.Payment => PreServePayHostUrl,
        _ => PreServeTraderHostUrl,
    };

    /// <summary>The signed address of a GET request. The default fields and the time are added to the given ones.</summary>
    public static string MakeGetUrl(string serverHost, string url, Dictionary<string, string>? queryKeyValues = null) =>
        RequestSignature.SignedUrl(serverHost, url, Complete(queryKeyValues), ServerDefaults.Salt);

    /// <summary>
    /// The address of a POST request. Its fields become the whole body: with the default ones, the time and the signature.
    /// </summary>
    public static string MakePostUrl(string serverHost, string url, [NotNull] ref Dictionary<string, string>? queryKeyValues)
    {
        queryKeyValues = Complete(queryKeyValues);
        var version = serverHost[^RequestSignature.Version.Length..];
        var signature = RequestSignature.Sign(version, RequestSignature.QueryText(url, queryKeyValues), ServerDefaults.Salt);
        if (ApplicationManager.mIsDebugLog)
        {
            var shown = queryKeyValues.Select(static field => KeyValuePair.Create(field.Key, Secrets.Hide(field.Key, field.Value)));
            Debug.Log($">>> MakePostUrl    versionInfor={version}     {RequestSignature.QueryText(url, shown)}     s={signature}");
        }
        queryKeyValues[RequestSignature.Field] = signature;
        return serverHost + url;
    }

    private static Dictionary<string, string> Complete(Dictionary<string, string>? fields)
    {
        fields ??= [];
        foreach (var (name, value) in UnityNetworkManager.DefaultRequestQuery)
            fields[name] = value;
        fields["t"] = $"{DateTime_Ex.ToTimestamp_Millisecond(DateTime_Ex.UtcNow)}";
        return fields;
    }

    private static string Stored(HostRole role) =>
        GetHttpRequestUrl(KeyOf(role, mIsProVersion), mIsProVersion ? ServerDefaults.StoreBase(role) : ServerDefaults.Base(role));

    private static string Newer(string current, string? sent, HostRole role)
    {
        if (string.IsNullOrEmpty(sent) || sent == current)
            return current;
        SetHttpRequestUrl(KeyOf(role, mIsProVersion), sent);
        return sent;
    }

    private static string KeyOf(HostRole role, bool isProVersion) => (role, isProVersion) switch
    {
        (HostRole.Configuration, true) => PlayerPrefsKeyDefine.preserverHttpKey,
        (HostRole.Configuration, false) => PlayerPrefsKeyDefine.preserverHttpKey_Local,
        (HostRole.Trading, true) => PlayerPrefsKeyDefine.preserverTradeHttpKey,
        (HostRole.Trading, false) => PlayerPrefsKeyDefine.preserverTradeHttpKey_Local,
        (HostRole.Information, true) => PlayerPrefsKeyDefine.preserverInforHttpKey,
        (HostRole.Information, false) => PlayerPrefsKeyDefine.preserverInforHttpKey_Local,
        (_, true) => PlayerPrefsKeyDefine.preserverPayHttpKey,
        _ => PlayerPrefsKeyDefine.preserverPayHttpKey_Local,
    };
}
