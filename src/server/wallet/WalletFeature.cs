/*
 * Answers with a player's cash and with what he earned since midnight and in all, in dollars; both
 * sums come from the ledger's Earned rows, so other entries don't change them.
 */
using Qel.Protocol.Http;

namespace Server.Wallet;

/// <summary>The cash of a player.</summary>
internal sealed class WalletFeature(Services services) : Feature
{
    public override void Open(Api api) => api.Get(RequestPaths.GetMyWalletUrl, request => new WalletResponse
    {
        money = request.Player.Cents / 100.0,
        todayMoney = Earned(request.Player, services.Clock.Midnight) / 100.0,
        totalMoney = Earned(request.Player, 0) / 100.0,
    });

    /// <summary>
    /// The sum over no rows is null, which coalesce turns into 0.
    /// </summary>
    private long Earned(Player player, long since) => services.Database.One<long>($"""
        select coalesce(sum(change), 0) from ledger
        where uid = {player.Uid} and kind = {BusiType.Dollar} and entry = {Entry.Earned} and at >= {since}
        """);
}
