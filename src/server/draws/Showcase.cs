/*
 * Turns computed issues and their purchases into the response objects that the app displays,
 * without storing anything itself. Detail builds the page for one player: the issue's own data
 * first, then the player's share through AddOwn and, once the issue is over, the issue to go on
 * with through AddNext. List and Row serve the overview of products, Barrage and Line the ticker
 * of purchases. Wherever a buyer or winner is shown, the path leads through Buyers, which gives
 * each purchase a face, either a real player's or one from the issue's simulated crowd.
 */
namespace Server.Draws;

/// <summary>Issues and their buyers as the app shows them.</summary>
internal sealed class Showcase(Services services, Timetable timetable, Orders orders, FreeOrders freeOrders, Reminders reminders)
{
    /// <summary>
    /// Caps the whole barrage; half of it, 3, is how many of the latest purchases one issue may
    /// contribute besides its winner.
    /// </summary>
    private const int BarrageLines = 6;

    private readonly DrawsSettings settings = timetable.Settings;

    /// <summary>The page of an issue for one player.</summary>
    public TreasureDetailResponse Detail(Issue issue, Player player, int buyers)
    {
        var product = issue.Product;
        var outcome = Outcome(issue);
        // The reminder is looked up by product, so one set for another issue of the same product
        // counts here too.
        var booked = reminders.IsSet(player, product) ? 1 : 0;
        // Purchases are kept oldest first, so they are reversed to show the newest ones, at most
        // as many as asked for. Enumerable.Reverse is called by name because the list's own
        // Reverse would reorder the issue's purchases in place. Dividing by 100.0 keeps the cents:
        // 150 becomes 1.5.
        var detail = new TreasureDetailResponse
        {
            issueId = issue.Id,
            issue = issue.Number,
            pubId = product.Id,
            goodsId = product.Id,
            title = services.Texts.Say(player.Language, product.Title),
            banner = [.. product.Banners.Select(services.Url)],
            unitPrice = product.UnitCents / 100.0,
            totalUnit = product.Units,
            leftUnit = issue.Left,
            singleLimit = settings.SingleLimit,
            userLimit = settings.UserLimit,
            quickOptions = [],
            status = issue.Status,
            startTime = issue.Start,
            endTime = issue.End,
            openTime = issue.DrawAt,
            bookEndTime = issue.BookingEnd,
            bookNum = reminders.Count(issue),
            booked = booked,
            CurrentBooked = booked,
            buyers = Buyers(issue, Enumerable.Reverse(issue.Purchases).Take(buyers)),
            lastIssue = Last(issue),
            openNo = outcome.openNo,
            winnerName = outcome.winnerName,
            winnerAvatar = outcome.winnerAvatar,
            WinnerAvatarFrame = outcome.winnerAvatarFrame,
            WinnerIdentity = outcome.winnerIdentity,
            winnerBuyNum = outcome.winnerBuyNum,
        };
        AddOwn(detail, issue, player);
        // Over means drawn or cancelled. While the issue still runs, the current fields are left
        // unset.
        if (issue.IsOver)
            AddNext(detail, timetable.Joinable(product));
        return detail;
    }

    private static void AddNext(TreasureDetailResponse detail, Issue next)
    {
        detail.currentIssue = next.Number;
        detail.currentIssueId = next.Id;
        detail.currentStatus = next.Status;
        detail.currentStartTime = next.Start;
        detail.currentBookEndTime = next.BookingEnd;
    }

    /// <summary>All products with their current issues.</summary>
    public TreasureProductListResponse List(IReadOnlyList<Issue> issues, Language language) => new()
    {
        Top = [.. issues.Where(static issue => issue.Product.IsFeatured).Select(issue => Row(issue, language))],
        List = [.. issues.Where(static issue => !issue.Product.IsFeatured).Select(issue => Row(issue, language))],
    };

    /// <summary>
    /// Depends on the issue and the language alone, so nothing about a particular player may be
    /// added here; that belongs in AddOwn.
    /// </summary>
    public TreasureProductListItemResponse Row(Issue issue, Language language) => new()
    {
        issueId = issue.Id,
        issue = issue.Number,
        pubId = issue.Product.Id,
        goodsId = issue.Product.Id,
        title = services.Texts.Say(language, issue.Product.Title),
        specifications = "",
        icon = services.Url(issue.Product.Icon),
        banner = [.. issue.Product.Banners.Select(services.Url)],
        unitPrice = issue.Product.UnitCents / 100.0,
        totalUnit = issue.Product.Units,
        leftUnit = issue.Left,
        status = issue.Status,
        startTime = issue.Start,
        endTime = issue.End,
        openTime = issue.DrawAt,
        lastIssue = Last(issue),
        isOpenStatus = issue.Product.IsLocked ? 0 : 1,
    };

    /// <summary>Who has won an issue; empty texts while nobody has.</summary>
    public TreasureLastIssuseInfor Outcome(Issue issue)
    {
        // Winner stays null until the draw and after a cancellation. One purchase in gives exactly
        // one buyer out, which makes the index 0 valid.
        var winner = issue.Winner is { } purchase ? Buyers(issue, [purchase])[0] : null;
        // A missing winning number is formatted as an empty text, not as 0.
        return new()
        {
            issueId = issue.Id,
            issue = issue.Number,
            status = issue.Status,
            openTime = issue.DrawAt,
            openNo = $"{issue.WinningNumber}",
            winnerName = winner?.username ?? "",
            winnerAvatar = winner?.avatar ?? "",
            winnerAvatarFrame = winner?.avatarFrame ?? "",
            winnerIdentity = winner?.userIdentity ?? UserIdentity.General,
            winnerBuyNum = issue.WinnersUnits,
        };
    }

