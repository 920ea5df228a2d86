namespace Server;

/// <summary>
/// The balances of everybody. Each change is one row that says why, and a balance is always the sum of its rows.
/// Use it through <see cref="Player"/>.
/// </summary>
internal sealed class Ledger(Database database, Clock clock)
{
    internal static readonly string[] Tables =
    [
        """
        create table balances (uid integer not null, kind integer not null, amount integer not null check (amount >= 0),
            primary key (uid, kind)) without rowid;
        create table ledger (id integer primary key, uid integer not null, kind integer not null,
            change integer not null, rest integer not null, entry integer not null, reason text not null, at integer not null);
        create index ledgerOfPlayer on ledger (uid, kind, id);
        create table done (uid integer not null, task text not null, result text not null, primary key (uid, task)) without rowid;
        """,
        """
        alter table done add column endsAt integer;
        create index doneByEnd on done (endsAt) where endsAt is not null;
        update done set endsAt = unixepoch() + 604800
        where task like 'order/%' or task like 'AfterWatchResponse/%' or task like 'WatchAdvertResponse/%'
        """,
    ];

    public long Balance(long uid, BusiType kind) => database.One<long>($"select amount from balances where uid = {uid} and kind = {kind}");

    /// <summary>Books a change; false when the balance does not cover it, and then nothing has happened.</summary>
    public bool Book(long uid, Amount change, Entry entry, string reason) => database.Do(() =>
    {
        if (change.Number == 0)
            return true;
        var rest = checked(Balance(uid, change.Kind) + change.Number);
        if (rest < 0)
            return false;
        database.Run($"insert into balances values ({uid}, {change.Kind}, {rest}) on conflict do update set amount = excluded.amount");
        database.Run($"""
            insert into ledger (uid, kind, change, rest, entry, reason, at)
            values ({uid}, {change.Kind}, {change.Number}, {rest}, {entry}, {reason}, {clock.Now})
            """);
        return true;
    });
}
