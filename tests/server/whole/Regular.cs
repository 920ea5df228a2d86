/*
 * Plays one simulated player through the month and keeps a diary of what the server's books must
 * show for him. A visit begins with Arrive, which signs in and works off the look-ups queued by
 * the visit before; they put wins and returned stakes into the diary. Play then orders afresh and
 * queues new look-ups, and Wage places bets that the caller settles. HearWins collects the
 * announcements and relies on Arrive having noted the wins first. Steps run through Insist may run
 * twice, so they write to the diary only after their last request.
 */
using System.Text.Json;
using Server.Tests.Draws;
using Server.Tests.Football;
using Server.Tests.Lottery;
using Server.Tests.Store;
using static Server.Tests.TestSocket;

namespace Server.Tests.Whole;

/// <summary>A player who comes every so many days, looks up what became of his last orders, and plays every game again.</summary>
internal sealed class Regular(MortalServer server, int number, int everyDays, bool isGuest = false)
{
    private const int Pack = 3, PackCoins = 110_000;

    /// <summary>
    /// First in, first out: the football records are looked up before the jackpot of the same match
    /// is drawn.
    /// </summary>
    private readonly Queue<Func<Task>> lookUps = [];
    private readonly TestApp app = server.App($"phone {number}");

    public Diary Diary { get; } = new();

    public long Uid => app.User.uid;

    public bool IsGuest => isGuest;

    /// <summary>On how many days he has played.</summary>
    public int Days { get; private set; }

    public bool Comes(int day) => day % everyDays == 0;

    public async Task Arrive()
    {
        await server.Insist(async () => app.User = isGuest
            ? await app.SignIn(Uid)
            : (await server.SignInMember($"google-{number}", app.Device)).User);
        while (lookUps.TryDequeue(out var lookUp))
            await server.Insist(lookUp);
    }

    /// <summary>Everything but the betting rooms. The draws are not for guests.</summary>
    public async Task Play()
    {
        // True on his first, eleventh and twenty-first visit; the increment also makes Days the
        // count that the row checks multiply.
        if (Days++ % 10 == 0)
            await BuyCoins();
        await server.Insist(Spin);
        string[] lotto = [.. Enumerable.Range(number, 10).Select(static ball => $"01,02,03,04,05,06|{ball:00}")];
        // Two lines for each digit from 5 to 9: player 4 begins with 0,4,5 and 4,1,5. The
        // remainder keeps the second number different from the first for players 1 to 4.
        string[] pick = [.. Enumerable.Range(5, 5).SelectMany(digit =>
            new[] { $"0,{number},{digit}|3", $"{number},{number % 4 + 1},{digit}|3" })];
        await server.Insist(() => BuyLines(GameId.Lotto, Kiosk.Lotto, 100, lotto));
        await server.Insist(() => BuyLines(GameId.Pick, Kiosk.Pick, 100, pick));
        await server.Insist(() => BuyLines(GameId.Ball5, Kiosk.Ball5, 10, [$"7,{number}|2"], draws: 10));
        await BetOnFootball();
        if (!isGuest)
            await server.Insist(BuyUnits);
        await ClaimTasks();
    }

    /// <summary>Gives the stakes that now lie in the betting rooms.</summary>
    public async Task<List<Wager>> Wage()
    {
        var wagers = new List<Wager>();
        foreach (var (game, room) in Wager.Rooms)
            wagers.Add(await Wager.Place(game, Uid, Diary, await server.Enter(room, app)));
        return wagers;
    }

