using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>
/// Where all luck comes from that belongs to a time instead of a request: draws, matches, weeks. It is made once and stored, so a
/// result is the same whenever it is worked out, and nobody outside can work it out.
/// </summary>
internal sealed class Secret(Database database, Clock clock, int? seed)
{
    public static readonly string[] Tables =
        ["create table secret (key text not null)", "alter table secret add column keyedSince integer"];

    private byte[] key = [];

    /// <summary>
    /// An older version of this server drew its numbers in a way that could be seen through. What players had seen of by then keeps
    /// those numbers, so that no bet or record changes its result. The last match of that kind ends four hours after the update.
    /// </summary>
    private long keyedSince;

    /// <summary>The same numbers for the same name, for ever: <c>Random($"lucky {day}")</c>.</summary>
    public Random Random(string name) => new KeyedRandom(Hash(name));

    /// <summary>The luck of something that players can look at from a time on (Unix seconds): <c>FateOf($"draw {id}", start)</c>.</summary>
    public Fate FateOf(string name, long seenFrom)
    {
        if (seenFrom >= keyedSince)
            return new(Random(name), Random($"{name} to come"));
        var single = new Random(BitConverter.ToInt32(Hash(name)));
        return new(single, single);
    }

    /// <summary>A mark by which a text can be recognised that must not be kept itself.</summary>
    public string MarkOf(string text) => Convert.ToHexString(Hash(text));

    /// <summary>Reads the secret, or makes it at the first start.</summary>
    public void Load()
    {
        database.Run($"update secret set keyedSince = {clock.Now} where keyedSince is null");
        if (database.One<string>($"select key from secret") is null)
            database.Run($"insert into secret values ({seed?.ToString() ?? RandomNumberGenerator.GetHexString(64)}, 0)");
        key = Encoding.UTF8.GetBytes(database.One<string>($"select key from secret")!);
        keyedSince = database.One<long>($"select keyedSince from secret");
    }

    private byte[] Hash(string name) => HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(name));
}
