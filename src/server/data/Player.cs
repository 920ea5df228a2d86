using System.Text.Json;
using Qel.Protocol.Json;

namespace Server;

/// <summary>An account, and the only way to its balances. Everything here can be part of a larger <see cref="Database.Do"/>.</summary>
internal sealed class Player(Services services, Profile profile)
{
    private const int AnswerDays = 7;

    public long Uid => profile.Uid;

    /// <summary>Name, picture and the like, as they were when the player was looked up.</summary>
    public Profile Profile => profile;

    /// <summary>The language that this player reads.</summary>
    public Language Language => profile.Language;

    public bool IsGuest => profile.Kind == LoginType.LOGIN_TYPE_TOURISTS;

    public long Coins => Balance(BusiType.Coin);

    public long Cents => Balance(BusiType.Dollar);

    public long Balance(BusiType kind) => services.Ledger.Balance(Uid, kind);

    /// <summary>Takes a price; refuses when the balance does not cover it. The reason is the text of the player's history.</summary>
    public void Pay(Amount price, string reason)
    {
        if (price.Number < 0)
            throw new ArgumentOutOfRangeException(nameof(price), price, "A price is never negative.");
        if (!services.Ledger.Book(Uid, price with { Number = -price.Number }, Entry.Paid, reason))
            throw new Refusal(price.Kind == BusiType.Coin ? "@InsufficientCoins" : "@Server_BalanceTooLow");
    }

    /// <summary>Gives what was won or earned. Hand the item to <see cref="Balances"/> when the app shall show it.</summary>
    public ItemModelInfo Receive(Amount prize, string reason) => Credit(prize, Entry.Earned, reason);

    /// <summary>Gives back what was paid before; it does not count as earned.</summary>
    public void Return(Amount price, string reason) => Credit(price, Entry.Returned, reason);

    /// <summary>
    /// Does something at most once, however often it is asked for: a claim, an order, a settlement. Later calls get the
    /// first one's result.
    /// </summary>
    public T Once<T>(string task, Func<T> work) => Once(task, endsAt: null, work);

    /// <summary>The same for what has no result.</summary>
    public void Once(string task, Action work) => Once(task, () =>
    {
        work();
        return true;
    });

    /// <summary>
    /// The same for what an app asks again only because the answer got lost. It does so soon or never, so a week later the answer is
    /// forgotten: these are many.
    /// </summary>
    public T AnswerOnce<T>(string task, Func<T> work) => services.Database.Do(() =>
    {
        services.Database.Run($"delete from done where endsAt <= {services.Clock.Now}");
        return Once(task, services.Clock.Now + AnswerDays * Clock.Day, work);
    });

    /// <summary>Tells all features that listen what the player has done.</summary>
    public void Did(Deed deed) => services.Database.Do(() => services.Listeners.ForEach(hear => hear(this, deed)));

    /// <summary>The balances as every reply carries them: always all of them, and the items that the action has granted.</summary>
    public AccountMemberInfo Balances(params IEnumerable<ItemModelInfo> granted)
    {
        return services.Fill(this, new AccountMemberInfo
        {
            coin = Coins,
            money = Cents / 100.0,
            diamond = Balance(BusiType.Diamond),
            coupon = Balance(BusiType.Coupon),
            exper = Balance(BusiType.Exper),
            vouchers = Vouchers(),
            freeCount = (int)Balance(BusiType.TreasureFree),
            items = [.. granted],
        });
    }

    /// <summary>There is one kind of them, which is left out when he has none.</summary>
    private List<VoucherModuleResponse> Vouchers()
    {
        var vouchers = Balance(BusiType.Voucher);
        var perDollar = services.Settings.Get<AccountSettings>().VouchersPerDollar;
        return vouchers == 0
            ? []
            : [new() { Id = 1, Quantity = (int)vouchers, ExchangeCash = vouchers / (double)perDollar, exchangeRatio = perDollar }];
    }

    private T Once<T>(string task, long? endsAt, Func<T> work) => services.Database.Do(() =>
    {
        if (services.Database.One<string>($"select result from done where uid = {Uid} and task = {task}") is { } known)
            return JsonSerializer.Deserialize<T>(known, ProtocolJson.Options)!;
        var result = work();
        var text = JsonSerializer.Serialize(result, ProtocolJson.Options);
        services.Database.Run($"insert into done values ({Uid}, {task}, {text}, {endsAt})");
        return result;
    });

    private ItemModelInfo Credit(Amount gift, Entry entry, string reason)
    {
        if (gift.Number < 0)
            throw new ArgumentOutOfRangeException(nameof(gift), gift, "A gift is never negative.");
        services.Ledger.Book(Uid, gift, entry, reason);
        return services.Items.Show(gift, Language);
    }
}
