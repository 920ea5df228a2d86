namespace Corvane.CacheEx;

/// <summary>Pictures that stay with the player's files, and in memory while the app runs.</summary>
public sealed class AppTextureCacheManager : TextureCacheManager<AppTextureCacheManager>
{
    public static string S_TextureCacheTopDirectory => $"{Host.DataFolder}/{ConstDefine.S_LocalStoreDirectoryName}/TextureCache/";

    protected override string TopDirectory => S_TextureCacheTopDirectory;

    protected override bool IsInMemory => true;

    protected override bool IsLogged => true;

    /// <summary>A picture whose time is over, or that is empty, is deleted.</summary>
    protected override byte[]? Load(string textureRelativePath)
    {
        if (mAllCacheInfors.TryGetValue(textureRelativePath, out var record))
        {
            ApplicationManager.LogDebug("GetDataFromCache  url={0}   record.IsAvailable={1}", textureRelativePath, record.IsAvailable);
        }
        else
        {
            record = GetLocalTextureInfor(textureRelativePath);
            if (record is null)
                return null;
            AddOrUpdateCacheTextureRecord(record);
        }
        if (record.IsAvailable)
            return record.TextureData;
        DeleteCacheTexture(textureRelativePath);
        return null;
    }
}
