namespace Corvane;

/// <summary>
/// Reads and writes the scrambled files of the local store. What is read must be under the package's seal, or it counts as missing.
/// </summary>
public static class QuickDataProcessor
{
    private const int S_BufferSize = 51200;

    /// <summary>The text of a file; empty when there is none to be trusted.</summary>
    public static string EncryptionToString(string filePath) =>
        (File.Exists(filePath) ? Read(filePath, static bytes => new StreamReader(new MemoryStream(bytes)).ReadToEnd()) : null) ?? "";

    /// <summary>The bundle in a file; none when there is none to be trusted.</summary>
    public static AssetBundle? LoadFromStream(string filePath) =>
        Read(filePath, bytes => new AssetBundle(bytes) { Name = Path.GetFileName(filePath) });

    /// <summary>Whether a file is there and to be trusted.</summary>
    public static bool IsSealed(string filePath) => Read(filePath, static bytes => bytes) is not null;

    /// <summary>Scrambles a file in place; done twice, it is plain again.</summary>
    public static void Encryption(string filePath) => Encryption(filePath, filePath);

    /// <summary>Writes the scrambled form of a file, whole or not at all.</summary>
    public static void Encryption(string sourcePath, string outputPath)
    {
        if (!File.Exists(sourcePath))
            return;
        var bytes = File.ReadAllBytes(sourcePath);
        var beside = outputPath + ".new";
        using (var stream = new SercurityStream(beside, FileMode.Create))
            stream.Write(bytes, 0, bytes.Length);
        File.Move(beside, outputPath, overwrite: true);
    }

    private static T? Read<T>(string filePath, Func<byte[], T> make) where T : class
    {
        try
        {
            using var stream = new SercurityStream(filePath, FileMode.Open, FileAccess.Read, FileShare.None, S_BufferSize);
            var bytes = new byte[stream.Length];
            stream.ReadExactly(bytes);
            var name = Path.GetRelativePath(ConstDefine.S_LocalAssetBundleTopDirectoryPath, filePath).Replace('\\', '/');
            if (PackageSeal.OfStore().Covers(name, bytes))
                return make(bytes);
            Debug.LogError($"{filePath} is not signed, and counts as missing.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            ApplicationManager.LogDebugError("LoadFromStream " + error);
        }
        return null;
    }
}
