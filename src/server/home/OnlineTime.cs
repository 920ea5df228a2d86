namespace Server.Home;

/// <summary>The seconds that a player has the app open on a day, and the rewards that they earn.</summary>
internal sealed class OnlineTime(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table online (uid integer not null, day integer not null, seconds integer not null, claimed integer not null,
            heardAt integer not null, primary key (uid, day)) without rowid
        """,
    ];

    // The app sends the last seconds before a reward ahead of time.
    private const int Ahead = 6;

    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;
    private readonly List<int> marks = services.Settings.Get<HomeSettings>().OnlineRewardSeconds;

    /// <summary>Counts from now on, if it doesn't count today already.</summary>
    public void Begin(Player player) =>
        database.Run($"insert or ignore into online values ({player.Uid}, {clock.Today}, 0, 0, {clock.Now})");

    /// <summary>The seconds so far, those until the next reward, and the rewards that wait.</summary>
    public (int Seconds, int UntilNext, int Rewards) Today(Player player)
    {
        var day = Find(player) ?? new(0, 0, clock.Now);
        var next = marks.Find(mark => mark > day.Seconds);
        var untilMidnight = (int)(clock.NextMidnight - clock.Now);
        return (day.Seconds, next == 0 ? untilMidnight : next - day.Seconds, marks.Count(mark => mark <= day.Seconds) - day.Claimed);
    }

    /// <summary>Adds what the app has counted, but never more than has passed since it last did.</summary>
    public void Add(Player player, int seconds)
    {
        if (Find(player) is not { } day)
            return;
        // A clock that was set back takes nothing away, and the counting goes on from its new time.
        var isSetBack = clock.Now < day.HeardAt - Ahead;
        var passed = isSetBack ? 0 : Math.Min(seconds, clock.Now - day.HeardAt + Ahead);
        // What came ahead of time is used up, or every further report could claim it again.
        var heardAt = isSetBack ? clock.Now : Math.Max(clock.Now, day.HeardAt + passed);
        database.Run(
            $"update online set seconds = seconds + {passed}, heardAt = {heardAt} where uid = {player.Uid} and day = {clock.Today}");
    }

    /// <summary>The rewards of today that wait or are still to be earned.</summary>
    public int Left(Player player) => marks.Count - (Find(player)?.Claimed ?? 0);

    /// <summary>Uses up one waiting reward; false when there is none.</summary>
    public bool Claim(Player player) => Today(player).Rewards > 0
        && database.Run($"update online set claimed = claimed + 1 where uid = {player.Uid} and day = {clock.Today}") > 0;

    private Day? Find(Player player) =>
        database.One<Day>($"select seconds, claimed, heardAt from online where uid = {player.Uid} and day = {clock.Today}");

    private sealed record Day(int Seconds, int Claimed, long HeardAt);
}
