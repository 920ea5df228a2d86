using System.Text.Json;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;
using Qel.Protocol.Http;
using Qel.Protocol.Json;
using Server;

namespace Desktop;

/// <summary>All that the game of another process must know to play against a server.</summary>
/// <param name="Process">The number of its game's process; earlier versions didn't tell it.</param>
internal sealed record ServerNote(
    string Certificate, Dictionary<HostRole, string> Servers, SocketHost[] Rooms, string Pages, int? Process = null)
{
    /// <summary>Where each running game that brings a server leaves its note, for those that are told to meet it.</summary>
    private static string Notes => Machine.Folder("servers");

    private string File => Path.Combine(Notes, $"{Address.Port}.json");

    /// <summary>What people call the server by.</summary>
    public Uri Address => new(new Uri(Servers[HostRole.Configuration]).GetLeftPart(UriPartial.Authority));

    /// <summary>All that the server listens on, in an order that is the same for every server.</summary>
    public int[] Ports() => [.. Servers.Values.Select(PortOf), .. Rooms.Select(static room => room.port)];

    public static ServerNote Of(GameServer server) => new(
        server.RootCertificate, server.Addresses.Bases.ToDictionary(), [.. server.Addresses.RoomsInOrder], server.Addresses.Files,
        Environment.ProcessId);

    /// <summary>The server at an address of this machine, if its game has left a note. Any of the four HTTP servers will do.</summary>
    public static ServerNote? At(Uri address) =>
        address.IsLoopback ? Find(note => note.Servers.Values.Select(PortOf).Contains(address.Port)) : null;

    /// <summary>The server of the player in this folder, if his game runs.</summary>
    public static ServerNote? In(string playersFolder) => With(Session.CertificateIn(playersFolder));

    /// <summary>The server that has this certificate, if its game runs.</summary>
    public static ServerNote? With(string certificate) => Find(note => note.Certificate == certificate);

    public void Leave() => SafeFile.Write(File, JsonSerializer.SerializeToUtf8Bytes(this, ProtocolJson.Options));

    public void Remove()
    {
        if (System.IO.File.Exists(File))
            System.IO.File.Delete(File);
    }

    /// <summary>Tells the game of this process where the server is, and to trust it.</summary>
    public void Tell()
    {
        Host.TrustedRoot = Certificate;
        HttpProtocolUrls.KeepServers(Servers, Rooms, Pages);
    }

    /// <summary>A game that was killed leaves its note behind.</summary>
    private static ServerNote? Find(Predicate<ServerNote> isMeant) => (Directory.Exists(Notes) ? Directory.GetFiles(Notes, "*.json") : [])
        .OrderByDescending(System.IO.File.GetLastWriteTimeUtc)
        .Select(static file => SafeFile.Read(file, Read))
        .FirstOrDefault(note => note is not null && isMeant(note) && IsRunning(note.Process));

    private static bool IsRunning(int? process)
    {
        try
        {
            using var game = process is { } number ? System.Diagnostics.Process.GetProcessById(number) : null;
            return true;
        }
        catch (ArgumentException)
        {
            return false;
        }
    }

    private static int PortOf(string server) => new Uri(server).Port;

    private static ServerNote? Read(byte[] content) => JsonSerializer.Deserialize<ServerNote>(content, ProtocolJson.Options);
}
