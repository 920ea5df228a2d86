/*
 * Checks what tasks ask for and pay: daily, starter and growth tasks, the rescue for players
 * without coins, shares and the tutorial. Spin makes progress by playing rigged slot games, Lists
 * reads the tasks, and Claim or Refusal asks for a reward and returns the answer or the message of
 * the refusal. Stakes come out of the same balance as the rewards go into, so the expected coins
 * follow from the number of spins before them.
 */
using Server.Tests.Football;

namespace Server.Tests.Tasks;

public sealed class TaskTests
{
    /// <summary>
    /// These ids go out as recordId. The tests reach further starter tasks by adding to AnyGame,
    /// while a growth task's recordId is read from the list.
    /// </summary>
    private const int AnyGame = 1010, TenSpins = 2030, FiveWins = 2070, Videos = 2010, Rescue = 10;

    private static async Task<NewMissionListResponse> Lists(TestApp app) =>
        (await app.Get<ResponseModelOfNewMissionListResponse>(RequestPaths.GetMissionUrl)).data!;

    private static async Task<NewMissionWithMemberResponse> Claim(TestApp app, int task) =>
        (await app.Get<ResponseModelOfNewMissionWithMemberResponse>(RequestPaths.MissionReceiveUrl, ("recordId", task))).data!;

    /// <summary>
    /// The path is a parameter because claiming and doubling are refused in the same way, for the
    /// same recordId.
    /// </summary>
    private static async Task<string?> Refusal(TestApp app, RequestPath path, int task) =>
        (await TestApp.Refused(app.MakeGet(path, ("recordId", task)))).Error.message;

    /// <summary>
    /// Each spin costs its stake and one second of server time. The outcome is set again before
    /// each game, so a run of wins or losses doesn't depend on chance.
    /// </summary>
    private static async Task Spin(TestServer server, TestApp app, int times, bool wins = false, int stake = 20)
    {
        for (var spin = 0; spin < times; spin++)
        {
            // Such a win is smaller than the stake, and a win all the same.
            server.Game.Controls.Run("spin", wins ? "111" : "123", wins ? "234" : "456", wins ? "567" : "781");
            server.Time.Advance(TimeSpan.FromSeconds(1));
            await app.Post<ResponseModelOfSlotsRequestResponse>(RequestPaths.GetSlotMachineAwardUrl, ("coin", stake));
        }
    }

    [Fact]
    public async Task A_daily_task_pays_once_when_it_is_done_doubles_once_and_begins_again_the_next_day()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        await Spin(server, app, 9);
        Assert.Equal("That isn't done yet.", await Refusal(app, RequestPaths.MissionReceiveUrl, TenSpins));
        // An unfinished task can't be doubled either: doubling needs a reward that has been paid.
        Assert.Equal("This reward can't be doubled.", await Refusal(app, RequestPaths.MissionReceive_DoubleUrl, TenSpins));
        await Spin(server, app, 1);

        // The second round proves that repeating is harmless to the balance: the claim lists the
        // same prizes again, yet the coins stay the same and doubling brings no item.
        for (var attempt = 0; attempt < 2; attempt++)
        {
            server.Time.Advance(TimeSpan.FromSeconds(10));
            var paid = await Claim(app, TenSpins);
            var doubled = (await app.Get<ResponseModelOfAccountMemberInfo>(
                RequestPaths.MissionReceive_DoubleUrl, ("recordId", TenSpins))).data!;
            var prizes = paid.memberInfo!.items.Select(static item => (item.ItemId, item.ItemNum));
            Assert.Equal([(BusiType.Coin, 300), (BusiType.Exper, 10.0)], prizes);
            Assert.Equal(MissionStatus.Receive, paid.Day.Single(static task => task.id == TenSpins).status);
            // Ten spins at 20 leave 9,800 of 10,000 coins; the reward and its double add 300 each,
            // which makes 10,400.
            Assert.Equal(10_400, doubled.coin);
            Assert.Equal(attempt == 0 ? [300] : [], (doubled.items ?? []).Select(static item => item.ItemNum));
        }

