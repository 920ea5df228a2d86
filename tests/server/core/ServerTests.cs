using System.Net;
using System.Net.Sockets;
using Corvane;

namespace Server.Tests;

public class ServerTests
{
    [Fact]
    public async Task Controls_change_the_world_by_name()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        var controls = server.Game.Controls;

        controls.Run("coins", "500");
        controls.Run("fail", "/Account/MyWallet", "503");
        controls.Run("slow", "/Common/Index", "3");

        Assert.Equal(10500, (await app.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!.coin);
        Assert.Equal(HttpStatusCode.ServiceUnavailable, (await TestApp.Refused(app.MakeGet(RequestPaths.GetMyWalletUrl))).Status);
        await app.Get<ResponseModelOfWalletResponse>(RequestPaths.GetMyWalletUrl);
        var began = server.Time.GetUtcNow();
        for (var slow = app.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl); !slow.IsCompleted; await Task.Delay(1))
            server.Pass(TimeSpan.FromSeconds(0.1));
        Assert.InRange(server.Time.GetUtcNow() - began, TimeSpan.FromSeconds(3), TimeSpan.MaxValue);
        Assert.Contains("coins", Assert.Throws<ArgumentException>(() => controls.Run("cions", "5")).Message);
        Assert.Throws<ArgumentException>(() => controls.Run("coins", "many"));
        Assert.Throws<ArgumentException>(() => controls.Run("slow", "/Common", "3"));
    }

    [Fact]
    public async Task Balances_are_always_complete()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        foreach (var kind in new[] { BusiType.Diamond, BusiType.Dollar, BusiType.Coupon, BusiType.Voucher, BusiType.TreasureFree })
            server.Game.Controls.Give(new Amount(kind, 5));

        using var socket = await server.Enter(RoomId.Match, app);
        var balances = SerializeManager.DeserializeObject<AccountMemberInfo>((await socket.Ask(107)).RetData)!;

        Assert.Equal((10000, 5, 1.05, 5, 5), (balances.coin, balances.diamond, balances.money, balances.coupon, balances.freeCount));
        Assert.Equal((5, 0.5), balances.vouchers!.Select(voucher => (voucher.Quantity, voucher.ExchangeCash)).Single());
    }

    [Fact]
    public async Task A_refusal_undoes_all_but_what_it_keeps()
    {
        await using var server = await TestServer.Start(features: services => new Lock(services));
        var app = server.App();

        foreach (var expected in new[] { "1", "2" })
        {
            server.Time.Advance(TimeSpan.FromSeconds(1));
            Assert.Equal(expected, (await TestApp.Refused(app.MakePost(RequestPaths.CheckCodeUrl))).Error.message);
            await TestApp.Refused(app.MakePost(RequestPaths.FindPwdUrl));
        }
    }

    [Fact]
    public async Task A_full_disk_costs_the_player_nothing_and_he_reads_why_he_cannot_play()
    {
        Database database = null!;
        await using var server = await TestServer.Start(features: services =>
        {
            database = services.Database;
            return new Lock(services);
        });
        var app = await server.SignIn();
        long Coins() => database.One<long>($"select amount from balances where kind = {BusiType.Coin}");
        HttpRequestMessage Spin() => app.MakePost(RequestPaths.GetSlotMachineAwardUrl, ("coin", 200));

        // It takes no page more than it has; a few spins find room in those.
        database.Run($"pragma max_page_count = 1");
        var before = Coins();
        while ((await TestApp.Send(Spin())).IsSuccessStatusCode)
            before = Coins();
        Assert.Equal("The disk is full. Please free some space and try again.", (await TestApp.Refused(Spin())).Error.message);
        Assert.Equal(before, Coins());

        database.Run($"pragma max_page_count = 100000");
        Assert.True((await TestApp.Send(Spin())).IsSuccessStatusCode);
    }

    [Fact]
    public async Task A_folder_has_one_server_and_its_own_settings()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
        await File.WriteAllTextAsync(Path.Combine(folder, "settings.jsonc"),
            """{ "account": { "startCoins": 77 }, "withdraw": { "voucherDays": 30 } } // generous, and from an earlier version""");
        await using (var server = await TestServer.Start(folder: folder))
        {
            Assert.Equal(77, (await server.SignIn()).User.coin);
            await Assert.ThrowsAsync<IOException>(() => TestServer.Start(folder: folder));
            if (!OperatingSystem.IsWindows())
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "server.pfx")));
        }
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData("\"startCoin\": 77")]
    [InlineData("\"startCoins\": \"many\"")]
    [InlineData("startCoins: 77")]
    [InlineData("\"startCoins\": 77 77")]
    [InlineData("\"stakes\": \"many\"", "slots")]
    public async Task A_setting_that_makes_no_sense_is_named_by_its_line(string setting, string section = "account")
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
        var file = Path.Combine(folder, "settings.jsonc");
        await File.WriteAllTextAsync(file, $"{{\n  \"{section}\": {{\n    {setting}\n  }}\n}}");
        var fault = await Assert.ThrowsAsync<InvalidDataException>(() => TestServer.Start(folder: folder));
        Assert.StartsWith($"Line 3 of {file} ", fault.Message);
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData("root.pem")]
    [InlineData("server.pfx")]
    public async Task A_damaged_certificate_is_made_anew(string file)
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
        await (await TestServer.Start(folder: folder)).DisposeAsync();
        var whole = File.ReadAllBytes(Path.Combine(folder, file));
        File.WriteAllBytes(Path.Combine(folder, file), whole[..(whole.Length / 2)]);

        await using (var server = await TestServer.Start(folder: folder))
            (await server.Enter(RoomId.Match, await server.SignIn())).Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Steps_of_the_database_are_only_added()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
        const string first = "create table pets (name text)", second = "alter table pets add column age integer";
        Migrate(first);
        Migrate("create  table pets\n    (name text)", second);

        const string More = "alter table pets add column size integer";
        string[][] otherSteps = [["create table pets (name text not null)", second], [first], [first, More, second]];
        foreach (var steps in otherSteps)
            Assert.Contains("\"Pets\"", Assert.Throws<InvalidDataException>(() => Migrate(steps)).Message);

        // A file of before has no checksums, and gets them at its next start.
        using (var database = new Database(Path.Combine(folder, "server.db")))
            database.Run($"delete from checksums");
        Migrate(first, second);
        Assert.Throws<InvalidDataException>(() => Migrate(first, "alter table pets add column age text"));
        Directory.Delete(folder, true);

        void Migrate(params string[] steps)
        {
            using var database = new Database(Path.Combine(folder, "server.db"));
            database.Migrate("Pets", steps);
            database.Run($"insert into pets (name) values ('Rex')");
        }
    }

    [Fact]
    public async Task A_port_that_somebody_else_has_is_told_as_such_also_while_somebody_asks()
    {
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        var port = ((IPEndPoint)free.LocalEndpoint).Port;
        free.Stop();
        var folder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
        var settings = Enum.GetValues<HostRole>().ToDictionary(static role => $"ports:servers:{role}", static _ => "0");
        settings[$"ports:servers:{HostRole.Trading}"] = $"{port}";
        settings["ports:rooms:match"] = $"{((IPEndPoint)other.LocalEndpoint).Port}";

        var start = GameServer.Start(new() { Data = folder, Assets = TestServer.Assets, Settings = settings });
        var asking = Task.Run(async () =>
        {
            while (!start.IsCompleted)
                await TestApp.Knock(port);
        });

        await Assert.ThrowsAsync<IOException>(() => start.WaitAsync(TimeSpan.FromSeconds(20)));
        await asking;
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_seed_in_the_settings_gives_every_run_the_same_luck()
    {
        Assert.Equal(Luck("7"), Luck("7"));
        Assert.NotEqual(Luck("null"), Luck("null"));

        static long Luck(string seed)
        {
            var folder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
            long luck;
            using (var services = new Services(new() { Data = folder, Assets = TestServer.Assets, Settings = { ["luck:seed"] = seed } }))
                luck = services.Random("dice").NextInt64();
            Directory.Delete(folder, true);
            return luck;
        }
    }

    [Fact]
    public void The_app_knows_the_ports_that_the_server_has_unless_told_otherwise()
    {
        var ports = TestServer.Defaults<PortsSettings>();

        Assert.All(ports.Servers, server => Assert.Equal(ServerDefaults.Port(server.Key), server.Value));
    }

    [Fact]
    public async Task A_feature_that_answers_with_the_wrong_record_does_not_start() =>
        await Assert.ThrowsAsync<ArgumentException>(() => TestServer.Start(features: _ => new Wrong()));

    /// <summary>Counts tries, and remembers only those at one of its two doors.</summary>
    private sealed class Lock(Services services) : Feature
    {
        public override IReadOnlyList<string> Tables => ["create table tries (id integer primary key)"];

        public override void Open(Api api)
        {
            api.Post(RequestPaths.CheckCodeUrl, _ => throw new Refusal($"{Try()}") { Keeps = true });
            api.Post(RequestPaths.FindPwdUrl, _ => throw new Refusal($"{Try()}"));
        }

        private long Try()
        {
            services.Database.Run($"insert into tries default values");
            return services.Database.One<long>($"select count(*) from tries");
        }
    }

    private sealed class Wrong : Feature
    {
        public override void Open(Api api) => api.Get(RequestPaths.GetMyWalletUrl, _ => new CommonTime());
    }
}
