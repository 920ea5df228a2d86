using System.Security.Cryptography;

namespace Engine;

/// <summary>Encrypts with a key that lies in a file of its own, readable by the user only; it is made when it is missing.</summary>
internal sealed class Cipher(string keyPath)
{
    private const int KeyLength = 32, NonceLength = 12, TagLength = 16;

    private byte[]? key;

    private byte[] Key => key ??= SafeFile.Read(keyPath, static bytes => bytes.Length == KeyLength ? bytes : null) ?? MakeKey();

    /// <summary>Gives nonce, tag and the encrypted bytes in one row.</summary>
    public byte[] Encrypt(ReadOnlySpan<byte> plain)
    {
        var row = new byte[NonceLength + TagLength + plain.Length];
        var nonce = row.AsSpan(0, NonceLength);
        RandomNumberGenerator.Fill(nonce);
        using var aes = new AesGcm(Key, TagLength);
        aes.Encrypt(nonce, plain, row.AsSpan(NonceLength + TagLength), row.AsSpan(NonceLength, TagLength));
        return row;
    }

    /// <summary>Fails on bytes that were changed or encrypted with another key.</summary>
    public byte[] Decrypt(ReadOnlySpan<byte> row)
    {
        var plain = new byte[row.Length - NonceLength - TagLength];
        using var aes = new AesGcm(Key, TagLength);
        aes.Decrypt(row[..NonceLength], row[(NonceLength + TagLength)..], row.Slice(NonceLength, TagLength), plain);
        return plain;
    }

    private byte[] MakeKey()
    {
        var made = RandomNumberGenerator.GetBytes(KeyLength);
        SafeFile.Write(keyPath, made);
        return made;
    }
}