    /// <summary>Who made these purchases. Each issue has a crowd of its own, in which everybody buys once.</summary>
    public List<TreasureBuyerInfo> Buyers(Issue issue, IEnumerable<Purchase> purchases)
    {
        // The crowd is as large as the issue's list of purchases even if a single one is asked
        // for, because faces are picked by purchase id. The luck is requested by issue id and
        // start, so all callers ask for the same one.
        var crowd = Crowd.Gather(services, issue.Purchases.Count, services.Secret.FateOf($"draw crowd {issue.Id}", issue.Start).Seen);
        return [.. purchases.Select(purchase =>
        {
            // Whoever has deleted his account disappears in the crowd.
            var player = purchase.Uid == 0 ? null : Faces.Find(services, purchase.Uid);
            // Ids count from 1: purchase 1 takes crowd[0], and the last takes the last face. The
            // purchases must therefore belong to this very issue. The place of a real player's
            // purchase simply goes unused.
            var face = player ?? crowd[purchase.Id - 1];
            return new TreasureBuyerInfo
            {
                id = purchase.Id,
                buyNum = purchase.Numbers.Length,
                buyTime = purchase.At / 1000,
                username = face.userName,
                avatar = face.avatar,
                avatarFrame = face.avatarFrame,
                level = face.level,
                userIdentity = face.UserIdentity,
            };
        })];
    }

    /// <summary>The latest purchases of a product, and its last winner.</summary>
    public TreasureBarrageResponse Barrage(Issue issue, Language language) => new()
    {
        tips = [.. timetable.Before(issue.Product, issue.Number + 1).Take(3).SelectMany(each => Lines(each, language)).Take(BarrageLines)],
    };

    /// <summary>
    /// Winner first, then the three latest. OfType drops the null of an undecided issue, and
    /// Distinct keeps a winner among the latest from appearing twice. Of ten purchases with number
    /// 2 winning, the lines are 2, 10, 9, 8; with number 9 winning, they are 9, 10, 8.
    /// </summary>
    private IEnumerable<TreasureBarrageItemModel> Lines(Issue issue, Language language)
    {
        var latest = Enumerable.Reverse(issue.Purchases).Take(BarrageLines / 2);
        return latest.Prepend(issue.Winner).OfType<Purchase>().Distinct().Select(purchase => Line(issue, purchase, language));
    }

    /// <summary>A purchase on the barrage; the one that has won stands out.</summary>
    public TreasureBarrageItemModel Line(Issue issue, Purchase purchase, Language language)
    {
        var buyer = Buyers(issue, [purchase])[0];
        // Without a winner this compares with null and is false. Winner is worked out anew at each
        // access, from the times of all purchases.
        var hasWon = purchase == issue.Winner;
        // The short name is itself a text key, so it is translated before it goes into the
        // sentence.
        return new()
        {
            username = buyer.username,
            avatar = buyer.avatar,
            avatarFrame = buyer.avatarFrame,
            userIdentity = buyer.userIdentity,
            level = buyer.level,
            type = hasWon ? TreasureBarrageItemType.BigWin : TreasureBarrageItemType.Normal,
            tip = hasWon ? services.Texts.Say(language, "@Draw_Line_Won", services.Texts.Say(language, issue.Product.ShortName))
                : services.Texts.Say(language, buyer.buyNum == 1 ? "@Draw_Line_One" : "@Draw_Line_Many", buyer.buyNum),
        };
    }

    public static List<string> NumbersOf(Purchase purchase) => [.. purchase.Numbers.Select(static number => $"{number}")];

    /// <summary>
    /// Select is lazy, so only the first issue that Before yields has its outcome worked out. Null
    /// if there is none.
    /// </summary>
    private TreasureLastIssuseInfor? Last(Issue issue) => timetable.Before(issue.Product, issue.Number).Select(Outcome).FirstOrDefault();

    private void AddOwn(TreasureDetailResponse detail, Issue issue, Player player)
    {
        detail.buyNum = issue.UnitsOf(player.Uid);
        detail.myBuy =
        [
            .. issue.PurchasesOf(player.Uid)
                .Select(static purchase => new TreasureBuyNoes { buyTime = purchase.At / 1000, buyNoes = NumbersOf(purchase) }),
        ];
        // Without a winner the comparison is null against a number, which is false and gives 0.
        detail.isWinner = issue.Winner?.Uid == player.Uid ? 1 : 0;
        // A moment in Unix seconds that may already have passed; it is 0 if the player was never
        // frozen or has reached his limit.
        detail.frozenTime = orders.FrozenUntil(player, issue);
        detail.myVouchers = player.Balances().vouchers;
        detail.FreeCount = (int)player.Balance(BusiType.TreasureFree);
        detail.FreeUseCoin = settings.FreeOrderCoins;
        // Guests are refused free orders by FreeOrders.Give, so their allowances stay unset.
        if (player.IsGuest)
            return;
        // The free counts are the daily allowance, 0 for a product that takes no free orders; the
        // get counts are what was taken today, not what is left.
        detail.AdvertFreeCount = freeOrders.PerDay(issue.Product, GetFreeType.VideoFree);
        detail.AdvertGetCount = freeOrders.TakenToday(player, issue.Product, GetFreeType.VideoFree);
        detail.CoinFreeCount = freeOrders.PerDay(issue.Product, GetFreeType.CoinBuyFree);
        detail.CoinGetCount = freeOrders.TakenToday(player, issue.Product, GetFreeType.CoinBuyFree);
    }
}
