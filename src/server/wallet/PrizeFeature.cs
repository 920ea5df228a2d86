/*
 * Serves the list of a player's prizes and takes his two answers to one: where to send it, or that
 * he confirms it. Prizes does the work on the rows; Answer runs the step that belongs to the
 * request and then describes the prize anew for the reply. A control command gives the newest
 * player a sample, which then takes the same way as other prizes.
 */
using Qel.Protocol.Http;

namespace Server.Wallet;

/// <summary>The list of a player's prizes, and his word on where they shall go.</summary>
internal sealed class PrizeFeature(Services services) : Feature
{
    private readonly Database database = services.Database;
    private readonly Prizes prizes = services.Prizes;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetAccountPrizesUrl, request =>
        {
            var (limit, offset) = request.Page;
            // Only the ids are read here. Describe reads each row itself and works out from the
            // time whether the prize has arrived.
            var ids = database.All<long>(
                $"select id from prizes where uid = {request.Player.Uid} order by id desc limit {limit} offset {offset}");
            return ids.ConvertAll(id => prizes.Describe(id, request));
        });
        api.Post(RequestPaths.SetAccountPrizesUrl, request => Answer(request, prizes.Send));
        api.Post(RequestPaths.ConfirmPrizeUrl, request => Answer(request, prizes.Confirm));
        services.Accounts.Deleting += player => database.Run($"delete from prizes where uid = {player.Uid}");
        api.Control("prize", "[goods|card|cash]: gives a prize to the newest player",
            words => prizes.Give(services.Accounts.Newest, Sample(words.FirstOrDefault("goods"))));
    }

    /// <summary>
    /// What a sample needs decides how it starts in Prizes.Give: the card as WaitConfirm, the shirt
    /// and the cash as WaitInfo. An unknown word gives the shirt.
    /// </summary>
    private MyPrizeResponse Sample(string kind) => kind switch
    {
        "cash" => Sample("$5", services.Items.Picture(BusiType.Dollar), RequireInfoType.Paypal, BusiType.Dollar, 5),
        "card" => Sample("Gift card", services.Url("store/card.png"), RequireInfoType.Redeem),
        _ => Sample("Football shirt", services.Url("store/shirt.png"), RequireInfoType.Address),
    };

    private PrizeSetResponse Answer(Request request, Action<long, Request> step)
    {
        step(request.Long("id"), request);
        // Read again because the step has rewritten the row. A step that refuses throws, so no
        // reply is built for it.
        var prize = prizes.Describe(request.Long("id"), request);
        return new() { tips = TipOf(prize, request), status = prize.status, statusText = prize.statusText };
    }

    /// <summary>What has come of a prize at once; empty for one that is still on its way.</summary>
    private static string TipOf(MyPrizeResponse prize, Request request)
    {
        if (prize.status != PrizeStatus.Delivered)
            return "";
        return prize.itemId == BusiType.Dollar ? request.Say("@Server_PrizeOfCash", prize.itemNum) : request.Say("@Server_PrizeOfCard");
    }

    /// <summary>
    /// The number counts whole units: Prizes.Confirm books the 5 of the cash sample as 500 cents.
    /// </summary>
    private static MyPrizeResponse Sample(string title, string picture, RequireInfoType needs, BusiType kind = 0, double number = 1) =>
        new()
        {
            issue = 1,
            title = title,
            shortName = title,
            specifications = "",
            goodsIcon = picture,
            num = 1,
            requireInfo = needs,
            itemId = kind,
            itemNum = number,
        };
}
