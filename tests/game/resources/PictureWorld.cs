using Corvane.CacheEx;

namespace Game.Tests.Resources;

/// <summary>A world with a server for pictures, empty caches and running downloads.</summary>
public abstract class PictureWorld : AppWorld
{
    protected PictureWorld()
    {
        ApplicationManager.mIsDebugLog = false;
        AppTextureCacheManager.S_Instance.DisposeInstance();
        AppTempTextureCacheManager.S_Instance.DisposeInstance();
        AppTempVideoCacheManager.S_Instance.DisposeInstance();
    }

    internal PictureServer Server { get; } = new();

    /// <summary>Lets time pass in frames; what goes on beside them is over at the end of each.</summary>
    protected void Pass(double seconds, double frame = 1 / 30.0)
    {
        for (var left = (int)Math.Round(seconds / frame); left > 0; left--)
        {
            Time.Advance(TimeSpan.FromSeconds(frame));
            DownloadManager.S_Instance.UpdateTick(Clock.RealTime);
            Loop.Step();
            Assert.True(Outside.Settle(TimeSpan.FromSeconds(10)));
        }
    }

    protected static string[] FilesIn(string folder) => Directory.Exists(folder) ? Directory.GetFiles(folder) : [];

    public override void Dispose()
    {
        Server.Dispose();
        base.Dispose();
    }
}
