using Microsoft.Extensions.Time.Testing;
using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Tests;

/// <summary>A server of its own for one test: a fresh folder, free ports, a clock that only the test moves.</summary>
internal sealed class TestServer : IAsyncDisposable
{
    public static readonly string Assets = Path.Combine(Root(), "assets");

    readonly string folder;
    readonly bool ownsFolder;

    TestServer(string folder, bool ownsFolder, DateTimeOffset now)
    {
        Time = new(now);
        this.folder = folder;
        this.ownsFolder = ownsFolder;
    }

    public FakeTimeProvider Time { get; }

    public GameServer Game { get; private set; } = null!;

    public string Folder => folder;

    /// <summary>What the server has logged.</summary>
    public List<string> Log { get; } = [];

    public static Task<TestServer> Start(Dictionary<string, string>? settings = null, string? folder = null, params Func<Services, Feature>[] features) =>
        Open(new(folder ?? NewFolder(), folder is null, new(2026, 3, 2, 10, 0, 0, TimeSpan.Zero)), settings, features);

    /// <summary>Starts another server, at a later time, on the files that this one would leave if it were killed now.</summary>
    public Task<TestServer> Successor(DateTimeOffset now, Dictionary<string, string>? settings = null) => Open(new(CopyFiles(), true, now), settings, []);

    /// <summary>Copies the database and the certificate, as they are once the server is at rest, into a new folder.</summary>
    public string CopyFiles()
    {
        Rest();
        var copy = NewFolder();
        foreach (var file in Directory.GetFiles(folder))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        return copy;
    }

    /// <summary>An app on a device of its own.</summary>
    public TestApp App(string? device = null) => new(Game.Addresses.Bases, Time, device ?? Guid.NewGuid().ToString("N"));

    /// <summary>An app whose guest has signed in.</summary>
    public async Task<TestApp> SignIn(string? device = null)
    {
        var app = App(device);
        await app.SignIn();
        return app;
    }

    /// <summary>An app on a device of its own, signed in with an account that lasts.</summary>
    public async Task<TestApp> SignInMember(string account = "google-1", string? device = null)
    {
        var app = App(device);
        app.User = (await app.Post<ResponseModelOfOauthResponseModel>(RequestPaths.LoginOauthUrl, ("userType", 107), ("account", account), ("accessKey", TestProof.Of(account)))).data!;
        return app;
    }

    /// <summary>The connection of a signed-in app to a room.</summary>
    public Task<TestSocket> Enter(RoomId room, TestApp app) => TestSocket.Connect(Game.Addresses.Rooms[room], Game.RootCertificate, app);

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

    static async Task<TestServer> Open(TestServer server, Dictionary<string, string>? settings, Func<Services, Feature>[] features)
    {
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

    static string NewFolder() => Directory.CreateTempSubdirectory("brenlo-server-").FullName;

    void Rest() => Assert.True(Game.WaitUntilDone(TimeSpan.FromSeconds(10)), "The server never came to rest.");

    void Clean()
    {
        if (ownsFolder)
            Directory.Delete(folder, true);
    }

    static string Root()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Brenlo.slnx")))
            folder = folder.Parent ?? throw new DirectoryNotFoundException("Brenlo.slnx stands in no folder above the tests.");
        return folder.FullName;
    }
}
