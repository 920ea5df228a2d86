namespace Server.Lottery;

/// <summary>What players have ordered in one lottery: keeps it, settles it after its draws, and pays.</summary>
internal sealed class Orders(Services services, LotteryRules rules, Issues issues)
{
    public const string Tables = """
        create table lotteryOrders (id integer primary key, uid integer not null, game integer not null, at integer not null,
            firstIssue integer not null, draws integer not null, stopsAtWin integer not null,
            codes text not null, multiple integer not null, stake integer not null,
            videoMost integer not null, hasVideo integer not null default 0);
        create index lotteryOrdersOfPlayer on lotteryOrders (uid, game);
        create table lotteryTickets (id integer primary key, orderId integer not null, uid integer not null, game integer not null,
            issue integer not null, wins text, extra integer not null default 0);
        create index lotteryTicketsOfPlayer on lotteryTickets (uid, game);
        create index lotteryTicketsOfOrder on lotteryTickets (orderId);
        create index lotteryTicketsOpen on lotteryTickets (uid, game, issue) where wins is null
        """;

    /// <summary>So long after a draw have the balls of Super 5 Ball come to rest.</summary>
    private const int RollingSeconds = 40;

    private readonly Database database = services.Database;
    private readonly LotteriesSettings settings = services.Settings.Get<LotteriesSettings>();

    /// <summary>The text of the player's history.</summary>
    public string Reason => $"@Server_Game_{rules.Game}";

    // No balance may tell of a win while the balls still roll.
    private bool PaysAtRest => rules.Game == GameId.Ball5;

    private NewsKind News => (NewsKind)rules.Game;

    /// <summary>Keeps an order that is paid for.</summary>
    public Order Add(Player player, int issue, List<Line> lines, int multiple, long stake, int draws = 1, bool stopsAtWin = false)
    {
        var videoMost = VideoBonus(rules.BestWin(lines) * multiple);
        var order = database.One<Order>($"""
            insert into lotteryOrders (uid, game, at, firstIssue, draws, stopsAtWin, codes, multiple, stake, videoMost)
            values ({player.Uid}, {rules.Game}, {Math.Min(services.Clock.Now, issues.StopTime(issue))}, {issue}, {draws}, {stopsAtWin},
                {string.Join(' ', lines.Select(rules.Write))}, {multiple}, {stake}, {videoMost}) returning *
            """)!;
        AddTicket(player, order, issue);
        issues.Show(issues.LastDrawn);
        return order;
    }

    /// <summary>One of the player's own orders.</summary>
    public Order Get(Player player, long id) =>
        database.One<Order>($"select * from lotteryOrders where id = {id} and uid = {player.Uid} and game = {rules.Game}")
        ?? throw new Refusal("@Lottery_NoSuchOrder");

    /// <summary>The draws of an order so far; only the last one can be open.</summary>
    public List<Ticket> TicketsOf(Order order) =>
        database.All<Ticket>($"select * from lotteryTickets where orderId = {order.Id} order by issue");

    /// <summary>The coins that a player has paid for draws to come.</summary>
    public long StillOpen(Player player) => database.One<long>($"""
        select coalesce(sum(o.stake * (o.firstIssue + o.draws - t.issue)), 0)
        from lotteryTickets t join lotteryOrders o on o.id = t.orderId
        where t.uid = {player.Uid} and t.game = {rules.Game} and t.wins is null
        """);

    /// <summary>When the next draw is held in which the player takes part.</summary>
    public long? NextDraw(Player player) => FirstOpen(player) is { } ticket ? issues.OpenTime(ticket.Issue) : null;

    /// <summary>Settles all that has been drawn since the player was last here.</summary>
    public void CatchUp(Player player)
    {
        issues.FollowClock();
        while (FirstOpen(player) is { } ticket && issues.Result(ticket.Issue) is { } draw)
            Settle(player, Get(player, ticket.OrderId), ticket, draw);
        if (PaysAtRest)
            Untold(player).FindAll(HasComeToRest).ForEach(ticket => PayOnce(player, ticket));
    }

