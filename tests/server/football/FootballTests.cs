/*
 * Tests football betting through a running test server, from the match list to settlement,
 * cash-out, jackpot draws and pushes. A test starts a server, lets one or two fans join, steers
 * the match with Direct and moves the server's clock, then compares coins, records and messages
 * with sums worked out from the odds it was given. The order matters: odds are noted when a bet is
 * placed, and the clock has to move on after a goal before its effects are checked. Players begin
 * with 10,000 coins unless the settings say otherwise, and the expected balances count from there.
 */
using Corvane;
using Server.Tests.Lottery;
using static Qel.Protocol.GameRuleType;
using static Qel.Protocol.SocketCommandID;

namespace Server.Tests.Football;

public class FootballTests
{
    [Fact]
    public async Task At_any_time_matches_run_come_and_have_just_ended()
    {
        await using var server = await TestServer.Start();
        using var fan = await Fan.Of(server);
        // Twelve looks, 50 seconds apart, cover a little over nine minutes, and all three states
        // must be in the list at each of them.
        for (var look = 0; look < 12; look++)
        {
            var list = await fan.List();
            HashSet<MatchState> expected = [MatchState.Running, MatchState.Open, MatchState.Finished];
            Assert.Superset(expected, list.Select(static match => match.state).ToHashSet());
            Assert.All(list, static match => Assert.DoesNotContain('@', match.homeTeamName + match.guestTeamName + match.competitionName));
            server.Time.Advance(TimeSpan.FromSeconds(50));
        }

        // A match id that does not exist must be answered with a code of its own, not with
        // silence.
        Assert.Equal(404, (await fan.Socket.Ask(SOCKET_COMMAND_MATCH_INFO, new() { ["condition"] = $"{int.MaxValue}" })).RetCode);
    }

    [Fact]
    public async Task A_match_that_will_be_called_off_looks_like_any_other_until_then()
    {
        await using var server = await TestServer.Start();
        using var fan = await Fan.Of(server);
        var calledOff = 0;
        // Forty looks an hour apart, because cancelled matches turn up only now and then.
        for (var look = 0; look < 40; look++)
        {
            var list = await fan.List();
            var coming = list.FindAll(static match => match.state == MatchState.Open);
            // OrderBy keeps equal kick-off times in their given order, so this passes exactly when
            // the list already runs by ascending kick-off.
            Assert.Equal(coming.OrderBy(static match => match.matchTime), coming);
            foreach (var match in coming)
            {
                var jackpot = await fan.App.Get<ResponseModelOfJackpotResponse>(
                    RequestPaths.GetMatchJackpotInforUrl, ("id", match.matchId));
                // The jackpot closes 86,400 seconds after kick-off for each coming match. A
                // different time for one of them would give away that it will not be played.
                Assert.Equal(match.matchTime + 24 * 3600, jackpot.data!.endTime);
            }
            // Counts rows, not matches: one cancelled match may be seen at several looks. That is
            // why the end asks only for more than zero.
            calledOff += list.Count(static match => match.state == MatchState.Cancelled);
            // The hour passes in single minutes and the socket is read after each, so pushes do
            // not pile up for the whole hour.
            for (var minute = 0; minute < 60; minute++)
            {
                server.Time.Advance(TimeSpan.FromMinutes(1));
                await fan.Socket.Received();
            }
        }

        Assert.True(calledOff > 0);
    }

