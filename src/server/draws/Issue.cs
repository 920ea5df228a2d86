namespace Server.Draws;

/// <summary>
/// One issue of a product as it stands at a moment. Only the orders of real players are stored: what the crowd buys, which numbers
/// everybody gets and who wins follows from them, the time and the issue's own luck.
/// </summary>
internal sealed class Issue
{
    /// <summary>The number of the first unit. All have nine digits.</summary>
    public const int FirstNumber = 100_000_001;

    /// <summary>The number of an issue and the id of its product share the issue's id.</summary>
    public const int MostProducts = 100;

    private readonly int[] numbers;
    private readonly Queue<(long At, int Units)> crowd = [];

    public Issue(
        Product product, int number, long start, DrawsSettings settings, Hurry hurry, List<Order> orders, Fate fate, long nowInMilliseconds)
    {
        Product = product;
        Number = number;
        Hurry = hurry;
        Start = hurry.StartAt > 0 ? hurry.StartAt : start;
        End = hurry.CancelAt > 0 ? hurry.CancelAt : Start + product.SaleSeconds + settings.OvertimeSeconds;
        BookingEnd = Start - settings.BookingEndsSeconds;
        numbers = [.. Enumerable.Range(FirstNumber, product.Units)];
        fate.Seen.Shuffle(numbers);
        var index = fate.Coming.Next(1_000_000, 2_000_000);
        Index = hurry.Index > 0 ? hurry.Index : index;
        var isFlop = fate.Coming.Next(100) < product.FlopPercent;
        Waiting = fate.Seen.Next(3, 40);
        PlanCrowd(fate.Seen, settings.SingleLimit);

        foreach (var order in orders)
        {
            LetCrowdBuy(order.Sold, long.MaxValue);
            Sell(order.Uid, order.At, order.Units);
        }
        var unwanted = hurry.RushAt > 0 ? hurry.RushLeaves : isFlop ? product.Units / 4 : 0;
        LetCrowdBuy(product.Units - unwanted, Math.Min(nowInMilliseconds, End * 1000 + 999));

        var now = nowInMilliseconds / 1000;
        if (Left == 0 && hurry.CancelAt == 0)
        {
            DrawAt = hurry.DrawAt > 0 ? hurry.DrawAt : (Purchases[^1].At + 999) / 1000 + settings.DrawSeconds;
            Status = now < DrawAt ? LotyIssueStatus.Close : LotyIssueStatus.Reward;
        }
        else
            Status = now >= End ? LotyIssueStatus.Cancel : now >= Start ? LotyIssueStatus.Normal : LotyIssueStatus.WaitUse;
        var plannedEnd = Start + product.SaleSeconds;
        NextLook = DrawAt > 0 ? DrawAt : now < plannedEnd ? plannedEnd : End;
    }

    public Product Product { get; }
    public int Number { get; }
    public int Id => IdOf(Product, Number);
    public Hurry Hurry { get; }
    public LotyIssueStatus Status { get; }

    /// <summary>When the sale begins, and when it is cancelled if units are left.</summary>
    public long Start { get; }

    public long End { get; }

    /// <summary>Until when a reminder of the sale can be set.</summary>
    public long BookingEnd { get; }

    /// <summary>0 until it is sold out.</summary>
    public long DrawAt { get; }

    /// <summary>The next moment at which it can be decided, as far as its buyers know.</summary>
    public long NextLook { get; }

    /// <summary>The outside value of the draw, in hundredths. Nobody may learn it before the draw.</summary>
    public long Index { get; }

    /// <summary>So many of the crowd have set a reminder.</summary>
    public int Waiting { get; }

    /// <summary>The oldest first.</summary>
    public List<Purchase> Purchases { get; } = [];

    public int Sold { get; private set; }
    public int Left => Product.Units - Sold;
    public bool IsOver => Status is LotyIssueStatus.Reward or LotyIssueStatus.Cancel;

    /// <summary>The times of all purchases, each read as the number HHmmssfff.</summary>
    public long SumOfTimes => Purchases.Sum(static purchase => DigitsOf(purchase.Time));

    /// <summary>None before the draw.</summary>
    public int? WinningNumber => Status == LotyIssueStatus.Reward ? FirstNumber + (int)((SumOfTimes + Index) % Product.Units) : null;

    /// <summary>The purchase that holds the winning number.</summary>
    public Purchase? Winner => WinningNumber is { } number ? Purchases.Find(purchase => purchase.Numbers.Contains(number)) : null;

    /// <summary>How many units the winner holds.</summary>
    public int WinnersUnits => Winner is not { } winner ? 0 : winner.Uid == 0 ? winner.Numbers.Length : UnitsOf(winner.Uid);

    /// <summary>The value of a click that opens it.</summary>
    public string Link => $$"""{ "issueId": {{Id}}, "pubId": {{Product.Id}} }""";

    public static int IdOf(Product product, int number) => number * MostProducts + product.Id;

    public IEnumerable<Purchase> PurchasesOf(long uid) => Purchases.Where(purchase => purchase.Uid == uid);

    public int UnitsOf(long uid) => PurchasesOf(uid).Sum(static purchase => purchase.Numbers.Length);

    private static long DigitsOf(DateTimeOffset time) =>
        ((time.Hour * 100L + time.Minute) * 100 + time.Second) * 1000 + time.Millisecond;

    /// <summary>The crowd would buy everything, evenly over the sale and mostly a unit or two at a time.</summary>
    private void PlanCrowd(Random luck, int most)
    {
        var from = Start * 1000;
        var length = Product.SaleSeconds * 1000L;
        for (var bought = 0; bought < Product.Units;)
        {
            var units = Math.Min(1 + luck.Next(1 + luck.Next(most)), Product.Units - bought);
            bought += units;
            var at = from + length * bought / Product.Units - luck.Next(1, 1000);
            crowd.Enqueue((Hurry.RushAt > 0 ? Math.Min(at, Hurry.RushAt * 1000) : at, units));
        }
    }

    private void LetCrowdBuy(int upTo, long until)
    {
        while (Sold < upTo && Left > 0 && crowd.TryPeek(out var next) && next.At <= until)
            Sell(0, crowd.Dequeue().At, Math.Min(next.Units, upTo - Sold));
    }

    private void Sell(long uid, long at, int units)
    {
        var from = Sold;
        Sold += Math.Min(units, Left);
        Purchases.Add(new(Purchases.Count + 1, uid, at, numbers[from..Sold]));
    }
}
