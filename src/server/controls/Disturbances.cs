using Qel.Protocol.Http;

namespace Server;

/// <summary>Lets requests fail or answer late, as tests want it.</summary>
internal sealed class Disturbances(Services services)
{
    /// <summary>In place of a path: all that have no delay of their own.</summary>
    private const string Every = "*";

    /// <summary>In place of a path: the commands to all game rooms.</summary>
    private const string Rooms = "rooms";

    private readonly Lock gate = new();
    private readonly Dictionary<string, (int Status, int Times)> failures = [];
    private readonly Dictionary<string, TimeSpan> delays = [];
    private readonly HashSet<string> losses = [];

    /// <summary>Whether requests break off without any answer, as when there is no network.</summary>
    public bool IsOffline { get; set; }

    /// <summary>Called with each request that comes in, on any thread.</summary>
    public Action<HttpMethod, string>? Asked { get; set; }

    /// <summary>The next requests of a path are refused with this status.</summary>
    public void Fail(string path, int status, int times)
    {
        Check(path, isOther: services.Files.GetFileInfo(path).Exists);
        lock (gate)
            failures[path] = (status, times);
    }

    /// <summary>The next request of a path is carried out, but its answer gets lost.</summary>
    public void Lose(string path)
    {
        Check(path, isOther: path == Rooms);
        lock (gate)
            losses.Add(path == Rooms ? path : RequestSignature.Version + path);
    }

    /// <summary>Whether the answer of this request is to get lost.</summary>
    public bool TakeLoss(string path)
    {
        lock (gate)
            return losses.Remove(path);
    }

    /// <summary>Each request of a path waits so long from now on.</summary>
    public void Delay(string path, TimeSpan time)
    {
        Check(path, isOther: path is Every or Rooms);
        lock (gate)
            delays[path] = time;
    }

    /// <summary>Lets a request wait or fail when its turn has come.</summary>
    public async Task Meet(HttpMethod method, RequestPath path, CancellationToken givenUp)
    {
        Asked?.Invoke(method, path.Path);
        if (services.Switches.NeedsUpgrade && path != RequestPaths.GetCommonVersionUrl)
            throw Refusal.Outdated;
        var status = TakeFailure(path.Path);
        TimeSpan delay;
        lock (gate)
            delay = delays.GetValueOrDefault(path.Path, delays.GetValueOrDefault(Every));
        if (delay > TimeSpan.Zero)
            await services.Work.Pause(delay, services.Clock.Time, givenUp);
        if (status != 0)
            throw Refusal.Plain(status);
    }

    /// <summary>Whether commands to rooms are slow or get lost.</summary>
    public bool AreRoomsDisturbed
    {
        get
        {
            lock (gate)
                return RoomDelay > TimeSpan.Zero || losses.Contains(Rooms);
        }
    }

    /// <summary>How long a command to a room waits.</summary>
    public TimeSpan RoomDelay
    {
        get
        {
            lock (gate)
                return delays.GetValueOrDefault(Rooms);
        }
    }

    /// <summary>Lets a command to a room wait so long.</summary>
    /// <returns>Whether its answer is to get lost.</returns>
    public async Task<bool> MeetCommand(TimeSpan delay, CancellationToken givenUp)
    {
        if (delay > TimeSpan.Zero)
            await services.Work.Pause(delay, services.Clock.Time, givenUp);
        return TakeLoss(Rooms);
    }

    /// <summary>The status with which this request of a path or a file is to fail, or 0.</summary>
    public int TakeFailure(string path)
    {
        lock (gate)
        {
            var (status, times) = failures.GetValueOrDefault(path);
            if (times > 1)
                failures[path] = (status, times - 1);
            else
                failures.Remove(path);
            return status;
        }
    }

    /// <summary>A misspelt path would disturb nothing, and its test could never fail.</summary>
    private static void Check(string path, bool isOther)
    {
        if (!isOther && !RequestPaths.All.Any(known => known.Path == path && known.Role is not null))
            throw new ArgumentException($"No request has the path {path}.");
    }
}
