using System.Security.Cryptography;
using Corvane;
using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Wallet;

/// <summary>The won prizes: goods go to an address, cash to the balance, cards show their number.</summary>
internal sealed class PrizeFeature(Services services) : Feature
{
    const int DeliveryMinutes = 10;

    readonly Database database = services.Database;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetAccountPrizesUrl, request =>
        {
            var (uid, (limit, offset)) = (request.Player.Uid, request.Page);
            return database.All<Row>($"select * from prizes where uid = {uid} order by id desc limit {limit} offset {offset}").ConvertAll(row => Describe(row, request));
        });
        api.Post(RequestPaths.SetAccountPrizesUrl, Send);
        api.Post(RequestPaths.ConfirmPrizeUrl, Confirm);
        services.Accounts.Deleting += player => database.Run($"delete from prizes where uid = {player.Uid}");
        api.Control("prize", ": gives goods to the newest player", _ => services.Prizes.Give(services.Accounts.Newest,
            new() { title = "Football", shortName = "Football", specifications = "", goodsIcon = services.Items.Picture(BusiType.Ticket), num = 1, requireInfo = RequireInfoType.Address }));
    }

    /// <summary>Sends goods to an address of the player.</summary>
    PrizeSetResponse Send(Request request)
    {
        var row = Own(request, PrizeStatus.WaitInfo);
        var address = database.One<AddressInfo>($"select * from addresses where id = {request.Long("addressId", 0)} and uid = {request.Player.Uid}");
        if (Read(row).requireInfo == RequireInfoType.Address && address is null)
            throw new Refusal("@Server_AddressIncomplete");
        return Move(row, PrizeStatus.WaitDeliver, SerializeManager.SerializeObject(address) ?? "", request);
    }

    /// <summary>Books cash, or shows a card.</summary>
    PrizeSetResponse Confirm(Request request)
    {
        var row = Own(request, PrizeStatus.WaitInfo, PrizeStatus.WaitConfirm);
        var prize = Read(row);
        if (prize.requireInfo is RequireInfoType.Address or RequireInfoType.Account)
            throw Refusal.Malformed("id");
        if (prize.itemId == BusiType.Dollar)
            request.Player.Receive(Amount.Cents((long)Math.Round(prize.itemNum * 100)), "@Server_Prize");
        else
            (prize.thirdAccount, prize.thirdKey) = (RandomNumberGenerator.GetString("0123456789", 16), RandomNumberGenerator.GetString("0123456789", 6));
        database.Run($"update prizes set prize = {SerializeManager.SerializeObject(prize)} where id = {row.Id}");
        return Move(row, PrizeStatus.Delivered, "", request);
    }

    PrizeSetResponse Move(Row row, PrizeStatus status, string address, Request request)
    {
        database.Run($"update prizes set status = {status}, address = {address}, setAt = {services.Clock.Now} where id = {row.Id}");
        return new() { tips = "", status = status, statusText = request.Say($"@Server_Prize_{status}") };
    }

    MyPrizeResponse Describe(Row row, Request request)
    {
        var prize = Read(row);
        prize.id = (int)row.Id;
        prize.status = row.Status == PrizeStatus.WaitDeliver && row.SetAt + DeliveryMinutes * 60 <= services.Clock.Now ? PrizeStatus.Delivered : row.Status;
        prize.statusText = request.Say($"@Server_Prize_{prize.status}");
        if (SerializeManager.DeserializeObject<AddressInfo>(row.Address) is not { } address)
            return prize;
        (prize.name, prize.mobile, prize.address) = (address.name, address.mobile, $"{address.area}, {address.city}, {address.country}");
        if (prize.status == PrizeStatus.Delivered)
            (prize.expressName, prize.expressNo) = (request.Say("@Server_Parcel"), $"B{row.Id:D8}");
        return prize;
    }

    static MyPrizeResponse Read(Row row) => SerializeManager.DeserializeObject<MyPrizeResponse>(row.Prize)!;

    /// <summary>A prize that belongs to whoever asks and still waits for this.</summary>
    Row Own(Request request, params ReadOnlySpan<PrizeStatus> waiting)
    {
        var row = database.One<Row>($"select * from prizes where id = {request.Long("id")} and uid = {request.Player.Uid}") ?? throw Refusal.Malformed("id");
        return waiting.Contains(row.Status) ? row : throw new Refusal("@Server_DoneAlready");
    }

    sealed record Row(long Id, PrizeStatus Status, string Prize, string Address, long SetAt);
}
