/*
 * Checks how pictures and videos are downloaded, shared between callers, checked, cached and
 * paused after failures. Each test sets what the local server answers, asks for an address and
 * lets frames go by with Pass, because downloads advance only there. The answers given to
 * callbacks and the requests seen by the server are then compared, which tells a cached result
 * from a fetched one. A download asks for the length with HEAD first and sends GET only if that is
 * acceptable.
 */
using Corvane.CacheEx;

namespace Game.Tests.Resources;

public class PictureDownloadTests : PictureWorld
{
    /// <summary>
    /// Must stay above Bad, whose entries are built from it: static fields are initialised in the
    /// order of the text.
    /// </summary>
    private static readonly byte[] Picture = PictureServer.Draw(40, 30);

    private readonly List<string> mAnswers = [];

    private static string TempFolder => AppTempTextureCacheManager.S_TextureCacheTopDirectory;

    /// <summary>
    /// Notes each answer as name, success and size, in the order of the callbacks. A failure has no
    /// sprite, so its line ends in a blank: "bad: False ".
    /// </summary>
    private void Ask(string url, string name, Action? then = null) =>
        RealtimeImageTempDownloadHelper.DownloadTexturePro_TempCache(url, (isSuccess, _, _, result) =>
        {
            mAnswers.Add($"{name}: {isSuccess} {(result as Sprite)?.Size}");
            then?.Invoke();
        });

    [Fact]
    public void An_address_is_fetched_once_for_all_who_ask()
    {
        Server.Answer = _ => new(Picture);
        var url = Server.Url + "/a";
        Ask(url, "first");
        Ask(url, "second", () => Ask(url, "again"));
        // Three frames: the download has begun but not ended, so "late" still joins those who
        // wait.
        Pass(0.1);
        Ask(url, "late");
        Pass(1);
        Ask(url, "later");

        const string good = ": True <40, 30>";
        // Those who wait are answered from the newest to the oldest: late, second, first. "again"
        // is asked within the answer to "second" and served at once from the cache, so it comes
        // before "first". "later" needs no frame at all for the same reason.
        Assert.Equal(["late" + good, "second" + good, "again" + good, "first" + good, "later" + good], mAnswers);
        Assert.Equal(["HEAD /a", "GET /a"], Server.Requests);
        Assert.Equal(Picture, File.ReadAllBytes(Assert.Single(FilesIn(TempFolder))));
    }

    /// <summary>
    /// Gives names only, because a public test method can't have the internal Reply among its
    /// parameters; the test looks the reply up in Bad.
    /// </summary>
    public static TheoryData<string> BadFiles => new(Bad.Keys);

    /// <summary>What a server may give in place of a picture, and whether it is asked for more than the length.</summary>
    private static readonly Dictionary<string, (PictureServer.Reply? Reply, bool IsFetched)> Bad = new()
    {
        ["missing"] = (null, false),
        ["no length"] = (new(Picture, -1), false),
        ["enormous file"] = (new(Picture, 1L << 40), false),
        ["longer than told"] = (new([.. Picture, .. new byte[4_000_000]], Picture.Length), true),
        ["shorter than told"] = (new(Picture[..^9], Picture.Length), true),
        ["cut off on the server"] = (new(Picture[..2000]), true),
        ["cut off behind its pixels"] = (new(Picture[..^12]), true),
        ["no picture"] = (new(System.Text.Encoding.UTF8.GetBytes("<html>" + new string('x', 999))), true),
        ["enormous picture"] = (new(Claim(Picture, 60_000, 60_000)), true),
        ["stand-in for a missing one"] = (new(PictureServer.Draw(8, 8)), true),
    };

    /// <summary>The same file with another size written in its head.</summary>
    private static byte[] Claim(byte[] png, int width, int height)
    {
        // A PNG begins with 8 bytes of signature, then 4 of length and 4 of chunk type, so the
        // width is at 16 and the height at 20. The header data is 13 bytes long, which puts its
        // checksum at 16 + 13 = 29.
        const int head = 16, sum = 29;
        byte[] changed = [.. png];
        System.Buffers.Binary.BinaryPrimitives.WriteInt32BigEndian(changed.AsSpan(head), width);
        System.Buffers.Binary.BinaryPrimitives.WriteInt32BigEndian(changed.AsSpan(head + 4), height);
        // The checksum covers the chunk type and data, bytes 12 to 28. Without a matching one the
        // file could be refused as corrupt, and the claimed size would not be tested.
        System.Buffers.Binary.BinaryPrimitives.WriteUInt32BigEndian(changed.AsSpan(sum), Sum(changed.AsSpan(12..sum)));
        return changed;
    }

    /// <summary>
    /// The CRC-32 that PNG uses, bit by bit: it starts with all bits set, takes the lowest bit
    /// first and is inverted at the end. The shift binds tighter than the ^, so the polynomial is
    /// applied to the shifted value.
    /// </summary>
    private static uint Sum(ReadOnlySpan<byte> data)
    {
        var sum = uint.MaxValue;
        foreach (var value in data)
        {
            sum ^= value;
            for (var bit = 0; bit < 8; bit++)
                sum = (sum & 1) == 0 ? sum >> 1 : sum >> 1 ^ 0xEDB88320;
        }
        return ~sum;
    }

