/*
 * Tests buying packs for money: Order opens an order, Receipt makes the proof of a purchase, and
 * Confirm hands it in and returns the verdict. A receipt pays once, whether its order number comes
 * with it or not, and a wrong one is answered with PayStatus.Fail and a reason. The last test buys
 * limited offers and moves the clock to see them end or return.
 */
using static Server.Tests.Store.Till;

namespace Server.Tests.Store;

public class RechargeTests
{
    /// <summary>
    /// Ids of packs in the shop. The coins, limits and offers expected below belong to these packs,
    /// so a change to the packs has to be followed here.
    /// </summary>
    private const int Plain = 2, Starter = 11, LastOffer = 13, Vouchers = 21;

    [Fact]
    public async Task A_receipt_is_answered_the_same_and_paid_once_with_or_without_its_order()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        var order = (await Order(app, Plain)).data!;
        var receipt = Receipt(order.identifier!, "first");
        // The app reports a status of its own before the receipt is handed in; the receipt must
        // pay all the same.
        await app.Post<ResponseModelOfRechargeCallbackResponse>(
            RequestPaths.GetGoRechargeCallbackUrl, ("rechargeNo", order.rechargeNo!), ("orderStatus", 2));

        // The third try has no order number, so the receipt alone has to lead to the payment
        // already made. The answer repeats 10,000 + 52,000 = 62,000 instead of adding to it.
        foreach (var number in new[] { order.rechargeNo!, order.rechargeNo!, "" })
        {
            var verdict = await Confirm(app, number, receipt);
            Assert.Equal((PayStatus.Success, 4.99), (verdict.payStatus, verdict.costMoney));
            Assert.Equal((62000, 52000), (verdict.memberInfo!.coin, verdict.memberInfo.items.Single().ItemNum));
        }

        // A purchase that was left over arrives under the same order as the new one, and both were paid.
        Assert.Equal(114000, (await Confirm(app, order.rechargeNo!, Receipt(order.identifier!, "second"))).memberInfo!.coin);
        var user = await app.SignIn(app.User.uid);
        // Two payments of 4.99 make 9.98, which is told as 10.
        Assert.Equal((UserIdentity.Vip, 10), (user.userIdentity, user.rechargeAmount));
    }

    [Fact]
    public async Task Forged_altered_and_foreign_receipts_give_nothing()
    {
        await using var server = await TestServer.Start();
        var (app, other) = (await server.SignIn(), await server.SignIn());
        var order = (await Order(app, Plain)).data!;
        var dear = (await Order(app, 6)).data!;
        var onDevice = (await Order(app, Plain, PayType.Huawei)).data!;
        var foreign = (await Order(other, Plain)).data!;
        var (own, used) = (Receipt(order.identifier!, "own"), Receipt(order.identifier!, "used"));
        // The other player spends this receipt first, so that below it is sound but used up, while
        // own stays unspent throughout.
        await Confirm(other, foreign.rechargeNo!, used);

        (string?, string)[] wrong =
        [
            (order.rechargeNo, ""),
            (order.rechargeNo, own[..^1] + "x"),
            (dear.rechargeNo, own.Replace(order.identifier!, dear.identifier)),
            (dear.rechargeNo, own),
            (foreign.rechargeNo, own),
            (order.rechargeNo, used),
            ("", used),
            ("", Receipt("no-such-pack", "odd")),
            ("", $"no json|{TestProof.Of("no json")}"),
            (onDevice.rechargeNo, TestProof.Of($"{order.identifier} {order.rechargeNo}")),
        ];
        // The cases in order: no receipt, a changed last character, a changed pack under the old
        // proof, another pack's order, another player's order, a spent receipt with and without a
        // number, an unknown pack, text that isn't JSON, and a proof made for a different order
        // number.
        foreach (var (number, data) in wrong)
        {
            var verdict = await Confirm(app, number!, data);
            Assert.Equal((PayStatus.Fail, null), (verdict.payStatus, verdict.memberInfo));
            Assert.NotEmpty(verdict.tips!);
        }

        // This kind of order is proved by its own identifier and number instead of a receipt. A
        // balance of 62,000 also shows that the failed tries gave nothing.
        var proof = TestProof.Of($"{onDevice.identifier} {onDevice.rechargeNo}");
        Assert.Equal(62000, (await Confirm(app, onDevice.rechargeNo!, proof)).memberInfo!.coin);
    }

    [Fact]
    public async Task Offers_run_out_and_end_and_the_voucher_offer_comes_back_the_next_day()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        async Task<int> Offers() => (await app.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl)).data!.DiscountNum;
        // Names the receipt after the order number, so that two purchases of the same pack differ.
        // A declined order has no data and ends the test here.
        async Task<AccountMemberInfo> Buy(int pack) => (await Order(app, pack)).data is { } order
            ? (await Confirm(app, order.rechargeNo!, Receipt(order.identifier!, order.rechargeNo!))).memberInfo!
            : throw new InvalidOperationException("The order was declined.");

        Assert.Equal(3, await Offers());
        var bought = (await Buy(LastOffer)).items.Select(static item => item.ItemId);
        Assert.Equal([BusiType.Coin, BusiType.Dollar, BusiType.AvatarFrame], bought);
        await Buy(Vouchers);
        // Two purchases bring 20 vouchers each and use up the pack's limit for the day.
        Assert.Equal(40, (await Buy(Vouchers)).vouchers!.Single().Quantity);
        // 417 declines an order. The count falls from 3 to 2 through LastOffer alone, since the
        // voucher pack isn't counted for a guest.
        Assert.Equal((417, 417, 2), ((await Order(app, LastOffer)).code, (await Order(app, Vouchers)).code, await Offers()));

        server.Time.Advance(TimeSpan.FromDays(7));
        // A week later the Starter offer has ended and left the count, while the voucher pack can
        // be ordered again.
        Assert.Equal((417, 200, 1), ((await Order(app, Starter)).code, (await Order(app, Vouchers)).code, await Offers()));

        // A guest, who can't use vouchers, is offered none.
        async Task<int> VoucherPacks(TestApp of) => (await of.Get<ResponseModelOfRechargeResponseModel>(RequestPaths.GetRechargeUrl))
            .data!.Single(static pack => pack.id == Vouchers).giftLimit;
        // The new member is offered 2, the same number that was bought above before orders were
        // declined.
        Assert.Equal((0, 2), (await VoucherPacks(app), await VoucherPacks(await server.SignInMember())));
    }
}
