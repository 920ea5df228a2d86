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

    TestServer(string folder, bool ownsFolder)
    {
        this.folder = folder;
        this.ownsFolder = ownsFolder;
    }

    public FakeTimeProvider Time { get; } = new(new DateTimeOffset(2026, 3, 2, 10, 0, 0, TimeSpan.Zero));

    public GameServer Game { get; private set; } = null!;

    /// <summary>What the server has logged.</summary>
    public string Folder => folder;

    public List<string> Log { get; } = [];

    public static async Task<TestServer> Start(Dictionary<string, string>? settings = null, string? folder = null, params Func<Services, Feature>[] features)
    {
        var server = new TestServer(folder ?? Directory.CreateTempSubdirectory("brenlo-server-").FullName, folder is null);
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
    public async Task<TestApp> SignInMember(string account = "google-1")
    {
        var app = App();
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
            Assert.True(Game.WaitUntilDone(TimeSpan.FromSeconds(10)), "The server never came to rest.");
        }
    }

    public async ValueTask DisposeAsync()
    {
        await Game.DisposeAsync();
        Clean();
    }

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
