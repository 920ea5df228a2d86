using Corvane.ResourcesEx;
using Qel.Brenlo;

namespace Corvane;

/// <summary>Facts and switches of the app that everything may read, from any thread.</summary>
public static class ApplicationManager
{
    /// <summary>Whether diagnostic lines are written; the device decides it at the start.</summary>
    public static bool mIsDebugLog { get; set; } = true;

    /// <summary>Settings that may differ from one deployment to another.</summary>
    public static ApplicationDynamicConfigure AppDynamicConfigure { get; set; } = new();

    /// <summary>The app's package identifier.</summary>
    public static string AppIdentity { get; set; } = "";

    /// <summary>The version that the device names; it is shown and sent to the servers.</summary>
    public static string mAppVersion { get; set; } = "";

    /// <summary>The oldest set of downloaded bundles that the app still takes.</summary>
    public static string BundleAssetMinVersion { get; set; } = "";

    public static bool mIsTrackAsyncTask { get; set; }

    /// <summary>Whether <see cref="SingleMono{T}.CheckInstance"/> looks at the scene.</summary>
    public static bool mIsSingletonCreateSaftCheck { get; set; } = true;

    /// <summary>The form of the text tables.</summary>
    public static ExportFormatEnum mLocalizationExportFormatType { get; set; } = ExportFormatEnum.Csv;

    /// <summary>What the check for an emulated device found.</summary>
    public static string SimulatorCheckResult { get; set; } = "";

    /// <summary>Hears, on any thread, of each exception that ends nothing but the code that threw it.</summary>
    public static Action<Exception>? Caught { get; set; }

    public static bool IsAndroidPlatform => true;

    /// <summary>The app version of the last answer about versions.</summary>
    public static string LastRecordAppVersion
    {
        get => Stored(PlayerPrefsKeyDefine.LastRecordAppVersion);
        set => PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastRecordAppVersion, value);
    }

    /// <summary>The version of the downloaded resources; empty before the first download.</summary>
    public static string mAppResourcesVersion => Stored(PlayerPrefsKeyDefine.LastUpdateResourcesVersion);

    public static string mAppResourcesMD5 => Stored(PlayerPrefsKeyDefine.LastUpdateResourcesMd5);

    /// <summary>The version of the terms that the player agreed to.</summary>
    public static string mAppProtocolVersion => Stored(PlayerPrefsKeyDefine.LastUpdateProtocalVersion);

    /// <summary>Takes the facts from the program and the device, once at the start.</summary>
    public static void Initial()
    {
        AppIdentity = Host.AppId;
        BundleAssetMinVersion = Host.Version;
        mAppVersion = UnityActivity.current.Call<string>("getVersionName");
        mIsDebugLog = UnityActivity.current.Call<bool>("IsShowUnityDebug");
    }

    public static void SetBundleAssetMinVersion(string minVersion)
    {
        BundleAssetMinVersion = minVersion;
        AssetBundleManager.CheckIfLocalAssetAvaliable();
    }

    /// <summary>Writes a line only while diagnostic lines are wanted.</summary>
    public static void LogDebug(string line, params object?[] arguments)
    {
        if (mIsDebugLog)
            Debug.Log(line, arguments);
    }

    /// <summary>The same for a line at the level of errors.</summary>
    public static void LogDebugError(object line, params object?[] arguments)
    {
        if (mIsDebugLog)
            Debug.LogError(line, arguments);
    }

    /// <summary>
    /// Writes of an exception after which the app goes on, as of any other error for developers. Tools and tests hear of it in any case.
    /// </summary>
    public static void LogCaught(Exception exception, object line)
    {
        Caught?.Invoke(exception);
        LogDebugError(line);
    }

    private static string Stored(string key) => PlayerPrefsManager.HasKey(key) ? PlayerPrefsManager.GetString(key, "") : "";
}

public enum ExportFormatEnum
{
    Csv = 1,
}
