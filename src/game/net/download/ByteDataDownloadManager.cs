/*
 * Builds GET requests for a whole resource or a part of it and hands them to the shared queue.
 */
namespace Corvane.NetWorkEx;

/// <summary>Fetches bytes into memory.</summary>
public sealed class ByteDataDownloadManager : BaseDownloadManager<ByteDataDownloadManager>
{
    /// <summary>From 0 to 0 is everything.</summary>
    public UnityWebRequestDownloadTask? GetDataFromUrl(string taskUrl, long rangeFrom, long rangEnd,
        Action<WebRequest, bool, string>? callback, TaskPriorityEnum priorityEnum, int timeOut)
    {
        var request = new WebRequest("GET", taskUrl);
        // HTTP counts both ends of a range, so 0 to 99 asks for 100 bytes.
        if (rangeFrom != 0 || rangEnd != 0)
            request.Headers["Range"] = $"bytes={rangeFrom}-{rangEnd}";
        return Add(request, callback, priorityEnum, timeOut);
    }
}
