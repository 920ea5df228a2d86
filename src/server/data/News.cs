using Corvane;

namespace Server;

/// <summary>
/// What a player has not read yet: wins, new levels, gifts. Each piece is told again and again, until his app says that he has closed
/// its window.
/// </summary>
internal sealed class News(Database database, Clock clock)
{
    // The app names what it has shown by these numbers, so none is given twice.
    public static readonly string[] Tables =
    [
        """
        create table unseenWins (uid integer not null, game integer not null, id integer not null,
            primary key (uid, game, id)) without rowid
        """,
        """
        create table news (number integer primary key autoincrement, uid integer not null, kind integer not null, id integer not null,
            unique (uid, kind, id));
        insert into news (uid, kind, id) select uid, game, id from unseenWins order by id;
        drop table unseenWins
        """,
    ];

    private const int LongestList = 500;

    /// <summary>Keeps a piece by the number under which its feature knows it, such as that of an order.</summary>
    public void Add(Player player, NewsKind kind, long id) =>
        database.Run($"insert into news (uid, kind, id) values ({player.Uid}, {kind}, {id}) on conflict do nothing");

    /// <summary>Forgets what the app says that the player has read. Call it in every request that asks for news.</summary>
    public void DropShown(Request request)
    {
        var shown = SerializeManager.DeserializeObject<Dictionary<NewsKind, long>>(request.Text("shown", LongestList));
        foreach (var (kind, number) in shown ?? [])
            Drop(request.Player, kind, number);
    }

    /// <summary>What is to be told of a kind, oldest first. Whoever tells only a part says so in the reply.</summary>
    public List<(long Number, long Id)> Tell(Player player, NewsKind kind, NewsReply reply)
    {
        var pieces = database.All<(long Number, long Id)>(
            $"select number, id from news where uid = {player.Uid} and kind = {kind} order by number");
        if (pieces is [.., var newest])
            reply.news[kind] = newest.Number;
        return pieces;
    }

    /// <summary>Says when the player should ask again, as something that he has open is decided then, or he is to be reminded.</summary>
    public void Expect(MatchAwards awards, long time)
    {
        var seconds = Math.Max(1, time - clock.Now);
        awards.nextIn = Math.Min(awards.nextIn ?? seconds, seconds);
    }

    /// <summary>Forgets the news of a kind, up to a number.</summary>
    public void Drop(Player player, NewsKind kind, long number = long.MaxValue) =>
        database.Run($"delete from news where uid = {player.Uid} and kind = {kind} and number <= {number}");
}
