/*
 * Ties a loaded asset to the open bundle it came from: the factory enters the record in the
 * bundle's set, and release, called by the holder or by the closing bundle, takes it out.
 */
namespace Corvane.ResourcesEx;

/// <summary>An asset out of a downloaded bundle.</summary>
public sealed class LoadAssetBundleAssetRecord : LoadAssetRecord
{
    private readonly AssetBundleRecordInfor mDependenceAssetBundleRecord;

    private LoadAssetBundleAssetRecord(AssetBundleRecordInfor bundle) => mDependenceAssetBundleRecord = bundle;

    public override LoadAssetSourceUsage mLoadAssetSourceUsage =>
        IsRecordEnable ? LoadAssetSourceUsage.AssetBundleAsset : LoadAssetSourceUsage.None;

    /// <summary>A new record, which its bundle knows of.</summary>
    public static LoadAssetBundleAssetRecord GetLoadAssetBundleAssetRecord(string fullUri, AssetBundleRecordInfor bundle,
        EngineObject asset, float noReferenceAliveTIme = sDefaultNoReferenceAliveTime)
    {
        var record = new LoadAssetBundleAssetRecord(bundle);
        record.Hold(fullUri, asset, noReferenceAliveTIme);
        bundle.NotifyAddBeReferenceByLoadAsset(record);
        return record;
    }

    public override void ReleaseLoadAssetRecord()
    {
        // Changes the very set that a closing bundle goes through, which is why the bundle walks a
        // copy; a repeated release removes nothing more here.
        mDependenceAssetBundleRecord.NotifyRemoveBeReferenceByLoadAsset(this);
        base.ReleaseLoadAssetRecord();
    }

    public override void RemveUnReferenceAsset() => ReleaseLoadAssetRecord();
}
