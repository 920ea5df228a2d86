namespace Corvane.CacheEx;

/// <summary>Videos that may be lost; they are kept for some days. Most are downloaded straight into its folder.</summary>
public sealed class AppTempVideoCacheManager : BaseCacheManager<AppTempVideoCacheManager>
{
    private readonly Dictionary<string, CacheVideonfor> mAllCacheInfors = new(10);

    public static string S_VideoCacheTopDirectory => $"{Host.CacheFolder}/{ConstDefine.S_LocalStoreDirectoryName}/TempVCache/";

    protected override string TopDirectory => S_VideoCacheTopDirectory;

    /// <summary>Deletes what was not written for so many days.</summary>
    public static void DeleteAllTempVideo(int timeoutDay) =>
        S_Instance.DeleteOld(timeoutDay, "删除过期缓存视频{0}  --{1}  ", static (file, overdue) =>
        ApplicationManager.LogDebug("--{0} --{1} -----------{2}", file.FullName, file.LastWriteTime.ToLongTimeString(), overdue.Ticks));

    /// <summary>The record of a file of use, without reading it. One whose time is over, or that is too short, is deleted.</summary>
    public CacheVideonfor? GetAvailableVideoInfor(string cacheRelativePath)
    {
        var known = mAllCacheInfors.GetValueOrDefault(cacheRelativePath);
        if (known is not { IsAvailable: false } && GetLocalVideoInfor(cacheRelativePath) is { IsAvailable: true } found)
            return found;
        DeleteCacheVideo(cacheRelativePath);
        return null;
    }

    public void SaveCacheVideo(byte[] data, string cacheRelativePath, uint maxCacheTimeSecond)
    {
        if (!AddOrUpdateCacheVideoRecord(new(cacheRelativePath, data.Length, maxCacheTimeSecond, MD5Helper.GetFileMD5(data))))
            return;
        Debug.LogError("下载文件：" + GetRealPath(cacheRelativePath));
        IOUtility.CreateOrSetFileContent(GetRealPath(cacheRelativePath), data);
    }

    /// <summary>Takes note of a video; false when the same one is known already.</summary>
    public bool AddOrUpdateCacheVideoRecord(CacheVideonfor record)
    {
        if (mAllCacheInfors.TryGetValue(record.mVideoRelativePath, out var known) && known.mVideoMd5Code == record.mVideoMd5Code)
            return false;
        mAllCacheInfors[record.mVideoRelativePath] = record;
        return true;
    }

    /// <summary>A record of the file as it is on the disk; none without a file.</summary>
    public CacheVideonfor? GetLocalVideoInfor(string relativePath) =>
        Find(relativePath) is { } file ? new(relativePath, file.Length) : null;

    public byte[]? GetFileData(CacheVideonfor record) => LoadCacheData(GetRealPath(record.mVideoRelativePath));

    /// <summary>Deletes a file and forgets it.</summary>
    public void DeleteCacheVideo(string cacheRelativePath)
    {
        RemoveCacheVideoRecord(cacheRelativePath);
        Delete(cacheRelativePath);
    }

    public void RemoveCacheVideoRecord(string cacheRelativePath) => mAllCacheInfors.Remove(cacheRelativePath);

    protected override void Save(byte[] data, string cacheRelativePath, uint maxCacheTimeSecond) =>
        SaveCacheVideo(data, cacheRelativePath, maxCacheTimeSecond);

    protected override byte[]? Load(string cacheRelativePath) =>
        GetAvailableVideoInfor(cacheRelativePath) is { } record ? GetFileData(record) : null;

    /// <summary>What the cache knows of one of its videos.</summary>
    /// <param name="mVideoAliveTimeSecond">How long it may be used from now on; 0 is no limit.</param>
    /// <param name="mVideoMd5Code">The digest of the bytes; none for a file that was found on the disk.</param>
    public sealed record CacheVideonfor(string mVideoRelativePath, long mVideoSize, uint mVideoAliveTimeSecond = 0,
        string? mVideoMd5Code = null)
    {
        private readonly DateTimeOffset LastModifyTime = Clock.UtcNow;

        public bool IsAvailable => mVideoSize > TempVideoDownloadManager.MinDownloadSize && IsInTime(LastModifyTime, mVideoAliveTimeSecond);
    }
}
