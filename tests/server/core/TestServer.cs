namespace Server.Tests;

/// <summary>A server of its own for one test: a fresh folder, free ports, a clock that only the test moves.</summary>
internal sealed class TestServer : AnyServer, IAsyncDisposable
{
    public static readonly string Assets = Repository.Assets;

    private readonly string folder;
    private readonly bool ownsFolder;

    private TestServer(string folder, bool ownsFolder)
    {
        this.folder = folder;
        this.ownsFolder = ownsFolder;
    }

    public GameServer Game { get; private set; } = null!;

    public string Folder => folder;

    /// <summary>What the server has logged.</summary>
    public List<string> Log { get; } = [];

    protected override IReadOnlyDictionary<HostRole, string> Bases => Game.Addresses.Bases;

    protected override IReadOnlyDictionary<RoomId, SocketHost> Rooms => Game.Addresses.Rooms;

    protected override string RootCertificate => Game.RootCertificate;

    /// <summary>Settings as they are where nobody has changed them.</summary>
    public static T Defaults<T>() where T : class =>
        new Settings(Path.GetTempPath(), new Dictionary<string, string>()).Get<T>();

    public static async Task<TestServer> Start(
        Dictionary<string, string>? settings = null, string? folder = null, params Func<Services, Feature>[] features)
    {
        var server = new TestServer(folder ?? Directory.CreateTempSubdirectory("brenlo-server-").FullName, ownsFolder: folder is null);
        try
        {
            server.Game = await GameServer.Start(new()
            {
                Data = server.folder,
                Assets = Assets,
                Time = server.Time,
                Seed = 1,
                UseFreePorts = true,
                Settings = settings ?? [],
                Log = server.Log.Add,
                Features = features,
            });
            return server;
        }
        catch
        {
            server.Clean();
            throw;
        }
    }

    public override void Run(params string[] words) => Game.Controls.Run(words);

    public override void Rest() => Assert.True(Game.WaitUntilDone(TimeSpan.FromSeconds(10)), "The server never came to rest.");

    /// <summary>Moves the clock in small steps and lets the server do what is due in each.</summary>
    public void Pass(TimeSpan time)
    {
        for (var end = Time.GetUtcNow() + time; Time.GetUtcNow() < end;)
        {
            Time.Advance(TimeSpan.FromSeconds(Math.Min(0.1, (end - Time.GetUtcNow()).TotalSeconds)));
            Rest();
        }
    }

    /// <summary>Moves the clock in one step, as when the computer has slept, and lets the server do what is due.</summary>
    public void Jump(DateTimeOffset to)
    {
        Rest();
        Time.SetUtcNow(to);
        Rest();
    }

    public async ValueTask DisposeAsync()
    {
        await Game.DisposeAsync();
        Clean();
    }

    private void Clean()
    {
        if (ownsFolder)
            Directory.Delete(folder, true);
    }
}
