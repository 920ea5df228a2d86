namespace Corvane.ResourcesEx;

/// <summary>The store of downloaded asset bundles.</summary>
public static class AssetBundleManager
{
    /// <summary>Drops the downloaded configuration when it is older than the app takes.</summary>
    public static void CheckIfLocalAssetAvaliable() { }

    /// <summary>The record of the asset that a downloaded bundle lists under the path, if one does.</summary>
    public static ILoadAssetRecord? AssetBundleLoadAssetSync(string assetUri) => null;

    public static void AssetBundleLoadAssetAsync(string assetUri, Action<ILoadAssetRecord?> loadCallback) => loadCallback(null);

    /// <summary>Releases what nothing references any more.</summary>
    public static void RemoveAllUnReferenceAssetBundleRecord(bool isForceCheck) { }
}
