using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Qel.Protocol.Sockets;
using Server.Tests.Rooms;

namespace Server.Tests;

/// <summary>Requests as a stranger would send them. Each is refused with its code, and the server goes on.</summary>
public class HostileTests
{
    private static readonly RequestPath Pay = RequestPaths.GetSlotMachineAwardUrl;

    [Fact]
    public async Task Altered_late_and_foreign_requests_are_refused()
    {
        await using var server = await TestServer.Start(
            new() { ["http:largestBodyMegabytes"] = "1" }, features: services => new Purse(services));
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
        var dearer = (await bill.Content!.ReadAsStringAsync()).Replace("coin=1", "coin=2");
        bill.Content = new StringContent(dearer, Encoding.UTF8, "application/x-www-form-urlencoded");
        await Refuses(HttpStatusCode.Forbidden, 403, bill);

        var kept = app.MakeGet(RequestPaths.GetCommonIndexUrl);
        server.Time.Advance(TimeSpan.FromMinutes(6));
        await Refuses(HttpStatusCode.Forbidden, 410, kept);

        await Refuses(HttpStatusCode.Unauthorized, 401, thief.MakeGet(RequestPaths.GetCommonIndexUrl));
        thief.User.token = app.User.token;
        await Refuses(HttpStatusCode.Unauthorized, 401, thief.MakeGet(RequestPaths.GetCommonIndexUrl));

        await Refuses(HttpStatusCode.BadRequest, 400, app.MakePost(Pay, ("coin", -5)));
        await Refuses(HttpStatusCode.BadRequest, 400, app.MakePost(Pay, ("coin", 1_000_000)));
        var endless = server.App(new string('d', 100_000));
        await Refuses(HttpStatusCode.BadRequest, 400, endless.MakePost(RequestPaths.LoginOauthUrl, ("userType", 999)));
        var heavy = app.MakePost(Pay, ("coin", new string('1', 1_100_000)));
        heavy.Headers.ExpectContinue = true;
        await Refuses(HttpStatusCode.RequestEntityTooLarge, 413, heavy);
        var lost = app.MakeGet(RequestPaths.GetCommonIndexUrl);
        var bases = server.Game.Addresses.Bases;
        lost.RequestUri = new Uri(lost.RequestUri!.ToString().Replace(bases[HostRole.Trading], bases[HostRole.Payment]));
        await Refuses(HttpStatusCode.NotFound, 404, lost);

        Assert.Equal(10000, (await app.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!.coin);
    }

    [Fact]
    public async Task A_copied_request_changes_nothing_a_second_time()
    {
        await using var server = await TestServer.Start(features: services => new Purse(services));
        var app = await server.SignIn();
        var bill = app.MakePost(Pay, ("coin", 100));
        var gift = app.MakeGet(RequestPaths.UserTurnDrawUrl, ("type", 1));
        var tooDear = app.MakePost(Pay, ("coin", 20000));
        var login = app.MakePost(RequestPaths.LoginOauthUrl, ("userType", 999), ("account", app.User.uid));
        HttpRequestMessage[] copies =
            [await TestApp.Copy(bill), await TestApp.Copy(gift), await TestApp.Copy(tooDear), await TestApp.Copy(login)];
        copies[^1].Headers.Authorization = null; // Headers are not signed.
        var twin = await TestApp.Copy(gift);

        await TestApp.Send(bill);
        await TestApp.Send(login);
        await TestApp.Refused(tooDear);
        var given = await (await TestApp.Send(gift)).Content.ReadAsStringAsync();
        Assert.Equal(given, await (await TestApp.Send(twin)).Content.ReadAsStringAsync());
        server.Game.Controls.GiveCoins(20000);
        server.Time.Advance(TimeSpan.FromSeconds(10));

        foreach (var copy in copies)
            Assert.Equal(409, (await TestApp.Refused(copy)).Error.code);
        Assert.Equal(30000 - 100 + 7, (await app.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!.coin);
    }

    [Fact]
    public async Task An_order_that_comes_again_gets_its_first_answer_which_is_kept_for_a_week()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        async Task<string> Spin(string order)
        {
            var reply = await TestApp.Send(app.MakePost(Pay, ("coin", 100), ("order", order)));
            return await reply.Content.ReadAsStringAsync();
        }
        long Answers()
        {
            using var books = new Books(server.Folder);
            return books.Count("done where task like 'order/%'");
        }

        var first = await Spin("1");
        server.Time.Advance(TimeSpan.FromDays(6));
        Assert.Equal(first, await Spin("1"));
        Assert.NotEqual(first, await Spin("2"));
        Assert.Equal(2, Answers());
        server.Time.Advance(TimeSpan.FromDays(2));
        await Spin("3");
        Assert.Equal(2, Answers());
    }

    /// <summary>Whoever takes the app apart can sign. This goes through every path that is built, also those of later features.</summary>
    [Fact]
    public async Task No_value_in_any_field_of_any_request_makes_the_server_stumble()
    {
        object[] values =
        [
            "", 0, 1, 2, -1, 100, 108, int.MaxValue, long.MaxValue, "1e400", "0.5", "null", "[]", "{0}",
            "a@b.c", "15550100199", "' or 1=1 --", "../../server.db", "\0\n😀", new string('9', 300),
        ];
        await using var server = await TestServer.Start(new() { ["login:passwordRounds"] = "1" });
        var random = new Random(1);
        var stumbles = new List<string>();

        var built = RequestPaths.All.Where(static path => path.Role is not null);
        foreach (var (path, form) in built.SelectMany(static path => path.Requests.Select(form => (path, form))))
        {
            var app = await server.SignInMember($"stranger-{random.Next()}");
            // First the same value in all fields, then a mixture.
            for (var turn = 0; turn < (form.Fields.Count == 0 ? 1 : 2 * values.Length); turn++)
            {
                var fields = form.Fields.Select(name => (name, values[turn < values.Length ? turn : random.Next(values.Length)])).ToArray();
                var reply = await TestApp.Send(form.Method == HttpMethod.Get ? app.MakeGet(path, fields) : app.MakePost(path, fields));
                if (reply.StatusCode >= HttpStatusCode.InternalServerError)
                    stumbles.Add($"{string.Join(' ', fields)} {server.Log[^1]}");
                if (reply is { IsSuccessStatusCode: true, Content.Headers.ContentLength: 0 })
                    break;
            }
        }

        Assert.True(stumbles.Count == 0, string.Join("\n\n", stumbles));
        Assert.Empty(server.Log);
    }

    [Theory]
    [InlineData("GET /v1/Config HTTP/1.1", "", 403)]
    [InlineData("GET /v1/Config?s&s=&=%ff%&t HTTP/1.1", "", 403)]
    [InlineData("DELETE /v1/Config HTTP/1.1", "", 404)]
    [InlineData("DELETE /v1/Config HTTP/1.1\nOrigin: null", "", 403)]
    [InlineData("DELETE /v1/Config HTTP/1.1\nSec-Fetch-Site: cross-site", "", 403)]
    [InlineData("GET /items/Energy.svg HTTP/1.1\nOrigin: http://web.page", "", 200)]
    [InlineData("GET /items/Energy.svg HTTP/1.1", "", 400, "web.page")]
    [InlineData("GET /uploads/../../server.db HTTP/1.1", "", 404)]
    [InlineData("GET /uploads/..%2f..%2fserver.pfx HTTP/1.1", "", 404)]
    [InlineData("GET //etc/passwd HTTP/1.1", "", 404)]
    [InlineData("GET /items/Energy.svg HTTP/1.1\nRange: bytes=99999999-", "", 416)]
    [InlineData("POST /v1/Oauth HTTP/1.1\nContent-Length: 2", "{}", 400)]
    [InlineData("POST /v1/Oauth HTTP/1.1\nContent-Type: application/x-www-form-urlencoded\nContent-Length: 99999999999", "a", 413)]
    [InlineData("POST /v1/Oauth HTTP/1.1\nContent-Type: application/x-www-form-urlencoded\nTransfer-Encoding: chunked", "zz\r\n", 400)]
    [InlineData("POST /v1/Oauth HTTP/1.1\nContent-Type: application/x-www-form-urlencoded; charset=utf-7\nContent-Length: 3", "a=b", 400)]
    [InlineData("POST /v1/Oauth HTTP/1.1\nContent-Type: multipart/form-data; boundary=x\nContent-Length: 9", "--x\r\n\r\nab", 400)]
    public async Task What_no_app_would_send_has_its_status(string head, string body, int status, string host = "localhost")
    {
        await using var server = await TestServer.Start();
        var role = head.Contains("Config") ? HostRole.Configuration : HostRole.Trading;
        using var raw = new TcpClient("127.0.0.1", new Uri(server.Game.Addresses.Bases[role]).Port);

        await raw.GetStream().WriteAsync(Encoding.UTF8.GetBytes($"{head}\nHost: {host}\n\n".Replace("\n", "\r\n") + body));

        Assert.StartsWith($"HTTP/1.1 {status}", await new StreamReader(raw.GetStream()).ReadLineAsync());
        Assert.Empty(server.Log);
    }

    [Fact]
    public async Task A_seat_ends_with_its_token_and_a_stranger_keeps_no_line()
    {
        await using var server = await TestServer.Start(features: services => new Table(services, bots: 5));
        var app = await server.SignIn();
        using var socket = await server.Enter(RoomId.SicBo, app);
        await socket.Ask(100);
        await TestApp.Send(app.MakeGet(RequestPaths.LogoutOauthUrl));

        Assert.Equal(401, (await socket.Ask(10)).RetCode);
        for (var seconds = 0; seconds < 50; seconds += 10)
        {
            server.Pass(TimeSpan.FromSeconds(10));
            Assert.Empty(await socket.Received());
        }
        server.Pass(TimeSpan.FromSeconds(20));
        await Assert.ThrowsAsync<IOException>(() => socket.Ask(10));
    }

    [Fact]
    public async Task A_command_that_a_room_does_not_know_is_refused_and_the_line_stays()
    {
        await using var server = await TestServer.Start();
        using var socket = await server.Enter(RoomId.Nba, await server.SignIn());

        Assert.Equal(404, (await socket.Ask(9876)).RetCode);
        Assert.Equal(200, (await socket.Ask(107)).RetCode);
    }

    [Fact]
    public async Task Nonsense_closes_a_connection_and_disturbs_nobody_else()
    {
        await using var server = await TestServer.Start(features: services => new Table(services));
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
        var bomb = """{"cmd":107}""" + new string(' ', 10_000_000);
        string[] texts =
        [
            "nonsense", "[1]", """{"cmd":100,"data":[]}""", """{"cmd":1,"cmd":2}""", """{"cmd":101,"data":{"issue":"\ud800"}}""",
            new('[', 100_000), bomb,
        ];
        foreach (var frame in texts.Select(FrameWriter.Write).Concat([noise, tooLong, broken]))
        {
            using var socket = await server.Enter(RoomId.SicBo, app);
            await socket.Send(frame);
            Assert.Equal(400, (await socket.Next())!.Value.RetCode);
            Assert.Null(await socket.Next());
        }

        Assert.Equal(401, (await player.Ask(100, uid: app.User.uid + 1)).RetCode);
        Assert.Equal(401, (await player.Ask(100, token: "made up")).RetCode);
        Assert.Equal(401, (await player.Ask(100, token: (await server.SignIn()).User.token!.tokenValue)).RetCode);
        Assert.Equal(200, (await player.Ask(100)).RetCode);
        Assert.Empty(server.Log);
    }

    /// <summary>Takes what it is told and gives seven coins to whoever asks.</summary>
    private sealed class Purse(Services services) : Feature
    {
        public override void Open(Api api)
        {
            api.Post(Pay, request =>
            {
                request.Player.Pay(Amount.Coins(request.Long("coin")), "paid");
                return new SlotsRequestResponse { memberInfo = request.Player.Balances() };
            });
            api.Get(RequestPaths.UserTurnDrawUrl, request =>
            {
                var prize = request.Player.Receive(Amount.Coins(7), services.Clock.Now.ToString());
                return request.Player.Balances(prize);
            });
        }
    }
}
