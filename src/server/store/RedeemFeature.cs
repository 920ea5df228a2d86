/*
 * Serves the shop in which coins buy avatar frames and goods. An exchange goes by its id: to Buy
 * when a frame offer has that id, and otherwise to Redeem. Buy charges the player, adds the
 * vouchers and gives the frame at once, without a row in redemptions. Redeem charges him, writes a
 * row and creates a prize, whose number it then stores in that row. Records brings the two
 * together again: name and picture come from the row, status and delivery from the prize.
 */
using Qel.Protocol.Http;

namespace Server.Store;

/// <summary>What coins buy: frames for the avatar, and goods, which then travel like prizes.</summary>
internal sealed class RedeemFeature(Services services) : Feature
{
    private readonly Database database = services.Database;
    private readonly ExchangeSettings settings = services.Settings.Get<ExchangeSettings>();

    /// <summary>
    /// Redeem alone writes here. The name is the good's key for its texts and picture, and prize
    /// stays 0 until the prize has been created.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        """
        create table redemptions (id integer primary key autoincrement, uid integer not null, name text not null,
            prize integer not null default 0);
        create index redemptionsOfPlayer on redemptions (uid);
        """,
    ];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetExchangeUrl, static _ => new List<ExchangePropInfo>());
        api.Get(RequestPaths.ExchangeNewPropUrl, request =>
        {
            var offers = settings.Frames.ConvertAll(offer => Describe(offer, request));
            return services.Fill(request.Player, new ExchangeListResponse { list = offers });
        });
        api.Get(RequestPaths.GetMaterialUrl, request => settings.Goods.ConvertAll(good => Describe(good, request)));
        api.Get(RequestPaths.GetExchangeRecordUrl, Records);
        api.Post(RequestPaths.ExchangeUrl, request =>
        {
            // Frames and goods share one range of ids, and frames are searched first: if a frame
            // and a good both had id 7, the good could not be bought. An id that neither list has
            // is refused as malformed.
            var id = request.Int("id");
            if (settings.Frames.Find(offer => offer.Id == id) is { } frame)
                return Buy(frame, request);
            return Redeem(settings.Goods.Find(good => good.Id == id) ?? throw Refusal.Malformed("id"), request);
        });
        services.Accounts.Deleting += player => database.Run($"delete from redemptions where uid = {player.Uid}");
    }

    private ExchangeInfo Buy(FrameOffer offer, Request request)
    {
        var player = request.Player;
        // Both refusals come before Pay, so a player who may not have the frame loses no coins by
        // asking.
        if (offer.ForVips && !player.Profile.IsVip)
            throw new Refusal("@User_Store_Vip_Tips");
        if (services.Frames.HasForEver(player, offer.Frame))
            throw new Refusal("@Server_FrameYoursAlready");
        player.Pay(Amount.Coins(offer.Coins), "@Server_Item_AvatarFrame");
        player.Receive(new(BusiType.Voucher, offer.Vouchers), "@Server_FrameGift");
        var frame = services.Frames.Give(player, offer.Frame, offer.Days);
        return new() { tips = request.Say("@collectSuccess"), memberInfo = player.Balances(frame) };
    }

    private ExchangeInfo Redeem(Good good, Request request)
    {
        var player = request.Member;
        player.Pay(Amount.Coins(good.Coins), "@Server_Redeemed");
        // The row comes first because the prize takes its id as issue, while the prize's own
        // number is known only after Give; hence the update below. If the row gets id 12 and Give
        // answers 40, the prize has issue 12 and row 12 ends with prize = 40.
        var number = database.One<int>($"insert into redemptions (uid, name) values ({player.Uid}, {good.Name}) returning id");
        var title = request.Say($"@Server_Good_{good.Name}");
        var prize = services.Prizes.Give(player, new()
        {
            issue = number,
            title = title,
            shortName = title,
            specifications = request.Say($"@Server_GoodText_{good.Name}"),
            goodsIcon = Picture(good.Name),
            num = 1,
            itemNum = 1,
            requireInfo = good.Needs,
        });
        // With Redeem as its need, the prize is only created; with any other, it is also sent
        // within this request.
        if (good.Needs != RequireInfoType.Redeem)
            services.Prizes.Send(prize, request);
        database.Run($"update redemptions set prize = {prize} where id = {number}");
        return new() { tips = request.Say("@Server_RedeemedTips"), memberInfo = player.Balances() };
    }

    private List<ExchangeRecordInfo> Records(Request request)
    {
        var (limit, offset) = request.Page;
        // Ids rise with each redemption, so the newest comes first: a limit of 20 at offset 20
        // gives the 21st to the 40th newest.
        var rows = database.All<(int Id, string Name, long Prize)>(
            $"select id, name, prize from redemptions where uid = {request.Player.Uid} order by id desc limit {limit} offset {offset}");
        return rows.ConvertAll(row =>
        {
            // Texts and pictures are found by the name stored in the row, not through the
            // settings. A good that is no longer offered still needs them for its old records.
            var prize = services.Prizes.Describe(row.Prize, request);
            return new ExchangeRecordInfo
            {
                id = row.Id,
                orderNo = $"{row.Id}",
                toItemName = request.Say($"@Server_Good_{row.Name}"),
                toItemPic = Picture(row.Name),
                toItemNum = prize.num,
                time = prize.time,
                status = (int)prize.status,
                tips = prize.statusText,
                requireInfo = (int)prize.requireInfo,
                thirdAccount = prize.thirdAccount,
                name = prize.name,
                mobile = prize.mobile,
                address = prize.address,
                expressName = prize.expressName,
                expressNo = prize.expressNo,
            };
        });
    }

    /// <summary>
    /// Three things make up an offer: item is the frame, giftItem the vouchers that come with it,
    /// and fromItem the price. A frame for 7 days at 500 coins with 2 vouchers has itemNum 7,
    /// giftItemNum 2 and fromItemNum 500.
    /// </summary>
    private ExchangeConfigItemModel Describe(FrameOffer offer, Request request) => new()
    {
        id = offer.Id,
        title = request.Say($"@Server_Frame_{offer.Frame}"),
        isVip = offer.ForVips ? 1 : 0,
        itemId = offer.Frame,
        itemName = request.Say("@Server_Item_AvatarFrame"),
        itemType = BusiItemType.Prop,
        itemPropType = BusiItemProType.AvatarFrame,
        itemNum = offer.Days,
        itemPic = services.Frames.Picture(offer.Frame),
        giftItemId = (int)BusiType.Voucher,
        giftItemName = request.Say("@Server_Item_Voucher"),
        giftItemNum = offer.Vouchers,
        giftItemPic = services.Items.Picture(BusiType.Voucher),
        fromItemId = (int)BusiType.Coin,
        fromItemName = request.Say("@Server_Item_Coin"),
        fromItemNum = offer.Coins,
        fromItemPic = services.Items.Picture(BusiType.Coin),
        watchCount = services.Frames.ByVideos(offer.Frame) is (1, _) ? 1 : 0, // the store offers a single video, or none
        watchGetItemNum = services.Frames.ByVideos(offer.Frame)?.Days ?? 0,
    };

    /// <summary>
    /// The discount is the list price itself, not a difference: ListCoins 800 and Coins 600 give
    /// "800" beside a price of 600. Without a list price or a badge, its field is empty.
    /// </summary>
    private MaterialInfo Describe(Good good, Request request) => new()
    {
        id = good.Id,
        title = request.Say($"@Server_Good_{good.Name}"),
        itemName = request.Say($"@Server_GoodText_{good.Name}"),
        itemNum = 1,
        itemPic = Picture(good.Name),
        badge = good.Badge.Length > 0 ? Picture(good.Badge) : "",
        discount = good.ListCoins > 0 ? $"{good.ListCoins}" : "",
        fromItemName = request.Say("@Server_Item_Coin"),
        fromItemNum = good.Coins,
        fromItemPic = services.Items.Picture(BusiType.Coin),
        requireInfo = (int)good.Needs,
    };

    private string Picture(string name) => services.Url($"store/{name}.png");
}
