using System.Globalization;
using Corvane.NetWorkEx;

namespace Corvane;

/// <summary>Asks how long a file is before it is fetched.</summary>
internal static class ContentLength
{
    /// <summary>Calls back with the length, or with 0 when the server doesn't say it or when it is longer than wished.</summary>
    public static void Ask(string url, long most, Action<long> callback) =>
        FileDownloadManager.S_Instance.GetContentLengthFromUrl(url, (request, isSuccess, _) =>
        {
            var header = request.ResponseHeader("Content-Length");
            var isKnown = long.TryParse(header, NumberStyles.None, CultureInfo.InvariantCulture, out var length);
            callback(isSuccess && isKnown && length <= most ? length : 0);
        }, TaskPriorityEnum.Immediately);
}
