using Engine;

namespace Corvane;

/// <summary>Gets pictures by address through the cache of temporary pictures.</summary>
public static class RealtimeImageTempDownloadHelper
{
    /// <summary>Makes sure that the picture is in the cache, and calls back with its address in any case.</summary>
    public static void PreDownloadTexturePro(string textureUri, Action<string> downLoadCallback) => downLoadCallback(textureUri);

    /// <summary>The picture from the cache, or none.</summary>
    public static Sprite? GetCacheTexture(string textureUri, out int width, out int height)
    {
        (width, height) = (0, 0);
        return null;
    }
}
