using ICSharpCode.SharpZipLib.Checksum;

namespace Corvane.NetWorkEx;

/// <summary>Fetches bundles of assets.</summary>
public sealed class AssetBundleDownloadManager : BaseDownloadManager<AssetBundleDownloadManager>
{
    /// <summary>The bundle is the request's asset. One with another checksum fails, unless 0 is given.</summary>
    public UnityWebRequestDownloadTask? GetDataFromUrl(string taskUrl, uint crc, Action<WebRequest, bool, string>? callback,
        TaskPriorityEnum priorityEnum) =>
        Add(new WebRequest("GET", taskUrl) { Reader = bytes => Open(bytes, crc) }, callback, priorityEnum, TimeOut);

    private static AssetBundle Open(byte[] bytes, uint crc)
    {
        var sum = new Crc32();
        sum.Update(bytes);
        if (crc != 0 && sum.Value != crc)
            throw new InvalidDataException($"The bundle's checksum is {sum.Value}, not {crc}");
        return new AssetBundle(bytes);
    }
}
