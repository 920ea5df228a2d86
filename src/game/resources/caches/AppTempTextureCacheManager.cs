using Engine;
using Qel.Brenlo;

namespace Corvane.CacheEx;

/// <summary>Pictures that may be lost; they are kept for some weeks.</summary>
public sealed class AppTempTextureCacheManager : BaseCacheManager<AppTempTextureCacheManager>
{
    public static string S_TextureCacheTopDirectory => $"{Host.CacheFolder}/{ConstDefine.S_LocalStoreDirectoryName}/TempTextureCache/";

    protected override string TopDirectory => S_TextureCacheTopDirectory;

    /// <summary>Deletes what was not written for so many days.</summary>
    public static void DeleteAllTempTexture(int timeoutDay) => S_Instance.DeleteOld(timeoutDay, "删除过期缓存图片{0}  --{1}  ");

    /// <summary>Keeps the picture without a limit, whatever time is given.</summary>
    public override bool TryCache(byte[]? data, string cacheRelativePath, uint maxCacheTimeSecond) => base.TryCache(data, cacheRelativePath, 0);
}
