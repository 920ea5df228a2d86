using Engine;
using Qel.Brenlo;

namespace Corvane.CacheEx;

/// <summary>Videos that may be lost; they are kept for some days.</summary>
public sealed class AppTempVideoCacheManager : BaseCacheManager<AppTempVideoCacheManager>
{
    public static string S_VideoCacheTopDirectory => $"{Host.CacheFolder}/{ConstDefine.S_LocalStoreDirectoryName}/TempVCache/";

    protected override string TopDirectory => S_VideoCacheTopDirectory;

    protected override int UselessSize => 1024;

    /// <summary>Deletes what was not written for so many days.</summary>
    public static void DeleteAllTempVideo(int timeoutDay) => S_Instance.DeleteOld(timeoutDay, "删除过期缓存视频{0}  --{1}  ");
}
