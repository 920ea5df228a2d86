namespace Server.Tasks;

/// <summary>How often a player has done things: today, and in all.</summary>
internal sealed class Tally(Services services)
{
    public const string Table = """
        create table tally (uid integer not null, what text not null, day integer not null, today integer not null,
            total integer not null, primary key (uid, what)) without rowid
        """;

    /// <summary>The name under which a goal is counted, in one game or in all.</summary>
    public static string Name(Goal goal, GameId game = GameId.None) => game == GameId.None ? $"{goal}" : $"{goal} {game}";

    /// <summary>Counts towards a goal; what happens in a game counts there and in all games.</summary>
    public void Add(long uid, Goal goal, long number = 1, GameId game = GameId.None)
    {
        Add(uid, Name(goal), number);
        if (game != GameId.None)
            Add(uid, Name(goal, game), number);
    }

    /// <summary>Counts anything else.</summary>
    public void Add(long uid, string what, long number = 1) => services.Database.Run($"""
        insert into tally values ({uid}, {what}, {services.Clock.Today}, {number}, {number})
        on conflict do update
        set today = iif(day = excluded.day, today, 0) + excluded.today, total = total + excluded.total, day = excluded.day
        """);

    public long Today(Player player, string what) =>
        services.Database.One<long>($"select today from tally where uid = {player.Uid} and what = {what} and day = {services.Clock.Today}");

    public long Total(Player player, string what) =>
        services.Database.One<long>($"select total from tally where uid = {player.Uid} and what = {what}");
}
