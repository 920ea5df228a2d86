/*
 * Turns the stored orders and tickets of one player in one lottery into the rows of his records.
 * Projects starts from tickets and looks up the order of each, while the lists for several draws
 * start from orders and read their tickets. A ticket for a further draw exists only once the one
 * before it is settled, so the status of an order follows from its last ticket.
 */
namespace Server.Lottery;

/// <summary>A player's orders in one lottery, as his records show them: newest first.</summary>
internal sealed class OrderLists(Database database, Counter counter)
{
    private const int Open = 1;
    private const int Done = 2;
    private const int StoppedByWin = 3;
    private const int Cancelled = 4;

    /// <summary>How the numbers of a row came about: for this draw alone, or in an order for several.</summary>
    private const int Alone = 1, OfSeveral = 3;

    /// <summary>A row for each draw that he has played in.</summary>
    public List<LotyProjectResponse> Projects(Request request)
    {
        var (limit, offset) = request.Page;
        var status = request.Int("status", -1, min: -1);
        // A status below Open, as when none is asked for, lists everything; 1 lists open tickets
        // and 2 settled ones. Higher values match no ticket, so the list is empty.
        var tickets = database.All<Ticket>($"""
            select * from lotteryTickets where uid = {request.Player.Uid} and game = {counter.Rules.Game}
            and ({status} < {Open} or {status} = iif(wins is null, {Open}, {Done}))
            order by issue desc, id desc limit {limit} offset {offset}
            """);
        return tickets.ConvertAll(ticket => Project(counter.Orders.Get(request.Player, ticket.OrderId), ticket));
    }

    /// <summary>His orders for several draws.</summary>
    public List<LotyMultiDrawResponse> MultiDraws(Request request)
    {
        var (limit, offset) = request.Page;
        var orders = database.All<Order>($"""
            select * from lotteryOrders where uid = {request.Player.Uid} and game = {counter.Rules.Game} and draws > 1
            order by id desc limit {limit} offset {offset}
            """);
        return orders.ConvertAll(MultiDraw);
    }

    /// <summary>The draws of one of them, from the first to the last.</summary>
    public List<IssueOrderViewModel> MultiDetail(Request request)
    {
        var (limit, offset) = request.Page;
        // Get refuses an order of another player or another lottery.
        var order = counter.Orders.Get(request.Player, request.Long("issueOrderId"));
        var tickets = counter.Orders.TicketsOf(order);
        // Rows cover all draws ordered, also those without a ticket, and tickets match them by
        // position. If the third of 5 draws ends the order, rows 1 to 3 are done and 4 and 5
        // cancelled. While the third is open, rows 3 to 5 are open.
        return [.. Enumerable.Range(0, order.Draws).Skip(offset).Take(limit).Select(index => new IssueOrderViewModel
        {
            issue = order.FirstIssue + index,
            createdAt = (int)counter.Issues.OpenTime(order.FirstIssue + index),
            betCode = order.Lines[0],
            bonus = tickets.ElementAtOrDefault(index)?.Win ?? 0,
            status = tickets.ElementAtOrDefault(index) is { IsSettled: true } ? Done : tickets[^1].IsSettled ? Cancelled : Open,
        })];
    }

    /// <summary>
    /// The number joins issue and ticket: issue 812 and ticket 45 give "812000045". Before the draw
    /// the code is empty and each line shows a bonus of 0, since LineWins is empty.
    /// </summary>
    private LotyProjectResponse Project(Order order, Ticket ticket) => new()
    {
        projectNo = $"{ticket.Issue}{ticket.Id:000000}",
        createdAt = (int)order.At,
        issue = ticket.Issue,
        openTime = counter.Issues.OpenTime(ticket.Issue),
        openCode = counter.Issues.Code(ticket.Issue),
        status = ticket.IsSettled ? Done : Open,
        lines = order.Lines.Length,
        orderCount = order.Lines.Length,
        multiple = order.Multiple,
        issueCount = order.Draws,
        choiceFrom = order.Draws > 1 ? OfSeveral : Alone,
        amount = order.Stake,
        bonus = (int)Math.Min(ticket.Win, int.MaxValue),
        orders =
        [
            .. order.Lines.Select((code, line) =>
                new LotyProOrderViewModel { betCode = code, bonus = ticket.LineWins.ElementAtOrDefault(line) }),
        ],
    };

    private LotyMultiDrawResponse MultiDraw(Order order)
    {
        var tickets = counter.Orders.TicketsOf(order);
        var settled = tickets.FindAll(static ticket => ticket.IsSettled);
        // Once the last ticket is settled, fewer settled draws than ordered mean that a win
        // stopped the order; a win in the very last draw counts as done. The amount covers all
        // draws ordered, also those that a win has spared.
        return new()
        {
            id = (int)order.Id,
            createdAt = (int)order.At,
            issue = order.FirstIssue,
            openCode = settled is [.., var last] ? counter.Issues.Code(last.Issue) : "",
            status = !tickets[^1].IsSettled ? Open : settled.Count == order.Draws ? Done : StoppedByWin,
            type = order.StopsAtWin ? Counter.StopsAtWin : 1,
            lines = order.Lines.Length,
            multiple = order.Multiple,
            issueCount = order.Draws,
            curCount = settled.Count,
            curIssue = tickets[^1].Issue,
            amount = order.Stake * order.Draws,
            bonus = settled.Sum(static ticket => ticket.Win),
            betCodes = order.Lines,
        };
    }
}
