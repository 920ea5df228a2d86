using System.Security.Cryptography;
using Corvane;
using Server.Wallet;

namespace Server;

/// <summary>What players have won or redeemed, on its way to them: goods by parcel, cash to the balance, cards as their number.</summary>
internal sealed class Prizes(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table prizes (id integer primary key autoincrement, uid integer not null, status integer not null, prize text not null,
            address text not null default '', setAt integer not null default 0);
        create index prizesOfPlayer on prizes (uid);
        """,
    ];

    private readonly Database database = services.Database;

    /// <summary>
    /// Puts a prize into the player's list and returns its number. It says itself what it needs: an address for goods, a payout account for
    /// cash, nothing but a confirmation for cards.
    /// </summary>
    public long Give(Player player, MyPrizeResponse prize)
    {
        prize.time = services.Clock.Now;
        var status = prize.requireInfo == RequireInfoType.Redeem ? PrizeStatus.WaitConfirm : PrizeStatus.WaitInfo;
        var text = SerializeManager.SerializeObject(prize);
        return database.One<long>($"insert into prizes (uid, status, prize) values ({player.Uid}, {status}, {text}) returning id");
    }

    /// <summary>Sends a prize to the address or the account that the request names.</summary>
    public void Send(long id, Request request)
    {
        var prize = Waiting(id, request);
        var address = "";
        if (prize.requireInfo == RequireInfoType.Address)
            address = SerializeManager.SerializeObject(AddressOf(request))!;
        else if (prize.requireInfo == RequireInfoType.Account)
            prize.thirdAccount = PayoutAddress.Of(WithdrawAccountType.Paypal, request);
        else
            throw Refusal.Malformed("id");
        Move(id, prize, PrizeStatus.WaitDeliver, address);
    }

    /// <summary>Books cash, or makes a card.</summary>
    public void Confirm(long id, Request request)
    {
        var prize = Waiting(id, request);
        if (prize.requireInfo == RequireInfoType.Address)
            throw Refusal.Malformed("id");
        if (prize.itemId == BusiType.Dollar)
            request.Player.Receive(Amount.Cents((long)Math.Round(prize.itemNum * 100)), "@Server_Prize");
        else
        {
            prize.thirdAccount = RandomNumberGenerator.GetString("0123456789", 16);
            prize.thirdKey = RandomNumberGenerator.GetString("0123456789", 6);
        }
        Move(id, prize, PrizeStatus.Delivered, "");
    }

    /// <summary>A prize as it stands now; time alone delivers what was sent.</summary>
    public MyPrizeResponse Describe(long id, Request request)
    {
        var row = Own(id, request);
        var prize = SerializeManager.DeserializeObject<MyPrizeResponse>(row.Prize)!;
        var arrivesAt = row.SetAt + services.Settings.Get<PrizesSettings>().DeliveryMinutes * 60;
        var hasArrived = row.Status == PrizeStatus.WaitDeliver && arrivesAt <= services.Clock.Now;
        prize.id = (int)id;
        prize.status = hasArrived ? PrizeStatus.Delivered : row.Status;
        prize.statusText = request.Say($"@Server_Prize_{prize.status}");
        // The server may have listened elsewhere when the prize was won.
        if (Uri.TryCreate(prize.goodsIcon, UriKind.Absolute, out var icon) && icon.IsLoopback)
            prize.goodsIcon = new Uri(new Uri(services.Addresses.Files), icon.PathAndQuery).AbsoluteUri;
        if (SerializeManager.DeserializeObject<AddressInfo>(row.Address) is not { } address)
            return prize;
        prize.name = address.name;
        prize.mobile = address.mobile;
        prize.address = $"{address.area}, {address.city}, {address.country}";
        if (hasArrived)
        {
            prize.expressName = request.Say("@Server_Parcel");
            prize.expressNo = $"B{id:D8}";
        }
        return prize;
    }

    private AddressInfo AddressOf(Request request) => database.One<AddressInfo>(
        $"select * from addresses where id = {request.Long("addressId", 0)} and uid = {request.Player.Uid}")
        ?? throw new Refusal("@AddressEmpty");

    private void Move(long id, MyPrizeResponse prize, PrizeStatus status, string address)
    {
        var text = SerializeManager.SerializeObject(prize);
        database.Run(
            $"update prizes set prize = {text}, status = {status}, address = {address}, setAt = {services.Clock.Now} where id = {id}");
    }

    /// <summary>A prize that still waits for its winner's word.</summary>
    private MyPrizeResponse Waiting(long id, Request request)
    {
        var row = Own(id, request);
        if (row.Status is not (PrizeStatus.WaitInfo or PrizeStatus.WaitConfirm))
            throw new Refusal("@Server_DoneAlready");
        return SerializeManager.DeserializeObject<MyPrizeResponse>(row.Prize)!;
    }

    private Row Own(long id, Request request) =>
        database.One<Row>($"select * from prizes where id = {id} and uid = {request.Player.Uid}") ?? throw Refusal.Malformed("id");

    private sealed record Row(PrizeStatus Status, string Prize, string Address, long SetAt);
}
