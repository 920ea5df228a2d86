using Corvane.CacheEx;

namespace Corvane;

/// <summary>Gets pictures by address through the lasting cache: adverts, icons of other apps. Addresses that fail have to pause.</summary>
public static class RealtimeImageDownloadHelper
{
    private static readonly NativeObjectPool<DownloadTextureFailRecord> s_DownloadTextureFailRecordPool =
        new(20, null, DownloadFailRecord.BeforeRecycleDownloadFailRecord);
    private static readonly DownloadFailRecords<DownloadTextureFailRecord> s_AllDownloadFailRecords = new(s_DownloadTextureFailRecordPool);
    private static readonly PictureDownload<AppTextureCacheManager> s_Download = new(s_AllDownloadFailRecords, isGivenAway: true);

    /// <summary>Calls back with success, the address, isSprite and the sprite or texture, inside the call or later.</summary>
    public static void DownloadTexturePro(string? textureUri, Action<bool, string, bool, EngineObject?>? downLoadCallback,
        bool isSprite = true, bool isForceDownload = false, bool isAutoCache = true) =>
        s_Download.Request(textureUri, downLoadCallback, isSprite, isForceDownload, isAutoCache);

    /// <summary>Makes sure that the picture is in the cache, and calls back with its address in any case.</summary>
    public static void PreDownloadTexturePro(string? textureUri, Action<string>? downLoadCallback) =>
        s_Download.Prepare(textureUri, downLoadCallback);

    public static bool IsAlreadyDownload(string? textureUri) => IsAlreadyDownloadByMD5(MD5Helper.GetStingMD5(textureUri), out _);

    /// <summary>The same by the digest of the address, with the picture's file.</summary>
    public static bool IsAlreadyDownloadByMD5(string md5, out byte[]? localData) => s_Download.IsInCache(md5, out localData);
}