    [Fact]
    public async Task A_bet_that_is_refused_says_why_and_takes_nothing()
    {
        await using var server = await TestServer.Start();
        using var fan = await Fan.Of(server, "stage 20");
        // Taken once and used for all the bets below. It grows stale on purpose: after the goal
        // its odds no longer match those of the server.
        var seen = await fan.Look();

        // The stakes lie one coin beyond each limit: 99 below 100, 1,000,001 above 1,000,000, and
        // 10,001 above the 10,000 coins he owns.
        await Refused("The smallest stake is 100", 99);
        await Refused("The largest stake is 1,000,000", 1_000_001);
        await Refused("Not enough coins", 10_001);
        await Refused("The odds have changed", change: static bet => bet.odds *= 1.1);
        // The odds were looked up for option 1 before the change, so option 7 arrives with a price
        // that belongs to another option.
        await Refused("The odds have changed", change: static bet => bet.option = 7);
        // Here the content contradicts itself or its surroundings: an amount of 200 beside an
        // outer 100, the id of a different market, and a play type that does not belong to the
        // market id.
        await Refused("", change: static bet => bet.amount = 200);
        await Refused("", change: static bet => bet.marketId++);
        await Refused("", change: static bet => bet.playType = RuleType_WinToNil);
        fan.Direct("goal away");
        // Two seconds after the goal betting is still paused. After 40 more it is open again, and
        // the same bet now fails on its old odds instead.
        server.Pass(TimeSpan.FromSeconds(2));
        await Refused("Betting is paused");
        server.Time.Advance(TimeSpan.FromSeconds(40));
        await Refused("The odds have changed");
        await fan.Look();
        server.Time.Advance(TimeSpan.FromMinutes(10)); // The room tells him by itself how the match goes on.
        server.Rest();
        // Goes back by just the ten minutes that were advanced. Rest comes first so that the
        // server has finished the later minutes before the clock returns; the advance below then
        // brings the clock back to where it was.
        server.Time.AdjustTime(server.Time.GetUtcNow().AddMinutes(-10));
        await Refused("Your clock was set back"); // He may know what is to come.
        server.Time.Advance(TimeSpan.FromMinutes(10));
        fan.Direct("skip end");
        await Refused("Betting on this match has closed");
        // None of the refusals above may have cost a coin.
        Assert.Equal(10_000, await fan.Coins());

        async Task Refused(string text, int stake = 100, Action<MatchBetContent>? change = null)
        {
            var bet = fan.App.MakePost(RequestPaths.GetMatchBettingUrl, Fan.Fields(seen, RuleType_MatchOdds, 1, stake, change));
            Assert.Contains(text, (await TestApp.Refused(bet)).Error.message);
        }
    }

    /// <summary>
    /// Two servers run one after the other on the same folder. The first must be disposed before
    /// the second starts, and only the folder, the match id, the odds, the user and the device are
    /// carried over.
    /// </summary>
    [Fact]
    public async Task Bets_are_settled_after_a_new_start_by_the_match_s_own_result_and_paid_and_shown_once()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-football-").FullName;
        var match = 0;
        var odds = new Dictionary<int, double>();
        var user = new OauthResponseModel();
        var device = "";
        await using (var server = await TestServer.Start(folder: folder))
        {
            using var fan = await Fan.Of(server);
            // Chosen by id because the first row of the list may be another match later on. At 0:0
            // in the first half all three outcomes are still open.
            match = (await fan.List()).First(static row => row.stage == MatchStage.RegularTimeFirstHalf && row.score == "0:0").matchId;
            // One bet of 1000 on each outcome, so exactly one of them wins whatever the result,
            // and 7000 coins are left.
            foreach (var option in new[] { 1, 0, -1 })
                odds[option] = (await fan.Bet(RuleType_MatchOdds, option, 1000, match)).orders[0].fillPrice;
            Assert.Equal(3, (await fan.Records(open: true)).Count);
            user = fan.App.User;
            device = fan.App.Device;
        }

