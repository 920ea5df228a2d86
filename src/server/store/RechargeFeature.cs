/*
 * Sells packs in two steps: Order stores a numbered row, and the callback either cancels it or has
 * Confirm check the receipt and deliver through Grant. packOrders holds only what was asked for.
 * packPayments, written by Grant alone, is the record from which purchase limits, gifts that run
 * out and the total paid are counted. Listing and ordering both rest on IsOnSale, Left, EndOf and
 * TimesBought, so a change there alters what is shown and what can be ordered alike.
 */
using Qel.Protocol.Http;

namespace Server.Store;

/// <summary>Coin packs: the app orders one, the phone has it paid, and its receipt brings the coins once, however often it comes.</summary>
internal sealed class RechargeFeature(Services services) : Feature
{
    /// <summary>
    /// The same numbers arrive as orderStatus and are stored as status; a new order has the
    /// column's default, 0.
    /// </summary>
    private const int Paid = 1, Cancelled = 2;
    private const int LongestReceipt = 4000;

    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;
    private readonly StoreSettings settings = services.Settings.Get<StoreSettings>();

    public override IReadOnlyList<string> Tables =>
    [
        """
        create table packOrders (number text primary key, uid integer not null, pack integer not null, payment integer not null,
            status integer not null default 0, at integer not null);
        create table packPayments (receipt text primary key, uid integer not null, pack integer not null, cents integer not null,
            at integer not null);
        create index packPaymentsOfPlayer on packPayments (uid, pack);
        """,
    ];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetRechargeUrl, Packs);
        api.Get(RequestPaths.GetDiscountListUrl, Discounts);
        api.Post(RequestPaths.GetGoRechargeUrl, Order);
        api.Post(RequestPaths.GetGoRechargeCallbackUrl,
            request => request.Int("orderStatus", min: Paid, max: Cancelled) == Paid ? Confirm(request) : Cancel(request));
        api.Fill<CommonIndexModel>((player, index) =>
        {
            index.rechargeSwitch = 1;
            index.DiscounShowLimit = settings.OfferLimit;
            index.DiscountNum = settings.Packs.Count(pack => pack.Kind == RechargeType.Promotion && IsOnSale(player, pack));
        });
        api.Fill<OauthResponseModel>((player, user) =>
        {
            user.paymentList = WaysToPay(player);
            // Whole dollars, with halves going to the even number: 1250 cents become 12, and 1350
            // become 14.
            user.rechargeAmount = (int)Math.Round(CentsPaid(player) / 100.0);
        });
        api.Fill<AccountCenterResponseModel>((player, center) => center.paymentList = WaysToPay(player));
    }

    /// <summary>
    /// A sum over no rows is null, hence the coalesce for a player who has bought nothing.
    /// </summary>
    private long CentsPaid(Player player) =>
        database.One<long>($"select coalesce(sum(cents), 0) from packPayments where uid = {player.Uid}");

    /// <summary>
    /// All of them: the app names its products to the phone only once, for every player who follows on it. It hides what is not on sale.
    /// </summary>
    private List<RechargeInfo> Packs(Request request) => settings.Packs.ConvertAll(pack => Describe(pack, request));

    private List<RechargeConfigInfoModel> Discounts(Request request)
    {
        // Describe sets promotionLimit to 0 once a promotion has ended or is used up, which drops
        // it here. Packs of the other kinds stay whatever their limit says.
        var onSale = Packs(request).FindAll(static pack => pack.rechargeType != RechargeType.Promotion || pack.promotionLimit > 0);
        return onSale.ConvertAll(static pack => new RechargeConfigInfoModel
        {
            id = pack.id,
            money = pack.money,
            moneyPay = pack.moneyPay,
            title = pack.title,
            itemNum = pack.itemNum,
            itemPic = pack.itemPic,
            iapId = pack.iapId,
        });
    }

    private RechargeInfo Describe(Pack pack, Request request)
    {
        var player = request.Player;
        // A double, so that giftPrize below keeps its fraction: 5 vouchers at 10 per dollar are
        // worth 0.5, not 0.
        var perDollar = (double)services.Settings.Get<AccountSettings>().VouchersPerDollar;
        var gift = GiftOf(player, pack) is { } amount
            ? services.Items.Show(amount, request.Language)
            : new() { ItemName = "", ItemPic = "" };
        var picture = services.Url($"store/pack{pack.Picture}.png");
        // The limits are what is left, not what is allowed: with GiftTimes 3 and one bought,
        // giftLimit is 2, though 0 for a guest who looks at the voucher offer. giftTargetValue is
        // 1 only if the gift doubles the pack's coins, and a giftEndTime of 0 stands for no end.
        return new()
        {
            id = pack.Id,
            rechargeType = pack.Kind,
            iapId = pack.Product,
            money = pack.ListCents / 100.0,
            moneyPay = pack.Cents / 100.0,
            discount = "",
            title = request.Say("@Server_Pack", pack.Coins.ToString("N0", System.Globalization.CultureInfo.InvariantCulture)),
            itemName = request.Say("@Server_Item_Coin"),
            itemNum = pack.Coins,
            itemPic = picture,
            promotionImgUrl = picture,
            badge = gift.ItemNum > 0 && pack.Badge.Length > 0 ? services.Url($"store/{pack.Badge}.png") : "",
            giftItemId = gift.ItemId,
            GiftItemNum = gift.ItemNum,
            giftItemName = gift.ItemName,
            giftItemPic = gift.ItemPic,
            giftPrize = gift.ItemId == BusiType.Voucher ? gift.ItemNum / perDollar : 0,
            giftTip = "",
            giftLimit = CanUseGift(player, pack) ? Math.Max(0, pack.GiftTimes - TimesBought(player, pack)) : 0,
            giftTargetValue = pack.Gift == Amount.Coins(pack.Coins) ? 1 : 0,
            dayGiftLimit = pack.Kind == RechargeType.VoucherPromotion ? pack.GiftTimes : 0,
            giftEndTime = EndOf(player, pack) ?? 0,
            promotionLimit = pack.Kind != RechargeType.Normal && IsOnSale(player, pack) ? Left(player, pack) : 0,
            avatarFrame = pack.Frame,
            avatarFrameDay = pack.FrameDays,
            avatarPic = services.Frames.Picture(pack.Frame),
        };
    }

    private RechargeGoInfo Order(Request request)
    {
        var player = request.Player;
        var id = request.Int("id");
        var pack = settings.Packs.Find(pack => pack.Id == id) ?? throw Refusal.Malformed("id");
        // Packs also lists what is not on sale, so a known id is not enough. This is the only
        // place where the offer's end and limit stop a purchase; Confirm does not ask again.
        if (!IsOnSale(player, pack))
            throw new Refusal("@Server_OfferOver") { Code = 417, Status = 200 };
        // Whatever is not Huawei is stored as Google. The choice matters later, as it decides how
        // Confirm reads the receipt.
        var payment = request.Int("payType") == (int)PayType.Huawei ? PayType.Huawei : PayType.Google;
        // For a Huawei order the phone signs this number together with the product, and it becomes
        // the receipt's transaction.
        var number = Guid.NewGuid().ToString("N");
        database.Run($"""
            insert into packOrders (number, uid, pack, payment, at)
            values ({number}, {player.Uid}, {pack.Id}, {payment}, {clock.Now})
            """);
        return new()
        {
            id = pack.Id,
            payment = (int)payment,
            rechargeNo = number,
            identifier = pack.Product,
            thirdPayUrl = "",
            callback = "",
        };
    }

    /// <summary>
    /// What was paid is delivered, even if its order was given up or its offer has ended since. A purchase from an earlier run of the app
    /// comes without an order.
    /// </summary>
    private RechargeCallbackResponse Confirm(Request request)
    {
        var player = request.Player;
        var number = request.Text("rechargeNo");
        var orderData = request.Text("orderData", LongestReceipt);
        // The uid in the condition keeps a player from confirming under somebody else's order
        // number.
        var (orderedId, payment) = database.One<(int, PayType)>(
            $"select pack, payment from packOrders where number = {number} and uid = {player.Uid}");
        var ordered = settings.Packs.Find(pack => pack.Id == orderedId);
        var receipt = payment == PayType.Huawei ? Receipt.OfDevice(orderData, ordered?.Product ?? "", number) : Receipt.OfStore(orderData);
        // The pack comes from the product named in the signed receipt, not from the order, so the
        // receipt decides what is delivered.
        var paid = settings.Packs.Find(pack => pack.Product == receipt?.Product);
        // With an order number, the receipt must be for the ordered pack; without one there is
        // nothing to compare. Two packs not found would count as equal, which is why paid is also
        // tested for null below.
        var isOrdered = number.Length == 0 || paid == ordered;
        if (receipt is null || paid is null || !isOrdered || BelongsToAnother(receipt, player))
            return new() { payStatus = PayStatus.Fail, tips = request.Say("@Server_BadReceipt") };

        // Keyed by the transaction and not by the order, so the same receipt sent under another
        // order number, or under none, still counts as one purchase.
        var granted = player.Once($"pack/{receipt.Transaction}", () => Grant(player, paid, receipt));
        // Also turns a cancelled order into a paid one. An empty number matches no row.
        database.Run($"update packOrders set status = {Paid} where number = {number}");
        return new() { payStatus = PayStatus.Success, tips = "", costMoney = paid.Cents / 100.0, memberInfo = player.Balances(granted) };
    }

    /// <summary>
    /// Grant stores each transaction with its buyer, so a receipt that one player has used fails
    /// for others, while he may send it again himself.
    /// </summary>
    private bool BelongsToAnother(Receipt receipt, Player player) =>
        database.One<int>($"select count(*) from packPayments where receipt = {receipt.Transaction} and uid != {player.Uid}") > 0;

    private List<ItemModelInfo> Grant(Player player, Pack pack, Receipt receipt)
    {
        List<ItemModelInfo> items = [player.Receive(Amount.Coins(pack.Coins), "@Server_PackBought")];
        // Must come before the payment is inserted, because GiftOf counts payments. With GiftTimes
        // 1, the first purchase finds 0 earlier ones and brings the gift; counted after the insert
        // it would find 1 and bring none.
        if (GiftOf(player, pack) is { } gift)
            items.Add(player.Receive(gift, "@Server_PackGift"));
        if (pack.Frame > 0)
            items.Add(services.Frames.Give(player, pack.Frame, pack.FrameDays));
        // The price is stored with the payment, so the total paid stays right when a pack's price
        // changes later.
        database.Run($"insert into packPayments values ({receipt.Transaction}, {player.Uid}, {pack.Id}, {pack.Cents}, {clock.Now})");
        database.Run($"update accounts set isVip = 1 where uid = {player.Uid}");
        player.Did(new Bought(pack.Cents));
        return items;
    }

    private RechargeCallbackResponse Cancel(Request request)
    {
        // A cancellation that arrives after the payment leaves the order paid.
        database.Run($"""
            update packOrders set status = {Cancelled}
            where number = {request.Text("rechargeNo")} and uid = {request.Player.Uid} and status != {Paid}
            """);
        return new() { payStatus = PayStatus.Fail, tips = "" };
    }

    private bool IsOnSale(Player player, Pack pack)
    {
        if (pack.Kind == RechargeType.Normal)
            return true;
        // The end itself is already too late: an offer that ends at 1000 is over when the clock
        // shows 1000.
        var hasEnded = EndOf(player, pack) is { } end && end <= clock.Now;
        return !hasEnded && Left(player, pack) > 0;
    }

    /// <summary>Vouchers pay in the prize draws, which are for members.</summary>
    private static bool CanUseGift(Player player, Pack pack) => !player.IsGuest || pack.Kind != RechargeType.VoucherPromotion;

    /// <summary>How often an offer may still be taken.</summary>
    private int Left(Player player, Pack pack)
    {
        var limit = pack.Kind == RechargeType.Promotion ? settings.OfferLimit : pack.GiftTimes;
        // Orders placed while an offer was open are delivered even when paid later, so more may be
        // bought than the limit: 1 allowed and 2 bought gives 0, not -1.
        return Math.Max(0, limit - TimesBought(player, pack));
    }

    /// <summary>
    /// The voucher offer ends with each day and is back the next. Others run for Days from the
    /// creation of the account, so each player has an end of his own; null means that there is
    /// none.
    /// </summary>
    private long? EndOf(Player player, Pack pack)
    {
        if (pack.Kind == RechargeType.VoucherPromotion)
            return clock.NextMidnight;
        return pack.Days > 0 ? player.Profile.CreatedAt + pack.Days * Clock.Day : null;
    }

    /// <summary>The gift of an offer is a part of what is paid for, so only ordinary packs run out of theirs.</summary>
    private Amount? GiftOf(Player player, Pack pack)
    {
        // An ordinary pack with GiftTimes 0 brings its gift every time.
        var runsOut = pack is { Kind: RechargeType.Normal, GiftTimes: > 0 };
        return runsOut && TimesBought(player, pack) >= pack.GiftTimes ? null : pack.Gift;
    }

    /// <summary>Today for the voucher offer, ever for the others.</summary>
    private int TimesBought(Player player, Pack pack)
    {
        // With GiftTimes 2, two voucher packs bought today leave none for today, and tomorrow the
        // count starts at 0 again. For other packs the range covers all payments, so their limits
        // do not renew.
        var (since, until) = pack.Kind == RechargeType.VoucherPromotion ? (clock.Midnight, clock.EndOfDay) : (0, long.MaxValue);
        return database.One<int>(
            $"select count(*) from packPayments where uid = {player.Uid} and pack = {pack.Id} and at between {since} and {until}");
    }

    /// <summary>
    /// Called from fill handlers, which have a player but no request, so the language is taken from
    /// the player.
    /// </summary>
    private List<PaymentInfo> WaysToPay(Player player) =>
        [.. new[] { PayType.Google, PayType.Huawei }.Select(way => new PaymentInfo
        {
            payType = way,
            name = services.Texts.Say(player.Language, way == PayType.Google ? "@Server_PayInStore" : "@Server_PayByPhone"),
            icon = "",
        })];
}
