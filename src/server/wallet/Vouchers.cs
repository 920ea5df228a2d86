using Corvane;

namespace Server.Wallet;

/// <summary>Vouchers that were bought with cash. The code of one turns into coins for its buyer, once and while it is valid.</summary>
internal sealed class Vouchers(Services services)
{
    private readonly Database database = services.Database;
    private readonly long lifeSeconds = services.Settings.Get<WithdrawSettings>().VoucherDays * Clock.Day;

    /// <summary>The coins for a code; none for a code that isn't his, is used or too old.</summary>
    public ItemModelInfo? Redeem(Player player, string code)
    {
        var clock = services.Clock;
        var cents = database.One<long>($"""
            update withdrawals set usedAt = {clock.Now}
            where uid = {player.Uid} and code = {code} and code != '' and usedAt = 0 and at + {lifeSeconds} >= {clock.Midnight}
            returning worth
            """);
        if (cents == 0)
            return null;
        var coinsPerDollar = services.Settings.Get<Store.ExchangeSettings>().CoinsPerDollar;
        return player.Receive(Amount.Coins(cents * coinsPerDollar / 100), "@Server_Voucher");
    }

    /// <summary>Fills in the code, how long it can be used, and where. One that is used has ended with its use.</summary>
    public T Describe<T>(T voucher, string code, long boughtAt, long usedAt = 0) where T : ShopVoucher
    {
        voucher.voucherNo = code;
        voucher.icon = services.Items.Picture(BusiType.Voucher);
        voucher.clickType = ClickType.ExchangeCodePage;
        voucher.clickValue = SerializeManager.SerializeObject(new ClickValue { boldStr = code });
        voucher.startTime = boughtAt;
        voucher.endTime = usedAt > 0 ? usedAt : EndOf(boughtAt);
        return voucher;
    }

    /// <summary>The day that the app writes on it counts until midnight.</summary>
    private long EndOf(long boughtAt) => services.Clock.EndOf(boughtAt + lifeSeconds);
}
