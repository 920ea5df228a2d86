namespace Server;

/// <summary>The server's only clock. Its days are the player's own, since it runs on his machine.</summary>
internal sealed class Clock(TimeProvider time, Database database)
{
    /// <summary>The latest day that has begun, by how much the numbers of days are ahead of the calendar, and the latest moment.</summary>
    public static readonly string[] Tables =
    [
        "create table days (latest integer not null, ahead integer not null)",
        "alter table days add column seen integer not null default 0",
    ];

    /// <summary>The seconds of a day.</summary>
    public const long Day = 24 * 60 * 60;

    private long ahead;

    /// <summary>For what waits: <c>Task.Delay(duration, clock.Time)</c>.</summary>
    public TimeProvider Time => time;

    /// <summary>Unix seconds, as they travel and are stored.</summary>
    public long Now => time.GetUtcNow().ToUnixTimeSeconds();

    public long NowInMilliseconds => time.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>
    /// The latest moment that players may have seen. It lies ahead when the clock was set back; never by more than a day, so that a clock
    /// that ran years ahead holds nobody up for long.
    /// </summary>
    public long Latest => Math.Max(Now, database.One<long>($"select seen from days"));

    /// <summary>
    /// The number of the day. What is counted by day begins anew with it. A day that has begun goes on when the clock is set back over its
    /// midnight, or its gifts would come again.
    /// </summary>
    public long Today
    {
        get
        {
            var day = DayOf(Now);
            return database.One<long>($"select latest from days") == day + 1 ? day + 1 : day;
        }
    }

    /// <summary>The last midnight.</summary>
    public long Midnight => StartOf(DayOf(Now));

    /// <summary>The next one that begins a new day.</summary>
    public long NextMidnight => StartOf(Today + 1);

    /// <summary>The last second of today. What was noted for later today has happened: the clock was set back a little.</summary>
    public long EndOfDay => NextMidnight - 1;

    /// <summary>The day in which a moment lies.</summary>
    public long DayOf(long second) => ToLocal(second) / Day + ahead;

    /// <summary>Its first second.</summary>
    public long StartOf(long day) => FromLocal((day - ahead) * Day);

    /// <summary>What the player's own clock shows at a moment, as seconds.</summary>
    public long ToLocal(long second) =>
        second + (long)time.LocalTimeZone.GetUtcOffset(DateTimeOffset.FromUnixTimeSeconds(second)).TotalSeconds;

    /// <summary>When it shows them.</summary>
    public long FromLocal(long second)
    {
        // Some countries change to summer time at midnight, so what held just before decides.
        var before = new DateTime(DateTime.UnixEpoch.AddSeconds(second - 1).Ticks);
        return second - (long)time.LocalTimeZone.GetUtcOffset(before).TotalSeconds;
    }

    /// <summary>Reads how days are numbered. Saved games that counted UTC days go on with the number of the one they were in.</summary>
    public void Load()
    {
        var utcDay = Now / Day;
        if (database.One<int>($"select count(*) from days") == 0)
            database.Run($"insert into days (latest, ahead) values ({utcDay}, {utcDay - DayOf(Now)})");
        ahead = database.One<long>($"select ahead from days");
    }

    /// <summary>Notes that today has begun, and how late it is.</summary>
    public void NoteNow() => database.Run($"""
        update days set latest = {Today}, seen = max({Now}, min(seen, {Now + Day}))
        where latest != {Today} or seen not between {Now} and {Now + Day}
        """);
}
