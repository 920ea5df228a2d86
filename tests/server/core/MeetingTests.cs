namespace Server.Tests;

/// <summary>Where features meet without knowing each other.</summary>
public class MeetingTests
{
    [Fact]
    public async Task A_spin_is_heard_of_with_stake_and_win_and_a_refused_one_is_not()
    {
        var heard = new List<Deed>();
        await using var server = await TestServer.Start(new() { ["account:startCoins"] = "100" }, features: _ => new Opening(api =>
        {
            api.On<Played>((_, deed) => heard.Add(deed));
            api.On<Settled>((_, deed) => heard.Add(deed));
        }));
        var app = await server.SignIn();
        server.Game.Controls.Run("spin", "123", "444", "567");

        await TestApp.Refused(app.MakePost(RequestPaths.GetSlotMachineAwardUrl, ("coin", 200)));
        await app.Post<ResponseEmpty>(RequestPaths.GetSlotMachineAwardUrl, ("coin", 100));

        Assert.Equal([new Played(GameId.Slot, 100), new Settled(GameId.Slot, 100, 250)], heard);
    }

    [Theory]
    [InlineData("path")]
    [InlineData("room")]
    [InlineData("control")]
    public async Task What_is_opened_twice_keeps_the_server_from_starting(string what)
    {
        Feature Claim(Services services) => new Opening(what switch
        {
            "path" => static api => api.Get(RequestPaths.LogoutOauthUrl, static _ => { }),
            "room" => api => api.Room(RoomId.Match, new Room(services)),
            _ => static api => api.Control("twin", "", static _ => { }),
        });

        await Assert.ThrowsAsync<ArgumentException>(() => TestServer.Start(null, null, Claim, Claim));
    }

    [Fact]
    public async Task Slow_work_is_done_once_while_others_are_answered_and_what_came_before_it_is_stored_once()
    {
        using var mayEnd = new ManualResetEventSlim();
        var begun = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        var runs = 0;
        await using var server = await TestServer.Start(features: _ => new Opening(api => api.Post(RequestPaths.SetUserNameUrl, request =>
        {
            request.Player.Pay(Amount.Coins(1), "before");
            request.Player.Receive(Amount.Coins(request.Aside("work", () =>
            {
                begun.SetResult();
                mayEnd.Wait();
                return 10 * ++runs;
            })), "after");
        })));
        var app = await server.SignIn();

        var slow = app.Post<ResponseEmpty>(RequestPaths.SetUserNameUrl);
        await begun.Task;
        var meanwhile = await app.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl).WaitAsync(TimeSpan.FromSeconds(20));
        mayEnd.Set();
        await slow;

        Assert.Equal((10000, 10009), (meanwhile.data!.coin, server.Game.Controls.CoinsOf(app.User.uid)));
    }

    private sealed class Opening(Action<Api> open) : Feature
    {
        public override void Open(Api api) => open(api);
    }
}
