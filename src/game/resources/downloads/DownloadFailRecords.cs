namespace Corvane;

/// <summary>
/// Addresses that failed, so that they are not asked for again and again: the more often, the longer is the pause, and at last for good.
/// </summary>
internal sealed class DownloadFailRecords<T>(NativeObjectPool<T> pool) where T : DownloadFailRecord, new()
{
    private const int MostFailures = 5;

    private readonly Dictionary<string, T> mRecords = [];

    private static int Now => (int)Clock.RealTime;

    public bool IsBlocked(string url)
    {
        if (!mRecords.TryGetValue(url, out var record))
            return false;
        var pause = record.mDownloadFailTimes <= 2 ? 5 : 30;
        return record.mDownloadFailTimes >= MostFailures || Now - record.mLastDownloadFailTimeSeconds < pause;
    }

    public void AddDownloadFailRecord(string url)
    {
        var record = mRecords.GetValueOrDefault(url) ?? pool.GetItemFromPool();
        record.mTetureUri = url;
        record.mLastDownloadFailTimeSeconds = Now;
        record.mDownloadFailTimes++;
        mRecords[record.mTetureUri] = record;
    }

    public void RemoveDownloadFailRecord(string url)
    {
        if (mRecords.Remove(url, out var record))
            pool.RecycleItemToPool(record);
    }
}
