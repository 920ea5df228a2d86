using Corvane.CacheEx;
using Corvane.NetWorkEx;
using Engine;

namespace Corvane;

/// <summary>Fetches videos by address into their cache, from which they are played.</summary>
public static class TempVideoDownloadManager
{
    /// <summary>Longer files are not fetched.</summary>
    private const long MaxDownloadSize = 512 << 20;

    private const string Extension = ".mp4";

    private static readonly WaitingCallbacks<Action<bool, string>> s_Waiting = new();
    private static readonly DownloadFailRecords s_AllDownloadFailRecords = new();

    /// <summary>Calls back with success and the address, inside the call or later.</summary>
    public static void DownloadVideo_TempCache(string? videoUrl, Action<bool, string>? downLoadCallback, bool isForceDownload = false)
    {
        if (string.IsNullOrEmpty(videoUrl))
        {
            downLoadCallback?.Invoke(false, videoUrl ?? "");
            return;
        }
        // Without a callback it is fetched all the same.
        var isFirst = s_Waiting.Register(videoUrl, downLoadCallback ?? (static (_, _) => { }));
        if (!isForceDownload && IsAlreadyDownload(videoUrl))
            Answer(videoUrl, true);
        else if (s_AllDownloadFailRecords.IsBlocked(videoUrl))
            Answer(videoUrl, false);
        else if (isFirst)
            DownloadVideo(videoUrl);
    }

    public static bool IsAlreadyDownload(string? videoUrl) =>
        !string.IsNullOrEmpty(videoUrl) && AppTempVideoCacheManager.S_Instance.IsInCache(GetVideoMd5(videoUrl, Extension));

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
        if (ApplicationManager.mIsDebugLog)
            Debug.Log("下载视频资源" + url + "==>" + GetVideoMd5(url, Extension));
        ContentLength.Ask(url, MaxDownloadSize, length =>
        {
            if (length == 0)
            {
                OnDownloadVideoCallback(url, false, 0);
                return;
            }
            var task = DownloadManager.GetFileDataFromUrl(url, GetFileSavePath(url), (_, isSuccess, _) => OnDownloadVideoCallback(url, isSuccess, length), TaskPriorityEnum.Immediately);
            task!.DownloadTaskCallbackData!.ExpectedBytes = length;
        });
    }

    /// <summary>The download has ended. Its file is there whole, or as it was before.</summary>
    private static void OnDownloadVideoCallback(string url, bool isSuccess, long length)
    {
        if (isSuccess)
            s_AllDownloadFailRecords.RemoveDownloadFailRecord(url);
        else
            s_AllDownloadFailRecords.AddDownloadFailRecord(url);
        if (!isSuccess && ApplicationManager.mIsDebugLog)
            Debug.LogError("下载的资源大小  {0}与实际不匹配 {1}  url={2}", length, new FileInfo(GetFileSavePath(url)) is { Exists: true } file ? file.Length : 0, url);
        Answer(url, isSuccess);
    }

    private static void Answer(string url, bool isSuccess) => s_Waiting.Answer(url, callback => callback(isSuccess, url));
}