    /// <summary>Lets a video raise the wins of an order, also those that came while it played.</summary>
    public void AddVideo(Player player, Order order)
    {
        database.Run($"update lotteryOrders set hasVideo = 1 where id = {order.Id}");
        foreach (var ticket in TicketsOf(order))
            PayExtra(player, order, ticket);
    }

    /// <summary>Tells the player of wins that he has not been shown, in the record of all his wins.</summary>
    public List<Ticket> TellWins(Player player, MatchAwards awards)
    {
        var wins = services.News.Tell(player, News, awards);
        if (PaysAtRest)
        {
            // The page asks as soon as the last ball lies.
            Untold(player).ForEach(ticket => PayOnce(player, ticket));
            return Untold(player);
        }

        // The other lotteries mark the hits of each line, against one draw: wins of further draws wait for their own turn.
        var unseen = Untold(player);
        var ofOneDraw = unseen.TakeWhile(ticket => ticket.Issue == unseen[0].Issue).ToList();
        if (ofOneDraw.Count > 0)
            awards.news[News] = wins[ofOneDraw.Count - 1].Number;
        return ofOneDraw;
    }

    /// <summary>The stakes of further draws that a win has spared, since it has ended its order.</summary>
    public static long Spared(Order order, Ticket ticket) =>
        order.StopsAtWin && ticket.Win > 0 ? DrawsAfter(order, ticket) * order.Stake : 0;

    private Ticket? FirstOpen(Player player) => database.One<Ticket>($"""
        select * from lotteryTickets where uid = {player.Uid} and game = {rules.Game} and wins is null order by issue, id limit 1
        """);

    /// <summary>Wins that are still news, oldest first.</summary>
    private List<Ticket> Untold(Player player) => database.All<Ticket>($"""
        select t.* from news n join lotteryTickets t on t.id = n.id where n.uid = {player.Uid} and n.kind = {News} order by n.number
        """);

    private bool HasComeToRest(Ticket ticket) => issues.OpenTime(ticket.Issue) + RollingSeconds <= services.Clock.Now;

    private void PayOnce(Player player, Ticket ticket) =>
        player.Once($"ball5/{ticket.Id}", () => PayWin(player, Get(player, ticket.OrderId), ticket));

    private void Settle(Player player, Order order, Ticket ticket, int[] draw)
    {
        var wins = order.Lines.Select(code => (long)rules.Prize(rules.Read(code)!, draw) * order.Multiple);
        ticket = ticket with { Wins = string.Join(' ', wins) };
        database.Run($"update lotteryTickets set wins = {ticket.Wins} where id = {ticket.Id}");
        if (ticket.Win > 0)
        {
            if (!PaysAtRest)
                PayWin(player, order, ticket);
            services.News.Add(player, News, ticket.Id);
        }
        player.Did(new Settled(rules.Game, order.Stake, ticket.Win));

        if (DrawsAfter(order, ticket) > 0 && !(order.StopsAtWin && ticket.Win > 0))
            AddTicket(player, order, ticket.Issue + 1);
    }

    private static int DrawsAfter(Order order, Ticket ticket) => order.FirstIssue + order.Draws - 1 - ticket.Issue;

    /// <summary>A win, what a video adds to it, and the stakes that it has spared.</summary>
    private void PayWin(Player player, Order order, Ticket ticket)
    {
        player.Receive(Amount.Coins(ticket.Win), Reason);
        if (order.HasVideo)
            PayExtra(player, order, ticket);
        if (Spared(order, ticket) is > 0 and var spared)
            player.Return(Amount.Coins(spared), "@Server_BetReturned");
    }

    private void PayExtra(Player player, Order order, Ticket ticket)
    {
        var extra = VideoBonus(ticket.Win);
        // The video may have been watched between the draw and the news of it.
        if (extra == 0 || ticket.Extra > 0)
            return;
        database.Run($"update lotteryTickets set extra = {extra} where id = {ticket.Id}");
        player.Receive(Amount.Coins(extra), "@Lottery_VideoBonus");
    }

    private long VideoBonus(long win) => Math.Min(win * settings.VideoPercent / 100, settings.VideoMost);

    private void AddTicket(Player player, Order order, int issue) =>
        database.Run($"insert into lotteryTickets (orderId, uid, game, issue) values ({order.Id}, {player.Uid}, {rules.Game}, {issue})");
}
