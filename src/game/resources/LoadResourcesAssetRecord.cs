namespace Corvane.ResourcesEx;

/// <summary>An asset of the app's own resources.</summary>
public sealed class LoadResourcesAssetRecord : LoadAssetRecord
{
    private static readonly NativeObjectPool<LoadResourcesAssetRecord> s_LoadResourcesAssetRecordPoolMgr = new(50, null, null);

    public override LoadAssetSourceUsage mLoadAssetSourceUsage => LoadAssetSourceUsage.ResourcesAsset;

    /// <summary>A record from the pool, with nothing in it.</summary>
    public static LoadResourcesAssetRecord GetLoadResourcesAssetRecord() => s_LoadResourcesAssetRecordPoolMgr.GetItemFromPool();

    public static LoadResourcesAssetRecord GetLoadResourcesAssetRecord(string fullUri, EngineObject asse,
        float noReferenceAliveTIme = sDefaultNoReferenceAliveTime)
    {
        var record = GetLoadResourcesAssetRecord();
        record.Hold(fullUri, asse, noReferenceAliveTIme);
        return record;
    }

    /// <summary>Drops the asset and gives the record back to the pool.</summary>
    public override void ReleaseLoadAssetRecord()
    {
        base.ReleaseLoadAssetRecord();
        s_LoadResourcesAssetRecordPoolMgr.RecycleItemToPool(this);
    }

    public override void RemveUnReferenceAsset() => LocalResourcesManager.RemoveLocalResourcesAssetRecord(this);
}
