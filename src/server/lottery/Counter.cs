/*
 * Answers the requests around one lottery, whose rules and settings come in through LotteryRules.
 * Issues supplies times and draws, Orders keeps what was bought, and both are made here from the
 * same rules. Lines sent by the app pass through Lines, which limits their count and lets
 * Rules.Read parse them, before Check compares them with a draw or PlaceOrder sells them.
 * PlaceOrder works out the price itself and takes payment only after every check of its own has
 * passed.
 */
using System.Text.Json;

namespace Server.Lottery;

/// <summary>
/// Where one lottery is sold. It answers what all three are asked: the issue, past draws, number checks, orders and their videos.
/// </summary>
internal sealed class Counter
{
    private const int MostChecked = 10;

    /// <summary>The type of an order that ends with its first win.</summary>
    public const int StopsAtWin = 2;

    private readonly Services services;
    private readonly LotterySettings settings;

    public Counter(Services services, LotteryRules rules)
    {
        this.services = services;
        settings = rules.Settings;
        Rules = rules;
        Issues = new Issues(services, rules);
        // Orders works on the same Issues that the counter answers from, so both go by one
        // calendar of draws.
        Orders = new Orders(services, rules, Issues);
    }

    public LotteryRules Rules { get; }

    public Issues Issues { get; }

    public Orders Orders { get; }

    public LotyIssueResponse Issue(Player player)
    {
        // Read once, so that the current and the previous issue in the answer stay neighbours even
        // if a new issue begins meanwhile.
        var issue = Issues.Current;
        return new()
        {
            issue = issue,
            stopTime = Issues.StopTime(issue),
            openTime = Issues.OpenTime(issue),
            openCode = "",
            prevIssue = issue - 1,
            prevStopTime = (int)Issues.StopTime(issue - 1),
            prevOpenTime = (int)Issues.OpenTime(issue - 1),
            prevOpenCode = Issues.Code(issue - 1),
            linePrice = settings.LinePrice,
            maxLines = settings.MaxLines,
            maxMultiple = settings.MaxMultiple,
            multipleList = settings.Multiples,
            maxDraw = settings.MaxDraws,
            multiDrawList = settings.Draws,
            codeBlack = settings.SoldOut,
            jackpot = settings.Prizes.Max(),
            pickJackpots = settings.Prizes,
            freeCount = FreeLines(player),
        };
    }

    public List<LotySimpleIssueModel> History(Request request)
    {
        var (limit, offset) = request.Page;
        // Counts down from the last drawn issue. With 25 drawn, limit 10 and offset 20, newest is
        // 5 and the page holds 5 to 1; an offset of 25 or more gives an empty page.
        var newest = Issues.LastDrawn - offset;
        return [.. Enumerable.Range(0, Math.Clamp(newest, 0, limit)).Select(back => Drawn(newest - back))];
    }

    /// <summary>
    /// Does not check that the issue has been drawn; History starts at LastDrawn and only goes down
    /// from there.
    /// </summary>
    public LotySimpleIssueModel Drawn(int issue) =>
        new() { issue = issue, openTime = Issues.OpenTime(issue), openCode = Issues.Code(issue) };

    public LotyCheckResponse Check(Request request)
    {
        var issue = request.Int("issue");
        var lines = Lines(request, "openCodes", MostChecked);
        // An issue without a result is refused here, so prizes are only worked out against a
        // finished draw.
        var draw = Issues.Result(issue) ?? throw new Refusal("@Lottery_NotDrawn");
        return new()
        {
            issue = issue,
            openTime = Issues.OpenTime(issue),
            openCode = Rules.Write(draw),
            results = lines.ConvertAll(line => new LotyNumsResult
            {
                openCode = Rules.Write(line),
                matches = Rules.Hits(line, draw).Count,
                prize = Rules.Prize(line, draw),
            }),
        };
    }

