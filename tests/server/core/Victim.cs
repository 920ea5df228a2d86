using System.Diagnostics;
using Corvane;
using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Tests;

/// <summary>A server in a process of its own, to be killed without a warning.</summary>
internal sealed class Victim(Process process, Dictionary<HostRole, string> bases) : IDisposable
{
    /// <summary>Starts on a data folder and waits until it answers.</summary>
    public static async Task<Victim> Start(string folder)
    {
        var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(Victim).Assembly.Location, folder]) { RedirectStandardOutput = true })!;
        var line = await process.StandardOutput.ReadLineAsync();
        return new Victim(process, SerializeManager.DeserializeObject<Dictionary<HostRole, string>>(line) ?? throw new InvalidOperationException("The server did not start."));
    }

    /// <summary>What runs in the other process.</summary>
    public static async Task Main(string[] args)
    {
        await using var server = await GameServer.Start(new()
        {
            Data = args[0],
            Assets = TestServer.Assets,
            UseFreePorts = true,
            Log = Console.Error.WriteLine,
            Features = [static services => new Game(services)],
        });
        Console.WriteLine(SerializeManager.SerializeObject(server.Addresses.Bases));
        await Task.Delay(Timeout.Infinite);
    }

    public TestApp App(string device) => new(bases, TimeProvider.System, device);

    public void Kill()
    {
        process.Kill();
        process.WaitForExit();
    }

    public void Dispose()
    {
        if (!process.HasExited)
            Kill();
        process.Dispose();
    }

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
            api.Get(RequestPaths.MissionReceive_DoubleUrl, request =>
            {
                var task = request.Long("recordId");
                return request.Player.Balances(request.Player.Once($"task/{task}", () => request.Player.Receive(Amount.Coins(500), $"task {task}")));
            });
        }
    }
}
