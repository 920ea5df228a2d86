using System.Collections.Concurrent;
using Qel.Protocol.Http;

namespace Server.Lottery;

/// <summary>Super Lotto, Super Pick and Super 5 Ball: one engine under three sets of rules.</summary>
internal sealed class LotteryFeature(Services services) : Feature
{
    private const int MostDaysBack = 31;
    private const int DrawsForTips = 100;
    private const int NumbersATip = 3;

    private readonly Counter lotto = new(services, new LottoRules(services.Settings.Get<LotteriesSettings>().Lotto));
    private readonly Counter pick = new(services, new PickRules(services.Settings.Get<LotteriesSettings>().Pick));
    private readonly Counter ball5 = new(services, new Ball5Rules(services.Settings.Get<LotteriesSettings>().Ball5));

    // A lottery's page asks for wins without naming its lottery, and would drop those of the others.
    private readonly ConcurrentDictionary<long, Counter> lastVisited = [];

    public override IReadOnlyList<string> Tables => [Issues.Tables, Orders.Tables, Issues.LeadTable];

    public override void Open(Api api)
    {
        Open(api, "lotto", lotto, RequestPaths.GetLottoIssueUrl, RequestPaths.GetLottoHistoryUrl, RequestPaths.GetLottoCheckNumsUrl,
            RequestPaths.GetLottoRuleUrl, RequestPaths.GetLottoPlaceOrderUrl,
            RequestPaths.GetLottoProjectsUrl, RequestPaths.GetLottoAdvertUrl);
        Open(api, "pick", pick, RequestPaths.GetSuperPickIssue, RequestPaths.GetPickHistoryUrl, RequestPaths.GetSuperPickCheckNumsUrl,
            RequestPaths.GetPickRuleUrl, RequestPaths.GetPickPlaceOrderUrl, RequestPaths.GetPickProjectsUrl, RequestPaths.GetPickAdvertUrl);
        Open(api, "ball5", ball5, RequestPaths.GetIssueUrl, RequestPaths.GetBallHistoryUrl, RequestPaths.GetCheckNumsUrl,
            RequestPaths.GetBallRuleUrl, RequestPaths.GetPlaceOrderUrl, RequestPaths.GetProjectsUrl, RequestPaths.GetBallAdvertUrl);

        var lists = new OrderLists(services.Database, ball5);
        api.Post(RequestPaths.GetMultiRecordUrl, lists.MultiDraws);
        api.Post(RequestPaths.GetMultiDetailUrl, lists.MultiDetail);
        api.Post(RequestPaths.GetDayLastIssueUrl, LastOfEachDay);
        api.Get(RequestPaths.GetTipsUrl, _ => HotAndCold());
        api.Get(RequestPaths.GetBall5AwardUrl, request =>
        {
            var awards = new MatchAwards();
            if (lastVisited.TryGetValue(request.Player.Uid, out var counter))
                Announce(counter, request.Player, awards);
            return awards;
        });
    }

    private void Open(
        Api api, string name, Counter counter, RequestPath issue, RequestPath history, RequestPath check,
        RequestPath prizes, RequestPath order, RequestPath projects, RequestPath video)
    {
        api.Get(issue, request =>
        {
            lastVisited[request.Player.Uid] = counter;
            return counter.Issue(request.Player);
        });
        api.Get(history, counter.History);
        api.Post(check, counter.Check);
        api.Get(prizes, _ => counter.Rules.PrizeTable);
        api.Post(order, counter.PlaceOrder);
        api.Get(projects, new OrderLists(services.Database, counter).Projects);
        api.Post(video, counter.Video);
        api.CatchUp(counter.Orders.CatchUp);
        api.Fill<MatchAwards>((player, awards) => Announce(counter, player, awards));
        api.Control(name, LotteryControl.Help, new LotteryControl(services, counter).Run);
    }

    private static void Announce(Counter counter, Player player, MatchAwards awards)
    {
        var tickets = counter.Orders.TakeUnseen(player);
        if (tickets.MaxBy(static ticket => ticket.Win) is not { } best)
            return;
        var lines = tickets.SelectMany(ticket => LinesOf(ticket, counter, player)).Where(static line => line.bonus > 0);
        List<LotyProOrderModel> won = [.. lines.OrderByDescending(static line => line.bonus)];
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
                awards.ball5Issue = best.Issue;
                break;
        }
    }

    private static IEnumerable<LotyProOrderModel> LinesOf(Ticket ticket, Counter counter, Player player)
    {
        var order = counter.Orders.Get(player, ticket.OrderId);
        return order.Lines.Zip(ticket.LineWins, (code, win) =>
            new LotyProOrderModel { openCode = code, orderId = (int)order.Id, bonus = win });
    }

    // Today has no last draw yet, so its newest one stands first.
    private List<LotySimpleIssueModel> LastOfEachDay(Request request)
    {
        var days = (int)Math.Clamp((services.Clock.Now - request.Long("start")) / Clock.Day, 0, MostDaysBack);
        var midnight = services.Clock.Midnight;
        var lastOnes = Enumerable.Range(0, days).Select(back => ball5.Issues.DrawnAt(midnight - back * Clock.Day - 1));
        return [ball5.Drawn(ball5.Issues.LastDrawn), .. lastOnes.Select(ball5.Drawn)];
    }

    // For each play type only the places count that it plays.
    private Ball5TipsResponse HotAndCold()
    {
        var newest = ball5.Issues.LastDrawn;
        var draws = Enumerable.Range(0, DrawsForTips).Select(back => ball5.Issues.Result(newest - back)!).ToList();
        return new() { tips = [.. Ball5Rules.Lengths.Select((places, index) => TipFor(index + 1, places, draws))] };
    }

    private static Ball5TipsModel TipFor(int playType, int places, List<int[]> draws)
    {
        var balls = Enumerable.Range(1, Ball5Rules.Balls);
        var hottestFirst = balls.OrderByDescending(ball => draws.Count(draw => draw.Take(places).Contains(ball))).ToList();
        return new()
        {
            playType = playType,
            mostCode = string.Join(',', hottestFirst.Take(NumbersATip).Order()),
            leastCode = string.Join(',', hottestFirst.TakeLast(NumbersATip).Order()),
        };
    }
}
