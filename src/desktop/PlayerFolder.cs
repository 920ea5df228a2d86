using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Qel.Protocol.Http;

namespace Desktop;

/// <summary>The folder that a player's game keeps everything in, his login above all.</summary>
internal static partial class PlayerFolder
{
    private const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>
    /// Where he is kept as a player at another game's server. Each has a folder of its own, so that none is told his login at the others.
    /// </summary>
    public static string At(Uri server, string dataFolder)
    {
        // Earlier versions kept him here, and lost him only once he began a game of his own.
        if (File.Exists(Path.Combine(dataFolder, "device")) && !Directory.Exists(Session.ServerFolder(dataFolder)))
            return dataFolder;
        return Path.Combine(dataFolder, "joined", Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(NameOf(server))))[..12]);
    }

    /// <summary>Stays the same when its port is another one, and when its game starts only after his.</summary>
    private static string NameOf(Uri server)
    {
        if (ServerNote.At(server) is { } note)
            return note.Certificate;
        var isUsual = server.IsLoopback && server.Port == ServerDefaults.Port(HostRole.Configuration);
        return isUsual ? Session.CertificateIn(Machine.Folder("player")) : server.Authority;
    }

    /// <summary>
    /// Makes the folder, closed to all other users, if there is none. One that exists keeps its rights, since a family may share it: each
    /// secret in it is closed by itself.
    /// </summary>
    /// <exception cref="Fault">Others have a right to it, and may have put anything there.</exception>
    public static void Take(string folder)
    {
        if (OperatingSystem.IsWindows())
        {
            Directory.CreateDirectory(folder);
            return;
        }
        Directory.CreateDirectory(folder, OwnerOnly);
        if (OperatingSystem.IsLinux() && IsForeign(folder))
            throw new Fault($"The folder {folder} belongs to another user; --data DIR chooses another.");
        if (File.GetUnixFileMode(folder).HasFlag(UnixFileMode.StickyBit))
            throw new Fault($"All users share the folder {folder}; --data DIR chooses another.");
    }

    private static bool IsForeign(string folder)
    {
        const int ownerOnly = 8;
        return ReadStatus(0, folder, 0, ownerOnly, out var status) == 0 && status.Owner != ReadUser();
    }

    [LibraryImport("libc", EntryPoint = "statx", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int ReadStatus(int start, string path, int flags, uint wanted, out Status status);

    [LibraryImport("libc", EntryPoint = "geteuid")]
    private static partial uint ReadUser();

    /// <summary>What Linux tells of a file, the same on every processor.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 256)]
    private struct Status
    {
        [FieldOffset(20)]
        public uint Owner;
    }
}
