using Corvane;

namespace Server.Wallet;

/// <summary>Vouchers that were bought with cash. The code of one turns into coins for its buyer, once and whenever he likes.</summary>
internal sealed class Vouchers(Services services)
{
    private readonly Database database = services.Database;

    /// <summary>The coins for a code; none for a code that isn't his, or is used.</summary>
    public ItemModelInfo? Redeem(Player player, string code)
    {
        var cents = database.One<long>($"""
            update withdrawals set usedAt = {services.Clock.Now}
            where uid = {player.Uid} and code = {code} and code != '' and usedAt = 0
            returning worth
            """);
        if (cents == 0)
            return null;
        var coinsPerDollar = services.Settings.Get<Store.ExchangeSettings>().CoinsPerDollar;
        return player.Receive(Amount.Coins(cents * coinsPerDollar / 100), "@Server_Voucher");
    }

    /// <summary>Fills in the code and where it can be used. Only one that is used has dates.</summary>
    public T Describe<T>(T voucher, string code, long boughtAt, long usedAt = 0) where T : ShopVoucher
    {
        voucher.voucherNo = code;
        voucher.icon = services.Items.Picture(BusiType.Voucher);
        voucher.clickType = ClickType.ExchangeCodePage;
        voucher.clickValue = SerializeManager.SerializeObject(new ClickValue { boldStr = code });
        voucher.startTime = usedAt > 0 ? boughtAt : 0;
        voucher.endTime = usedAt;
        return voucher;
    }
}