        server.Time.Advance(TimeSpan.FromDays(1));
        var next = await Lists(app);
        var task = next.Day.Single(static task => task.id == TenSpins);
        // The daily count starts again from 0, while the growth task below keeps its 10 spins
        // across the days.
        Assert.Equal((MissionStatus.Init, 0), (task.status, task.currentValue));
        Assert.Equal(10, next.Grow[0].currentValue);
    }

    [Fact]
    public async Task A_locked_task_pays_only_after_its_video_and_a_growth_task_moves_on_to_its_next_step()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        await Spin(server, app, 25, wins: true);

        // With 25 wins the task is more than done, so what holds the reward back here is the lock,
        // which the unlock request below opens.
        Assert.NotNull(await Refusal(app, RequestPaths.MissionReceiveUrl, FiveWins));
        Assert.NotNull(await Refusal(app, RequestPaths.MissionReceiveUrl, Videos));
        await app.Get<ResponseModelOfString>(RequestPaths.MissIonUnlockUrl, ("missionId", FiveWins), ("timeType", 1));
        // The member starts with one dollar, so the task has paid two cents.
        Assert.Equal(1.02, (await Claim(app, FiveWins)).memberInfo!.money);

        // The count isn't reset by a claim: the 25 spins that finished the first step already
        // count towards the 200 of the next.
        var grown = (await Claim(app, (await Lists(app)).Grow[0].recordId)).Grow[0];
        Assert.Equal(("Play 200 times", 25, MissionStatus.Init), (grown.title, grown.currentValue, grown.status));
    }

    [Fact]
    public async Task Tasks_promise_the_experience_that_is_left_today()
    {
        // The only level allows 25 experience a day from tasks, which is little enough for two
        // claims to use up.
        const string level = """{ "exper": 0, "fee": 2, "taskExper": 25, "cents": 0, "coins": 0, "lucky": "noLucky" }""";
        await using var server = await TestServer.Start(new() { ["levels:levels"] = $"[{level}]" });
        var app = await server.SignInMember();
        await Spin(server, app, 25);
        async Task<double?> Promised(int id)
        {
            var task = (await Lists(app)).NewUser.Single(task => task.id == id);
            return task.PrizeItems.Find(static prize => prize.ItemId == BusiType.Exper)?.ItemNum;
        }

        // The order matters, as each claim leaves less for the next: the first task takes 20 of
        // 25, the second gets the 5 that are left, and the third promises no experience at all.
        foreach (var (task, exper) in new (int, double?)[] { (AnyGame, 20), (AnyGame + 10, 5), (AnyGame + 80, null) })
        {
            Assert.Equal(exper, await Promised(task));
            if (exper is not null)
                Assert.Equal(exper, (await Claim(app, task)).memberInfo!.items.Find(static item => item.ItemId == BusiType.Exper)!.ItemNum);
            // Once claimed, a task goes on showing what it paid, not what is left now.
            Assert.Equal(exper, await Promised(task));
        }
    }

    [Fact]
    public async Task Guests_get_coins_only_and_starter_tasks_end_after_eight_days()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        await Spin(server, app, 1);

        // Single also fails if a second prize, such as experience, is in the answer.
        Assert.Equal(BusiType.Coin, (await Claim(app, AnyGame)).memberInfo!.items.Single().ItemId);
        server.Time.Advance(TimeSpan.FromDays(7));
        Assert.NotEmpty((await Lists(app)).NewUser);
        server.Time.Advance(TimeSpan.FromDays(1));
        Assert.Empty((await Lists(app)).NewUser);
        // The end applies to claims as well as to the list: a task that is no longer shown is
        // refused by its id.
        Assert.Equal("This task has ended.", await Refusal(app, RequestPaths.MissionReceiveUrl, AnyGame + 10));
    }

    [Fact]
    public async Task A_player_without_a_coin_gets_the_lowest_stake_every_two_minutes()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        Assert.NotNull(await Refusal(app, RequestPaths.MissionReceiveUrl, Rescue));
        // Fifty spins at 200 use up the guest's 10,000 coins exactly; the rescue is refused before
        // that.
        await Spin(server, app, 50, stake: 200);

        Assert.Equal(200, (await Claim(app, Rescue)).memberInfo!.coin);
        await Spin(server, app, 10);
        // Only about ten seconds have passed since the last help, so the claim is answered but
        // pays nothing. Two minutes later it pays 200 again.
        Assert.Equal(0, (await Claim(app, Rescue)).memberInfo!.coin);
        server.Time.Advance(TimeSpan.FromMinutes(2));
        Assert.Equal(200, (await Claim(app, Rescue)).memberInfo!.coin);
    }

    [Fact]
    public async Task Coins_in_open_bets_are_no_reason_for_help_which_ends_for_the_day_after_ten_times()
    {
        await using var server = await TestServer.Start(new() { ["account:startCoins"] = "100" });
        using var fan = await Fan.Of(server, "stage 20");
        // The bet takes all 100 coins. The balance is 0, but the stake is still open, so help is
        // refused until the match has ended and the bet is lost.
        await fan.Bet(GameRuleType.RuleType_MatchOdds, 1, 100);
        Assert.NotNull(await Refusal(fan.App, RequestPaths.MissionReceiveUrl, Rescue));
        fan.Direct("goal away", "skip end");

        for (var time = 1; time <= 10; time++)
        {
            Assert.Equal(200, (await Claim(fan.App, Rescue)).memberInfo!.coin);
            // Ten spins at 20 spend the 200 coins again, and the two minutes let the next claim
            // pay. After ten rounds the eleventh claim fails for the daily limit, not for the
            // wait.
            await Spin(server, fan.App, 10);
            server.Time.Advance(TimeSpan.FromMinutes(2));
        }
        Assert.NotNull(await Refusal(fan.App, RequestPaths.MissionReceiveUrl, Rescue));
        server.Time.Advance(TimeSpan.FromDays(1));
        Assert.Equal(200, (await Claim(fan.App, Rescue)).memberInfo!.coin);
    }

    [Theory]
    [InlineData("en-US")]
    [InlineData("zh-CN")]
    [InlineData("en-HK")]
    public async Task Every_task_has_a_title(string language)
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        // The language must be set before the lists are fetched, as the titles come with them.
        app.Language = language;
        var lists = await Lists(app);

        Assert.All(lists.NewUser.Concat(lists.Day).Concat(lists.Grow), static task => Assert.DoesNotContain('@', task.title!));
    }

    [Fact]
    public async Task Shares_pay_five_times_a_day_and_the_tutorials_once()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        List<(int, double)> shares = [];
        for (var share = 0; share < 6; share++)
        {
            server.Time.Advance(TimeSpan.FromSeconds(10));
            var reward = (await app.Get<ResponseModelOfShareResponse>(RequestPaths.MissionShareUrl)).data!;
            shares.Add((reward.shareCount, reward.memberInfo!.coin));
        }

        // Five shares pay 200 each, from 10,000 to 11,000. The fourth leaves one share, the fifth
        // none, and the sixth is answered without pay.
        Assert.Equal([(1, 10_800), (0, 11_000), (0, 11_000)], shares[3..]);
        Assert.Equal(12_000, (await app.Get<ResponseModelOfGuideResponseModel>(RequestPaths.MissionBeginnerGuide)).data!.memberInfo!.coin);
        server.Time.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal(400, (await TestApp.Refused(app.MakeGet(RequestPaths.MissionBeginnerGuide))).Error.code);
    }
}
