namespace Corvane.CacheEx;

/// <summary>Pictures that may be lost; they are kept for some weeks, whatever time they are given.</summary>
public sealed class AppTempTextureCacheManager : TextureCacheManager<AppTempTextureCacheManager>
{
    public static string S_TextureCacheTopDirectory => $"{Host.CacheFolder}/{ConstDefine.S_LocalStoreDirectoryName}/TempTextureCache/";

    protected override string TopDirectory => S_TextureCacheTopDirectory;

    protected override bool IsInMemory => false;

    /// <summary>Deletes what was not written for so many days.</summary>
    public static void DeleteAllTempTexture(int timeoutDay) => S_Instance.DeleteOld(timeoutDay, "删除过期缓存图片{0}  --{1}  ");

    protected override byte[]? Load(string textureRelativePath)
    {
        var data = LoadCacheData(GetRealPath(textureRelativePath));
        // A file that the system has cleared away can be kept again.
        if (data is null)
            RemoveCacheTextureRecord(textureRelativePath);
        return data;
    }
}
