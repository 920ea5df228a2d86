namespace Server.Draws;

/// <summary>Who wants to hear when a product goes on sale: once, or every time. A player has one reminder a product.</summary>
internal sealed class Reminders(Services services, Timetable timetable)
{
    public const string Table = """
        create table drawReminders (uid integer not null, productId integer not null, number integer not null, isEvery integer not null,
            primary key (uid, productId)) without rowid
        """;

    private readonly Database database = services.Database;

    /// <summary>The first issue of which one can still be reminded.</summary>
    public Issue Upcoming(Product product)
    {
        var issue = timetable.Current(product);
        return services.Clock.Now < issue.BookingEnd ? issue : timetable.Get(product, issue.Number + 1);
    }

    public bool IsSet(Player player, Product product) =>
        database.One<int>($"select count(*) from drawReminders where uid = {player.Uid} and productId = {product.Id}") > 0;

    /// <summary>How many wait for an issue, the crowd included.</summary>
    public int Count(Issue issue) => issue.Waiting + database.One<int>($"""
        select count(*) from drawReminders
        where productId = {issue.Product.Id} and (number = {issue.Number} or isEvery and number < {issue.Number})
        """);

    public void Set(Player player, Issue issue, bool isEvery) =>
        database.Run($"replace into drawReminders values ({player.Uid}, {issue.Product.Id}, {issue.Number}, {isEvery})");

    public void Cancel(Player player, Product product) =>
        database.Run($"delete from drawReminders where uid = {player.Uid} and productId = {product.Id}");

    /// <summary>The issues of which the player is still to be reminded.</summary>
    public IEnumerable<Issue> Awaited(Player player) =>
        from row in database.All<(int ProductId, int Number)>($"select productId, number from drawReminders where uid = {player.Uid}")
        let product = timetable.ProductOf(row.ProductId)
        where product is not null
        select timetable.Get(product, row.Number);

    /// <summary>Writes to the player about what is on sale now. Sales that he has slept through are not worth a message.</summary>
    public void Deliver(Player player)
    {
        var rows = database.All<(int, int, bool)>($"select productId, number, isEvery from drawReminders where uid = {player.Uid}");
        foreach (var (productId, number, isEvery) in rows)
        {
            if (timetable.ProductOf(productId) is not { } product)
                continue;
            var issue = timetable.Current(product);
            var next = issue.Status == LotyIssueStatus.WaitUse ? issue.Number : issue.Number + 1;
            if (number >= next)
                continue;
            if (issue.Status == LotyIssueStatus.Normal && (isEvery || issue.Number == number))
                services.Messages.Send(player, "@Draw_Reminder_Title", "@Draw_Reminder",
                    ClickType.Treasure, issue.Link, product.ShortName, $"{issue.Number}");
            if (isEvery)
                Set(player, timetable.Get(product, next), true);
            else
                Cancel(player, product);
        }
    }
}