    [Theory]
    [MemberData(nameof(BadFiles))]
    public void What_is_no_whole_picture_is_refused_and_not_kept(string name)
    {
        var (reply, isFetched) = Bad[name];
        Server.Answer = _ => reply;
        Ask(Server.Url + "/a", "bad");
        Pass(1);
        Assert.Equal("bad: False ", Assert.Single(mAnswers));
        // A missing file, an unknown length or an enormous one is refused on the HEAD alone; other
        // faults show only in the body.
        Assert.Equal(isFetched ? ["HEAD /a", "GET /a"] : ["HEAD /a"], Server.Requests);
        Assert.Empty(FilesIn(TempFolder));

        // The next one is fetched anew.
        Server.Answer = _ => new(Picture);
        // The same address works right after its failure, so neither the bad bytes nor the refusal
        // may stay behind.
        Ask(Server.Url + "/a", "good");
        Pass(1);
        Assert.Equal("good: True <40, 30>", mAnswers[^1]);
    }

    [Fact]
    public void A_spoilt_file_leaves_the_cache()
    {
        Server.Answer = _ => new(Picture);
        var url = Server.Url + "/a";
        // Puts a cut picture under the key of this address, as if an earlier download had left it
        // there.
        AppTempTextureCacheManager.S_Instance.TryCache(Picture[..^200], MD5Helper.GetStingMD5(url), 0);
        Ask(url, "first");
        Ask(url, "second");
        Pass(1);
        // The first caller gets the failure of the cached file, which is dropped on the way, so
        // the second finds nothing there and fetches the picture.
        Assert.Equal(["first: False ", "second: True <40, 30>"], mAnswers);
        Assert.NotNull(RealtimeImageTempDownloadHelper.GetCacheTexture(url, out var width, out _));
        Assert.Equal(40, width);

        // Now the file is spoilt after it was loaded well. The lookup must notice that, return
        // null and delete the file.
        File.WriteAllBytes(Assert.Single(FilesIn(TempFolder)), Picture[..^200]);
        Assert.Null(RealtimeImageTempDownloadHelper.GetCacheTexture(url, out _, out _));
        Assert.Empty(FilesIn(TempFolder));
    }

    [Fact]
    public void Addresses_that_fail_pause_longer_and_longer()
    {
        var url = Server.Url + "/a";
        // Waits, asks once and counts the requests of the following second. The server answers 404
        // to the HEAD, so a real try adds one request and a paused one adds none. The coarse frame
        // keeps the 1000 seconds at 4000 frames.
        int Tries(double seconds)
        {
            Pass(seconds, 0.25);
            var before = Server.Requests.Count;
            RealtimeImageDownloadHelper.DownloadTexturePro(url, static (_, _, _, _) => { });
            Pass(1, 0.25);
            return Server.Requests.Count - before;
        }
        // Each call also takes a second itself, so the asks fall at 0, 2, 7, 13, 20, 45, 77 and
        // 1078 seconds. The one at 13 is let through 6 seconds after a failure, but the one at 20
        // is refused after 7, as the pause has grown. After the fifth failure, at 77, even 1001
        // seconds are not enough.
        Assert.Equal([1, 0, 1, 1, 0, 1, 1, 0], new[] { 0.0, 1, 4, 5, 6, 24, 31, 1000 }.Select(Tries));
    }

    [Fact]
    public void Pictures_that_others_show_are_not_destroyed_under_them()
    {
        Server.Answer = _ => new(Picture);
        Sprite? shown = null;
        RealtimeImageDownloadHelper.DownloadTexturePro(Server.Url + "/advert", (_, _, _, result) => shown = (Sprite?)result);
        // Nobody tells the downloader that the sprite is in use, and still it and its texture must
        // outlive these 20 seconds.
        Pass(20, 0.25);
        Assert.True(shown.Alive() && shown.Texture.Alive());
        Assert.True(RealtimeImageDownloadHelper.IsAlreadyDownload(Server.Url + "/advert"));
    }

    [Fact]
    public void Videos_go_straight_to_their_files()
    {
        var video = new byte[100_000];
        // The HEAD for "/short" promises one byte more than the body has, so that download must
        // fail at its end.
        Server.Answer = path => new(video, path == "/short" ? 100_001 : null);
        var answers = new List<string>();
        // A caller without a callback is allowed, and the second one joins the same download.
        TempVideoDownloadManager.DownloadVideo_TempCache(Server.Url + "/a", null);
        TempVideoDownloadManager.DownloadVideo_TempCache(Server.Url + "/a", (isSuccess, _) => answers.Add($"a {isSuccess}"));
        TempVideoDownloadManager.DownloadVideo_TempCache(Server.Url + "/short", (isSuccess, _) => answers.Add($"short {isSuccess}"));
        Pass(1);
        // Sorted, because the two downloads may end in either order. Four requests are a HEAD and
        // a GET for each address.
        Assert.Equal(["a True", "short False"], answers.Order());
        Assert.Equal(4, Server.Requests.Count);
        Assert.True(TempVideoDownloadManager.IsAlreadyDownload(Server.Url + "/a"));
        Assert.Equal(TempVideoDownloadManager.GetFileSavePath(Server.Url + "/a"),
            Assert.Single(FilesIn(AppTempVideoCacheManager.S_VideoCacheTopDirectory)));

        TempVideoDownloadManager.DownloadVideo_TempCache(Server.Url + "/short", (isSuccess, _) => answers.Add($"paused {isSuccess}"));
        // No frame has passed, so the refusal comes within the call itself.
        Assert.Equal("paused False", answers[^1]);

        // What is too short to be played is no success.
        Server.Answer = _ => new(new byte[1024]);
        TempVideoDownloadManager.DownloadVideo_TempCache(Server.Url + "/tiny", (isSuccess, _) => answers.Add($"tiny {isSuccess}"));
        Pass(1);
        Assert.Equal("tiny False", answers[^1]);
    }
}
