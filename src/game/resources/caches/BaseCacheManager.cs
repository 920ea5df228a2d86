using Engine;

namespace Corvane.CacheEx;

/// <summary>A folder of downloaded files. Each is there whole or not at all, and one that can't be read counts as missing.</summary>
public abstract class BaseCacheManager<T> : Single<T>, ICacheManager where T : BaseCacheManager<T>, new()
{
    private readonly Dictionary<string, CacheInfor> mAllCacheInfors = new(10);

    /// <summary>The folder, with a slash at its end.</summary>
    protected abstract string TopDirectory { get; }

    /// <summary>Whether the bytes stay in memory too.</summary>
    protected virtual bool IsInMemory => false;

    /// <summary>A file of so many bytes or less is no use.</summary>
    protected virtual int UselessSize => 0;

    /// <summary>Whether calls without a path are logged.</summary>
    protected virtual bool IsLogged => ApplicationManager.mIsDebugLog;

    /// <inheritdoc/>
    public virtual bool TryCache(byte[]? data, string cacheRelativePath, uint maxCacheTimeSecond)
    {
        if (data is not { Length: > 0 } || IsEmpty(cacheRelativePath, "缓存图片失败，指定参数cacheRelativePath 为null", IsLogged))
            return false;
        var infor = new CacheInfor(MD5Helper.GetFileMD5(data), maxCacheTimeSecond, IsInMemory ? data : null);
        if (mAllCacheInfors.GetValueOrDefault(cacheRelativePath) is { } known && known.Md5Code == infor.Md5Code)
            return true;
        var path = GetRealPath(cacheRelativePath);
        // In place of another file its time doesn't count: it is known again when it is read.
        if (File.Exists(path))
            mAllCacheInfors.Remove(cacheRelativePath);
        else
            mAllCacheInfors[cacheRelativePath] = infor;
        IOUtility.CreateOrSetFileContent(path, data);
        return true;
    }

    /// <inheritdoc/>
    public byte[]? GetDataFromCache(string cacheRelativePath)
    {
        if (!IsInCache(cacheRelativePath))
            return null;
        if (mAllCacheInfors[cacheRelativePath].Data is { } kept)
            return kept;
        var data = Read(GetRealPath(cacheRelativePath));
        if (IsInMemory && data is not null)
            mAllCacheInfors[cacheRelativePath] = new CacheInfor(Data: data);
        return data;
    }

    /// <summary>Whether there is a file of use. One whose time is over, or that is too short, is deleted.</summary>
    public bool IsInCache(string cacheRelativePath)
    {
        if (IsEmpty(cacheRelativePath, "获取缓存图片失败，指定参数cacheRelativePath 为null", ApplicationManager.mIsDebugLog))
            return false;
        var known = mAllCacheInfors.GetValueOrDefault(cacheRelativePath);
        if (known is { Data: not null, IsExpired: false })
            return true;
        var file = new FileInfo(GetRealPath(cacheRelativePath));
        if (!file.Exists)
        {
            mAllCacheInfors.Remove(cacheRelativePath);
            return false;
        }
        if (known is { IsExpired: true } || file.Length <= UselessSize)
        {
            DeleteCache(cacheRelativePath);
            return false;
        }
        mAllCacheInfors[cacheRelativePath] = known ?? new CacheInfor();
        return true;
    }

    public string GetRealPath(string relativePath) => TopDirectory + relativePath;

    /// <inheritdoc/>
    public void DeleteCache(string cacheRelativePath)
    {
        if (IsEmpty(cacheRelativePath, "DeleteCacheTexture Fail,Parameter is null", IsLogged))
            return;
        mAllCacheInfors.Remove(cacheRelativePath);
        IOUtility.DeleteFile(GetRealPath(cacheRelativePath));
    }

    /// <summary>Deletes what was not written for so many days, downloads that broke off among it.</summary>
    protected void DeleteOld(int timeoutDay, string logText)
    {
        try
        {
            foreach (var file in new DirectoryInfo(TopDirectory).GetFiles())
            {
                var age = Clock.UtcNow - file.LastWriteTimeUtc;
                if (age <= TimeSpan.FromDays(timeoutDay))
                    continue;
                file.Delete();
                if (ApplicationManager.mIsDebugLog)
                    Debug.Log(logText, file.FullName, age);
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The rest waits for the next start.
        }
    }

    private static byte[]? Read(string path)
    {
        try
        {
            return File.ReadAllBytes(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (ApplicationManager.mIsDebugLog)
                Debug.LogError("GetFileData Exception " + exception + "   ");
            return null;
        }
    }

    private static bool IsEmpty(string? path, string fault, bool isLogged)
    {
        if (!string.IsNullOrEmpty(path))
            return false;
        if (isLogged)
            Debug.LogError(fault);
        return true;
    }
}