        await using (var server = await TestServer.Start(folder: folder))
        {
            // A day is long enough for the match to have ended under the new server.
            server.Time.Advance(TimeSpan.FromDays(1));
            var app = server.App(device);
            await app.SignIn(user.uid);
            var win = Assert.Single((await Kiosk.Wins(app)).matchAwards);
            // Asking a second time brings nothing, as a win is announced only once.
            Assert.Empty((await Kiosk.Wins(app)).matchAwards);

            // Built by hand, since Of would sign in a new player without these bets.
            using var fan = new Fan(server, app, await server.Enter(RoomId.Match, app));
            var played = await fan.Look(match);
            Assert.Equal(played.score, $"{win.homeTeamScore}:{win.guestTeamScore}");
            // CompareTo gives 1, 0 or -1, the same numbers as the options for home, draw and away:
            // 2:1 gives 1 and so picks the odds of the home win.
            var result = int.Parse(played.homeTeamScore!).CompareTo(int.Parse(played.guestTeamScore!));
            // The extra is added straight to the stake of 1000, so it counts in tenths of a
            // percent of it. With odds of 2.5 and an extra of 20 the win is 2.5 × 1020 = 2550.
            Assert.Equal(Math.Round(odds[result] * (1000 + played.extraBonusPercent)), win.bonus);
            Assert.Equal(7000 + win.bonus, await fan.Coins());
            Assert.Empty(await fan.Records(open: true));
            // The two lost bets are among the closed records too and must add nothing to the sum.
            Assert.Equal(win.bonus, (await fan.Records(open: false)).Sum(static record => record.bonus));
        }

        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task An_order_is_sold_once_by_its_owner_at_the_price_he_saw_and_earns_no_draw()
    {
        await using var server = await TestServer.Start();
        using var fan = await Fan.Of(server, "stage 20");
        using var other = await Fan.Of(server);
        // The stakes leave 6000 coins to the first player and 4000 to the other, and the sums
        // below start from these.
        var sold = await fan.Bet(RuleType_MatchOdds, 1, 4000);
        var fiveMinutes = await other.Bet(RuleType_NextPeriodToGoal, 1, 6000);
        var match = await fan.Look();
        // Relies on the first market being the match odds and its first option the home win, as
        // that is the order sold here.
        var lay = match.plays[0].selections![0].layOdds;
        // A sale pays stake × bought odds / price, so a higher price pays the seller less. He may
        // therefore ask 3% more than the current price and still be served.
        var seen = lay * 1.03; // He has thought about it for a while.

        server.Time.AdjustTime(server.Time.GetUtcNow().AddSeconds(-1)); // He may know what is to come.
        Assert.Contains("right now", (await TestApp.Refused(CashOut(fan, sold, lay))).Error.message);
        server.Time.Advance(TimeSpan.FromSeconds(1));
        // Refused in turn are a seller who does not own the order, a price 10% lower that would
        // pay him more, a price that is no number, and a five-minute order, a kind that has no
        // cash-out.
        foreach (var (seller, order, price) in new[] { (other, sold, lay), (fan, sold, lay * 0.9), (fan, sold, double.NaN), (other, fiveMinutes, 7.5) })
            await TestApp.Refused(CashOut(seller, order, price));
        var paid = (await fan.App.Post<ResponseModelOfMatchBetResponse>(
            RequestPaths.MatchTradeCashOutUrl, ("orderId", sold.projectId), ("requestPrice", seen))).data!;
        // With bought odds of 2.0 and a price of 2.5, 4000 coins would bring back 3200 and the
        // balance would be 9200. The price he asked for counts, not the current one.
        Assert.Equal(6000 + Math.Round(4000 * sold.orders[0].fillPrice / seen), paid.coin);
        await TestApp.Refused(CashOut(fan, sold, lay));

        static HttpRequestMessage CashOut(Fan seller, MatchBetResponse order, double price) => seller.App.MakePost(
            RequestPaths.MatchTradeCashOutUrl, ("orderId", order.projectId), ("requestPrice", price));

        // 6,000 coins staked are three draws, after the end.
        await TestApp.Refused(other.App.MakeGet(RequestPaths.GetMatchJackpotRewardUrl, ("Id", match.matchId)));
        fan.Direct("skip end");
        var won = 0.0;
        // The chances left run 2, 1, 0. The sum grows inside the comparison, so each answer must
        // already include the draw it reports.
        for (var left = 2; left >= 0; left--)
        {
            var draw = (await other.App.Get<ResponseModelOfJackpotGetResponse>(
                RequestPaths.GetMatchJackpotRewardUrl, ("Id", match.matchId))).data!;
            Assert.Equal((left, 4000 + (won += draw.bonus)), (draw.leftChance, draw.memberInfo!.coin));
        }

        // One player has used up his three draws, and the other has none because he sold his
        // order.
        foreach (var player in new[] { fan, other })
            await TestApp.Refused(player.App.MakeGet(RequestPaths.GetMatchJackpotRewardUrl, ("Id", match.matchId)));
        // The end of the match must not settle the sold order a second time.
        Assert.Equal(paid.coin, await fan.Coins());
    }

