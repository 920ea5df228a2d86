/*
 * Joins live football to the server. The constructor builds the parts, which share one set of
 * fixtures, one bookmaker and one book; Open then registers the match room, the hooks for other
 * features, the web requests and the test control. A request's match or order is looked up through
 * MatchOf or OrderOf, which refuse unknown ids, and the work is passed on to the book, the
 * jackpots, the rankings or the reporter. New balances go to the room through Database.Afterwards,
 * not in the midst of the handler's work.
 */
using System.Globalization;
using Corvane;
using Qel.Protocol.Http;

namespace Server.Football;

/// <summary>Live football: bets on simulated matches, and all that can be looked up about them.</summary>
internal sealed class FootballFeature : Feature
{
    /// <summary>How the app asks for the open orders; any other type means those that are done with.</summary>
    private const int Unsettled = 1;

    private readonly Services services;
    private readonly FootballSettings settings;
    private readonly Fixtures fixtures;
    private readonly Bookmaker bookmaker;
    private readonly Book book;
    private readonly Jackpots jackpots;
    private readonly Rankings rankings;
    private readonly Reporter reporter;

    public FootballFeature(Services services)
    {
        this.services = services;
        settings = services.Settings.Get<FootballSettings>();
        fixtures = new(settings, services.Secret.FateOf);
        bookmaker = new(settings);
        book = new(services, settings, fixtures, bookmaker);
        // The jackpots, the rankings and the reporter share this one, so it is built before them.
        // The order of these lines follows what each constructor takes.
        var fans = new Fans(services, bookmaker);
        jackpots = new(services, settings.Jackpot, fans);
        rankings = new(services, book, fans);
        reporter = new(services, fixtures, fans, jackpots);
    }

    public override IReadOnlyList<string> Tables => [Book.Table, Jackpots.Table];

    private Database Database => services.Database;

    public override void Open(Api api)
    {
        var room = new MatchRoom(services, settings, fixtures, bookmaker, book, reporter);
        api.Room(RoomId.Match, room);
        // Settles the player's orders when he is caught up with; balances are pushed only if
        // Settle returns true.
        api.CatchUp(player =>
        {
            if (book.Settle(player))
                Database.Afterwards(() => room.PushBalances(player.Uid));
        });

        // At home this is the player's only line, so it also brings what other games have paid him meanwhile.
        api.On<WonAway>((player, win) =>
        {
            // The text is made here in the player's language, and the later push only carries it.
            var coins = services.Items.Show(Amount.Coins(win.Coins), player.Language);
            Database.Afterwards(() => room.PushBalances(player.Uid, coins));
        });
        api.Fill<MatchAwards>((player, awards) =>
        {
            var wins = services.News.Tell(player, NewsKind.Football, awards);
            // The id of a football win is the id of its order, so each piece of news must belong
            // to an order that the book can still find.
            awards.matchAwards.AddRange(wins.Select(win => reporter.Award(book.Find(player, win.Id)!, player.Language)));
        });
        // Adds to the sum instead of setting it, so that coins counted there by others stay.
        api.Fill<OpenBets>((player, open) => open.Coins += book.StillOpen(player));

        api.Post(RequestPaths.GetMatchBettingUrl, Bet);
        api.Post(RequestPaths.MatchTradeCashOutUrl, CashOut);
        api.Post(RequestPaths.GetMatchTradeAdvertUrl, request =>
        {
            if (AddVideoBonus(request) > 0)
                Database.Afterwards(() => room.PushBalances(request.Player.Uid));
        });
        api.Get(RequestPaths.GetMatchInfoListUrl, MatchesOfPlayer);
        // Counts open and settled orders alike. The match itself is not looked up, so an unknown
        // id gives 0 and no refusal.
        api.Get(RequestPaths.GetMatchTradOrderCountUrl, request => new MatchAllOrderNumResponse
        {
            num = Database.One<int>(
                $"select count(*) from footballOrders where matchId = {request.Int("matchId")} and uid = {request.Player.Uid}"),
        });
        api.Get(RequestPaths.GetMatchTradOrderRecordUrl, OrdersOnMatch);
        api.Get(RequestPaths.GetMatchTradeBetRecord, Records);
        // This request names its field "id" and the next one "Id", which is why MatchOf takes the
        // name.
        api.Get(RequestPaths.GetMatchJackpotInforUrl, request => jackpots.Describe(request.Player, MatchOf(request, "id")));
        api.Get(RequestPaths.GetMatchJackpotRewardUrl, request => jackpots.Draw(request.Player, MatchOf(request, "Id")));
        api.Get(RequestPaths.GetMatchRankListUrl, Ranking);
        api.Get(RequestPaths.GetMatchStatPrimaryUrl, request => reporter.Statistics(MatchOf(request)));
        api.Get(RequestPaths.GetMatchCasePrimaryUrl, request => reporter.Summary(MatchOf(request)));
        api.Get(RequestPaths.GetMatchLineUpUrl, request =>
        {
            var plan = MatchOf(request).Plan;
            return new MatchLineupInfo { home = Reporter.Lineup(plan.Home), guest = Reporter.Lineup(plan.Away) };
        });
        var controls = new FootballControls(services, fixtures, bookmaker, book);
        // Runs within Database.Do, as "orders" enters and settles bets.
        api.Control("football", FootballControls.Help, words => Database.Do(() => controls.Run(words)));
    }

    private Match MatchOf(Request request, string field = "matchId") =>
        fixtures.Find(request.Int(field), services.Clock.Now) ?? throw new Refusal("@Football_NoSuchMatch");

