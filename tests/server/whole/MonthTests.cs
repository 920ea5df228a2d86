using Qel.Protocol;

namespace Server.Tests.Whole;

/// <summary>All games together for a long time, with a server that is killed every few days.</summary>
public sealed class MonthTests : IAsyncLifetime
{
    const int Days = 30;

    static readonly Dictionary<string, string> Rich = new() { ["account:startCoins"] = "200000", ["account:startCents"] = "2000" };

    // The last of them leaves his orders alone for the whole month.
    readonly Regular[] players = [new(1, everyDays: 1), new(2, everyDays: 2), new(3, everyDays: 3), new(4, everyDays: Days)];
    TestServer server = null!;

    public async Task InitializeAsync() => server = await TestServer.Start(Rich);

    public async Task DisposeAsync() => await server.DisposeAsync();

    [Fact]
    public async Task After_a_month_of_all_games_and_kills_the_books_hold_what_the_players_did_and_no_more()
    {
        for (var day = 0; day < Days; day++)
            await Live(day);
        foreach (var player in players)
        {
            await player.Arrive(server);
            await player.HearWins();
        }

        await Kill(server.Time.GetUtcNow());
        using var books = new Books(server);
        CheckCoins(books);
        CheckWins(books);
        CheckRows(books);

        // Another month, in which nobody comes.
        for (var day = 0; day < Days; day++)
            server.Jump(server.Time.GetUtcNow().AddDays(1));
        using var later = new Books(server);
        Assert.Equal(books.Sizes, later.Sizes);
        Assert.Empty(server.Log);
    }

    /// <summary>Of five days one ends with a kill while stakes lie in the rooms, and one with a kill while the results are shown.</summary>
    async Task Live(int day)
    {
        var morning = server.Time.GetUtcNow();
        var wagers = new List<Wager>();
        foreach (var player in players.Where(player => player.Comes(day)))
        {
            await player.Arrive(server);
            // On other days the wins are left to wait, also through a kill.
            if (day % 4 == 0)
                await player.HearWins();
            wagers.AddRange(await player.Play(server));
        }
        if (day == 6)
            server.Game.Controls.Run("draw", "envelope", "cancel");

        if (day % 5 == 1)
            wagers.ForEach(static wager => wager.Diary.GotBack(wager.Coins));
        else
        {
            server.Jump(morning.AddSeconds(30));
            foreach (var wager in wagers)
                await wager.HearResult();
        }

        // Once the new server is killed too, right after it has given the stakes back.
        if (day == 1)
            await Kill(morning.AddHours(1));
        if (day % 5 is 1 or 3)
            await Kill(morning.AddDays(1));
        else
            server.Jump(morning.AddDays(1));
        wagers.ForEach(static wager => wager.Dispose());
    }

    async Task Kill(DateTimeOffset until)
    {
        Assert.Empty(server.Log);
        await using var killed = server;
        server = await killed.Successor(until, Rich);
    }

    void CheckCoins(Books books)
    {
        Assert.Equal(0, books.Count("balances full join (select uid, kind, sum(change) as total from ledger group by uid, kind) using (uid, kind) where amount is not total"));
        Assert.Equal(0, books.Count("(select rest, sum(change) over (partition by uid, kind order by id) as total from ledger) where rest != total"));
        foreach (var open in new[] { "stakes", "lotteryTickets where wins is null", $"footballOrders where status = {ProjectStatus.Wait:D}", $"drawOrders where status = {ProjectStatus.Wait:D}" })
            Assert.Equal((open, 0), (open, books.Count(open)));
        foreach (var player in players)
            Assert.Equal(player.Diary.Sums, new SortedDictionary<(string, Entry), long>(books.All(
                $"select reason, entry, sum(change) from ledger where uid = {player.Uid} and (reason like '@Server_Game_%' or entry = {Entry.Returned:D}) group by reason, entry",
                static row => ((row.GetString(0), (Entry)row.GetInt32(1)), row.GetInt64(2))).ToDictionary()));
    }

    void CheckWins(Books books)
    {
        foreach (var diary in players.Select(static player => player.Diary))
            Assert.Equal(diary.Due.Select(static win => $"{win}").Order(), diary.Announced.Select(static win => $"{win}").Order());
        Assert.Equal(0, books.Count("unseenWins"));

        // A game in which nobody has won would have proved nothing.
        var wins = players.SelectMany(static player => player.Diary.Due).ToLookup(static win => win.Game);
        Assert.Equal([GameId.Football, GameId.Lotto, GameId.Pick, GameId.Ball5, GameId.Treasure], wins.Select(static game => game.Key).Order());
        Assert.Equal(wins[GameId.Treasure].Count(), books.Count("prizes"));
    }

    void CheckRows(Books books)
    {
        var days = players.Sum(static player => player.Days);
        Assert.Equal((3L * days, 3L * days, days), (books.Count("lotteryOrders"), books.Count("footballOrders"), books.Count("drawOrders")));

        // The simulated players leave nothing behind, and what belongs to nobody stays small.
        var personal = books.Tables("uid");
        var real = string.Join(", ", players.Select(static player => player.Uid));
        Assert.DoesNotContain(personal, table => books.Count($"{table} where uid not in ({real})") > 0);
        Assert.DoesNotContain(books.Sizes, table => !personal.Contains(table.Key) && table.Value > table.Key switch
        {
            "champions" => 4 * (45 + Days), // each league's made-up past, and at most one issue a day that somebody began
            _ => 100,
        });
    }
}