    /// <summary>
    /// Bets the same stake on odd and on even, so one of them wins at any score, then uses up the
    /// draws. The highest stake of 5000 takes all 10,000 coins.
    /// </summary>
    [Theory]
    [InlineData(100)]
    [InlineData(1000)]
    [InlineData(5000)]
    public async Task The_jackpot_makes_no_win_of_a_bet_on_every_outcome(int stake)
    {
        await using var server = await TestServer.Start();
        using var fan = await Fan.Of(server, "stage 2");
        var match = (await fan.Look()).matchId;
        foreach (var option in new[] { 1, -1 })
            await fan.Bet(RuleType_OddEven, option, stake);

        fan.Direct("skip end");
        Assert.InRange(await fan.Draws(match), 1, 5);
        // Draws are taken until none is left, so the balance checked below includes all that the
        // jackpot gave.
        while (await fan.Draws(match) > 0)
            await fan.App.Get<ResponseModelOfJackpotGetResponse>(RequestPaths.GetMatchJackpotRewardUrl, ("Id", match));
        // At best he breaks even, and at worst he loses a tenth of the two stakes together: for
        // 5000 the range is 9000 to 10,000.
        Assert.InRange(await fan.Coins(), 10_000 - stake / 5, 10_000);
    }

    [Fact]
    public async Task A_video_adds_to_a_win_what_it_was_offered_for_whatever_else_has_lost()
    {
        // The stakes come to 71,500 coins, more than the usual start allows. Three videos a day
        // are just enough for the three bets that get one.
        await using var server = await TestServer.Start(new() { ["account:startCoins"] = "100000", ["football:videosPerDay"] = "3" });
        using var fan = await Fan.Of(server, "stage 10");
        var lost = await fan.Bet(RuleType_MatchOdds, -1, 50_000);
        var won = await fan.Bet(RuleType_MatchOdds, 1, 20_000);
        var wonMeanwhile = await fan.Bet(RuleType_NextPeriodToGoal, 1, 500);
        await Watch(lost);
        await Watch(won);
        fan.Direct("goal home");
        // Gives the goal time to stand and settle the five-minute bet, so the next video is
        // watched for a bet that has already won.
        server.Time.Advance(TimeSpan.FromSeconds(45));
        await Watch(wonMeanwhile);
        var last = await fan.Bet(RuleType_MatchOdds, -1, 1000);
        // The same three seconds pass as in Watch, so this video differs from the accepted ones by
        // coming after the day's three, not by coming sooner.
        server.Time.Advance(TimeSpan.FromSeconds(3));
        await TestApp.Refused(fan.App.MakePost(RequestPaths.GetMatchTradeAdvertUrl, ("projectId", last.projectId)));
        fan.Direct("skip end");

        var wins = (await Kiosk.Wins(fan.App)).matchAwards;
        int[] offers = [won.advertBounsMax, wonMeanwhile.advertBounsMax];
        // The large bet is offered 500, the small one a tenth of its profit, cut to whole coins:
        // at odds of 2.37 it is (1185 - 500) / 10 = 68.
        Assert.Equal([500, (int)(Math.Round(500 * wonMeanwhile.orders[0].fillPrice) - 500) / 10], offers);
        Assert.Equal(0, last.advertBounsMax);
        // Both sides are sorted because the order in which wins are listed does not matter here.
        // The video for the lost bet must not show up in either of them.
        Assert.Equal(offers.Order(), wins.Select(static win => (int)win.advertBonus).Order());
        Assert.Equal(100_000 - 71_500 + wins.Sum(static win => win.bonus + win.advertBonus), await fan.Coins());

        async Task Watch(MatchBetResponse bet)
        {
            server.Time.Advance(TimeSpan.FromSeconds(3));
            await fan.App.Post<ResponseEmpty>(RequestPaths.GetMatchTradeAdvertUrl, ("projectId", bet.projectId));
        }
    }

