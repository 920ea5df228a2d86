/*
 * Reads and writes ZIP archives through streams. The UnzipFile overloads for a path and for bytes
 * both end in the one for a stream, which handles the entries in archive order. Zip walks its
 * paths through ZipDirectory and ZipFile, which add to one shared writer. Try turns an exception
 * into a logged false, and Finish hands the result to the closing callback before returning it.
 */
using System.Text;
using ICSharpCode.SharpZipLib.Zip;

namespace Corvane;

/// <summary>Packs and unpacks ZIP archives. A callback before an entry may skip it; one at the end hears the result.</summary>
public static class ZIPCompressUtility
{
    private const int S_Level = 6;
    private const int S_ChunkSize = 1024;

    /// <summary>The names of entries are UTF-8.</summary>
    public static StringCodec Names => StringCodec.FromEncoding(Encoding.UTF8);

    /// <summary>Unpacks a file into a folder. Whatever goes wrong is logged and gives false.</summary>
    public static bool UnzipFile(string filePath, string outputPath, string? password = null,
        Func<string, bool>? unZipFileExitProcress = null, Func<ZipEntry, bool>? OnPreUnzip = null,
        Action<ZipEntry>? OnPostUnzip = null, Action<bool>? OnFinishedUnZip = null) =>
        Finish(!string.IsNullOrEmpty(filePath) && Try("UnzipFile", () =>
            UnzipFile(File.OpenRead(filePath), outputPath, password, unZipFileExitProcress, OnPreUnzip, OnPostUnzip)), OnFinishedUnZip);

    /// <summary>The same from memory. A damaged archive throws.</summary>
    public static bool UnzipFile(byte[]? fileBytes, string outputPath, string? password = null,
        Func<string, bool>? unZipFileExitProcress = null, Func<ZipEntry, bool>? OnPreUnzip = null,
        Action<ZipEntry>? OnPostUnzip = null, Action<bool>? OnFinishedUnZip = null) =>
        UnzipFile(fileBytes is null ? null : new MemoryStream(fileBytes), outputPath, password,
            unZipFileExitProcress, OnPreUnzip, OnPostUnzip, OnFinishedUnZip);

    /// <summary>
    /// The same from a stream, which it closes. Entries that lead out of the folder are skipped; a file that fails leaves the old one.
    /// </summary>
    public static bool UnzipFile(Stream? inputStream, string outputPath, string? password = null,
        Func<string, bool>? unZipFileExitProcress = null, Func<ZipEntry, bool>? OnPreUnzip = null,
        Action<ZipEntry>? OnPostUnzip = null, Action<bool>? OnFinishedUnZip = null)
    {
        using var stream = inputStream;
        if (stream is null || string.IsNullOrEmpty(outputPath))
            return Finish(false, OnFinishedUnZip);
        // The separator at the end makes the prefix test below exact: with the folder /data/out/,
        // an entry ../outer/x resolves to /data/outer/x and fails, though it would match
        // /data/out.
        var folder = Path.TrimEndingDirectorySeparator(Directory.CreateDirectory(outputPath).FullName) + Path.DirectorySeparatorChar;
        using var reader = new ZipInputStream(stream, Names) { Password = string.IsNullOrEmpty(password) ? null : password };
        while (reader.GetNextEntry() is { } entry)
        {
            // Resolves any ".." first, since the test compares plain text. An absolute name
            // replaces the folder in Combine and is then judged by the same test.
            var path = Path.GetFullPath(Path.Combine(folder, entry.Name));
            // A missing callback gives null, which is not false, so the entry goes on. The
            // callback is asked before the path is tested, so it also sees entries that are then
            // skipped for leading outside.
            if (entry.Name.Length == 0 || OnPreUnzip?.Invoke(entry) == false || !path.StartsWith(folder, StringComparison.Ordinal))
                continue;
            if (entry.IsDirectory)
            {
                Directory.CreateDirectory(path);
            }
            else if (!File.Exists(path) || unZipFileExitProcress?.Invoke(path) != false)
            {
                // The reader yields just the current entry's bytes and then reports the end. The
                // first file that fails stops the unpacking; those already replaced stay.
                if (!Try("UnzipFile", () => Replace(path, reader)))
                    return Finish(false, OnFinishedUnZip);
                OnPostUnzip?.Invoke(entry);
            }
        }
        return Finish(true, OnFinishedUnZip);
    }

