namespace Corvane.CacheEx;

/// <summary>A folder of downloaded files. Each is there whole or not at all, and one that can't be read counts as missing.</summary>
public abstract class BaseCacheManager<T> : Single<T>, ICacheManager where T : BaseCacheManager<T>, new()
{
    /// <summary>The folder, with a slash at its end.</summary>
    protected abstract string TopDirectory { get; }

    /// <summary>Whether calls without a path are logged.</summary>
    protected virtual bool IsLogged => ApplicationManager.mIsDebugLog;

    /// <inheritdoc/>
    public bool TryCache(byte[]? data, string cacheRelativePath, uint maxCacheTimeSecond)
    {
        if (data is not { Length: > 0 } || IsEmpty(cacheRelativePath, "缓存图片失败，指定参数cacheRelativePath 为null", IsLogged))
            return false;
        Save(data, cacheRelativePath, maxCacheTimeSecond);
        return true;
    }

    /// <inheritdoc/>
    public byte[]? GetDataFromCache(string cacheRelativePath) =>
        IsEmpty(cacheRelativePath, "获取缓存图片失败，指定参数cacheRelativePath 为null", ApplicationManager.mIsDebugLog) ? null : Load(cacheRelativePath);

    public string GetRealPath(string relativePath) => TopDirectory + relativePath;

    /// <summary>The whole file; none when there is none to be read.</summary>
    public static byte[]? LoadCacheData(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllBytes(path) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            ApplicationManager.LogDebugError("GetFileData Exception " + exception + "   ");
            return null;
        }
    }

    protected abstract void Save(byte[] data, string cacheRelativePath, uint maxCacheTimeSecond);

    protected abstract byte[]? Load(string cacheRelativePath);

    /// <summary>The file, if it is there.</summary>
    protected FileInfo? Find(string relativePath)
    {
        if (IsEmpty(relativePath, "GetLocalTextureInfor，指定参数cacheRelativePath 为null", IsLogged))
            return null;
        var file = new FileInfo(GetRealPath(relativePath));
        return file.Exists ? file : null;
    }

    /// <summary>Deletes the file, unless the system has cleared it away already.</summary>
    protected void Delete(string relativePath)
    {
        if (!IsEmpty(relativePath, "DeleteCacheTexture Fail,Parameter is null", IsLogged) && Find(relativePath) is { } file)
            IOUtility.DeleteFile(file.FullName);
    }

    /// <summary>Deletes what was not written for so many days, downloads that broke off among it.</summary>
    /// <param name="onEachFile">Hears of every file, and by how much it is too old.</param>
    protected void DeleteOld(int timeoutDay, string logText, Action<FileInfo, TimeSpan>? onEachFile = null)
    {
        try
        {
            foreach (var file in new DirectoryInfo(TopDirectory).GetFiles())
            {
                var age = Clock.UtcNow - file.LastWriteTimeUtc;
                var overdue = age - TimeSpan.FromDays(timeoutDay);
                onEachFile?.Invoke(file, overdue);
                if (overdue <= TimeSpan.Zero)
                    continue;
                file.Delete();
                ApplicationManager.LogDebug(logText, file.FullName, age);
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The rest waits for the next start.
        }
    }

    /// <summary>Whether less than so many seconds have passed since then; 0 is no limit.</summary>
    protected static bool IsInTime(DateTimeOffset since, uint seconds) => seconds == 0 || (Clock.UtcNow - since).TotalSeconds < seconds;

    private static bool IsEmpty(string? path, string fault, bool isLogged)
    {
        if (!string.IsNullOrEmpty(path))
            return false;
        if (isLogged)
            Debug.LogError(fault);
        return true;
    }
}