    public LotyOrderResponse PlaceOrder(Request request)
    {
        var player = request.Player;
        var issue = request.Int("issue");
        if (!Issues.IsOnSale(issue))
            throw new Refusal("@Lottery_SalesClosed");
        var lines = Lines(request, "betCodes", settings.MaxLines);
        // A sold-out entry blocks each line that holds all its numbers, whatever else is in the
        // line; the refusal names the first such entry.
        if (Array.Find(settings.SoldOut, entry => lines.Exists(line => Holds(line, entry))) is { } soldOut)
            throw new Refusal("@Lottery_SoldOut", soldOut);
        var multiple = Within(request.Int("multiple"), settings.MaxMultiple, "@Lottery_MultipleLimit");
        var draws = Within(request.Int("issueCount", 1), settings.MaxDraws, "@Lottery_DrawLimit");
        // The cast to long comes before the multiplications, so a large order does not overflow an
        // int. Three lines at 2 coins, multiple 5 and 4 draws make 3 * 2 * 5 * 4 = 120.
        var total = lines.Sum(line => (long)Rules.Price(line)) * multiple * draws;
        var freeLines = request.Int("freeLines", 0);
        // Each free line takes one LinePrice off the whole order: at 2 coins a line, 10 free lines
        // bring 120 down to 100.
        var price = total - (long)freeLines * settings.LinePrice;
        // The app sends its own total, before free lines, and its line count; both must match what
        // was worked out here, so the player pays what he was shown. A negative price means more
        // free lines than the order is worth.
        if (request.Long("total") != total || request.Int("lines") != lines.Count || freeLines > FreeLines(player) || price < 0)
            throw new Refusal("@Lottery_WrongTotal");

        // Free lines are a balance of their own and are taken apart from the coins, under the same
        // reason.
        if (freeLines > 0)
            player.Pay(new Amount(BusiType.PickFree, freeLines), Orders.Reason);
        player.Pay(Amount.Coins(price), Orders.Reason);
        // The order is stored with the coins for a single draw: 100 coins over 4 draws are 25
        // each.
        var order = Orders.Add(player, issue, lines, multiple, price / draws, draws, request.Int("type", 1) == StopsAtWin);
        player.Did(new Played(Rules.Game, price));
        return new()
        {
            tips = request.Say("@Lottery_OrderPlaced"),
            coin = player.Coins,
            openTime = Issues.OpenTime(issue),
            projectId = order.Id,
            advertBounsMax = (int)order.VideoMost,
        };
    }

    /// <summary>The video of an order was watched. It counts once, however often it is reported.</summary>
    public void Video(Request request)
    {
        // The order is looked up for the player who asks, and a repeated report ends before
        // anything is counted.
        var order = Orders.Get(request.Player, request.Long("projectId"));
        if (order.HasVideo)
            return;
        services.Videos.Watched(request.Player);
        Orders.AddVideo(request.Player, order);
    }

    /// <summary>
    /// Only Pick has free lines. For the other games this is 0, so PlaceOrder refuses an order that
    /// claims any.
    /// </summary>
    private int FreeLines(Player player) => Rules.Game == GameId.Pick ? (int)player.Balance(BusiType.PickFree) : 0;

    private List<Line> Lines(Request request, string field, int most)
    {
        string?[]? codes;
        try
        {
            codes = JsonSerializer.Deserialize<string?[]>(request.Text(field, 2000));
        }
        catch (JsonException)
        {
            throw Refusal.Malformed(field);
        }
        // Called only for its refusal. A JSON null counts as no lines and is refused here like an
        // empty list, so codes is not null below.
        Within(codes?.Length ?? 0, most, "@Lottery_LineLimit");
        return [.. codes!.Select(code => Rules.Read(code) ?? throw new Refusal("@Lottery_BadNumbers"))];
    }

    /// <summary>Whether a line has all numbers of a code.</summary>
    private static bool Holds(Line line, string code) => LotteryRules.Numbers(code) is { } numbers && numbers.All(line.Numbers.Contains);

    /// <summary>
    /// Zero and negative counts are refused with the same text as too many, which is given the
    /// upper limit.
    /// </summary>
    private static int Within(int count, int most, string refusal) =>
        count >= 1 && count <= most ? count : throw new Refusal(refusal, most);
}
