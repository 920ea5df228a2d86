using System.Diagnostics;
using Corvane;
using Qel.Protocol;
using Qel.Protocol.Http;
using Server.Tests.Rooms;

namespace Server.Tests;

/// <summary>A server in a process of its own, to be killed without a warning.</summary>
internal sealed class Victim(string folder) : IDisposable
{
    readonly Process process = Process.Start(new ProcessStartInfo("dotnet", [typeof(Victim).Assembly.Location, folder]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;

    /// <summary>What runs in the other process, for no longer than the test does.</summary>
    public static async Task Main(string[] args)
    {
        await using var server = await GameServer.Start(new()
        {
            Data = args[0],
            Assets = TestServer.Assets,
            UseFreePorts = true,
            Log = Console.Error.WriteLine,
            Features = [static services => new Game(services), static services => new Table(services, bots: 5, seconds: 0.2)],
        });
        Console.WriteLine(SerializeManager.SerializeObject(new Doors(server.Addresses.Bases[HostRole.Trading], server.Addresses.Rooms[RoomId.SicBo], server.RootCertificate)));
        await Console.In.ReadToEndAsync();
    }

    /// <summary>Waits until it answers.</summary>
    public async Task<Doors> Started() =>
        SerializeManager.DeserializeObject<Doors>(await process.StandardOutput.ReadLineAsync()) ?? throw new InvalidOperationException("The server did not start.");

    /// <summary>Asks the process to end, as the system does; false when it stays.</summary>
    public bool Terminate()
    {
        using var signal = Process.Start("sh", ["-c", $"kill -TERM {process.Id}"]);
        return process.WaitForExit(TimeSpan.FromSeconds(20));
    }

    /// <summary>Kills it.</summary>
    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }

    /// <summary>Where it is reached in this life.</summary>
    public sealed record Doors(string Trading, SocketHost Room, string RootCertificate);

    /// <summary>Something to bet on and something to claim, each in several steps that belong together.</summary>
    sealed class Game(Services services) : Feature
    {
        public override IReadOnlyList<string> Tables => ["create table plays (id integer primary key, uid integer not null)"];

        public override void Open(Api api)
        {
            api.Post(RequestPaths.GetSlotMachineAwardUrl, request =>
            {
                request.Player.Pay(Amount.Coins(request.Long("coin")), "bet");
                Thread.Sleep(1); // So that death mostly comes between two steps.
                services.Database.Run($"insert into plays (uid) values ({request.Player.Uid})");
                request.Player.Receive(Amount.Coins(request.Long("coin") * 2), "win");
                return new SlotsRequestResponse { memberInfo = request.Player.Balances() };
            });
            api.Get(RequestPaths.MissionReceive_DoubleUrl, request => request.Player.Balances(request.Player.Once($"task/{request.Long("recordId")}", () =>
            {
                var prize = request.Player.Receive(Amount.Coins(500), "task");
                Thread.Sleep(1);
                return prize;
            })));
        }
    }
}
