/*
 * Puts four made-up matches into MatchInforDataMgr when the step begins, so that the list has rows
 * and the step's frame a match to point at. GetGuideMatchListData builds them with Sample, and
 * Sample and the extras of the first match get their markets from Market. GetFirstGuideMatchData
 * reads the shared list of the manager rather than building a match, so it depends on
 * BegingStepGuide having stored the samples.
 */
namespace Qel.Brenlo;

/// <summary>The first step: it fills the list with sample matches and points at the first.</summary>
public class UIMatchListPage_Guide() : UIMatchGuideBaseStep(("SelectMatchItem", "Tips1"))
{
    /// <summary>Four matches with a market on their result; the first has two more, and a jackpot.</summary>
    public static List<MatchModelResponce> GetGuideMatchListData()
    {
        var first = Sample(1, new(2020, 12, 9, 3, 0, 0), "@Guide_Huangma", "@Guide_BaSauLuoNa", "@Guide_XiJia");
        first.jackpotPercent = 5;
        first.jackpot = 13142;
        // Each pair is a selection id and its back odds. Market gives every market the same
        // marketId, so the three of this match differ by playType and not by id.
        first.plays.Add(Market(GameRuleType.RuleType_OverUnder, (10511, 2.39), (10513, 1.4), (20511, 2.33), (20513, 1.45)));
        first.plays.Add(Market(GameRuleType.RuleType_AsianHandicap,
            (210511, 2.39), (210513, 1.4), (310511, 2.33), (310513, 1.45), (410011, 1.0), (410013, 2.89),
            (410511, 1.11), (410513, 1.11), (610011, 2.99), (610013, 2.33), (710511, 1.67), (710513, 1.98)));
        return
        [
            first,
            Sample(2, new(2020, 12, 27, 13, 30, 0), "@Guide_LiWuPu", "@Guide_LaiSiTeCheng", "@GuideYinChao"),
            Sample(3, new(2020, 1, 13, 3, 45, 0), "@Guide_LuoMa", "@Guide_YouWenTuSi", "@Guide_YiJia"),
            Sample(4, new(2019, 11, 10, 1, 30, 0), "@Guide_BaiRenMuNiHei", "@Guide_DuoTeMengDe", "@Guide_DeJia"),
        ];
    }

    /// <summary>The match that the tutorial goes on with.</summary>
    public static MatchModelResponce? GetFirstGuideMatchData(out List<int> betLevels)
    {
        // The stakes are set whatever the list holds, but the match may be null, which the caller
        // has to check.
        betLevels = [200, 500, 1000, 5000];
        return MatchInforDataMgr.mAllMatchInforModels.GetFirstItem();
    }

    public override void BegingStepGuide(int steep, LayoutRect? focusTarget)
    {
        base.BegingStepGuide(steep, focusTarget);
        MatchInforDataMgr.SaveMatchInforList(GetGuideMatchListData(), MatchInforTypeEum.All, isFullData: true);
    }

    /// <summary>
    /// The number of joined users is drawn anew on each call, so two lists from
    /// GetGuideMatchListData can differ in it.
    /// </summary>
    private static MatchModelResponce Sample(int matchId, DateTime kickOff, string home, string guest, string competition) => new()
    {
        matchId = matchId,
        matchTime = DateTime_Ex.ToTimestamp_Second(kickOff),
        homeTeamName = Say(home),
        guestTeamName = Say(guest),
        competitionName = Say(competition),
        homeTeamScore = "0",
        guestTeamScore = "0",
        score = "0;0",
        joinUserNum = Chance.Between(1, 100),
        plays = [Market(GameRuleType.RuleType_MatchOdds, (1, 1.19), (0, 1.19), (-1, 1.19))],
    };

    private static MatchMarketModel Market(GameRuleType playType, params (int Id, double Odds)[] selections) => new()
    {
        marketId = 1001,
        playType = playType,
        state = MarketStateEnum.MarketState_Open,
        selections =
        [
            .. selections.Select(static selection => new MarketSelection { selectionId = selection.Id, backOdds = selection.Odds }),
        ],
    };
}
