/*
 * Puts the football pitch, the betting cells, the bet panel and the ranking on their real
 * templates and looks at the resulting scene objects. Each test starts with cleared match data and
 * an empty Holder page, which carries the widgets. The pitch tests send events made by Case to a
 * widget from Pitch, then read what is visible through Shown.
 */
using System.Numerics;
using Game.Tests.UI;
using static Qel.Protocol.FootballBallPositionZoneType;

namespace Game.Tests.Match;

/// <summary>The pitch and the cells on their real templates.</summary>
public class MatchViewTests : PageWorld
{
    private readonly UIBasePage page;

    public MatchViewTests()
    {
        MatchTradeDataMgr.ClearMatchTradeData();
        page = UIPageManager.OpenChangePage<Holder>("Holder", "Test/Page")!;
    }

    /// <summary>Most elements are found by names that are put together, so only this finds one that the template lacks.</summary>
    [Fact]
    public void Every_event_in_every_zone_leaves_at_most_one_thing_on_the_pitch()
    {
        var pitch = Pitch();
        // All events go to the same pitch without a reset, so a marker that the event before has
        // left behind would count as a second one.
        foreach (var code in Enum.GetValues<MatchCase>())
            foreach (var zone in Enum.GetValues<FootballBallPositionZoneType>())
            {
                pitch.UpdateMatchStatusByCase(Case(code, zone));
                Assert.True(Shown(pitch).Count <= 1, $"{code} in {zone}");
            }

        // An element that the template lacks shows up here as a logged error.
        Assert.Empty(Errors);
    }

    /// <summary>
    /// The last value is the sign of X: 1 is the right half, -1 the left. The home team attacks to
    /// the right, so its corners are on the right, and so is the goal kick of the away team. An
    /// away penalty uses the marker of the free kick, in the left half.
    /// </summary>
    [Theory]
    [InlineData(MatchCase.CR1, BallPosition_Zone_CR_L, "HomeCornerKick2", 1)]
    [InlineData(MatchCase.CR1, BallPosition_Zone_CR_R, "HomeCornerKick1", 1)]
    [InlineData(MatchCase.CR2, BallPosition_Zone_CR_R, "AwayCornerKick1", -1)]
    [InlineData(MatchCase.PEN2, BallPosition_Zone_FK1, "AwayFreeKick", -1)]
    [InlineData(MatchCase.FK1, BallPosition_Zone_FK1, "HomeFreeKick", -1)]
    [InlineData(MatchCase.GK2, BallPosition_Zone_FK1, "AwayGoalKick", 1)]
    public void A_marker_is_its_team_s_and_stands_in_the_right_half(MatchCase code, FootballBallPositionZoneType zone, string name,
        int half)
    {
        var pitch = Pitch();
        pitch.UpdateMatchStatusByCase(Case(code, zone));
        var marker = Assert.Single(Shown(pitch));
        Assert.Equal((name, half), (marker.Name, Math.Sign(marker.Rect.Position.X)));
    }

    [Theory]
    [InlineData(MatchCase.CR1, BallPosition_Zone_CR_L)]
    [InlineData(MatchCase.CR1, BallPosition_Zone_CR_R)]
    [InlineData(MatchCase.CR2, BallPosition_Zone_CR_R)]
    public void A_card_after_a_corner_can_be_read(MatchCase corner, FootballBallPositionZoneType zone)
    {
        var pitch = Pitch();
        pitch.UpdateMatchStatusByCase(Case(corner, zone));
        // The card follows without a zone of its own, right after a corner at the edge of the
        // pitch, where its label could reach beyond the screen.
        pitch.UpdateMatchStatusByCase(Case(MatchCase.YRC2));
        var label = Assert.Single(Shown(pitch)).Find("Label")!.Rect;
        var screen = page.rectTransform!;
        // The left edge of the label goes through world coordinates into those of the page, since
        // the two have different parents. It may lie at most one label's width before the right
        // edge, so the whole text is inside.
        var left = screen.FromWorld(label.ToWorld(label.Own.Min)).X;
        Assert.InRange(left, screen.Own.X, screen.Own.Right - label.Size.X);
    }

