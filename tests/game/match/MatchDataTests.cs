/*
 * Checks the match data that the football pages work with: list updates, the match clock,
 * rankings, bets, jackpot drums and lineups. Much of it lives in the static MatchTradeDataMgr,
 * which the constructor clears before each test. Row builds a match with one market, and times are
 * set back from Now, as the tested code reads the real clock.
 */
namespace Game.Tests.Match;

/// <summary>What the football pages reckon and keep without a screen.</summary>
public class MatchDataTests : AppWorld
{
    public MatchDataTests() => MatchTradeDataMgr.ClearMatchTradeData();

    private static long Now => DateTime_Ex.UtcNowToTimestamp_Second();

    [Fact]
    public void Changed_rows_stay_in_their_places_and_new_ones_follow()
    {
        List<MatchModelResponce> stored = [Row(1), Row(2), Row(3)];
        // Match 2 comes twice in the update, and its first row wins. The new matches 9 and 8 are
        // added in the order in which they came.
        MatchInforDataMgr.MatchInforListUpdate(stored, [Row(9), Row(2, "1:0"), Row(2, "0:0"), Row(8)]);
        Assert.Equal([(1, ""), (2, "1:0"), (3, ""), (9, ""), (8, "")], stored.Select(static row => (row.matchId, row.score)));
    }

    /// <summary>
    /// A minute shows as soon as it begins: 2699 seconds are 44 full minutes, so the 45th is on.
    /// The second half adds 45 to that, but the second half of extra time adds 90, since its
    /// seconds count from the start of extra time: 1799 gives 90 + 29 + 1 = 120. The plus appears
    /// once the time of the stage is used up.
    /// </summary>
    [Theory]
    [InlineData(MatchStage.RegularTimeFirstHalf, 2699, "45′")]
    [InlineData(MatchStage.RegularTimeFirstHalf, 2700, "45′+")]
    [InlineData(MatchStage.RegularTimeSecondHalf, 0, "46′")]
    [InlineData(MatchStage.RegularTimeSecondHalf, 2700, "90′+")]
    [InlineData(MatchStage.OverTimeSecondHalf, 1799, "120′")]
    [InlineData(MatchStage.OverTimeSecondHalf, 1800, "120′+")]
    public void The_clock_counts_the_minute_that_is_being_played(MatchStage stage, int elapsed, string text) =>
        Assert.Equal(text, MatchInforDataMgr.CaculateMatchTimeView(Now - elapsed, 0, (int)stage, out _));

    [Fact]
    public void Pushes_and_late_answers_of_another_match_leave_the_open_one_alone()
    {
        // Match 5 is the open one. The market, the state and the records that follow belong to
        // match 7, so odds of 2 and an empty list of records have to remain.
        MatchTradeDataMgr.SetCurMatchID(5);
        MatchTradeDataMgr.SaveMatchMarcketInfor(Row(5, odds: 2), 5, null);
        MatchTradeDataMgr.UpdateMatchMarket(Row(7, odds: 9));
        MatchTradeDataMgr.OnNotifyMatchStateChange(Row(7, odds: 9));
        MatchTradeDataMgr.SaveMatchTradeRecords(7, new() { data = new() { orders = [new()] } }, 0, null);
        Assert.Equal((5, 2, 0), (MatchTradeDataMgr.mCurMatchID, Odds(), MatchTradeDataMgr.mAllMatchTradeRecords.Count));

        // A push with match id 0 is taken for the open match.
        MatchTradeDataMgr.UpdateMatchMarket(Row(0, odds: 3));
        Assert.Equal(3, Odds());

        static double? Odds() => MatchTradeDataMgr.GetGameSelection(GameRuleType.RuleType_MatchOdds, 77, 1, out _)?.backOdds;
    }

    /// <summary>
    /// The profit comes in hundredths of a percent, so 1234 is 12.34%, and zeros at the end are
    /// dropped. The stake is larger than an int can hold.
    /// </summary>
    [Theory]
    [InlineData(MatchRankEnum.BettingAmoutRank, 5_000_000_000, "5000000000")]
    [InlineData(MatchRankEnum.Profitability, 1234, "12.34%")]
    [InlineData(MatchRankEnum.Profitability, -500, "-5%")]
    public void A_ranking_tells_the_whole_stake_or_the_profit_in_percent(MatchRankEnum tab, long sum, string text) =>
        Assert.Equal(text, UIMatchRankingItem.SumText(new() { sum = sum }, tab));

