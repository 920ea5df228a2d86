using static Qel.Protocol.TreasureCommandID;

namespace Server.Draws;

/// <summary>
/// Where issues are watched and bought. The room runs nothing itself: each second, and after whatever a player did, it tells everybody
/// how the issues differ from what he saw last.
/// </summary>
internal sealed class DrawRoom : Room
{
    private const int PageOfBuyers = 20;
    private const int MostBuyers = 100;

    private readonly Timetable timetable;
    private readonly Orders orders;
    private readonly FreeOrders freeOrders;
    private readonly Reminders reminders;
    private readonly Showcase showcase;

    public DrawRoom(Services services, Timetable timetable, Orders orders, FreeOrders freeOrders, Reminders reminders, Showcase showcase)
        : base(services)
    {
        this.timetable = timetable;
        this.orders = orders;
        this.freeOrders = freeOrders;
        this.reminders = reminders;
        this.showcase = showcase;
        On((int)TreasureIssueInfo, Enter);
        On((int)TreasureIssueBuy, Buy);
        On((int)TreasureIssueOrders, MoreBuyers);
        On((int)TreasureIssueBook, Remind);
        On((int)TreasureProductList, List);
        On((int)TreasureBuyFreeNumber, GiveFreeOrder);
        On((int)TreasureRelieveFrozen, Thaw);
    }

    /// <summary>Tells everybody what is new to him.</summary>
    public void Announce() => Services.Database.Do(() =>
    {
        var shelf = new Lazy<List<Issue>>(Shelf);
        foreach (var seat in Seats)
        {
            var seen = SeenBy(seat);
            if (seen.Issue is { IsOver: false } before)
                Tell(seat, seen, before, timetable.Get(before.Product, before.Number));
            else if (seen.Issue is { } over)
                TellOfNext(seat, seen, timetable.Current(over.Product));
            if (seen.Shelf is { } shown)
            {
                seen.Shelf = shelf.Value;
                Tell(seat, shown, seen.Shelf);
            }
        }
    });

    protected override async Task Play()
    {
        while (true)
        {
            if (!Seats.Any())
                await Sleep();
            await Wait(1);
            Announce();
        }
    }

    private TreasureDetailResponse Enter(Command command)
    {
        var issue = WantedBy(command);
        var next = timetable.Current(issue.Product);
        var detail = showcase.Detail(issue, command.Player, command.Int("historyLimit", PageOfBuyers, max: MostBuyers));
        LetIn(command.Seat);
        var seen = SeenBy(command.Seat);
        seen.Issue = issue;
        seen.Next = next;
        seen.Reminders = detail.bookNum;
        command.Then(() =>
        {
            // The balances after an order may have been lost with the last line.
            command.Seat.Push(Refresh, command.Player.Balances());
            command.Seat.Push((int)TreasureCommandID.TreasureBarrageResponse, showcase.Barrage(issue, command.Player.Language));
        });
        return detail;
    }

    /// <summary>The issue that is asked for; without one that of a product, and without a product that of the first featured one.</summary>
    private Issue WantedBy(Command command)
    {
        if (command.Int("issueId", 0) > 0)
            return IssueOf(command);
        if (command.Int("pubId", 0) > 0)
            return timetable.Current(ProductOf(command));
        var products = timetable.Settings.Products;
        return timetable.Current(products.Find(static product => product.IsFeatured) ?? products[0]);
    }

    private TreasureProductListResponse List(Command command)
    {
        var shelf = Shelf();
        LetIn(command.Seat);
        SeenBy(command.Seat).Shelf = shelf;
        return showcase.List(shelf, command.Player.Language);
    }

    private TreasureBuyResponse Buy(Command command)
    {
        var player = command.Player;
        orders.Buy(player, IssueOf(command), command);
        var issue = IssueOf(command);
        var purchase = issue.PurchasesOf(player.Uid).Last();
        var balances = player.Balances();
        command.Then(Announce);
        return new()
        {
            issueId = issue.Id,
            issue = issue.Number,
            leftUnit = issue.Left,
            money = balances.money,
            vouchers = balances.vouchers,
            buyNoes = new() { orderId = purchase.Id, buyTime = purchase.At / 1000, buyNoes = Showcase.NumbersOf(purchase) },
            frozenTime = orders.FrozenUntil(player, issue),
        };
    }

    private TreasureOtherUserBuyResponse MoreBuyers(Command command)
    {
        var issue = IssueOf(command);
        var lastId = command.Int("lastId");
        var limit = command.Int("limit", PageOfBuyers, max: MostBuyers);
        var earlier = issue.Purchases.Where(purchase => purchase.Id < lastId).Reverse().Take(limit);
        return new() { issueId = issue.Id, buyers = showcase.Buyers(issue, earlier) };
    }

    /// <summary>Without an issue a reminder is of every one, with -1 of the next.</summary>
    private TreasureBookResponse Remind(Command command)
    {
        var product = ProductOf(command);
        var issue = reminders.Upcoming(product);
        var wanted = command.Int("issueId", 0, min: -1);
        if (command.Int("cancel", max: 1) == 1)
            reminders.Cancel(command.Player, product);
        else if (wanted <= 0 || wanted == issue.Id)
            reminders.Set(command.Player, issue, isEvery: wanted == 0);
        else
            throw new Refusal("@OnePushcha_BetFail_CurIssCutOff");
        command.Then(Announce);
        return new() { issueId = issue.Id, bookNum = reminders.Count(issue) };
    }

