using System.Collections;
using System.Globalization;
using Corvane.NetWorkEx;

namespace Corvane;

/// <summary>Fetches files that any address names, the most wanted first. Each kind of file has a queue of its own.</summary>
public sealed class DownloadManager : Single<DownloadManager>, IUpdateCountTick
{
    private readonly HashSet<IUpdateTick> mAllDownloadeManagers = [];
    private uint curUpdateCount;

    public uint TickPerUpdateCount => 5;

    /// <summary>Fetches a picture, decoded. The callback gets the finished request, whether it went well, and the address.</summary>
    public static UnityWebRequestDownloadTask? GetTextureDataFromUrl(string taskUrl, Action<WebRequest, bool, string>? callback,
        TaskPriorityEnum priorityEnum, int timeOut) =>
        TextureDownloadManager.S_Instance.GetDataFromUrl(taskUrl, callback, priorityEnum, timeOut);

    /// <summary>Fetches a file to the disk. It appears there whole, before the callback, or not at all.</summary>
    public static UnityWebRequestDownloadTask? GetFileDataFromUrl(string taskUrl, string saveFilePath,
        Action<WebRequest, bool, string>? callback, TaskPriorityEnum priorityEnum) =>
        FileDownloadManager.S_Instance.GetDataFromUrl(taskUrl, saveFilePath, callback, priorityEnum);

    /// <summary>Fetches bytes, or a part of them.</summary>
    public static UnityWebRequestDownloadTask? GetByteDataFromUrl(string taskUrl, long rangeFrom, long rangEnd,
        Action<WebRequest, bool, string>? callback, TaskPriorityEnum priorityEnum, int timeOut) =>
        ByteDataDownloadManager.S_Instance.GetDataFromUrl(taskUrl, rangeFrom, rangEnd, callback, priorityEnum, timeOut);

    /// <summary>Asks how long a file is, past all queues.</summary>
    public static SuperCoroutine? GetContentLength(string taskUrl, Action<bool, long>? completeCallback) =>
        AsyncManager.StartCoroutineEx(AskContentLength(taskUrl, completeCallback));

    public void RegisterDownloadManager(IUpdateTick loader)
    {
        if (!mAllDownloadeManagers.Add(loader))
            Debug.LogError("RegisterDownloadManager Fail,重复的下载器 " + loader);
    }

    public void UnRegisterDownloadManager(IUpdateTick loader) => mAllDownloadeManagers.Remove(loader);

    /// <summary>Called every frame; it has work in two of five.</summary>
    public void UpdateTick(float currentTime)
    {
        var isFirst = curUpdateCount++ == 0;
        if (curUpdateCount >= TickPerUpdateCount)
            curUpdateCount = 0;
        else if (!isFirst)
            return;
        foreach (var manager in mAllDownloadeManagers)
            manager.UpdateTick(currentTime);
    }

    private static IEnumerator AskContentLength(string taskUrl, Action<bool, long>? completeCallback)
    {
        var request = new WebRequest("HEAD", taskUrl);
        request.Send();
        while (!request.IsDone)
            yield return null;
        if (request is { NetworkError: false, HttpError: false }
            && long.TryParse(request.ResponseHeader("Content-Length"), NumberStyles.None, CultureInfo.InvariantCulture, out var length))
        {
            Debug.LogInfor(" 获取指定Url 头部长度成功{0} ", length);
            completeCallback?.Invoke(true, length);
            yield break;
        }
        Debug.LogError($"下载失败{request.Error}  {taskUrl}");
        completeCallback?.Invoke(false, 0);
    }
}
