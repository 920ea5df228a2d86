namespace Server;

/// <summary>
/// Coins that lie on the table of one room. They are gone from the balance but not lost: if the server ends before the
/// round does, everybody gets them back at the next start.
/// </summary>
internal sealed class Stakes(Services services, string room)
{
    internal static readonly string[] Tables = ["create table stakes (id integer primary key, room text not null, uid integer not null, coins integer not null); create index stakesOfRoom on stakes (room);"];

    readonly Database database = services.Database;

    /// <summary>Takes a stake from a balance that covers it.</summary>
    public void Place(Player player, long coins, string reason) => database.Do(() =>
    {
        player.Pay(Amount.Coins(coins), reason);
        database.Run($"insert into stakes (room, uid, coins) values ({room}, {player.Uid}, {coins})");
    });

    /// <summary>Clears the table and pays the winners, all at once.</summary>
    public void Settle(IEnumerable<(long Uid, long Coins)> wins, string reason) => database.Do(() =>
    {
        database.Run($"delete from stakes where room = {room}");
        foreach (var (uid, coins) in wins)
            services.Accounts.Get(uid).Receive(Amount.Coins(coins), reason);
    });

    /// <summary>Gives everything back.</summary>
    public void Return() => database.Do(() =>
    {
        foreach (var (uid, coins) in database.All<(long, long)>($"select uid, coins from stakes where room = {room}"))
            services.Accounts.Get(uid).Return(Amount.Coins(coins), "@Server_BetReturned");
        database.Run($"delete from stakes where room = {room}");
    });
}
