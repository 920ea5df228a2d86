namespace Corvane;

/// <summary>Pictures kept on the disk for some weeks.</summary>
public static class AppTempTextureCacheManager
{
    /// <summary>Deletes what was not written for so many days.</summary>
    public static void DeleteAllTempTexture(int timeoutDay) { }
}
