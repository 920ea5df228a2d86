using System.Text.Json;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;
using Qel.Protocol.Http;
using Qel.Protocol.Json;
using Server;

namespace Desktop;

/// <summary>All that the game of another process must know to play against a server.</summary>
internal sealed record ServerNote(string Certificate, Dictionary<HostRole, string> Servers, SocketHost[] Rooms, string Pages)
{
    /// <summary>Where each running game that brings a server leaves its note, for those that are told to meet it.</summary>
    private static string Notes => Machine.Folder("servers");

    /// <summary>What people call the server by.</summary>
    public Uri Address => new(new Uri(Servers[HostRole.Configuration]).GetLeftPart(UriPartial.Authority));

    public static ServerNote Of(GameServer server) => new(
        server.RootCertificate, server.Addresses.Bases.ToDictionary(), [.. server.Addresses.RoomsInOrder], server.Addresses.Files);

    /// <summary>The server at an address of this machine, if a game has left its note.</summary>
    public static ServerNote? At(Uri address) => address.IsLoopback ? Read(FileOf(address)) : null;

    /// <summary>The server of the player in this folder, if his game runs.</summary>
    public static ServerNote? In(string playersFolder)
    {
        var certificate = Session.CertificateIn(playersFolder);
        return Directory.CreateDirectory(Notes).GetFiles("*.json")
            .OrderByDescending(static file => file.LastWriteTimeUtc)
            .Select(static file => Read(file.FullName))
            .FirstOrDefault(note => note?.Certificate == certificate);
    }

    public void Leave() => SafeFile.Write(FileOf(Address), JsonSerializer.SerializeToUtf8Bytes(this, ProtocolJson.Options));

    public void Remove() => File.Delete(FileOf(Address));

    /// <summary>Tells the game of this process where the server is, and to trust it.</summary>
    public void Tell()
    {
        Host.TrustedRoot = Certificate;
        HttpProtocolUrls.KeepServers(Servers, Rooms, Pages);
    }

    private static string FileOf(Uri address) => Path.Combine(Notes, $"{address.Port}.json");

    private static ServerNote? Read(string file) =>
        SafeFile.Read(file, static content => JsonSerializer.Deserialize<ServerNote>(content, ProtocolJson.Options));
}
