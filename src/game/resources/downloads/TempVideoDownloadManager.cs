using Corvane.CacheEx;
using Corvane.NetWorkEx;

namespace Corvane;

/// <summary>Fetches videos by address into their cache, from which they are played.</summary>
public static class TempVideoDownloadManager
{
    /// <summary>A file of so many bytes or less is no video.</summary>
    public const int MinDownloadSize = 1024;

    /// <summary>Longer files are not fetched.</summary>
    private const long MaxDownloadSize = 512 << 20;

    private const string Extension = ".mp4";

    private static readonly WaitingCallbacks<Action<bool, string>> s_Waiting = new();
    private static readonly NativeObjectPool<DownloadVideoFailRecord> s_DownloadVideoFailRecordPool =
        new(20, null, DownloadFailRecord.BeforeRecycleDownloadFailRecord);
    private static readonly DownloadFailRecords<DownloadVideoFailRecord> s_AllDownloadFailRecords = new(s_DownloadVideoFailRecordPool);

    /// <summary>Calls back with success and the address, inside the call or later.</summary>
    public static void DownloadVideo_TempCache(string? videoUrl, Action<bool, string>? downLoadCallback, bool isForceDownload = false)
    {
        if (string.IsNullOrEmpty(videoUrl))
        {
            downLoadCallback?.Invoke(false, videoUrl ?? "");
            return;
        }
        var isFirst = RegisterVideoDownloadCallback(videoUrl, downLoadCallback);
        if (!isForceDownload && IsAlreadyDownload(videoUrl))
            OnGetCacheVideoCallback(videoUrl);
        else if (s_AllDownloadFailRecords.IsBlocked(videoUrl))
            TriggerDownloadVideoCallback(videoUrl, false);
        else if (isFirst)
            DownloadVideo(videoUrl);
    }

    public static bool IsAlreadyDownload(string? videoUrl) =>
        !string.IsNullOrEmpty(videoUrl)
        && AppTempVideoCacheManager.S_Instance.GetAvailableVideoInfor(GetVideoMd5(videoUrl, Extension)) is not null;

    /// <summary>The same by the name of the file, with its bytes.</summary>
    public static bool IsAlreadyDownloadByMD5(string md5, out byte[]? localData)
    {
        localData = md5.Length == 0 ? null : AppTempVideoCacheManager.S_Instance.GetDataFromCache(md5);
        return localData is not null;
    }

    /// <summary>The file of the video, whether it is there or not.</summary>
    public static string GetFileSavePath(string videoUrl) => GetFileSavePath(videoUrl, GetVideoMd5(videoUrl, Extension));

    public static string GetFileSavePath(string videoUrl, string md5) => AppTempVideoCacheManager.S_Instance.GetRealPath(md5);

    public static string GetVideoMd5(string videoUrl, string fileExtension) => MD5Helper.GetStingMD5(videoUrl) + fileExtension;

    private static void DownloadVideo(string url)
    {
        ApplicationManager.LogDebug("下载视频资源{0}==>{1}", url, GetVideoMd5(url, Extension));
        ContentLength.Ask(url, MaxDownloadSize, length =>
        {
            if (length <= MinDownloadSize)
            {
                OnDownloadVideoCallback(url, false, length);
                return;
            }
            var task = DownloadManager.GetFileDataFromUrl(url, GetFileSavePath(url),
                (_, isSuccess, _) => OnDownloadVideoCallback(url, isSuccess, length), TaskPriorityEnum.Immediately);
            task!.DownloadTaskCallbackData!.ExpectedBytes = length;
        });
    }

    /// <summary>The download has ended. Its file is there whole, or as it was before.</summary>
    private static void OnDownloadVideoCallback(string url, bool isSuccess, long length)
    {
        ApplicationManager.LogDebug(" 视频下载回调 {0}     length={1}   {2} ", !isSuccess, length, url);
        if (isSuccess)
            s_AllDownloadFailRecords.RemoveDownloadFailRecord(url);
        else
            s_AllDownloadFailRecords.AddDownloadFailRecord(url);
        if (!isSuccess && ApplicationManager.mIsDebugLog)
        {
            var file = new FileInfo(GetFileSavePath(url));
            Debug.LogError("下载的资源大小  {0}与实际不匹配 {1}  url={2}", length, file.Exists ? file.Length : 0, url);
        }
        TriggerDownloadVideoCallback(url, isSuccess);
    }

    /// <summary>True for the first who waits for an address. Without a callback it is fetched all the same.</summary>
    private static bool RegisterVideoDownloadCallback(string url, Action<bool, string>? callback) =>
        s_Waiting.Register(url, callback ?? (static (_, _) => { }));

    private static void OnGetCacheVideoCallback(string url) => TriggerDownloadVideoCallback(url, true);

    private static void TriggerDownloadVideoCallback(string url, bool isSuccess) =>
        s_Waiting.Answer(url, callback => callback(isSuccess, url));
}
