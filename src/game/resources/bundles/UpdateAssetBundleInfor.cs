namespace Corvane.Upgrade;

/// <summary>A bundle that must be fetched again: how large it is on disk, and what it should be.</summary>
public sealed record UpdateAssetBundleInfor(string mNeedUpdateAssetBundleUri = "", long mLocalAssetLength = 0, long mExpectAsssetLength = 0,
    string? mMd5Code = "", string mAssetAbsFullUri = "")
{
    /// <summary>What it should be stands in its name.</summary>
    public UpdateAssetBundleInfor(string name, long localLength, AssetBundleInfor bundle, string path)
        : this(name, localLength, bundle.GetABundleDetail(name).Size, bundle.GetABundleDetail(name).MD5, path) { }
}