    /// <summary>
    /// The player is part of the lookup, not just the id. An order that isn't found counts as a
    /// malformed request, whereas a missing match has a message of its own.
    /// </summary>
    private Order OrderOf(Request request, string field) =>
        book.Find(request.Player, request.Long(field)) ?? throw Refusal.Malformed(field);

    private MatchBetResponse Bet(Request request)
    {
        var bets = SerializeManager.DeserializeObject<List<MatchBetContent>>(request.Text("content", 1000));
        // The app sends a list, but exactly one bet is taken. Its amount must equal the one sent
        // beside it: 100 in the list and 200 outside is refused, as are an empty list and a null
        // entry.
        if (bets is not [{ } bet] || bet.amount != request.Long("amount"))
            throw Refusal.Malformed("content");

        var order = book.Place(request.Player, MatchOf(request), bet);
        var answer = Receipt(request.Player, order, order.Stake);
        answer.advertBounsMax = book.VideoBonusOf(request.Player, order);
        // The order may be filled at other odds than the app showed. Asked for 2.10 and filled at
        // 2.05, the player is told 2.05; with equal odds the tip stays empty.
        answer.tips = order.Odds == bet.odds ? "" : request.Say("@Football_FilledAt", order.Odds);
        return answer;
    }

    private MatchBetResponse CashOut(Request request)
    {
        var order = OrderOf(request, "orderId");
        if (order.Status != ProjectStatus.Wait)
            throw new Refusal("@Football_OrderClosed");
        // Read with a decimal point whatever the server's culture, so "1.85" can't turn into 185.
        if (!double.TryParse(request.Text("requestPrice"), CultureInfo.InvariantCulture, out var odds))
            throw Refusal.Malformed("requestPrice");
        // The cash-out runs before Receipt is entered, so the balance in the answer is read after
        // it.
        return Receipt(request.Player, order, book.CashOut(request.Player, order, odds));
    }

    /// <summary>
    /// Here "coin" is the player's whole balance, while "coins" is what this step moved: the stake
    /// for a bet, the proceeds for a cash-out.
    /// </summary>
    private static MatchBetResponse Receipt(Player player, Order order, long coins) => new()
    {
        coin = player.Coins,
        submittedTime = (int)order.PlacedAt,
        projectId = order.Id,
        orders =
        [
            new()
            {
                id = (int)order.Id,
                orderNo = order.Number,
                coin = coins,
                fillPrice = order.Odds,
                submittedTime = (int)order.PlacedAt,
            },
        ],
    };

    /// <summary>The video of an order was watched; gives the coins that it has brought already.</summary>
    private long AddVideoBonus(Request request)
    {
        var order = OrderOf(request, "projectId");
        // A second call for the same order gives 0 without an error, so a repeated request neither
        // counts another video nor pushes balances.
        if (order.VideoBonus > 0)
            return 0;
        // An open order or a won one can take the bonus; one that closed without a win can't.
        if (order.Status != ProjectStatus.Wait && !order.HasWon)
            throw new Refusal("@Football_OrderClosed");

        // Counted only after the checks above, so a refused request leaves no watched video
        // behind.
        services.Videos.Watched(request.Player);
        return book.AddVideoBonus(request.Player, order);
    }

    /// <summary>Only the latest matter: the app marks rows of the list with them.</summary>
    private List<MatchModelMyTradeInfor> MatchesOfPlayer(Request request) => Database.All<MatchModelMyTradeInfor>($"""
        select matchId, min(sum(paid), {int.MaxValue}) as bonus from footballOrders where uid = {request.Player.Uid}
        group by matchId order by matchId desc limit 100
        """);

    private MatchAllOrderListResponse OrdersOnMatch(Request request)
    {
        // Looked up first, so an unknown match is refused, while a known one without orders is
        // still described with an empty list.
        var match = MatchOf(request);
        var (limit, offset) = request.Page;
        var orders = Database.All<Order>($"""
            select * from footballOrders where matchId = {match.Id} and uid = {request.Player.Uid}
            order by id desc limit {limit} offset {offset}
            """);
        return new()
        {
            match = reporter.Describe<MatchModelResponce>(match, request.Language, []),
            orders = [.. orders.Select(order => reporter.Describe(order, request.Language))],
        };
    }

    private List<MatchProjectListResponse> Records(Request request)
    {
        var isOpen = request.Int("type", min: -1) == Unsettled;
        var (limit, offset) = request.Page;
        // One query serves both lists, as the comparison in brackets gives 0 or 1. Type 1 keeps
        // the rows that wait; 0 or -1 keeps all the others.
        var orders = Database.All<Order>($"""
            select * from footballOrders where uid = {request.Player.Uid} and (status = {ProjectStatus.Wait}) = {isOpen}
            order by id desc limit {limit} offset {offset}
            """);
        return orders.ConvertAll(order => reporter.Record(order, request.Language));
    }

    private MatchRankInfoList Ranking(Request request)
    {
        var limit = request.Int("limit", 20, max: 100);
        // Pages count from 0: page 2 with a limit of 20 skips 40 rows.
        var page = request.Int("pager", 0, max: 1000);
        var rows = rankings.Of(MatchOf(request), request.Choice<MatchRankEnum>("type"));
        // The player's own row is sought in the whole ranking, not in the page, so he sees his
        // place even when it is on another page.
        return new() { list = [.. rows.Skip(page * limit).Take(limit)], my = rows.Find(row => row.uid == request.Player.Uid) };
    }
}
