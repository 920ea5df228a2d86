namespace Corvane;

/// <summary>Where an asset is looked for: among the app's own resources, in the downloaded bundles, or in both in some order.</summary>
public enum LoadAssetChannelUsage
{
    Default = 0,
    LocalResourcesPriority = 1,
    LocalResourcesOnly = 2,
    AssetBundlePriority = 10,
    AssetBundleOnly = 11,
}
