namespace Server;

/// <summary>Wins that were paid while their player was not looking. Each is announced to him once.</summary>
internal sealed class UnseenWins(Database database)
{
    public static readonly string[] Tables =
    [
        """
        create table unseenWins (uid integer not null, game integer not null, id integer not null,
            primary key (uid, game, id)) without rowid
        """,
    ];

    /// <summary>Notes a win by the number under which its game knows it, such as that of the order.</summary>
    public void Add(Player player, GameId game, long id) =>
        database.Run($"insert into unseenWins values ({player.Uid}, {game}, {id}) on conflict do nothing");

    /// <summary>The numbers of a game's wins, lowest first; from now on they count as seen.</summary>
    public List<long> Take(Player player, GameId game) =>
        [.. database.All<long>($"delete from unseenWins where uid = {player.Uid} and game = {game} returning id").Order()];
}
