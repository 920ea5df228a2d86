/*
 * Marks a GET request as wanting a picture and leaves queueing, merging and starting to the base
 * class; the caller chooses the timeout.
 */
namespace Corvane.NetWorkEx;

/// <summary>Fetches pictures.</summary>
public sealed class TextureDownloadManager : BaseDownloadManager<TextureDownloadManager>
{
    public UnityWebRequestDownloadTask? GetDataFromUrl(string taskUrl, Action<WebRequest, bool, string>? callback,
        TaskPriorityEnum priorityEnum, int timeOut) =>
        Add(new WebRequest("GET", taskUrl) { WantsPicture = true }, callback, priorityEnum, timeOut);
}
