using System.Security.Cryptography;
using System.Text;
using Engine;

namespace Corvane;

/// <summary>
/// Tells which downloaded files come from us. A package carries the SHA-256 digests of its plain files, a line each, below a first line
/// with their signature, which must fit the public key that the app was given.
/// </summary>
public sealed class PackageSeal
{
    /// <summary>The name of its file, which lies beside the script.</summary>
    public const string FileName = "seal";

    private readonly HashSet<string> mDigests = [];

    /// <summary>Reads the text of a seal. A broken one, or one of another key, covers nothing.</summary>
    public PackageSeal(string text)
    {
        if (text.Split('\n', 2) is [var signature, var digests] && IsSigned(digests, signature))
            mDigests = [.. digests.Split('\n')];
    }

    /// <summary>The seal of what lies in the local store.</summary>
    public static PackageSeal OfStore() =>
        new(Path.Combine(ConstDefine.S_LocalAssetBundleTopDirectoryPath, FileName) is var file && File.Exists(file) ? File.ReadAllText(file) : "");

    /// <summary>The text of a seal over these plain files.</summary>
    public static string Sign(IEnumerable<byte[]> files, ECDsa key)
    {
        var digests = string.Join('\n', files.Select(Digest));
        return $"{Convert.ToBase64String(key.SignData(Encoding.UTF8.GetBytes(digests), HashAlgorithmName.SHA256))}\n{digests}";
    }

    /// <summary>Whether a plain file is among those that were signed.</summary>
    public bool Covers(byte[] file) => mDigests.Contains(Digest(file));

    private static string Digest(byte[] file) => Convert.ToHexStringLower(SHA256.HashData(file));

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
