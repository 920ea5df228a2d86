namespace Server.Draws;

/// <summary>What real players buy, and what becomes of it: a prize, nothing, or all that they paid.</summary>
internal sealed class Orders(Services services, Timetable timetable)
{
    public const string Table = """
        create table drawOrders (id integer primary key autoincrement, uid integer not null, issueId integer not null,
            sold integer not null, units integer not null, at integer not null, cents integer not null, vouchers integer not null,
            free integer not null, status integer not null, frozenUntil integer not null);
        create index drawOrdersOfIssue on drawOrders (issueId);
        create index drawOrdersOfPlayer on drawOrders (uid, status)
        """;

    public const string Reason = "@Server_Game_Treasure";

    private readonly Database database = services.Database;
    private readonly DrawsSettings settings = timetable.Settings;

    /// <summary>Sells units for free orders, vouchers and cash, which together must be their price to the cent.</summary>
    public void Buy(Player player, Issue issue, Fields order)
    {
        var units = order.Int("buyNum", min: 1);
        Allow(player, issue, units);

        var free = order.Int("freeCount", 0, max: issue.Product.TakesFreeOrders ? units : 0);
        var price = (long)(units - free) * issue.Product.UnitCents;
        var vouchers = order.Int("voucherQuantity", 0);
        var cents = price - (vouchers == 0 ? 0 : WorthOf(vouchers, order.Cents("voucherMoney"), price));
        if (order.Cents("buyMoney") != cents)
            throw Refusal.Malformed("buyMoney");

        foreach (var part in Parts(cents, vouchers, free))
            player.Pay(part, Reason);
        var isFrozen = issue.PurchasesOf(player.Uid).Count() + 1 >= settings.FreezesAfter;
        var frozenUntil = isFrozen ? services.Clock.Now + settings.FreezeSeconds : 0;
        var bought = new Order(player.Uid, issue.Sold, units, services.Clock.NowInMilliseconds);
        Store(player, issue, bought, cents, vouchers, free, frozenUntil);
        player.Did(new Played(GameId.Treasure, 0));
    }

    /// <summary>Writes an order down that has been paid for.</summary>
    public void Store(Player player, Issue issue, Order order, long cents = 0, int vouchers = 0, int free = 0, long frozenUntil = 0) =>
        database.Run($"""
            insert into drawOrders (uid, issueId, sold, units, at, cents, vouchers, free, status, frozenUntil)
            values ({player.Uid}, {issue.Id}, {order.Sold}, {order.Units}, {order.At}, {cents}, {vouchers}, {free},
                {ProjectStatus.Wait}, {frozenUntil})
            """);

    /// <summary>Before this time the player can't buy in the issue again. Who has all that he may have waits for nothing.</summary>
    public long FrozenUntil(Player player, Issue issue) => issue.UnitsOf(player.Uid) >= settings.UserLimit
        ? 0
        : database.One<long>($"select coalesce(max(frozenUntil), 0) from drawOrders where issueId = {issue.Id} and uid = {player.Uid}");

    public void Thaw(Player player, Issue issue) =>
        database.Run($"update drawOrders set frozenUntil = 0 where issueId = {issue.Id} and uid = {player.Uid}");

    /// <summary>Settles the player's orders in all issues that are over, each once.</summary>
    public void Settle(Player player)
    {
        foreach (var id in OpenIds(player))
        {
            // A product that the settings no longer know counts as cancelled, and so does an issue that other times have put off: it wasn't
            // on sale yet when he bought.
            var product = timetable.ProductOf(id % Issue.MostProducts);
            var issue = product is null ? null : timetable.Get(product, id / Issue.MostProducts);
            if (issue is not null && issue.PurchasesOf(player.Uid).First().At < issue.Start * 1000)
                issue = null;
            if (issue is { IsOver: false })
                continue;
            var status = StatusOf(issue?.Winner, player);
            database.Run($"update drawOrders set status = {status} where issueId = {id} and uid = {player.Uid}");
            if (status == ProjectStatus.Cancel)
                GiveBack(player, id, product);
            else if (status == ProjectStatus.Win)
                Award(player, issue!);
        }
    }

    /// <summary>The issues that the player takes part in and that are still to be decided.</summary>
    public IEnumerable<Issue> OpenIssues(Player player) => OpenIds(player).Select(timetable.Find).OfType<Issue>();

    private List<int> OpenIds(Player player) =>
        database.All<int>($"select distinct issueId from drawOrders where uid = {player.Uid} and status = {ProjectStatus.Wait}");

    /// <summary>What becomes of a player's orders; without a winner the issue was cancelled.</summary>
    private static ProjectStatus StatusOf(Purchase? winner, Player player)
    {
        if (winner is null)
            return ProjectStatus.Cancel;
        return winner.Uid == player.Uid ? ProjectStatus.Win : ProjectStatus.Done;
    }

