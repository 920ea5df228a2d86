namespace Server.Draws;

/// <summary>Which issues there are. Each product has one in every round of sale, draw and pause, counted from a fixed day on.</summary>
internal sealed class Timetable(Services services)
{
    public const string Table = """
        create table drawHurries (issueId integer primary key, startAt integer not null, rushAt integer not null,
            rushLeaves integer not null, cancelAt integer not null, drawAt integer not null, [index] integer not null)
        """;

    private static readonly long FirstDay = new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    public DrawsSettings Settings { get; } = services.Settings.Get<DrawsSettings>();

    public Product? ProductOf(int id) => Settings.Products.Find(product => product.Id == id);

    /// <summary>The issue that is coming, on sale or being drawn.</summary>
    public Issue Current(Product product)
    {
        // Controls can keep an issue going beyond its round.
        var round = (int)((services.Clock.Now - FirstDay - product.LaterSeconds) / RoundSeconds(product)) + 1;
        var issue = Get(product, Math.Max(1, round - 1));
        while (issue.IsOver)
            issue = Get(product, issue.Number + 1);
        return issue;
    }

    /// <summary>The first issue that can still be joined: one that has sold out can't.</summary>
    public Issue Joinable(Product product)
    {
        var issue = Current(product);
        return issue.Status == LotyIssueStatus.Close ? Get(product, issue.Number + 1) : issue;
    }

    /// <summary>The issue of an id, unless it lies in the future.</summary>
    public Issue? Find(int id)
    {
        var number = id / Issue.MostProducts;
        if (ProductOf(id % Issue.MostProducts) is not { } product || number < 1 || number > Current(product).Number)
            return null;
        return Get(product, number);
    }

    /// <summary>The issues before one, the newest first.</summary>
    public IEnumerable<Issue> Before(Product product, int number)
    {
        while (--number >= 1)
            yield return Get(product, number);
    }

    public Issue Get(Product product, int number)
    {
        var id = Issue.IdOf(product, number);
        var start = FirstDay + product.LaterSeconds + (number - 1L) * RoundSeconds(product);
        return new(product, number, start, Settings,
            services.Database.One<Hurry>($"select * from drawHurries where issueId = {id}") ?? Hurry.None,
            services.Database.All<Order>($"select * from drawOrders where issueId = {id} order by id"),
            services.Secret.FateOf($"draw {id}", start), services.Clock.NowInMilliseconds);
    }

    /// <summary>Changes the course of an issue, and gives it as it stands then.</summary>
    public Issue Change(Issue issue, Hurry hurry)
    {
        services.Database.Run($"""
            replace into drawHurries
            values ({issue.Id}, {hurry.StartAt}, {hurry.RushAt}, {hurry.RushLeaves}, {hurry.CancelAt}, {hurry.DrawAt}, {hurry.Index})
            """);
        return Get(issue.Product, issue.Number);
    }

    private int RoundSeconds(Product product) => product.SaleSeconds + Settings.DrawSeconds + Settings.PauseSeconds;
}
