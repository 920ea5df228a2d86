/*
 * Sells coins for wallet cash at the rate in the settings, or as one fixed rescue deal. Both ways
 * check what the app sent against the settings and then go through Trade, which takes the cash and
 * gives the coins. Exchange turns a request down with an ordinary answer carrying the reason in
 * its tips, while Rescue and the other cash route throw a plain refusal.
 */
using System.Globalization;
using Qel.Protocol.Http;

namespace Server.Store;

/// <summary>
/// Cash into coins: any amount in the wallet, and a fixed one for a player who has run out. The app shows the "tips" of every answer.
/// </summary>
internal sealed class CashExchangeFeature(Services services) : Feature
{
    private readonly ExchangeSettings settings = services.Settings.Get<ExchangeSettings>();

    public override void Open(Api api)
    {
        api.Get(RequestPaths.ExchangeCashToCoinRatioUrl, Ratio);
        api.Get(RequestPaths.ExchangeCashRatioUrl, Ratio);
        api.Post(RequestPaths.ExchangeCashToCoinUrl, Exchange);
        api.Post<ExchangeCashInfo>(RequestPaths.ExchangeCashUrl, static _ => throw new Refusal("@Server_AmountNotOffered"));
        api.Post(RequestPaths.ExchangeBankruptcyUrl, Rescue);
        api.Fill<CommonIndexModel>((_, index) => index.bankruptcyProtection =
            new() { costMoney = settings.RescueCents / 100f, coinNum = settings.RescueCoins, coinPic = services.Url("store/pack2.png") });
    }

    private CashRatioModel Ratio(Request request) => new() { ratio = settings.CoinsPerDollar };

    private ExchangeCashInfo Exchange(Request request)
    {
        var player = request.Player;
        // An amount that is missing or no number comes back as null and is declined like one that
        // is too small.
        if (Number(request, "amount") is not { } dollars || dollars < settings.LeastCents / 100m)
            throw Declined(request, "@Server_ExchangeLeast", (settings.LeastCents / 100m).ToString("0.00", CultureInfo.InvariantCulture));
        // The app sends the rate it showed, so nobody trades at one he has not seen. A null
        // differs from every rate and is declined too.
        if (Number(request, "ratio") != settings.CoinsPerDollar)
            throw Declined(request, "@Server_RatioChanged");
        if (Math.Round(dollars, 2) > player.Cents / 100m)
            throw Declined(request, "@Server_BalanceTooLow");
        // Rounded just as in the balance check, so cents cannot exceed what he has. Halves go to
        // the even digit: 12.345 becomes 12.34, or 1234 cents, which at 1000 coins per dollar
        // makes 12340 coins.
        var cents = (long)(Math.Round(dollars, 2) * 100);
        // Trade runs before the balances are read, so memberInfo shows them after the exchange.
        return new() { tips = Trade(request, cents, cents * settings.CoinsPerDollar / 100), memberInfo = player.Balances() };
    }

    private ExchangeOrderResponse Rescue(Request request)
    {
        // Compared as decimals, so "5" and "5.00" are the same price.
        if (Number(request, "amount") != settings.RescueCents / 100m || Number(request, "coin") != settings.RescueCoins)
            throw new Refusal("@Server_AmountNotOffered");
        return new() { tips = Trade(request, settings.RescueCents, settings.RescueCoins), memberInfo = request.Player.Balances() };
    }

    private static string Trade(Request request, long cents, long coins)
    {
        request.Player.Pay(Amount.Cents(cents), "@Server_CashToCoins");
        request.Player.Receive(Amount.Coins(coins), "@Server_CashToCoins");
        return request.Say("@Server_Exchanged", coins.ToString("N0", CultureInfo.InvariantCulture));
    }

    private static decimal? Number(Request request, string name) =>
        decimal.TryParse(request.Text(name), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>
    /// Status 200 and a filled answer let the app show the reason as it shows a success.
    /// </summary>
    private static Refusal Declined(Request request, string text, params object[] values) =>
        new(text, values) { Status = 200, Answer = new ExchangeCashInfo { tips = request.Say(text, values) } };
}
