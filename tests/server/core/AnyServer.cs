using Microsoft.Extensions.Time.Testing;

namespace Server.Tests;

/// <summary>A server on a clock that only the test moves, in this process or in another.</summary>
internal abstract class AnyServer
{
    public FakeTimeProvider Time { get; } = new(new DateTimeOffset(2026, 3, 2, 10, 0, 0, TimeSpan.Zero));

    protected abstract IReadOnlyDictionary<HostRole, string> Bases { get; }

    protected abstract IReadOnlyDictionary<RoomId, SocketHost> Rooms { get; }

    protected abstract string RootCertificate { get; }

    /// <summary>Runs a control.</summary>
    public abstract void Run(params string[] words);

    /// <summary>Waits until it has done all that was asked and all that is due.</summary>
    public abstract void Rest();

    /// <summary>An app on a device of its own.</summary>
    public TestApp App(string? device = null) => new(Bases, Time, device ?? Guid.NewGuid().ToString("N"));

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
        var reply = await app.Post<ResponseModelOfOauthResponseModel>(RequestPaths.LoginOauthUrl,
            ("userType", 107), ("account", account), ("accessKey", TestProof.Of(account)));
        app.User = reply.data!;
        return app;
    }

    /// <summary>The connection of a signed-in app to a room.</summary>
    public Task<TestSocket> Enter(RoomId room, TestApp app) => TestSocket.Connect(Rooms[room], RootCertificate, app);
}
