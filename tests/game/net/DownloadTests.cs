using Corvane;
using Corvane.NetWorkEx;
using Engine;
using Engine.Tests;

namespace Game.Tests.Net;

public sealed class DownloadTests : NetWorld
{
    private readonly string mFolder = Directory.CreateTempSubdirectory("brenlo-downloads-").FullName;
    private readonly List<string> mCalls = [];
    private readonly List<string> mAsked = [];
    private readonly LoopbackServer mServer;

    public DownloadTests() => mServer = new LoopbackServer(request =>
    {
        mAsked.Add(request.Split('\r')[0].Replace(" HTTP/1.1", ""));
        return request.Contains("/missing") ? "HTTP/1.1 404 Not Found\nContent-Length: 0\n\n" : $"HTTP/1.1 200 OK\nContent-Length: 5\n\n{(request[0] == 'H' ? "" : "hello")}";
    });

    [Fact]
    public void What_is_wanted_twice_is_fetched_once_and_lies_complete_on_the_disk_before_anybody_hears_of_it()
    {
        var file = Path.Combine(mFolder, "new", "file");
        FileDownloadManager.S_Instance.GetContentLengthFromUrl($"{mServer.Url}/a", (request, isGood, _) => mCalls.Add($"length {request.ResponseHeader("Content-Length")} {isGood}"), TaskPriorityEnum.Immediately);
        DownloadManager.GetFileDataFromUrl($"{mServer.Url}/a", file, (_, isGood, _) => mCalls.Add($"first {isGood} {File.ReadAllText(file)}"), TaskPriorityEnum.Immediately);
        DownloadManager.GetFileDataFromUrl($"{mServer.Url}/a", file, (_, _, _) => throw new InvalidOperationException("a page's fault"), TaskPriorityEnum.Immediately);
        DownloadManager.GetFileDataFromUrl($"{mServer.Url}/a", file, (_, isGood, _) => mCalls.Add($"second {isGood}"), TaskPriorityEnum.Immediately);
        DownloadManager.GetFileDataFromUrl($"{mServer.Url}/missing", Path.Combine(mFolder, "missing"), (_, isGood, _) => mCalls.Add($"missing {isGood}"), TaskPriorityEnum.Normal);
        Assert.Null(DownloadManager.GetFileDataFromUrl("", file, null, TaskPriorityEnum.Normal));
        Download(1);

        Assert.Equal(["first True hello", "length 5 True", "missing False", "second True"], mCalls.Order());
        Assert.Equal(["GET /a", "GET /missing", "HEAD /a"], mAsked.Order());
        Assert.Equal([file], Directory.GetFiles(mFolder, "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void The_most_wanted_come_first_and_forty_at_once_are_enough()
    {
        var tasks = new List<UnityWebRequestDownloadTask>();
        for (var number = 0; number < 42; number++)
            tasks.Add(DownloadManager.GetByteDataFromUrl($"{mServer.Url}/{number}", 0, 0, (_, _, url) => mCalls.Add(url), number == 41 ? TaskPriorityEnum.Immediately : TaskPriorityEnum.Normal, 10)!);
        ByteDataDownloadManager.S_Instance.UpdateTick(0);

        Assert.Equal([39, 40], Enumerable.Range(0, 42).Where(number => tasks[number].TaskState != TaskStateEum.Running));
        Download(1);
        Assert.Equal(42, mCalls.Distinct().Count());
    }

    public override void Dispose()
    {
        mServer.Dispose();
        Directory.Delete(mFolder, true);
        base.Dispose();
    }

    private void Download(double seconds)
    {
        for (var left = seconds; left > 0; left -= 0.1)
        {
            DownloadManager.S_Instance.UpdateTick(0);
            Pass(0.1);
        }
    }
}