    /// <summary>Asks for wins that he has not seen, until there are no more.</summary>
    public async Task HearWins()
    {
        // Starting at -1 makes the first request happen even with nothing announced. If it brings
        // two wins, heard is 0 against a count of 2, so he asks again; a reply without wins ends
        // the loop.
        for (var heard = -1; heard < Diary.Announced.Count;)
        {
            heard = Diary.Announced.Count;
            var wins = await Kiosk.Wins(app);
            Note(GameId.Lotto, wins.lottoAwards);
            Note(GameId.Pick, wins.pickAwards);
            Note(GameId.Ball5, wins.ball5Awards);
            Diary.Announced.AddRange(wins.matchAwards.Select(static win => new Diary.Win(GameId.Football, win.id, win.bonus)));
            // The coins stay 0, as they do in Expect for this game, because both lists are later
            // compared as text.
            Diary.Announced.AddRange(wins.treasureAwards.Select(static win => new Diary.Win(GameId.Treasure, win.issueId)));
            // A win announced again and again would keep the loop going for ever; this stops it.
            Assert.True(Diary.Announced.Count <= Diary.Due.Count, "More wins were announced than there are.");
        }

        void Note(GameId game, List<LotyProOrderModel> lines) =>
            Diary.Announced.AddRange(lines.Select(line => new Diary.Win(game, line.orderId, line.bonus)));
    }

    /// <summary>A receipt without an answer is shown again.</summary>
    private async Task BuyCoins()
    {
        var order = (await Till.Order(app, Pack)).data!;
        // A repeat uses the same order number and receipt, and the coins are noted once, after
        // Insist has returned.
        await server.Insist(() => Till.Confirm(app, order.rechargeNo!, Till.Receipt(order.identifier!, order.rechargeNo!)));
        Diary.Got(Diary.Pack, PackCoins);
    }

    private async Task Spin()
    {
        var reply = await app.Post<ResponseModelOfSlotsRequestResponse>(RequestPaths.GetSlotMachineAwardUrl, ("coin", 200));
        Diary.Won(GameId.Slot, reply.data!.result!.bonus);
        Diary.Staked(GameId.Slot, 200);
    }

    /// <summary>A claim without an answer is made again.</summary>
    private async Task ClaimTasks()
    {
        var lists = (await app.Get<ResponseModelOfNewMissionListResponse>(RequestPaths.GetMissionUrl)).data!;
        var tasks = lists.NewUser.Concat(lists.Day).Concat(lists.Grow);
        foreach (var task in tasks.Where(static task => task is { status: MissionStatus.Done, missionIsLock: 0 }))
            await server.Insist(async () =>
            {
                var reply = await app.Get<ResponseModelOfNewMissionWithMemberResponse>(
                    RequestPaths.MissionReceiveUrl, ("recordId", task.recordId));
                var paid = reply.data!.memberInfo!.items;
                var promised = task.PrizeItems.Single(static item => item.ItemId == BusiType.Coin);
                Assert.Equal(promised.ItemNum, paid.Single(static item => item.ItemId == BusiType.Coin).ItemNum);
                // Adds up items of every kind, because the ledger is summed by reason and entry
                // without regard to kind.
                Diary.Got(Diary.Task, paid.Sum(static item => item.ItemNum));
            });
    }

    /// <summary>An order that stops at its first win. What it has won is learnt from the page that checks numbers.</summary>
    private async Task BuyLines(GameId game, Kiosk.Paths paths, int price, string[] lines, int draws = 1)
    {
        var issue = (await Kiosk.Issue(app, paths)).issue;
        var stake = price * lines.Length;
        var order = await Kiosk.Order(app, paths, stake * draws, lines, ("issueCount", draws), ("type", 2));
        Diary.Staked(game, stake * draws);
        lookUps.Enqueue(async () =>
        {
            for (var draw = 0; draw < draws; draw++)
            {
                var check = await app.Post<ResponseModelOfLotyCheckResponse>(
                    paths.Check, ("issue", issue + draw), ("openCodes", JsonSerializer.Serialize(lines)));
                if (check.data!.results.FindAll(static line => line.prize > 0) is not [_, ..] wins)
                    continue;
                wins.ForEach(line => Expect(game, order.projectId, line.prize));
                // With ten draws at 10 coins, a win in the fourth (draw is 3) gives back (10 - 1 -
                // 3) * 10 = 60. With a single draw it is 0, which the diary drops.
                Diary.GotBack((draws - 1 - draw) * stake);
                return;
            }
        });
    }

