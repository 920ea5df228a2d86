using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>Counts what nobody may do too often within an hour, such as guessing passwords.</summary>
internal sealed class Limits(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table attempts (what text not null, at integer not null);
        create index attemptsOfKind on attempts (what, at)
        """,
        "delete from attempts",
    ];

    private const int Hour = 3600;

    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;

    /// <summary>
    /// What strangers do to an account must not lock its owner out:
    /// each device that he has signed in on is counted by itself, and all others together.
    /// </summary>
    public string By(string device, Player? owner, string what) =>
        owner is not null && services.Accounts.Knows(owner, device) ? $"{what} on {device}" : what;

    /// <summary>Whether it has been counted so often in the last hour.</summary>
    public bool IsReached(string what, int most) => most <= database.One<int>(
        $"select count(*) from attempts where what = {Hash(what)} and at between {clock.Now - Hour + 1} and {clock.Now}");

    /// <summary>Refuses when that is so.</summary>
    public void Check(string what, int most)
    {
        if (IsReached(what, most))
            throw new Refusal("@Server_TooOften") { Code = 429, Status = 429 };
    }

    /// <summary>Counts it, unless that would be once too often.</summary>
    public void Take(string what, int most)
    {
        Check(what, most);
        Count(what);
    }

    public void Count(string what)
    {
        database.Run($"delete from attempts where at <= {clock.Now - Hour}");
        database.Run($"insert into attempts values ({Hash(what)}, {clock.Now})");
    }

    /// <summary>What is counted names addresses and numbers, which must not stay behind when their account is deleted.</summary>
    private static string Hash(string what) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(what)));
}