    /// <summary>The issues that the player has bought in, the newest first: all (0), those that go on (1) or that are over (2).</summary>
    public List<TreasureProjectResponse> Records(Request request)
    {
        var type = request.Int("type", 0, max: 2);
        var (limit, offset) = request.Page;
        var rows = database.All<(int IssueId, long At, ProjectStatus Status, int Units)>($"""
            select issueId, max(at), status, sum(units) from drawOrders
            where uid = {request.Player.Uid} and ({type} = 0 or (status = {ProjectStatus.Wait}) = ({type} = 1))
            group by issueId order by max(at) desc, max(id) desc limit {limit} offset {offset}
            """);
        return rows.ConvertAll(row =>
        {
            var product = timetable.ProductOf(row.IssueId % Issue.MostProducts);
            return new TreasureProjectResponse
            {
                issueId = row.IssueId,
                issue = row.IssueId / Issue.MostProducts,
                time = row.At / 1000,
                status = row.Status,
                statusText = request.Say($"@Draw_Order_{row.Status}"),
                buyNum = row.Units,
                title = request.Say(product?.Title ?? Reason),
                goodsIcon = services.Url(product?.Icon ?? ""),
            };
        });
    }

    private void Allow(Player player, Issue issue, int units)
    {
        if (player.IsGuest)
            throw new Refusal("@Server_NotForGuests");
        if (issue.Status != LotyIssueStatus.Normal || IsSettled(issue))
            throw new Refusal(issue.Status == LotyIssueStatus.WaitUse ? "@Draw_NotOnSale" : "@OnePushcha_BetFail_CurIssCutOff");
        if (units > settings.SingleLimit)
            throw new Refusal("@OnePushcha_MaxBetAmount", settings.SingleLimit);
        var room = settings.UserLimit - issue.UnitsOf(player.Uid);
        if (units > room)
            throw new Refusal(room > 0 ? "@OnePushcha_BetFail_MaxJoinTime" : "@OnePushcha_BetFail_MaxJoinTime2", room);
        if (units > issue.Left)
            throw new Refusal("@OnePushcha_NotEnoughTime", issue.Left);
        var frozenSeconds = FrozenUntil(player, issue) - services.Clock.Now;
        if (frozenSeconds > 0)
            throw new Refusal("@Draw_Frozen", frozenSeconds);
    }

    /// <summary>Whether somebody has got his prize or refund already, as when the clock was set back.</summary>
    private bool IsSettled(Issue issue) =>
        database.One<int>($"select count(*) from drawOrders where issueId = {issue.Id} and status != {ProjectStatus.Wait}") > 0;

    /// <summary>Vouchers pay what they are worth. Where they pay the whole price, a part of one is not asked for.</summary>
    private long WorthOf(int vouchers, long claimed, long price)
    {
        var perDollar = services.Settings.Get<AccountSettings>().VouchersPerDollar;
        var fits = claimed == price ? vouchers == price * perDollar / 100 : claimed < price && vouchers * 100L == claimed * perDollar;
        return fits ? claimed : throw Refusal.Malformed("voucherMoney");
    }

    private void GiveBack(Player player, int issueId, Product? product)
    {
        var (cents, vouchers, free) = database.One<(long, long, long)>(
            $"select sum(cents), sum(vouchers), sum(free) from drawOrders where issueId = {issueId} and uid = {player.Uid}");
        List<string> returned = [];
        foreach (var part in Parts(cents, vouchers, free))
        {
            player.Return(part, "@Draw_Refund");
            returned.AddRange([$"@Server_Item_{part.Kind}", part.Text]);
        }
        string[] unused = ["", "", "", ""]; // the places of what he hasn't paid with
        services.Messages.Send(player, "@Draw_Refund", "@Draw_RefundText", null,
            [product?.ShortName ?? Reason, $"{issueId / Issue.MostProducts}", .. returned, .. unused]);
    }

    private void Award(Player player, Issue issue)
    {
        var product = issue.Product;
        var isCash = product.Prize == RequireInfoType.Paypal;
        services.Prizes.Give(player, new()
        {
            requireInfo = product.Prize,
            issue = issue.Number,
            goodsIcon = services.Url(product.Icon),
            title = services.Texts.Say(player.Language, product.Title),
            shortName = services.Texts.Say(player.Language, product.ShortName),
            specifications = "",
            num = 1,
            itemId = isCash ? BusiType.Dollar : default,
            itemNum = isCash ? product.Cents / 100.0 : 1,
            unitPrice = product.Cents / 100,
        });
        services.News.Add(player, NewsKind.Draws, issue.Id);
    }

    private static IEnumerable<Amount> Parts(long cents, long vouchers, long free)
    {
        Amount[] parts = [Amount.Cents(cents), new(BusiType.Voucher, vouchers), new(BusiType.TreasureFree, free)];
        return parts.Where(static part => part.Number > 0);
    }
}
