/*
 * Keeps typed values by key on top of Preferences. The public getters and setters turn their types
 * into int, float or string and pass through Get and Set, which turn away null or empty keys with
 * a line in the log. The single instance holds the set of keys written by the setters:
 * InitialSingleton loads it, and Save stores it under a key of its own before flushing. Until Save
 * runs, changes to that set exist in memory only.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Qel.Brenlo;

namespace Corvane;

/// <summary>The app's settings, flags and kept answers by key. It remembers which keys the app has written.</summary>
public sealed class PlayerPrefsManager : Single<PlayerPrefsManager>
{
    private const string TotalKeys = "__totalPlayerPrefsKeyRecordKeys";

    private readonly HashSet<string> mAllPlayerPrefsKeys = [];

    /// <summary>
    /// Runs before the first use of this class, so Preferences knows which keys are secret before
    /// any value passes through here.
    /// </summary>
    static PlayerPrefsManager() => Preferences.IsSecret = IsSecret;

    /// <summary>The stored text. A missing key is stored with the default, as in all the getters.</summary>
    public static string GetString(string key, string defaultValue) => Get(key, defaultValue);

    public static float GetFloat(string key, float defaultValue) => Get(key, defaultValue);

    public static int GetInt(string key, int defaultValue) => Get(key, defaultValue);

    /// <summary>
    /// Stored as an int with the same bits: 4000000000 is kept as -294967296 and comes back
    /// unchanged.
    /// </summary>
    public static uint GetUInt(string key, uint defaultValue) => unchecked((uint)Get(key, (int)defaultValue));

    /// <summary>Any number above 0 is true; -1 stands for the default.</summary>
    public static bool Getbool(string key, bool defaultValue)
    {
        var stored = Get(key, defaultValue ? 1 : 0);
        // So 2 gives true, 0 and -5 give false, and -1 gives whatever the caller passed.
        return stored == -1 ? defaultValue : stored > 0;
    }

    /// <summary>
    /// Kept as decimal text in the invariant culture, to match SetLong. Text that is no number
    /// gives the default and stays stored.
    /// </summary>
    public static long GetLong(string key, long defaultValue) =>
        long.TryParse(Get(key, defaultValue.ToString(CultureInfo.InvariantCulture)), CultureInfo.InvariantCulture, out var value)
            ? value
            : defaultValue;

    public static void SetString(string? key, string? value) => Set(key, value ?? "", nameof(SetString));

    public static void SetFloat(string? key, float value) => Set(key, value, nameof(SetFloat));

    public static void SetInt(string? key, int value) => Set(key, value, nameof(SetInt));

    public static void SetUInt(string? key, uint value) => SetInt(key, unchecked((int)value));

    public static void SetLong(string? key, long value) => Set(key, value.ToString(CultureInfo.InvariantCulture), nameof(SetLong));

    public static void SetBool(string? key, bool value) => Set(key, value ? 1 : 0, nameof(SetBool));

    public static bool HasKey(string? key) => IsGiven(key, nameof(HasKey)) && Preferences.Has(key);

    public static void DeleteKey(string? key)
    {
        if (!IsGiven(key, nameof(DeleteKey)))
            return;
        S_Instance.mAllPlayerPrefsKeys.Remove(key);
        Preferences.Delete(key);
    }

    /// <summary>
    /// The stored key list goes too, and comes back with the next Save.
    /// </summary>
    public static void DeleteAll()
    {
        S_Instance.mAllPlayerPrefsKeys.Clear();
        Preferences.DeleteAll();
        var time = Clock.Provider.GetLocalNow().ToString("T", CultureInfo.CurrentCulture);
        Debug.Log("删除了所有的本地化 PlayerPrefs 数据, 时间 " + time);
    }

    /// <summary>Writes everything to the disk now.</summary>
    public static void Save()
    {
        // Set ahead of the flush, so that the key list is part of what gets written.
        Preferences.Set(TotalKeys, SerializeManager.SerializeObject(S_Instance.mAllPlayerPrefsKeys) ?? "");
        Preferences.Flush();
    }

    public override void DisposeInstance()
    {
        Save();
        base.DisposeInstance();
    }

    protected override void InitialSingleton()
    {
        // A missing list, or one that deserializes to null, leaves the set as it is.
        if (Preferences.TryGet(TotalKeys, out string text) && SerializeManager.DeserializeObject<List<string>>(text) is { } keys)
            mAllPlayerPrefsKeys.UnionWith(keys);
    }

    /// <summary>Keys that hold an access token or the login answer.</summary>
    private static bool IsSecret(string key)
    {
        const string token = PlayerPrefsKeyDefine.LastRecordToken;
        var stem = token.AsSpan(0, token.IndexOf('{'));
        // After the part before the brace only digits may follow: 42 there makes the key secret,
        // 42x doesn't. Nothing at all after it counts as secret too.
        return key is PlayerPrefsKeyDefine.LastRecordAuthorToken or PlayerPrefsKeyDefine.userLoginInfo
            || (key.AsSpan().StartsWith(stem) && !key.AsSpan(stem.Length).ContainsAnyExceptInRange('0', '9'));
    }

    private static T Get<T>(string key, T defaultValue)
    {
        if (!IsGiven(key, nameof(Get)))
            return defaultValue;
        // Reading therefore has a side effect: HasKey is true afterwards. The key set isn't
        // touched, as only Set adds to it.
        if (!Preferences.Has(key))
            Preferences.Set(key, defaultValue);
        return Preferences.TryGet(key, out T value) ? value : defaultValue;
    }

    private static void Set<T>(string? key, T value, string operation)
    {
        if (!IsGiven(key, operation))
            return;
        S_Instance.mAllPlayerPrefsKeys.Add(key);
        Preferences.Set(key, value);
    }

    /// <summary>
    /// Logs and returns false instead of throwing, so a caller with a bad key goes on with the
    /// default or without effect.
    /// </summary>
    private static bool IsGiven([NotNullWhen(true)] string? key, string operation)
    {
        if (!string.IsNullOrEmpty(key))
            return true;
        Debug.LogError(operation + " Fail,Parameter is null");
        return false;
    }
}
