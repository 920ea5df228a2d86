/*
 * Connects the prize draws to the server: it builds the parts that share one timetable, creates
 * the room and registers the requests, catch-ups and award news. Most requests find a product or
 * an issue through the timetable, and Showcase supplies buyers and outcomes for the replies.
 * Nothing is bought or drawn in these handlers; they look up issues and put them into the app's
 * form. Wins reach the app in two ways: Awards lists a player's own, and GreatPrizes announces
 * recent ones to whoever asks.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Qel.Protocol.Http;

namespace Server.Draws;

/// <summary>
/// Prize draws: a product is sold in numbered units, and one of them wins it. Buying happens in the room; here is what can be looked up.
/// </summary>
internal sealed class DrawsFeature : Feature
{
    private const int Rules = 7;

    /// <summary>The app asks for great prizes this often, and plays all that it gets.</summary>
    public const int NewsSeconds = 30;

    /// <summary>
    /// With NewsSeconds this makes the window of IsNews: an issue drawn at second 1000 is news from
    /// 1020 to 1049. The window is as long as the app's interval, so regular asking meets it once;
    /// changing one without the other would repeat or skip news.
    /// </summary>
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
        // The timetable has to come first, since all the others are built on it or its settings,
        // and the showcase last, since it takes all of them.
        timetable = new(services);
        orders = new(services, timetable);
        freeOrders = new(services, timetable.Settings);
        reminders = new(services, timetable);
        showcase = new(services, timetable, orders, freeOrders, reminders);
    }

    public override IReadOnlyList<string> Tables =>
        [Timetable.Table, Orders.Table, FreeOrders.Table, Reminders.Table, FreeOrders.RenumberDays];

    public override void Open(Api api)
    {
        // The same room goes to DrawControls below, so that a test command is announced to the
        // players who are really seated.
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
        // Besides the wins, the reply learns when something may happen next: at the next look of
        // each issue that the player has an order in, and at the start of each issue that he
        // awaits a reminder of.
        api.Fill<MatchAwards>((player, awards) =>
        {
            awards.treasureAwards = Awards(player, awards);
            foreach (var issue in orders.OpenIssues(player))
                services.News.Expect(awards, issue.NextLook);
            foreach (var issue in reminders.Awaited(player))
                services.News.Expect(awards, issue.Start);
        });
        // Reminders are kept by product, so a deleted account has to be taken off each one.
        services.Accounts.Deleting += player => timetable.Settings.Products.ForEach(product => reminders.Cancel(player, product));
        new DrawControls(services, timetable, orders, room).Open(api);
    }

    private List<TreasureAwardModel> Awards(Player player, MatchAwards awards)
    {
        // The id of a win is that of its issue. Find gives null for an issue it does not know, and
        // OfType drops those instead of failing the whole reply.
        var issues = services.News.Tell(player, NewsKind.Draws, awards).Select(win => timetable.Find((int)win.Id)).OfType<Issue>();
        return [.. issues.Select(issue => new TreasureAwardModel
        {
            issue = issue.Number,
            issueId = issue.Id,
            icon = services.Url(issue.Product.Icon),
            shortName = services.Texts.Say(player.Language, issue.Product.ShortName),
        })];
    }

    private TreasureGoodsResponse Describe(Request request)
    {
        var product = ProductOf(request);
        var link = request.Say("@Draw_Delivery_Link");
        // The worth is divided as a whole number, so 129999 cents show as 1299, while the price of
        // a unit keeps its fraction: 50 cents show as 0.5. A product needs at least two banners,
        // one for each picture.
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

    /// <summary>
    /// The size is stated here and not read from the picture.
    /// </summary>
    private TreasureGoodsContent Picture(string path) =>
        new() { type = GoodsContentType.Image, width = 750, height = 480, content = services.Url(path) };

    private static TreasureGoodsContent Text(string text, int size, int color) =>
        new() { type = GoodsContentType.Text, content = text, fontSize = size, fontColor = color };

    /// <summary>A page of the issues that are over, or the one of a number.</summary>
    private List<TreasureHistoryResponse> History(Request request)
    {
        var product = ProductOf(request);
        var current = timetable.Current(product).Number;
        if (request.Has("issue"))
        {
            // Any number is let through, even a negative one, so that a search outside the
            // finished issues gets an empty list and not an error.
            var number = request.Int("issue", min: int.MinValue);
            return number >= 1 && number < current ? [Record(timetable.Get(product, number), request)] : [];
        }
        var (limit, offset) = request.Page;
        // Issues are numbered without gaps and come newest first, so the offset can be taken off
        // the number: with 50 as the current issue and an offset of 20, the page starts at 29.
        return [.. timetable.Before(product, current - offset).Take(limit).Select(issue => Record(issue, request))];
    }

    private TreasureHistoryResponse Record(Issue issue, Request request)
    {
        var outcome = showcase.Outcome(issue);
        // A cancelled issue has no draw to date it by, so it shows its end.
        return new()
        {
            issue = issue.Number,
            time = issue.Status == LotyIssueStatus.Cancel ? issue.End : issue.DrawAt,
            status = issue.Status,
            title = request.Say(issue.Product.Title),
            openNo = outcome.openNo,
            winnerName = outcome.winnerName,
            winnerBuyNum = outcome.winnerBuyNum,
        };
    }

    /// <summary>All that the winning number follows from. Before the draw it would tell which moment of buying wins.</summary>
    private TreasureOpenDetailResponse Results(Request request)
    {
        // The pattern also fails for null, so an unknown issue is refused with the same text as
        // one that is cancelled or still open.
        if (timetable.Find(request.Int("id")) is not { Status: LotyIssueStatus.Reward } issue)
            throw new Refusal("@Draw_NotDrawn");
        // Zip pairs by position, so Buyers has to return one entry for each purchase in the order
        // given. The list is turned round only afterwards, to show the newest purchase first.
        var orders = showcase.Buyers(issue, issue.Purchases).Zip(issue.Purchases, Describe);
        // The index is kept as a whole number of hundredths: 4973 becomes "49.73". Decimal
        // division and the invariant culture keep the digits exact and the point a point in every
        // language.
        return new()
        {
            openSeedTitle = request.Say("@Draw_Index"),
            openSeedTime = issue.DrawAt,
            openSeedFrom = request.Say("@Draw_Index_From"),
            openSeedValue = (issue.Index / 100m).ToString("F2", CultureInfo.InvariantCulture),
            orders = [.. orders.Reverse()],
        };
    }

    /// <summary>
    /// The time is written to the millisecond, the precision in which purchases are kept; seconds
    /// alone would not let the result be followed.
    /// </summary>
    private static TreasureOpenDetailOrder Describe(TreasureBuyerInfo buyer, Purchase purchase) => new()
    {
        username = buyer.username,
        avatar = buyer.avatar,
        avatarFrame = buyer.avatarFrame,
        userIdentity = buyer.userIdentity,
        level = buyer.level,
        buyNum = buyer.buyNum,
        utcDate = purchase.Time.ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture),
    };

    /// <summary>What was drawn since the app asked last: whatever a real player has won, and the great prizes of the crowd.</summary>
    private List<SuperprizeNotifyResponse> GreatPrizes(Request request)
    {
        if (request.Int("opened", 0) == 0)
            return [];
        var products = timetable.Settings.Products;
        // Only the newest finished issue of each product is looked at. The products keep the order
        // of the settings, so when more than MostNews qualify, the earlier ones are announced.
        var latest = products.SelectMany(product => timetable.Before(product, timetable.Current(product).Number).Take(1));
        var prizes = latest.Where(issue => IsNews(issue) && IsGreat(issue)).Take(MostNews).Select(issue => Announce(issue, request));
        return services.Fill(request.Player, prizes.ToList());
    }

    private SuperprizeNotifyResponse Announce(Issue issue, Request request)
    {
        // A winner is certain here, because only issues that passed IsGreat arrive; a cancelled
        // one has been dropped there.
        var winner = showcase.Outcome(issue).winnerName!;
        var prize = request.Say(issue.Product.ShortName);
        return new()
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
    }

    private bool IsGreat(Issue issue)
    {
        if (issue.Winner is not { } winner)
            return false;
        // A real player's win counts whatever the prize is worth. One of the crowd, uid 0, has to
        // reach GreatPrizeCents and is left out altogether while IsSettled is on.
        return winner.Uid != 0 || (issue.Product.Cents >= timetable.Settings.GreatPrizeCents && !services.Switches.IsSettled);
    }

    /// <summary>The news waits until those who watch have seen the number revealed.</summary>
    private bool IsNews(Issue issue) => services.Clock.Now - issue.DrawAt - RevealSeconds is >= 0 and < NewsSeconds;

    private Product ProductOf(Request request) => timetable.ProductOf(request.Int("id")) ?? throw new Refusal("@Draw_Unknown");
}
