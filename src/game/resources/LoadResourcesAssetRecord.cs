using Engine;

namespace Corvane.ResourcesEx;

/// <summary>An asset of the app's own resources. When nothing has held it for its time, it is let go.</summary>
public sealed class LoadResourcesAssetRecord : ILoadAssetRecord
{
    public const float sDefaultNoReferenceAliveTime = 60;

    private static readonly NativeObjectPool<LoadResourcesAssetRecord> s_LoadResourcesAssetRecordPoolMgr = new(50, null, null);

    private EngineObject? mResourcesAsset;
    private int mTimerHashCode;

    public string mAssetFullUri { get; private set; } = "";

    public bool IsRecordEnable => mResourcesAsset.Alive();

    public float mMaxAliveAfterNoReference { get; private set; } = sDefaultNoReferenceAliveTime;

    public LoadAssetSourceUsage mLoadAssetSourceUsage => LoadAssetSourceUsage.ResourcesAsset;

    public ReferenceAssetStateUsage mReferenceAssetStateUsage { get; private set; }

    /// <summary>When the last reference went, in real time.</summary>
    public float mMarkNoReferenceTime { get; private set; }

    /// <summary>A record from the pool, with nothing in it.</summary>
    public static LoadResourcesAssetRecord GetLoadResourcesAssetRecord() => s_LoadResourcesAssetRecordPoolMgr.GetItemFromPool();

    public static LoadResourcesAssetRecord GetLoadResourcesAssetRecord(string fullUri, EngineObject asse, float noReferenceAliveTIme = sDefaultNoReferenceAliveTime)
    {
        var record = GetLoadResourcesAssetRecord();
        (record.mAssetFullUri, record.mResourcesAsset, record.mMaxAliveAfterNoReference) = (fullUri, asse, noReferenceAliveTIme);
        record.mReferenceAssetStateUsage = ReferenceAssetStateUsage.BeingReferenceed;
        return record;
    }

    public EngineObject? GetLoadAsset() => mResourcesAsset.OrNull();

    public int GetLoadAssetInstanceID() => mResourcesAsset.OrNull()?.Id ?? -1;

    /// <summary>Drops the asset and gives the record back to the pool.</summary>
    public void ReleaseLoadAssetRecord()
    {
        StopCountdown();
        (mResourcesAsset, mAssetFullUri) = (null, "");
        s_LoadResourcesAssetRecordPoolMgr.RecycleItemToPool(this);
    }

    /// <summary>Without a time to wait it stays, or goes at once if isForceMark says so.</summary>
    public void MarkNoReferenceAssetRecord(bool isForceMark)
    {
        if (mMaxAliveAfterNoReference <= 0)
        {
            if (isForceMark)
                RemveUnReferenceAsset();
            return;
        }
        StopCountdown();
        mMarkNoReferenceTime = Clock.RealTime;
        mReferenceAssetStateUsage = ReferenceAssetStateUsage.NoReference;
        mTimerHashCode = TimeTickUtility.S_Instance.RegisterCountDownTimer(mMaxAliveAfterNoReference, mMaxAliveAfterNoReference, RegisterDeleteAssetRecordCallback);
    }

    public void MarkReferenceAssetRecord()
    {
        mReferenceAssetStateUsage = ReferenceAssetStateUsage.BeingReferenceed;
        StopCountdown();
    }

    public void RemveUnReferenceAsset() => LocalResourcesManager.RemoveLocalResourcesAssetRecord(this);

    /// <summary>The time is over; a countdown that was given up changes nothing.</summary>
    public void RegisterDeleteAssetRecordCallback(float time, int timerHashcode)
    {
        if (timerHashcode == mTimerHashCode && mReferenceAssetStateUsage == ReferenceAssetStateUsage.NoReference)
            RemveUnReferenceAsset();
    }

    private void StopCountdown()
    {
        if (mTimerHashCode != 0)
            TimeTickUtility.S_Instance.UnRegisterTimer_Delay(mTimerHashCode);
        mTimerHashCode = 0;
    }
}
