namespace Corvane.ResourcesEx;

/// <summary>The store of downloaded asset bundles.</summary>
public static class AssetBundleManager
{
    /// <summary>Drops the downloaded configuration when it is older than the app takes.</summary>
    public static void CheckIfLocalAssetAvaliable() { }
}
