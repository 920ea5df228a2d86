using System.Diagnostics;
using System.Text.Json;
using Corvane;
using Qel.Protocol;
using Qel.Protocol.Http;
using Qel.Protocol.Json;
using Server;

namespace Desktop;

/// <summary>
/// The game once more, in a process of its own beside this one: with the same player, as after a new start, or with another one on his own
/// phone. It plays against the server of this process, whose time stands still meanwhile.
/// </summary>
/// <param name="Folder">The player's files.</param>
/// <param name="Now">What the clock says.</param>
internal sealed record Visit(string Folder, DateTimeOffset Now, string Certificate, Dictionary<HostRole, string> Servers, SocketHost[] Rooms, string Pages)
{
    private const string Variable = "BRENLO_PILOT_VISIT";

    /// <summary>What this process was started for; nothing when it is the first.</summary>
    public static Visit? Own { get; } =
        Environment.GetEnvironmentVariable(Variable) is { } text ? JsonSerializer.Deserialize<Visit>(text, ProtocolJson.Options) : null;

    public static Visit To(GameServer server, string folder, DateTimeOffset now) => new(folder, now, server.RootCertificate,
        server.Addresses.Bases.ToDictionary(), [.. server.Addresses.Rooms.OrderBy(static room => room.Key).Select(static room => room.Value)], server.Addresses.Pages);

    /// <summary>Plays a script there; what goes wrong ends this one too.</summary>
    public void Play(string script)
    {
        PlayerPrefsManager.Save();
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "brenlo.dll"), "pilot", script]) { RedirectStandardError = true };
        start.Environment[Variable] = JsonSerializer.Serialize(this, ProtocolJson.Options);
        using var game = Process.Start(start)!;
        var errors = game.StandardError.ReadToEnd();
        game.WaitForExit();
        if (game.ExitCode != 0)
            throw new Fault(errors.Trim());
    }
}