    [Fact]
    public async Task A_stake_that_a_draw_returns_earns_nothing_of_the_jackpot()
    {
        await using var server = await TestServer.Start();
        using var fan = await Fan.Of(server, "stage 88");
        var match = (await fan.Look()).matchId;
        // Stakes all he has on a bet that a draw returns. The balance is back at 10,000 at the
        // end, and although the stake was large it brings no draws of the jackpot.
        await fan.Bet(RuleType_DrawNoBet, 1, 10_000);
        fan.Direct("skip end");
        Assert.Equal((10_000, 0), (await fan.Coins(), await fan.Draws(match)));
    }

    [Fact]
    public async Task Five_minutes_stand_still_in_the_break_and_a_match_that_is_given_up_returns_what_is_open_and_tells_the_sum()
    {
        await using var server = await TestServer.Start();
        using var fan = await Fan.Of(server, "stage 45");
        var odds = (await fan.Bet(RuleType_NextPeriodToGoal, 1, 1000)).orders[0].fillPrice;
        // A second bet that stays open through all that follows, until the match is cancelled.
        await fan.Bet(RuleType_MatchOdds, 0, 1000);

        // More than five minutes have passed, but at most four were played.
        fan.Direct("skip 46", "goal home");
        server.Time.Advance(TimeSpan.FromSeconds(45));
        // Two stakes of 1000 are gone and the five-minute bet has been paid, which shows that the
        // break did not use up its time.
        Assert.Equal(8000 + Math.Round(1000 * odds), await fan.Coins());

        // Two more stakes of 500 make three open bets: match odds, draw no bet and the new five
        // minutes.
        await fan.Bet(RuleType_DrawNoBet, 1, 500);
        await fan.Bet(RuleType_NextPeriodToGoal, 1, 500);
        var match = await fan.Look();
        fan.Direct("goal away disallowed");
        // The disallowed goal must not win the five-minute bet. It is open after 299 seconds and
        // closed as lost at 300, which leaves two.
        server.Time.Advance(TimeSpan.FromSeconds(299));
        Assert.Equal(3, (await fan.Records(open: true)).Count);
        server.Time.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal(2, (await fan.Records(open: true)).Count);

        fan.Direct("cancel");
        // The cancelled match gives back 1000 + 500 for the two open bets. The five-minute stake
        // of 500 stays lost, so 7000 becomes 8500 beside the earlier win.
        Assert.Equal(8500 + Math.Round(1000 * odds), await fan.Coins());
        var message = Assert.Single((await fan.App.Get<ResponseModelOfListOfMessageDetailModel>(RequestPaths.GetMessageListUrl)).data);
        message = (await fan.App.Get<ResponseModelOfMessageDetailModel>(RequestPaths.GetMessageDeailUrl, ("id", message.id))).data!;
        Assert.Contains($"{match.homeTeamName} – {match.guestTeamName} ", message.content);
        Assert.Contains(" 1,500 coins", message.content);
    }

