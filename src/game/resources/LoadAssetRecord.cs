namespace Corvane.ResourcesEx;

/// <summary>A loaded asset, wherever it came from. When nothing has held it for its time, it is let go.</summary>
public abstract class LoadAssetRecord : ILoadAssetRecord
{
    public const float sDefaultNoReferenceAliveTime = 60;

    private EngineObject? mAsset;
    private int mTimerHashCode;

    public string mAssetFullUri { get; private set; } = "";

    public bool IsRecordEnable => mAsset.Alive();

    public float mMaxAliveAfterNoReference { get; private set; } = sDefaultNoReferenceAliveTime;

    public abstract LoadAssetSourceUsage mLoadAssetSourceUsage { get; }

    public ReferenceAssetStateUsage mReferenceAssetStateUsage { get; private set; }

    /// <summary>When the last reference went, in real time.</summary>
    public float mMarkNoReferenceTime { get; private set; }

    public EngineObject? GetLoadAsset() => mAsset.OrNull();

    public int GetLoadAssetInstanceID() => mAsset.OrNull()?.Id ?? -1;

    /// <summary>Drops the asset.</summary>
    public virtual void ReleaseLoadAssetRecord()
    {
        StopCountdown();
        mAsset = null;
        mAssetFullUri = "";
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
        mTimerHashCode = TimeTickUtility.S_Instance.RegisterCountDownTimer(
            mMaxAliveAfterNoReference, mMaxAliveAfterNoReference, RegisterDeleteAssetRecordCallback);
    }

    public void MarkReferenceAssetRecord()
    {
        mReferenceAssetStateUsage = ReferenceAssetStateUsage.BeingReferenceed;
        StopCountdown();
    }

    /// <summary>Lets the asset go, since nothing has held it for its time.</summary>
    public abstract void RemveUnReferenceAsset();

    /// <summary>The time is over; a countdown that was given up changes nothing.</summary>
    public void RegisterDeleteAssetRecordCallback(float time, int timerHashcode)
    {
        if (timerHashcode == mTimerHashCode && mReferenceAssetStateUsage == ReferenceAssetStateUsage.NoReference)
            RemveUnReferenceAsset();
    }

    /// <summary>Stands for an asset from now on.</summary>
    protected void Hold(string fullUri, EngineObject asset, float noReferenceAliveTIme)
    {
        mAssetFullUri = fullUri;
        mAsset = asset;
        mMaxAliveAfterNoReference = noReferenceAliveTIme;
        mReferenceAssetStateUsage = ReferenceAssetStateUsage.BeingReferenceed;
    }

    private void StopCountdown()
    {
        if (mTimerHashCode != 0)
            TimeTickUtility.S_Instance.UnRegisterTimer_Delay(mTimerHashCode);
        mTimerHashCode = 0;
    }
}
