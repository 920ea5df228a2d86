namespace Corvane.NetWorkEx;

/// <summary>Fetches files to the disk, and asks how long they are.</summary>
public sealed class FileDownloadManager : BaseDownloadManager<FileDownloadManager>
{
    public UnityWebRequestDownloadTask? GetDataFromUrl(string taskUrl, string saveFilePath, Action<WebRequest, bool, string>? callback,
        TaskPriorityEnum priorityEnum) =>
        Add(new WebRequest("GET", taskUrl) { SaveTo = saveFilePath }, callback, priorityEnum, TimeOut);

    /// <summary>The length stands in the header "Content-Length" of the finished request.</summary>
    public UnityWebRequestDownloadTask? GetContentLengthFromUrl(string taskUrl, Action<WebRequest, bool, string>? callback,
        TaskPriorityEnum priorityEnum) =>
        Add(new WebRequest("HEAD", taskUrl), callback, priorityEnum, TimeOut);
}
