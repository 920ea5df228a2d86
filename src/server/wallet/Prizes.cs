using Qel.Protocol;

namespace Server;

/// <summary>What players have won and must still ask for: goods, cards, cash.</summary>
internal sealed class Prizes(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table prizes (id integer primary key autoincrement, uid integer not null, status integer not null, prize text not null, address text not null default '', setAt integer not null default 0);
        create index prizesOfPlayer on prizes (uid);
        """,
    ];

    /// <summary>
    /// Puts a prize into the player's list. It says itself what it needs: an address for goods, a payout account for cash, nothing but a
    /// confirmation for cards.
    /// </summary>
    public void Give(Player player, MyPrizeResponse prize)
    {
        prize.time = services.Clock.Now;
        var status = prize.requireInfo == RequireInfoType.Redeem ? PrizeStatus.WaitConfirm : PrizeStatus.WaitInfo;
        services.Database.Run($"insert into prizes (uid, status, prize) values ({player.Uid}, {status}, {Corvane.SerializeManager.SerializeObject(prize)})");
    }
}
