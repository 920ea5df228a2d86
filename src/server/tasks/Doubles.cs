namespace Server.Tasks;

/// <summary>Coins that a player has just got and may get once more. A record names them: a task's own number, or that of a wheel.</summary>
internal sealed class Doubles(Services services)
{
    public const string Table = """
        create table doubles (uid integer not null, record integer not null, coins integer not null, reason text not null,
            isTaken integer not null, primary key (uid, record)) without rowid
        """;

    /// <summary>The only one that a share pays for; all others cost a video.</summary>
    public const int HomeWheel = 1;
    public const int SignInWheel = 2;

    /// <summary>Makes an offer, in place of the record's last one.</summary>
    public void Offer(Player player, int record, long coins, string reason) =>
        services.Database.Run($"insert or replace into doubles values ({player.Uid}, {record}, {coins}, {reason}, 0)");

    /// <summary>Pays once and tells it once. The answer names the single amount: the app counts it up to twice that.</summary>
    public AccountMemberInfo Take(Request request)
    {
        var player = request.Player;
        var record = request.Int("recordId");
        var offer = services.Database.One<Offered>(
            $"select coins, reason, isTaken from doubles where uid = {player.Uid} and record = {record}")
            ?? throw new Refusal("@Server_Task_NothingToDouble");
        if (offer.IsTaken)
            return player.Balances();
        if (record == HomeWheel)
            player.Did(new Shared());
        else
            services.Videos.Watched(player);
        services.Database.Run($"update doubles set isTaken = 1 where uid = {player.Uid} and record = {record}");
        player.Receive(Amount.Coins(offer.Coins), offer.Reason);
        return player.Balances(services.Items.Show(Amount.Coins(offer.Coins), player.Language));
    }

    private sealed record Offered(long Coins, string Reason, bool IsTaken);
}
