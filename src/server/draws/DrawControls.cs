/*
 * Registers three test commands, which mostly work by changing the Hurry values of an issue
 * through the timetable. Move picks the current issue of the named product and hands it to Start,
 * Sell, Cancel or Draw; cancelling and drawing both end in Follow, which schedules the next issue.
 * AddLosses instead puts orders of the newest player into earlier issues. The changes of a command
 * run inside one Database.Do, and Move lets the room announce them only afterwards.
 */
namespace Server.Draws;

/// <summary>Lets tests move an issue on at once. Even a wanted winner comes out of the usual formula: the index is chosen to fit.</summary>
internal sealed class DrawControls(Services services, Timetable timetable, Orders orders, DrawRoom room)
{
    private long Now => services.Clock.Now;

    public void Open(Api api)
    {
        api.Control("draw",
            "PRODUCT open|sell [LEFT]|cancel|win|lose: begins a new sale, lets the crowd buy, calls the issue off, "
            + "draws it for or against the newest player", Move);
        api.Control("draw-orders", "NUMBER: the newest player has lost so many earlier draws",
            words => services.Database.Do(() => AddLosses(Number(words, 0))));
        api.Control("draw-vouchers", "NUMBER: gives vouchers to the newest player",
            words => services.Database.Do(() => services.Accounts.Newest.Receive(new(BusiType.Voucher, Number(words, 0)), "@Server_Gift")));
    }

    private void Move(string[] words)
    {
        var products = timetable.Settings.Products;
        var product = products.Find(product => product.Name.Equals(words.FirstOrDefault(), StringComparison.OrdinalIgnoreCase))
            ?? throw new ArgumentException($"Name a product: {string.Join(' ', products.Select(static product => product.Name))}.");
        services.Database.Do(() =>
        {
            var issue = timetable.Current(product);
            switch (words.ElementAtOrDefault(1))
            {
                // Cancel returns the following issue, set to start after the pause; Start then
                // replaces that time with now, so the new sale does not wait.
                case "open": Start(issue.Status == LotyIssueStatus.WaitUse ? issue : Cancel(issue), Now); break;
                case "sell": Sell(issue, words.Length > 2 ? Number(words, 2) : 0); break;
                case "cancel": Cancel(issue); break;
                // Sell comes first because Draw needs the purchases and the sum of times of the
                // issue that Sell returns, not those from before.
                case "win" or "lose": Draw(Sell(issue, 0), isWon: words[1] == "win"); break;
                default: throw new ArgumentException("Say open, sell, cancel, win or lose.");
            }
        });
        room.Run(room.Announce);
    }

    private Issue Start(Issue issue, long at) => timetable.Change(issue, issue.Hurry with { StartAt = at });

    /// <summary>
    /// A start that has passed stays as it is, and one to come is moved to now. A repeated call
    /// keeps the moment at which the rush began and changes only how many units it leaves.
    /// </summary>
    private Issue Sell(Issue issue, int left) => timetable.Change(issue, issue.Hurry with
    {
        StartAt = Math.Min(issue.Start, Now),
        RushAt = issue.Hurry.RushAt > 0 ? issue.Hurry.RushAt : Now,
        RushLeaves = left,
    });

    private Issue Cancel(Issue issue) => Follow(timetable.Change(issue, issue.Hurry with { CancelAt = Now }));

    private void Draw(Issue issue, bool isWon)
    {
        var uid = services.Accounts.Newest.Uid;
        // Reads as (purchase.Uid == uid) == isWon: for a win the first purchase of the newest
        // player, for a loss the first of anybody else.
        var winner = issue.Purchases.Find(purchase => purchase.Uid == uid == isWon)
            ?? throw new ArgumentException("The newest player holds no unit that could win.");
        // How far the formula's result lies past the wanted unit. With 100 units, a sum of 1234,
        // an index of 5000 and the wanted offset 7, the miss is 6227 % 100 = 27; the index becomes
        // 4973, and 1234 + 4973 = 6207 leaves 7.
        var miss = (issue.SumOfTimes + issue.Index - (winner.Numbers[0] - Issue.FirstNumber)) % issue.Product.Units;
        Follow(timetable.Change(issue, issue.Hurry with { DrawAt = Now, Index = issue.Index - miss }));
    }

    /// <summary>The next issue comes after the usual pause, wherever the timetable stands.</summary>
    private Issue Follow(Issue issue) => Start(timetable.Get(issue.Product, issue.Number + 1), Now + timetable.Settings.PauseSeconds);

    private void AddLosses(int count)
    {
        var player = services.Accounts.Newest;
        var product = timetable.Settings.Products[0];
        var past = timetable.Before(product, timetable.Current(product).Number);
        // Only issues without a real buyer qualify (the crowd has uid 0), so a repeated command
        // passes over those it has already used and reaches further back. If there are too few,
        // fewer losses are added.
        foreach (var issue in past.Where(static issue => issue.Purchases.TrueForAll(static purchase => purchase.Uid == 0)).Take(count))
        {
            orders.Store(player, issue, new(player.Uid, 0, 1, issue.Start * 1000));
            // The issue is fetched anew because the stored order can change who wins. If it is now
            // the player, an index one higher moves the win to the neighbouring number.
            if (timetable.Get(product, issue.Number).Winner?.Uid == player.Uid)
                timetable.Change(issue, issue.Hurry with { Index = issue.Index + 1 });
        }
    }

    /// <summary>
    /// Zero is accepted; a missing, negative or unreadable word throws.
    /// </summary>
    private static int Number(string[] words, int position) =>
        int.TryParse(words.ElementAtOrDefault(position), out var number) && number >= 0
            ? number
            : throw new ArgumentException("A number is missing.");
}
