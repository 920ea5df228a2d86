using Engine;

namespace Corvane.ResourcesEx;

/// <summary>An asset of the app's own resources.</summary>
public sealed class LoadResourcesAssetRecord(string fullUri, EngineObject asset) : ILoadAssetRecord
{
    private EngineObject? mResourcesAsset = asset;

    public string mAssetFullUri { get; private set; } = fullUri;

    public bool IsRecordEnable => mResourcesAsset.Alive();

    public float mMaxAliveAfterNoReference => 60;

    public LoadAssetSourceUsage mLoadAssetSourceUsage => LoadAssetSourceUsage.ResourcesAsset;

    public ReferenceAssetStateUsage mReferenceAssetStateUsage { get; private set; } = ReferenceAssetStateUsage.BeingReferenceed;

    public EngineObject? GetLoadAsset() => mResourcesAsset.OrNull();

    public int GetLoadAssetInstanceID() => mResourcesAsset.OrNull()?.Id ?? -1;

    public void ReleaseLoadAssetRecord() => (mResourcesAsset, mAssetFullUri) = (null, "");

    public void MarkNoReferenceAssetRecord(bool isForceMark) => mReferenceAssetStateUsage = ReferenceAssetStateUsage.NoReference;

    public void MarkReferenceAssetRecord() => mReferenceAssetStateUsage = ReferenceAssetStateUsage.BeingReferenceed;
}
