namespace Corvane;

/// <summary>How files are named and where they lie: local store, downloaded bundles, text tables.</summary>
public static class ConstDefine
{
    public const string S_MetaExtension = ".meta";
    public const string S_TextAssetExtension = ".txt";
    public const string S_PrefabExtension = ".xml";
    public const string S_AssetBundleManifestExtension = ".manifest";
    public const string S_AssetBundleExtension = ".bundle";

    /// <summary>Parts size, CRC and MD5 in the file name of a downloaded bundle.</summary>
    public const char S_AssetBundleAssetNameSeparatorChar = 'E';

    /// <summary>Begins every localization key; no text may hold it.</summary>
    public const string S_LocalizationKeyFlag = "@";

    public const string S_ResourcesName = "Resources";
    public const string S_AssetsName = "Assets";
    private const string S_ExportDirectoryName = "Export";
    public const string S_LocalStoreDirectoryName = "Download";
    public const string S_LocalStoreDirectoryTempName = "TempDownload";
    public const string S_AssetBundleDirectoryName = "AssetBundle";
    public const string S_PreLoadTextureTopDirectoryName = "PreloadTexture";
    public const string S_LocalizationDirectoryName = "Localization";

    /// <summary>The bundle configuration is stored under the MD5 of this name.</summary>
    public const string S_AssetBundleConfigFileName = "AssetBundleContainAssetInfor.txt";

    public const string S_PreloadImgConfiFileName = "PreloadImageAssetConfig.json";
    public const string S_ApplicationConfigureAssetPath = "ConfigureAsset/{0}";
    public const string S_ApplicationConfigureName = "ApplicationConfigureSettings";
    public const string S_ApplicatonPropertyName = "ApplicatonPropertySettings";
    public const string S_StringEmpty = "";
    public const string LocalStoreKnapsackFile = "log/knapsack";

    /// <summary>Where share pictures are written.</summary>
    public static string S_ShareImageTopDirectory => Path.Combine(Host.DataFolder, "share");

    /// <summary>The top folder of the local store.</summary>
    public static string S_LoadDownloadAssetStoryDirectoryUri => Path.Combine(Host.DataFolder, S_LocalStoreDirectoryName);

    /// <summary>Where downloaded bundles lie.</summary>
    public static string S_LocalAssetBundleTopDirectoryPath =>
        Path.Combine(S_LoadDownloadAssetStoryDirectoryUri, S_AssetBundleDirectoryName);

    public static string S_ResourcesRealPath => ProgramFolder + "/" + S_ResourcesName;
    public static string S_ApplicationAssetParentRealPath => Path.GetDirectoryName(ProgramFolder) ?? ProgramFolder;
    public static string S_ExportRealPath => Path.Combine(S_ApplicationAssetParentRealPath, S_ExportDirectoryName);

    private static string ProgramFolder => Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory);
}
