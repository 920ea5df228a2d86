using System.Security.Cryptography;
using System.Text;

namespace Corvane;

/// <summary>
/// Tells which downloaded files come from us. A package carries the SHA-256 digests and names of its plain files, a line each, below a
/// first line with their signature, which must fit the public key that the app was given.
/// </summary>
public sealed class PackageSeal
{
    /// <summary>The name of its file, which lies beside the script.</summary>
    public const string FileName = "seal";

    private readonly HashSet<string> mLines = [];

    /// <summary>Reads the text of a seal. A broken one, or one of another key, covers nothing.</summary>
    public PackageSeal(string text)
    {
        if (text.Split('\n', 2) is [var signature, var digests] && IsSigned(digests, signature))
            mLines = [.. digests.Split('\n')];
    }

    /// <summary>The seal of what lies in the local store.</summary>
    public static PackageSeal OfStore() => new(TextOfStore());

    /// <summary>What the seal of the local store names: the same for each packing of the same files.</summary>
    public static string DigestsOfStore() => TextOfStore().Split('\n', 2)[^1];

    /// <summary>Whether the local store holds all that its seal names, unaltered. What else lies there is not used.</summary>
    public static bool IsStoreWhole()
    {
        var store = ConstDefine.S_LocalAssetBundleTopDirectoryPath;
        var lines = OfStore().mLines;
        return lines.Count > 0 && lines.All(line => QuickDataProcessor.IsSealed(Path.Combine(store, line[(line.IndexOf(' ') + 1)..])));
    }

    /// <summary>The text of a seal over these plain files, each by its path within the store.</summary>
    public static string Sign(Dictionary<string, byte[]> files, ECDsa key)
    {
        var digests = string.Join('\n', files.Select(static file => Line(file.Key, file.Value)));
        return $"{Convert.ToBase64String(key.SignData(Encoding.UTF8.GetBytes(digests), HashAlgorithmName.SHA256))}\n{digests}";
    }

    /// <summary>Whether a plain file was signed under this name.</summary>
    public bool Covers(string name, byte[] content) => mLines.Contains(Line(name, content));

    /// <summary>Whether these are the files that were signed, no fewer and no more.</summary>
    public bool CoversExactly(IEnumerable<(string Name, byte[] Content)> files) =>
        mLines.Count > 0 && mLines.SetEquals(files.Select(static file => Line(file.Name, file.Content)));

    private static string Line(string name, byte[] content) => $"{Convert.ToHexStringLower(SHA256.HashData(content))} {name}";

    private static string TextOfStore()
    {
        var file = Path.Combine(ConstDefine.S_LocalAssetBundleTopDirectoryPath, FileName);
        return File.Exists(file) ? File.ReadAllText(file) : "";
    }

    private static bool IsSigned(string digests, string signature)
    {
        try
        {
            using var key = ECDsa.Create();
            key.ImportFromPem(File.ReadAllText(Host.PackageKey));
            return key.VerifyData(Encoding.UTF8.GetBytes(digests), Convert.FromBase64String(signature), HashAlgorithmName.SHA256);
        }
        catch (Exception error) when (error is IOException or ArgumentException or FormatException or CryptographicException)
        {
            return false;
        }
    }
}
