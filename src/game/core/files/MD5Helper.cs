using System.Security.Cryptography;
using System.Text;

namespace Corvane;

/// <summary>MD5 digests as 32 hexadecimal digits. What is empty or missing has none.</summary>
public static class MD5Helper
{
    public static string GetStingMD5(string? inputValue, bool upper = false)
    {
        var digest = GetFileMD5(Encoding.UTF8.GetBytes(inputValue ?? ""));
        return upper ? digest : digest.ToLowerInvariant();
    }

    /// <summary>The digest of some bytes, in upper case.</summary>
    public static string GetFileMD5(byte[]? data) => data is { Length: > 0 } ? Convert.ToHexString(MD5.HashData(data)) : "";

    /// <summary>The digest of a file, which may still be written to.</summary>
    public static string GetFileMD5(string filePath) => GetFileMD5OutLength(filePath, out _);

    public static string GetFileMD5OutLength(string filePath, out long fileSize)
    {
        using var stream = Open(filePath);
        fileSize = stream?.Length ?? 0;
        return stream is null ? "" : Convert.ToHexString(MD5.HashData(stream));
    }

    /// <summary>Reads the whole file as well.</summary>
    public static string GetFileMD5OutData(string filePath, out byte[]? fileData)
    {
        using var stream = Open(filePath);
        fileData = stream is null ? null : new byte[stream.Length];
        stream?.ReadExactly(fileData!);
        return fileData is null ? "" : Convert.ToHexString(MD5.HashData(fileData));
    }

    private static FileStream? Open(string filePath)
    {
        if (!File.Exists(filePath))
            return null;
        try
        {
            return new FileStream(filePath, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        }
        catch (FileNotFoundException exception)
        {
            Debug.LogError(exception.Message);
            return null;
        }
    }
}
