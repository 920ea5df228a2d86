namespace Corvane;

/// <summary>Videos kept on the disk for some days.</summary>
public static class AppTempVideoCacheManager
{
    /// <summary>Deletes what was not written for so many days.</summary>
    public static void DeleteAllTempVideo(int timeoutDay) { }
}
