using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Qel.Protocol;
using Qel.Protocol.Http;
using Qel.Protocol.Sockets;
using Server.Tests.Rooms;

namespace Server.Tests;

/// <summary>Requests as a stranger would send them. Each is refused with its code, and the server goes on.</summary>
public class HostileTests
{
    static readonly RequestPath Pay = RequestPaths.GetSlotMachineAwardUrl;

    [Fact]
    public async Task Altered_late_and_foreign_requests_are_refused()
    {
        await using var server = await TestServer.Start(new() { ["http:largestBodyMegabytes"] = "1" }, features: services => new Purse(services));
        var (app, thief) = (await server.SignIn(), server.App());
        async Task Refuses(HttpStatusCode status, long code, HttpRequestMessage request)
        {
            var refusal = await TestApp.Refused(request);
            Assert.Equal((status, code), (refusal.Status, refusal.Error.code));
            Assert.False(string.IsNullOrEmpty(refusal.Error.message), "The player would read nothing.");
        }

        var altered = app.MakeGet(RequestPaths.GetAdvertUrl, ("location", 1));
        altered.RequestUri = new Uri(altered.RequestUri!.ToString().Replace("location=1", "location=2"));
        await Refuses(HttpStatusCode.Forbidden, 403, altered);
        var bill = app.MakePost(Pay, ("coin", 1));
        bill.Content = new StringContent((await bill.Content!.ReadAsStringAsync()).Replace("coin=1", "coin=2"), Encoding.UTF8, "application/x-www-form-urlencoded");
        await Refuses(HttpStatusCode.Forbidden, 403, bill);

        var kept = app.MakeGet(RequestPaths.GetCommonIndexUrl);
        server.Time.Advance(TimeSpan.FromMinutes(6));
        await Refuses(HttpStatusCode.Forbidden, 410, kept);

        await Refuses(HttpStatusCode.Unauthorized, 401, thief.MakeGet(RequestPaths.GetCommonIndexUrl));
        thief.User.token = app.User.token;
        await Refuses(HttpStatusCode.Unauthorized, 401, thief.MakeGet(RequestPaths.GetCommonIndexUrl));

        await Refuses(HttpStatusCode.BadRequest, 400, app.MakePost(Pay, ("coin", -5)));
        await Refuses(HttpStatusCode.BadRequest, 400, app.MakePost(Pay, ("coin", 1_000_000)));
        var heavy = app.MakePost(Pay, ("coin", new string('1', 1_100_000)));
        heavy.Headers.ExpectContinue = true;
        await Refuses(HttpStatusCode.RequestEntityTooLarge, 413, heavy);
        var lost = app.MakeGet(RequestPaths.GetCommonIndexUrl);
        lost.RequestUri = new Uri(lost.RequestUri!.ToString().Replace(server.Game.Addresses.Bases[HostRole.Trading], server.Game.Addresses.Bases[HostRole.Payment]));
        await Refuses(HttpStatusCode.NotFound, 404, lost);

        Assert.Equal(10000, (await app.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!.coin);
    }

    [Fact]
    public async Task A_copied_request_changes_nothing_a_second_time()
    {
        await using var server = await TestServer.Start(features: services => new Purse(services));
        var app = await server.SignIn();
        var (bill, gift) = (app.MakePost(Pay, ("coin", 100)), app.MakeGet(RequestPaths.UserTurnDrawUrl, ("type", 1)));
        var (billAgain, giftAgain) = (await Copy(bill), await Copy(gift));

        await TestApp.Send(bill);
        var first = await (await TestApp.Send(gift)).Content.ReadAsStringAsync();

        Assert.Equal(409, (await TestApp.Refused(billAgain)).Error.code);
        Assert.Equal(first, await (await TestApp.Send(giftAgain)).Content.ReadAsStringAsync());
        Assert.Equal(10000 - 100 + 7, (await app.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!.coin);
    }

    [Fact]
    public async Task What_is_not_built_yet_is_answered_with_nothing()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();

        var reply = await TestApp.Send(app.MakeGet(RequestPaths.GetSuperPickIssue, ("issue", 0)));
        using var socket = await server.Enter(RoomId.Nba, app);

        Assert.Equal((HttpStatusCode.OK, ""), (reply.StatusCode, await reply.Content.ReadAsStringAsync()));
        Assert.Equal(404, (await socket.Ask(100)).RetCode);
        Assert.Equal(200, (await socket.Ask(107)).RetCode);
    }

    [Fact]
    public async Task Nonsense_closes_a_connection_and_disturbs_nobody_else()
    {
        await using var server = await TestServer.Start(features: services => new CoinToss.Table(services));
        var app = await server.SignIn();
        using var player = await server.Enter(RoomId.SicBo, app);
        var random = new Random(1);
        var noise = new byte[3000];

        foreach (var port in new[] { new Uri(server.Game.Addresses.Files).Port, server.Game.Addresses.Rooms[RoomId.SicBo].port })
        {
            random.NextBytes(noise);
            using var raw = new TcpClient("127.0.0.1", port);
            var stream = raw.GetStream();
            await stream.WriteAsync(noise);
            await stream.CopyToAsync(Stream.Null).ContinueWith(static _ => { });
        }

        var tooLong = FrameWriter.Write("{}");
        BinaryPrimitives.WriteInt32LittleEndian(tooLong.AsSpan(4), int.MaxValue);
        var broken = FrameWriter.Write(new string('x', 2000));
        random.NextBytes(broken.AsSpan(FrameWriter.HeaderLength));
        foreach (var frame in new[] { noise, tooLong, broken, FrameWriter.Write("nonsense"), FrameWriter.Write("[1]") })
        {
            using var socket = await server.Enter(RoomId.SicBo, app);
            await socket.Send(frame);
            Assert.Equal(400, (await socket.Next())!.Value.RetCode);
            Assert.Null(await socket.Next());
        }

        Assert.Equal(401, (await player.Ask(100, uid: app.User.uid + 1)).RetCode);
        Assert.Equal(401, (await player.Ask(100, token: "made up")).RetCode);
        Assert.Equal(200, (await player.Ask(100)).RetCode);
    }

    static async Task<HttpRequestMessage> Copy(HttpRequestMessage request)
    {
        var copy = new HttpRequestMessage(request.Method, request.RequestUri);
        foreach (var header in request.Headers)
            copy.Headers.TryAddWithoutValidation(header.Key, header.Value);
        if (request.Content is { } content)
            copy.Content = new StringContent(await content.ReadAsStringAsync(), Encoding.UTF8, "application/x-www-form-urlencoded");
        return copy;
    }

    /// <summary>Takes what it is told and gives seven coins to whoever asks.</summary>
    sealed class Purse(Services services) : Feature
    {
        public override void Open(Api api)
        {
            api.Post(Pay, request =>
            {
                request.Player.Pay(Amount.Coins(request.Long("coin")), "paid");
                return new SlotsRequestResponse { memberInfo = request.Player.Balances() };
            });
            api.Get(RequestPaths.UserTurnDrawUrl, request => request.Player.Balances(request.Player.Receive(Amount.Coins(7), services.Clock.Now.ToString())));
        }
    }
}