    /// <summary>Watches a cup match through a goal that is taken back, two that stand, and extra time.</summary>
    [Fact]
    public async Task Pushes_statistics_and_summary_tell_one_story_to_who_only_listens()
    {
        await using var server = await TestServer.Start();
        using var fan = await Fan.Of(server, "stage 30 cup");
        // Looks once for the starting state. From here on the match is known only from pushes,
        // which the requests for statistics and summary must then agree with.
        var match = await fan.Look();
        var scores = new List<string?>();
        var stages = new List<MatchStage>();
        var cases = new List<MatchCase>();

        // The first is longer than a silent line is kept.
        (string, int)[] controls =
        [
            ("goal home disallowed", 80), ("goal away", 35), ("skip break", 2), ("skip 60", 2),
            ("goal home", 35), ("skip 95", 2), ("goal home", 35), ("skip end", 6),
        ];
        // Each step gives a command, lets its seconds pass and only then reads the pushes. The
        // three goals that stand get 35 seconds each, so they are confirmed before the next
        // command.
        foreach (var (control, seconds) in controls)
        {
            fan.Direct(control);
            server.Pass(TimeSpan.FromSeconds(seconds));
            var pushes = await fan.Socket.Received();
            foreach (var (index, push) in pushes.Index().Where(static push => push.Item.Cmd == SOCKET_COMMAND_MATCH_INFO))
            {
                match = SerializeManager.DeserializeObject<MatchModelResponce>(push.RetData)!;
                // The new markets must come directly after each new state of the match, so a
                // listener does not keep old odds beside a new score.
                Assert.Equal(SOCKET_COMMAND_PLAYS_INFO, pushes[index + 1].Cmd);
                // An entry later than the server's clock would tell the listener what is still to
                // come.
                Assert.All(match.timeline, entry => Assert.True(entry.time <= server.Time.GetUtcNow().ToUnixTimeSeconds()));
                scores.Add(match.score);
                stages.Add(match.stage);
            }

            cases.AddRange(pushes.Where(static push => push.Cmd == SOCKET_COMMAND_MATCH_CASES)
                .Select(static push => SerializeManager.DeserializeObject<MatchCasesPush>(push.RetData)!.cases!.cases[0].caseType));
            var statistics = (await fan.App.Get<ResponseModelOfMatchPrimaryStatInfo>(
                RequestPaths.GetMatchStatPrimaryUrl, ("matchId", match.matchId))).data!;
            var summary = (await fan.App.Get<ResponseModelOfMatchPrimaryCaseInfo>(
                RequestPaths.GetMatchCasePrimaryUrl, ("matchId", match.matchId))).data!;
            Assert.Equal(match.score, $"{statistics.home!.goal}:{statistics.guest!.goal}");
            // Only goals that stand may be in the summary. After the first step a GOAL1 has been
            // pushed and taken back, so the score is 0:0 and the count must be 0.
            Assert.Equal(match.score, $"{Count(MatchCase.GOAL1)}:{Count(MatchCase.GOAL2)}");
            Assert.Equal((statistics.home.corner, statistics.guest.corner), (Count(MatchCase.CR1), Count(MatchCase.CR2)));

            int Count(MatchCase kind) => summary.cases.Count(shown => shown.caseType == kind);
        }

        // The leading 0:0 is skipped, and Distinct keeps the first of each later score. The 0:0 in
        // second place is therefore the goal that was taken back.
        Assert.Equal(["1:0", "0:0", "0:1", "1:1", "2:1"], scores.SkipWhile(static score => score == "0:0").Distinct());
        MatchStage[] expectedStages =
        [
            MatchStage.RegularTimeFirstHalf, MatchStage.RegularTimeHalfTime, MatchStage.RegularTimeSecondHalf,
            MatchStage.OverTimeFirstHalf, MatchStage.Finished,
        ];
        // The jump from minute 95 to the end passes over the rest of extra time, so Finished
        // follows its first half directly.
        Assert.Equal(expectedStages, stages.Distinct());
        // Matching by name catches CGOAL1 along with the goals, so the withdrawal must appear
        // between the goal it cancels and the next one.
        var goals = cases.Where(static kind => $"{kind}".Contains("GOAL"));
        Assert.Equal([MatchCase.GOAL1, MatchCase.CGOAL1, MatchCase.GOAL2, MatchCase.GOAL1, MatchCase.GOAL1], goals);
        Assert.Equal(MatchCase.StopGame, cases[^1]);
    }
}