    /// <summary>
    /// Bets on every outcome of a coming match, for the first players one with a jackpot: one order wins, or all come back.
    /// </summary>
    private async Task BetOnFootball()
    {
        // Kept outside the step, so that all three bets, and any repeat, go to one match.
        var match = 0;
        var orders = new List<long>();
        foreach (var option in new[] { 1, 0, -1 })
            await server.Insist(async () =>
            {
                using var fan = new Fan(server, app, await server.Enter(RoomId.Match, app));
                if (match == 0)
                {
                    var coming = (await fan.List()).Where(static match => match.state == MatchState.Open).Skip(1);
                    // False sorts before true and the sort is stable, so matches with a jackpot
                    // come first; player 1 takes the first, player 2 the second.
                    match = coming.OrderBy(static match => match.jackpotPercent == 0).ElementAt(number - 1).matchId;
                }
                orders.Add((await fan.Bet(GameRuleType.RuleType_MatchOdds, option, 100, match)).projectId);
            });
        Diary.Staked(GameId.Football, 300);
        lookUps.Enqueue(async () =>
        {
            var records = (await Fan.Records(app, open: false)).FindAll(record => orders.Contains(record.id));
            Assert.Equal(3, records.Count);
            // Each bet cost 100, so a win is a bonus above that. More than one such record makes
            // SingleOrDefault throw.
            if (records.SingleOrDefault(static record => record.bonus > 100) is { } win)
                Expect(GameId.Football, win.id, win.bonus);
            else
                Diary.GotBack(300);
        });
        lookUps.Enqueue(() => DrawJackpot(match));
    }

    private async Task DrawJackpot(int match)
    {
        var jackpot = (await app.Get<ResponseModelOfJackpotResponse>(RequestPaths.GetMatchJackpotInforUrl, ("id", match))).data!;
        // With 60 seconds or less left by the test's clock he does not draw, and the diary notes
        // nothing.
        if (jackpot.myChance == 0 || jackpot.endTime <= server.Time.GetUtcNow().ToUnixTimeSeconds() + 60)
            return;
        var draw = await app.Get<ResponseModelOfJackpotGetResponse>(RequestPaths.GetMatchJackpotRewardUrl, ("Id", match));
        Diary.Got(Diary.Jackpot, draw.data!.bonus);
    }

    private async Task BuyUnits()
    {
        using var bidder = new Bidder(app, await server.Enter(RoomId.Treasure, app));
        var issue = (await bidder.Look(new() { ["pubId"] = 1 })).issueId;
        Read<TreasureBuyResponse>(await bidder.Buy(4));
        Diary.Staked(GameId.Treasure, 40);
        lookUps.Enqueue(async () =>
        {
            var record = (await app.Get<ResponseModelOfListOfTreasureProjectResponse>(
                RequestPaths.GetTreasureProjectsUrl, ("limit", 1), ("page", 0), ("type", 2))).data![0];
            Assert.Equal(issue, record.issueId);
            // Expect adds the win to Due, while its 0 coins leave the sums alone. A status other
            // than Win or Cancel notes nothing.
            if (record.status == ProjectStatus.Win)
                Expect(GameId.Treasure, issue, 0);
            if (record.status == ProjectStatus.Cancel)
                Diary.GotBack(40, "@Draw_Refund");
        });
    }

    /// <summary>
    /// Due keeps the exact bonus for comparison with the announcement; the sum for the game takes
    /// only whole coins, so 12.5 adds 12.
    /// </summary>
    private void Expect(GameId game, long id, double coins)
    {
        Diary.Due.Add(new(game, id, coins));
        Diary.Won(game, coins);
    }
}
