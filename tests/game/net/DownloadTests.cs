/*
 * Runs the app's download managers against the real file server and checks what their callbacks
 * report. Requests for the picture go through mRoad, whose record of what went up lets a test
 * count the requests sent; bundles and sounds are asked of the server directly. A test queues its
 * requests, lets Download tick the managers while time passes, and then compares the lines that
 * the callbacks have added to mCalls.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using Corvane.NetWorkEx;
using ICSharpCode.SharpZipLib.Checksum;

namespace Game.Tests.Net;

public sealed partial class DownloadTests : NetWorld
{
    private readonly string mFolder = Directory.CreateTempSubdirectory("brenlo-downloads-").FullName;
    private readonly List<string> mCalls = [];
    private readonly RoughRoad mRoad;
    private readonly string mPicture;

    /// <summary>
    /// Reading Server here starts it, so the relay already knows the port of the files when it is
    /// made.
    /// </summary>
    public DownloadTests()
    {
        mRoad = new RoughRoad(new Uri(Server.Addresses.Files).Port, 1, Time) { IsMended = true };
        mPicture = $"http://127.0.0.1:{mRoad.Port}/items/Energy.svg";
    }

    [Fact]
    public void What_is_wanted_twice_is_fetched_once_and_lies_complete_on_the_disk_before_anybody_hears_of_it()
    {
        var length = new FileInfo(Path.Combine(Repository.Assets, "Web/items/Energy.svg")).Length;
        var file = Path.Combine(mFolder, "new", "file");
        FileDownloadManager.S_Instance.GetContentLengthFromUrl(mPicture,
            (request, isGood, _) => mCalls.Add($"length {request.ResponseHeader("Content-Length")} {isGood}"),
                TaskPriorityEnum.Immediately);
        DownloadManager.GetFileDataFromUrl(mPicture, file, (_, isGood, _) => mCalls.Add($"first {isGood} {new FileInfo(file).Length}"),
            TaskPriorityEnum.Immediately);
        // This callback throws on purpose. It stands between two others for the same file, so
        // "second True" shows that one page's exception doesn't keep the next from its answer.
        DownloadManager.GetFileDataFromUrl(mPicture, file, static (_, _, _) => throw new InvalidOperationException("a page's fault"),
            TaskPriorityEnum.Immediately);
        DownloadManager.GetFileDataFromUrl(mPicture, file, (_, isGood, _) => mCalls.Add($"second {isGood}"), TaskPriorityEnum.Immediately);
        DownloadManager.GetFileDataFromUrl($"{mPicture}x", Path.Combine(mFolder, "missing"),
            (_, isGood, _) => mCalls.Add($"missing {isGood}"), TaskPriorityEnum.Normal);
        Assert.Null(DownloadManager.GetFileDataFromUrl("", file, null, TaskPriorityEnum.Normal));
        Download();

        // The first callback reads the file's length itself, so a file still being written would
        // show a smaller number here. Sorting makes the order of completion irrelevant.
        Assert.Equal([$"first True {length}", $"length {length} True", "missing False", "second True"], mCalls.Order());
        // Three callers wanted the picture as a file, yet only one GET for it may go up; the HEAD
        // comes from the question for its length.
        Assert.Equal(["GET /items/Energy.svg", "GET /items/Energy.svgx", "HEAD /items/Energy.svg"],
            Request().Matches(mRoad.Up).Select(static match => match.Value).Order());
        // The failed download must leave nothing behind, neither an empty "missing" nor a partial
        // file.
        Assert.Equal([file], Directory.GetFiles(mFolder, "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void Bundles_and_sounds_come_ready_for_use_or_fail()
    {
        var uploads = Path.Combine(ServerFolder, "files", "uploads");
        var bundle = AssetBundle.Pack([new("note.txt", "hello"u8.ToArray())]);
        File.WriteAllBytes(Path.Combine(uploads, "bundle.zip"), bundle);
        // Needs ffmpeg on the search path. WaitForExit matters because the tone must be complete
        // before it is asked for.
        Process.Start("ffmpeg",
            ["-v", "error", "-f", "lavfi", "-i", "sine=duration=1:sample_rate=22050", Path.Combine(uploads, "tone.mp3")]).WaitForExit();
        var address = $"{Server.Addresses.Files}/uploads";
        var crc = new Crc32();
        crc.Update(bundle);

        AssetBundleDownloadManager.S_Instance.GetDataFromUrl($"{address}/bundle.zip", (uint)crc.Value,
            (request, _, _) => mCalls.Add($"bundle {(((AssetBundle)request.Asset!).Load("note") as TextAsset)?.Text}"),
                TaskPriorityEnum.Normal);
        // The same bytes under a second address, with a checksum that is one too high, so only the
        // comparison of checksums can make it fail.
        AssetBundleDownloadManager.S_Instance.GetDataFromUrl($"{address}/bundle.zip?again", (uint)crc.Value + 1,
            (_, isGood, _) => mCalls.Add($"checksum {isGood}"), TaskPriorityEnum.Normal);
        // The length is rounded to whole seconds, so a little padding from the encoder does no
        // harm: 1.04 still gives "seconds 1".
        AudioClipDownloadManager.S_Instance.GetDataFromUrl($"{address}/tone.mp3",
            (request, _, _) => mCalls.Add($"seconds {((AudioClip)request.Asset!).Length:0}"), TaskPriorityEnum.Normal);
        AudioClipDownloadManager.S_Instance.GetDataFromUrl($"{address}/bundle.zip", (_, isGood, _) => mCalls.Add($"noise {isGood}"),
            TaskPriorityEnum.Normal);
        Download();

        Assert.Equal(["bundle hello", "checksum False", "noise False", "seconds 1"], mCalls.Order());
    }

    /// <summary>
    /// The numbers 0 and 3 name the first and last byte, both included, which gives the four
    /// characters "&lt;svg". The query makes each of the 42 addresses different, so no two requests
    /// can be joined.
    /// </summary>
    [Fact]
    public void The_most_wanted_come_first_and_forty_at_once_are_enough()
    {
        var tasks = new List<UnityWebRequestDownloadTask>();
        for (var number = 0; number < 42; number++)
            tasks.Add(DownloadManager.GetByteDataFromUrl($"{mPicture}?{number}", 0, 3, (request, _, _) => mCalls.Add(request.Text),
                number == 41 ? TaskPriorityEnum.Immediately : TaskPriorityEnum.Normal, 10)!);
        ByteDataDownloadManager.S_Instance.UpdateTick(0);

        // After one tick forty tasks run: number 41, which overtakes the others by its priority,
        // and 0 to 38 in the order they were queued. That leaves 39 and 40 waiting until Download
        // gives them a turn.
        Assert.Equal([39, 40], Enumerable.Range(0, 42).Where(number => tasks[number].TaskState != TaskStateEum.Running));
        Download();
        Assert.Equal(Enumerable.Repeat("<svg", 42), mCalls);
    }

    public override void Dispose()
    {
        mRoad.Dispose();
        Directory.Delete(mFolder, true);
        base.Dispose();
    }

    /// <summary>
    /// Twenty rounds of a tick and one frame of 0.1 seconds make two seconds on the test's clock.
    /// Several ticks are needed because waiting tasks start only when others have ended.
    /// </summary>
    private void Download()
    {
        for (var frame = 0; frame < 20; frame++)
        {
            DownloadManager.S_Instance.UpdateTick(0);
            Pass(0.1, 0.1);
        }
    }

    [GeneratedRegex(@"(GET|HEAD) /\S+")]
    private static partial Regex Request();
}
