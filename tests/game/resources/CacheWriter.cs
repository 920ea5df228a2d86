using System.Diagnostics;
using Corvane.CacheEx;

namespace Game.Tests.Resources;

/// <summary>A process that writes one file of the cache again and again, to be killed without a warning.</summary>
internal static class CacheWriter
{
    public const string Key = "a";

    /// <summary>What it writes, in turns.</summary>
    public static readonly byte[][] Contents = [[.. Enumerable.Repeat((byte)1, 4_000_000)], [.. Enumerable.Repeat((byte)2, 9_000_000)]];

    /// <summary>Kills it at the first such moment after its first file.</summary>
    public static void StartAndKill(string cacheFolder, Func<bool> when)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(CacheWriter).Assembly.Location, cacheFolder]) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        process.StandardOutput.ReadLine();
        while (!process.HasExited && !when())
            Thread.Yield();
        process.Kill();
        process.WaitForExit();
    }

    /// <summary>What runs in the other process.</summary>
    public static void Main(string[] args)
    {
        Host.CacheFolder = args[0];
        Log.Sink = static (_, _) => { };
        for (var turn = 0; turn < 100; turn++)
        {
            AppTempTextureCacheManager.S_Instance.TryCache(Contents[turn % 2], Key, 0);
            Console.WriteLine("written");
        }
    }
}
