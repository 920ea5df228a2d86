namespace Corvane.NetWorkEx;

/// <summary>Fetches sounds.</summary>
public sealed class AudioClipDownloadManager : BaseDownloadManager<AudioClipDownloadManager>
{
    /// <summary>The clip is the request's asset. All sounds from the net are MPEG audio.</summary>
    public UnityWebRequestDownloadTask? GetDataFromUrl(string taskUrl, Action<WebRequest, bool, string>? callback,
        TaskPriorityEnum priorityEnum) =>
        Add(new WebRequest("GET", taskUrl) { Reader = bytes => MpegAudio.Decode(taskUrl, bytes) }, callback, priorityEnum, TimeOut);
}
