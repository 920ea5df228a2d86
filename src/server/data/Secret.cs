using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>
/// Where all luck comes from that belongs to a time instead of a request: draws, matches, weeks. It is made once and stored, so a
/// result is the same whenever it is worked out, and nobody outside can work it out.
/// </summary>
internal sealed class Secret(Database database, int? seed)
{
    public static readonly string[] Tables = ["create table secret (key text not null)"];

    private byte[]? key;

    /// <summary>The same numbers for the same name, for ever: <c>Random($"lotto {issue}")</c>.</summary>
    public Random Random(string name) => new(BitConverter.ToInt32(HMACSHA256.HashData(key!, Encoding.UTF8.GetBytes(name))));

    /// <summary>Reads the secret, or makes it at the first start.</summary>
    public void Load()
    {
        database.Run($"insert into secret select {seed?.ToString() ?? RandomNumberGenerator.GetHexString(64)} where not exists (select * from secret)");
        key = Encoding.UTF8.GetBytes(database.One<string>($"select key from secret")!);
    }
}
