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
    private readonly LoginSettings settings = services.Settings.Get<LoginSettings>();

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
            throw Refusal.TooOften;
    }

    /// <summary>
    /// Whether another code or link may go to somebody's mailbox or phone. Each device has a share of its own, so that a stranger's
    /// can't use up what the owner needs. Those that he hasn't signed in on have a larger one together, so that they can't flood him.
    /// </summary>
    public bool MaySend(string what, string device, Player? owner = null) =>
        !Shares(what, device, owner).Any(share => IsReached(share.What, share.Most));

    public void CountSent(string what, string device, Player? owner = null)
    {
        foreach (var share in Shares(what, device, owner))
            Count(share.What);
    }

    public void Count(string what)
    {
        database.Run($"delete from attempts where at <= {clock.Now - Hour}");
        database.Run($"insert into attempts values ({Hash(what)}, {clock.Now})");
    }

    private IEnumerable<(string What, int Most)> Shares(string what, string device, Player? owner)
    {
        yield return ($"{what} on {device}", settings.CodesPerHour);
        if (owner is null || !services.Accounts.Knows(owner, device))
            yield return (what, settings.CodesPerReceiver);
    }

    /// <summary>What is counted names addresses and numbers, which must not stay behind when their account is deleted.</summary>
    private static string Hash(string what) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(what)));
}
