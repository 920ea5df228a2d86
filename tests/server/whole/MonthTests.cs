namespace Server.Tests.Whole;

/// <summary>All games together for a long time, with a server that is killed every other day, mostly in the middle of its work.</summary>
public sealed class MonthTests : IDisposable
{
    private const int Days = 30;

    // The quickest of the betting rooms pays while the others still take bets.
    private static readonly Death FirstRoomPays = new("@Server_Game_BaseballCup", Entry.Earned);

    private readonly Dictionary<int, Death> deaths = new()
    {
        [0] = new(Diary.Pack, Entry.Earned, IsStored: true),
        [2] = new("@Server_Game_Football", Entry.Earned),
        [4] = new("@Server_Game_Slot", Entry.Paid),
        [6] = new("@Server_Game_Treasure", Entry.Paid),
        [8] = new(Diary.Task, Entry.Earned, IsStored: true),
        [10] = new(Diary.Pack, Entry.Earned),
        [12] = FirstRoomPays,
        [16] = new("@Server_Game_Lotto", Entry.Earned),
        [20] = new(Diary.Jackpot, Entry.Earned),
        [24] = new("@Server_Game_Ball5", Entry.Paid),
    };

    private readonly MortalServer server = new();
    private readonly Regular[] players;

    // The last of them leaves his orders alone for the whole month.
    public MonthTests() => players =
    [
        new(server, 1, everyDays: 1),
        new(server, 2, everyDays: 2),
        new(server, 3, everyDays: 3, isGuest: true),
        new(server, 4, everyDays: Days),
    ];

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task After_a_month_of_all_games_and_kills_the_books_hold_what_the_players_did_and_no_more()
    {
        File.WriteAllText(Path.Combine(server.Folder, "settings.jsonc"), """{ "account": { "startCoins": 200000, "startCents": 2000 } }""");
        await server.Restart(TimeSpan.Zero);
        for (var day = 0; day < Days; day++)
            await Live(day);
        Assert.Null(server.Doom);
        foreach (var player in players)
        {
            await player.Arrive();
            await player.HearWins();
        }

        await server.Restart(TimeSpan.Zero);
        server.Rest();
        using var books = new Books(server.Folder);
        CheckCoins(books);
        CheckWins(books);
        CheckRows(books);

        // Another month, in which nobody comes.
        for (var day = 0; day < Days; day++)
            await server.Jump(TimeSpan.FromDays(1));
        server.Kill();
        using var later = new Books(server.Folder);
        Assert.Equal(books.Sizes, later.Sizes);
    }

    private async Task Live(int day)
    {
        var tomorrow = server.Time.GetUtcNow().AddDays(1);
        if (deaths.TryGetValue(day, out var death))
        {
            Assert.Null(server.Doom);
            server.Await(death);
        }

        var comers = Array.FindAll(players, player => player.Comes(day));
        foreach (var player in comers)
        {
            await player.Arrive();
            // On other days the wins are left to wait, also through a kill.
            if (day % 4 == 0)
                await player.HearWins();
            await player.Play();
        }
        if (day == 7)
            server.Run("draw", "envelope", "cancel");

        var wagers = new List<Wager>();
        foreach (var player in comers)
            wagers.AddRange(await player.Wage());
        await EndRound(day, wagers);

        // One night it is killed while the results are shown.
        var night = tomorrow - server.Time.GetUtcNow();
        await (day == 18 ? server.Restart(night) : server.Jump(night));
        wagers.ForEach(static wager => wager.Dispose());
    }

    /// <summary>The betting rooms pay, unless the server is killed first: then the next one gives the stakes back.</summary>
    private async Task EndRound(int day, List<Wager> wagers)
    {
        var life = server.Life;
        if (day == 1)
        {
            // The second kill comes as the stakes go back.
            await server.Restart(TimeSpan.FromHours(1));
            await server.Restart(TimeSpan.FromHours(1));
        }
        else
            await server.Jump(TimeSpan.FromSeconds(server.Doom == FirstRoomPays ? 19 : 30));

        foreach (var wager in wagers)
            if (server.Life == life)
                await wager.HearResult();
            else
                wager.Diary.GotBack(wager.Coins);
    }

    private void CheckCoins(Books books)
    {
        Assert.Equal(0, books.Mistakes);
        string[] openBets =
        [
            "stakes",
            "lotteryTickets where wins is null",
            $"footballOrders where status = {ProjectStatus.Wait:D}",
            $"drawOrders where status = {ProjectStatus.Wait:D}",
        ];
        foreach (var open in openBets)
            Assert.Equal((open, 0), (open, books.Count(open)));
        var noted = $"""
            reason like '@Server_Game_%' or reason in ('{Diary.Jackpot}', '{Diary.Task}', '{Diary.Pack}')
            or entry = {Entry.Returned:D}
            """;
        foreach (var player in players)
            Assert.Equal(player.Diary.Sums, new SortedDictionary<(string, Entry), long>(books.All(
                $"select reason, entry, sum(change) from ledger where uid = {player.Uid} and ({noted}) group by reason, entry",
                static row => ((row.GetString(0), (Entry)row.GetInt32(1)), row.GetInt64(2))).ToDictionary()));
    }

    private void CheckWins(Books books)
    {
        foreach (var diary in players.Select(static player => player.Diary))
            Assert.Equal(diary.Due.Select(static win => $"{win}").Order(), diary.Announced.Select(static win => $"{win}").Order());
        Assert.Equal(0, books.Count($"news where kind < {NewsKind.Level:D}"));

        // A game in which nobody has won would have proved nothing.
        var wins = players.SelectMany(static player => player.Diary.Due).ToLookup(static win => win.Game);
        GameId[] games = [GameId.Football, GameId.Lotto, GameId.Pick, GameId.Ball5, GameId.Treasure];
        Assert.Equal(games, wins.Select(static game => game.Key).Order());
        Assert.Equal(wins[GameId.Treasure].Count(), books.Count("prizes"));
    }

    private void CheckRows(Books books)
    {
        var days = players.Sum(static player => player.Days);
        var membersDays = players.Sum(static player => player.IsGuest ? 0 : player.Days);
        Assert.Equal(3L * days, books.Count("lotteryOrders"));
        Assert.Equal(3L * days, books.Count("footballOrders"));
        Assert.Equal(membersDays, books.Count("drawOrders"));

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
