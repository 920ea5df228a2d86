using System.Net.Sockets;

namespace Server.Tests.Whole;

/// <summary>
/// One data folder and the processes that serve it, one after the other: each is killed, and the next starts on what it has left.
/// </summary>
internal sealed class MortalServer : AnyServer, IDisposable
{
    // The apps keep it, and so find every new server.
    private readonly Dictionary<HostRole, string> bases = [];
    private Victim? victim;
    private Victim.Doors doors = null!;

    public string Folder { get; } = Directory.CreateTempSubdirectory("brenlo-month-").FullName;

    /// <summary>How many processes there have been.</summary>
    public int Life { get; private set; }

    /// <summary>What awaits the present one, if anything does.</summary>
    public Death? Doom { get; private set; }

    protected override IReadOnlyDictionary<HostRole, string> Bases => bases;

    protected override IReadOnlyDictionary<RoomId, SocketHost> Rooms => doors.Rooms;

    protected override string RootCertificate => doors.RootCertificate;

    public void Await(Death death) => Run((Doom = death).Control);

    public override void Run(params string[] words)
    {
        if (!victim!.Tell(words))
            throw new IOException("The server is dead.");
    }

    public override void Rest() => Run("rest");

    /// <summary>Kills the server, if there is one, and starts the next after a pause.</summary>
    public async Task Restart(TimeSpan pause)
    {
        Kill();
        Time.Advance(pause);
        victim = new(Folder, Time.GetUtcNow());
        doors = await victim.Started();
        foreach (var (role, address) in doors.Bases)
            bases[role] = address;
        Life++;
        if (Doom is { } death)
            Await(death);
    }

    /// <summary>Moves the clock in one step, as when the computer has slept, and lets the server do what is due.</summary>
    public Task Jump(TimeSpan time)
    {
        Time.Advance(time);
        return Insist(() =>
        {
            Run("clock", $"{Time.GetUtcNow():O}");
            return Task.CompletedTask;
        });
    }

    /// <summary>
    /// Does something as a player would: if the server meets its doom over it, he tries again with the next one, a while later.
    /// </summary>
    public async Task Insist(Func<Task> step)
    {
        try
        {
            await step();
        }
        catch (Exception fault) when (IsLostConnection(fault) && Doom is not null && !victim!.Tell("rest"))
        {
            Doom = null;
            await Restart(TimeSpan.FromSeconds(5));
            await step();
        }
    }

    private static bool IsLostConnection(Exception fault) => fault is HttpRequestException or IOException or SocketException;

    /// <summary>Kills the server, which must have had nothing to complain of.</summary>
    public void Kill()
    {
        var killed = victim;
        victim = null;
        killed?.Dispose();
        Assert.Empty(killed?.Log ?? []);
    }

    public void Dispose()
    {
        victim?.Dispose();
        Directory.Delete(Folder, true);
    }
}
