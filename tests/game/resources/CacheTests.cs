/*
 * Checks the caches for lasting pictures, temporary pictures and temporary videos: what they
 * return, when an entry ends and what is left on the disk. The tests go behind the cache's back,
 * changing or deleting the file at GetRealPath to tell memory from disk. Time comes from the test
 * clock, except in the last two tests, where a second process or task writes while this one reads.
 */
using Corvane.CacheEx;

namespace Game.Tests.Resources;

public class CacheTests : AppWorld
{
    /// <summary>
    /// They differ in value and length, so a result shows which of the two was read.
    /// </summary>
    private static readonly byte[] Old = [.. Enumerable.Repeat((byte)1, 2000)], New = [.. Enumerable.Repeat((byte)2, 3000)];

    public CacheTests()
    {
        // The singletons outlive a test. Without this, records of an earlier test under the same
        // key "a" would still be known.
        AppTextureCacheManager.S_Instance.DisposeInstance();
        AppTempTextureCacheManager.S_Instance.DisposeInstance();
        AppTempVideoCacheManager.S_Instance.DisposeInstance();
    }

    [Fact]
    public void What_is_kept_can_be_read_and_is_written_once()
    {
        var cache = AppTempTextureCacheManager.S_Instance;
        Assert.False(cache.TryCache([], "a", 0));
        Assert.Null(cache.GetDataFromCache("a"));
        Assert.True(cache.TryCache(Old, "a", 1));
        var path = cache.GetRealPath("a");
        File.Delete(path);
        // The same contents under a known key count as kept and are not written again, which the
        // file that stays missing proves.
        Assert.True(cache.TryCache(Old, "a", 1));
        Assert.False(File.Exists(path));

        // Missing on the disk, it is missing, and can be kept again.
        Assert.Null(cache.GetDataFromCache("a"));
        cache.TryCache(Old, "a", 1);
        // The limit of one second does not end a temporary picture: it is still read after two
        // days.
        Time.Advance(TimeSpan.FromDays(2));
        Assert.Equal(Old, cache.GetDataFromCache("a"));
        // Other contents under the same key do replace the file.
        cache.TryCache(New, "a", 1);
        Assert.Equal(New, cache.GetDataFromCache("a"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Lasting_pictures_come_from_memory_for_their_time()
    {
        var cache = AppTextureCacheManager.S_Instance;
        cache.TryCache(Old, "a", 86400);
        // Memory and disk now differ, so getting Old shows that the file was not read.
        File.WriteAllBytes(cache.GetRealPath("a"), New);
        Time.Advance(TimeSpan.FromSeconds(86399));
        Assert.Equal(Old, cache.GetDataFromCache("a"));
        // The limit is in seconds and excludes its end: at 86399 the picture is there, at 86400 it
        // is gone together with its file.
        Time.Advance(TimeSpan.FromSeconds(1));
        Assert.Null(cache.GetDataFromCache("a"));
        Assert.False(File.Exists(cache.GetRealPath("a")));

        // After a new start a file has no limit.
        cache.TryCache(Old, "a", 86400);
        cache.DisposeInstance();
        cache = AppTextureCacheManager.S_Instance;
        Assert.Equal(Old, cache.GetDataFromCache("a"));
        Time.Advance(TimeSpan.FromDays(9));
        Assert.Equal(Old, cache.GetDataFromCache("a"));
        // A file without contents counts as missing and is removed by the read.
        File.WriteAllBytes(cache.GetRealPath("empty"), []);
        Assert.Null(cache.GetDataFromCache("empty"));
        Assert.False(File.Exists(cache.GetRealPath("empty")));
    }

    /// <summary>
    /// Exactly 1024 bytes are too few, and the read also deletes the file; 1025 are enough.
    /// </summary>
    [Theory]
    [InlineData(1024, false)]
    [InlineData(1025, true)]
    public void A_video_needs_more_than_a_kilobyte(int length, bool isThere)
    {
        var cache = AppTempVideoCacheManager.S_Instance;
        Directory.CreateDirectory(AppTempVideoCacheManager.S_VideoCacheTopDirectory);
        File.WriteAllBytes(cache.GetRealPath("a.mp4"), new byte[length]);
        Assert.Equal(isThere ? length : null, cache.GetDataFromCache("a.mp4")?.Length);
        Assert.Equal(isThere, File.Exists(cache.GetRealPath("a.mp4")));
    }

    [Fact]
    public void Old_files_are_swept_at_the_start()
    {
        // Run before this test has put any file there, the sweeps must not report an error.
        AppTempTextureCacheManager.DeleteAllTempTexture(30);
        AppTempVideoCacheManager.DeleteAllTempVideo(7);
        Assert.Empty(Errors);

        string Put(string folder, string name, int days)
        {
            Directory.CreateDirectory(folder);
            File.WriteAllBytes(folder + name, Old);
            // Dated by the test clock, which the sweep has to go by as well for the ages to hold.
            File.SetLastWriteTimeUtc(folder + name, (Clock.UtcNow - TimeSpan.FromDays(days)).UtcDateTime);
            return folder + name;
        }
        var (pictures, videos) = (AppTempTextureCacheManager.S_TextureCacheTopDirectory, AppTempVideoCacheManager.S_VideoCacheTopDirectory);
        // One day to either side of the limits of 30 and 7 days. A ".new" file, left by a write
        // that was cut off, goes like any other.
        string[] gone = [Put(pictures, "a", 31), Put(pictures, "a.new", 31), Put(videos, "a.mp4", 8)],
            kept = [Put(pictures, "b", 29), Put(videos, "b.mp4", 6)];
        AppTempTextureCacheManager.DeleteAllTempTexture(30);
        AppTempVideoCacheManager.DeleteAllTempVideo(7);
        Assert.DoesNotContain(gone, File.Exists);
        Assert.All(kept, file => Assert.True(File.Exists(file)));
    }

    [Fact]
    public void A_kill_in_the_middle_of_a_write_leaves_a_whole_file()
    {
        var cache = AppTempTextureCacheManager.S_Instance;
        var beside = cache.GetRealPath(CacheWriter.Key + ".new");

        // Until one kill has surely come between the beginning of a write and its end.
        for (var kills = 0; !File.Exists(beside); kills++)
        {
            Assert.InRange(kills, 0, 50);
            CacheWriter.StartAndKill(Host.CacheFolder, when: () => new FileInfo(beside) is { Exists: true, Length: > 0 });
            // After each kill the file must be wholly one of the two contents; a missing file
            // fails too, as null equals neither.
            var found = cache.GetDataFromCache(CacheWriter.Key);
            Assert.Contains(CacheWriter.Contents, content => content.AsSpan().SequenceEqual(found));
        }

        cache.TryCache(New, CacheWriter.Key, 0);
        // The next write also uses up the ".new" file that was left, so one file remains.
        Assert.Equal(New, File.ReadAllBytes(Assert.Single(Directory.GetFiles(AppTempTextureCacheManager.S_TextureCacheTopDirectory))));
    }

    /// <summary>Whenever the program ends, what it finds at its next start is what stands on the disk at that moment.</summary>
    [Fact]
    public void At_no_moment_a_file_is_half_written()
    {
        var cache = AppTempTextureCacheManager.S_Instance;
        byte[][] contents = [[.. Enumerable.Repeat((byte)1, 400_000)], [.. Enumerable.Repeat((byte)2, 900_000)]];
        cache.TryCache(contents[0], "a", 0);
        var path = cache.GetRealPath("a");
        var writing = Task.Run(() =>
        {
            for (var i = 1; i <= 200; i++)
                cache.TryCache(contents[i % 2], "a", 0);
        });
        while (!writing.IsCompleted)
        {
            var found = File.ReadAllBytes(path);
            // The first byte tells which contents it should be: 1 means contents[0], 400,000 ones.
            // A mixture or a cut file differs somewhere after it.
            Assert.True(found.AsSpan().SequenceEqual(contents[found[0] - 1]));
        }
    }
}
