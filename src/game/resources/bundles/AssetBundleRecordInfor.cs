namespace Corvane.ResourcesEx;

/// <summary>An open bundle, its links to others in both directions, and what was loaded from it.</summary>
public sealed class AssetBundleRecordInfor(string name, AssetBundle bundle)
{
    private readonly HashSet<AssetBundleRecordInfor> mDependencesOtherABundleRecords = [];
    private readonly HashSet<AssetBundleRecordInfor> mBeDependencesABundleRecord = [];
    private readonly HashSet<LoadAssetBundleAssetRecord> mABundleLoadAssetRecords = [];

    public string mAssetBundleNameUri => name;

    public AssetBundle mAssetBundle => bundle;

    /// <summary>Whether it is still open.</summary>
    public bool IsAssetBundleEnable => bundle.Alive();

    /// <summary>Its links to other bundles; loaded assets don't count.</summary>
    public int mTotalReferenceCount => mDependencesOtherABundleRecords.Count + mBeDependencesABundleRecord.Count;

    /// <summary>The asset of this name inside the bundle.</summary>
    public T? LoadAsset<T>(string assetName) where T : EngineObject
    {
        if (!string.IsNullOrEmpty(assetName))
            return bundle.Load(assetName) as T;
        Debug.LogError("加载AssetBundle 中资源失败，参数为null ");
        return null;
    }

    /// <summary>Notes that this bundle needs another.</summary>
    public void AddDependenceAssetBudleRecord(AssetBundleRecordInfor other)
    {
        other.mBeDependencesABundleRecord.Add(this);
        if (mDependencesOtherABundleRecords.Add(other))
            bundle.Needs.Add(other.mAssetBundle);
    }

    public void RemoveDependenceAssetBudleRecord(AssetBundleRecordInfor other)
    {
        other.mBeDependencesABundleRecord.Remove(this);
        mDependencesOtherABundleRecords.Remove(other);
        bundle.Needs.Remove(other.mAssetBundle);
    }

    public void NotifyAddBeReferenceByLoadAsset(LoadAssetBundleAssetRecord asset) => mABundleLoadAssetRecords.Add(asset);

    public void NotifyRemoveBeReferenceByLoadAsset(LoadAssetBundleAssetRecord asset) => mABundleLoadAssetRecords.Remove(asset);

    /// <summary>Takes all links back, releases the records of its assets and closes the bundle.</summary>
    public void ReleaseAssetBundleRecordInfor()
    {
        mBeDependencesABundleRecord.ToList().ForEach(user => user.RemoveDependenceAssetBudleRecord(this));
        mABundleLoadAssetRecords.ToList().ForEach(static asset => asset.ReleaseLoadAssetRecord());
        mDependencesOtherABundleRecords.ToList().ForEach(RemoveDependenceAssetBudleRecord);
        if (IsAssetBundleEnable)
            ResourcesManagerUtility.UnLoadAssetBundle(bundle, false);
    }
}
