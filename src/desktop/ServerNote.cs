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

    private string File => Path.Combine(Notes, $"{Address.Port}.json");

    /// <summary>What people call the server by.</summary>
    public Uri Address => new(new Uri(Servers[HostRole.Configuration]).GetLeftPart(UriPartial.Authority));

    public static ServerNote Of(GameServer server) => new(
        server.RootCertificate, server.Addresses.Bases.ToDictionary(), [.. server.Addresses.RoomsInOrder], server.Addresses.Files);

    /// <summary>The server at an address of this machine, if its game has left a note. Any of the four HTTP servers will do.</summary>
    public static ServerNote? At(Uri address) =>
        address.IsLoopback ? Find(note => note.Servers.Values.Any(server => new Uri(server).Port == address.Port)) : null;

    /// <summary>
    /// Trusts the first server at an address, and says whether it is still there. Another one would refuse the player's login, and he would
    /// lose it by a new one.
    /// </summary>
    public static bool Meet(Uri address)
    {
        var present = At(address)?.Certificate ?? "";
        if (Host.TrustedRoot.Length == 0)
            Host.TrustedRoot = present;
        return Host.TrustedRoot == present;
    }

    /// <summary>The server of the player in this folder, if his game runs.</summary>
    public static ServerNote? In(string playersFolder)
    {
        var certificate = Session.CertificateIn(playersFolder);
        return Find(note => note.Certificate == certificate);
    }

    public void Leave() => SafeFile.Write(File, JsonSerializer.SerializeToUtf8Bytes(this, ProtocolJson.Options));

    public void Remove() => System.IO.File.Delete(File);

    /// <summary>Tells the game of this process where the server is, and to trust it.</summary>
    public void Tell()
    {
        Host.TrustedRoot = Certificate;
        HttpProtocolUrls.KeepServers(Servers, Rooms, Pages);
    }

    /// <summary>The latest, since a game that was killed leaves its note behind.</summary>
    private static ServerNote? Find(Predicate<ServerNote> isMeant) => Directory.CreateDirectory(Notes).GetFiles("*.json")
        .OrderByDescending(static file => file.LastWriteTimeUtc)
        .Select(static file => SafeFile.Read(file.FullName, Read))
        .FirstOrDefault(note => note is not null && isMeant(note));

    private static ServerNote? Read(byte[] content) => JsonSerializer.Deserialize<ServerNote>(content, ProtocolJson.Options);
}
