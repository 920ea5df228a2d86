using System.Security.Cryptography;
using System.Text;

namespace Qel.Protocol;

/// <summary>
/// Shows the local server that an account or a payment comes from the simulated phone. It keeps mistakes apart, not attackers: the key is
/// known to everybody, so a server with real players must never accept it.
/// </summary>
public static class TestProof
{
    private static readonly byte[] Key = "simulated phone"u8.ToArray();

    public static string Of(string text) => Convert.ToHexStringLower(HMACSHA256.HashData(Key, Encoding.UTF8.GetBytes(text)))[..32];

    public static bool Holds(string text, string proof) => Of(text) == proof;
}
