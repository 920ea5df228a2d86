using System.Numerics;
using Corvane.CacheEx;

namespace Corvane;

/// <summary>Gets pictures by address through the cache of temporary pictures: all that <see cref="UI.NetImage"/> shows.</summary>
public static class RealtimeImageTempDownloadHelper
{
    private static readonly PictureDownload<AppTempTextureCacheManager> s_Download = new(failRecords: null, isGivenAway: false);

    /// <summary>Calls back with success, the address, isSprite and the sprite or texture, inside the call or later.</summary>
    public static void DownloadTexturePro_TempCache(string? textureUri, Action<bool, string, bool, EngineObject?>? downLoadCallback,
        bool isSprite = true, bool isForceDownload = false) =>
        s_Download.Request(textureUri, downLoadCallback, isSprite, isForceDownload, isAutoCache: true);

    /// <summary>Makes sure that the picture is in the cache, and calls back with its address in any case.</summary>
    public static void PreDownloadTexturePro(string? textureUri, Action<string>? downLoadCallback) =>
        s_Download.Prepare(textureUri, downLoadCallback);

    public static bool IsAlreadyDownload(string? textureUri) => IsAlreadyDownloadByMD5(MD5Helper.GetStingMD5(textureUri), out _);

    /// <summary>The same by the digest of the address, with the picture's file.</summary>
    public static bool IsAlreadyDownloadByMD5(string md5, out byte[]? localData) => s_Download.IsInCache(md5, out localData);

    /// <summary>The picture from the cache, for the caller alone; none when it isn't there.</summary>
    public static Sprite? GetCacheTexture(string? textureUri, out int width, out int height)
    {
        var picture = s_Download.Read(MD5Helper.GetStingMD5(textureUri));
        (width, height) = (picture?.Width ?? 0, picture?.Height ?? 0);
        return picture is null ? null : new Sprite(picture, new Area(0, 0, width, height), new Vector2(0.5f));
    }
}
