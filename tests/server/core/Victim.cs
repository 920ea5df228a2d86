using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;
using Server.Tests.Rooms;
using Server.Tests.Whole;

namespace Server.Tests;

/// <summary>A server in a process of its own, to be killed without a warning.</summary>
internal sealed class Victim : IDisposable
{
    private readonly Process process;

    /// <param name="time">
    /// With a time it has all real games, and its clock stands there until it is told otherwise (<see cref="Puppet"/>).
    /// </param>
    public Victim(string folder, DateTimeOffset? time = null)
    {
        process = Process.Start(new ProcessStartInfo("dotnet", [typeof(Victim).Assembly.Location, folder, $"{time:O}"])
        {
            Environment = { ["DOTNET_TC_CallCounting"] = "0" }, // It never lives long enough for optimised code to pay.
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        process.ErrorDataReceived += (_, line) =>
        {
            if (line.Data is { } text)
                Log.Enqueue(text);
        };
        process.BeginErrorReadLine();
    }

    /// <summary>What it has logged; complete once it is killed.</summary>
    public ConcurrentQueue<string> Log { get; } = [];

    /// <summary>What runs in the other process, for no longer than the test does.</summary>
    public static async Task Main(string[] args)
    {
        var puppet = args[1].Length > 0 ? new Puppet(DateTimeOffset.Parse(args[1], null)) : null;
        await using var server = await GameServer.Start(new()
        {
            Data = args[0],
            Assets = TestServer.Assets,
            UseFreePorts = true,
            Log = Console.Error.WriteLine,
            Time = puppet?.Time ?? TimeProvider.System,
            Seed = 1,
            Features = puppet is null
                ? [static services => new Game(services), static services => new Table(services, bots: 5, seconds: 0.2)]
                : [static services => new Reaper(services)],
        });
        var doors = new Doors(server.Addresses.Bases, server.Addresses.Rooms, server.RootCertificate);
        Console.WriteLine(JsonSerializer.Serialize(doors, Doors.Json));
        while (await Console.In.ReadLineAsync() is { } line)
        {
            puppet?.Obey(server, line.Split(' '));
            Console.WriteLine();
        }
    }

    /// <summary>Waits until it answers.</summary>
    public async Task<Doors> Started()
    {
        var line = await process.StandardOutput.ReadLineAsync();
        return line is null
            ? throw new InvalidOperationException($"The server did not start: {string.Join('\n', Log)}")
            : JsonSerializer.Deserialize<Doors>(line, Doors.Json)!;
    }

    /// <summary>Gives it an order and waits until that is carried out; false when it has died.</summary>
    public bool Tell(params string[] words)
    {
        try
        {
            process.StandardInput.WriteLine(string.Join(' ', words));
            return process.StandardOutput.ReadLine() is not null;
        }
        catch (IOException)
        {
            return false;
        }
    }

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
    public sealed record Doors(
        IReadOnlyDictionary<HostRole, string> Bases, IReadOnlyDictionary<RoomId, SocketHost> Rooms, string RootCertificate)
    {
        public static readonly JsonSerializerOptions Json = new() { IncludeFields = true };
    }

    /// <summary>Something to bet on and something to claim, each in several steps that belong together.</summary>
    private sealed class Game(Services services) : Feature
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
                var prize = request.Player.Once($"task/{request.Long("recordId")}", () =>
                {
                    var coins = request.Player.Receive(Amount.Coins(500), "task");
                    Thread.Sleep(1);
                    return coins;
                });
                return request.Player.Balances(prize);
            });
        }
    }
}