    [Fact]
    public void A_bet_carries_the_pick()
    {
        var market = Row(5, odds: 1.85).plays[0];
        // Without a recorded pick there is no content at all.
        Assert.Equal("", MatchTradeModuleManager.GetBettingContent(500));
        MatchTradeDataMgr.RecordSelectBettingInfor(market, market.selections![0]);
        // The whole text is compared, so the names, their order and the form of the numbers count
        // too. The verifyResult comes from the market, not from the selection.
        const string Content =
            """[{"marketId":77,"playType":100,"option":1,"amount":500,"odds":1.85,"verifyResult":"abc","v1":0.0,"v2":0.0,"v3":0.0}]""";
        Assert.Equal(Content, MatchTradeModuleManager.GetBettingContent(500));
    }

    /// <summary>The clock has run for 400 seconds, stood for 60, and runs again since 40.</summary>
    [Theory]
    [InlineData(10, 290)]
    [InlineData(70, 260)] // placed while it stood
    [InlineData(200, 160)]
    [InlineData(359, 1)]
    [InlineData(360, 300)] // over
    [InlineData(-5, 300)]
    public void Five_minutes_count_only_while_the_clock_runs(int placedAgo, int left)
    {
        // The entry with stop = 1 halts the clock and the next one starts it again. A bet placed
        // 200 seconds ago has seen 100 seconds before the halt and 40 after it, which leaves 300 -
        // 140 = 160. Once all 300 are used, or if the bet lies in the future, the full 300 come
        // back.
        MatchTradeDataMgr.mCurMatchModel = new()
        {
            state = MatchState.Running,
            timeline = [new() { time = Now - 500 }, new() { stop = 1, time = Now - 100 }, new() { time = Now - 40 }],
        };
        Assert.Equal(left, UITradeFiveMinuteWidget.GetFiveMinuteCountDownTime(Now - placedAgo));
    }

    /// <summary>
    /// The value 10 stands for the decimal point, which takes up a drum of its own. Further
    /// decimals are cut off, not rounded, so 12.345 shows as 12.34, and an amount too large for
    /// nine drums shows nines.
    /// </summary>
    [Theory]
    [InlineData(1234567, 0, "001234567")]
    [InlineData(12.345, 2, "000012.34")]
    [InlineData(1234.5, 0, "00001234.")]
    [InlineData(5e12, 0, "999999999")]
    public void The_drums_show_an_amount_from_the_right(double amount, int decimals, string drums) =>
        Assert.Equal(drums,
            string.Concat(MatchJackpotController.GetWillShowRollerItemInfor(amount, 9, decimals)
                .Select(static value => value == 10 ? "." : $"{value}")));

    [Fact]
    public void A_lineup_goes_by_position_and_shirt_with_the_bench_below_its_title()
    {
        (int Position, string Shirt, int Starts)[] team = [(4, "10", 1), (4, "x", 1), (4, "9", 1), (1, "1", 1), (3, "14", 0), (0, "15", 0)];
        var rows = UIMatchLineupsPopWindow.ClassifyPlayerLineUpInfor(
            [.. team.Select(static player =>
                new PlayerInfoModel
                {
                    position = (FootballPlayerPosition)player.Position,
                    sequence = player.Shirt,
                    isSubstitute = player.Starts,
                })]);
        // Those who start are sorted by position, then by shirt as a number, so 9 comes before 10
        // and the unreadable x last. The null row is the title of the bench, which is sorted in
        // the same way: 15 has position 0, and 14 has 3.
        Assert.Equal(["1", "9", "10", "x", null, "15", "14"], rows.Select(static row => row?.sequence));
    }

    private static MatchModelResponce Row(int id, string score = "", double odds = 2) => new()
    {
        matchId = id,
        score = score,
        plays = [new() { marketId = 77, playType = GameRuleType.RuleType_MatchOdds, state = MarketStateEnum.MarketState_Open,
            verifyResult = "abc",
            selections = [new() { selectionId = 1, backOdds = odds }] }],
    };
}
