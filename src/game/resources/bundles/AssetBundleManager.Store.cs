using Corvane.Upgrade;
using Qel.Brenlo;

namespace Corvane.ResourcesEx;

/// <summary>The folder of downloaded bundles, and the list that says what is in them.</summary>
public static partial class AssetBundleManager
{
    /// <summary>None when nothing was downloaded, or only for an older app.</summary>
    private static AssetBundleAssetTotalInfor? s_ServerBundleAssetConfigInfor;

    static AssetBundleManager() => LoadLocalABundleConfig();

    /// <summary>The name of the list's file.</summary>
    public static string ConfigFileName => MD5Helper.GetStingMD5(ConstDefine.S_AssetBundleConfigFileName);

    /// <summary>Reads the list again; without one to read the earlier one stays.</summary>
    public static void LoadLocalABundleConfig()
    {
        // Naming the file takes a digest, which a start without a store need not wait for.
        var hasStore = Directory.Exists(ConstDefine.S_LocalAssetBundleTopDirectoryPath);
        if (hasStore && PackageTrial.TryUse() && QuickDataProcessor.EncryptionToString(InStore(ConfigFileName)) is { Length: > 0 } text)
            Use(SerializeManager.DeserializeObject<AssetBundleAssetTotalInfor>(text));
        CheckIfLocalAssetAvaliable();
    }

    /// <summary>Drops the list when it is older than the app; the files stay.</summary>
    public static void CheckIfLocalAssetAvaliable()
    {
        if (s_ServerBundleAssetConfigInfor is not { } config)
            return;
        var needed = CommonDataMgr.GetAppVersionValue(ApplicationManager.BundleAssetMinVersion);
        if (CommonDataMgr.GetAppVersionValue(config.mBundleVersion) < needed)
            Use(null);
    }

    /// <summary>Where an asset lives; all three are empty when no bundle lists it.</summary>
    public static void GetBundleNameByAssetPath(string assetUri, out string assetBundleNameUri, out string assetBundleDirectoryUri,
        out string assetRelativeUri)
    {
        assetBundleNameUri = "";
        assetBundleDirectoryUri = "";
        assetRelativeUri = "";
        foreach (var (name, bundle) in s_ServerBundleAssetConfigInfor?.mTotalAssetBundleInfor ?? [])
        {
            if (!bundle.ContainAssetReUri.TryGetValue(assetUri, out var relative))
                continue;
            assetBundleNameUri = name;
            assetBundleDirectoryUri = bundle.RelDirctory;
            assetRelativeUri = relative;
            return;
        }
    }

    /// <summary>The names of the bundles that one needs; none when it is not listed.</summary>
    public static HashSet<string>? GetAssetBundleAllDependencies(string assetBundleName) => Listed(assetBundleName)?.DepABundleInfor;

    /// <summary>Opens a bundle by its path within the store.</summary>
    public static AssetBundle? LoadAssetBundleFromFile(string relativePath) => QuickDataProcessor.LoadFromStream(InStore(relativePath));

    /// <summary>Takes another list. What is open may be of an earlier package under the same name, so it is closed.</summary>
    internal static void Use(AssetBundleAssetTotalInfor? config)
    {
        s_ServerBundleAssetConfigInfor = config;
        s_AllAssetBundleRecordInfors.Values.ToList().ForEach(Close);
    }

    private static AssetBundleInfor? Listed(string name) => s_ServerBundleAssetConfigInfor?.mTotalAssetBundleInfor.GetValueOrDefault(name);

    private static string InStore(string relativePath) =>
        IOUtility.CombinePathEx(ConstDefine.S_LocalAssetBundleTopDirectoryPath, relativePath);
}
