namespace Server;

/// <summary>
/// Coins that lie on the table of one room. They are gone from the balance but not lost: if the server ends before the
/// round does, everybody gets them back at the next start.
/// </summary>
internal sealed class Stakes(Services services, GameId game)
{
    internal static readonly string[] Tables =
    [
        """
        create table stakes (id integer primary key, room text not null, uid integer not null, coins integer not null);
        create index stakesOfRoom on stakes (room);
        """,
    ];

    private readonly Database database = services.Database;
    private readonly string room = game.ToString();
    private readonly string reason = $"@Server_Game_{game}";

    /// <summary>Takes a stake from a balance that covers it.</summary>
    public void Place(Player player, long coins) => database.Do(() =>
    {
        player.Pay(Amount.Coins(coins), reason);
        database.Run($"insert into stakes (room, uid, coins) values ({room}, {player.Uid}, {coins})");
        player.Did(new Played(game, coins));
    });

    /// <summary>What a player has on the table.</summary>
    public long Of(Player player) =>
        database.One<long>($"select coalesce(sum(coins), 0) from stakes where room = {room} and uid = {player.Uid}");

    /// <summary>Clears the table and pays those of the winners who had a stake on it, all at once.</summary>
    public void Settle(IReadOnlyDictionary<long, long> wins) => database.Do(() =>
    {
        foreach (var (uid, coins) in database.All<(long, long)>($"select uid, sum(coins) from stakes where room = {room} group by uid"))
        {
            var player = services.Accounts.Get(uid);
            var win = wins.GetValueOrDefault(uid);
            player.Receive(Amount.Coins(win), reason);
            player.Did(new Settled(game, coins, win));
        }
        database.Run($"delete from stakes where room = {room}");
    });

    /// <summary>Gives everything back, and tells the players so.</summary>
    public void Return() => database.Do(() =>
    {
        foreach (var (uid, coins) in database.All<(long, long)>($"select uid, sum(coins) from stakes where room = {room} group by uid"))
        {
            var player = services.Accounts.Get(uid);
            player.Return(Amount.Coins(coins), "@Server_BetReturned");
            services.Messages.StakeBack(player, reason, coins);
        }
        database.Run($"delete from stakes where room = {room}");
    });
}
