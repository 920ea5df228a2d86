namespace Corvane.Upgrade;

/// <summary>The list of the downloaded bundles.</summary>
public sealed class AssetBundleAssetTotalInfor
{
    /// <summary>An app that is newer than this does not use them.</summary>
    public string mBundleVersion { get; set; } = "1.0.0.1";

    public long mConfigBuildTime { get; set; }

    public long mTotalSize { get; set; }

    /// <summary>By their names, in the order in which they are searched.</summary>
    public Dictionary<string, AssetBundleInfor> mTotalAssetBundleInfor { get; set; } = [];

    public bool IsContainABundle(string abundleUri) => mTotalAssetBundleInfor.ContainsKey(abundleUri);
}
