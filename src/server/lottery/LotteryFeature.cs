/*
 * Serves three lotteries through one set of handlers, with a counter for each that joins its
 * rules, issues and orders. The public Open hands each counter and its paths to the private one,
 * which adds the routes, the catching up, the shares in common answers and the test command. Wins
 * reach the app through Announce, either in a filled MatchAwards or by the award route, which
 * relies on lastVisited to know the lottery. Lists of orders for several draws, last draws of days
 * and tips exist for Super 5 Ball alone.
 */
using System.Collections.Concurrent;
using Qel.Protocol.Http;

namespace Server.Lottery;

/// <summary>Super Lotto, Super Pick and Super 5 Ball: one engine under three sets of rules.</summary>
internal sealed class LotteryFeature(Services services) : Feature
{
    private const int MostDaysBack = 31;
    private const int DrawsForTips = 100;
    /// <summary>
    /// With eleven balls, the three hottest and the three coldest can't overlap.
    /// </summary>
    private const int NumbersATip = 3;

    private readonly Counter lotto = new(services, new LottoRules(services.Settings.Get<LotteriesSettings>().Lotto));
    private readonly Counter pick = new(services, new PickRules(services.Settings.Get<LotteriesSettings>().Pick));
    private readonly Counter ball5 = new(services, new Ball5Rules(services.Settings.Get<LotteriesSettings>().Ball5));

    // A lottery's page asks for wins without naming its lottery, and would drop those of the others.
    private readonly ConcurrentDictionary<long, Counter> lastVisited = [];

    /// <summary>
    /// The three lotteries share these tables, and the game column keeps their rows apart.
    /// </summary>
    public override IReadOnlyList<string> Tables => [Issues.Tables, Orders.Tables, Issues.LeadTable];

    public override void Open(Api api)
    {
        Open(api, "lotto", lotto, new()
        {
            Issue = RequestPaths.GetLottoIssueUrl,
            History = RequestPaths.GetLottoHistoryUrl,
            Check = RequestPaths.GetLottoCheckNumsUrl,
            Prizes = RequestPaths.GetLottoRuleUrl,
            Order = RequestPaths.GetLottoPlaceOrderUrl,
            Projects = RequestPaths.GetLottoProjectsUrl,
            Video = RequestPaths.GetLottoAdvertUrl,
        });
        Open(api, "pick", pick, new()
        {
            Issue = RequestPaths.GetSuperPickIssue,
            History = RequestPaths.GetPickHistoryUrl,
            Check = RequestPaths.GetSuperPickCheckNumsUrl,
            Prizes = RequestPaths.GetPickRuleUrl,
            Order = RequestPaths.GetPickPlaceOrderUrl,
            Projects = RequestPaths.GetPickProjectsUrl,
            Video = RequestPaths.GetPickAdvertUrl,
        });
        // GetIssueUrl, GetCheckNumsUrl, GetPlaceOrderUrl and GetProjectsUrl name no lottery, but
        // belong to this one.
        Open(api, "ball5", ball5, new()
        {
            Issue = RequestPaths.GetIssueUrl,
            History = RequestPaths.GetBallHistoryUrl,
            Check = RequestPaths.GetCheckNumsUrl,
            Prizes = RequestPaths.GetBallRuleUrl,
            Order = RequestPaths.GetPlaceOrderUrl,
            Projects = RequestPaths.GetProjectsUrl,
            Video = RequestPaths.GetBallAdvertUrl,
        });

        var lists = new OrderLists(services.Database, ball5);
        api.Post(RequestPaths.GetMultiRecordUrl, lists.MultiDraws);
        api.Post(RequestPaths.GetMultiDetailUrl, lists.MultiDetail);
        api.Post(RequestPaths.GetDayLastIssueUrl, LastOfEachDay);
        api.Get(RequestPaths.GetTipsUrl, _ => HotAndCold());
        api.Get(RequestPaths.GetBall5AwardUrl, request =>
        {
            // This comes before Announce, which tells of whatever news is still left.
            services.News.DropShown(request);
            var awards = new MatchAwards();
            // The last visit is kept in memory only. A player who has asked for no issue since the
            // start gets an empty record.
            if (lastVisited.TryGetValue(request.Player.Uid, out var counter))
                Announce(counter, request.Player, awards);
            return awards;
        });
    }

    private void Open(Api api, string name, Counter counter, Paths paths)
    {
        api.Get(paths.Issue, request =>
        {
            lastVisited[request.Player.Uid] = counter;
            return counter.Issue(request.Player);
        });
        api.Get(paths.History, counter.History);
        api.Post(paths.Check, counter.Check);
        api.Get(paths.Prizes, _ => counter.Rules.PrizeTable);
        api.Post(paths.Order, counter.PlaceOrder);
        api.Get(paths.Projects, new OrderLists(services.Database, counter).Projects);
        api.Post(paths.Video, counter.Video);
        api.CatchUp(counter.Orders.CatchUp);
        // All three lotteries fill the same record, each its own members. NextDraw is null for a
        // player without an open ticket, and then no news is expected.
        api.Fill<MatchAwards>((player, awards) =>
        {
            Announce(counter, player, awards);
            if (counter.Orders.NextDraw(player) is { } time)
                services.News.Expect(awards, time);
        });
        // This must add and not assign, since each lottery puts its open stakes into the same
        // total.
        api.Fill<OpenBets>((player, open) => open.Coins += counter.Orders.StillOpen(player));
        api.Control(name, LotteryControl.Help, new LotteryControl(services, counter).Run);
    }

