/*
 * Tries a text first as one of the player's vouchers and then as a gift code from the settings.
 * Wrong guesses are limited per hour, and a table with one row per player and code makes each gift
 * a single one.
 */
using Qel.Protocol.Http;

namespace Server.Store;

/// <summary>Words that bring a gift, once to every player. The codes of vouchers are taken here too.</summary>
internal sealed class GiftCodeFeature(Services services) : Feature
{
    private const int UnknownOrUsed = 1, Expired = 2;

    private readonly ExchangeSettings settings = services.Settings.Get<ExchangeSettings>();
    private readonly Wallet.Vouchers vouchers = new(services);

    public override IReadOnlyList<string> Tables =>
        ["create table usedCodes (uid integer not null, code text not null, primary key (uid, code)) without rowid"];

    public override void Open(Api api) => api.Post(RequestPaths.GetExchangeCodeUrl, Redeem);

    private ExchangeCodeResponse Redeem(Request request)
    {
        var player = request.Player;
        var text = request.Text("code");
        // His own voucher is no guess, however often he has guessed before.
        if (vouchers.Redeem(player, text) is { } coins)
            return new() { memberInfo = player.Balances(coins) };
        // Counted for the player and for the device, so a second account on the same phone does
        // not start afresh.
        List<string> guesses = [$"gift codes of {player.Uid}", $"gift codes on {request.Device}"];
        guesses.ForEach(guess => services.Limits.Check(guess, settings.WrongCodesPerHour));
        if (settings.Codes.Find(code => code.Text.Equals(text, StringComparison.OrdinalIgnoreCase)) is not { } code)
        {
            guesses.ForEach(services.Limits.Count);
            return new() { status = UnknownOrUsed };
        }
        // The last day itself still counts, by the clock's local date. Without a LastDay the
        // comparison is false and the code does not expire.
        if (code.LastDay < DateOnly.FromDateTime(services.Clock.Time.GetLocalNow().Date))
            return new() { status = Expired };
        // The spelling from the settings is stored, not the typed one, so "Gift" and "GIFT" are
        // one code. Zero rows inserted means he has had it.
        if (services.Database.Run($"insert or ignore into usedCodes values ({player.Uid}, {code.Text})") == 0)
            return new() { status = UnknownOrUsed };
        Amount[] gifts = [Amount.Coins(code.Coins), Amount.Cents(code.Cents)];
        // ToList makes the payments happen here, once, before the balances are read.
        var given = gifts.Where(static gift => gift.Number > 0).Select(gift => player.Receive(gift, "@Server_GiftCode")).ToList();
        return new() { memberInfo = player.Balances(given) };
    }
}
