namespace Corvane.CacheEx;

/// <summary>Keeps bytes under a relative path.</summary>
public interface ICacheManager
{
    /// <summary>False when there is nothing to keep.</summary>
    bool TryCache(byte[]? data, string cacheRelativePath, uint maxCacheTime);

    /// <summary>The bytes, or none.</summary>
    byte[]? GetDataFromCache(string cacheRelativePath);
}