    /// <summary>Packs files and folders into a new archive. A path that is neither ends it.</summary>
    public static bool Zip(string[]? fileOrDirectoryArray, string outputPathName, string? password = null,
        Func<ZipEntry, bool>? OnPreZip = null, Action<ZipEntry>? OnPostZip = null, Action<bool>? OnFinishedZip = null)
    {
        if (fileOrDirectoryArray is null || string.IsNullOrEmpty(outputPathName))
            return Finish(false, OnFinishedZip);
        bool isDone;
        // The block closes the writer before Finish runs, because closing writes the archive's
        // directory; the callback thus meets a closed file.
        using (var writer = new ZipOutputStream(File.Create(outputPathName), Names))
        {
            writer.Password = string.IsNullOrEmpty(password) ? null : password;
            writer.SetLevel(S_Level);
            // Stops at the first path that gives false. The output file remains even then;
            // PackageMaker.Write zips to a side name and moves it only after true.
            isDone = Array.TrueForAll(fileOrDirectoryArray, path => Directory.Exists(path)
                ? ZipDirectory(path, "", writer, OnPreZip, OnPostZip)
                : File.Exists(path) && ZipFile(path, "", writer, OnPreZip, OnPostZip));
        }
        return Finish(isDone, OnFinishedZip);
    }

    private static bool ZipDirectory(string path, string parent, ZipOutputStream writer, Func<ZipEntry, bool>? OnPreZip,
        Action<ZipEntry>? OnPostZip) => Try("ZipDirectory", () =>
    {
        // The slash at the end marks a folder, and the name becomes the parent of what lies
        // inside: "store/" leads to "store/a.txt" and "store/sub/".
        var entry = new ZipEntry($"{parent}{new DirectoryInfo(path).Name}/") { Size = 0 };
        // Refusing a folder leaves out everything below it, yet counts as success.
        if (OnPreZip?.Invoke(entry) == false)
            return true;
        writer.PutNextEntry(entry);
        // Ordinal sorting keeps the order of entries independent of file system and culture.
        foreach (var file in Directory.GetFiles(path).Order(StringComparer.Ordinal))
            ZipFile(file, entry.Name, writer, OnPreZip, OnPostZip);
        var folders = Directory.GetDirectories(path).Order(StringComparer.Ordinal);
        if (!folders.All(folder => ZipDirectory(folder, entry.Name, writer, OnPreZip, OnPostZip)))
            return false;
        // Comes after the contents, so inner folders are reported before outer ones.
        OnPostZip?.Invoke(entry);
        return true;
    });

    private static bool ZipFile(string path, string parent, ZipOutputStream writer, Func<ZipEntry, bool>? OnPreZip,
        Action<ZipEntry>? OnPostZip) => Try("ZipFile", () =>
    {
        var entry = new ZipEntry(parent + Path.GetFileName(path));
        if (OnPreZip?.Invoke(entry) == false)
            return true;
        // Read before the entry is begun, so an unreadable file leaves no empty entry behind, and
        // the size is known in time.
        var content = File.ReadAllBytes(path);
        entry.Size = content.Length;
        writer.PutNextEntry(entry);
        writer.Write(content);
        OnPostZip?.Invoke(entry);
        return true;
    });

    private static bool Replace(string path, Stream content)
    {
        // Written beside the target and then moved over it, so a broken copy never touches the old
        // file.
        var beside = path + ".new";
        // An archive may hold a file without an entry for its folder.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            // Closed before the move, since Windows does not move a file that is open for writing.
            using (var file = File.Create(beside))
                content.CopyTo(file, S_ChunkSize);
            File.Move(beside, path, overwrite: true);
            return true;
        }
        finally
        {
            // Clears a partial copy after a failure; after the move nothing is there, which Delete
            // accepts.
            File.Delete(beside);
        }
    }

    /// <summary>
    /// In nested calls the innermost one catches and logs; those around it see only false.
    /// Exceptions from callbacks inside the work are caught too.
    /// </summary>
    private static bool Try(string step, Func<bool> work)
    {
        try
        {
            return work();
        }
        catch (Exception error)
        {
            Debug.LogError($"[ZipUtility.{step}]: {error}");
            return false;
        }
    }

    private static bool Finish(bool result, Action<bool>? finished)
    {
        finished?.Invoke(result);
        return result;
    }
}
