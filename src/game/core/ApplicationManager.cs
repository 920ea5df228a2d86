namespace Corvane;

/// <summary>Facts and switches of the app that everything may read, from any thread.</summary>
public static partial class ApplicationManager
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

    public static bool IsAndroidPlatform => true;
}

public enum ExportFormatEnum
{
    Csv = 1,
}
