using System.Text;
using ICSharpCode.SharpZipLib.Zip;

namespace Corvane.Upgrade;

/// <summary>Looks through a package before anything of it is written, reading it just as the unpacking will.</summary>
public static class PackageCheck
{
    private const long S_MostBytes = 128_000_000;
    private const int S_MostEntries = 10_000;
    private const string S_Store = ConstDefine.S_AssetBundleDirectoryName + "/";

    /// <summary>Why a package must not be unpacked; none when all of it is under our seal.</summary>
    public static string? FaultOf(byte[] package)
    {
        var files = new List<(string Name, byte[] Content)>();
        var folders = new List<string>();
        var room = S_MostBytes;
        var entries = 0;
        try
        {
            using var reader = new ZipInputStream(new MemoryStream(package), ZIPCompressUtility.Names);
            while (reader.GetNextEntry() is { } entry)
            {
                if (!IsInStore(entry.Name))
                    return $"{entry.Name} lies outside the store.";
                entries++;
                if (entries > S_MostEntries || Read(reader, ref room) is not { } content)
                    return "it is too large.";
                if (entry.IsDirectory)
                    folders.Add(entry.Name[S_Store.Length..]);
                else
                    files.Add((entry.Name[S_Store.Length..], content));
            }
        }
        catch (Exception error)
        {
            // The reader meets a damaged archive with exceptions of many kinds.
            return $"it is no whole archive: {error.Message}";
        }

        if (files.FindAll(static file => file.Name == PackageSeal.FileName) is not [var own])
            return "it is not signed.";
        var seal = new PackageSeal(Encoding.UTF8.GetString(own.Content));
        files.Remove(own);
        files.ForEach(static file => SercurityStream.Turn(file.Content));

        // Folders are not signed, and one in the place of a file would keep every later package out.
        var isEachFolderNeeded = folders.TrueForAll(folder => files.Exists(file => file.Name.StartsWith(folder, StringComparison.Ordinal)));
        return seal.CoversExactly(files) && isEachFolderNeeded ? null : "it is altered, or signed by another key.";
    }

    private static bool IsInStore(string name) =>
        name.StartsWith(S_Store, StringComparison.Ordinal) && !name.Split('/', '\\').Contains("..");

    /// <summary>What an entry really holds, whatever it claims; none when that is more than there is room for.</summary>
    private static byte[]? Read(Stream entry, ref long room)
    {
        using var content = new MemoryStream();
        var buffer = new byte[64 * 1024];
        while (entry.Read(buffer, 0, buffer.Length) is > 0 and var count)
        {
            room -= count;
            if (room < 0)
                return null;
            content.Write(buffer, 0, count);
        }
        return content.ToArray();
    }
}