    [Fact]
    public void The_ball_stays_where_its_team_has_come_to_and_the_bar_reaches_it()
    {
        var pitch = Pitch();
        // The match has to run and the ball has to be moving before the attack is reported, or
        // there would be no way to follow.
        pitch.UpdateMatchRunningStatus(true);
        pitch.AnimBallMove();
        pitch.UpdateMatchStatusByCase(Case(MatchCase.DAT2));
        Seconds(1.5);

        var ball = pitch.GetGameObjectByName("AwayFootballMove");
        var bar = Assert.Single(Shown(pitch));
        Assert.InRange(ball.Rect.Position.X, -210, -170);
        Assert.Equal("AwayAttack", bar.Name);
        // The bar spans from X = 330 to the ball and is 47 high. With the ball at -190 it would be
        // 520 wide.
        Assert.True(Vector2.Distance(new(330 - ball.Rect.Position.X, 47), bar.Rect.Size) < 0.1f);

        pitch.UpdateMatchStatusByCase(Case(MatchCase.YC1));
        Seconds(3);
        // The card of the home team takes the place of the bar and hides the ball.
        Assert.Equal((false, "HomeYC"), (ball.Active, Assert.Single(Shown(pitch)).Name));
    }

    [Fact]
    public void A_cell_that_gets_another_option_at_the_same_odds_says_so_and_drops_its_mark()
    {
        // The list keeps the cells between both calls of Show, so the second call fills the same
        // cell again.
        var cells = new List<UITradeBettingItem>();
        Show(10511);
        cells[0].OnBettingItemClick();
        Assert.Equal((true, "0.5"), (cells[0].IsSelected, cells[0].TradeBettingItemLeftStr[^3..]));

        Show(20511);
        // The odds are still 1.5, so only the new selection id tells the cell that its text and
        // its mark are out of date.
        Assert.Equal((false, "1.5"), (cells[0].IsSelected, cells[0].TradeBettingItemLeftStr[^3..]));

        void Show(int option) => UITradeBettingItem.ShowAll(page.GetGameObjectByName("Content"), cells, 1,
            new() { marketId = 7, playType = GameRuleType.RuleType_OverUnder }, [new() { selectionId = option, backOdds = 1.5 }],
                isReflush: true);
    }

    [Fact]
    public void The_bet_panel_offers_only_the_quick_amounts_that_the_server_has_named()
    {
        // Two amounts are named for three buttons, so the third has to hide.
        MatchTradeDataMgr.UpdateBetLevels([100, 2000]);
        var panel = UITradeBettleOperateWidget.GetTradeWidget(page.transform!, page)!;
        panel.ShowBettingOperateView(1, new() { backOdds = 1.5 }, "", "", "");
        Assert.Equal([true, false, false],
            new[] { "One", "Two", "Three" }.Select(level => panel.GetGameObjectByName("OtherSelection" + level).Active));
    }

    [Fact]
    public void The_ranking_opens_without_that_of_the_last_match()
    {
        // This stands for what the last match has left. Opening the window has to drop it at once,
        // as no time passes before the check.
        MatchTradeDataMgr.SaveMatchRankInfor(MatchRankEnum.Profitability, 0, new() { data = new() { list = [new() { rank = 1 }] } }, null);
        UIPageManager.ShowPopWindow<UIMatchRankingPopWindow>(NameDefine.UIMatchRankingPopWindowName,
            PathDefine.UIMatchRankingPopWindowPath);
        Assert.Null(MatchTradeDataMgr.GetMatchRankinfor(MatchRankEnum.Profitability));
    }

    private static MatchPrimaryCase Case(MatchCase code, FootballBallPositionZoneType zone = default) =>
        new() { caseType = code, detail = new() { ballPosition = new() { zoneType = zone } } };

    /// <summary>
    /// Only direct children are counted, so a marker with several visible parts is still one thing.
    /// </summary>
    private static List<SceneObject> Shown(UIBasePage pitch) =>
        [.. pitch.GetGameObjectByName("Markers").Children.Concat(pitch.GetGameObjectByName("Tips").Children)
            .Where(static node => node.Active)];

    private UIMatchFootballSystemPage Pitch() =>
        UIPageManager.CreateWidgetInstance<UIMatchFootballSystemPage>(NameDefine.UIMatchFootballSystemPageName,
            PathDefine.UIMatchFootballSystemPagePath, page, page.transform)!;

    private sealed class Holder : UIBaseChangePage;
}
