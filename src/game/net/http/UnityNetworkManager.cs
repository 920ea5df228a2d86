using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Sends the requests of the app and brings their answers to the main thread, a frame after they have arrived. A request is
/// sent once: it is neither repeated nor taken back.
/// </summary>
public sealed partial class UnityNetworkManager : SingleMono<UnityNetworkManager>
{
    private const string Language = "accept-language";
    private const string Authorization = "Authorization";

    public override bool IsNotDestroyedOnLoad => true;

    /// <summary>The seconds that a request has when it names none.</summary>
    public static int S_GloabelRequestTimeOut { get; private set; } = 10;

    /// <summary>The fields that every request carries.</summary>
    public static Dictionary<string, string> DefaultRequestQuery { get; } = [];

    /// <summary>The headers that every request carries.</summary>
    public static Dictionary<string, string> DefaultHttpHead { get; } = [];

    /// <summary>Whether the log tells of requests.</summary>
    public static bool IsShowSendRequestDebug => ApplicationManager.mIsDebugLog;

    public static bool IsShowReceiveRequestDebug => ApplicationManager.mIsDebugLog;

    /// <summary>Fills the headers and fields of all requests; called once at the start.</summary>
    public static void InitialedUnityNetworkManager()
    {
        SwitchLanguage();
        SetDefaultRequestQuery("identity", ApplicationManager.AppIdentity);
        SetDefaultRequestQuery("platform", $"{OauthModuleManager.mCurPlatform}");
        SetDefaultRequestQuery("version", ApplicationManager.mAppVersion);
        SetDefaultRequestQuery("uuid", OauthModuleManager.Uuid is { Length: > 0 } uuid ? uuid : Host.DeviceId);
        SetDefaultRequestQuery("idfa", DeviceInfo.GetIosIdfa());
        ApplicationManager.LogDebug("UUID=" + OauthModuleManager.Uuid);
        if (RestoreToken() is { Length: > 0 } token)
            UpdateToken(token);
    }

    /// <summary>Sets who asks from now on: the kind of the token, a blank and the token; or empty text.</summary>
    public static void UpdateToken(string token) => SetDefaultHead(Authorization, token);

    /// <summary>The servers answer in the app's language.</summary>
    public static void SwitchLanguage() =>
        SetDefaultHead(Language, LanguageController.GetLanguageString(LanguageController.GetLanguageType()));

    public static void SetDefaultHead(string key, string value) => DefaultHttpHead[key] = value;

    public static void SetDefaultRequestQuery(string key, string value) => DefaultRequestQuery[key] = value;

    /// <summary>A copy, to which a request adds its own fields.</summary>
    public static Dictionary<string, string> GetDefaultRequestQuery() => new(DefaultRequestQuery);

    public static string GetDefaultRequestQueryStr() =>
        string.Concat(DefaultRequestQuery.Select(static field => $"&{field.Key}={field.Value}"));

    /// <summary>Changes a field of all requests for those that the action sends.</summary>
    public static void SetDefaultRequestQueryTempory(string key, string temporyValue, Action action)
    {
        var known = DefaultRequestQuery.GetValueOrDefault(key);
        DefaultRequestQuery[key] = temporyValue;
        try
        {
            action();
        }
        finally
        {
            if (known is null)
                DefaultRequestQuery.Remove(key);
            else
                DefaultRequestQuery[key] = known;
        }
    }

    /// <summary>The headers as JSON, for games that run in the web view.</summary>
    public static string HttpDefaultHeadStr() => SerializeManager.SerializeObject(DefaultHttpHead) ?? "";

    public static void ResetGlobalTimeOut(int seconds) => S_GloabelRequestTimeOut = seconds;

    /// <summary>The token of the last run. If there is none, this run begins signed out, unless the last user has left one.</summary>
    private static string RestoreToken()
    {
        var token = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.LastRecordAuthorToken, "");
        if (token.Length > 0)
            return token;
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.IsLoginEntry, "1");
        var isGuest = PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.LastEntryAccountType, 0) == (int)LoginType.LOGIN_TYPE_TOURISTS;
        var user = PlayerPrefsManager.GetLong(isGuest ? PlayerPrefsKeyDefine.LastVisitorUserID : PlayerPrefsKeyDefine.LastRecordUserID, 0);
        if (user == 0)
            return "";
        token = PlayerPrefsManager.GetString(string.Format(PlayerPrefsKeyDefine.LastRecordToken, user), "");
        if (token.Length > 0)
            PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastRecordAuthorToken, token);
        return token;
    }
}