    private static void Announce(Counter counter, Player player, MatchAwards awards)
    {
        var tickets = counter.Orders.TellWins(player, awards);
        // MaxBy gives null for an empty list, so without wins the record stays as it was.
        if (tickets.MaxBy(static ticket => ticket.Win) is not { } best)
            return;
        // Lines that won nothing are left out, though their ticket won through another line.
        var lines = tickets.SelectMany(ticket => LinesOf(ticket, counter, player)).Where(static line => line.bonus > 0);
        List<LotyProOrderModel> won = [.. lines.OrderByDescending(static line => line.bonus)];
        // Super Lotto and Super Pick tell of one draw at a time, so the best ticket's code and
        // time hold for all. Super 5 Ball may tell of several draws at once: its code, time and
        // issue are those of the biggest win, while the coins are the sum of all.
        var code = counter.Issues.Code(best.Issue);
        var time = counter.Issues.OpenTime(best.Issue);
        var coins = tickets.Sum(static ticket => ticket.Win);
        var extra = tickets.Sum(static ticket => ticket.Extra);

        // Each lottery has members of its own in the one record of all wins.
        switch (counter.Rules.Game)
        {
            case GameId.Lotto:
                awards.lottoAwards = won;
                awards.lottoOpenCode = code;
                awards.lottoOpenTime = time;
                awards.lottoBonus = coins;
                awards.lottoAdvertBonus = extra;
                break;
            case GameId.Pick:
                awards.pickAwards = won;
                awards.pickOpenCode = code;
                awards.pickOpenTime = time;
                awards.pickBonus = coins;
                awards.pickAdvertBonus = extra;
                break;
            default:
                awards.ball5Awards = won;
                awards.ball5OpenCode = code;
                awards.ball5OpenTime = time;
                awards.ball5Bonus = coins;
                awards.ball5AdvertBonus = extra;
                // For an order of 5 draws from issue 10 at 20 coins each that stops with a win in
                // issue 12, 10 + 5 - 1 - 12 = 2 draws are spared, so 40 coins.
                awards.ball5SparedStake = tickets.Sum(ticket => Orders.Spared(counter.Orders.Get(player, ticket.OrderId), ticket));
                awards.ball5Issue = best.Issue;
                break;
        }
    }

    private static IEnumerable<LotyProOrderModel> LinesOf(Ticket ticket, Counter counter, Player player)
    {
        var order = counter.Orders.Get(player, ticket.OrderId);
        // Settle writes the wins in the order of the lines, so Zip pairs each code with its own
        // win.
        return order.Lines.Zip(ticket.LineWins, (code, win) =>
            new LotyProOrderModel { openCode = code, orderId = (int)order.Id, issue = ticket.Issue, bonus = win });
    }

    // Today has no last draw yet, so its newest one stands first.
    private List<LotySimpleIssueModel> LastOfEachDay(Request request)
    {
        // A start two and a half days ago gives 2: the newest draw, then the last ones of
        // yesterday and the day before. A start in the future gives 0, and only the newest draw is
        // listed.
        var days = (int)Math.Clamp((services.Clock.Now - request.Long("start")) / Clock.Day, 0, MostDaysBack);
        var clock = services.Clock;
        var today = clock.DayOf(clock.Now);
        // One second before a day starts, the newest draw is the last of the day before; a draw at
        // midnight itself counts for the new day.
        var lastOnes = Enumerable.Range(0, days).Select(back => ball5.Issues.DrawnAt(clock.StartOf(today - back) - 1));
        return [ball5.Drawn(ball5.Issues.LastDrawn), .. lastOnes.Select(ball5.Drawn)];
    }

    // For each play type only the places count that it plays.
    private Ball5TipsResponse HotAndCold()
    {
        var newest = ball5.Issues.LastDrawn;
        // Result is null only for issues after LastDrawn, and counting back from it never gets
        // there.
        var draws = Enumerable.Range(0, DrawsForTips).Select(back => ball5.Issues.Result(newest - back)!).ToList();
        return new() { tips = [.. Ball5Rules.Lengths.Select((places, index) => TipFor(index + 1, places, draws))] };
    }

    private static Ball5TipsModel TipFor(int playType, int places, List<int[]> draws)
    {
        var balls = Enumerable.Range(1, Ball5Rules.Balls);
        // A ball counts once for each draw that has it in the first places. The sort is stable, so
        // among equally frequent balls the lower number counts as hotter. The chosen three are
        // then put in numeric order, which hides their rank.
        var hottestFirst = balls.OrderByDescending(ball => draws.Count(draw => draw.Take(places).Contains(ball))).ToList();
        return new()
        {
            playType = playType,
            mostCode = string.Join(',', hottestFirst.Take(NumbersATip).Order()),
            leastCode = string.Join(',', hottestFirst.TakeLast(NumbersATip).Order()),
        };
    }

    /// <summary>What may be asked of each lottery.</summary>
    private sealed record Paths
    {
        /// <summary>
        /// All paths are required, so a lottery that leaves one out doesn't compile.
        /// </summary>
        public required RequestPath Issue { get; init; }
        public required RequestPath History { get; init; }
        public required RequestPath Check { get; init; }
        public required RequestPath Prizes { get; init; }
        public required RequestPath Order { get; init; }
        public required RequestPath Projects { get; init; }
        public required RequestPath Video { get; init; }
    }
}
