using System.Globalization;
using System.Text.Json.Nodes;
using Qel.Protocol.Http;

namespace Server.Draws;

/// <summary>Prize draws: a product is sold in numbered units, and one of them wins it. Buying happens in the room; here is what can be looked up.</summary>
internal sealed class DrawsFeature : Feature
{
    private const int Rules = 7;

    /// <summary>The app asks for great prizes this often, and plays all that it gets.</summary>
    private const int NewsSeconds = 30;

    private const int RevealSeconds = 20;
    private const int MostNews = 3;

    private readonly Services services;
    private readonly Timetable timetable;
    private readonly Orders orders;
    private readonly FreeOrders freeOrders;
    private readonly Reminders reminders;
    private readonly Showcase showcase;

    public DrawsFeature(Services services)
    {
        this.services = services;
        timetable = new(services);
        (orders, freeOrders, reminders) = (new(services, timetable), new(services, timetable.Settings), new(services, timetable));
        showcase = new(services, timetable, orders, freeOrders, reminders);
    }

    public override IReadOnlyList<string> Tables => [Timetable.Table, Orders.Table, FreeOrders.Table, Reminders.Table];

    public override void Open(Api api)
    {
        var room = new DrawRoom(services, timetable, orders, freeOrders, reminders, showcase);
        api.Room(RoomId.Treasure, room);
        api.Get(RequestPaths.GetTreasureGoodsUrl, Describe);
        api.Get(RequestPaths.GetTreasureHistoryUrl, History);
        api.Get(RequestPaths.GetTreasureProjectsUrl, orders.Records);
        api.Get(RequestPaths.GetTreasureOpenDetailUrl, Results);
        api.Get(RequestPaths.GetTreasureSuperprizeNotify, GreatPrizes);
        api.Get(RequestPaths.GetTreasureRulersUrl, request => new TreasureRuleModel
        {
            title = request.Say("@Draw_Rules_Title"),
            contents = [.. Enumerable.Range(1, Rules).Select(rule => request.Say($"@Draw_Rule{rule}", timetable.Settings.UserLimit))],
        });
        api.CatchUp(orders.Settle);
        api.CatchUp(reminders.Deliver);
        api.Fill<MatchAwards>((player, awards) => awards.treasureAwards = [.. services.UnseenWins.Take(player, GameId.Treasure).Select(id => timetable.Find((int)id)).OfType<Issue>()
            .Select(issue => new TreasureAwardModel
            {
                issue = issue.Number,
                issueId = issue.Id,
                icon = services.Url(issue.Product.Icon),
                shortName = services.Texts.Say(player.Language, issue.Product.ShortName),
            })]);
        services.Accounts.Deleting += player => timetable.Settings.Products.ForEach(product => reminders.Cancel(player, product));
        new DrawControls(services, timetable, orders, room).Open(api);
    }

    private TreasureGoodsResponse Describe(Request request)
    {
        var (product, link) = (ProductOf(request), request.Say("@Draw_Delivery_Link"));
        TreasureGoodsContent Picture(string path) => new() { type = GoodsContentType.Image, width = 750, height = 480, content = services.Url(path) };
        TreasureGoodsContent Text(string text, int size, int color) => new() { type = GoodsContentType.Text, content = text, fontSize = size, fontColor = color };
        return new()
        {
            clickType = ClickType.TreasureMyPrize,
            clickValue = new JsonObject { ["jumpStr"] = link }.ToJsonString(),
            contents =
            [
                Picture(product.Banners[0]),
                Text(request.Say(product.Title), 23, 0xFFFFFF),
                Text(request.Say("@Draw_Worth", product.Cents / 100, product.Units, product.UnitCents / 100.0), 18, 0xFFD200),
                Text(request.Say(product.Description), 18, 0xDEC8FF),
                Picture(product.Banners[1]),
                Text(request.Say($"@Draw_Delivery_{product.Prize}"), 18, 0xDEC8FF),
                Text(request.Say("@Draw_Delivery", link), 18, 0xDEC8FF),
            ],
        };
    }

    /// <summary>A page of the issues that are over, or the one of a number.</summary>
    private List<TreasureHistoryResponse> History(Request request)
    {
        var (product, (limit, offset)) = (ProductOf(request), request.Page);
        var current = timetable.Current(product).Number;
        var issues = !request.Has("issue") ? timetable.Before(product, current - offset).Take(limit)
            : request.Int("issue", min: int.MinValue) is >= 1 and var number && number < current ? [timetable.Get(product, number)] : [];
        return [.. issues.Select(issue => (Issue: issue, Outcome: showcase.Outcome(issue))).Select(row => new TreasureHistoryResponse
        {
            issue = row.Issue.Number,
            time = row.Issue.Status == LotyIssueStatus.Cancel ? row.Issue.End : row.Issue.DrawAt,
            status = row.Issue.Status,
            title = request.Say(product.Title),
            openNo = row.Outcome.openNo,
            winnerName = row.Outcome.winnerName,
            winnerBuyNum = row.Outcome.winnerBuyNum,
        })];
    }

    /// <summary>All that the winning number follows from. Before the draw it would tell which moment of buying wins.</summary>
    private TreasureOpenDetailResponse Results(Request request)
    {
        var issue = timetable.Find(request.Int("id")) is { Status: LotyIssueStatus.Reward } drawn ? drawn : throw new Refusal("@Draw_NotDrawn");
        return new()
        {
            openSeedTitle = request.Say("@Draw_Index"),
            openSeedTime = issue.DrawAt,
            openSeedFrom = request.Say("@Draw_Index_From"),
            openSeedValue = (issue.Index / 100m).ToString("F2", CultureInfo.InvariantCulture),
            orders = [.. showcase.Buyers(issue, issue.Purchases).Zip(issue.Purchases, static (buyer, purchase) => new TreasureOpenDetailOrder
            {
                username = buyer.username,
                avatar = buyer.avatar,
                avatarFrame = buyer.avatarFrame,
                userIdentity = buyer.userIdentity,
                level = buyer.level,
                buyNum = buyer.buyNum,
                utcDate = purchase.Time.ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture),
            }).Reverse()],
        };
    }

    /// <summary>What was drawn since the app asked last: whatever a real player has won, and the great prizes of the crowd.</summary>
    private List<SuperprizeNotifyResponse> GreatPrizes(Request request)
    {
        if (request.Int("opened", 0) == 0)
            return [];
        var drawn = timetable.Settings.Products.SelectMany(product => timetable.Before(product, timetable.Current(product).Number).Take(1))
            .Where(issue => issue.Winner is { } winner && IsNews(issue) && (winner.Uid != 0 || issue.Product.Cents >= timetable.Settings.GreatPrizeCents && !services.Switches.IsSettled));
        return [.. drawn.Take(MostNews).Select(issue =>
        {
            var (winner, prize) = (showcase.Outcome(issue).winnerName!, request.Say(issue.Product.ShortName));
            return new SuperprizeNotifyResponse
            {
                playTimes = 1,
                iconUrl = services.Url(issue.Product.Icon),
                backgroundStyle = "",
                describe = request.Say("@Draw_GreatPrize", winner, prize),
                userName = winner,
                highlight = prize,
                clickType = ClickType.Treasure,
                clickValue = issue.Link,
            };
        })];
    }

    /// <summary>The news waits until those who watch have seen the number revealed.</summary>
    private bool IsNews(Issue issue) => services.Clock.Now - issue.DrawAt - RevealSeconds is >= 0 and < NewsSeconds;

    private Product ProductOf(Request request) => timetable.ProductOf(request.Int("id")) ?? throw new Refusal("@Draw_Unknown");
}