    private TreasureBuyFreeResponse GiveFreeOrder(Command command)
    {
        var way = (GetFreeType)command.Int("type", min: 1, max: 2);
        var count = command.Int("count", min: 1, max: 1);
        freeOrders.Give(command.Player, ProductOf(command), way);
        command.Then(() => command.Seat.Push(Refresh, command.Player.Balances()));
        return new() { Type = way, Count = count };
    }

    /// <summary>A pause that has run out while the video was watched costs none.</summary>
    private TreasureFrozenResponse Thaw(Command command)
    {
        var issue = IssueOf(command);
        if (orders.FrozenUntil(command.Player, issue) > Clock.Now)
            Services.Videos.Watched(command.Player);
        orders.Thaw(command.Player, issue);
        return new() { issueId = issue.Id, issue = issue.Number };
    }

    private void Tell(Seat seat, Seen seen, Issue before, Issue now)
    {
        seen.Issue = now;
        var news = now.Purchases.Skip(before.Purchases.Count).ToList();
        var language = seat.Player.Language;
        if (news.Count > 0)
        {
            var buyers = showcase.Buyers(now, Enumerable.Reverse(news));
            seat.Push((int)TreasureBuyBroadcast, new TreasureUserBuyResponse { issueId = now.Id, leftUnit = now.Left, buyers = buyers });
        }
        // Each new line starts the barrage anew, so the crowd's purchases are not worth one.
        if (news.FindLast(static purchase => purchase.Uid != 0) is { } real && !now.IsOver)
            seat.Push((int)TreasureBarrageChange, showcase.Line(now, real, language));
        if (now.Status == LotyIssueStatus.WaitUse)
            TellReminders(seat, seen, now);

        if (now.IsOver)
        {
            orders.Settle(seat.Player);
            seat.Push(Refresh, seat.Player.Balances());
            seen.Next = timetable.Current(now.Product);
            seat.Push((int)TreasureIssueOpen, showcase.Detail(now, seat.Player, PageOfBuyers));
            if (now.Winner is { } winner)
                seat.Push((int)TreasureBarrageChange, showcase.Line(now, winner, language));
        }
        else if (now.Status != before.Status)
        {
            var change = new TreasureStateChangeResponse { issueId = now.Id, status = now.Status, opentime = now.DrawAt };
            seat.Push((int)TreasureIssueStatus, change);
        }
    }

    private void TellReminders(Seat seat, Seen seen, Issue issue)
    {
        var count = reminders.Count(issue);
        if (count == seen.Reminders)
            return;
        seen.Reminders = count;
        seat.Push((int)TreasureIssueBookInfo, new TreasureUserBookNotify { issueId = issue.Id, bookNum = count });
    }

    /// <summary>Who looks at an issue that is over also sees what follows it, and learns when that has begun or ended.</summary>
    private void TellOfNext(Seat seat, Seen seen, Issue next)
    {
        var known = seen.Next;
        seen.Next = next;
        if (known is null || (known.Id, known.Status) == (next.Id, next.Status))
            return;
        var now = timetable.Get(known.Product, known.Number);
        var change = new TreasureStateChangeResponse { issueId = now.Id, status = now.Status, opentime = now.DrawAt };
        seat.Push((int)TreasureIssueStatus, change);
    }

    /// <summary>The app replaces a row only by one of the same issue, so a new issue takes the whole list.</summary>
    private void Tell(Seat seat, List<Issue> before, List<Issue> now)
    {
        var pairs = before.Zip(now).ToList();
        if (pairs.Exists(static pair => pair.First.Id != pair.Second.Id))
        {
            seat.Push((int)TreasureProductList, showcase.List(now, seat.Player.Language));
            return;
        }
        foreach (var (old, issue) in pairs)
            if (old.Status != issue.Status || old.Left != issue.Left)
                seat.Push((int)TreasureProductListItemChange, showcase.Row(issue, seat.Player.Language));
    }

    private List<Issue> Shelf() => timetable.Settings.Products.ConvertAll(timetable.Current);

    private Issue IssueOf(Command command) => timetable.Find(command.Int("issueId")) ?? throw new Refusal("@Draw_Unknown");

    private Product ProductOf(Command command) => timetable.ProductOf(command.Int("pubId")) ?? throw new Refusal("@Draw_Unknown");

    private void LetIn(Seat seat)
    {
        seat.IsIn = true;
        seat.Watching ??= new Seen();
        Wake();
    }

    /// <summary>What somebody who has entered was told last.</summary>
    private static Seen SeenBy(Seat seat) => (Seen)seat.Watching!;

    /// <summary>
    /// What a player has been told last: of the issue that he entered and the next, and of the products if he asked for them.
    /// </summary>
    private sealed class Seen
    {
        public Issue? Issue { get; set; }
        public Issue? Next { get; set; }
        public int Reminders { get; set; }
        public List<Issue>? Shelf { get; set; }
    }
}
