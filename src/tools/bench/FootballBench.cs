/*
 * Times two football pages, the list and a single match, on made-up matches while signed in
 * through RoomBench. List and Match each open their page and pass SlowestFrame the name of its
 * scroll view and a callback that brings the data of a given second. SlowestFrame plays the same
 * six seconds in several rounds, calls back once a second and keeps the quickest time of each
 * frame. The result is the slowest of these, where 1 is a full thirtieth of a second.
 */
using System.Diagnostics;
using System.Numerics;
using Corvane;
using Corvane.UI;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;
using SkiaSharp;

namespace Tools;

/// <summary>
/// Measures the football pages at their busiest, with every frame drawn whole: they scroll without a pause,
/// and all odds change every second.
/// </summary>
internal static class FootballBench
{
    private const int FrameRate = 30;
    /// <summary>
    /// Six seconds, so the callback gets the seconds 0 to 5 in each round, and the odds jump back
    /// when the next round begins.
    /// </summary>
    private const int AllFrames = 6 * FrameRate;
    private const int Rounds = 4;
    private const int Matches = 20;

    public static double List(Stage stage) => RoomBench.SignedIn(stage, _ =>
    {
        PlayerPrefsManager.SetBool(UIMatchModule_Guide.UIMatchModuleGuideKey, false);
        var page = UIMatchListPage.EntryMathListPageAll()!;
        MatchInforDataMgr.SaveMatchInforList(AllMatches(0), MatchInforTypeEum.All, isFullData: true);
        return SlowestFrame(stage, page, "Scroller", second => MatchInforDataMgr.UpdateMatchInforList(AllMatches(second)));
    });

    public static double Match(Stage stage) => RoomBench.SignedIn(stage, _ =>
    {
        PlayerPrefsManager.SetBool(UIMatchModule_Guide.UIMatchModuleGuideKey, false);
        MatchTradeDataMgr.SaveMatchMarcketInfor(Running(1, 0), 1, null);
        var page = UIPageManager.OpenChangePage<UIMatchMainPage>()!;
        // One event for each of the seconds 0 to 3, with the goal last; seconds 4 and 5 bring new
        // odds only. Every round sends them again.
        MatchCase[] events = [MatchCase.AT1, MatchCase.DAT1, MatchCase.DAT1, MatchCase.GOAL1];
        return SlowestFrame(stage, page, "TradeContent", second =>
        {
            MatchTradeDataMgr.UpdateMatchMarket(Running(1, second));
            if (second < events.Length)
                EventTrigger.TriggerMessage((int)UIEventUsage.NotifyMatchLiveCaseChange,
                    new MatchLiveCaseModel { matchId = 1, cases = [new() { caseType = events[second] }] });
        });
    });

    /// <summary>In thirtieths of a second. Of the same frame in all rounds the quickest had the least of other programs in it.</summary>
    private static double SlowestFrame(Stage stage, UIBasePage page, string list, Action<int> tell)
    {
        using var surface = SKSurface.Create(new SKImageInfo(750, 1334));
        UILoadingMaskPage.HideMask(true);
        var view = stage.Get(list).Get<ScrollView>()!;
        // Starts at the largest value, so the first round always replaces it.
        var quickest = Enumerable.Repeat(double.MaxValue, AllFrames).ToArray();
        for (var step = 0; step < Rounds * AllFrames; step++)
        {
            var frame = step % AllFrames;
            // The clock starts before the callback, so taking in the new odds counts towards the
            // frame that shows them.
            var start = Stopwatch.GetTimestamp();
            if (frame % FrameRate == 0)
                tell(frame / FrameRate);
            // Goes from 1 at frame 0 down to 0 at frame 90 and back to 0.989 at frame 179, so the
            // next round goes on without a jump.
            view.Position = new Vector2(0, Math.Abs(1 - 2f * frame / AllFrames));
            stage.Hurry();
            stage.Draw(surface.Canvas);
            quickest[frame] = Math.Min(quickest[frame], Stopwatch.GetElapsedTime(start).TotalSeconds);
        }

        // Guards against timing a page without odds: at least nine active cells must show more
        // than 1.5. A cell without a selection doesn't count, since null is not greater. After
        // second 5 even the first option of a market stands at 1.85.
        if (page.transform!.Below<UITradeBettingItem>(withInactive: false).Count(static cell => cell.mGameSelection?.backOdds > 1.5) < 9)
            throw new Fault("The odds have not moved.");
        page.HidePage();
        UIHeadInforPopup.HideUIHeadInforPopup();
        // Seconds times 30: a slowest frame of 0.02 seconds gives 0.6.
        return quickest.Max() * FrameRate;
    }

    private static List<MatchModelResponce> AllMatches(int second) => [.. Enumerable.Range(1, Matches).Select(id => Running(id, second))];

    /// <summary>
    /// The ids depend on the match alone and stay the same from second to second, so a later call
    /// describes the same match with a new jackpot and new odds.
    /// </summary>
    private static MatchModelResponce Running(int id, int second)
    {
        return new()
        {
            matchId = id,
            state = MatchState.Running,
            stage = MatchStage.RegularTimeFirstHalf,
            startTime = DateTime_Ex.UtcNowToTimestamp_Second() - 60 * id,
            competitionName = "League",
            homeTeamName = $"Home {id}",
            guestTeamName = $"Guest {id}",
            score = "2:1",
            jackpotPercent = 5,
            jackpot = 20_000 + second,
            plays =
            [
                Market(GameRuleType.RuleType_MatchOdds, 1, 0, -1),
                Market(GameRuleType.RuleType_OverUnder, 40511, 40513, 50511, 50513, 60511, 60513),
                Market(GameRuleType.RuleType_AsianHandicap, 110511, 110513, 210511, 210513, 310511, 310513),
            ],
        };

        // Each second adds 0.07 to all odds: match 3, option index 2, second 4 gives 1.5 + (6 +
        // 28) / 100 = 1.84. The market ids of two matches stay apart as long as the type's number
        // is below 1000.
        MatchMarketModel Market(GameRuleType type, params int[] options) => new()
        {
            marketId = id * 1000 + (int)type,
            playType = type,
            state = MarketStateEnum.MarketState_Open,
            selections = [.. options.Select((option, index) =>
                new MarketSelection { selectionId = option, backOdds = 1.5 + (index * id + second * 7) / 100.0 })],
        };
    }
}
