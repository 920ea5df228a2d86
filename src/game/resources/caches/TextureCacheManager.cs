namespace Corvane.CacheEx;

/// <summary>What the two caches of pictures share: they know what they have written, and don't write it twice.</summary>
public abstract class TextureCacheManager<T> : BaseCacheManager<T> where T : TextureCacheManager<T>, new()
{
    protected Dictionary<string, CacheTextureInfor> mAllCacheInfors { get; } = new(10);

    /// <summary>Whether the bytes stay in memory too.</summary>
    protected abstract bool IsInMemory { get; }

    public void SaveCacheTexture(byte[] data, string cacheRelativePath, uint maxCacheTimeSecond)
    {
        var kept = IsInMemory ? data : null;
        if (!AddOrUpdateCacheTextureRecord(new(cacheRelativePath, kept, maxCacheTimeSecond, MD5Helper.GetFileMD5(data))))
            return;
        // In place of another file its time doesn't count: it is known again when it is read.
        if (Find(cacheRelativePath) is not null)
            RemoveCacheTextureRecord(cacheRelativePath);
        IOUtility.CreateOrSetFileContent(GetRealPath(cacheRelativePath), data);
    }

    /// <summary>Takes note of a picture; false when the same one is known already.</summary>
    public bool AddOrUpdateCacheTextureRecord(CacheTextureInfor record)
    {
        if (mAllCacheInfors.TryGetValue(record.mTextureRelativePath, out var known) && known.mTextureMd5Code == record.mTextureMd5Code)
            return false;
        mAllCacheInfors[record.mTextureRelativePath] = record;
        return true;
    }

    /// <summary>A record of the file as it is on the disk; none without a file.</summary>
    public CacheTextureInfor? GetLocalTextureInfor(string relativePath) =>
        Find(relativePath) is { } file ? new(relativePath, IsInMemory ? LoadCacheData(file.FullName) : null) : null;

    /// <summary>Deletes a file and forgets it.</summary>
    public void DeleteCacheTexture(string textureReaPath)
    {
        RemoveCacheTextureRecord(textureReaPath);
        Delete(textureReaPath);
    }

    public void RemoveCacheTextureRecord(string cacheRelativePath) => mAllCacheInfors.Remove(cacheRelativePath);

    protected override void Save(byte[] data, string cacheRelativePath, uint maxCacheTimeSecond) =>
        SaveCacheTexture(data, cacheRelativePath, maxCacheTimeSecond);

    /// <summary>What a cache knows of one of its pictures.</summary>
    /// <param name="TextureData">The bytes, where they are kept in memory.</param>
    /// <param name="mTextureAliveTimeSecond">How long those may be used from now on; 0 is no limit.</param>
    /// <param name="mTextureMd5Code">The digest of the bytes; none for a file that was found on the disk.</param>
    public sealed record CacheTextureInfor(string mTextureRelativePath, byte[]? TextureData, uint mTextureAliveTimeSecond = 0,
        string? mTextureMd5Code = null)
    {
        private readonly DateTimeOffset LastModifyTime = Clock.UtcNow;

        public int mTextureSize => TextureData?.Length ?? 0;

        /// <summary>Whether the bytes in memory are of use.</summary>
        public bool IsAvailable => mTextureSize > 0 && IsInTime(LastModifyTime, mTextureAliveTimeSecond);
    }
}
